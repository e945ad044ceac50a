/*
 * Sends one analytics event for an action in the split flow, with the split methods turned into
 * readable words.
 */
import { trackEvent } from '~/analytics/trackEvent';
import {
  type Interaction,
  mapSplitStatusToHumReadableFormat,
} from './splitTransactionInteractions';
import type { SplitStatus } from '../detail/TransactionDetail.generated';

interface SplitEvent {
  /**
   * The only required property. It reaches the event unchanged, through the rest properties.
   */
  interaction: Interaction;
  method?: SplitStatus | null | undefined;
  priorMethod?: SplitStatus | undefined;
  edit_state?: boolean | undefined;
  split_count?: number | undefined;
  update_type?: Record<string, boolean> | undefined;
}

/**
 * Gives null for an absent method, as when the pending message is reported with nothing but its
 * interaction.
 */
const toWords = (method: SplitStatus | null | undefined) =>
  method ? mapSplitStatusToHumReadableFormat[method] : null;

/**
 * Reports what the user does while splitting a transaction. Properties that do not apply to the
 * action are null.
 */
export const createSplitTransactionsEvent = ({
  method,
  priorMethod,
  ...others
}: SplitEvent): void =>
  trackEvent('Transaction Split', {
    split_method: toWords(method),
    prior_split_method: toWords(priorMethod),
    edit_state: null,
    split_count: null,
    update_type: null,
    ...others,
  });
