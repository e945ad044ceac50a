import type { Owner } from './app.ts';
import { openPhone, type PhoneOptions } from './phone.ts';

/** A signed-in phone, and the ways through its recurring charges. */
export async function openRecurring(test: Owner, options?: PhoneOptions) {
  const phone = await openPhone(test, options);
  const { press, follow, text } = phone;
  return {
    ...phone,
    /** Other pages have rows of the same names. */
    openAll: async (): Promise<void> => {
      await follow('/dashboard/recurring?tab=list');
      await text(/^Sort by: /).waitFor();
    },
    /** In a charge's menu. */
    choose: (name: string, ...presses: string[]) => press(`More options for ${name}`, ...presses),
  };
}
