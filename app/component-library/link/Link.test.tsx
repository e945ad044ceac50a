import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { lightModeTheme } from '../theme/lightModeTheme';
import { Text } from '../text/Text';
import { Link } from './Link';
import { LinkInline } from './LinkInline';

const colorOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style).color;

test('a disabled link ignores presses and is still found by the screen reader', async () => {
  const onPress = jest.fn();
  await render(<Link label="Forgot password?" testID="it" isDisabled onPress={onPress} />);
  await userEvent.press(screen.getByTestId('it'));
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.getByTestId('it').props.accessible).toBe(true);
});

test('the link words of a text follow its press, the words around them do not', async () => {
  const { color } = lightModeTheme;
  await render(
    <LinkInline testID="it">
      I agree to the <Text.WithLinkInline>Terms</Text.WithLinkInline>
    </LinkInline>,
  );
  expect(colorOf('Terms')).toBe(color('qz-color-text-default'));
  await fireEvent(screen.getByTestId('it'), 'pressIn');
  expect(colorOf('Terms')).toBe(color('qz-component-link-text-primary-pressed'));
  expect(colorOf('I agree to the Terms')).toBe(color('qz-color-text-default'));
});
