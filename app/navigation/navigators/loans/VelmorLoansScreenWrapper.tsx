import type { ReactNode } from 'react';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import type { LoansRoute } from './getInitialRoute';

export const VelmorLoansScreenWrapper = (props: { route: LoansRoute; children: ReactNode }) => (
  <ScreenWrapper_Deprecated
    type="full"
    statusBarColor="qz-component-screenNavigation-fill-primary"
    backgroundColor="qz-color-surface-default"
    {...props}
  />
);
