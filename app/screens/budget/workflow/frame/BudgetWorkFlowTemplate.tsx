/*
 * Lays out a setup step in one of three ways: heading and spinner while loading, one scrolling
 * page with the footer at its end, or scrolling content above a fixed footer. The heading block
 * and the padded footer are built once, and the branches below place them.
 */
import type { ReactNode } from 'react';
import {
  BannerInline,
  Box,
  ScrollBox,
  ScrollBoxWithFooter_Deprecated,
  SectionHeader,
  Spinner,
  Text,
  useMediaQueries,
} from '~/component-library';

interface Props {
  /**
   * The icon, paragraph and banner belong to the heading block, so none of them shows without this
   * text.
   */
  headingText?: string | undefined;
  paragraphText?: string | undefined;
  bannerText?: string | undefined;
  sectionHeaderLeftLabel?: string | undefined;
  /**
   * Shown only together with the left label.
   */
  sectionHeaderRightLabel?: string | undefined;
  icon?: ReactNode;
  children?: ReactNode;
  footer?: ReactNode;
  /** Shows a spinner instead of the content and the footer. */
  loading?: boolean | undefined;
  /**
   * Whether the footer scrolls with the content, instead of staying at the bottom of the screen.
   */
  linearizeContent?: boolean | undefined;
}

/**
 * The layout of a setup step. The heading scrolls with the content, because small screens need the
 * room.
 */
export function BudgetWorkFlowTemplate({
  children,
  footer,
  loading,
  linearizeContent,
  ...top
}: Props) {
  const Heading = useMediaQueries().isSmallScreen ? Text.HeadingSmall : Text.HeadingRegular;

  const words = (
    <>
      {top.headingText && (
        <Box ph={3} pt={2} pb={3} gap={2}>
          {top.icon}
          <Heading accessibilityRole="header">{top.headingText}</Heading>
          {top.paragraphText && (
            <Text.ParagraphLarge color="qz-color-text-subtle">
              {top.paragraphText}
            </Text.ParagraphLarge>
          )}
          {top.bannerText && (
            <BannerInline variant="informational" icon="info" body={top.bannerText} />
          )}
        </Box>
      )}
      {top.sectionHeaderLeftLabel && (
        <SectionHeader
          label={top.sectionHeaderLeftLabel}
          description={top.sectionHeaderRightLabel}
        />
      )}
    </>
  );
  // A footer such as `false` or `undefined` yields no box, so no empty padding is left behind.
  const actions = footer && (
    <Box ph={3} pt={2} gap={2}>
      {footer}
    </Box>
  );

  // Comes first, so that loading wins over the other two layouts. The heading stays visible, while
  // content and footer wait.
  if (loading) {
    return (
      <Box flex={1} backgroundColor="qz-color-surface-default">
        {words}
        <Box flex={1} alignItems="center" justifyContent="center">
          <Spinner size="large" />
        </Box>
      </Box>
    );
  }
  // A step without a footer also takes this path, whatever `linearizeContent` says, because there
  // is nothing to keep at the bottom. The income step gets here when no income was found, since
  // its footer is then `false`.
  if (linearizeContent || !footer) {
    return (
      <ScrollBox
        flex={1}
        safeBottom
        keyboardShouldPersistTaps="handled"
        backgroundColor="qz-color-surface-default"
      >
        {words}
        {children}
        <Box pb={3}>{actions}</Box>
      </ScrollBox>
    );
  }
  return (
    <ScrollBoxWithFooter_Deprecated
      footer={actions}
      keyboardShouldPersistTaps="handled"
      disablePadding
    >
      {words}
      {children}
    </ScrollBoxWithFooter_Deprecated>
  );
}
