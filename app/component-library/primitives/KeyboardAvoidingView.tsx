import type { ComponentProps } from 'react';
import { KeyboardAvoidingView as NativeKeyboardAvoidingView } from 'react-native';
import type { LayoutProps } from '../styling/LayoutProps';
import { resolveLayout } from '../styling/resolveLayout';
import { useTheme } from '../theme/useTheme';

export type KeyboardAvoidingViewProps = ComponentProps<typeof NativeKeyboardAvoidingView> &
  LayoutProps;

/** A box that leaves room for the on-screen keyboard. */
export const KeyboardAvoidingView = (props: KeyboardAvoidingViewProps) => (
  <NativeKeyboardAvoidingView {...resolveLayout(useTheme(), 'box', props)} />
);
