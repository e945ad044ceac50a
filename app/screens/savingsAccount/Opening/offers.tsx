/*
 * Shows two full-screen offers with a common layout: one to turn on Smart Savings for the new
 * plan, and one for another way to save when the application was not accepted. Both leave
 * navigation to their callers through callbacks. Only the Smart Savings screen sends a request,
 * and it reports success only after that has completed.
 */
import type { ReactNode } from 'react';
import { Box, ContentRow, Link, type IconName } from '~/component-library';
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { Outcome } from '~/components/goals/layout/Outcome';
import { PrimaryLayout } from '~/components/goals/layout/PrimaryLayout';
import {
  HYSAAutoSavePictogram,
  HYSABuddingPlantPictogram,
} from '~/components/pictures/savingsPictograms';
import { handleMutationError } from '~/graphql/handleMutationError';
import { editHYSA } from '~/mutations/savingsAccount/editHYSA';
import { logger } from '~/utilities/logger/logger';
import { useBusy } from '~/utilities/react/useBusy';

/**
 * The ways to leave without accepting. They are separate so that the caller can treat closing the
 * screen differently from declining the offer.
 */
interface Exits {
  onCloseButtonPress: () => void;
  onDecline: () => void;
}

interface Props extends Exits {
  title: string;
  description: string;
  picture: ReactNode;
  pictureLabel: string;
  /**
   * Icon and text pairs. The text is also the React key, so it must be unique within one offer.
   */
  reasons: [IconName, string][];
  declineLabel: string;
  /** The button that accepts the offer. */
  children: ReactNode;
}

/**
 * Places the accept button, passed as children, above the decline link. The remaining props
 * (title, description, picture and its label) go to `Outcome`.
 */
const Offer = ({
  reasons,
  declineLabel,
  onDecline,
  onCloseButtonPress,
  children,
  ...outcome
}: Props) => (
  <PrimaryLayout
    onCloseButtonPress={onCloseButtonPress}
    footer={
      <>
        {children}
        <Link alignSelf="center" label={declineLabel} onPress={onDecline} />
      </>
    }
  >
    <Outcome {...outcome} pictureSize="large">
      <Box mh={-2}>
        {reasons.map(([icon, text]) => (
          <ContentRow key={text} icon={icon} label={{ text, numberOfLines: 5 }} />
        ))}
      </Box>
    </Outcome>
  </PrimaryLayout>
);

export function HYSAOnboardingSmartSavingsOptInScreen({
  savingsPlanId,
  onOptIn,
  ...exits
}: Exits & { savingsPlanId: string; onOptIn: () => void }) {
  // Shows the button as loading while the change is being sent.
  const [isSending, runAlone] = useBusy();
  const optIn = async () => {
    try {
      // Switches the existing plan to automatic saving with a moderate risk tolerance. It must
      // finish before `onOptIn`, so that the flow does not move on as if saving were enabled when
      // it is not.
      await editHYSA({
        savingsPlanNodeId: savingsPlanId,
        savingsConfig: { automatic: { savingsRiskTolerance: 'moderate' } },
      });
      onOptIn();
    } catch (error) {
      // A failure is logged and shown, and the user stays on this screen, free to try again or
      // decline. Because it is caught here, the button's handler needs no `catch` of its own.
      logger.error('Failed to enable Smart Savings', { error });
      handleMutationError(error);
    }
  };
  return (
    <Offer
      {...exits}
      title="Would you like to save automatically?"
      description="Smart Savings grows your money automatically with small deposits."
      picture={<HYSAAutoSavePictogram />}
      pictureLabel="Smart Savings illustration"
      reasons={[
        ['money', 'Save based on your account balance'],
        ['shield', 'Built in overdraft protection'],
        ['showChart', 'Our algorithm moves money for you'],
      ]}
      declineLabel="No thanks, I'll do it myself"
    >
      <FooterButton
        label="Automatically save for me"
        isLoading={isSending}
        onPress={() => void runAlone(optIn)}
      />
    </Offer>
  );
}

/**
 * Accepting only calls `onContinue`; no account is opened from here.
 */
export const HYSAOnboardingApplicationRejectedScreen = ({
  onContinue,
  ...exits
}: Exits & { onContinue: () => void }) => (
  <Offer
    {...exits}
    title="Let's explore another way to save"
    description="You're not eligible for our High-Yield Savings account right now, but you can open a Financial Goals account today and begin making progress toward your goals."
    picture={<HYSABuddingPlantPictogram />}
    pictureLabel="Savings illustration"
    reasons={[
      ['goal', 'Set a target date on goals'],
      ['savings', 'Save based on monthly spending'],
      ['moneyReduce', 'We make the transfers on your behalf'],
    ]}
    declineLabel="No thanks, not right now"
  >
    <FooterButton label="Continue" onPress={onContinue} />
  </Offer>
);
