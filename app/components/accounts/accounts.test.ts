/*
 * Checks two account helpers with literal inputs: the choice of a link purpose, and the filtering
 * and ordering of accounts for display.
 */
import { getDisplayedAccounts } from './getDisplayedAccounts';
import { getLinkPurpose } from './getLinkPurpose';

// A needed action wins over the request: re-link with transactions still sends reconnect. Only
// without one does the request pass through, with update_accounts as the default.
test.each([
  ['re-link', 'update_accounts', 'reconnect_update_accounts'],
  ['re-link', undefined, 'reconnect'],
  ['re-link', 'transactions', 'reconnect'],
  ['migration-link', 'update_accounts', 'institution_migration'],
  [undefined, undefined, 'update_accounts'],
  [undefined, 'transactions', 'transactions'],
] as const)(
  'linking a bank also repairs its connection if necessary (needed: %s, requested: %s)',
  (action, asked, sent) => {
    expect(getLinkPurpose(action, asked)).toBe(sent);
  },
);

test('accounts are sorted by type, name and number, and unsupported ones are left out', () => {
  const account = (customType: string, name: string, number: string | null, applicable = true) => ({
    customType,
    name,
    number,
    applicable,
  });
  // The type order is not alphabetical, since unknown comes before crypto. Z precedes b because
  // uppercase sorts first, and a null number precedes 2.
  const displayed = getDisplayedAccounts([
    account('crypto', 'A', null),
    account('unknown', 'A', null),
    account('saving', 'A', null),
    account('checking', 'b', '1'),
    account('checking', 'Z', '2'),
    account('checking', 'Z', null),
    account('credit', 'A', null),
    account('checking', 'A', null, false),
  ]);
  expect(
    displayed.map(({ customType, name, number }) => `${customType} ${name} ${number}`),
  ).toEqual([
    'checking Z null',
    'checking Z 2',
    'checking b 1',
    'credit A null',
    'saving A null',
    'unknown A null',
    'crypto A null',
  ]);
});
