import { nothing, type Tour } from '../steps.ts';

export const tour: Tour = {
  AppModal_MembershipAddressInput: {
    params: {
      serviceName: 'Planet Fitness',
      ids: {},
      submitAddress: nothing,
      navigateToCancelSubscriptionNotCancellable: nothing,
    },
  },
};
