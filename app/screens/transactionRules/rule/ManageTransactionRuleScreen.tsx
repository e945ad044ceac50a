/*
 * Lets the user edit a new or existing rule, then preview, continue or delete it. The rule is
 * first copied into the shared state, which the two cards read and change, and the buttons work on
 * that state rather than on the `rule` prop. Continuing looks for another rule with the same
 * criteria, and finding one leads to an alert instead of the next step.
 */
import { useLayoutEffect } from 'react';
import { Button, Link, Row, ScreenFooter, ScrollBox } from '~/component-library';
import { useTransactionRulesUnifiedFlowNavigation } from '~/components/transactionRules/useTransactionRulesUnifiedFlowNavigation';
import { deserializeDuplicateRule } from '~/models/transactionRules/deserializeRule';
import { areFiltersEmpty, areUpdatesEmpty } from '~/models/transactionRules/emptiness';
import { defaultRuleState, type RuleState } from '~/models/transactionRules/RuleState';
import { toFlatMatchRules } from '~/models/transactionRules/serializeRule';
import { showAlert } from '~/navigation/helpers/showAlert';
import { useBusy } from '~/utilities/react/useBusy';
import { useTransactionRulesState } from '../useTransactionRulesState';
import { askToDeleteRule } from './askToDeleteRule';
import { getDuplicateTransactionMatchRules } from './getDuplicateTransactionMatchRules';
import {
  ManageTransactionRuleFilterScreen,
  type FilterOpeners,
} from './ManageTransactionRuleFilterScreen';
import {
  ManageTransactionRuleUpdateScreen,
  type UpdateOpeners,
} from './ManageTransactionRuleUpdateScreen';

interface Props extends FilterOpeners, UpdateOpeners {
  rule?: RuleState | undefined;
  transactionId?: string | undefined;
  onContinue: () => void;
  onPreview: (rule: RuleState) => void;
  /**
   * May return a promise, which `askToDeleteRule` awaits before it confirms the deletion.
   */
  onRemove: () => unknown;
  popModal: () => Promise<void>;
}

export function ManageTransactionRuleScreen({
  rule,
  transactionId,
  onContinue,
  onPreview,
  onRemove,
  popModal,
  ...openers
}: Props) {
  const { state, setRule } = useTransactionRulesState();
  const { navigateToExistingRuleFromDuplicateTransactionRuleModal: openExisting } =
    useTransactionRulesUnifiedFlowNavigation();
  // A layout effect runs before the screen is painted, so the state is replaced before values of a
  // previously edited rule can linger on it. The caller must keep the identity of `rule` stable,
  // since a new object would run this again and overwrite the user's edits. Without a rule,
  // editing starts from the defaults.
  useLayoutEffect(
    () => setRule({ ...(rule ?? defaultRuleState), transactionId }),
    [rule, transactionId, setRule],
  );
  const [isChecking, run] = useBusy();
  // Null means that there is no rule to delete, and the link for it is hidden.
  const { id } = state;

  const checkAndContinue = async (): Promise<void> => {
    // If the search for a duplicate fails, the user can continue. The service also refuses a
    // duplicate when the rule is saved.
    const duplicate = await getDuplicateTransactionMatchRules(toFlatMatchRules(state), id);
    if (!duplicate) return onContinue();
    // Navigates only after the modal has closed, because the existing rule opens in its place.
    const edit = () =>
      popModal().then(() => openExisting({ rule: deserializeDuplicateRule(duplicate) }));
    return showAlert({
      title: 'You already have this rule',
      message:
        'Another rule matches exactly the same transactions. Edit that one, or change the criteria of this one.',
      buttons: [
        { text: 'Edit existing rule', variant: 'primary', shouldWait: false, onPress: edit },
        { text: 'Change criteria', variant: 'secondary' },
      ],
    });
  };

  // Preview needs criteria alone, while Continue also needs an update. A rule with a name filter
  // and no updates can therefore be previewed but not continued.
  const hasCriteria = !areFiltersEmpty(state.filter);
  return (
    <>
      <ScrollBox flex={1} p={2} gap={3} backgroundColor="qz-color-surface-subtle">
        <ManageTransactionRuleFilterScreen {...openers} />
        <ManageTransactionRuleUpdateScreen {...openers} />
        {id !== null && (
          <Row justifyContent="center" pb={1}>
            <Link label="Delete Rule" onPress={() => askToDeleteRule(id, onRemove)} />
          </Row>
        )}
      </ScrollBox>
      <ScreenFooter
        hasBorder
        slot={
          <Row gap={1.5}>
            <Button
              flex={1}
              variant="secondary"
              label="Preview"
              isDisabled={!hasCriteria}
              onPress={() => onPreview(state)}
            />
            <Button
              flex={1}
              label="Continue"
              isDisabled={!hasCriteria || areUpdatesEmpty(state.updates)}
              isLoading={isChecking}
              onPress={() => void run(checkAndContinue)}
            />
          </Row>
        }
      />
    </>
  );
}
