/*
 * Wraps a page in `ScreenWrapper_Deprecated` with the type "full" and a default status bar color,
 * and passes the other props, such as `route` and `disableAndroidBackButton`, through unchanged.
 */
import type { ReactNode } from 'react';
import type { ColorName } from '~/component-library';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import type { Route } from '~/navigation/helpers/Route';

interface Props {
  route: Route;
  statusBarColor?: ColorName;
  disableAndroidBackButton?: boolean;
  children: ReactNode;
}

/** The frame around each page of the signed-out app. */
export const FullScreen = ({
  statusBarColor = 'qz-component-screenNavigation-fill-primary',
  ...props
}: Props) => <ScreenWrapper_Deprecated type="full" statusBarColor={statusBarColor} {...props} />;
