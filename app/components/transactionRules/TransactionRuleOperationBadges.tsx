import { Chip } from '~/component-library';

type Update = { title?: string | null | undefined } | null | undefined;

/** Shows a chip for each change that a rule makes. */
export const TransactionRuleOperationBadges = ({ operation }: { operation: object }) =>
  Object.values(operation)
    .map((update: Update | string) => (typeof update === 'object' ? update?.title : null))
    .filter((title) => title != null && title !== '')
    .map((title) => <Chip key={title} variant="secondary" label={title ?? ''} />);
