import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { getShadowOffset } from './FooterShadow';
import {
  ScrollBoxWithFooter_Deprecated,
  type ScrollBoxWithFooterProps,
} from './ScrollBoxWithFooter_Deprecated';

const getScroll = () => {
  const scroll = screen.getByText('Content', { includeHiddenElements: true }).parent?.parent;
  if (!scroll) throw new Error('The content is not inside a scroll view');
  return scroll;
};

const nextFrame = () => act(() => new Promise((resolve) => requestAnimationFrame(resolve)));

async function measure(viewportHeight: number, contentHeight: number) {
  const scroll = getScroll();
  await fireEvent(scroll, 'layout', { nativeEvent: { layout: { height: viewportHeight } } });
  await fireEvent(scroll, 'contentSizeChange', 400, contentHeight);
  await nextFrame();
}

test('a page scrolls, and its footer gets a shadow, only if the content is too long to fit', async () => {
  const { rerender } = await render(<Form />);
  expect(StyleSheet.flatten(getScroll().props.style)).toMatchObject({ opacity: 0 });

  await measure(600, 600.3);
  expect(StyleSheet.flatten(getScroll().props.style).opacity).toBeUndefined();
  expect(getScroll().props.scrollEnabled).toBe(false);
  expect(screen.queryByTestId('footer-shadow')).toBeNull();

  await measure(600, 900);
  expect(getScroll().props.scrollEnabled).toBe(true);
  expect(screen.getByTestId('footer-shadow')).toBeOnTheScreen();

  await rerender(<Form disableShadow />);
  expect(getScroll().props.scrollEnabled).toBe(true);
  expect(screen.queryByTestId('footer-shadow')).toBeNull();
});

test.each<[ScrollBoxWithFooterProps, number, number]>([
  [{}, 0, 48],
  [{ removeBottomPadding: true }, 0, 48],
  [{ disablePadding: true }, 0, 24],
  [{ disablePadding: true, removeBottomPadding: true }, 0, 0],
  [{}, 24, 48],
  [{ disablePadding: true }, 48, 48],
])(
  'with the properties %j and a system bar of %d px, the footer has a bottom padding of %d px',
  async (props, bottom, expected) => {
    await render(
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom, left: 0 }}>
        <Form {...props} />
      </SafeAreaInsetsContext>,
    );
    const footer = screen.getByText('Save', { includeHiddenElements: true }).parent;
    expect(StyleSheet.flatten(footer?.props.style).paddingBottom ?? 0).toBe(expected);
  },
);

test.each([
  [1, 0],
  [2, 0],
  [3, 3],
  [4, 6],
])(
  'on a screen with the pixel ratio %d, the shadow of the footer moves down by %d px',
  (scale, expected) => {
    expect(getShadowOffset(scale)).toBe(expected);
  },
);

function Form(props: ScrollBoxWithFooterProps) {
  return (
    <ScrollBoxWithFooter_Deprecated {...props} footer={<Text>Save</Text>}>
      <Text>Content</Text>
    </ScrollBoxWithFooter_Deprecated>
  );
}
