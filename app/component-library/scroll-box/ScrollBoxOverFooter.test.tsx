import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ScrollBoxOverFooter } from './ScrollBoxOverFooter';

test('the footer has a shadow while it hides the end of the content', async () => {
  await render(
    <ScrollBoxOverFooter testID="content" footer={<Text>Continue</Text>}>
      <Text>Goals</Text>
    </ScrollBoxOverFooter>,
  );
  const content = screen.getByTestId('content');
  await fireEvent(content, 'contentSizeChange', 400, 900);
  await fireEvent(content, 'layout', { nativeEvent: { layout: { height: 600 } } });
  expect(screen.getByTestId('footer-shadow')).toBeOnTheScreen();
  await fireEvent(content, 'contentSizeChange', 400, 600.3);
  expect(screen.queryByTestId('footer-shadow')).toBeNull();
  expect(screen.getByText('Continue')).toBeOnTheScreen();
});
