import type { LayoutProps } from '../styling/LayoutProps';
import { KeyboardScrollView, type KeyboardScrollViewProps } from './KeyboardScrollView';
import { useScrollBoxProps } from './useScrollBoxProps';

export type KeyboardScrollBoxProps = KeyboardScrollViewProps & LayoutProps;

/** A scrolling box that keeps the focused input above the on-screen keyboard. */
export const KeyboardScrollBox = (props: KeyboardScrollBoxProps) => (
  <KeyboardScrollView {...useScrollBoxProps(props)} />
);
