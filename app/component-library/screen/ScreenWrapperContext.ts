import { createContext } from 'react';
import type { Route } from '~/navigation/helpers/Route';

export interface ScreenWrapperValue {
  screenType: 'full' | 'alert' | 'drawer' | 'sheet' | null;
  route: Route | null;
  /** The name of the screen in analytics. */
  screenName: string | null;
}

/** Lets components find out in which screen they are. */
export const ScreenWrapperContext = createContext<ScreenWrapperValue>({
  screenType: null,
  route: null,
  screenName: null,
});
