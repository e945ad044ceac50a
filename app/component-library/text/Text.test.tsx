import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { lightModeTheme } from '../theme/lightModeTheme';
import { setMaxFontSizeMultiplier } from './maxFontSizeMultiplier';
import { Text } from './Text';

const color = lightModeTheme.color('qz-color-text-default');

// The phone of the tests has the text size 2.
beforeEach(() => setMaxFontSizeMultiplier(1));

test.each<[string, () => ReactElement, object]>([
  [
    'a paragraph',
    () => <Text.ParagraphRegular>It</Text.ParagraphRegular>,
    { fontSize: 14, lineHeight: 20, fontFamily: 'ZUDO Text', fontWeight: '400', color },
  ],
  [
    'other weight and face',
    () => (
      <Text.ParagraphLarge weight="demibold" italic>
        It
      </Text.ParagraphLarge>
    ),
    { fontWeight: '600', fontStyle: 'italic' },
  ],
  [
    'size without line height',
    () => <Text.LabelSmall size={20}>It</Text.LabelSmall>,
    { fontSize: 20, lineHeight: 20 },
  ],
  ['heading', () => <Text.HeadingLarge>It</Text.HeadingLarge>, { letterSpacing: -1 }],
  [
    'heading without spacing',
    () => <Text.HeadingLarge letterSpacing={0}>It</Text.HeadingLarge>,
    { letterSpacing: 0 },
  ],
  [
    'tracked',
    () => <Text.Tracked>It</Text.Tracked>,
    { textTransform: 'uppercase', letterSpacing: 0.6 },
  ],
  ['words', () => <Text.Tracked titlecase>It</Text.Tracked>, { textTransform: 'capitalize' }],
  [
    'dimmed',
    () => <Text.CaptionRegular opacity="qz-utility-opacity-state-disabled">It</Text.CaptionRegular>,
    { opacity: 0.38 },
  ],
  [
    'both lines in the colour of the span',
    () => (
      <Text.Decoration color="gray800" underline strikethrough>
        It
      </Text.Decoration>
    ),
    { textDecorationLine: 'underline line-through', textDecorationColor: '#111111' },
  ],
  [
    'the display heading',
    () => <Text.FinEdHeadingXXLarge>It</Text.FinEdHeadingXXLarge>,
    { fontFamily: 'Dadezu Davidir', fontSize: 48, letterSpacing: -1.44, color },
  ],
])('%s', async (_, draw, expected) => {
  await render(draw());
  expect(StyleSheet.flatten(screen.getByText('It').props.style)).toMatchObject(expected);
});

test('nothing of a redacted text is left', async () => {
  await render(<Text.Redacted>Account 4021</Text.Redacted>);
  expect(screen.getByLabelText('Redacted')).toHaveTextContent('▬▬▬▬▬▬▬ ▬▬▬▬');
});

test('lines grow with their letters, up to the limit, and spans take both from their text', async () => {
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
  const sizesOf = (text: string | RegExp) => {
    const { props } = screen.getByText(text);
    const { fontSize, lineHeight } = StyleSheet.flatten(props.style);
    return [fontSize, lineHeight, props.allowFontScaling];
  };
  expect(sizesOf(/^It/)).toEqual([14 * 1.118, 20 * 1.118, false]);
  expect(sizesOf('grows')).toEqual([undefined, undefined, false]);
  expect(sizesOf('Further')).toEqual([21, 30, false]);
  expect(sizesOf('Fixed')).toEqual([14, 20, false]);
});
