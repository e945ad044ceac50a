/*
 * Tests the switch for automatic home values and the removal of accounts. The tests read the
 * parameters of the alerts that the app opened and call the buttons' handlers directly.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { RemoveAccount } from '~/components/accounts/RemoveAccount';
import { HomeValueToggle } from './details/HomeValueToggle';

const route = Route.AccountScreen_Edit;
/**
 * Takes the last entry, because an error can open another alert after the confirmation. If nothing
 * was opened yet, the result is undefined despite the cast.
 */
const alertOf = (opened: { params?: unknown }[]) => opened.at(-1)?.params as AlertParams;

test('turning off a property’s automatic value requires a confirmation', async () => {
  const onChange = jest.fn();
  const { opened } = await renderScreen(() => <HomeValueToggle value onChange={onChange} />, {
    route,
  });
  await userEvent.press(screen.getByRole('checkbox'));
  await waitFor(() => expect(opened).toHaveLength(1));
  // Opening the alert must not change the value yet.
  expect(onChange).not.toHaveBeenCalled();
  const [yes, back] = alertOf(opened).buttons ?? [];
  // "Go back" has no handler, so pressing it leaves the setting as it was.
  expect([yes?.text, back?.text, back?.onPress]).toEqual(['Yes, toggle off', 'Go back', undefined]);
  yes?.onPress?.();
  expect(onChange).toHaveBeenCalledWith(false);
});

test('the switch for automatic home values is hidden in a form that does not support them', async () => {
  await renderScreen(() => <HomeValueToggle />, { route });
  expect(screen.queryByRole('checkbox')).toBeNull();
});

// A manual account is deleted, while a linked one is disabled, so the texts and the mutation
// differ. The last column names the expected mutation, which is also the one that the test makes
// fail.
test.each([
  ['manual', 'credit', 'Remove Credit Card', 'Delete account?', 'DeleteManualAccount'],
  ['plaid', 'crypto', 'Remove Account', 'Hide transactions?', 'RequestDisableAccount'],
])(
  'for a %s account of the type %s, “%s” asks “%s”',
  async (source, customType, link, title, sent) => {
    const { opened, service } = await renderScreen(
      () => <RemoveAccount id="a" name="Old Card" customType={customType} source={source} />,
      { route, api: { [sent]: new Error('Not now') } },
    );
    await userEvent.press(screen.getByText(link));
    await waitFor(() => expect(alertOf(opened)?.title).toBe(title));
    await act(async () => {
      await alertOf(opened).buttons?.[0]?.onPress?.();
    });
    expect(service.requestsOf(sent)).toHaveLength(1);
    // The failed request opens a second alert, which is now the last one.
    await waitFor(() => expect(alertOf(opened).message).toBe('Not now'));
  },
);
