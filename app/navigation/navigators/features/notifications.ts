import { Route } from '~/navigation/helpers/Route';
import type { EnablePushNotificationScreen } from '~/screens/Notifications/EnablePushNotificationScreen';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.AppModal_EnablePushNotificationModal]:
      (ParamsFrom<typeof EnablePushNotificationScreen> & { hideCloseButton?: boolean }) | undefined;
  }
}

export const notifications = {
  [Route.AppModal_EnablePushNotificationModal]: async () =>
    (await import('~/screens/Notifications/EnablePushNotificationScreen'))
      .EnablePushNotificationScreen,
} satisfies ScreenLoaders;
