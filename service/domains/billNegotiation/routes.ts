/*
 * Serves the web pages for the negotiators' question and for the provider's sign-in confirmation,
 * and two static pages. For the question, a token leads to a ticket row, the row to its user, and
 * that user's context to the fields still missing. If the answers are refused, the same form
 * returns with an error. A link that no longer leads to anything gets the shared page with status
 * 410.
 */
import { contextFor, ServiceError } from '../../context.ts';
import { hostedPage } from '../../pages/hostedPage.ts';
import type { Answer, RestRequest, Route } from '../../service.ts';
import { change } from '../../support/change.ts';
import { findByToken } from '../../support/mailedToken.ts';
import { textField } from '../../support/textField.ts';
import { nameOf } from '../recurring/subscriptions.ts';
import { CONFIRM_PATH, confirmLink } from './billLinks.ts';
import { answerQuestion, billOf, missingFields, PROVIDE_INFO_PATH } from './negotiators.ts';
import { negotiationOf } from './tickets.ts';

const LOOK = { brand: 'Velmor Money' };

const spent = (): Answer =>
  hostedPage({
    ...LOOK,
    status: 410,
    title: 'This link is no longer valid',
    text: 'It has expired or was already used. Open the app to see what’s still needed.',
  });

function provideInfo({ service, method, query, fields }: RestRequest): Answer {
  const authToken =
    method === 'GET' ? (query.get('authToken') ?? '') : textField(fields, 'authToken');
  // The token is all that identifies the request, so the search isn't limited to one user. The
  // expiry is compared in milliseconds, the unit of `Date.now()`.
  const row = findByToken<{ user_id: string; subscription_id: number }>(
    service.db,
    authToken,
    'SELECT * FROM negotiation_tickets WHERE token_digest = ? AND token_expires_at > ?',
    Date.now(),
  );
  if (!row) return spent();
  const context = contextFor({ ...service, isApart: true }, row.user_id);
  const ticket = negotiationOf(context, row.subscription_id);
  // An unexpired token isn't enough. If the ticket has no missing fields, the link counts as
  // spent.
  const asked = ticket && missingFields(context, ticket);
  if (!ticket || !asked) return spent();

  // Builds both the first form and its repetition. Only with an error does it use status 422 and
  // fill in what the user typed. The hidden token lets the POST find the ticket again.
  const form = (error?: string) =>
    hostedPage({
      ...LOOK,
      status: error ? 422 : 200,
      error: error ?? null,
      title: 'Provide Information',
      text: `To complete the negotiation with ${nameOf(context, billOf(context, ticket))} we need a bit more info.`,
      form: {
        action: PROVIDE_INFO_PATH,
        hidden: { authToken },
        fields: asked.map(({ id, label }) => ({
          name: id,
          label,
          type: 'text',
          autocomplete: 'off',
          value: error ? textField(fields, id) : '',
        })),
        button: 'Submit Information',
      },
    });
  if (method === 'GET') return form();
  try {
    change(context, () => answerQuestion(context, ticket, fields));
  } catch (error) {
    // Refused answers bring the form back with the reason. Other failures are not the user's to
    // correct, so they go on to the caller.
    if (error instanceof ServiceError) return form(error.message);
    throw error;
  }
  return hostedPage({
    ...LOOK,
    title: 'Information Submitted',
    text: 'We will be in touch with you if anything else is needed.',
  });
}

const terms = (): Answer =>
  hostedPage({
    ...LOOK,
    title: 'Bill Negotiation Terms',
    text: 'This page is on the company’s website, which isn’t part of this sample.',
  });

const medicalPartner = (): Answer =>
  hostedPage({
    brand: 'Sample partner',
    title: 'Lower a medical bill',
    text: 'This page stands in for the partner’s own. Nothing is sent from here.',
  });

/**
 * This link takes effect on a GET, without a form in between. The result of `confirmLink` decides
 * between the success page and the spent one.
 */
const confirm = ({ service, query }: RestRequest): Answer =>
  confirmLink(contextFor(service, null), query.get('token') ?? '')
    ? hostedPage({
        brand: 'Sample provider',
        title: 'Sign-in confirmed',
        text: 'Go back to the app and continue.',
      })
    : spent();

const routes: Route[] = [
  { method: 'GET', path: PROVIDE_INFO_PATH, handler: provideInfo },
  { method: 'POST', path: PROVIDE_INFO_PATH, handler: provideInfo },
  { method: 'GET', path: CONFIRM_PATH, handler: confirm },
  { method: 'GET', path: '/www/negotiate-bills/terms', handler: terms },
  { method: 'GET', path: '/www/negotiate-bills/medical', handler: medicalPartner },
];

export default routes;
