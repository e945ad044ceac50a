/*
 * Asks the wizard's questions, one per screen. Steps with an input read their answer from the
 * property mortgage store and write changes straight back, so the callbacks to the next step carry
 * no data. `MortgageInquery` splits the path: with a mortgage, the start date, loan amount and
 * remaining balance come first, and without one the store is emptied. Both paths meet at
 * `HomeIntro`, which looks at the stored answers to decide whether a purchase date is still
 * needed. `HomeValueTrackingPrompt` then splits them again, into an address or a manual value.
 */
import { DateTime } from 'luxon';
import { Input } from '~/component-library';
import { readAmount } from '~/component-library/input/readAmount';
import {
  resetPropertyMortgageState,
  setAddress,
  setLoanAmount,
  setName,
  setPurchasePrice,
  setRemainingBalance,
  setStartDate,
  usePropertyMortgageStore,
} from '~/state/stores/propertyMortgage/usePropertyMortgageStore';
import { HomeAddVector, HomeHandVector, HomeQuestionVector } from '../pictures';
import { getPropertyMortgageFormProps } from './getPropertyMortgageFormProps';
import { PresentationScreen } from './PresentationScreen';

/**
 * What the date and amount layouts have in common. All of it except `label` and `onContinue` is
 * passed on to `PresentationScreen`.
 */
interface StepProps {
  headingText: string;
  paragraphText: string;
  label: string;
  onContinue: () => void;
}

/**
 * Serves both the mortgage's start date and the purchase date, which share the field `startDate`.
 * The save sends it as `startDate` for a mortgage and as `purchaseDate` for a home without one.
 */
function DateStep({ label, onContinue, ...words }: StepProps) {
  const startDate = usePropertyMortgageStore((state) => state.startDate);
  // The stored text has to be in the order month, day, year, because the save parses it as
  // `MM/dd/yyyy`. "03/04/2021" is the 4th of March.
  const formProps = getPropertyMortgageFormProps(startDate, setStartDate);
  return (
    <PresentationScreen
      {...words}
      primaryButtonText="Continue"
      primaryButtonAction={onContinue}
      disablePrimaryButton={!formProps.value}
    >
      <Input.DatePicker
        label={label}
        placeholder="MM/DD/YYYY"
        maxDate={DateTime.now().toJSDate()}
        initialPickerDate={DateTime.now().minus({ years: 1 }).toJSDate()}
        formProps={formProps}
      />
    </PresentationScreen>
  );
}

/**
 * Also used for the home value in the last steps. `isBusy` is part of `words` and reaches
 * `PresentationScreen` that way, so steps that send no request can leave it out.
 */
export function AmountStep({
  formProps,
  label,
  onContinue,
  ...words
}: StepProps & { formProps: ReturnType<typeof getPropertyMortgageFormProps>; isBusy?: boolean }) {
  // The button is disabled by the same `readAmount` check that the save uses. An amount that
  // cannot be read is therefore stopped here, before it would make the save throw.
  return (
    <PresentationScreen
      {...words}
      primaryButtonText="Continue"
      primaryButtonAction={onContinue}
      disablePrimaryButton={readAmount(formProps.value) === null}
    >
      <Input.Text.Currency label={label} placeholder="$000,000" formProps={formProps} />
    </PresentationScreen>
  );
}

export const MortgageInquery = (props: {
  navigateToHomeIntro: () => void;
  navigateToAddStartDate: () => void;
}) => (
  <PresentationScreen
    image={HomeQuestionVector}
    headingText="Do you have a mortgage for your property?"
    paragraphText="If you have a mortgage, you can add the mortgage and your property at the same time."
    primaryButtonText="Yes, I have a mortgage"
    primaryButtonAction={props.navigateToAddStartDate}
    secondaryButtonText="No, I don’t have a mortgage"
    secondaryButtonAction={() => {
      // Drops the answers from an earlier "Yes". A leftover loan amount would make the save treat
      // this home as one with a mortgage, and a leftover start date could make `HomeIntro` skip
      // the purchase date. It has to run before the navigation, since `HomeIntro` reads the store.
      resetPropertyMortgageState();
      props.navigateToHomeIntro();
    }}
  />
);

export const AddStartDate = (props: { navigateToAddLoanAmount: () => void }) => (
  <DateStep
    headingText="Add your mortgage start date"
    paragraphText="This is so we know how much you’ve already put towards paying off your house"
    label="Start Date"
    onContinue={props.navigateToAddLoanAmount}
  />
);

/**
 * This answer has a second role: a loan amount that is not null marks the home as having a
 * mortgage, both in `HomeIntro` and in `savePropertyMortgage`.
 */
export function AddLoanAmount(props: { navigateToAddRemainingBalance: () => void }) {
  const loanAmount = usePropertyMortgageStore((state) => state.loanAmount);
  return (
    <AmountStep
      formProps={getPropertyMortgageFormProps(loanAmount, setLoanAmount)}
      headingText="Add your original loan amount"
      paragraphText="This is how much your mortgage was for when you initially took it out"
      label="Loan Amount"
      onContinue={props.navigateToAddRemainingBalance}
    />
  );
}

export function AddRemainingBalance(props: { navigateToAddInterestRate: () => void }) {
  // `SelectMortgage` later shows this text as it was entered, to help the user recognize the
  // mortgage.
  const remainingBalance = usePropertyMortgageStore((state) => state.remainingBalance);
  return (
    <AmountStep
      formProps={getPropertyMortgageFormProps(remainingBalance, setRemainingBalance)}
      headingText="Add your remaining balance"
      paragraphText="This is how much you still have left on your total mortgage"
      label="Remaining Balance"
      onContinue={props.navigateToAddInterestRate}
    />
  );
}

/**
 * Both fields are checked because `startDate` alone is ambiguous. After `AddPurchaseDate`, a home
 * without a mortgage has a start date too, but its loan amount is null. If the user comes back
 * here, the date step still follows, with the earlier date filled in.
 */
export function HomeIntro(props: {
  navigateToAddPurchaseDate: () => void;
  navigateToAddPurchasePrice: () => void;
}) {
  // For a home with a mortgage, the wizard does not ask for the purchase date. It uses the
  // mortgage's start date instead.
  const hasDate = usePropertyMortgageStore(
    (state) => state.startDate !== null && state.loanAmount !== null,
  );
  return (
    <PresentationScreen
      image={HomeAddVector}
      headingText="Let's add your property!"
      paragraphText="After adding some basic information, you'll have the option to track your home value automatically"
      primaryButtonText="Continue"
      primaryButtonAction={
        hasDate ? props.navigateToAddPurchasePrice : props.navigateToAddPurchaseDate
      }
    />
  );
}

/**
 * Fills `startDate` on the path without a mortgage, where `AddStartDate` was not shown.
 */
export const AddPurchaseDate = (props: { navigateToAddPurchasePrice: () => void }) => (
  <DateStep
    headingText="Add your home purchase date"
    paragraphText="This will help give an accurate picture of how your home value has changed over time"
    label="Purchase Date"
    onContinue={props.navigateToAddPurchasePrice}
  />
);

export function AddPurchasePrice(props: { navigateToAddName: () => void }) {
  // What the user paid, as opposed to `currentPrice`. The save sends it as the original value of a
  // home without a mortgage, and as `assetValueCents` together with a mortgage.
  const purchasePrice = usePropertyMortgageStore((state) => state.purchasePrice);
  return (
    <AmountStep
      formProps={getPropertyMortgageFormProps(purchasePrice, setPurchasePrice)}
      headingText="Add your home purchase price"
      paragraphText="This is the price you paid for your home"
      label="Purchase Price"
      onContinue={props.navigateToAddName}
    />
  );
}

export function AddName(props: { navigateToHomeValueTrackingPrompt: () => void }) {
  const name = usePropertyMortgageStore((state) => state.name);
  const formProps = getPropertyMortgageFormProps(name, setName);
  // A name made only of spaces does not enable the button. The trimming is just for this check and
  // does not change the stored name.
  return (
    <PresentationScreen
      headingText="Add your home name"
      paragraphText="This is the name you want to use to identify you home in the app"
      primaryButtonText="Continue"
      primaryButtonAction={props.navigateToHomeValueTrackingPrompt}
      disablePrimaryButton={!formProps.value.trim()}
    >
      <Input.Text label="Home Name" placeholder="Enter name..." formProps={formProps} />
    </PresentationScreen>
  );
}

/**
 * The choice is not stored as a flag. The save turns on automatic updates for a new home exactly
 * when there is an address, so this step only has to lead to the address or remove it.
 */
export const HomeValueTrackingPrompt = (props: {
  navigateToAddAddress: () => void;
  navigateToAddHomeValue: () => void;
}) => (
  <PresentationScreen
    image={HomeHandVector}
    headingText="Track the value of your home automatically!"
    paragraphText="Turn on automatic home value tracking to get the most accurate view of your net worth and home value"
    primaryButtonText="Track Automatically"
    primaryButtonAction={props.navigateToAddAddress}
    secondaryButtonText="Enter Value Manually"
    secondaryButtonAction={() => {
      // Deletes any address that was entered earlier. With an address, the home's value would be
      // updated automatically, which would overwrite the manual value.
      setAddress(null);
      props.navigateToAddHomeValue();
    }}
  />
);
