/*
 * Renders one asset or debt as a list row, with a progress bar if there is progress to show and as
 * a plain row otherwise. Both variants share the same base props, which are built once. Appended
 * content goes below the row and takes over its bottom border.
 */
import type { ReactNode } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import {
  Box,
  ContentRow,
  ContentRowProgress,
  type ContentRowProps,
  Text,
} from '~/component-library';
import { EMOJI_SIZE, ICON_SIZE } from '~/components/netWorth/look';

interface Props extends Pick<
  ContentRowProps,
  'icon' | 'logo' | 'description' | 'indicator' | 'spinner'
> {
  /**
   * Used only if there is no logo.
   */
  emoji?: string | undefined;
  label: string;
  value?: string | undefined;
  isLast: boolean;
  grayedOut?: boolean;
  onPress?: (() => void) | undefined;
  /** Rendered below the row. */
  append?: ReactNode;
  /** The kind of asset or debt, for the analytics event after a press. */
  type: string;
  /** In percent. */
  progress?: number | undefined;
  /**
   * Both captions reach only the progress variant, while the description and the spinner reach
   * only the plain one.
   */
  labelLeft?: string | undefined;
  labelRight?: string | undefined;
}

/** Renders the emoji on a round background that is as large as the logos of other rows. */
const Emoji = ({ isFaded, children }: { isFaded: boolean; children: string }) => (
  <Box
    aria-hidden
    width={ICON_SIZE}
    height={ICON_SIZE}
    borderRadius="qz-dimension-border-radius-round"
    backgroundColor="qz-color-fill-iconContainer"
    alignItems="center"
    justifyContent="center"
    style={{ opacity: isFaded ? 0.5 : 1 }}
  >
    <Text.LabelRegular allowFontScaling={false} style={{ fontSize: EMOJI_SIZE, lineHeight: 30 }}>
      {children}
    </Text.LabelRegular>
  </Box>
);

export function NetWorthContentRow({
  icon,
  logo,
  emoji,
  label,
  description,
  value,
  indicator,
  spinner,
  isLast,
  grayedOut = false,
  onPress,
  append,
  type,
  progress,
  ...captions
}: Props) {
  const color = grayedOut ? 'qz-color-text-disabled' : 'qz-color-text-default';
  // With appended content, the row drops its own border and the box below draws it, so no line
  // separates the two. The last row has neither. Without a handler, onPress stays undefined
  // instead of becoming a wrapper that only tracks. Graying out changes the colors and fades the
  // emoji but leaves the press handler in place.
  const row = {
    icon,
    logo: logo ?? (emoji ? <Emoji isFaded={grayedOut}>{emoji}</Emoji> : undefined),
    label: { text: label, color },
    value: value === undefined ? undefined : ({ text: value, color } as const),
    indicator,
    border: !isLast && !append,
    onPress:
      onPress &&
      (() => {
        trackEvent('Dizo Account Tapped', { subtype: type });
        onPress();
      }),
  } as const;
  // A progress of 0 is falsy, so such a row falls back to the plain variant and loses its
  // captions.
  return (
    <>
      {progress ? (
        <ContentRowProgress {...row} {...captions} variant="dataPrimary" progress={progress} />
      ) : (
        <ContentRow {...row} description={description} spinner={spinner} />
      )}
      {append ? (
        <Box bb={isLast ? 0 : 1} borderColor="qz-color-border-default">
          {append}
        </Box>
      ) : null}
    </>
  );
}
