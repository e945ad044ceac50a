/*
 * Renders the invitation to create a plan, for a user who has none. Closing the card stores a flag
 * under a fixed key, and the component reads the same key to render nothing from then on. The
 * footer button reports the tap and then opens the onboarding modal.
 */
import {
  Box,
  Button,
  Card,
  CardFooter,
  CardTitle,
  type SpacingProps,
  Text,
} from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { dismiss } from '~/state/dismissibles/dismiss';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { DebtPaydownOnboardingSplashGraphic } from '../DebtPaydownOnboardingSplashGraphic';
import { ENTRY_CARD_TITLE, type EntryPointPlace, trackEntryPointCardTapped } from './entryPoint';

const useDebtPaydownInactiveEntrypointMessage = () => ({
  title: 'Create your personalized credit card debt pay down plan',
  body: 'Follow your custom plan and watch debts disappear.',
});

const DebtPaydownInactiveEntrypointIcon = () => (
  <Box width={220} alignSelf="center" mt={3}>
    <DebtPaydownOnboardingSplashGraphic />
  </Box>
);

export function DebtPaydownInactiveEntrypointCard({
  location,
  entryPoint,
  ...layout
}: EntryPointPlace & SpacingProps) {
  const { title, body } = useDebtPaydownInactiveEntrypointMessage();
  // This hook runs on every render, because nothing returns before it. A hook added below this
  // line would be skipped after a dismissal, which breaks React's rule that hooks run in the same
  // order. The key does not contain `location`, so one dismissal applies to the card in each place
  // that shows it.
  if (useDismissedValue('debtPaydownPlanEntryActivationCard')) return null;

  // `hasPlan` is fixed to false, because the parent renders this card only for users without a
  // plan.
  const start = () => {
    trackEntryPointCardTapped({ screenName: location, hasPlan: false });
    void openModal(Route.AppModal_DebtPaydownPlan_Onboarding, { entryPoint });
  };
  return (
    <Card
      {...layout}
      title={
        <CardTitle
          title={ENTRY_CARD_TITLE}
          rightContent="dismissable"
          onPress={() => dismiss('debtPaydownPlanEntryActivationCard')}
        />
      }
      footer={
        <CardFooter
          footerType="singleButton"
          button={
            <Button
              label="Get started"
              accessibilityLabel="Create your pay down plan"
              onPress={start}
            />
          }
        />
      }
    >
      <DebtPaydownInactiveEntrypointIcon />
      <Box ph={3} pv={2} gap={0.5}>
        <Text.LabelLarge>{title}</Text.LabelLarge>
        <Text.ParagraphRegular color="qz-color-text-subtle">{body}</Text.ParagraphRegular>
      </Box>
    </Card>
  );
}
