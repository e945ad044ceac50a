import { createContext, use } from 'react';

export const ShowDescriptionsContext = createContext(false);

/**
 * Returns a function that chooses between a row's description and a fallback. Descriptions appear
 * only while the panel's switch is on.
 */
export function useDescribe() {
  const isShown = use(ShowDescriptionsContext);
  return (description: string, fallback?: string) => (isShown ? description : fallback);
}
