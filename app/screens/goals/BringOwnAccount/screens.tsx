/*
 * Draws the four steps of the own-account flow without knowing about routes: each takes its header
 * controls from outside and reports through onContinue. The two question steps keep the selection
 * in local state and hand it over when the footer button is pressed, so tapping a card alone
 * doesn't advance. The explainer shows invented sample goals, and the waitlist step asks one more
 * question in a sheet before it finishes.
 */
import { useState } from 'react';
import {
  Box,
  ContentRow,
  LogoMark,
  Row,
  ScreenTitle,
  Text,
  ThemeProvider,
  type ColorName,
} from '~/component-library';
import { ChoiceCard } from '~/components/goals/layout/ChoiceCard';
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { Outcome } from '~/components/goals/layout/Outcome';
import { PrimaryLayout, type PrimaryLayoutProps } from '~/components/goals/layout/PrimaryLayout';
import { WorkflowProgressBar as BringOwnAccountProgressBar } from '~/components/goals/layout/WorkflowProgressBar';
import { TrialPictogram } from '~/components/pictures/savingsPictograms';
import { OPEN_SAVINGS_MILESTONE_ORDER } from '~/models/goals/milestones';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { MilestoneSvg } from '../MilestoneSvg';

/**
 * The tuple lists the arguments of onContinue: Props<['entire' | 'portion']> makes it take one
 * answer, and plain Props makes it take none. The picked layout props are passed through to
 * PrimaryLayout unchanged.
 */
type Props<Answer extends unknown[] = []> = Pick<
  PrimaryLayoutProps,
  'onBackButtonPress' | 'onCloseButtonPress' | 'closeLabel'
> & {
  onContinue: (...answer: Answer) => void;
};

/**
 * Pairs a text with the number of lines it may take: 3 by default, 2 for the short "Use my own
 * bank account" label, and 4 for the longest description.
 */
const wrapped = (text: string, numberOfLines = 3) => ({ text, numberOfLines });

export function BringOwnAccountChoice({
  onContinue,
  ...controls
}: Props<['automatic' | 'existing']>) {
  // Starts undefined, so neither card is preselected and the button is disabled. The check in
  // onPress also narrows the type, since onContinue accepts no undefined.
  const [choice, setChoice] = useState<'automatic' | 'existing'>();
  return (
    <PrimaryLayout
      {...controls}
      title="Do you want to bring your own account or save with Financial Goals?"
      subtitle="We’ll track your goal progress wherever you choose to keep the money."
      footer={
        <FooterButton
          label="Start Saving"
          isDisabled={!choice}
          onPress={() => choice && onContinue(choice)}
        />
      }
    >
      <Box gap={2}>
        <ChoiceCard
          label="Financial Goals"
          description={wrapped('We’ll move money into a secured savings account.')}
          logo={<LogoMark size={24} />}
          spoken="Select Financial Goals"
          selected={choice === 'automatic'}
          onPress={() => setChoice('automatic')}
        />
        <ChoiceCard
          label={wrapped('Use my own bank account', 2)}
          description={wrapped('Use an existing bank account to track your savings goal.')}
          icon="accountBalance"
          spoken="Select existing Savings Account"
          selected={choice === 'existing'}
          onPress={() => setChoice('existing')}
        />
      </Box>
    </PrimaryLayout>
  );
}

interface Sample {
  name: string;
  /**
   * Both amounts are finished display text; nothing is calculated or formatted from them.
   */
  saved: string;
  target: string;
  /**
   * How many milestone icons, counted from the first, appear as achieved. It is set by hand and
   * not derived from the amounts.
   */
  reached: number;
  /**
   * The card's tilt: a negative value turns it counterclockwise, a positive one clockwise.
   */
  degrees: number;
  ground: ColorName;
}

/**
 * The names also serve as React keys, so they must differ.
 */
const SAMPLES: Sample[] = [
  {
    name: 'Emergency Fund',
    saved: '$500',
    target: '$3,000',
    reached: 1,
    degrees: -10.491,
    ground: 'dataBlue100',
  },
  {
    name: 'Vacation Savings',
    saved: '$750',
    target: '$1,000',
    reached: 4,
    degrees: 10.674,
    ground: 'dataGreen100',
  },
];

/**
 * The sample cards have fixed light colors, so their milestone icons stay light in dark mode, too.
 */
const PAPER = { colorScheme: 'light' } as const;

/**
 * The card is a fixed 156 by 156 square, so its texts don't grow with the system font size; larger
 * ones could overflow it. An icon is achieved if its index is below the count: with reached at 1
 * that is index 0 alone, with 4 it is indexes 0 to 3. The text and border colors are the fixed
 * variants, to match the light card in both color schemes.
 */
const SampleCard = ({ name, saved, target, reached, degrees, ground }: Sample) => (
  <Box
    width={156}
    height={156}
    mh={-0.5}
    p={1}
    justifyContent="space-between"
    b={8}
    borderColor="qz-color-border-alwaysLight"
    borderRadius="qz-dimension-border-radius-large"
    backgroundColor={ground}
    style={{ transform: [{ rotate: `${degrees}deg` }] }}
  >
    <Box>
      <Text.LabelSmall color="qz-color-text-alwaysDark" allowFontScaling={false}>
        {name}
      </Text.LabelSmall>
      <Text.HeadingSmall color="qz-color-text-alwaysDark" allowFontScaling={false}>
        {saved}
      </Text.HeadingSmall>
      <Text.CaptionRegular
        color="qz-color-text-alwaysDark"
        allowFontScaling={false}
      >{`saved of ${target}`}</Text.CaptionRegular>
    </Box>
    <Row justifyContent="space-between">
      {OPEN_SAVINGS_MILESTONE_ORDER.map((key, index) => (
        <MilestoneSvg key={key} milestoneKey={key} size={30} achieved={index < reached} />
      ))}
    </Row>
  </Box>
);

/**
 * The row of samples is decoration: it is hidden from screen readers, which would otherwise read
 * made-up balances as if they were the user's. Its overflow is clipped, so the tilted cards can't
 * stick out of the rounded panel. The negative side margins widen the panel and the list beyond
 * the layout's padding.
 */
export const BringOwnAccountExplainer = ({ onContinue, ...controls }: Props) => (
  <PrimaryLayout
    {...controls}
    paddingTitleTop={0}
    headerTitle={<BringOwnAccountProgressBar progress={10} />}
    footer={<FooterButton label="Get started" onPress={onContinue} />}
  >
    <Row
      mh={-2}
      pv={3}
      justifyContent="center"
      overflow="hidden"
      borderRadius="qz-dimension-border-radius-large"
      backgroundColor="qz-color-fill-accent"
      aria-hidden
    >
      <ThemeProvider theme={PAPER}>
        {SAMPLES.map((sample) => (
          <SampleCard key={sample.name} {...sample} />
        ))}
      </ThemeProvider>
    </Row>
    <ScreenTitle
      mt={3}
      title="We’ll use this account to track your goal progress."
      description="We’ll track the balance of this account as you make new savings deposits."
    />
    <Box mh={-2} mt={1}>
      <ContentRow icon="money" label="Choose a starting balance" />
      <ContentRow icon="piggyBank" label="Select a financial goal" />
      <ContentRow icon="showChart" label={wrapped('We keep your accounts up to date')} />
    </Box>
  </PrimaryLayout>
);

/**
 * Works like the first question: the answer stays here until "Continue" is pressed. The progress
 * bar's value is fixed for each step, 10 on the explainer and 50 here, so a step added between
 * them needs its own value.
 */
export function BringOwnAccountBalanceSelection({
  onContinue,
  ...controls
}: Props<['entire' | 'portion']>) {
  const [choice, setChoice] = useState<'entire' | 'portion'>();
  return (
    <PrimaryLayout
      {...controls}
      headerTitle={<BringOwnAccountProgressBar progress={50} />}
      title="How much of this balance do you want to count towards your goal?"
      footer={
        <FooterButton
          label="Continue"
          isDisabled={!choice}
          onPress={() => choice && onContinue(choice)}
        />
      }
    >
      <Box gap={2}>
        <ChoiceCard
          label={wrapped('Use my entire bank account balance')}
          description={wrapped('All the money in your account is for your goal.')}
          icon="piggyBank"
          spoken="Select entire bank account balance"
          selected={choice === 'entire'}
          onPress={() => setChoice('entire')}
        />
        <ChoiceCard
          label={wrapped('Only use a portion of my bank account balance')}
          description={wrapped(
            'Only a fraction of the money in your account is dedicated to your goal.',
            4,
          )}
          icon="pieChart"
          spoken="Select portion of bank account balance"
          selected={choice === 'portion'}
          onPress={() => setChoice('portion')}
        />
      </Box>
    </PrimaryLayout>
  );
}

/**
 * "Done" doesn't call onContinue itself. It opens a sheet and hands the callback on, so the
 * boolean comes from the sheet's buttons. Until one of them is pressed, this step remains open
 * behind the sheet.
 */
export const BringOwnAccountWaitlist = ({
  onContinue,
  ...controls
}: Props<[shouldCreateGoal: boolean]>) => (
  <PrimaryLayout
    {...controls}
    footer={
      <FooterButton
        label="Done"
        onPress={() =>
          void openModal(Route.AppModal_FinancialGoalsCreateVelmorSavingsAccountSheet, {
            onContinue,
          })
        }
      />
    }
  >
    <Outcome
      picture={<TrialPictogram />}
      pictureSize="large"
      title="You’re on the waitlist"
      description="Thanks for your interest. This feature isn’t available quite yet, but you’ll be the first to know when that changes."
    />
  </PrimaryLayout>
);
