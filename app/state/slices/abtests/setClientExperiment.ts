import { createAction } from '@reduxjs/toolkit';

/** Records the variant of one experiment that the app drew itself. */
export const setClientExperiment = createAction<Record<string, string>>(
  'abtests/SET_CLIENT_EXPERIMENT',
);
