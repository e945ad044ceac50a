/*
 * Renders one text with several kinds of tag, checks what the user reads, then presses each link
 * and checks which address reaches the mocked `openExternalLink`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '~/component-library';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { htmlToComponent } from './htmlToComponent';

jest.mock('~/navigation/helpers/openExternalLink');

test('a text with HTML tags appears without them, and its links can be opened', async () => {
  // The `<` in `2 < 3` must stay visible, because it doesn't open a tag.
  const text =
    'Save <b>$5</b> a month, as 2 < 3. See <a href="HTTPS://Help.example/a">how</a> or <a>www.example.com</a>';
  await render(
    <Text.ParagraphRegular testID="text">{htmlToComponent(text)}</Text.ParagraphRegular>,
  );
  expect(screen.getByTestId('text')).toHaveTextContent(
    'Save $5 a month, as 2 < 3. See how or www.example.com',
  );
  for (const [link, address] of [
    ['how', 'https://help.example/a'],
    ['www.example.com', 'http://www.example.com'],
  ] as const) {
    await fireEvent.press(screen.getByText(link));
    expect(openExternalLink).toHaveBeenLastCalledWith(address);
  }
});
