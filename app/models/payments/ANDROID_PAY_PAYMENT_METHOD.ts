import { castToGlobalId } from '~/graphql/castToGlobalId';

/** Stands for Google Pay among the payment methods that the service knows. */
export const ANDROID_PAY_PAYMENT_METHOD = {
  __typename: 'AndroidPay',
  isAndroidPay: true,
  id: castToGlobalId('AndroidPay'),
} as const;
