import { trackAkoyaEvent } from '~/analytics/trackAkoyaEvent';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { askForAkoyaConsent } from './akoya/askForAkoyaConsent';
import { finishAkoyaLink } from './akoya/finishAkoyaLink';
import { openAppleStatementImport } from './openAppleStatementImport';
import { PlaidDirectConnect } from './PlaidDirectConnect';
import { SelectBank } from './selectBank/SelectBank';

/**
 * The bank picker as a full page. If the parameters already name a bank, that bank is linked
 * directly.
 */
export function SelectBankScreen({
  route: { params },
  navigation,
}: ScreenProps<Route.ConnectAccount_SelectBank>) {
  if (params.plaidInstitutionId) return <PlaidDirectConnect params={params} />;
  return (
    <ScreenWrapper_Deprecated
      type="full"
      route={Route.ConnectAccount_SelectBank}
      statusBarColor="qz-component-screenNavigation-fill-primary"
    >
      <SelectBank
        {...params}
        presentationMode="full-screen"
        onSelectDegraded={(bank) => navigation.navigate(Route.ConnectAccount_Degraded, bank)}
        onSelectDuplicate={(bank) =>
          navigation.navigate(Route.ConnectAccount_DuplicateInstitutionConfirmation, bank)
        }
        onSelectAppleProduct={(product) => openAppleStatementImport(product, params.onSuccess)}
        onAkoyaInstitutionSelected={(institution) => {
          const { name: institutionName } = institution;
          trackAkoyaEvent({ action: 'flowStart', eventProps: { institutionName } });
          return askForAkoyaConsent(institutionName, () => {
            // Goes back to the bank picker first. Otherwise, a user who returns from the bank's
            // pages could see an earlier question, such as whether to link this bank again.
            navigation.popTo(Route.ConnectAccount_SelectBank, params);
            navigation.navigate(Route.ConnectAccount_AkoyaLinkStart, {
              institution,
              institutionConnectPurpose: params.institutionConnectPurpose,
              onLinkFlowCompleted: (result) => finishAkoyaLink(params, result),
            });
          });
        }}
      />
    </ScreenWrapper_Deprecated>
  );
}
