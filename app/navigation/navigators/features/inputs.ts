/*
 * Gives the address, calendar and select modals their parameter types and their on-demand loaders.
 * The screens are imported as types only, so importing the map does not evaluate them.
 */
import type { CalendarSheet } from '~/component-library/calendar/CalendarSheet';
import { Route } from '~/navigation/helpers/Route';
import type { AddressScreen } from '~/screens/inputs/AddressScreen';
import type { SelectSheet } from '~/screens/inputs/SelectSheet';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.AppModal_AddressInput]: ParamsFrom<typeof AddressScreen>;
    [Route.AppModal_Calendar]: ParamsFrom<typeof CalendarSheet>;
    /**
     * `onClosed` is added at the route, so callers may pass it even if the sheet's own parameters
     * do not declare it.
     */
    [Route.AppModal_Select]: ParamsFrom<typeof SelectSheet> & { onClosed?: () => void };
  }
}

export const inputs = {
  [Route.AppModal_AddressInput]: async () =>
    (await import('~/screens/inputs/AddressScreen')).AddressScreen,
  [Route.AppModal_Calendar]: async () =>
    (await import('~/component-library/calendar/CalendarSheet')).CalendarSheet,
  [Route.AppModal_Select]: async () => (await import('~/screens/inputs/SelectSheet')).SelectSheet,
} satisfies ScreenLoaders;
