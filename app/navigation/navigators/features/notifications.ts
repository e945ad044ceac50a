import { Route } from '~/navigation/helpers/Route';
import type { ScreenLoaders } from '../screenTypes';

export const notifications: ScreenLoaders = {
  [Route.AppModal_EnablePushNotificationModal]: async () =>
    (await import('~/screens/Notifications/EnablePushNotificationScreen'))
      .EnablePushNotificationScreen,
};
