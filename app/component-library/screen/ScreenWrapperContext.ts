import { createContext } from 'react';
import type { Route } from '~/navigation/helpers/Route';

export interface ScreenWrapperValue {
  screenType: 'full' | 'alert' | 'drawer' | 'sheet' | null;
  route: Route | null;
  /** The name of the screen in analytics. */
  screenName: string | null;
}

/** Describes the screen that contains a component. */
export const ScreenWrapperContext = createContext<ScreenWrapperValue>({
  screenType: null,
  route: null,
  screenName: null,
});
