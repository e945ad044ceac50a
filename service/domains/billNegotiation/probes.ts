/*
 * Supplies sample rows and inputs for exercising bill negotiation and its web pages, mostly as the
 * user `user_sam`. The queries in `ids` find ids that suit particular inputs, while `prepare` and
 * `addresses` write rows directly in states that would otherwise take several steps to reach.
 * Literals must agree across these parts: a stored digest is of use only with the token, request
 * id or response that another part supplies.
 */
import type { Probes } from '../../domain.ts';
import { serviceId } from '../services/merchants.ts';
import { subscriptions } from '../recurring/subscriptions.ts';
import { CONFIRM_PATH } from './billLinks.ts';
import { mailedToken } from '../../support/mailedToken.ts';
import { PAY_FEE_PATH } from './fees.ts';
import { PROVIDE_INFO_PATH } from './negotiators.ts';
import { PAYMENT_PLAN_PATH } from './paymentPlan.ts';
import { digest, sign } from '../../auth/secrets.ts';
import { insertTicket } from './tickets.ts';

export default {
  ids: {
    bill: {
      sql: `SELECT 'subscription_' || id FROM subscriptions WHERE user_id = ? AND service_id = 'service_xfinity'`,
      names: [
        'SubmitBillNegotiationInput.nodeId',
        'SubmitBillCredentialsInput.nodeId',
        'ToggleProtectionInput.nodeId',
      ],
    },
    negotiableService: {
      sql: "SELECT id FROM services WHERE id = 'service_geico'",
      names: ['SubmitBillNegotiationInput.nodeId'],
    },
    billSignIn: {
      sql: `SELECT 'subscription_' || subscription_id FROM bill_links WHERE user_id = ?`,
      names: ['SubmitBillMFAInput.subscriptionId'],
    },
    negotiation: { sql: 'SELECT id FROM negotiation_tickets WHERE user_id = ?' },
    billInQuestion: {
      sql: `SELECT 'subscription_' || subscription_id FROM negotiation_tickets
        WHERE user_id = ? AND status = 'needs_more_info'`,
      names: ['HaggleraySubmitMissingInformationInput.subscriptionId'],
    },
  },
  prepare(context) {
    // The sample data must include a Verizon subscription. The non-null assertion does nothing at
    // run time, so without one `asked._id` throws.
    const asked = [...subscriptions(context).values()].find(
      (row) => row.service_id === serviceId('verizon'),
    )!;
    // This ticket supplies the `billInQuestion` id, and the SQL at the end copies it, so it must
    // be inserted first.
    insertTicket(context, asked._id, {
      status: 'needs_more_info',
      answers: '{"planName":"Basic"}',
      cut_percent: 40,
    });
    // Without a column list, the values follow the column order of `bill_links`. The signed text
    // ends in `request_1` and `123456`, the request id and the response that `values` supplies, so
    // these must change together.
    context.db
      .prepare(
        `INSERT INTO bill_links VALUES (?, 'user_sam', 'user_sam', 'requires_mfa', NULL, '["code","code"]',
           'request_1', ?, 0, 9999999999999),
           (?, 'user_sam', 'user_sam', 'ok', NULL, '[]', NULL, NULL, 0, NULL)`,
      )
      .run(
        asked._id,
        sign(context.db, 'bill-link:request_1123456'),
        [...subscriptions(context).values()].find(
          ({ service_id: id }) => id === serviceId('xfinity'),
        )!._id,
      );
    // The copied ticket has `is_active` 0, so the unique index on open negotiations allows it
    // beside another ticket for the same bill. Its rowid 0 keeps it from being the one that
    // `addresses` selects by the highest rowid.
    context.db.exec(`
      -- Adds an earlier contract with GEICO.
      UPDATE subscriptions SET service_id = 'service_geico' WHERE user_id = 'user_sam' AND plan_key = 'audible';
      -- Adds an earlier negotiation of the same bill, which stays when the open one is called off.
      INSERT INTO negotiation_tickets (rowid, id, user_id, subscription_id, is_active, updated_at, status, ended_on)
      SELECT 0, 'negotiation_former', user_id, subscription_id, 0, '', 'lowered', '2026-01-15'
      FROM negotiation_tickets WHERE user_id = 'user_sam' AND status = 'needs_more_info';
      UPDATE negotiation_tickets SET due_at = 9999999999999 WHERE status = 'in_progress';
      UPDATE negotiation_tickets SET request = '{"uploads":[]}'
      WHERE id = (SELECT id FROM negotiation_tickets LIMIT 1)`);
  },
  addresses({ db }) {
    // The first fee has a token for splitting it, the second one for paying it. Because 10001 is
    // not divisible by three, `paymentsOf` gives 3335, 3333 and 3333 cents.
    db.prepare(
      `INSERT INTO negotiation_fees (user_id, cents, due_on, plan_digest, pay_digest)
       VALUES ('user_sam', 10001, '2027-02-20', ?, NULL), ('user_sam', 4500, NULL, NULL, ?)`,
    ).run(digest('fee'), digest('owed'));
    // `token_digest` is unique, so the update must be limited to a single ticket. The distant
    // expiry passes the check in `provideInfo`.
    db.prepare(
      `UPDATE negotiation_tickets SET status = 'needs_more_info', token_digest = ?,
         token_expires_at = 9999999999999
       WHERE rowid = (SELECT max(rowid) FROM negotiation_tickets WHERE user_id = 'user_sam')`,
    ).run(digest('question'));
    // Unlike a ticket's token, `secret_digest` has no unique constraint, so all of the user's
    // links can share one.
    db.prepare(
      `UPDATE bill_links SET challenges = '["confirmation"]', secret_digest = ?, due_at = 9999999999999
       WHERE user_id = 'user_sam'`,
    ).run(sign(db, 'bill-link:confirm'));
    const tokenOf = (secret: string) => mailedToken(db, secret, 'user_sam');
    // The first three secrets must be the ones digested above. The confirmation link carries its
    // secret as it is, and the rows hold the signature of it.
    return {
      [`${PAYMENT_PLAN_PATH}?token=${tokenOf('fee')}`]: {},
      [`${PAY_FEE_PATH}?token=${tokenOf('owed')}`]: {},
      [`${PROVIDE_INFO_PATH}?authToken=${tokenOf('question')}`]: {},
      [`${CONFIRM_PATH}?token=confirm`]: {},
    };
  },
  posts: ({ db }) => [[PROVIDE_INFO_PATH, { authToken: mailedToken(db, 'question', 'user_sam') }]],
  words: { 'bill_negotiation.type': ['credentials'] },
  notIds: ['mfaRequestId', 'SubmitBillMFAInput.challengeId'],
  values: {
    'bill_negotiation.serviceId': 'service_xfinity',
    'SubmitBillMFAInput.mfaRequestId': 'request_1',
    'MFAResponseInput.response': '123456',
    cutPercent: 40,
    missing_information_question: 'planName',
    billImages: [],
    'SubmitBillNegotiationInput.billData': {
      accountHolder: 'Samira Okafor',
      email: 'sam@example.com',
      phone: '6085550142',
      accountNumber: '20406080',
      policyNumber: 'G1',
      deductible: 'No',
      renewalDate: '2027-04-01',
      vehicles: '2',
      address: { street: '12 Maple Street', city: 'Madison', state: 'WI', zip: '53703' },
    },
    protectionType: 'bill_negotiation',
    'SubmitBillCredentialsInput.credentials': { login: 'sam', password: 'anything' },
  },
} satisfies Probes;
