import type { LinkQuery } from './parseLink';

const KEYS = [
  'affiliate',
  'external_partner_id',
  'utm_campaign',
  'utm_medium',
  'utm_source',
] as const;

export type ArborQueryParams = Partial<Record<(typeof KEYS)[number], string>>;

const pick = (read: (key: string) => string | undefined): ArborQueryParams =>
  Object.fromEntries(KEYS.map((key) => [key, read(key)]));

export const arborQueryParamsFromJoinArborUrl = ({ searchParams }: URL): ArborQueryParams =>
  pick((key) => searchParams.get(key) ?? undefined);

/** Drops a parameter that appears more than once, because it is unclear which value is meant. */
export const sanitizeArborQueryFromDeepLink = (query: LinkQuery): ArborQueryParams =>
  pick((key) => {
    const value = query[key];
    return typeof value === 'string' ? value : undefined;
  });
