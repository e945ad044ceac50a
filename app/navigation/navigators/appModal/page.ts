import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import type { Route } from '~/navigation/helpers/Route';
import type { ScreenWith } from '~/navigation/helpers/ScreenProps';
import type { FitsBoth } from '../frameTypes';
import {
  uncheckedFullScreen,
  type FullScreenFrame,
  type FullScreenWithProps,
  type NoProps,
  type ScreenEntry,
  type UncheckedFullScreen,
} from '../screenEntry';

export const close = (route: Route) => () => void closeAppModal(route);

/** What a page needs to set its header and to close itself. */
interface PageProps {
  setNavigationOptions: (options: NativeStackNavigationOptions) => void;
  onRequestClose: () => void;
  popModal: () => void;
}

type Screen = ScreenWith<object | undefined>;

/** A late answer to a page that is gone must not close the same page, opened anew. */
const closeOwn =
  (name: Route, { route, navigation }: Screen) =>
  (): void => {
    if (navigation.getState().routes.some(({ key }) => key === route.key)) void closeAppModal(name);
  };

const standardProps =
  (name: Route) =>
  ({ route, navigation }: Screen) => ({
    ...route.params,
    route,
    navigation,
    setNavigationOptions: navigation.setOptions.bind(navigation),
    onRequestClose: closeOwn(name, { route, navigation }),
    popModal: closeOwn(name, { route, navigation }),
  });

interface Page {
  <R extends Route>(
    route: FitsBoth<R, PageProps>,
    settings?: FullScreenFrame<R> & NoProps,
  ): ScreenEntry;
  <R extends Route>(route: R, settings: FullScreenWithProps<R>): ScreenEntry;
}

/** A page over everything. Without `props` it gets its parameters, route, navigation and `PageProps`. */
export const page = ((route: Route, settings: UncheckedFullScreen = {}): ScreenEntry => ({
  route,
  component: uncheckedFullScreen(route, { props: standardProps(route), ...settings }),
})) as Page;
