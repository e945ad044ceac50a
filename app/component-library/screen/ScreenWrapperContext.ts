import { createContext } from 'react';
import type { Route } from '~/navigation/helpers/Route';

export interface ScreenWrapperValue {
  screenType: 'full' | 'alert' | 'drawer' | 'sheet' | null;
  route: Route | null;
  /** The analytics name of the route. */
  screenName: string | null;
}

/** Tells every component inside a screen frame which screen it is in. */
export const ScreenWrapperContext = createContext<ScreenWrapperValue>({
  screenType: null,
  route: null,
  screenName: null,
});
