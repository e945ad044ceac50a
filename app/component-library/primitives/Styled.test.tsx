import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { styled } from '../styling/styled';
import { darkModeTheme } from '../theme/darkModeTheme';
import { setMaxFontSizeMultiplier } from '../text/maxFontSizeMultiplier';
import { ThemeProvider } from '../theme/ThemeProvider';
import { Styled } from './Styled';

const styleOf = (testID: string) => StyleSheet.flatten(screen.getByTestId(testID).props.style);

const Tag = Styled.View<{ wide?: boolean }>(
  { marginTop: 4, width: 10, opacity: 0.5 },
  ({ wide }, theme) => ({
    width: wide ? 80 : undefined,
    backgroundColor: theme.color('qz-color-fill-default'),
  }),
  { displayName: 'Tag' },
);

test('a component’s computed style overrides its `style` property, which overrides its fixed style', async () => {
  await render(
    <ThemeProvider theme={{ colorScheme: 'dark' }}>
      <Tag testID="plain" mt={0} style={{ opacity: 1, backgroundColor: 'red' }} />
      <Tag testID="wide" wide mt={2} b={1} />
    </ThemeProvider>,
  );
  expect(styleOf('plain')).toEqual({
    marginTop: 4,
    width: 10,
    opacity: 1,
    backgroundColor: darkModeTheme.color('qz-color-fill-default'),
  });
  expect(styleOf('wide')).toMatchObject({
    marginTop: 16,
    width: 80,
    borderWidth: 1,
    borderColor: '#E9E9E9',
  });
});

test('scroll indicators are white in the dark color scheme', async () => {
  const List = Styled.ScrollView(null, null, { displayName: 'List' });
  await render(
    <ThemeProvider theme={{ colorScheme: 'dark' }}>
      <List testID="list" scrollEventThrottle={100} />
    </ThemeProvider>,
  );
  expect(screen.getByTestId('list').props).toMatchObject({
    indicatorStyle: 'white',
    scrollIndicatorInsets: { right: 1 },
    scrollEventThrottle: 100,
  });
});

test('`styled` converts declarations in CSS syntax to a native style', async () => {
  setMaxFontSizeMultiplier(1);
  const Note = styled.Text.withConfig({ displayName: 'Note' })<{ strong?: boolean }>`
    padding: 8px 12px;
    margin: -8px 0;
    font-weight: 500;
    line-height: 1.5px;
    text-decoration: underline line-through ${({ theme }) => theme.color('gray800')};
    color: rgba(0, 0, 0, 0.4);
    ${({ strong }) => strong && 'color: black;'}
  `;
  await render(
    <>
      <Note testID="note" style={{ fontSize: 20 }} />
      <Note testID="strong" strong />
    </>,
  );
  expect(styleOf('note')).toEqual({
    paddingTop: 8,
    paddingRight: 12,
    paddingBottom: 8,
    paddingLeft: 12,
    marginTop: -8,
    marginRight: 0,
    marginBottom: -8,
    marginLeft: 0,
    fontWeight: '500',
    lineHeight: 1.5,
    textDecorationLine: 'underline line-through',
    textDecorationColor: '#111111',
    color: 'rgba(0, 0, 0, 0.4)',
    fontSize: 20,
  });
  expect(styleOf('strong')).toMatchObject({ color: 'black' });
});
