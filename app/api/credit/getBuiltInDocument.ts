/*
 * Answers certain URLs with sample credit data in the form of the bureau's files. For other URLs
 * the result is undefined, which tells readFile in bureauFiles.ts to load the file over the
 * network.
 */
import { DateTime } from 'luxon';
import { mocks } from '~/models/credit/mocks';
import type { CreditAlert } from '~/models/credit/RecentEvent';

/**
 * The id comes from the URL: FIXTURE_ALERT_042 in it gives exactly that id, and a URL without
 * digits after the prefix gets FIXTURE_ALERT_001.
 */
const createFixtureAlert = (url: string): CreditAlert => ({
  alert_id: /FIXTURE_ALERT_\d+/.exec(url)?.[0] ?? 'FIXTURE_ALERT_001',
  alert_type: 'Credit',
  alert_sub_type: 'NewAccount',
  provider: 'Experian',
  alert_date: DateTime.utc().toISO(),
  partner_alert_sub_type: 'Test Fixture Alert',
  alert_number: 999_999,
  alert_details: {
    subscriber: {
      name: 'Test Bank (Fixture)',
      phone: '8005550199',
      business_type: 'BK',
      address: { address_line: '1 Fixture Way', city: 'Madison', state: 'WI', zipcode: '53703' },
    },
    balance_amount: '1000',
    open_date: '2025-01-01',
  },
});

/** Returns sample data for the special URLs that the app's debug tools use. */
export function getBuiltInDocument(url: string): unknown {
  // getFileEntries returns null unless `data` is an array, so the single report is wrapped in one.
  if (url === 'mock/full_credit_data') return [{ data: [mocks.full_credit_data] }];
  if (url === 'mock/credit_data') return [{ data: mocks.credit_data }];
  return url.includes('FIXTURE_ALERT_') ? { alerts: [createFixtureAlert(url)] } : undefined;
}
