import { openModal } from '~/navigation/helpers/openModal';
import type { Route } from '~/navigation/helpers/Route';

/**
 * Opens a modal without its usual parameters. For tests of the navigation itself, whose fake
 * screens do not read any.
 */
export const openAnyModal = openModal as (route: Route, params?: object) => Promise<void>;
