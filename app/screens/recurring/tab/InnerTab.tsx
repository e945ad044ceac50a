import type { ReactNode } from 'react';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import type { Route } from '~/navigation/helpers/Route';

/** Each tab is a screen of its own: it reports its views, and fails without taking the other along. */
export const InnerTab = ({ route, children }: { route: Route; children: ReactNode }) => (
  <ScreenWrapper_Deprecated type="full" route={route} statusBarColor="transparent">
    {children}
  </ScreenWrapper_Deprecated>
);
