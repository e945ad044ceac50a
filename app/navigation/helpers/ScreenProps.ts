import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type { AppNavigation } from './navigationRefs';
import type { Route } from './Route';
import type { ParamsOf } from './RouteParams';

export interface ScreenWith<Params> {
  route: Omit<RouteProp<ParamListBase>, 'params'> &
    (undefined extends Params ? { params?: Params } : { params: Params });
  navigation: AppNavigation;
}

/** The props that a stack passes to a screen. Without `R`, the route's parameters can't be read. */
export type ScreenProps<R extends Route = never> = [R] extends [never]
  ? { route: RouteProp<ParamListBase>; navigation: AppNavigation }
  : ScreenWith<ParamsOf<R>>;
