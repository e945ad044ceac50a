import type { Ref } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native';
import type { LayoutProps } from '../styling/LayoutProps';
import { type SafeBottomProps, useScrollBoxProps } from './useScrollBoxProps';

export interface ScrollBoxProps extends ScrollViewProps, LayoutProps, SafeBottomProps {
  ref?: Ref<ScrollViewInstance> | undefined;
}

/** A box whose content scrolls. Paddings, gaps and alignment apply to the content. */
export const ScrollBox = (props: ScrollBoxProps) => <ScrollView {...useScrollBoxProps(props)} />;
