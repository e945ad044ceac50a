import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import type { Route } from '~/navigation/helpers/Route';
import type { FrameScreen } from '../frameTypes';
import type { ScreenComponent } from '../screenTypes';

interface Settings<R extends Route> {
  options?:
    NativeStackNavigationOptions | ((screen: FrameScreen<R>) => NativeStackNavigationOptions);
  canGoBack?: boolean;
}

export const NO_HEADER = { options: { headerShown: false } };

/** Returns a screen of the onboarding stack, in the frame that all steps share. */
export function step<R extends Route>(
  route: R,
  Content: ComponentType<FrameScreen<NoInfer<R>>>,
  { options = {}, canGoBack = false }: Settings<NoInfer<R>> = {},
) {
  const Wrapper: ScreenComponent = (screen: FrameScreen<NoInfer<R>>) => (
    <ScreenWrapper_Deprecated
      type="full"
      route={route}
      statusBarColor="qz-component-screenNavigation-fill-primary"
      backgroundColor="qz-color-surface-default"
      disableAndroidBackButton={!canGoBack}
    >
      <Content {...screen} />
    </ScreenWrapper_Deprecated>
  );
  Wrapper.displayName = route;
  // Casts to general types, because one list contains the steps of all routes. The function's
  // signature has already checked that `Content` fits `route`.
  return {
    route: route as Route,
    component: Wrapper,
    options: options as NativeStackNavigationOptions,
  };
}
