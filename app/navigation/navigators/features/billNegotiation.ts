/*
 * Describes the bill negotiation routes, from choosing a provider through linking, fee and
 * submission to success, along with the side branches for other kinds of bill. The larger
 * parameter types are imported from the modules that own them, and the small ones are written
 * inline. At runtime only the exported map matters: it turns a route into a function that imports
 * its component. The credentials and MFA loading routes share one component.
 */
import { Route } from '~/navigation/helpers/Route';
import type {
  ConfirmFeeParams,
  FeeParams,
  SubmitSheetParams,
  SuccessParams,
} from '~/screens/billNegotiation/BillNegotiationData';
import type { MFAParams } from '~/screens/billNegotiation/link/LinkBillMFAScreenPolling';
import type { MembershipAddressScreen } from '~/screens/membershipAddress/MembershipAddressScreen';
import type { BillNegotiationParams } from '../billNegotiation/getInitialRoute';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    /**
     * The type comes from the getInitialRoute module, so the modal's params and the code in that
     * module have to change together.
     */
    [Route.AppModal_BillNegotiation]: BillNegotiationParams;
    [Route.BillNegotiation_Intro]: undefined;
    [Route.BillNegotiation_Select]: undefined;
    [Route.BillNegotiation_Fork]: undefined;
    [Route.BillNegotiation_TakePhoto]: undefined;
    [Route.BillNegotiation_Info]: undefined;
    /**
     * The params may be missing, so the screen can't assume a subscriptionId. When an object is
     * passed, though, the id is required, so {} is not accepted.
     */
    [Route.BillNegotiation_NeedsInfo]: { subscriptionId: string } | undefined;
    /**
     * MFAParams is defined in the same module as the screen that this route loads. It is imported
     * as a type only, which keeps that module out of the initial load.
     */
    [Route.BillNegotiation_MFA]: MFAParams;
    /**
     * The name may be left out, undefined or null, so an API value that can be null can be passed
     * on without conversion. Only serviceId can be relied on.
     */
    [Route.BillNegotiation_CredentialsLoading]: { serviceId: string; serviceName?: string | null };
    /**
     * Takes no serviceName, although the component it shares with the credentials route can
     * receive one there. That component must therefore be able to show its loading state without a
     * name.
     */
    [Route.BillNegotiation_MFALoading]: { serviceId: string };
    [Route.BillNegotiation_PayWhatsFair]: FeeParams;
    [Route.BillNegotiation_PayWhatsFairConfirmFee]: ConfirmFeeParams;
    [Route.AppModal_BillNegotiationPayWhatsFairConfirmation]: SubmitSheetParams;
    [Route.BillNegotiation_Success]: SuccessParams;
    /**
     * Both the object and the emoji are optional, so the survey can open with no choice made
     * beforehand.
     */
    [Route.AppModal_BillNegotiationFeedbackSurveySheet]: { emoji?: string } | undefined;
    [Route.BillNegotiation_OtherType]: undefined;
    /**
     * The description is required here, while the two neighbouring routes for other bills take no
     * params, so the caller needs the text before it navigates.
     */
    [Route.BillNegotiation_OtherService]: { serviceDescription: string };
    [Route.BillNegotiation_OtherMedical]: undefined;
    [Route.BillNegotiation_Unsupported]: undefined;
    /**
     * Derived from the props of the screen, so changing those props changes what callers of this
     * route must pass, and the compiler points to the callers that no longer fit.
     */
    [Route.AppModal_MembershipAddressInput]: ParamsFrom<typeof MembershipAddressScreen>;
  }
}

/**
 * A route added here also needs an entry in RouteParams above, since the map says which component
 * to load and the interface says what that component may be given.
 */
export const billNegotiation = {
  [Route.AppModal_BillNegotiation]: async () =>
    (await import('../billNegotiation/BillNegotiationNavigator')).BillNegotiationNavigator,
  [Route.BillNegotiation_Intro]: async () =>
    (await import('~/screens/billNegotiation/intro/BillNegotiationIntro')).BillNegotiationIntro,
  [Route.BillNegotiation_Select]: async () =>
    (await import('~/screens/billNegotiation/provider/BillNegotiationSelect'))
      .BillNegotiationSelect,
  [Route.BillNegotiation_Fork]: async () =>
    (await import('~/screens/billNegotiation/provider/BillNegotiationFork')).BillNegotiationFork,
  // The route speaks of taking a photo, but the component behind it is the upload screen.
  [Route.BillNegotiation_TakePhoto]: async () =>
    (await import('~/screens/billNegotiation/upload/BillNegotiationUpload')).BillNegotiationUpload,
  [Route.BillNegotiation_Info]: async () =>
    (await import('~/screens/billNegotiation/info/BillNegotiationInfo')).BillNegotiationInfo,
  [Route.BillNegotiation_NeedsInfo]: async () =>
    (await import('~/screens/billNegotiation/info/BillNegotiationNeedsInfo'))
      .BillNegotiationNeedsInfo,
  [Route.BillNegotiation_MFA]: async () =>
    (await import('~/screens/billNegotiation/link/LinkBillMFAScreenPolling'))
      .LinkBillMFAScreenPolling,
  [Route.BillNegotiation_CredentialsLoading]: async () =>
    (await import('~/screens/billNegotiation/link/BillNegotiationCredentialsLoading'))
      .BillNegotiationCredentialsLoading,
  // Loads the same component as the credentials route. Keeping two routes lets the navigator tell
  // the two waits apart, so replacing one with the other would lose that difference even though
  // the component is the same.
  [Route.BillNegotiation_MFALoading]: async () =>
    (await import('~/screens/billNegotiation/link/BillNegotiationCredentialsLoading'))
      .BillNegotiationCredentialsLoading,
  [Route.BillNegotiation_PayWhatsFair]: async () =>
    (await import('~/screens/billNegotiation/fee/BillNegotiationPayWhatsFair'))
      .BillNegotiationPayWhatsFair,
  [Route.BillNegotiation_PayWhatsFairConfirmFee]: async () =>
    (await import('~/screens/billNegotiation/fee/BillNegotiationPayWhatsFairConfirmFee'))
      .BillNegotiationPayWhatsFairConfirmFee,
  [Route.AppModal_BillNegotiationPayWhatsFairConfirmation]: async () =>
    (await import('~/screens/billNegotiation/submit/BillNegotiationPayWhatsFairConfirmationSheet'))
      .BillNegotiationPayWhatsFairConfirmationSheet,
  [Route.BillNegotiation_Success]: async () =>
    (await import('~/screens/billNegotiation/success/BillNegotiationSuccess'))
      .BillNegotiationSuccess,
  [Route.AppModal_BillNegotiationFeedbackSurveySheet]: async () =>
    (await import('~/screens/billNegotiation/success/BillNegotiationFeedbackSurveySheet'))
      .BillNegotiationFeedbackSurveySheet,
  [Route.BillNegotiation_OtherType]: async () =>
    (await import('~/screens/billNegotiation/other/BillNegotiationOtherType'))
      .BillNegotiationOtherType,
  [Route.BillNegotiation_OtherService]: async () =>
    (await import('~/screens/billNegotiation/other/BillNegotiationOtherService'))
      .BillNegotiationOtherService,
  [Route.BillNegotiation_OtherMedical]: async () =>
    (await import('~/screens/billNegotiation/other/BillNegotiationOtherMedical'))
      .BillNegotiationOtherMedical,
  [Route.BillNegotiation_Unsupported]: async () =>
    (await import('~/screens/billNegotiation/other/BillNegotiationUnsupported'))
      .BillNegotiationUnsupported,
  [Route.AppModal_MembershipAddressInput]: async () =>
    (await import('~/screens/membershipAddress/MembershipAddressScreen')).MembershipAddressScreen,
} satisfies ScreenLoaders;
