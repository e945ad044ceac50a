import { mutate } from '~/graphql/mutate';
import { RefreshSavingsDocument } from './RefreshSavings.generated';

/**
 * After a lost answer: makes stale whatever the request may have changed, once the service can be
 * reached. Where it can't, the screens keep what they know.
 */
export function refreshSavings(): void {
  mutate(RefreshSavingsDocument, { mayHaveMovedMoney: true } as never).catch(() => {});
}
