import type {
  Cancellable,
  CancellableSubscription,
} from '~/models/cancellation/getCancelSubscriptionIntroRoute';

export interface SanitizedCohorts {
  sanitizedDeviceAssistedCancellationsCohort: 'on' | 'off';
}

export type ModalParams = (
  | { mode: 'default'; subscription: CancellableSubscription }
  | { mode: 'provideInfo'; subscriptionId: string }
  | { mode: 'search' }
) & {
  isOnboarding?: boolean | undefined;
  /**
   * Ignored. After a cancellation, the user returns to the previous screen and can cancel another
   * subscription there.
   */
  onExitFlow?: (() => void) | undefined;
  returnHomeOnClose?: boolean | undefined;
  conversionScreen?: string | undefined;
};

/** The numeric `_id` of a subscription, of the company that provides it, or of both. */
export interface Ids {
  subscriptionId?: number | null | undefined;
  serviceId?: number | null | undefined;
}

export interface FlowParams extends Ids {
  sanitizedCohorts?: SanitizedCohorts | undefined;
  conversionScreen?: string | undefined;
}

export interface FormParams extends FlowParams {
  customServiceName?: string | undefined;
}

export interface SearchParams {
  sanitizedCohorts?: SanitizedCohorts | undefined;
  conversionScreen?: string | undefined;
}

export interface ServiceSearchParams extends SearchParams {
  subscription?: Cancellable['subscription'];
}

export interface NotCancellableParams extends Ids {
  type?: 'unsupportedServiceType' | 'unsupportedSubscriptionOrService' | undefined;
  serviceType?: string | undefined;
  enableBackNavigation?: boolean | undefined;
}

export interface DeviceAssistedParams {
  globalSubscriptionId: string;
  subscriptionId: number;
  displayName: string;
  serviceId: number;
  userId: number;
}

export interface SuccessParams {
  subscriptionId?: number | undefined;
  displayName?: string | undefined;
  title?: string | undefined;
  subtitle?: string | undefined;
}

export interface AlreadyCancelledParams {
  serviceAvailableUntil?: string | null | undefined;
}

/** The functions with which the screens of the cancellation flow open each other. */
export interface CancelNavigation {
  navigateToCancelIntro: (target: Cancellable & SearchParams & { type?: string }) => void;
  navigateToCancelSubscriptionAlreadyCancelled: (params: AlreadyCancelledParams) => void;
  navigateToCancelSubscriptionChooseType: (params: FormParams) => void;
  navigateToCancelSubscriptionDeviceAssistedCancellation: (params: DeviceAssistedParams) => void;
  navigateToCancelSubscriptionForm: (params: FormParams) => void;
  navigateToCancelSubscriptionHandleMFA: (params: { subscriptionId: number }) => void;
  navigateToCancelSubscriptionNotCancellable: (params: NotCancellableParams) => void;
  navigateToCancelSubscriptionSelfOnlineInstructions: (params: Ids) => void;
  navigateToCancelSubscriptionServiceSearch: (params: ServiceSearchParams) => void;
  navigateToCancelSubscriptionSuccess: (params: SuccessParams) => void;
  goBack: () => void;
}

/**
 * The functions that a screen needs to open certain other screens. For example,
 * `NavigationTo<'Form' | 'Success'>` contains the functions for those two.
 */
export type NavigationTo<Name extends string> = Pick<
  CancelNavigation,
  `navigateToCancelSubscription${Name}` & keyof CancelNavigation
>;
