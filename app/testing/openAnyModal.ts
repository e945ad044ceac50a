import { openModal } from '~/navigation/helpers/openModal';
import type { Route } from '~/navigation/helpers/Route';

/** Opens a modal in a test. Unlike `openModal`, does not require the parameters of its screen. */
export const openAnyModal = openModal as (route: Route, params?: object) => Promise<void>;
