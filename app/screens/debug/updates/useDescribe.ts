import { createContext, use } from 'react';

export const ShowDescriptionsContext = createContext(false);

/**
 * Returns a function that chooses a row's text: the description if "Show Descriptions" is on, and
 * otherwise the fallback.
 */
export function useDescribe() {
  const isShown = use(ShowDescriptionsContext);
  return (description: string, fallback?: string) => (isShown ? description : fallback);
}
