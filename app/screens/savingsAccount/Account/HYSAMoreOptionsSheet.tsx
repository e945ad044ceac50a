/*
 * Lists the management actions of a savings account. Actions that wait for a result go through
 * `run`, which shares one `runAlone` and sends errors to `handleMutationError`. Actions that lead
 * to another modal or dialog go through `closeAnd`, which dismisses this sheet first. The account
 * and plan details arrive as props, so the sheet loads nothing when it opens.
 */
import { Box, ContentRow } from '~/component-library';
import { showGoalsToast } from '~/components/goals/showGoalsToast';
import { URLS } from '~/config/URLS';
import { handleMutationError } from '~/graphql/handleMutationError';
import { createHYSAStatementsLink } from '~/mutations/savingsAccount/createHYSAStatementsLink';
import { editHYSA } from '~/mutations/savingsAccount/editHYSA';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useRedux } from '~/state/store/useRedux';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { openOrOffer } from '~/navigation/helpers/openOrOffer';
import { useBusy } from '~/utilities/react/useBusy';
import { askToCloseAccount } from './askToCloseAccount';
import { requireLocalAuthentication } from './requireLocalAuthentication';

interface Props {
  accountNodeId: string;
  savingsPlanNodeId: string;
  savingStrategy: string;
  isPaused: boolean;
  onRequestClose: () => void;
}

/**
 * The link is created on each press rather than kept. If the answer has no URL, nothing opens.
 */
async function openStatements(): Promise<void> {
  const url = (await createHYSAStatementsLink()).data?.createHYSAStatementsLink?.url;
  if (!url) return;
  await openOrOffer(url, {
    title: 'Your statements are ready',
    message: 'They’ll open on a separate page.',
    label: 'View my statements',
  });
}

export function HYSAMoreOptionsSheet({
  accountNodeId,
  savingsPlanNodeId,
  savingStrategy,
  isPaused,
  onRequestClose,
}: Props) {
  // The stored setting may be unset, which counts as disabled.
  const touchIdEnabled = useRedux(({ session }) => Boolean(session.touchIdEnabled));
  const [, runAlone] = useBusy();
  // Returns a press handler rather than starting the action, so it can be called while rendering.
  const run = (action: () => Promise<unknown>) => () =>
    void runAlone(action).catch(handleMutationError);
  // Order matters: the close is requested before the action runs, so it is aimed at this sheet and
  // not at whatever the action opens.
  const closeAnd = (action: () => unknown) => () => {
    onRequestClose();
    action();
  };

  const showInformation = () =>
    requireLocalAuthentication({
      touchIdEnabled,
      // Navigation sits in this callback, so the numbers screen is reached only when
      // `requireLocalAuthentication` calls it.
      onAuthenticated: () =>
        void navigateHomeStack(Route.HomeStack_HYSAAccountInformation, { accountNodeId }),
    });
  // Sends the opposite of the current state: with `isPaused` true it sends `pause: false` and
  // reports "Deposits resumed". `isPaused` still holds the value from before the change, which is
  // why the toast text reads the right way round.
  const togglePause = async () => {
    // If the edit returns no data, the sheet stays open and no toast appears.
    if (!(await editHYSA({ savingsPlanNodeId, pause: !isPaused })).data) return;
    showGoalsToast({
      variant: 'success',
      description: isPaused ? 'Deposits resumed' : 'Deposits paused',
    });
    onRequestClose();
  };

  // The pause row is left out for 'no_auto_deposits', a strategy without deposits to pause.
  return (
    <Box pb={2}>
      <ContentRow border icon="description" label="Statements" onPress={run(openStatements)} />
      <ContentRow
        border
        icon="pencil"
        label="Edit savings method"
        onPress={closeAnd(() =>
          openModal(Route.AppModal_HYSAEditSavingsMethod, { savingsPlanNodeId }),
        )}
      />
      <ContentRow
        border
        icon="folder"
        label="Disclosures and Terms"
        onPress={() => void openExternalLink(URLS.HYSA_DISCLOSURES)}
      />
      <ContentRow
        border
        icon="numbers"
        label="Account information"
        onPress={run(showInformation)}
      />
      {savingStrategy !== 'no_auto_deposits' && (
        <ContentRow
          border
          icon={isPaused ? 'play' : 'pause'}
          label={isPaused ? 'Resume deposits' : 'Pause deposits'}
          onPress={run(togglePause)}
        />
      )}
      <ContentRow
        icon={{ name: 'delete', color: 'qz-color-icon-semantic-metricWarning' }}
        label={{ text: 'Close account', color: 'qz-color-text-semantic-metricWarning' }}
        onPress={closeAnd(() => askToCloseAccount(savingsPlanNodeId))}
      />
    </Box>
  );
}
