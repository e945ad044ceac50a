/*
 * Shows the bank picker as a sheet and decides what follows each kind of choice. Questions about a
 * degraded or already linked bank appear as alerts over the sheet. Choices that continue
 * elsewhere, such as an Apple statement import or a bank's own pages, close the sheet first. The
 * callbacks in `options` are handed on to those later steps, so the caller still hears the result
 * after the sheet has gone.
 */
import { useWindowDimensions } from 'react-native';
import { trackAkoyaEvent } from '~/analytics/trackAkoyaEvent';
import { Box } from '~/component-library';
import type { SelectableInstitution } from '~/components/linking/SelectableInstitution';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { askForAkoyaConsent } from './akoya/askForAkoyaConsent';
import type { ConnectAccountParams } from './ConnectAccountParams';
import { DUPLICATE_QUESTION } from './DUPLICATE_QUESTION';
import { openAppleStatementImport } from './openAppleStatementImport';
import { SelectBank } from './selectBank/SelectBank';
import type {
  DegradedInstitution,
  DuplicateInstitution,
  SelectBankOptions,
} from './selectBank/SelectBankOptions';

/**
 * The sheet takes 85% of the window height, for example 680 of 800, and follows changes in window
 * size. It may shrink further if its container is smaller.
 */
const SHARE_OF_WINDOW = 0.85;

/**
 * Only the message depends on `status`; the buttons are the same for both. Cancel has no handler,
 * so `onContinue` runs only if the user chooses to go on.
 */
const warnOfTrouble = ({ status, institutionName, onContinue }: DegradedInstitution) =>
  showAlert({
    title: 'Connection Issues',
    message:
      status === 'down'
        ? `${institutionName} is currently experiencing issues and may not be available.`
        : `${institutionName} is currently experiencing some issues. You may still try to connect.`,
    buttons: [
      { text: 'Cancel', variant: 'secondary' },
      { text: 'Continue Anyway', onPress: onContinue },
    ],
  });

/**
 * Takes its wording from `DUPLICATE_QUESTION`, which the full-page version of this question also
 * uses, so both ask the same thing.
 */
const askAboutDuplicate = ({ institutionName, onContinue }: DuplicateInstitution) =>
  showAlert({
    title: DUPLICATE_QUESTION.getTitle(institutionName),
    message: DUPLICATE_QUESTION.explanation,
    buttons: [
      { text: DUPLICATE_QUESTION.cancel, variant: 'secondary' },
      { text: DUPLICATE_QUESTION.confirm, onPress: onContinue },
    ],
  });

export function SelectBankSheetScreen(options: SelectBankOptions) {
  const closeModal = useCloseModal();
  const { height } = useWindowDimensions();
  const { institutionConnectPurpose, disablePolling, onSuccess, onError } = options;

  // The order matters: the sheet closes, then consent is asked for, and the modal opens only from
  // the consent callback. Without consent no bank page opens.
  const linkOnOwnPages = async (institution: SelectableInstitution): Promise<void> => {
    const { name: institutionName } = institution;
    trackAkoyaEvent({ action: 'flowStart', eventProps: { institutionName } });
    await closeModal();
    await askForAkoyaConsent(institutionName, () =>
      openModal(Route.AppModal_ConnectAccount, {
        mode: 'akoyaLinkStart',
        institution,
        institutionConnectPurpose,
        disablePolling,
        onSuccess,
        onError,
      } satisfies ConnectAccountParams),
    );
  };

  return (
    <Box height={height * SHARE_OF_WINDOW} flexShrink={1}>
      <SelectBank
        {...options}
        presentationMode="sheet"
        onSelectDegraded={warnOfTrouble}
        onSelectDuplicate={askAboutDuplicate}
        onSelectAppleProduct={async (product) => {
          // Waits for the sheet to close, so that the import does not open while the sheet is
          // still in the way.
          await closeModal();
          await openAppleStatementImport(product, onSuccess);
        }}
        onAkoyaInstitutionSelected={linkOnOwnPages}
      />
    </Box>
  );
}
