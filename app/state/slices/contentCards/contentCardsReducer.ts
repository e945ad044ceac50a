/*
 * Keeps the messaging cards and the IDs of dismissed cards as two independent lists. Dismissing a
 * card records its ID but leaves the card in `contentCards`, so whoever shows the cards has to
 * filter one list by the other.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { RESET_SESSION } from '~/api/sessionConstants';
import type { ContentCard } from '~/platform/messaging/types';

export interface ContentCardsState {
  contentCards: readonly ContentCard[];
  dismissedContentCardIds: readonly string[];
}

const INITIAL_STATE: ContentCardsState = { contentCards: [], dismissedContentCardIds: [] };

const slice = createSlice({
  name: 'contentCards',
  initialState: INITIAL_STATE,
  reducers: {
    // Replaces the whole list. Dismissed IDs survive, so a card that is delivered again still
    // counts as dismissed.
    setContentCards: (state, { payload }: PayloadAction<readonly ContentCard[]>) => ({
      ...state,
      contentCards: payload,
    }),
    // Does not look for duplicates: dismissing a card twice stores its ID twice.
    dismissContentCard: (state, { payload }: PayloadAction<string>) => ({
      ...state,
      dismissedContentCardIds: [...state.dismissedContentCardIds, payload],
    }),
  },
  // Removes the cards, because they are addressed to one user. Dismissed cards stay hidden, even
  // after the next sign-in.
  extraReducers: (builder) =>
    builder.addCase(RESET_SESSION, (state) => ({ ...state, contentCards: [] })),
});

export const contentCardsReducer = slice.reducer;
/**
 * These only create actions, unlike the bound setters of other slices, so the result must be
 * dispatched.
 */
export const { setContentCards, dismissContentCard } = slice.actions;
