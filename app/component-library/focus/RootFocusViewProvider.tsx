import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';

interface Props {
  viewRef: ComponentProps<typeof View>['ref'];
  children?: ReactNode;
}

const FILL = { flex: 1 };

/** A view around the whole app, for which `requestUpdateFocus` requests the focus by default. */
export const RootFocusViewProvider = ({ viewRef, children }: Props) => (
  <View ref={viewRef} style={FILL} collapsable={false}>
    {children}
  </View>
);
