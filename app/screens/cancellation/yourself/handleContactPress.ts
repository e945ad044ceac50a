/*
 * Opens the link of a contact method, then records the press. If opening rejects, no event is
 * sent.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { getContactLink, type Contact } from '~/models/cancellation/contactMethods';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';

export async function handleContactPress(contact: Contact): Promise<void> {
  await openExternalLink(getContactLink(contact));
  trackEvent('Cancellation Cancel Yourself Contact Method Pressed', { method: contact.method });
}
