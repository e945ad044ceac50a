/*
 * Holds a fixed page path and builds the address of a provider's account or password reset page
 * from its slug.
 */
import type { ServiceContext } from '../../context.ts';
import type { ServiceRow } from '../services/rows.ts';
import { pageUrl } from '../recurring/pages.ts';

export const CONFIRM_PATH = '/www/provider-sign-ins';

export const providerUrl = (
  context: ServiceContext,
  { slug }: ServiceRow,
  page: 'account' | 'reset-password',
): string => pageUrl(context, `/www/providers/${slug}/${page}`);
