/*
 * Holds the chosen kind of mock content card and keeps it on the device across restarts, with null
 * for no choice.
 */
import { enum as oneOf, nullable } from 'zod/mini';

import { createStore } from '../createStore';

/**
 * Both the type and the schema derive from this list, so a kind added here is accepted by both. A
 * stored kind that is no longer listed fails validation.
 */
const MOCK_CARD_KINDS = [
  'image',
  'classic',
  'imageCarousel',
  'classicCarousel',
  'caption',
  'partnershipOffer',
] as const;

export type MockCardKind = (typeof MOCK_CARD_KINDS)[number];

export const CONTENT_CARD_TEST_SCHEMA_SHAPE = { mockCards: nullable(oneOf(MOCK_CARD_KINDS)) };

export const useContentCardTestStore = createStore<{ mockCards: MockCardKind | null }>(
  { id: 'contentCardTest', persistToDeviceStorage: true, schema: CONTENT_CARD_TEST_SCHEMA_SHAPE },
  () => ({ mockCards: null }),
);
