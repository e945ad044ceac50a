/*
 * Builds the header of a credit factor's page and keeps the navigation bar in step with it. The
 * caller must render `header` inside the scroll view that receives `onScroll`, because the title's
 * visibility depends on both the measured height and the scroll position. A null assessment
 * removes the grade from the header and the bar alike.
 */
import {
  Box,
  Row,
  ScreenTitle,
  Text,
  useBaseToPxUnits,
  useScrollingScreenTitle,
} from '~/component-library';
import type { CreditFactorAssessment } from '~/models/credit/grades/CreditFactorAssessment';
import type { WithHeader } from '../CreditScreenProps';
import { GradeBox } from '../GradeBox';

const BOTTOM_SPACING = 2;

interface Options extends WithHeader {
  title: string;
  assessment: CreditFactorAssessment | null;
  asOf: string | undefined;
}

export function useScrollingCreditScoreHeader({
  title,
  assessment,
  asOf,
  setNavigationOptions,
}: Options) {
  const spacing = useBaseToPxUnits()(BOTTOM_SPACING);
  const { onScroll, onHeaderLayout, onTitleLayout } = useScrollingScreenTitle({
    setNavigationOptions,
    showShadow: true,
    // Shows the small title once only the header's bottom padding is left in view. If the header
    // is 120 high and the padding 16, that happens beyond a position of 104. The padding is
    // therefore converted from base units to pixels.
    isTitleVisible: ({ scrollPosition, headerHeight }) => scrollPosition > headerHeight - spacing,
    TitleComponent: (
      <Row alignItems="center" gap={1.5}>
        {assessment && <GradeBox assessment={assessment} size={24} />}
        <Text.ParagraphLarge weight="medium">{title}</Text.ParagraphLarge>
      </Row>
    ),
  });

  const header = (
    <Box
      ph={3}
      pt={1}
      pb={BOTTOM_SPACING}
      gap={1}
      backgroundColor="qz-component-screenNavigation-fill-tertiary"
      onLayout={onHeaderLayout}
    >
      {assessment && (
        <Row
          alignItems="center"
          gap={1.5}
          accessible
          accessibilityRole="image"
          accessibilityLabel={`Rating ${assessment.grade}`}
        >
          <GradeBox assessment={assessment} />
          <Text.ParagraphLarge weight="medium">Rating</Text.ParagraphLarge>
        </Row>
      )}
      <ScreenTitle title={title} onLayout={onTitleLayout} />
      {asOf && <Text.CaptionRegular color="qz-color-text-subtle">{asOf}</Text.CaptionRegular>}
    </Box>
  );
  return { header, onScroll };
}
