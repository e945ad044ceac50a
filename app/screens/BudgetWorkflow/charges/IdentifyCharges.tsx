/*
 * Draws one step of the budget set-up: charges with checkboxes, their monthly total and the
 * footer. The caller owns the records and their ticks, so pressing a row only calls
 * `toggleCheckedRecord`, and the change shows once new records arrive as props. The total and the
 * count on the button are worked out from the ticked charges at each render. Without records, the
 * banner, the total and the link about missing charges are left out.
 */
import {
  Box,
  ContentRowSelectable,
  Pictogram,
  ServiceLogo,
  Spinner,
  Text,
} from '~/component-library';
import {
  createSubscriptionMonthlyTotal,
  createSubscriptionRowMonthlyTotal,
} from '~/models/budget/workflowCharges';
import { checkedOf, type Records } from '~/models/budget/workflowRecords';
import { showAlert } from '~/navigation/helpers/showAlert';
import { BudgetWorkFlowTemplate } from '../frame/BudgetWorkFlowTemplate';
import { ContinueButton, continueWith, FooterLink, type StepProps } from '../frame/footerControls';
import type { Charge } from '../state/atoms';

const BudgetWorkflowEmptyState = ({ screen }: { screen: string }) => (
  <Box p={3} gap={1} alignItems="center">
    <Pictogram name="missingBills" />
    <Text.LabelRegular align="center">We didn’t detect any {screen}.</Text.LabelRegular>
    <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
      Think something is missing? You’ll have the chance to add recurring expenses manually on the
      summary screen.
    </Text.ParagraphRegular>
  </Box>
);

const SomethingMissingLink = () => (
  <FooterLink
    label="Something Missing?"
    onPress={() =>
      void showAlert({
        title: 'Something Missing?',
        message:
          'Not to worry! It may be under a different recurring expense type that you’ll review on a screen coming up soon. You’ll also have the chance to add manual recurring expenses on the summary screen using the “Add A Missing Bill” link.',
        buttons: [{ text: 'Thanks!', variant: 'primary' }],
      })
    }
  />
);

/**
 * One fluctuating charge is enough to mark a whole sum as approximate, and an empty list gives no
 * mark. Rows pass only their own charge and the header passes the ticked ones, so an unticked
 * fluctuating charge leaves the total unmarked.
 */
const about = (charges: Charge[]): string =>
  charges.some((charge) => charge.chargeAmountFluctuates) ? '~' : '';

interface Props extends StepProps {
  records: Records<Charge>;
  toggleCheckedRecord: (id: string) => void;
  fetching: boolean;
  /**
   * Serves both the rows and the total, so that the two agree.
   */
  monthlyAmountOf: (charge: Charge) => number;
  headingText: string;
  paragraphText: string;
  bannerText: string;
  label: string;
  /** Ends the sentence of an empty list. */
  screen: string;
  counted: [one: string, many?: string];
  /** Otherwise the button of an empty list only says "Continue". */
  countsNone?: boolean;
}

/** One kind of recurring charge, to tick for the bills budget. */
export function IdentifyCharges({ records, fetching, monthlyAmountOf, ...step }: Props) {
  // Rows follow the key order of the object, in which integer-like ids come first, in ascending
  // order.
  const charges = Object.values(records);
  const ticked = checkedOf(records);
  const hasRows = charges.length > 0;
  // Ticked charges of 12 and 30 a month give 42. With rows but no ticks the sum is 0, and the
  // header still shows it.
  const total = ticked.reduce((sum, charge) => sum + monthlyAmountOf(charge), 0);

  // The last row has no border: of three rows, those with index 0 and 1 get one.
  const rows = charges.map((charge, index) => (
    <ContentRowSelectable
      key={charge.id}
      input="checkbox"
      logo={<ServiceLogo subscription={charge.subscription} size={36} />}
      label={charge.name}
      description={{
        text:
          about([charge]) +
          createSubscriptionRowMonthlyTotal(monthlyAmountOf(charge), charge.frequency),
        numberOfLines: 2,
      }}
      formProps={{ selected: charge.checked, onChange: () => step.toggleCheckedRecord(charge.id) }}
      border={index < charges.length - 1}
    />
  ));

  // While fetching, a spinner replaces the rows and the button is disabled, but the header and the
  // banner already follow any records that are present.
  return (
    <BudgetWorkFlowTemplate
      headingText={step.headingText}
      paragraphText={step.paragraphText}
      bannerText={hasRows ? step.bannerText : undefined}
      sectionHeaderLeftLabel={step.label}
      sectionHeaderRightLabel={
        hasRows ? about(ticked) + createSubscriptionMonthlyTotal(total) : undefined
      }
      footer={
        <>
          <ContinueButton
            label={
              hasRows || step.countsNone ? continueWith(ticked.length, ...step.counted) : 'Continue'
            }
            isDisabled={fetching}
            onPress={step.onContinue}
          />
          {hasRows && <SomethingMissingLink />}
        </>
      }
    >
      {fetching && (
        <Box p={4} alignItems="center">
          <Spinner />
        </Box>
      )}
      {!fetching && (hasRows ? rows : <BudgetWorkflowEmptyState screen={step.screen} />)}
    </BudgetWorkFlowTemplate>
  );
}
