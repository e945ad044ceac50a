/*
 * Shows a blue badge labelled "Limited" unless `text` is given.
 */
import { StatusBadge } from './StatusBadge';

export const StatusBadgeLimited = ({ text = 'Limited' }: { text?: string }) => (
  <StatusBadge fill="blue50" color="blue500" text={text} />
);
