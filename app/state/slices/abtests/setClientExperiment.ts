import { createAction } from '@reduxjs/toolkit';

/** Stores the variant that the app itself has chosen for an experiment. */
export const setClientExperiment = createAction<Record<string, string>>(
  'abtests/SET_CLIENT_EXPERIMENT',
);
