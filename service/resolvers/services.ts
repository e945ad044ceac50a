/*
 * Searches the known services and fills in the fields of a service row. The search filters the
 * rows in memory, leaves out services with an active subscription if asked, and ranks before it
 * pages, so the first page holds the best matches. The Service resolvers derive addresses, logo
 * and colours from the slug and brand colour of the row they receive.
 */
import type { ServiceContext } from '../context.ts';
import { colorFamily } from '../data/colors.ts';
import type { Resolvers } from '../schema.ts';
import { pageOf, type PageArguments } from './support/connection.ts';
import { logoUrl } from './support/logoUrl.ts';
import { services, type ServiceRow } from './support/rows.ts';
import { subscriptions } from './support/subscriptions.ts';

function searchServices(
  _: unknown,
  args: PageArguments & { query?: string | null; omitActiveSubscriptions?: boolean | null },
  context: ServiceContext,
) {
  const search = args.query?.trim().toLowerCase() ?? '';
  // Services whose subscriptions are all inactive stay in the results.
  const taken = new Set(
    args.omitActiveSubscriptions
      ? [...subscriptions(context).values()]
          .filter(({ active }) => active)
          .map((row) => row.service_id)
      : [],
  );
  const rows = [...services(context).values()].filter(
    ({ id, name }) => name.toLowerCase().includes(search) && !taken.has(id),
  );
  // Names that begin with the search text come first; sorting keeps the order of the others.
  const startsWith = ({ name }: ServiceRow) => Number(name.toLowerCase().startsWith(search));
  // For "star", "Star Gym" scores 1 and "Allstar" 0, so "Star Gym" goes first. Sorting in place is
  // harmless here, because filter has returned a new array.
  return pageOf(
    rows.sort((a, b) => startsWith(b) - startsWith(a)),
    args,
  );
}

const resolvers: Resolvers = {
  RootQueryType: {
    service: (_: unknown, { globalId }: { globalId: string }, context: ServiceContext) =>
      services(context).get(globalId),
  },
  User: { allServices: searchServices },
  Service: {
    _id: ({ id }: ServiceRow) => id,
    square_logo: ({ slug }: ServiceRow, _: unknown, context: ServiceContext) =>
      logoUrl(context, slug),
    url: ({ slug }: ServiceRow) => `https://www.${slug}.example`,
    cancel_url: ({ slug, is_cancellable: isCancellable }: ServiceRow) =>
      isCancellable ? `https://www.${slug}.example/account/cancel` : null,
    isCancellable: (row: ServiceRow) => row.is_cancellable,
    isNegotiable: (row: ServiceRow) => row.is_negotiable,
    colors: (row: ServiceRow) => colorFamily(row.brand_color),
  },
};

export default resolvers;
