/*
 * Serves the pages on which a user asks for an energy link and then confirms it. The GET handlers
 * only show a page, and the POST handlers act. The first form posts a user's id, which leads to an
 * email; the link in it opens the confirmation page, whose form posts the token back.
 */
import { contextFor } from '../../context.ts';
import { partnerPage } from '../../pages/partnerPage.ts';
import type { Answer, RestRequest, Route } from '../../service.ts';
import { textField } from '../../support/textField.ts';
import {
  ENERGY_PATH,
  findEnergyLink,
  mailEnergyLink,
  spendEnergyLink,
  findUserByPartnerId,
} from './energy.ts';

const CONFIRM_PATH = `${ENERGY_PATH}/confirm`;

/**
 * Unknown, expired, replaced and used links all get this same answer.
 */
const spentLink = () =>
  partnerPage({
    status: 404,
    title: 'This link no longer works',
    text: 'Ask for a new one in the app.',
  });

// Anyone can open this page with another user's id in the URL. So the page must not reveal whether
// that user is enrolled.
function welcome({ query }: RestRequest): Answer {
  // Without an id there is nobody to mail, so the page shows only a hint and no form.
  const id = query.get('external_partner_id');
  const hidden = { external_partner_id: id ?? '' };
  return partnerPage({
    title: 'Lower your electric rate',
    text: id
      ? 'We’ll email you a link to enroll, or to end your enrollment if you have one.'
      : 'Open this page from the app to enroll.',
    ...(id && { form: { action: ENERGY_PATH, hidden, fields: [], button: 'Email me a link' } }),
  });
}

function askForLink({ service, fields }: RestRequest): Answer {
  // The answer is the same whether the user exists, does not exist, or was mailed less than a
  // minute ago. So it does not reveal which ids are in use.
  const userId = findUserByPartnerId(service.db, textField(fields, 'external_partner_id'));
  if (userId) mailEnergyLink(contextFor(service, userId));
  return partnerPage({ title: 'Check your email', text: 'Open the link in it to continue.' });
}

/**
 * Only asks for confirmation. Opening the link must not change the enrollment, because some email
 * programs open links automatically.
 */
function askToConfirm({ service: { db }, query }: RestRequest): Answer {
  const token = query.get('token') ?? '';
  const link = findEnergyLink(db, token, Date.now());
  if (!link) return spentLink();
  const button = link.enrolls ? 'Enroll' : 'End my enrollment';
  return partnerPage({
    title: link.enrolls ? 'Enroll for a lower rate?' : 'End your enrollment?',
    form: { action: CONFIRM_PATH, hidden: { token }, fields: [], button },
  });
}

function confirm({ service, fields }: RestRequest): Answer {
  // Looks the link up again, because it may have expired, been used or been replaced since the
  // confirmation page was opened.
  const link = findEnergyLink(service.db, textField(fields, 'token'), Date.now());
  if (!link) return spentLink();
  // The user and the direction come from the stored link, not from the form, so the token alone
  // decides whose enrollment changes and how.
  spendEnergyLink(contextFor(service, link.user_id), Boolean(link.enrolls));
  return partnerPage({
    title: link.enrolls ? 'You’re enrolled' : 'Your enrollment has ended',
    text: 'You can go back to the app.',
  });
}

const routes: Route[] = [
  { method: 'GET', path: ENERGY_PATH, handler: welcome },
  { method: 'POST', path: ENERGY_PATH, handler: askForLink },
  { method: 'GET', path: CONFIRM_PATH, handler: askToConfirm },
  { method: 'POST', path: CONFIRM_PATH, handler: confirm },
];

export default routes;
