import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface ReviewRequest {
  /** In milliseconds since the epoch. */
  timestamp: number;
}

export interface NativeReviewState {
  /** The app's successful requests to show the store's review prompt, oldest first. */
  requests: readonly ReviewRequest[];
}

const INITIAL_STATE: NativeReviewState = { requests: [] };
const MOST_REQUESTS = 50;

const slice = createSlice({
  name: 'nativeReview',
  initialState: INITIAL_STATE,
  reducers: {
    reviewRequestSucceeded: ({ requests }, { payload }: PayloadAction<ReviewRequest>) => ({
      requests: [...requests, payload].slice(-MOST_REQUESTS),
    }),
    reset: () => INITIAL_STATE,
  },
});

export const nativeReviewReducer = slice.reducer;
export const { reviewRequestSucceeded } = slice.actions;
