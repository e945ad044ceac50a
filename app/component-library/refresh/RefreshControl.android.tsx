import { RefreshControl as NativeRefreshControl, type RefreshControlProps } from 'react-native';

/** Loads a list anew when it is pulled down. */
export const RefreshControl = (props: RefreshControlProps) => <NativeRefreshControl {...props} />;
