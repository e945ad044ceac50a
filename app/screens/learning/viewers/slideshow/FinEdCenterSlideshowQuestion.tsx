/*
 * Draws a quiz question with its choices as selectable cards. The choice is kept in local state,
 * and the submit button stays disabled until there is one. Submitting moves to the next slide; the
 * choice is not judged here. Short cards drop the picture and the caption to make room for the
 * choices.
 */
import { useState } from 'react';
import { Box, Button, CardSelectable, Row, ScrollBox, Text } from '~/component-library';
import { FinEdImage } from '~/components/learning/FinEdImage';
import type { Slide, SlideshowItem } from '~/components/learning/FinEdItem';
import { getFinEdContentItemCategory } from '~/models/learning/labels';
import { equalByValue } from '~/utilities/values/equalByValue';
import { MarkdownContent } from '../markdown/MarkdownContent';
import { SlideFrame } from './SlideFrame';
import { isSmallSlide, type SlideProps } from './slideLayout';

type Question = Extract<Slide, { __typename: 'FinancialEducationQuestionSlide' }>;

/**
 * Counts question slides alone, so in a show of a title and two questions the last slide reads
 * "Question 2 of 2". A question that is not found gives undefined, and the caller then shows the
 * category instead.
 */
function useFinEdQuestionCaption(
  { heading, choices }: Question,
  { content }: SlideshowItem,
): string | undefined {
  const questions = content.slides.filter(
    (slide) => slide.__typename === 'FinancialEducationQuestionSlide',
  );
  // The heading is not enough to tell questions apart, since two of them can ask the same thing
  // with different choices.
  const index = questions.findIndex(
    (other) => other.heading === heading && equalByValue(other.choices, choices),
  );
  return index < 0 ? undefined : `Question ${index + 1} of ${questions.length}`;
}

interface Props extends SlideProps<Question> {
  onPress?: (choice: string) => void;
}

export function FinEdCenterSlideshowQuestion({
  slide,
  slideshow,
  navigate,
  onPress,
  bodyHeight,
}: Props) {
  // Holds the text of the choice, with undefined for none. Cards are keyed and compared by that
  // text, so the choices of one question must differ.
  const [selected, setSelected] = useState<string>();
  const caption = useFinEdQuestionCaption(slide, slideshow);
  // Four choices need more room, which moves the limit from 500 to 520 px: a card of 510 px counts
  // as small with four choices (490) but not with three.
  const isSmall = isSmallSlide(bodyHeight - (slide.choices.length === 4 ? 20 : 0));
  const choose = (choice: string) => {
    onPress?.(choice);
    setSelected(choice);
  };
  // `flexGrow` stretches short content to the height of the card, without which `justifyContent`
  // would have no free space to distribute. Longer content scrolls.
  return (
    <SlideFrame
      bodyHeight={bodyHeight}
      footer={
        <Button
          width="wide"
          label="Submit Answer"
          isDisabled={selected === undefined}
          onPress={() => navigate(1)}
        />
      }
    >
      <ScrollBox
        contentContainerStyle={{
          flexGrow: 1,
          justifyContent: isSmall ? 'flex-end' : 'space-between',
        }}
      >
        {!isSmall && (
          <Row ph={3} pt={3} justifyContent="space-between">
            <FinEdImage {...slide.image} width={100} height={100} />
            <Text.Tracked color="qz-color-text-subtle">
              {caption ?? getFinEdContentItemCategory(slideshow)}
            </Text.Tracked>
          </Row>
        )}
        <Box p={3} gap={3}>
          <Text.HeadingLarge accessibilityRole="header">{slide.heading}</Text.HeadingLarge>
          <Box gap={1.5}>
            {slide.choices.map((choice) => (
              <CardSelectable
                key={choice}
                variant="secondary"
                control="none"
                cardContent="slot"
                formProps={{ selected: choice === selected, onPress: () => choose(choice) }}
              >
                <Box pv={isSmall ? 2 : 2.5} ph={isSmall ? 2 : 2.5}>
                  <Text.LabelSmall>
                    <MarkdownContent content={choice} inline />
                  </Text.LabelSmall>
                </Box>
              </CardSelectable>
            ))}
          </Box>
        </Box>
      </ScrollBox>
    </SlideFrame>
  );
}
