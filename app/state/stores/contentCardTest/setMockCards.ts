/*
 * Chooses which kind of mock card the content card test store holds, or none with null.
 */
import { useContentCardTestStore, type MockCardKind } from './useContentCardTestStore';

export const setMockCards = (mockCards: MockCardKind | null): void =>
  useContentCardTestStore.setState({ mockCards });
