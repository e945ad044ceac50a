/**
 * Holds the search and loading state of a list screen, changed only through a pure reducer.
 * Setting a query starts a search, and a completed query ends it.
 */
export interface ListScreenState {
  /** Whether the results for the typed text are still loading. */
  isSearching: boolean;
  searchQuery: string | null;
  initialQueryCompleted: boolean;
}

export type ListScreenAction =
  { type: 'setSearchQuery'; payload: string | null } | { type: 'queryCompleted' };

export const initialState: ListScreenState = {
  isSearching: false,
  searchQuery: null,
  initialQueryCompleted: false,
};

export function stateReducer(state: ListScreenState, action: ListScreenAction): ListScreenState {
  switch (action.type) {
    case 'setSearchQuery':
      // Null clears the search, so there are no results to wait for.
      return { ...state, searchQuery: action.payload, isSearching: action.payload !== null };
    case 'queryCompleted':
      // No action sets `initialQueryCompleted` back to false, so later searches leave it true.
      return { ...state, initialQueryCompleted: true, isSearching: false };
    default:
      return state;
  }
}
