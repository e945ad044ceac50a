/*
 * Declares the forms in which callers can pass the parts of a row. A text can be a plain string or
 * a record with its own color and weight, and the components that draw the parts turn both into
 * one form.
 */
import type { ReactElement } from 'react';
import type { IconProps } from '../icons/Icon';
import type { IconName } from '../icons/ICONS';
import type { IconContainedProps } from '../image/IconContained';
import type { SpinnerProps } from '../spinner/Spinner';
import type { TextWeight } from '../text/TextStyleProps';
import type { ColorName } from '../tokens/ColorName';

export interface RowText {
  text?: string | undefined;
  color?: ColorName | undefined;
  weight?: TextWeight | undefined;
  numberOfLines?: number | undefined;
}

/**
 * Has no `numberOfLines`, because `ValueNode` keeps a value on one line.
 */
export interface RowValueRecord {
  text?: string | number | undefined;
  color?: ColorName | undefined;
  weight?: TextWeight | undefined;
}

export interface PressableIndicator extends IconProps {
  onPress: () => void;
}

// Callers may pass any of these values to leave out an optional part of the row.
type None = null | false | undefined;

export type RowLabel = string | RowText;
export type RowDescription = string | RowText | None;
export type RowValue = string | number | RowValueRecord | None;
export type RowIcon = IconName | IconContainedProps | IconProps | None;
export type RowIndicator = IconName | IconProps | PressableIndicator | ReactElement | None;
/**
 * Limited to these properties because `RowTail` spreads them over its own defaults for `variant`
 * and `size`.
 */
export type RowSpinner = Pick<
  SpinnerProps,
  'variant' | 'size' | 'accessibilityLabel' | 'accessibilityHint'
>;
