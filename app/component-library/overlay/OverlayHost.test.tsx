/*
 * Tests that overlays, which live in a store outside the React tree, survive changes to the hosts
 * that render them. The first test calls `showOverlay` directly, and the second goes through the
 * `Overlay` component.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { darkModeTheme } from '../theme/darkModeTheme';
import { ThemeProvider } from '../theme/ThemeProvider';
import { useTheme } from '../theme/useTheme';
import { Overlay } from './Overlay';
import { OverlayHost } from './OverlayHost';
import { showOverlay } from './showOverlay';

test('overlays that appeared above a modal stay visible in the same order when the modal closes', async () => {
  const App = ({ hasModal }: { hasModal: boolean }) => (
    <OverlayHost>
      <Text>Screen</Text>
      {hasModal && (
        <OverlayHost>
          <Text>Modal</Text>
        </OverlayHost>
      )}
    </OverlayHost>
  );
  const { rerender } = await render(<App hasModal />);
  // The inner host mounts its effect first but has the higher id, so `frontHost` picks it and both
  // overlays land in the modal.
  const one = await act(() => showOverlay(<Text testID="one">One</Text>));
  await act(() => showOverlay(<Text>Two</Text>));
  expect(screen.getByTestId('one').parent).toHaveTextContent('ModalOneTwo');

  // Unmounting the inner host hands its entries to the outer one. The handle still works, because
  // an entry keeps its id and its place in the list.
  await rerender(<App hasModal={false} />);
  await act(() => one.update(<Text>One more</Text>));
  expect(screen.toJSON()).toHaveTextContent('ScreenOne moreTwo');

  // The second call finds no entry with this id, so it must leave "Two" alone.
  await act(() => {
    one.remove();
    one.remove();
  });
  expect(screen.queryByText('One more')).toBeNull();
  expect(screen.getByText('Two')).toBeOnTheScreen();
});

test('an overlay has the theme of the component around it, and disappears together with it', async () => {
  // The host renders this outside the dark `ThemeProvider`, so "dark" appears only because
  // `Overlay` wraps its children in the theme again.
  const Scheme = () => <Text>{useTheme().colorScheme}</Text>;
  const App = ({ isOpen }: { isOpen: boolean }) => (
    <OverlayHost>
      <ThemeProvider theme={darkModeTheme}>
        {isOpen && (
          <Overlay>
            <Scheme />
          </Overlay>
        )}
      </ThemeProvider>
    </OverlayHost>
  );
  const { rerender } = await render(<App isOpen />);
  expect(screen.getByText('dark')).toBeOnTheScreen();
  await rerender(<App isOpen={false} />);
  expect(screen.queryByText('dark')).toBeNull();
});
