/*
 * Plays one long session in the rename form: saving fails, resetting fails, then both succeed. It
 * checks that errors leave the form open, that each success asks to close it, and that the alias
 * in the store follows the successful requests. The steps build on each other, because the form
 * stays mounted throughout and remembers that a name was sent.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { setFullCreditReportData } from '~/state/slices/reports/creditActions';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { AccountRenameView } from './AccountRenameView';

test('if an account in the credit report cannot be renamed, the user can try again', async () => {
  getStore();
  // The account has no alias yet. The later “Reset” therefore depends on the form remembering the
  // failed save.
  setFullCreditReportData({ accounts: [{ originalIndex: 0, identifyingHash: 'card' }] });
  const onRequestClose = jest.fn();
  const { service, opened } = await renderScreen(
    () => <AccountRenameView accountIndex={0} onRequestClose={onRequestClose} />,
    { route: Route.AppModal_CreditScoreAccountRename },
  );
  // The spaces around the name show that it is trimmed before it is sent.
  await fireEvent.changeText(screen.getByLabelText('Custom Account Name'), ' Everyday ');
  await fireEvent.press(screen.getByText('Save'));
  await waitFor(() => expect(opened).toMatchObject([{ params: { title: 'Error' } }]));
  expect(onRequestClose).not.toHaveBeenCalled();
  // “Reset” must send a request. The service may have stored the name, although its response to
  // “Save” was an error.
  await fireEvent.press(screen.getByText('Reset'));
  await waitFor(() => expect(service.requestsOf('RemoveExperianAccountAlias')).toHaveLength(1));
  // The failed reset opens a second alert, after the one for the failed save.
  await waitFor(() => expect(opened).toHaveLength(2));

  service.answer({
    SetExperianAccountAlias: {
      setExperianAccountAlias: {
        __typename: 'SetExperianAccountAliasPayload',
        viewer: { __typename: 'User', id: 'me' },
      },
    },
  });
  await fireEvent.press(screen.getByText('Save'));
  await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
  // Takes the last request, because the failed attempt was recorded too.
  expect(service.requestsOf('SetExperianAccountAlias').at(-1)!.variables.input).toMatchObject({
    accountHash: 'card',
    alias: 'Everyday',
  });
  const getAlias = () =>
    getStore().getState().reports.fullCreditReportData?.accounts[0]?.carvolinUserDefinedAlias;
  expect(getAlias()).toBe('Everyday');

  service.answer({ RemoveExperianAccountAlias: {} });
  await fireEvent.press(screen.getByText('Reset'));
  await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(2));
  // Index 1 is the second reset; index 0 is the one that failed.
  expect(service.requestsOf('RemoveExperianAccountAlias')[1]?.variables.input).toMatchObject({
    accountHash: 'card',
  });
  // Accepts both null and undefined as “no alias”.
  expect(getAlias() ?? null).toBeNull();
});
