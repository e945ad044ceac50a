import { FlatList as NativeFlatList, type FlatListProps } from 'react-native';
import type { Ref } from 'react';
import type { LayoutProps } from '../styling/LayoutProps';
import { type SafeBottomProps, useScrollBoxProps } from './useScrollBoxProps';

type Props<Item> = FlatListProps<Item> &
  LayoutProps &
  SafeBottomProps & { ref?: Ref<NativeFlatList<Item>> | undefined };

/** React Native's virtualized list, with the layout properties of a `Box`. */
export const FlatList = <Item,>(props: Props<Item>) => (
  <NativeFlatList {...useScrollBoxProps(props)} />
);
