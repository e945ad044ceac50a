/*
 * Asks whether to link a bank again when the user already has a connection to it. Each existing
 * connection appears as a card whose button updates that connection, and the footer offers to add
 * another login or go back. The cards come from a query that is filtered here by bank, while the
 * footer works from the props alone. Updating and linking again have separate busy states, so one
 * does not show as loading because of the other.
 */
import { useState } from 'react';
import {
  Box,
  Button,
  Card,
  Row,
  InstitutionLogo,
  SafeAreaBox,
  ScrollBoxOverFooter,
  Text,
} from '~/component-library';
import { AccountDisplay } from '~/components/accounts/AccountDisplay';
import { useMasterAccountActions } from '~/components/accounts/useMasterAccountActions';
import { useQuery } from '~/graphql/useQuery';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { DUPLICATE_QUESTION } from './DUPLICATE_QUESTION';
import {
  DuplicateInstitutionConfirmationDocument,
  type DuplicateInstitutionConfirmationQuery,
} from './DuplicateInstitutionConfirmation.generated';
import type { DuplicateInstitution } from './selectBank/SelectBankOptions';

/**
 * `NonNullable` strips the null that the query allows for `viewer`, so that the next type can
 * index into it.
 */
type Viewer = NonNullable<DuplicateInstitutionConfirmationQuery['viewer']>;
type MasterAccount = Viewer['masterAccounts']['edges'][number]['node'];

interface Props extends DuplicateInstitution {
  onClose: () => void;
}

/**
 * Each card calls `useMasterAccountActions` for its own connection. This has to be a component of
 * its own, since hooks cannot be called inside the `map` below.
 */
function LinkedConnection({ masterAccount }: { masterAccount: MasterAccount }) {
  const closeModal = useCloseModal();
  const { institution, accounts } = masterAccount;
  // Set by the hook through `onLoading`, not by the button's own handler.
  const [isBusy, setIsBusy] = useState(false);
  const { startAccountLinkFlow } = useMasterAccountActions({
    masterAccount,
    numberOfAccounts: accounts.edges.length,
    onLoading: setIsBusy,
    // A successful update closes the whole modal, since the user no longer needs to answer the
    // question about linking again.
    onSuccess: () => void closeModal(),
  });
  return (
    <Card>
      <Row ph={2} pv={2} gap={2} alignItems="center">
        <InstitutionLogo institution={institution} size={36} accessibilityLabel="" />
        <Box flex={1}>
          <Text.LabelRegular numberOfLines={1}>{institution.name}</Text.LabelRegular>
        </Box>
        <Button
          variant="secondary"
          size="medium"
          label="Update"
          accessibilityLabel={`Update ${institution.name}`}
          isLoading={isBusy}
          onPress={() => void startAccountLinkFlow()}
        />
      </Row>
      <AccountDisplay masterAccount={masterAccount} disableInteraction />
    </Card>
  );
}

/** Shows the user's existing connections to a bank before they link it again. */
export function DuplicateInstitutionConfirmation(props: Props) {
  const { institutionId, institutionName, onContinue, onClose } = props;
  const [isStarting, setIsStarting] = useState(false);
  // Does not wait for the list of linked accounts. The user can decide without it whether to link
  // the bank again.
  const [{ data }] = useQuery({
    query: DuplicateInstitutionConfirmationDocument,
  });
  // Stays undefined until data arrives, and the list then renders nothing. Matching is by id and
  // not by name. A bank with two linked logins gives two entries, and so two cards.
  const linked = data?.viewer?.masterAccounts.edges
    .map(({ node }) => node)
    .filter(({ institution }) => institution.id === institutionId);

  // Keeps the confirm button in its loading state until `onContinue` resolves. The go-back button
  // stays usable meanwhile.
  const linkAgain = async (): Promise<void> => {
    setIsStarting(true);
    await onContinue();
    setIsStarting(false);
  };

  return (
    <SafeAreaBox flex={1} edges={['bottom']}>
      <ScrollBoxOverFooter
        ph={3}
        contentContainerStyle={CONTENT}
        footer={
          <Box ph={3} pv={3} gap={2}>
            <Button
              label={DUPLICATE_QUESTION.confirm}
              width="full-width"
              isLoading={isStarting}
              onPress={() => void linkAgain()}
            />
            <Button
              variant="secondary"
              label={DUPLICATE_QUESTION.cancel}
              width="full-width"
              onPress={onClose}
            />
          </Box>
        }
      >
        <Text.HeadingRegular accessibilityRole="header">
          {DUPLICATE_QUESTION.getTitle(institutionName)}
        </Text.HeadingRegular>
        <Text.ParagraphLarge color="qz-color-text-subtle">
          {DUPLICATE_QUESTION.explanation}
        </Text.ParagraphLarge>
        {linked?.map((masterAccount) => (
          <LinkedConnection key={masterAccount.id} masterAccount={masterAccount} />
        ))}
      </ScrollBoxOverFooter>
    </SafeAreaBox>
  );
}

/**
 * Declared below the component that uses it. This works because the component reads it only when
 * it renders, after the module has finished loading.
 */
const CONTENT = { gap: 16, paddingTop: 8, paddingBottom: 24 };
