/*
 * Walks through the deletion of an account with a mocked API, once without open issues and once
 * with a debt. The real navigator is rendered, so the tests also cover how its steps replace or
 * open each other.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { watchBackButton } from '~/testing/watchBackButton';
import { DeleteAppAccountNavigator } from './DeleteAppAccountNavigator';

/**
 * Presses the last match, because the same text may occur more than once in the rendered tree.
 */
const press = async (text: string) => fireEvent.press((await screen.findAllByText(text)).at(-1)!);

/**
 * The amount is in cents: 12_345 appears as $123.45.
 */
const open = (selfDeleteIssues: string[], amountOwedToVelmorMoney: number) =>
  renderScreen(DeleteAppAccountNavigator, {
    route: Route.AppModal_DeleteAppAccount,
    api: {
      DeleteAppAccountMain: { viewer: { selfDeleteIssues } },
      DeleteMyAccount: { viewer: { selfDeleteIssues, amountOwedToVelmorMoney } },
      ReadyToGo: { viewer: {} },
    },
  });

test('a user without debts can delete the account without going through a checklist', async () => {
  const pressBack = watchBackButton();
  const { opened } = await open([], 0);
  await screen.findByText(/You can delete your account now/);
  await press('Continue');
  await press('Delete My Account');
  await waitFor(() => expect(opened).toHaveLength(1));
  // Going back from the final screen must lead to the introduction, which shows that the final
  // screen took the checklist's place in the stack.
  await pressBack();
  await waitFor(() => expect(screen.queryByText('Delete My Account')).toBeNull());
  expect(screen.getByText(/You can delete your account now/)).toBeOnTheScreen();
});

test('a user with a debt sees its amount, and can’t delete the account yet', async () => {
  await open(['outstanding_balance'], 12_345);
  await screen.findByText('Pay off your outstanding balance.');
  await press('Continue');
  await screen.findByText('$123.45');
  // Opens the step for the balance, which gets its amount from the checklist through route
  // parameters.
  await press('Learn More');
  await screen.findByText('Settle Bill Negotiations');
  expect(screen.getByText('$123.45')).toBeOnTheScreen();
  expect(screen.queryByText('Delete My Account')).toBeNull();
});
