import { peopleOf } from '../auth/householdOf.ts';
import { findUser } from '../auth/users.ts';
import { requireHousehold, type ServiceContext } from '../context.ts';

/**
 * Emails everyone who shares the household. Any of them may have started what the email is about,
 * such as a cancellation, and any of them can respond.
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
