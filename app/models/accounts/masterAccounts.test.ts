/*
 * Checks the one-line description of a bank connection and the message that asks the user to act
 * on it. The first table passes variations of one working connection to the description. The
 * second takes each status through the message function without an account count, then with one
 * account, then after a dismissal.
 */
import { getMasterAccountDescription } from './getMasterAccountDescription';
import { getMasterAccountMessaging } from './getMasterAccountMessaging';

/**
 * Counts back from the current time, so that expected texts such as `2 hours ago` hold whenever
 * the tests run.
 */
const minutesAgo = (count: number) => new Date(Date.now() - count * 60_000).toISOString();
const bank = { source: 'plaid', status: 'ok', last_fetch: minutesAgo(0) };

// The second row fixes the order of the checks: a source with uploaded statements shows their
// number even if its status is `error`.
test.each([
  [{ ...bank, source: 'applecard_csv' }, 0, 'No Statements Uploaded'],
  [{ ...bank, source: 'applecard_csv', status: 'error' }, 1, '1 Statement Uploaded'],
  [{ ...bank, source: 'applecard_csv' }, 3, '3 Statements Uploaded'],
  [{ ...bank, status: 'disconnected' }, undefined, 'Account disconnected'],
  [bank, undefined, 'Last synced less than a minute ago'],
  [{ ...bank, last_fetch: minutesAgo(125) }, undefined, 'Last synced 2 hours ago'],
  [{ ...bank, isIssuedCard: true }, undefined, null],
  [{ ...bank, last_fetch: null }, undefined, null],
])(
  'a connection is described by its status, its last sync or its number of statements: %j',
  (masterAccount, count, description) => {
    expect(getMasterAccountDescription(masterAccount, count)).toBe(description);
  },
);

const newInstitution = { name: 'New Harbor' };

// `deprecated` appears twice because `newInstitution` changes its outcome. `unsupported` ignores
// that field.
test.each([
  ['ok', {}, null],
  ['waiting', {}, null],
  ['error', {}, { action: 're-link', severity: 'danger' }],
  ['disconnected', {}, { action: 're-link', severity: 'danger' }],
  ['adminUpdatePermissions', {}, { action: 're-link', severity: 'danger' }],
  ['migrated', { newInstitution }, { action: 'migration-link', severity: 'warning' }],
  ['deprecated', { newInstitution }, { action: 'migration-link', severity: 'warning' }],
  ['deprecated', {}, { action: undefined, severity: 'info' }],
  ['unsupported', { newInstitution }, { action: undefined, severity: 'info' }],
])(
  'a connection with the status "%s" and the fields %j gets the message %j',
  (status, more, expected) => {
    const masterAccount = { status, institution: { name: 'Old Harbor' }, ...more };
    const messaging = getMasterAccountMessaging(masterAccount);
    if (!expected) return expect(messaging).toBeNull();
    expect({ action: messaging?.action, severity: messaging?.severity }).toEqual(expected);
    // Needs two patterns because some messages name the bank after the accounts and others before
    // them. Without a count, the plural is used.
    expect(messaging?.message).toMatch(/your accounts .*at Old Harbor|Old Harbor .*your accounts/);
    // The word boundary rejects `accounts`, so this passes only with the singular.
    expect(getMasterAccountMessaging(masterAccount, 1)?.message).toMatch(/your account\b/);
    expect(messaging?.messageDismissible).toBe(true);

    // A dismissed message disappears, but the button that fixes the connection stays.
    const dismissed = { ...masterAccount, error_dismissed_at: minutesAgo(5) };
    const { message, action, messageDismissible } = getMasterAccountMessaging(dismissed)!;
    expect([message, action, messageDismissible]).toEqual([undefined, expected.action, false]);
  },
);
