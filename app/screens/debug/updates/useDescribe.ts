import { createContext, use } from 'react';

export const ShowDescriptionsContext = createContext(false);

/** Gives a row's description while the panel's switch is on, and otherwise the fallback. */
export function useDescribe() {
  const isShown = use(ShowDescriptionsContext);
  return (description: string, fallback?: string) => (isShown ? description : fallback);
}
