/*
 * Records which person uses which text product and sends the welcome text. `enrol` writes the row
 * first and sends the text only if the write changed something, so a repeated request stays
 * silent.
 */
import { requirePerson, type ServiceContext } from '../../context.ts';
import { change } from '../../support/change.ts';
import { saveSetting } from '../../support/settings.ts';
import { sendText } from '../phone/phoneNumbers.ts';

type Product = 'companion' | 'agent';

const NAMES = { companion: 'AI Companion', agent: 'AI agent' };

/**
 * Enrollments belong to a person, not to the whole household.
 */
export const isEnrolled = (context: ServiceContext, product: Product): boolean =>
  context.db
    .prepare('SELECT 1 FROM text_enrolments WHERE user_id = ? AND product = ?')
    .get(requirePerson(context), product) !== undefined;

/**
 * Enrolls the user in a product. If the enrollment or its phone number is new, sends a welcome text
 * and returns true.
 */
export function enrol(
  context: ServiceContext,
  product: Product,
  number: string,
  {
    channel = null,
    entryPoint = null,
  }: { channel?: string | null; entryPoint?: string | null } = {},
): boolean {
  // With the same number, the `WHERE` of the upsert matches nothing and `changes` is 0. With a new
  // number, only the number is replaced: the channel and entry point of the first enrollment stay.
  const { changes } = change(context, (_, personId) => {
    if (product === 'agent') saveSetting(context, 'agent_terms', 'accepted');
    return context.db
      .prepare(
        `INSERT INTO text_enrolments VALUES (?, ?, ?, ?, ?)
         ON CONFLICT DO UPDATE SET number = excluded.number WHERE number <> excluded.number`,
      )
      .run(personId, product, number, channel, entryPoint);
  });
  if (changes) {
    sendText(
      context,
      number,
      `Welcome to your Velmor Money ${NAMES[product]}. This is a sample: nobody reads your replies.`,
    );
  }
  return changes > 0;
}
