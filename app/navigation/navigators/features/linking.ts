/*
 * Ties the account linking modals and their inner steps to typed parameters and on-demand imports.
 * Some parameter types are named types exported beside the screens; others are computed by
 * `ParamsFrom` from the type of the component itself. The screen modules are imported here as
 * types only, which leaves nothing at runtime, so their code is reached through the loader
 * functions.
 */
import { Route } from '~/navigation/helpers/Route';
import type {
  AppleCardParams,
  ConnectParams,
  ImportInstructionsParams,
  ImportParams,
} from '~/screens/linking/appleCard/AppleCardParams';
import type { AkoyaLinkProps } from '~/screens/linking/akoya/AkoyaLink';
import type { AkoyaLinkComplete } from '~/screens/linking/akoya/AkoyaLinkComplete';
import type { AkoyaLinkConsent } from '~/screens/linking/akoya/AkoyaLinkConsent';
import type {
  ConnectAccountParams,
  SelectBankParams,
} from '~/screens/linking/ConnectAccountParams';
import type {
  DegradedInstitution,
  DuplicateInstitution,
} from '~/screens/linking/selectBank/SelectBankOptions';
import type { SelectBankSheetScreen } from '~/screens/linking/SelectBankSheetScreen';
import type { UnsupportedInstitutionPrompt } from '~/screens/linking/unsupportedInstitution/UnsupportedInstitutionPrompt';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.AppModal_ConnectAccount]: ConnectAccountParams;
    /**
     * Because the type is computed from the component, a change to what the sheet accepts can
     * surface as compile errors where the route is opened.
     */
    [Route.AppModal_SelectBankSheet]: ParamsFrom<typeof SelectBankSheetScreen>;
    [Route.AppModal_AkoyaLinkConsent]: ParamsFrom<typeof AkoyaLinkConsent>;
    [Route.AppModal_AkoyaLinkCompete]: ParamsFrom<typeof AkoyaLinkComplete>;
    /**
     * The parentheses group `onClosed` with the object form. The whole value may also be
     * undefined, and then there is no callback to run.
     */
    [Route.AppModal_OnboardingUnsupportedInstitution]:
      (ParamsFrom<typeof UnsupportedInstitutionPrompt> & { onClosed?: () => void }) | undefined;
    [Route.AppModal_AppleCard]: AppleCardParams;
    [Route.AppleCardConnect]: ConnectParams;
    [Route.AppleCardImport]: ImportParams;
    [Route.AppleCardImportInstructions]: ImportInstructionsParams;
    /**
     * The four `ConnectAccount_` steps are typed here, but the map below has an entry only for the
     * modal, which loads `ConnectAccountNavigator`.
     */
    [Route.ConnectAccount_SelectBank]: SelectBankParams;
    [Route.ConnectAccount_AkoyaLinkStart]: AkoyaLinkProps;
    [Route.ConnectAccount_Degraded]: DegradedInstitution;
    [Route.ConnectAccount_DuplicateInstitutionConfirmation]: DuplicateInstitution;
  }
}

export const linking = {
  [Route.AppModal_ConnectAccount]: async () =>
    (await import('../linking/ConnectAccountNavigator')).ConnectAccountNavigator,
  [Route.AppModal_SelectBankSheet]: async () =>
    (await import('~/screens/linking/SelectBankSheetScreen')).SelectBankSheetScreen,
  [Route.AppModal_AkoyaLinkConsent]: async () =>
    (await import('~/screens/linking/akoya/AkoyaLinkConsent')).AkoyaLinkConsent,
  [Route.AppModal_AkoyaLinkCompete]: async () =>
    (await import('~/screens/linking/akoya/AkoyaLinkComplete')).AkoyaLinkComplete,
  [Route.AppModal_OnboardingUnsupportedInstitution]: async () =>
    (await import('~/screens/linking/unsupportedInstitution/UnsupportedInstitutionPrompt'))
      .UnsupportedInstitutionPrompt,
  // Loads the navigator for this flow. The three `AppleCard` step routes that follow are imported
  // separately, each by its own loader.
  [Route.AppModal_AppleCard]: async () =>
    (await import('../linking/AppleCardNavigator')).AppleCardNavigator,
  [Route.AppleCardConnect]: async () =>
    (await import('~/screens/linking/appleCard/AppleCardConnect')).AppleCardConnect,
  [Route.AppleCardImport]: async () =>
    (await import('~/screens/linking/appleCard/AppleCardImport')).AppleCardImport,
  [Route.AppleCardImportInstructions]: async () =>
    (await import('~/screens/linking/appleCard/AppleCardImportInstructions'))
      .AppleCardImportInstructions,
} satisfies ScreenLoaders;
