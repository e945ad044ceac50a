/*
 * Types and lazily loads two notification modals, the notifications screen and the screen for
 * enabling push notifications.
 */
import { Route } from '~/navigation/helpers/Route';
import type { EnablePushNotificationScreen } from '~/screens/notifications/EnablePushNotificationScreen';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.AppModal_Notifications]: undefined;
    /**
     * Adding `undefined` lets this modal open without parameters, even where the component's own
     * type asks for an object.
     */
    [Route.AppModal_EnablePushNotificationModal]:
      ParamsFrom<typeof EnablePushNotificationScreen> | undefined;
  }
}

export const notifications = {
  [Route.AppModal_Notifications]: async () =>
    (await import('~/screens/notifications/NotificationsScreen')).NotificationsScreen,
  [Route.AppModal_EnablePushNotificationModal]: async () =>
    (await import('~/screens/notifications/EnablePushNotificationScreen'))
      .EnablePushNotificationScreen,
} satisfies ScreenLoaders;
