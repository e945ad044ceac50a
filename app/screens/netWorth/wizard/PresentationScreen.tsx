/*
 * Lays out a wizard step as scrollable content with its buttons in a fixed footer.
 * `PresentationScreen` keeps the picture, texts and children for the content and passes the
 * remaining props to `StepButtons`, which is exported so that it can also be used alone.
 */
import type { ComponentType, ReactNode } from 'react';
import { Box, Button, ScrollBoxWithFooter_Deprecated, Text } from '~/component-library';
import type { DrawingSize } from '~/components/pictures/ink';

interface Props {
  image?: ComponentType<DrawingSize> | undefined;
  headingText: string;
  paragraphText: string;
  children?: ReactNode;
  primaryButtonText?: string | undefined;
  primaryButtonAction?: (() => void) | undefined;
  /**
   * Affects the primary button alone, for example while a form is incomplete. The secondary button
   * stays usable, so the user still has another way on.
   */
  disablePrimaryButton?: boolean;
  /**
   * Disables both buttons and shows the primary one as loading, so that neither can be pressed
   * during a request.
   */
  isBusy?: boolean;
  /**
   * The text decides whether the button exists; an action without a text shows nothing. The
   * address step relies on this: it passes its secondary action each time but has a text for it
   * only after a failed search.
   */
  secondaryButtonText?: string | undefined;
  secondaryButtonAction?: (() => void) | undefined;
}

export const StepButtons = ({
  primaryButtonText,
  primaryButtonAction,
  disablePrimaryButton = false,
  isBusy = false,
  secondaryButtonText,
  secondaryButtonAction,
}: Omit<Props, 'headingText' | 'paragraphText'>) => (
  <Box ph={3} pt={2} gap={1.5}>
    {secondaryButtonText !== undefined && (
      <Button
        variant="secondary"
        label={secondaryButtonText}
        isDisabled={isBusy}
        onPress={secondaryButtonAction}
      />
    )}
    {primaryButtonText !== undefined && (
      <Button
        label={primaryButtonText}
        isLoading={isBusy}
        isDisabled={disablePrimaryButton || isBusy}
        onPress={primaryButtonAction}
      />
    )}
  </Box>
);

/** A step of the home wizard, with a heading, its content and up to two buttons. */
export const PresentationScreen = ({
  image: Picture,
  headingText,
  paragraphText,
  children,
  ...buttons
}: Props) => (
  <ScrollBoxWithFooter_Deprecated
    keyboardShouldPersistTaps="handled"
    disablePadding
    footer={<StepButtons {...buttons} />}
  >
    <Box p={3} gap={2}>
      {Picture && (
        <Box alignItems="center" mb={1}>
          <Picture width={160} height={160} />
        </Box>
      )}
      <Text.HeadingRegular accessibilityRole="header">{headingText}</Text.HeadingRegular>
      <Text.ParagraphRegular color="qz-color-text-subtle" mb={1}>
        {paragraphText}
      </Text.ParagraphRegular>
      {children}
    </Box>
  </ScrollBoxWithFooter_Deprecated>
);
