/** Records the variant of one experiment that the app drew itself. Its caller dispatches it. */
export const setClientExperiment = (payload: Record<string, string>) => ({
  type: 'abtests/SET_CLIENT_EXPERIMENT',
  payload,
});
