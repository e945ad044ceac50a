import { Route } from '~/navigation/helpers/Route';
import type { ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.AppModal_AdvertiserDisclosure]: undefined;
  }
}

export const offers = {
  [Route.AppModal_AdvertiserDisclosure]: async () =>
    (await import('~/screens/Offers/AdvertiserDisclosureSheet')).AdvertiserDisclosureSheet,
} satisfies ScreenLoaders;
