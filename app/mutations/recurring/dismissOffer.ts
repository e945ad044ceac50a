/*
 * Defines the mutation that dismisses an offer.
 */
import { createMutation } from '~/graphql/createMutation';

import { DismissOfferDocument } from './DismissOffer.generated';

export const dismissOffer = createMutation(() => DismissOfferDocument);
