/*
 * Collects a manually entered transaction in a form and sends it as a mutation. The query supplies
 * the category and account options, and a loader takes the place of the form until a viewer
 * arrives. On submit, the form values and the separately held `sign` are combined into one input
 * for `add`, which closes the screen and shows a toast on success. If the reply says that the
 * entry was saved before, `add` may first ask the user whether to add it again.
 */
import { DateTime } from 'luxon';
import { useRef, useState } from 'react';
import {
  ButtonToggle,
  Input,
  InstitutionLogo,
  ScreenLoader,
  Toast,
  useForm,
} from '~/component-library';
import { toCategoryOption } from '~/components/categories/toCategoryOption';
import { FormPage } from '~/components/formPage/FormPage';
import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import { useTitledHeader } from '~/components/header/useTitledHeader';
import { handleMutationError } from '~/graphql/handleMutationError';
import type { AddManualTransactionInput } from '~/graphql/schema.generated';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import type { Try } from '~/graphql/withRequestKey';
import { getInstitutionNameAndNumber } from '~/models/accounts/getInstitutionNameAndNumber';
import { TRANSACTION_CUSTOM_NAME_MAX_LENGTH } from '~/models/transactions/TRANSACTION_CUSTOM_NAME_MAX_LENGTH';
import {
  addManualTransaction,
  isAdditionUnanswered,
} from '~/mutations/transactions/addManualTransaction';
import { showAlert } from '~/navigation/helpers/showAlert';
import { stableDigest } from '~/utilities/digest/stableDigest';
import { AMOUNT_MAXIMUM } from '../isAmountGreaterThanMax';
import { TransactionAddScreenCategoryDocument } from './TransactionAddScreen.generated';

interface Props {
  onRequestClose: () => void;
  setNavigationOptions: SetNavigationOptions;
}

/** Each value is the sign of the amount. Spending is positive. */
const DIRECTIONS = [
  { value: 1, label: 'Money out' },
  { value: -1, label: 'Money in' },
];

const NAME_REQUIRED = 'Name is required';

export function TransactionAddScreen({ onRequestClose, setNavigationOptions }: Props) {
  useTitledHeader(setNavigationOptions, 'Add Transaction');
  const [{ data }] = useQuery({ query: TransactionAddScreenCategoryDocument, isEssential: true });
  const viewer = data?.viewer;
  const [sign, setSign] = useState(1);
  // Fixed when the screen mounts, so that the initial date and the latest allowed date stay equal
  // even if the screen is open past midnight.
  const [today] = useState(() => DateTime.now().toISODate());

  const categories = (viewer?.transactionCategories ?? []).map(toCategoryOption);
  const accounts = useMemoizedNodesFromConnection(viewer?.accounts).map(
    ({ id, name, number, institution }) => ({
      value: id,
      label: name,
      description: getInstitutionNameAndNumber(institution?.name, number),
      icon: <InstitutionLogo institution={institution} accessibilityLabel="" />,
    }),
  );
  // The account field needs both the cohort and at least one account to choose from. The form
  // registers `account` in either case, so the submitted input has the same shape with and without
  // the field.
  const canChooseAccount =
    viewer?.accountSelectionCohort?.slug === 'manual-transaction-account-selection_on' &&
    accounts.length > 0;

  // Digests of inputs that this screen first sent while no earlier attempt was unanswered. Being a
  // ref of this screen, the set starts empty each time the screen is mounted.
  const ownTries = useRef(new Set<string>());
  const lastTry = useRef<Try>(undefined);
  async function add(input: AddManualTransactionInput): Promise<void> {
    const request = stableDigest(input);
    // Asked before sending, so that the answer is about earlier attempts and not about the one
    // that starts below. An input with an unanswered attempt is not recorded here, so a repeat
    // reply to it opens the alert, unless this screen had recorded the input already.
    if (!isAdditionUnanswered(input)) ownTries.current.add(request);
    try {
      const { data } = await addManualTransaction(input, lastTry);
      if (!data) return;
      // An earlier attempt saved the same transaction, but the app did not receive the response.
      // Asks the user what to do, because this may be a second purchase.
      if (data.addManualTransaction?.isRepeat && !ownTries.current.has(request)) {
        // Leaves before the close and the toast below, so that neither happens until the user has
        // picked a button.
        return void showAlert({
          title: 'Already added',
          message: `Your earlier entry of ${input.name} was saved. Nothing more was added.`,
          buttons: [
            { text: 'Done', variant: 'primary', shouldWait: false, onPress: onRequestClose },
            {
              text: 'Add Another',
              variant: 'secondary',
              shouldWait: false,
              // Runs all of `add` again with the same input. Once the input no longer counts as
              // unanswered, its digest is recorded, and a repeat reply does not open this alert a
              // second time.
              onPress: () => add(input),
            },
          ],
        });
      }
    } catch (error) {
      // Keeps the screen open with the entered values for another try. The same input gives the
      // same digest, so if the first try was recorded, a repeat reply to the second one counts as
      // success.
      return handleMutationError(error, {
        alertTitle: 'Unable to add transaction',
        alertMessage: 'We couldn’t add your transaction. Please try again.',
      });
    }
    // Also reached if the reply is a repeat of a try recorded by this screen, because the user
    // meant that entry only once.
    onRequestClose();
    Toast.show({ variant: 'success', description: `Successfully added ${input.name}` });
  }

  const { formProps, handleSubmit, isSubmitting } = useForm({
    inputs: {
      name: Input.Text.config({
        required: NAME_REQUIRED,
        maxLength: TRANSACTION_CUSTOM_NAME_MAX_LENGTH,
        // A name of spaces trims to an empty string and gets the same message as a missing name.
        extraValidate: (name) => !name.trim() && NAME_REQUIRED,
      }),
      amount: Input.Text.Currency.config({
        required: 'Amount is required',
        maximum: AMOUNT_MAXIMUM,
        validateOnChange: false,
        // The direction comes from `sign` alone, so the typed amount has to be positive.
        extraValidate: (cents) => cents <= 0 && 'Amount must be more than $0',
      }),
      date: Input.Date.config({
        required: 'Date is required',
        initialValue: today,
        maxDate: today,
      }),
      category: Input.Select.config({ options: categories, showSelectedIcon: true }),
      account: Input.Select.config({ options: accounts }),
      note: Input.Text.config({ maxLength: 2000 }),
    },
    // With "Money in" selected, 1250 cents become -1 * 1250 = -1250. The date is cut to its first
    // ten characters, the length of an ISO calendar date, which drops a time part if there is one.
    onSubmit: ({ name, amount, date, category, account, note }) =>
      add({
        name: name.trim(),
        amount: sign * (amount ?? 0),
        date: date.slice(0, 10),
        transactionCategoryNodeId: category,
        accountNodeId: account,
        note,
      }),
  });

  // Has to stay below the hooks, because React needs the same hooks to run in each render.
  if (!viewer) return <ScreenLoader loading />;
  return (
    <FormPage
      action={{
        label: 'Add Transaction',
        isLoading: isSubmitting,
        onPress: () => void handleSubmit(),
      }}
    >
      <ButtonToggle options={DIRECTIONS} selectedOption={sign} onPress={setSign} />
      <Input.Text formProps={formProps.name} label="Name" />
      <Input.Text.Currency formProps={formProps.amount} label="Amount" />
      <Input.Date formProps={formProps.date} label="Date" />
      <Input.Select formProps={formProps.category} label="Category" title="Category" />
      {canChooseAccount && (
        <Input.Select formProps={formProps.account} label="Account" title="Account" />
      )}
      <Input.Text formProps={formProps.note} label="Note" />
    </FormPage>
  );
}
