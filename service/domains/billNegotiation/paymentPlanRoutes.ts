/*
 * Serves the web pages behind two mailed links: one splits a fee into monthly payments, the other
 * pays what is owed at once. A GET looks up the fee by its token and shows a form that carries the
 * token in a hidden field. The POST of that form looks the fee up again before it changes
 * anything. A token that finds no fee gets a page with status 410.
 */
import { DateTime } from 'luxon';
import { contextFor } from '../../context.ts';
import { hostedPage } from '../../pages/hostedPage.ts';
import type { Answer, RestRequest, Route } from '../../service.ts';
import { change } from '../../support/change.ts';
import { dollars } from '../../support/dollars.ts';
import { textField } from '../../support/textField.ts';
import { feeToPay, PAY_FEE_PATH, payFee } from './fees.ts';
import { feeToSplit, PAYMENT_PLAN_PATH, paymentsOf, splitFee } from './paymentPlan.ts';

const LOOK = { brand: 'Velmor Money' };

function paymentPlan({ service, method, query, fields }: RestRequest): Answer {
  const token = method === 'GET' ? (query.get('token') ?? '') : textField(fields, 'token');
  // The context has no user yet, because the token is all that identifies the request. The fee
  // found here names the user.
  const fee = feeToSplit(contextFor(service, null), token);
  if (!fee) {
    return hostedPage({
      ...LOOK,
      status: 410,
      title: 'This link is no longer valid',
      text: 'Your payment plan is already set up, or the fee is due.',
    });
  }
  // `splitFee` computes its rows with the same function, so the dates shown are the ones stored.
  // The items stay usable after the split has deleted the fee.
  const items = paymentsOf(fee).map(({ cents, dueOn }) => ({
    text: DateTime.fromISO(dueOn, { locale: 'en-US' }).toFormat('MMMM d, yyyy'),
    detail: dollars(cents),
  }));
  // A GET ends here without splitting the fee, so merely opening the link doesn't use it up.
  if (method === 'GET') {
    return hostedPage({
      ...LOOK,
      items,
      title: 'Set up a payment plan',
      text: `Pay our fee of ${dollars(fee.cents)} in ${items.length} monthly payments, at no extra cost.`,
      form: { action: PAYMENT_PLAN_PATH, hidden: { token }, fields: [], button: 'Set up plan' },
    });
  }
  const context = contextFor({ ...service, isApart: true }, fee.user_id);
  change(context, () => splitFee(context, fee));
  return hostedPage({
    ...LOOK,
    items,
    title: 'Your payment plan is set up',
    text: 'We’ll charge your payment method on these dates.',
  });
}

function payWhole({ service, method, query, fields }: RestRequest): Answer {
  const token = method === 'GET' ? (query.get('token') ?? '') : textField(fields, 'token');
  const fee = feeToPay(contextFor(service, null), token);
  if (!fee) {
    return hostedPage({
      ...LOOK,
      status: 410,
      title: 'This link is no longer valid',
      text: 'The fee has been paid.',
    });
  }
  // Formatted once, so that the form, its button and the thank-you page name the same amount.
  const amount = dollars(fee.cents);
  if (method === 'GET') {
    return hostedPage({
      ...LOOK,
      title: 'Pay our fee',
      text: `You have ${amount} of our fee left to pay.`,
      form: { action: PAY_FEE_PATH, hidden: { token }, fields: [], button: `Pay ${amount}` },
    });
  }
  const context = contextFor({ ...service, isApart: true }, fee.user_id);
  change(context, () => payFee(context, fee));
  return hostedPage({ ...LOOK, title: 'Thank you', text: `You have paid ${amount}.` });
}

const routes: Route[] = [
  { method: 'GET', path: PAY_FEE_PATH, handler: payWhole },
  { method: 'POST', path: PAY_FEE_PATH, handler: payWhole },
  { method: 'GET', path: PAYMENT_PLAN_PATH, handler: paymentPlan },
  { method: 'POST', path: PAYMENT_PLAN_PATH, handler: paymentPlan },
];

export default routes;
