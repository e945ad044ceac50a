/*
 * Loads an existing balance alert into the form and lets the user save changes or delete it. Both
 * actions run through `change`, which blocks the form, sends the request and closes the screen on
 * success. The Delete button lives in the header, so it is registered through a hook instead of
 * being drawn here. If the alert turns out not to exist, a toast says so and the screen closes.
 */
import { type ComponentProps, useEffect, useEffectEvent, useState } from 'react';
import { Box, ScreenLoader, Toast } from '~/component-library';
import { useSaveHeaderButton } from '~/components/header/useSaveHeaderButton';
import { getFragment } from '~/graphql/getFragment';
import { handleMutationError } from '~/graphql/handleMutationError';
import { narrowNodeType } from '~/graphql/narrowNodeType';
import { useFormQuery } from '~/graphql/useFormQuery';
import { deleteBalanceAlert } from '~/mutations/balanceAlerts/deleteBalanceAlert';
import { updateBalanceAlert } from '~/mutations/balanceAlerts/updateBalanceAlert';
import { BalanceAlertAccountFragmentDoc } from './BalanceAlertAccount.generated';
import { BalanceAlertEditDocument } from './BalanceAlertEdit.generated';
import { BalanceAlertMain } from './BalanceAlertMain';
import type { BalanceAlertOpeners } from './BalanceAlertOpeners';

interface Props extends BalanceAlertOpeners {
  balanceAlertId: string;
  setNavigationOptions: Parameters<typeof useSaveHeaderButton>[0]['setNavigationOptions'];
  onRequestClose: () => void;
}

/**
 * Taken from the form's own props, so `save` follows any change to the values the form hands over.
 */
type HandleSave = ComponentProps<typeof BalanceAlertMain>['handleSave'];

export function BalanceAlertEdit(props: Props) {
  const { balanceAlertId, setNavigationOptions, onRequestClose, ...openers } = props;
  const [inProgress, setInProgress] = useState(false);
  const [{ data, fetching, stale }] = useFormQuery({
    query: BalanceAlertEditDocument,
    variables: { balanceAlertId },
  });
  const alert = narrowNodeType(data?.balanceAlert, 'BalanceAlert');

  // After a successful request, the form stays disabled, because the screen is closing.
  const change = async (request: () => Promise<unknown>): Promise<void> => {
    // One flag covers both saving and deleting, so it disables the form, marks the header button
    // as busy and shows the loader for either request.
    setInProgress(true);
    try {
      await request();
      onRequestClose();
    } catch (error) {
      handleMutationError(error);
      setInProgress(false);
    }
  };
  // The hook is named for saving, but here its button sits on the left and deletes. The request
  // starts on `onSave`, with no confirmation in this component.
  useSaveHeaderButton({
    setNavigationOptions,
    headerButton: 'headerLeft',
    label: 'Delete',
    color: 'qz-component-input-text-error',
    inProgress,
    onSave: () => void change(() => deleteBalanceAlert({ id: balanceAlertId })),
  });

  // `inProgress` matters while deleting: the alert can vanish from the data before the request's
  // promise settles. Without that check, the user would see the warning about their own deletion,
  // and the screen would be asked to close twice.
  const isGone = data !== undefined && !fetching && !stale && !alert && !inProgress;
  const leave = useEffectEvent(() => {
    Toast.show({ variant: 'warning', description: 'This alert was deleted.' });
    onRequestClose();
  });
  useEffect(() => {
    if (isGone) leave();
  }, [isGone]);

  // `change` catches errors itself, so the promise returned to the form resolves even when the
  // update fails.
  const save: HandleSave = ({ account, ...values }) =>
    change(() => updateBalanceAlert({ ...values, id: balanceAlertId, accountId: account.id }));

  // The form is mounted once the alert is there, so it starts with the stored values. The loader
  // is a sibling and does not replace the form, so what the user entered survives a failed
  // request.
  return (
    <Box flex={1}>
      {alert && (
        <BalanceAlertMain
          {...openers}
          account={getFragment(BalanceAlertAccountFragmentDoc, alert.account)}
          direction={alert.direction}
          amount={alert.amount}
          active={alert.active}
          saving={inProgress}
          handleSave={save}
        />
      )}
      <ScreenLoader loading={!alert || inProgress} />
    </Box>
  );
}
