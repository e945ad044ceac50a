/*
 * Tests the web variant with a fake page element and fake timers.
 */
import { announceForAccessibility } from './announceForAccessibility.web';

test('an announcement is removed from the page after the screen reader had time to speak it', () => {
  jest.useFakeTimers();
  const region = { style: {}, setAttribute: jest.fn(), isConnected: true, textContent: '' };
  Object.assign(globalThis, {
    document: { createElement: () => region, body: { append: jest.fn() } },
  });
  announceForAccessibility({ announcement: 'A mail was sent to ann@example.com' });
  jest.advanceTimersByTime(10_000);
  announceForAccessibility({ announcement: 'Saved' });
  jest.advanceTimersByTime(10_000);
  // At 20 s the first text's removal, due at 15.1 s, must have been cancelled. "Saved" appeared at
  // 10.1 s and stays until 25.1 s.
  expect(region.textContent).toBe('Saved');
  jest.advanceTimersByTime(10_000);
  expect(region.textContent).toBe('');
});
