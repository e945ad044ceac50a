import { Chip } from '~/component-library';

type Update = { title?: string | null | undefined } | null | undefined;

/** What a rule changes, one chip for each. */
export const TransactionRuleOperationBadges = ({ operation }: { operation: object }) =>
  Object.values(operation)
    .map((update: Update | string) => (typeof update === 'object' ? update?.title : null))
    .filter((title) => title != null && title !== '')
    .map((title) => <Chip key={title} variant="secondary" label={title ?? ''} />);
