/*
 * Form for giving an account a custom name or going back to the default one. Saving and resetting
 * take the same path: mark the form as busy, send the request, update the report in the store,
 * then ask the parent to close. If a step fails, the later ones are skipped, so the form stays
 * open with an alert and the user can try again.
 */
import { useRef, useState } from 'react';
import { Box, Button, Input, Row, Text, useForm } from '~/component-library';
import { getFormattedAccountName } from '~/models/credit/getFormattedAccountName';
import { mergeAccountAliases } from '~/models/credit/prepareReport';
import { removeExperianAccountAlias } from '~/mutations/credit/removeExperianAccountAlias';
import { setExperianAccountAlias } from '~/mutations/credit/setExperianAccountAlias';
import { showAlert } from '~/navigation/helpers/showAlert';
import { setFullCreditReportData } from '~/state/slices/reports/creditActions';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { useBusy } from '~/utilities/react/useBusy';
import { useReportAccount } from './useReportAccount';

/**
 * Shared by the `required` rule and the check for blank text, so both cases show the same message.
 */
const REQUIRED = 'Account name is required';

/**
 * The keys are also the names of the two actions: they select the alert text and the button that
 * shows a spinner.
 */
const FAILURES = {
  save: 'Sorry, there was a problem while renaming this account. Please try again later.',
  reset:
    'Sorry, there was a problem while resetting the name of this account. Please try again later.',
};

/**
 * Reads the report from the store, because a new one may have arrived while the name was being
 * saved.
 */
function updateLocalAccountAlias(accountHash: string, alias: string | null): void {
  const report = getState_UNSAFE()?.reports.fullCreditReportData;
  // Without a report there is nothing to update.
  if (!report) return;
  setFullCreditReportData({
    ...report,
    accounts: mergeAccountAliases(report.accounts, [{ account_hash: accountHash, alias }]),
  });
}

export function AccountRenameView({
  accountIndex,
  onRequestClose,
}: {
  accountIndex: number;
  onRequestClose: () => void;
}) {
  const { account } = useReportAccount(accountIndex);
  // Requests and store updates identify the account by this hash. The index is just its position
  // in the current report.
  const accountHash = account.identifyingHash;
  const [isBusy, run] = useBusy();
  // Tells which button was pressed last. It matters while `isBusy` is true, because both buttons
  // are disabled then but one shows the spinner.
  const [action, setAction] = useState<keyof typeof FAILURES>('save');

  // Closes the form only after `send` has resolved. A rejection skips `onRequestClose` and ends in
  // the alert for this action, so callers need no error handling of their own.
  const attempt = (name: keyof typeof FAILURES, send: () => Promise<void>) =>
    run(async () => {
      setAction(name);
      await send();
      onRequestClose();
    }).catch(() => showAlert({ title: 'Error', message: FAILURES[name] }));

  // Whether a new name was sent. The service may have stored the name even if no response arrived,
  // so “Reset” must send a request.
  const wasSent = useRef(false);
  const rename = (alias: string) =>
    attempt('save', async () => {
      // Set before the request rather than after it, so that it stays true if the request fails.
      wasSent.current = true;
      await setExperianAccountAlias({ accountHash, alias });
      // Comes after the awaited request, so the store never shows a name whose request failed.
      updateLocalAccountAlias(accountHash, alias);
    });

  const removeAlias = () =>
    attempt('reset', async () => {
      // With no alias and nothing sent, there is nothing to remove. Returning early still counts
      // as success, so the form closes without a request.
      if (!account.carvolinUserDefinedAlias && !wasSent.current) return;
      await removeExperianAccountAlias({ accountHash });
      updateLocalAccountAlias(accountHash, null);
    });

  const { formProps, handleSubmit } = useForm({
    inputs: {
      name: Input.Text.config({
        initialValue: getFormattedAccountName(account),
        required: REQUIRED,
        maxLength: 255,
        // Rejects a name made of spaces, which would be empty once `onSubmit` trims it.
        extraValidate: (text) => !text.trim() && REQUIRED,
      }),
    },
    onSubmit: ({ name }) => rename(name.trim()),
  });

  return (
    <Box p={3} gap={2}>
      <Box gap={0.5}>
        <Text.HeadingXXSmall accessibilityRole="header">Rename Account</Text.HeadingXXSmall>
        <Text.ParagraphRegular color="qz-color-text-subtle">
          Enter a new display name for this account.
        </Text.ParagraphRegular>
      </Box>
      <Input.Text label="Custom Account Name" formProps={formProps.name} />
      <Row mt={1} justifyContent="space-between">
        <Button
          label="Reset"
          variant="secondary"
          width="auto"
          isLoading={isBusy && action === 'reset'}
          isDisabled={isBusy}
          onPress={() => void removeAlias()}
        />
        <Button
          label="Save"
          width="auto"
          isLoading={isBusy && action === 'save'}
          isDisabled={isBusy}
          onPress={() => void handleSubmit()}
        />
      </Row>
    </Box>
  );
}
