import { castToGlobalId } from '~/graphql/castToGlobalId';

/** Google Pay, which the app offers in addition to the payment methods that the service returns. */
export const ANDROID_PAY_PAYMENT_METHOD = {
  __typename: 'AndroidPay',
  isAndroidPay: true,
  id: castToGlobalId('AndroidPay'),
} as const;
