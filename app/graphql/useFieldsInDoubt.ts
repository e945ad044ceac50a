import { useState } from 'react';
import { isRefusal } from './isRefusal';

export interface FieldsInDoubt {
  has: (field: string) => boolean;
  /** Sends the values, and remembers their fields if nobody knows what became of them. */
  send: <Values extends object>(
    values: Values,
    change: (values: Values) => Promise<unknown>,
  ) => Promise<void>;
}

/**
 * For a form that sends only what differs from what is stored: after a lost answer it can't tell. Who
 * then goes back to the former value means a change.
 */
export function useFieldsInDoubt(): FieldsInDoubt {
  const [fields] = useState(() => new Set<string>());
  return {
    has: (field) => fields.has(field),
    send: async (values, change) => {
      const names = Object.keys(values);
      try {
        await change(values);
        for (const name of names) fields.delete(name);
      } catch (error) {
        if (!isRefusal(error)) for (const name of names) fields.add(name);
        throw error;
      }
    },
  };
}
