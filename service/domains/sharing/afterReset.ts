import {
  createOneTimeToken,
  peekOneTimeToken,
  spendOneTimeToken,
} from '../../auth/oneTimeTokens.ts';
import { findUser, findUserByEmail } from '../../auth/users.ts';
import { findVelmorAccountByEmail } from '../../auth/velmorAccounts.ts';
import { catchUp } from '../../catchUp.ts';
import { contextFor } from '../../context.ts';
import { afterCommit } from '../../inTransaction.ts';
import type { HostedPage } from '../../pages/hostedPage.ts';
import type { Service } from '../../service.ts';
import { change } from '../../support/change.ts';
import { dissolve, sharingOf, type SharingRow } from './sharing.ts';

export const END_PATH = '/www/end-sharing';

/** Returns the users whose password a reset for this address changes. */
const peopleAt = ({ db }: Service, email: string): Set<string> =>
  new Set(
    [findUserByEmail(db, email)?.id, findVelmorAccountByEmail(db, email)?.userId].filter(
      (id) => id != null,
    ),
  );

function describe({ db }: Service, userId: string, sharing: SharingRow): string {
  const { user_id: ownerId, partner_id: partnerId, invited_name: name, email } = sharing;
  if (!partnerId) return `${name} (${email}) is invited to share your account.`;
  const other = findUser(db, partnerId === userId ? ownerId : partnerId)!;
  const person = `${other.name} (${other.email})`;
  const isPartner = partnerId === userId;
  return `${isPartner ? `You share the account of ${person}` : `${person} shares your account`}. You can both see and manage the same accounts.`;
}

/**
 * Asks whether to end sharing. Another person may have signed up with the user's email address and
 * invited a partner, who would still have access after a password reset. Creates the button's token
 * unless `token` is given.
 */
export function askAboutSharing(
  service: Service,
  email: string,
  token?: string,
): Pick<HostedPage, 'sections' | 'form'> {
  const now = Date.now();
  const people = [...peopleAt(service, email)].flatMap((userId) => {
    const sharing = sharingOf(service.db, userId);
    const isOpen = sharing && (sharing.partner_id || sharing.expires_at > now);
    return isOpen ? describe(service, userId, sharing) : [];
  });
  if (people.length === 0) return {};
  return {
    sections: [
      {
        heading: 'Is this still right?',
        paragraphs: [
          ...people,
          'If you know this person, you don’t need to do anything. Otherwise, end sharing now.',
        ],
      },
    ],
    form: {
      action: END_PATH,
      hidden: { token: token ?? createOneTimeToken(service.db, 'end-sharing', email) },
      fields: [],
      button: 'End sharing',
    },
  };
}

/**
 * Asks by email whether to end sharing, with a link to a page that has the button. Sends nothing if
 * nobody shares the account.
 */
export function mailAboutSharing(service: Service, email: string): void {
  const { sections = [], form } = askAboutSharing(service, email);
  if (!form) return;
  const link = `${service.address}${END_PATH}?token=${form.hidden['token']}`;
  const question = sections.flatMap(({ paragraphs }) => paragraphs).join(' ');
  const text = `${question} This link works for one hour: ${link}`;
  afterCommit(service.db, () =>
    service.sendMail({ to: email, subject: 'Check who shares your account', text, link }),
  );
}

/**
 * Returns the page of an emailed link, or null if the link has expired. Opening the page must not
 * end the sharing, because some email programs open all links on their own.
 */
export function linkedPage(service: Service, token: string): HostedPage | null {
  const email = peekOneTimeToken(service.db, 'end-sharing', token);
  const question = email ? askAboutSharing(service, email, token) : {};
  return question.form ? { title: 'Who shares your account', ...question } : null;
}

/**
 * Ends sharing for the users at the email address that the `token` was created for. Returns whether
 * the token was still valid.
 */
export function endSharing(service: Service, token: string): boolean {
  const email = peekOneTimeToken(service.db, 'end-sharing', token);
  if (!email) return false;
  for (const userId of peopleAt(service, email)) {
    const context = contextFor(service, userId);
    catchUp(context);
    change(context, () => dissolve(context));
  }
  spendOneTimeToken(service.db, 'end-sharing', token);
  return true;
}
