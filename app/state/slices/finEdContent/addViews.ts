/*
 * Adds views to the stored ones, grouped by content ID.
 */
import { createBoundAction } from '~/api/createBoundAction';

import type { ContentViews } from './finEdContentReducer';

export const addViews = createBoundAction<ContentViews>('finEdContent/ADD_VIEWS');
