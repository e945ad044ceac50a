/*
 * Checks when `CardField` gives the card number its own line. The limit is 350 dp times the text
 * scale: at 1.3 it is 455, so a width of 360 wraps.
 */
import { render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';
import { CardField } from './CardField';

test.each([
  [360, 1, 'nowrap'],
  [360, 1.3, 'wrap'],
  [320, 1, 'wrap'],
  [412, 1.1, 'nowrap'],
])(
  'on a phone %d dp wide with text scale %d, the inputs for a payment card have flexWrap "%s"',
  async (...given) => {
    const [width, fontScale, flexWrap] = given;
    Dimensions.set({ window: { width, height: 740, scale: 2, fontScale } });
    await render(<CardField onCardChange={jest.fn()} />);
    expect(StyleSheet.flatten(screen.root?.props.style).flexWrap).toBe(flexWrap);
  },
);
