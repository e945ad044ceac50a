/*
 * Binds the `finEdContent/SET_VIEWS` action, whose payload is a `ContentViews` value.
 */
import { createBoundAction } from '~/api/createBoundAction';

import type { ContentViews } from './finEdContentReducer';

export const setViews = createBoundAction<ContentViews>('finEdContent/SET_VIEWS');
