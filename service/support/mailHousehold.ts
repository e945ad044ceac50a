import { peopleOf } from '../auth/householdOf.ts';
import { findUser } from '../auth/users.ts';
import { requireHousehold, type ServiceContext } from '../context.ts';

/**
 * Emails everyone in the household, because any of them can respond. For example, a partner can
 * answer a question about a bill that the user wants to cancel.
 */
export function mailHousehold(
  context: ServiceContext,
  subject: string,
  text: string,
  linkFor?: (personId: string) => string,
): void {
  for (const personId of peopleOf(context.db, requireHousehold(context))) {
    const to = findUser(context.db, personId)!.email;
    const link = linkFor?.(personId);
    context.sendMail({ to, subject, ...(link ? { text: `${text} ${link}`, link } : { text }) });
  }
}
