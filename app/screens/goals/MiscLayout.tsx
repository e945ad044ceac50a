/*
 * Arranges a step screen from a header, an optional title block, the content and an optional
 * footer. Props not used here are passed on to `StepHeader` as its controls.
 */
import type { ReactNode } from 'react';
import { Box, ScreenTitle } from '~/component-library';
import { ContentContainer } from '~/components/goals/layout/ContentContainer';
import { StepFooter } from '~/components/goals/layout/StepFooter';
import { StepHeader, type StepControls } from '~/components/goals/layout/StepHeader';

interface Props extends StepControls {
  /**
   * Without a title, the subtitle and the gap above the children are left out as well.
   */
  title?: string | undefined;
  subtitle?: string | undefined;
  headerTitle?: ReactNode;
  footer?: ReactNode;
  /** Removes the padding around the content. The title keeps its padding. */
  disablePadding?: boolean | undefined;
  children: ReactNode;
}

/**
 * The content container handles the bottom safe area when there is no footer. With
 * `disablePadding`, the title receives its own side and top padding to make up for the
 * container's.
 */
export const MiscLayout = ({
  title,
  subtitle,
  headerTitle,
  footer,
  disablePadding = false,
  children,
  ...controls
}: Props) => (
  <Box flex={1} backgroundColor="qz-color-surface-default">
    <StepHeader title={headerTitle} {...controls} />
    <ContentContainer
      safeBottom={!footer}
      footer={footer ? <StepFooter>{footer}</StepFooter> : null}
      p={disablePadding ? 0 : 3}
    >
      {title ? (
        <ScreenTitle
          title={title}
          description={subtitle}
          {...(disablePadding && { ph: 3, pt: 3 })}
        />
      ) : null}
      <Box flexGrow={1} mt={title ? 4.5 : 0}>
        {children}
      </Box>
    </ContentContainer>
  </Box>
);
