/*
 * Checks the order of a footer's parts by giving each part its expected position as its text,
 * while the properties are passed in another order.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ScreenFooter } from './ScreenFooter';

test('the parts of a footer always have the same order, whatever the order of its properties', async () => {
  const onPress = jest.fn();
  await render(
    <ScreenFooter
      variant="alwaysLight"
      link={{ label: '7', onPress }}
      bottomButton={{ label: '6', onPress }}
      topButton={{ label: '5', onPress }}
      disclaimerType={{
        bottomText: { text: '8', alignment: 'center', inlineLinks: [null, { label: '9' }] },
        checkbox: { label: '4', onChange: onPress },
        topText: '3',
      }}
      chip={{ label: '2' }}
      slot={<Text>1</Text>}
    />,
  );
  // The null among the inline links must add no text, so 9 directly follows 8.
  expect(screen.root).toHaveTextContent('123456789');
});
