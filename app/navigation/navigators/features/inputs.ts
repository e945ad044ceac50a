import { Route } from '~/navigation/helpers/Route';
import type { ScreenLoaders } from '../screenTypes';

export const inputs: ScreenLoaders = {
  [Route.AppModal_AddressInput]: async () =>
    (await import('~/screens/Inputs/AddressScreen')).AddressScreen,
  [Route.AppModal_Calendar]: async () =>
    (await import('~/component-library/calendar/CalendarSheet')).CalendarSheet,
  [Route.AppModal_Select]: async () => (await import('~/screens/Inputs/SelectSheet')).SelectSheet,
};
