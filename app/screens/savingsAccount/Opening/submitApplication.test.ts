/*
 * Checks that a failed savings application returns null and logs an error without the social
 * security number or its token.
 */
import { requestOpenHYSA } from '~/mutations/savingsAccount/requestOpenHYSA';
import type { VaultAnswer } from '~/platform/identityVault/types';
import { logger } from '~/utilities/logger/logger';
import { submitApplication } from './submitApplication';

jest.mock('~/mutations/savingsAccount/requestOpenHYSA');

const applicant = {
  firstName: 'Sam',
  lastName: 'Rivera',
  dateOfBirth: '1990-01-01',
  address: { addressLine1: '12 Maple Street', city: 'Madison', state: 'WI', postalCode: '53703' },
};

// The number is how many backend requests are expected. Four vault answers are turned down
// beforehand, so it is 0; the last token passes the format check, so the backend is called once
// and rejects.
test.each<[string, VaultAnswer, number]>([
  ['the vault returns an error', { status: 500, data: {} }, 0],
  ['the vault returns no token', { status: 200, data: {} }, 0],
  [
    'the vault returns the social security number itself',
    { status: 200, data: { ssn: '219099999' } },
    0,
  ],
  [
    'the token belongs to another environment',
    { status: 200, data: { ssn: 'tok_live_abc123' } },
    0,
  ],
  [
    'the backend repeats the token in its error message',
    { status: 200, data: { ssn: 'tok_sandbox_abc123' } },
    1,
  ],
])(
  'if %s, the savings application fails without logging the social security number',
  async (_, answer, requests) => {
    const log = jest.spyOn(logger, 'error').mockImplementation(() => {});
    // The reset also drops the calls of the previous case, which would distort the count below.
    jest
      .mocked(requestOpenHYSA)
      .mockReset()
      .mockRejectedValue(new Error('Bad value tok_sandbox_abc123'));

    expect(
      await submitApplication(
        { tokenize: async () => answer, register: () => () => {} },
        applicant,
      ),
    ).toBeNull();
    expect(requestOpenHYSA).toHaveBeenCalledTimes(requests);
    expect(log).toHaveBeenCalled();
    // An `Error` normally serializes to `{}`, which would hide a leaked message, so the replacer
    // writes the message out.
    expect(
      JSON.stringify(log.mock.calls, (_key, value) =>
        value instanceof Error ? value.message : value,
      ),
    ).not.toMatch(/219099999|tok_/);
  },
);
