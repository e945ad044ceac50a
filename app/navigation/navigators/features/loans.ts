/*
 * Types the routes of the loan flow and lazily loads its navigator and PDF viewer. The step routes
 * carry no parameters, and the map holds loaders for just the modal and the PDF route.
 */
import { Route } from '~/navigation/helpers/Route';
import type { LoansModalParams } from '../loans/getInitialRoute';
import type { ScreenLoaders } from '../screenTypes';

// The applicant's answers are not part of these parameters, because crash reports include
// parameters. The navigator stores the answers instead.
declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    /**
     * The type includes `undefined`, so the flow can be opened without parameters.
     */
    [Route.AppModal_VelmorLoans]: LoansModalParams | undefined;
    [Route.VelmorLoans_Introduction]: undefined;
    [Route.VelmorLoans_Contact]: undefined;
    [Route.VelmorLoans_Residence]: undefined;
    [Route.VelmorLoans_Address]: undefined;
    [Route.VelmorLoans_Income]: undefined;
    [Route.VelmorLoans_Purpose]: undefined;
    [Route.VelmorLoans_Submit]: undefined;
    [Route.VelmorLoans_CommunicationConsent]: undefined;
    [Route.VelmorLoans_Offers]: undefined;
    [Route.VelmorLoans_NoOffers]: undefined;
    [Route.VelmorLoans_Error]: undefined;
    [Route.VelmorLoans_Webview]: undefined;
    /**
     * The document's `uri` is required, while `filename` may be left out or passed as undefined.
     */
    [Route.VelmorLoans_ViewPDF]: { uri: string; filename?: string | undefined };
  }
}

export const loans = {
  [Route.AppModal_VelmorLoans]: async () =>
    (await import('../loans/VelmorLoansNavigator')).VelmorLoansNavigator,
  [Route.VelmorLoans_ViewPDF]: async () =>
    (await import('~/screens/loans/documents/PDFView')).PDFView,
} satisfies ScreenLoaders;
