/*
 * Turns a table of sort orders into the options of a select, in the order of the table's keys, and
 * into the sort button's text.
 */
import { capitalize } from '~/utilities/text/capitalize';

type Orders<Key extends string> = Record<Key, { label: string }>;

export const getSortOptions = <Key extends string>(orders: Orders<Key>) =>
  (Object.keys(orders) as Key[]).map((value) => ({ value, label: orders[value].label }));

/**
 * A label such as “Inactive Date” becomes “Sort by: Inactive date”.
 */
export const getSortLabel = ({ label }: { label: string }): string =>
  `Sort by: ${capitalize(label.toLowerCase())}`;
