/**
 * Simulates two browser tabs by loading the web module twice over one shared `localStorage`, then
 * checks that the tab overtaken by a sign-in stops writing.
 */
type Tab = typeof import('./otherTabs.web');

test('after a sign-in in a second browser tab, the first tab stores no more data', () => {
  const entries = new Map<string, string>();
  const localStorage = {
    getItem: (name: string) => entries.get(name) ?? null,
    setItem: (name: string, text: string) => entries.set(name, text),
  };
  Object.assign(globalThis, { localStorage, window: { addEventListener: () => {} } });
  const openTab = () => {
    // Without this reset, both calls would return one module with a single `signIn` variable.
    jest.resetModules();
    return jest.requireActual<Tab>('./otherTabs.web');
  };

  const [former, present] = [openTab(), openTab()];
  present.otherTabs.follow();
  former.otherTabs.follow();
  former.write('state', 'of the former user');
  expect([former, present].map((tab) => tab.isOvertaken())).toEqual([true, false]);
  // The one entry is the sign-in id from `present`, because `follow` and `write` both returned
  // early in `former`.
  expect([...entries.values()]).toHaveLength(1);
});
