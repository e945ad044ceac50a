import type { ReactElement } from 'react';
import type { RefreshControlProps, StyleProp, ViewStyle } from 'react-native';
import { ScrollBox, useListRefresh, View, type ScrollBoxProps } from '~/component-library';

interface Props extends ScrollBoxProps {
  refreshing: boolean;
  onRefresh: () => void;
}

/** Android has a control for it; a browser gets a disc above the content. */
interface Refresh {
  refreshControl?: ReactElement<RefreshControlProps>;
  ListHeaderComponent?: ReactElement;
  ListHeaderComponentStyle?: StyleProp<ViewStyle>;
}

/** A page that is loaded anew when it is pulled down. */
export function RefreshableScrollBox({ refreshing, onRefresh, children, ...page }: Props) {
  const refresh: Refresh = useListRefresh({ refreshing, onRefresh });
  return (
    <ScrollBox {...page} refreshControl={refresh.refreshControl}>
      <View style={refresh.ListHeaderComponentStyle}>{refresh.ListHeaderComponent}</View>
      {children}
    </ScrollBox>
  );
}
