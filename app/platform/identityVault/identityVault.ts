import { createId } from '../outbox/createId';
import type { IdentityVault } from './types';

/**
 * Replaces each typed value with a random alias. The values never leave the device, and nobody can
 * turn an alias back into its value.
 */
export const identityVault: IdentityVault = {
  createCollector({ environment }) {
    const fields = new Map<string, () => string>();
    return {
      async tokenize() {
        const values = [...fields].map(([name, read]) => ({ name, value: read() }));
        if (values.length === 0 || values.some(({ value }) => value === '')) {
          return { status: 400, data: {} };
        }
        const aliases = values.map(({ name }) => [
          name,
          `tok_${environment}_${createId().replace(/[^a-z0-9]/gi, '')}`,
        ]);
        return { status: 200, data: Object.fromEntries(aliases) as Record<string, string> };
      },
      register(fieldName, read) {
        fields.set(fieldName, read);
        return () => fields.delete(fieldName);
      },
    };
  },
};
