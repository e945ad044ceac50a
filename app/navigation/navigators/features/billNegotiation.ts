import { Route } from '~/navigation/helpers/Route';
import type { MembershipAddressScreen } from '~/screens/MembershipAddress/MembershipAddressScreen';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.AppModal_MembershipAddressInput]: ParamsFrom<typeof MembershipAddressScreen>;
  }
}

export const billNegotiation = {
  [Route.AppModal_MembershipAddressInput]: async () =>
    (await import('~/screens/MembershipAddress/MembershipAddressScreen')).MembershipAddressScreen,
} satisfies ScreenLoaders;
