/*
 * Stores how the dashboard is arranged, as one map of dashboard cards and one of swipeable cards,
 * next to the refresh, edit and index values. Changes to a single dashboard card go through
 * `withCard`, which merges, while the other setters replace a field completely.
 * `RESET_DASHBOARD_CARDS` restores the whole initial state, so it also leaves edit mode and
 * returns the index to 0.
 */
import { validateActions } from '~/utilities/actions/validateActions';

import { createRecordReducer } from '../createRecordReducer';

export interface SwipeyCardConfig {
  cardType: string;
  isEnabled: boolean;
  position: number;
}

export interface DashboardCardConfig extends SwipeyCardConfig {
  hasRendered: boolean;
}

/** A dashboard card that was shown but never rearranged has only some of the fields. */
export type StoredDashboardCard = Partial<DashboardCardConfig> & { cardType: string };

export interface DashboardState {
  /**
   * Keyed by `cardType`, which `withCard` relies on to find the stored entry.
   */
  userDashboardCardsConfig: Readonly<Record<string, StoredDashboardCard>>;
  userSwipeyCardsConfig: Readonly<Record<string, SwipeyCardConfig>>;
  refreshing: 'pull-down' | null;
  editMode: boolean;
  currentSwipeyCardIndex: number;
}

const INITIAL_STATE: DashboardState = {
  userDashboardCardsConfig: {},
  userSwipeyCardsConfig: {},
  refreshing: null,
  editMode: false,
  currentSwipeyCardIndex: 0,
};

const setTo =
  <Field extends keyof DashboardState>(field: Field) =>
  (state: DashboardState, { payload }: { payload: DashboardState[Field] }): DashboardState => ({
    ...state,
    [field]: payload,
  });

/**
 * Merges the card over its stored entry, so the fields it omits survive. If { position: 2,
 * isEnabled: true } is stored, a toggle passes only `isEnabled: false` and the position stays 2.
 * For a card without an entry the first spread adds nothing, and a partial entry is created.
 */
const withCard = (state: DashboardState, card: StoredDashboardCard): DashboardState => ({
  ...state,
  userDashboardCardsConfig: {
    ...state.userDashboardCardsConfig,
    [card.cardType]: { ...state.userDashboardCardsConfig[card.cardType], ...card },
  },
});

const handlers = validateActions<DashboardState>({
  'dashboard/RESET_DASHBOARD_CARDS': () => INITIAL_STATE,
  'dashboard/SET_USER_CARDS': setTo('userDashboardCardsConfig'),
  'dashboard/SET_USER_CARD': (state, { payload }: { payload: StoredDashboardCard }) =>
    withCard(state, payload),
  // A card without an entry shows as enabled, so its first toggle turns it off.
  'dashboard/TOGGLE_USER_CARD': (state, { payload: cardType }: { payload: string }) =>
    withCard(state, {
      cardType,
      isEnabled: !(state.userDashboardCardsConfig[cardType]?.isEnabled ?? true),
    }),
  'dashboard/SET_REFRESHING': setTo('refreshing'),
  'dashboard/SET_EDIT_MODE': setTo('editMode'),
  'dashboard/SET_CURRENT_SWIPEY_CARD_INDEX': setTo('currentSwipeyCardIndex'),
  'dashboard/SET_USER_SWIPEY_CARDS': setTo('userSwipeyCardsConfig'),
});

export const dashboardReducer = createRecordReducer(INITIAL_STATE, handlers);
