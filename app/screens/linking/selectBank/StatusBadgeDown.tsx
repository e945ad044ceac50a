/*
 * Shows a warning chip labelled "Down" unless `text` is given.
 */
import { Chip } from '~/component-library';

export const StatusBadgeDown = ({ text = 'Down' }: { text?: string }) => (
  <Chip variant="systemWarning" label={text} />
);
