import type { Owner } from './app.ts';
import { openPhone, type PhoneOptions } from './phone.ts';

/**
 * Opens a signed-in phone. Returns functions with which the tests of recurring charges control the
 * app.
 */
export async function openRecurring(test: Owner, options?: PhoneOptions) {
  const phone = await openPhone(test, options);
  const { press, follow, text } = phone;
  return {
    ...phone,
    /**
     * Opens the list of all charges. Waits for the list's `Sort by` text, because other pages have
     * rows with the same names.
     */
    openAll: async (): Promise<void> => {
      await follow('/dashboard/recurring?tab=list');
      await text(/^Sort by: /).waitFor();
    },
    /** Opens the menu of a charge, and presses options in it. */
    choose: (name: string, ...presses: string[]) => press(`More options for ${name}`, ...presses),
  };
}
