import type { LayoutProps } from '../styling/LayoutProps';
import { KeyboardScrollView, type KeyboardScrollViewProps } from './KeyboardScrollView';
import { type SafeBottomProps, useScrollBoxProps } from './useScrollBoxProps';

export type KeyboardScrollBoxProps = KeyboardScrollViewProps & LayoutProps & SafeBottomProps;

/** A scrolling box that keeps the focused input above the on-screen keyboard. */
export const KeyboardScrollBox = (props: KeyboardScrollBoxProps) => (
  <KeyboardScrollView {...useScrollBoxProps(props)} />
);
