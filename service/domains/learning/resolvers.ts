/*
 * Answers queries for learning content and records what people do with it. The `User` field only
 * hands its viewport argument down, and the content field below it uses that to build the
 * dashboard items. Filtering works on the fixed `ITEMS` list, while events go to the
 * `learning_events` table after their checks have passed.
 */
import { momentOf } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { change, refuse, requireFound } from '../../support/change.ts';
import { requireText } from '../../validation.ts';
import { viewedContentIds } from './contentSet.ts';
import { dashboardItems } from './dashboardItems.ts';
import { EDITORS_PICKS, HEROES, ITEMS } from './items.ts';

const EVENT_TYPES = ['viewed', 'rated', 'completed', 'abandoned'];

const resolvers: Resolvers = {
  User: {
    financialEducationCenter: (_, { finEdViewportEvents }) => ({
      viewportEvents: finEdViewportEvents,
    }),
  },
  FinancialEducationCenter: {
    financialEducationContent: ({ viewportEvents }, _, context) =>
      dashboardItems(context, viewportEvents),
    viewedContentIds: (_, __, context) => viewedContentIds(context),
    // Conditions that are given must all hold. A missing or null list lets everything through, but
    // an empty list matches nothing, because `includes` then returns false and `??` replaces only
    // null and undefined. The two flags restrict only when true. The limit applies after
    // filtering: 0 gives an empty list, and null gives all matches.
    filteredFinEdContent(_, { category, type, heroContent, editorsPicks, numItems }) {
      if ((numItems ?? 0) < 0) refuse('numItems', 'Must not be negative');
      return ITEMS.filter(
        (item) =>
          (category?.includes(item.category) ?? true) &&
          (type?.includes(item.contentType) ?? true) &&
          (!heroContent || HEROES.has(item.id)) &&
          (!editorsPicks || EDITORS_PICKS.has(item.id)),
      ).slice(0, numItems ?? undefined);
    },
  },
  Mutation: {
    createFinancialEducationCenterEvent(_, { input: { contentId, eventType, data } }, context) {
      change(context, (__, personId) => {
        requireFound(
          ITEMS.find(({ id }) => id === contentId),
          'contentId',
        );
        if (!EVENT_TYPES.includes(eventType)) refuse('eventType', 'Type is unknown');
        // Other event types get a null rating, even if their data contains one. A `rated` event
        // without data gets undefined, which the next check refuses.
        const rating =
          eventType === 'rated' ? (data as { ratingAmount?: unknown } | null)?.ratingAmount : null;
        // A null rating is accepted only for events that are not `rated`. So `rated` with an
        // amount of 1 passes, while 0, null or a missing amount is refused.
        if (rating !== 1 && rating !== -1 && (rating !== null || eventType === 'rated'))
          refuse('data', 'A rating is 1 or -1');
        // The limit applies to the serialized text, not to single fields. Missing data is stored
        // as the JSON text `null`.
        const kept = requireText('data', JSON.stringify(data ?? null), { max: 1000 });
        // No columns are named, so these values must stay in the column order of the table
        // definition.
        context.db
          .prepare('INSERT INTO learning_events VALUES (?, ?, ?, ?, ?, ?)')
          .run(personId, contentId, eventType, rating, kept, momentOf(context));
      });
      return {};
    },
  },
};

export default resolvers;
