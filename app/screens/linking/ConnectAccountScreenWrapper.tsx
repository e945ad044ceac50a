/*
 * Gives the account connection pages one shared full-page frame; the caller supplies just the
 * route and the content.
 */
import type { ReactNode } from 'react';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import type { Route } from '~/navigation/helpers/Route';

export const ConnectAccountScreenWrapper = (props: { route: Route; children: ReactNode }) => (
  <ScreenWrapper_Deprecated
    type="full"
    statusBarColor="transparent"
    backgroundColor="qz-color-surface-default"
    {...props}
  />
);
