/*
 * Stacks a header, a scrolling area and an optional footer, and moves them out of the keyboard's
 * way. The header's controls are passed straight to `StepHeader`, while the footer is wrapped in
 * `StepFooter` and handed to `ContentContainer`, which keeps it below the scrolling content.
 */
import type { ReactNode, Ref } from 'react';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';
import { Box, KeyboardAvoidingView, ScreenTitle } from '~/component-library';
import { ContentContainer } from './ContentContainer';
import { StepFooter } from './StepFooter';
import { StepHeader, type StepControls } from './StepHeader';

export interface PrimaryLayoutProps extends StepControls {
  title?: string | undefined;
  /**
   * Shown only together with a `title`.
   */
  subtitle?: string | undefined;
  headerTitle?: ReactNode;
  /**
   * Without a footer, the scrolling area handles the safe area at the bottom. With one,
   * `StepFooter` does, so the space isn't added twice.
   */
  footer?: ReactNode;
  footerBorder?: boolean | undefined;
  scrollViewRef?: Ref<ScrollViewInstance> | undefined;
  onScroll?: ScrollViewProps['onScroll'];
  /** In base units, which are 8 px by default. */
  paddingTitleTop?: number | undefined;
  /**
   * Applies only if there is a `title`. The default of 4.5 units gives 36 px at 8 px per unit.
   */
  marginContentTop?: number | undefined;
  children: ReactNode;
}

/** A step of a flow, with a header, scrolling content and a fixed footer. */
export const PrimaryLayout = ({
  title,
  subtitle,
  headerTitle,
  footer,
  footerBorder,
  scrollViewRef,
  onScroll,
  paddingTitleTop = 3,
  marginContentTop = 4.5,
  children,
  ...controls
}: PrimaryLayoutProps) => (
  <KeyboardAvoidingView flex={1} behavior="padding" backgroundColor="qz-color-surface-default">
    <StepHeader title={headerTitle} {...controls} />
    <ContentContainer
      safeBottom={!footer}
      footer={footer ? <StepFooter hasBorder={footerBorder}>{footer}</StepFooter> : null}
      ref={scrollViewRef}
      onScroll={onScroll}
      ph={3}
      pt={paddingTitleTop}
      pb={3}
    >
      {title ? <ScreenTitle title={title} description={subtitle} /> : null}
      <Box flexGrow={1} mt={title ? marginContentTop : 0}>
        {children}
      </Box>
    </ContentContainer>
  </KeyboardAvoidingView>
);
