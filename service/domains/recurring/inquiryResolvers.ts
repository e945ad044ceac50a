/*
 * Serves a household's open rent inquiries and records the answers. The query and the mutation
 * both read the inquiries through `inquiries` and turn the stored ids into bills through
 * `candidatesOf`, so an answer is matched against the same bills that the query offers. Submitting
 * sets the category of the chosen bills, then stamps the inquiry, which takes it out of the
 * query's result.
 */
import { requireHousehold, todayOf, type ServiceContext } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { change, requireFound } from '../../support/change.ts';
import { table, type Row } from '../../support/rows.ts';
import { categoryId } from '../categories/standardCategories.ts';
import { setCategory } from './changes.ts';
import { findSubscription } from './subscriptions.ts';

interface InquiryRow extends Row {
  user_id: string;
  /**
   * A JSON array of subscription numbers, parsed in `candidatesOf`.
   */
  subscription_ids: string;
  /**
   * Null while the inquiry is open.
   */
  answered_on: string | null;
}

const inquiries = (context: ServiceContext) =>
  table<InquiryRow>(
    context,
    'RentInquiry',
    'SELECT * FROM rent_inquiries WHERE user_id = ? ORDER BY rowid',
    requireHousehold(context),
  );

/**
 * Ids that find no subscription drop out, and so do bills that are no longer visible, so the
 * result may be shorter than the stored list, or empty.
 */
const candidatesOf = (context: ServiceContext, inquiry: InquiryRow) =>
  (JSON.parse(inquiry.subscription_ids) as number[])
    .flatMap((number) => findSubscription(context, number) ?? [])
    .filter(({ visible }) => visible);

const resolvers: Resolvers = {
  User: {
    userInquiries: (_, { id }, context) =>
      [...inquiries(context).values()]
        .filter((inquiry) => !inquiry.answered_on && (!id || inquiry.id === id))
        .map((inquiry) => ({
          __typename: 'RentInquiry' as const,
          id: inquiry.id,
          userId: inquiry.user_id,
          details: { subscriptions: candidatesOf(context, inquiry) },
        })),
  },
  Mutation: {
    submitInquiryResponse: (_, { input }, context) =>
      change(context, () => {
        const inquiry = requireFound(inquiries(context).get(input.inquiryId), 'inquiryId');
        const candidates = candidatesOf(context, inquiry);
        // Without ids the loop does nothing, and the inquiry still counts as answered.
        for (const id of input.subscriptionIds ?? []) {
          // Searches this inquiry's candidates, not all of the household's subscriptions.
          const rent = candidates.find((row) => row.id === id);
          setCategory(context, requireFound(rent, 'subscriptionIds'), categoryId('home_housing'));
        }
        context.db
          .prepare('UPDATE rent_inquiries SET answered_on = ? WHERE id = ?')
          .run(todayOf(context), inquiry.id);
        return {};
      }),
  },
};

export default resolvers;
