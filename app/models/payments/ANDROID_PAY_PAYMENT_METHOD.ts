import { castToGlobalId } from '~/graphql/castToGlobalId';

/** Represents Google Pay in the list of payment methods from the service. */
export const ANDROID_PAY_PAYMENT_METHOD = {
  __typename: 'AndroidPay',
  isAndroidPay: true,
  id: castToGlobalId('AndroidPay'),
} as const;
