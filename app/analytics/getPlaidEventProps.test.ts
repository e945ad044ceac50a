/*
 * Checks the shared bank link properties, first with no link stored and then with one piece of
 * metadata per case.
 */
import { updatePlaidLinkMetadata } from '~/state/stores/plaidLink/updatePlaidLinkMetadata';
import { getPlaidEventProps } from './getPlaidEventProps';

it('getPlaidEventProps returns every property, even without a bank link', () => {
  const { platform, oauth_flow, ...others } = getPlaidEventProps();
  expect({ platform, oauth_flow }).toEqual({ platform: 'android', oauth_flow: 'false' });
  expect(new Set(Object.values(others))).toEqual(new Set([null]));
  // The check for null values would still pass if a property were missing, so the count guards
  // against that.
  expect(Object.keys(others)).toHaveLength(10);
});

// `Institution:12:x` yields its second part, `12`, while `Institution` has no second part and
// yields null.
it.each([
  [{ institutionId: '12' }, { institution_id: '12' }],
  [{ institutionId: btoa('Institution:12:x') }, { institution_id: '12' }],
  [{ institutionId: btoa('Institution') }, { institution_id: null }],
  [{ institutionName: 'Bank (First)' }, { institution_tag: 'bank_first_' }],
  [{ institutionOauthEnabled: false }, { institution_oauth_enabled: 'false' }],
  [
    { plaidIssueId: 'x', isNewLink: true },
    { relink_source: 'notification', is_new_link: 'true' },
  ],
  [{ plaidIssueId: null, isNewLink: true }, { relink_source: 'organic' }],
])('analytics events about a bank link with the metadata %j contain %j', (metadata, expected) => {
  updatePlaidLinkMetadata(metadata);
  expect(getPlaidEventProps()).toMatchObject(expected);
  // A property from the caller replaces the default `android`.
  expect(getPlaidEventProps({ platform: 'own' }).platform).toBe('own');
});
