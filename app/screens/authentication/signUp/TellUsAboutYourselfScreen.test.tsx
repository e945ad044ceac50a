import { fireEvent, screen } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { TellUsAboutYourselfScreen } from './TellUsAboutYourselfScreen';

jest.mock('~/api/getKnownAccountsForDevice', () => ({
  getKnownAccountsForDevice: async () => [],
}));

const onSubmit = jest.fn();

beforeEach(() => jest.clearAllMocks());

test.each([
  ['Ann', 'O’Neil', null],
  [' Anne-Marie ', ' Lee ', null],
  ['A', 'Lee', 'First name is invalid'],
  ['Ann', 'L33', 'Last name is invalid'],
  ['  ', 'Lee', 'First name is invalid'],
])('%p %p: %p', async (firstName, lastName, problem) => {
  await renderScreen(() => <TellUsAboutYourselfScreen onSubmit={onSubmit} />, {
    route: Route.Authentication_TellUsAboutYourself,
  });
  await fireEvent.changeText(screen.getByLabelText('First Name'), firstName);
  await fireEvent.changeText(screen.getByLabelText('Last Name'), lastName);
  expect(screen.queryByText(/invalid/)).toBeNull();
  await fireEvent.press(screen.getByLabelText('Continue'));
  if (problem) {
    expect(screen.getByText(problem)).toBeVisible();
    expect(onSubmit).not.toHaveBeenCalled();
  } else {
    expect(onSubmit).toHaveBeenCalledWith({
      firstName: firstName.trim(),
      lastName: lastName.trim().replace('’', "'"),
      existingAccountWarningDisplayed: false,
    });
  }
});
