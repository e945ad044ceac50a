/*
 * Records on which day and from which entry point the user saw each piece of content, as one list
 * per content ID. `ADD_VIEWS` extends these lists, while `SET_VIEWS` discards them and stores the
 * payload instead.
 */
import { validateActions } from '~/utilities/actions/validateActions';

import { createRecordReducer } from '../createRecordReducer';

export interface ContentView {
  entryPoint: string;
  /** The local day (yyyy-MM-dd) on which the user saw the content. */
  ts: string;
}

export type ContentViews = Readonly<Record<string, readonly ContentView[]>>;

export interface FinEdContentState {
  contentViews: ContentViews;
}

const INITIAL_STATE: FinEdContentState = { contentViews: {} };

/**
 * With { a: [v1] } stored, adding { a: [v2], b: [v3] } gives { a: [v1, v2], b: [v3] }. IDs missing
 * from `added` keep their lists, and repeated views are kept.
 */
const append = (views: ContentViews, added: ContentViews): ContentViews => ({
  ...views,
  ...Object.fromEntries(
    Object.entries(added).map(([id, more]) => [id, [...(views[id] ?? []), ...more]]),
  ),
});

const handlers = validateActions<FinEdContentState>({
  'finEdContent/ADD_VIEWS': (state, { payload }: { payload: ContentViews }) => ({
    ...state,
    contentViews: append(state.contentViews, payload),
  }),
  'finEdContent/SET_VIEWS': (state, { payload }: { payload: ContentViews }) => ({
    ...state,
    contentViews: payload,
  }),
});

export const finEdContentReducer = createRecordReducer(INITIAL_STATE, handlers);
