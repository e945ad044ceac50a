/*
 * Renders a row with a label and an optional value above a progress bar, between an optional icon
 * or logo and an optional indicator. The content is built once and then wrapped in one of three
 * ways: as a plain row, as a row inside a button, or as a button next to an indicator that can be
 * pressed separately. In the last case, the indicator, the right padding and the border move from
 * the inner row to an outer one.
 */
import type { ReactNode } from 'react';
import type { RowIndicator, RowLabel, RowValue } from '../content-row/contentRowTypes';
import { IndicatorNode } from '../content-row/IndicatorNode';
import { isPressableIndicator } from '../content-row/isPressableIndicator';
import { LabelNode } from '../content-row/LabelNode';
import { hasLeading, RowLeading, type RowLeadingProps } from '../content-row/RowLeading';
import { toText } from '../content-row/toText';
import { toValueRecord } from '../content-row/toValueRecord';
import { useValueWrapping } from '../content-row/useValueWrapping';
import { ValueNode } from '../content-row/ValueNode';
import { useTextScale } from '../form/useTextScale';
import { Pressable } from '../pressable/Pressable';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { ProgressBar } from './ProgressBar';
import type { ProgressVariant } from './progressVariantConfig';

/**
 * Repeats the values that apply to absent properties. `variant` and `logoWidth` match the
 * parameter defaults of the component, and `progress` matches that of `StaticProgressBar`, so they
 * have to change together.
 */
export const ContentRowProgressMetricsConfig = {
  defaults: ['variant', 'progress', 'logoWidth'],
  variant: 'dataPrimary',
  progress: 0,
  logoWidth: 'medium',
} as const;

export interface ContentRowProgressProps extends RowLeadingProps {
  label: RowLabel;
  value?: RowValue;
  indicator?: RowIndicator;
  border?: boolean | undefined;
  /** In percent. */
  progress?: number | undefined;
  variant?: ProgressVariant | undefined;
  /** The captions under the bar. */
  labelLeft?: ReactNode;
  labelRight?: ReactNode;
  /**
   * If null or absent, the row is not a button, but its indicator can still be pressed.
   */
  onPress?: (() => void) | null | undefined;
  accessibilityLabel?: string | undefined;
  accessibilityHint?: string | undefined;
  testID?: string | undefined;
}

const BORDER = { bb: 1, borderColor: 'qz-color-border-default' } as const;

/**
 * Gives the label all the width that the value leaves free.
 */
const FILLING = { flex: 1 } as const;
// Used at a large text size. Lets the value move to its own line if it does not fit next to the
// label.
const GROWING = { flexGrow: 1, flexShrink: 1 } as const;

/**
 * Gives both forms of a label the same shape, so that `text` can be read and defaults can be
 * merged in. At a large text size, the label gets two lines unless its own record sets
 * `numberOfLines`.
 */
const toRecord = (label: RowLabel) => (typeof label === 'string' ? { text: label } : label);

export function ContentRowProgress({
  label,
  value,
  indicator,
  icon,
  logo,
  logoWidth = 'medium',
  border = false,
  progress,
  variant = 'dataPrimary',
  labelLeft,
  labelRight,
  onPress,
  accessibilityLabel,
  accessibilityHint,
  testID,
}: ContentRowProgressProps) {
  const { isLarge } = useTextScale();
  // If this is defined, the row may wrap, and the label's box uses it in place of `FILLING`. At a
  // large text size, `GROWING` takes precedence for the box, but whether the row wraps still
  // depends on this value.
  const wrapping = useValueWrapping(toValueRecord(value) !== undefined, toText(label));
  const isLed = hasLeading({ icon, logo });
  const spoken = { accessibilityLabel, accessibilityHint, testID };
  // A button must not contain another one. So if the row and its indicator can both be pressed,
  // they are rendered next to each other.
  const isSplit = Boolean(onPress) && isPressableIndicator(indicator);

  const content = (
    <>
      {isLed && <RowLeading icon={icon} logo={logo} logoWidth={logoWidth} height="auto" />}
      <Box flex={1} pv={2} mr={indicator ? 1.5 : undefined}>
        <Row justifyContent="flex-end" wrap={wrapping !== undefined} mb={1.5}>
          <Box {...(isLarge ? GROWING : (wrapping ?? FILLING))} mr={2} justifyContent="center">
            <LabelNode label={isLarge ? { numberOfLines: 2, ...toRecord(label) } : label} />
          </Box>
          {toValueRecord(value) && (
            <Box {...(isLarge && GROWING)} alignItems="flex-end">
              <ValueNode value={value} />
            </Box>
          )}
        </Row>
        <ProgressBar
          {...{ variant, progress, labelLeft, labelRight, accessibilityHint }}
          // Screen readers announce the bar with its captions. If it has none, they read the label
          // of the row instead.
          {...(!labelLeft && !labelRight && { accessibilityLabel: toRecord(label).text })}
        />
      </Box>
      {!isSplit && <IndicatorNode indicator={indicator} />}
    </>
  );
  // The left padding is smaller after an icon or logo, and the right one is smaller after an
  // indicator. A split row has no right padding here, because the indicator follows outside of it.
  const row = (
    <Row
      alignItems="center"
      pl={isLed ? 2 : 3}
      pr={isSplit ? undefined : indicator ? 2 : 3}
      {...(border && !isSplit && BORDER)}
    >
      {content}
    </Row>
  );

  if (!onPress) return row;
  // In a split row, `flex` stretches the button over all the width beside the indicator.
  const pressable = (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      flex={isSplit ? 1 : undefined}
      {...spoken}
    >
      {row}
    </Pressable>
  );
  if (!isSplit) return pressable;
  // The border belongs to the outer row here, so that it also runs below the indicator.
  return (
    <Row alignItems="center" pr={2} {...(border && BORDER)}>
      {pressable}
      <IndicatorNode indicator={indicator} />
    </Row>
  );
}
