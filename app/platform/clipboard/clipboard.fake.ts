/*
 * Holds the copied text in a variable, so tests can read it back.
 */
import { createFake } from '../testing/createFake';
import type { Clipboard } from './types';

export const clipboard = createFake<Clipboard>(() => {
  let held = '';
  return {
    getString: async () => held,
    setString: async (text) => {
      held = text;
    },
  };
});
