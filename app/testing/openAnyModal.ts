import { openModal } from '~/navigation/helpers/openModal';
import type { Route } from '~/navigation/helpers/Route';

/** For tests of the stacks themselves, whose stand-in screens read no parameters. */
export const openAnyModal = openModal as (route: Route, params?: object) => Promise<void>;
