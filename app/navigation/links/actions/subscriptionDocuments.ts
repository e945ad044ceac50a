export { CancelSubscriptionDeepLinkDocument as CANCEL_SUBSCRIPTION_DEEP_LINK } from './CancelSubscriptionDeepLink.generated';
export { DeepLinkBillNegotiationDocument as DEEP_LINK_BILL_NEGOTIATION } from './DeepLinkBillNegotiation.generated';
