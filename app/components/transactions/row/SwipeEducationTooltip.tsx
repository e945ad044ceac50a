/*
 * Renders one step of a tutorial as a tooltip that is visible for as long as it is mounted. Hiding
 * it is therefore up to the parent, which learns through `onDismiss` that the user wants to close
 * it.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Pressable, Text, Tooltip, type TooltipProps } from '~/component-library';
import type { TooltipExpProps } from './TooltipExpProps';

interface Props {
  text: string;
  /**
   * Follows `text` without a separator, on screen as well as in the accessibility label, so a
   * space between the two must be part of one of the strings.
   */
  dismissableText?: string | undefined;
  onDismiss: () => unknown;
  anchorRef: TooltipProps['anchorRef'];
  step: TooltipExpProps['tooltipStep'];
}

const MAX_WIDTH = 220;

/** A step of the tutorial that shows how to edit a transaction directly in its row. */
export function SwipeEducationTooltip({
  text,
  dismissableText,
  onDismiss,
  anchorRef,
  step,
}: Props) {
  // Shared by a press on the text and the tooltip's own close request, so both report the same
  // event.
  const dismiss = () => {
    onDismiss();
    trackEvent('Quick Edit Tooltip Dismissed');
  };
  return (
    <Tooltip
      visible
      color="qz-color-fill-bold"
      borderRadius={4}
      placement={step === 'showSwipeRow' ? 'bottom' : 'top'}
      anchorRef={anchorRef}
      onOpenComplete={() => trackEvent('Quick Edit Tooltip Viewed')}
      onRequestClose={dismiss}
      content={
        <Box p={1.5} maxWidth={MAX_WIDTH}>
          <Pressable onPress={dismiss} accessibilityLabel={`${text}${dismissableText ?? ''}`}>
            <Text.ParagraphRegular color="qz-color-text-inverse">
              {text}
              {dismissableText ? (
                <Text.ParagraphRegular color="qz-color-text-inverse" decoration="underline">
                  {dismissableText}
                </Text.ParagraphRegular>
              ) : null}
            </Text.ParagraphRegular>
          </Pressable>
        </Box>
      }
    />
  );
}
