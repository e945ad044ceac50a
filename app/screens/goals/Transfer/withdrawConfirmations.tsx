/*
 * Renders two variants of the page that follows a withdrawal from a goal. Both hand goalIsPaused
 * and onDone to one shared frame, which puts the outcome in the page body and the Done button in
 * the footer. The first variant shows fixed texts, while the second builds its texts from the
 * details of the withdrawal.
 */
import type { ReactNode } from 'react';
import { BannerInline, Box, Pictogram } from '~/component-library';
import { PageWithFooter } from '~/components/formPage/PageWithFooter';
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { Outcome } from '~/components/goals/layout/Outcome';
import { SuccessIcon } from '~/components/pictures/savingsPictograms';
import { financialGoalFeatureName } from '~/models/goals/financialGoalFeatureName';
import { formatDate } from '~/utilities/dates/formatDate';
import { formatCurrency } from '~/utilities/money/formatCurrency';

export interface Withdrawal {
  amount: number;
  estimatedAvailabilityDate: string;
  fromAccountName: string;
  toAccountName: string;
  goalIsPaused: boolean;
}

interface Props {
  goalIsPaused: boolean;
  onDone: () => void;
}

const STILL_ACTIVE = `Your automatic ${financialGoalFeatureName.titleCaseSingular} is still active. We’ll continue withdrawing funds for this goal.`;

/**
 * The banner says that automatic withdrawals go on, which would be untrue for a paused goal, so it
 * appears only if goalIsPaused is false. The Done button is there in both cases.
 */
const Confirmation = ({ goalIsPaused, onDone, children }: Props & { children: ReactNode }) => (
  <PageWithFooter
    disablePadding={false}
    footer={
      <>
        {!goalIsPaused && (
          <BannerInline icon="info" variant="informational" title="Heads Up!" body={STILL_ACTIVE} />
        )}
        <FooterButton label="Done" onPress={onDone} />
      </>
    }
  >
    <Box flexGrow={1} p={3}>
      {children}
    </Box>
  </PageWithFooter>
);

export const WithdrawConfirmationV1 = (props: Props) => (
  <Confirmation {...props}>
    <Outcome
      picture={<Pictogram name="basicYes" size={80} />}
      pictureLabel="Processing withdraw"
      title="Your Funds Are On The Way"
      description="Your funds should be deposited in the next 1-2 business days."
    />
  </Confirmation>
);

/**
 * Once the four details are taken out, the remaining props are goalIsPaused and onDone, just what
 * the frame needs. The date pattern has no year, so 5 March 2027 reads "Fri, Mar 5".
 */
export const WithdrawConfirmationV2 = ({
  amount,
  estimatedAvailabilityDate,
  fromAccountName,
  toAccountName,
  ...props
}: Withdrawal & Props) => (
  <Confirmation {...props}>
    <Outcome
      align="left"
      picture={<SuccessIcon />}
      title={`Your money should arrive by ${formatDate(estimatedAvailabilityDate, 'EEE, MMM d')}`}
      description={`You sent ${formatCurrency({ amount })} from ${fromAccountName} to ${toAccountName}.`}
    />
  </Confirmation>
);
