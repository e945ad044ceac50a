import { isPhoneNumberValid } from '~/component-library';
import { isPhoneValidForLoans } from '~/models/offers/loanRules';
import { formatPhoneNumber } from '~/utilities/text/formatPhoneNumber';

/** What is no phone number at all is offered as it is, for the user to correct. */
export function getInitialPhoneNumber(given: string | null | undefined): string {
  if (!given || !isPhoneNumberValid(given)) return given ?? '';
  const shown = formatPhoneNumber(given);
  return isPhoneValidForLoans(shown) ? shown : '';
}
