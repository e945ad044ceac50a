import type { ReactElement } from 'react';
import type { RefreshControlProps, StyleProp, ViewStyle } from 'react-native';
import { ScrollBox, useListRefresh, View, type ScrollBoxProps } from '~/component-library';

interface Props extends ScrollBoxProps {
  refreshing: boolean;
  onRefresh: () => void;
}

/**
 * The props that `useListRefresh` returns. On Android, it returns only `refreshControl`, and in
 * browsers only the other two.
 */
interface Refresh {
  refreshControl?: ReactElement<RefreshControlProps>;
  ListHeaderComponent?: ReactElement;
  ListHeaderComponentStyle?: StyleProp<ViewStyle>;
}

/** A scrolling page that reloads its data when the user pulls it down. */
export function RefreshableScrollBox({ refreshing, onRefresh, children, ...page }: Props) {
  const refresh: Refresh = useListRefresh({ refreshing, onRefresh });
  return (
    <ScrollBox {...page} refreshControl={refresh.refreshControl}>
      <View style={refresh.ListHeaderComponentStyle}>{refresh.ListHeaderComponent}</View>
      {children}
    </ScrollBox>
  );
}
