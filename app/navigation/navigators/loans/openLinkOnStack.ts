import type { ColorName } from '~/component-library';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

interface Link {
  uri: string;
  navigation: AppNavigation;
  pdfParams?: {
    isPdf: boolean | undefined;
    pdfScreenRoute: Route.VelmorLoans_ViewPDF;
    filename: string | undefined;
  };
  injectedJavaScriptBeforeContentLoaded?: string;
  backgroundColor?: ColorName;
}

/** Opens a PDF inside the flow, and any other page in a modal above it. */
export function openLinkOnStack({ uri, navigation, pdfParams, ...page }: Link): void {
  if (pdfParams?.isPdf)
    navigation.navigate(pdfParams.pdfScreenRoute, { uri, filename: pdfParams.filename });
  else
    void openModal(Route.AppModal_Webview, { showLoadingScreen: true, source: { uri }, ...page });
}
