import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';

interface Props {
  viewRef: ComponentProps<typeof View>['ref'];
  children?: ReactNode;
}

const FILL = { flex: 1 };

/**
 * The view around the whole app. `requestUpdateFocus` uses this view if the caller does not choose
 * another one.
 */
export const RootFocusViewProvider = ({ viewRef, children }: Props) => (
  <View ref={viewRef} style={FILL} collapsable={false}>
    {children}
  </View>
);
