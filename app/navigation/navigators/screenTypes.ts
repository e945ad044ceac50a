import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type { ComponentType } from 'react';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import type { Route } from '~/navigation/helpers/Route';

/** What every screen gets. Narrow `params` in the screen: they come from its opener. */
export interface ScreenProps<Params extends object | undefined = object | undefined> {
  route: Omit<RouteProp<ParamListBase>, 'params'> &
    (undefined extends Params ? { params?: Params } : { params: Params });
  navigation: AppNavigation;
}

// Each screen narrows its own parameters, so a table of them can't name one type.
// oxlint-disable-next-line typescript/no-explicit-any
export type ScreenComponent = ComponentType<any> & {
  /** Asks for what the screen shows first. Start-up calls it while the app is still being drawn. */
  requestData?: () => void;
};

/** Loads a screen's code the first time that its route opens. */
export type ScreenLoader = () => Promise<ScreenComponent>;

export type ScreenLoaders = Partial<Record<Route, ScreenLoader>>;
