/*
 * Checks that each new activity draws its first picture in the locked state `loading`, although
 * the store outlives the activity.
 */
import { render, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { createLazyAppComponent } from '~/startup/createLazyAppComponent';
import { setTouchIdStatus } from '~/state/slices/appState/setTouchIdStatus';
import { getStore } from '~/state/store/getStore';
import * as RootApp from './RootApp';

jest.mock('./AppProvider', () => ({
  AppProvider: ({ children }: { children: ReactNode }) => children,
}));

/**
 * Jest hoists `jest.mock` above this line and lets its factory use outside variables only if their
 * names start with `mock`.
 */
const mockDraw = jest.fn();
jest.mock('~/navigation/navigators/startup/StartupNavigator', () => ({
  StartupNavigator: () => mockDraw(),
}));

test('the app starts locked, even if Android recreates its activity while the code keeps running', async () => {
  const pictures: string[] = [];
  mockDraw.mockImplementation(() => {
    pictures.push(getStore().getState().appState.touchIdStatus);
    return null;
  });
  const Activity = createLazyAppComponent(async () => RootApp, { onRender: () => undefined });
  for (let activity = 1; activity <= 2; activity += 1) {
    pictures.length = 0;
    const { unmount } = await render(<Activity />);
    await waitFor(() => expect(pictures[0]).toBe('loading'));
    await unmount();
    // Unlocks the app, so the second activity would start with `none` if `beforeFirstRender` did
    // not run again.
    setTouchIdStatus('none');
  }
});
