import { peopleOf } from '../auth/householdOf.ts';
import { findUser } from '../auth/users.ts';
import { requireHousehold, type ServiceContext } from '../context.ts';

/** To both who share the money: either may have asked for it, and either can answer. */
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
