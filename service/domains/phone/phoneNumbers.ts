import { requirePerson, type ServiceContext } from '../../context.ts';

/** Returns "+1" and ten digits, or null if the text is not an American phone number. */
export function readPhoneNumber(text: string): string | null {
  if (/[^\d\s()+.-]/.test(text)) return null;
  const digits = /^1?([2-9]\d{2}[2-9]\d{6})$/.exec(text.replace(/\D/g, ''))?.[1];
  return digits ? `+1${digits}` : null;
}

export function verifiedNumber(context: ServiceContext): string | null {
  const row = context.db
    .prepare(
      `SELECT number FROM verified_phones JOIN users ON users.id = user_id AND phone = number
       WHERE user_id = ?`,
    )
    .get(requirePerson(context));
  return (row?.['number'] as string | undefined) ?? null;
}

export function storeVerifiedNumber(
  context: ServiceContext,
  number: string,
  category: string | null,
): void {
  const { db } = context;
  const userId = requirePerson(context);
  db.prepare('UPDATE users SET phone = ? WHERE id = ?').run(number, userId);
  db.prepare(
    `INSERT INTO verified_phones VALUES (?, ?, ?)
     ON CONFLICT (user_id) DO UPDATE SET number = excluded.number, category = excluded.category`,
  ).run(userId, number, category);
}

/** Sends a text message in the same way as an email: to the console and to `/test/mail`. */
export function sendText(
  { sendMail }: ServiceContext,
  to: string,
  text: string,
  code?: string,
): void {
  sendMail({ to, subject: 'Text message', text, ...(code && { code }) });
}
