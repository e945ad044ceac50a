/*
 * Renders real components and checks the accessibility properties that arrive at the host views.
 * This covers the path from each component through the Android adaptation, so a component that
 * stops adapting its properties fails here.
 */
import { render, screen } from '@testing-library/react-native';
import { FieldMessage } from '../form/FieldMessage';
import { Box } from '../primitives/Box';
import { HostView } from '../primitives/HostView';
import { Row } from '../primitives/Row';
import { Spinner } from '../spinner/Spinner';
import { Text } from '../text/Text';

const message = {
  accessibilityLiveRegion: 'polite',
  children: <Text.ParagraphRegular>Wrong code</Text.ParagraphRegular>,
} as const;

// The last row sets only the role `alert`, and must end up with the same live region as the rows
// that set one explicitly.
test.each([
  ['a field', () => <FieldMessage message="Wrong code" />],
  ['a box', () => <Box mt={1} {...message} />],
  ['a row', () => <Row {...message} />],
  ['a plain view', () => <HostView {...message} />],
  ['an alert', () => <Box accessibilityRole="alert">{message.children}</Box>],
])('TalkBack speaks a message in %s when it appears', async (_, Shown) => {
  await render(<Shown />);
  // The live region is the view around the text, not the text itself.
  const region = screen.getByText('Wrong code').parent!;
  expect(region.props).toMatchObject({
    accessibilityLiveRegion: 'polite',
    collapsable: false,
  });
});

test('TalkBack speaks a text with the role `alert` when it appears', async () => {
  await render(
    <Text.ParagraphRegular accessibilityRole="alert">Card declined</Text.ParagraphRegular>,
  );
  expect(screen.getByText('Card declined').props.accessibilityLiveRegion).toBe('polite');
});

test('TalkBack does not say "busy" for a spinner that is hidden from screen readers', async () => {
  await render(<Spinner accessibilityRole="none" />);
  // `collapsable` is added only together with a live region, so its absence shows that the spinner
  // did not become one.
  expect(screen.root!.props.collapsable).toBeUndefined();
});
