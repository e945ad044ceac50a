/*
 * Checks the styles that reach the rendered text. A table covers the single text styles, and
 * separate tests cover redacted text and the scaling with the system's text size. The maximum
 * multiplier is shared by all texts, so it is set again before each test and a change in one test
 * does not reach the next.
 */
import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { lightModeTheme } from '../theme/lightModeTheme';
import { setMaxFontSizeMultiplier } from './maxFontSizeMultiplier';
import { Text } from './Text';

/**
 * The default text color, which the table expects where a text sets no color of its own.
 */
const color = lightModeTheme.color('qz-color-text-default');

// Prevents the enlargement of texts, because the tests run with a system text scale of 2.
beforeEach(() => setMaxFontSizeMultiplier(1));

// Each row has a title, a function that draws a text reading `It`, and the part of the style that
// matters for the row.
test.each<[string, () => ReactElement, object]>([
  [
    'a paragraph has its own size, line height, font, weight and color',
    () => <Text.ParagraphRegular>It</Text.ParagraphRegular>,
    { fontSize: 14, lineHeight: 20, fontFamily: 'ZUDO Text', fontWeight: '400', color },
  ],
  [
    'a text can be bolder and italic',
    () => (
      <Text.ParagraphLarge weight="demibold" italic>
        It
      </Text.ParagraphLarge>
    ),
    { fontWeight: '600', fontStyle: 'italic' },
  ],
  [
    'a changed font size does not change the line height',
    () => <Text.LabelSmall size={20}>It</Text.LabelSmall>,
    { fontSize: 20, lineHeight: 20 },
  ],
  [
    'the letters of a large heading are closer together',
    () => <Text.HeadingLarge>It</Text.HeadingLarge>,
    { letterSpacing: -1 },
  ],
  [
    'a heading can have a normal letter spacing',
    () => <Text.HeadingLarge letterSpacing={0}>It</Text.HeadingLarge>,
    { letterSpacing: 0 },
  ],
  [
    'tracked text is in capital letters that are further apart',
    () => <Text.Tracked>It</Text.Tracked>,
    { textTransform: 'uppercase', letterSpacing: 0.6 },
  ],
  [
    'tracked text can capitalize only the first letter of each word',
    () => <Text.Tracked titlecase>It</Text.Tracked>,
    { textTransform: 'capitalize' },
  ],
  [
    'a text can have an opacity token',
    () => <Text.CaptionRegular opacity="qz-utility-opacity-state-disabled">It</Text.CaptionRegular>,
    { opacity: 0.38 },
  ],
  [
    'an underlined and struck-through part has both lines in its own color',
    () => (
      <Text.Decoration color="gray800" underline strikethrough>
        It
      </Text.Decoration>
    ),
    { textDecorationLine: 'underline line-through', textDecorationColor: '#111111' },
  ],
  [
    'the display heading has its own font',
    () => <Text.FinEdHeadingXXLarge>It</Text.FinEdHeadingXXLarge>,
    { fontFamily: 'Dadezu Davidir', fontSize: 48, letterSpacing: -1.44, color },
  ],
])('text styles: %s', async (_, draw, expected) => {
  await render(draw());
  // Flattening merges nested styles, with later values winning. `toMatchObject` compares only the
  // listed properties, so a row need not repeat the whole style.
  expect(StyleSheet.flatten(screen.getByText('It').props.style)).toMatchObject(expected);
});

test('a redacted text contains only strokes', async () => {
  await render(<Text.Redacted>Account 4021</Text.Redacted>);
  // The text is found by its label, because its words are not rendered. `Account` becomes seven
  // strokes and `4021` four, and the space between them stays.
  expect(screen.getByLabelText('Redacted')).toHaveTextContent('▬▬▬▬▬▬▬ ▬▬▬▬');
});

test('text and its line height grow with the system’s text size, up to a maximum', async () => {
  // Replaces the maximum of 1 from `beforeEach`, so that the system's scale of 2 is cut to 1.118.
  setMaxFontSizeMultiplier(1.118);
  await render(
    <>
      <Text.ParagraphRegular>
        It <Text.Decoration weight="medium">grows</Text.Decoration>
      </Text.ParagraphRegular>
      <Text.ParagraphRegular maxFontSizeMultiplier={1.5}>Further</Text.ParagraphRegular>
      <Text.ParagraphRegular allowFontScaling={false}>Fixed</Text.ParagraphRegular>
    </>,
  );
  // Returns the font size, the line height and whether the platform may still scale the text. The
  // last must be false, or the text would be enlarged twice.
  const sizesOf = (text: string | RegExp) => {
    const { props } = screen.getByText(text);
    const { fontSize, lineHeight } = StyleSheet.flatten(props.style);
    return [fontSize, lineHeight, props.allowFontScaling];
  };
  // Matches only the start, because the paragraph's text goes on after `It`.
  expect(sizesOf(/^It/)).toEqual([14 * 1.118, 20 * 1.118, false]);
  // The nested part has no size of its own and takes the enlarged one from the paragraph, so it is
  // not scaled a second time.
  expect(sizesOf('grows')).toEqual([undefined, undefined, false]);
  // The text's own maximum of 1.5 replaces the shared one: 14 * 1.5 = 21 and 20 * 1.5 = 30.
  expect(sizesOf('Further')).toEqual([21, 30, false]);
  expect(sizesOf('Fixed')).toEqual([14, 20, false]);
});
