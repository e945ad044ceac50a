/*
 * Renders links and checks two things a user notices: whether a disabled link stays reachable
 * without reacting, and which words change color during a press.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { lightModeTheme } from '../theme/lightModeTheme';
import { Text } from '../text/Text';
import { Link } from './Link';
import { LinkInline } from './LinkInline';

/**
 * Flattens the style first, because React Native also accepts nested arrays of styles, which have
 * no `color` of their own.
 */
const colorOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style).color;

test('a disabled link ignores presses, but screen readers still find it', async () => {
  const onPress = jest.fn();
  await render(<Link label="Forgot password?" testID="it" isDisabled onPress={onPress} />);
  await userEvent.press(screen.getByTestId('it'));
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.getByTestId('it').props.accessible).toBe(true);
});

test('only the link words of a text change their color when the text is pressed', async () => {
  const { color } = lightModeTheme;
  await render(
    <LinkInline testID="it">
      I agree to the <Text.WithLinkInline>Terms</Text.WithLinkInline>
    </LinkInline>,
  );
  expect(colorOf('Terms')).toBe(color('qz-color-text-default'));
  // Sends only the start of a press. A complete press would also release the link, and the pressed
  // color could be gone before the checks.
  await fireEvent(screen.getByTestId('it'), 'pressIn');
  expect(colorOf('Terms')).toBe(color('qz-component-link-text-primary-pressed'));
  expect(colorOf('I agree to the Terms')).toBe(color('qz-color-text-default'));
});
