/*
 * Answers queries for services: one by id or slug, or a filtered page of them. The rows come from
 * `services`, and the field resolvers derive links and flags from a row when a query asks for
 * them.
 */
import type { Resolvers, UserResolvers } from '../../schema.generated.ts';
import { colorFamily } from '../../support/colors.ts';
import { pageOf } from '../../support/connection.ts';
import { logoUrl } from '../../support/logoUrl.ts';
import { pageUrl, storeUrl } from '../recurring/pages.ts';
import { nameOf, subscriptions } from '../recurring/subscriptions.ts';
import { serviceId } from './merchants.ts';
import { services, type ServiceRow } from './rows.ts';

const searchServices: UserResolvers['allServices'] = (_, args, context) => {
  const search = args.query?.trim().toLowerCase() ?? '';
  // Holds service ids, or lowercase names for subscriptions without a service id, so the filter
  // below has to test both. Drafts and suspended subscriptions don't take a service.
  const taken = new Set(
    args.omitActiveSubscriptions
      ? [...subscriptions(context).values()]
          .filter((row) => !row.is_draft && !row.suspended)
          .map((row) => row.service_id ?? nameOf(context, row).toLowerCase())
      : [],
  );
  // A filter that was not given lets rows through: without `cancellable`, the row's own flag is
  // compared with itself.
  const rows = [...services(context).values()].filter(
    ({ id, name, type, is_cancellable: isCancellable, is_negotiable: isNegotiable }) =>
      (!args.zezaRozerEligible || isNegotiable) &&
      name.toLowerCase().includes(search) &&
      !taken.has(id) &&
      !taken.has(name.toLowerCase()) &&
      (args.cancellable ?? Boolean(isCancellable)) === Boolean(isCancellable) &&
      (args.serviceTypes?.includes(type) ?? true),
  );
  // Names that begin with the search text come first; sorting keeps the order of the others.
  const startsWith = ({ name }: ServiceRow) => Number(name.toLowerCase().startsWith(search));
  return pageOf(
    rows.sort((a, b) => startsWith(b) - startsWith(a)),
    args,
  );
};

const resolvers: Resolvers = {
  RootQueryType: {
    // The numeric `id` wins over `globalId`, and that over `slug`. The last two use the key of the
    // table, while `id` needs a search through the rows.
    service: (_, { id, globalId, slug }, context) =>
      id
        ? [...services(context).values()].find(({ _id }) => _id === id)
        : services(context).get(globalId ?? serviceId(slug ?? '')),
  },
  User: { allServices: searchServices },
  Service: {
    square_logo: ({ slug }, _, context) => logoUrl(context, slug),
    url: ({ slug }) => `https://www.${slug}.example`,
    cancel_url: ({ slug, type, is_cancellable: isCancellable }, _, context) => {
      if (type === 'bundled') return storeUrl(context);
      // A subscription has an account page even if it is not marked as cancellable.
      const hasAccounts = isCancellable || type === 'subscription';
      return hasAccounts ? pageUrl(context, `/www/providers/${slug}/account`) : null;
    },
    reset_password_url: ({ slug }, _, context) =>
      pageUrl(context, `/www/providers/${slug}/reset-password`),
    isCancellable: (row) => Boolean(row.is_cancellable),
    isNegotiable: (row) => Boolean(row.is_negotiable),
    colors: (row) => colorFamily(row.brand_color),
  },
};

export default resolvers;
