import { useState } from 'react';
import { isRefusal } from './isRefusal';

export interface UnconfirmedFields {
  has: (field: string) => boolean;
  /**
   * Sends the values. If it remains unknown whether they were saved, notes their fields as
   * unconfirmed.
   */
  send: <Values extends object>(
    values: Values,
    change: (values: Values) => Promise<unknown>,
  ) => Promise<void>;
}

/**
 * Remembers fields that may have been saved, although the request failed. A form must send these
 * fields again, even if the user has restored their old values.
 */
export function useUnconfirmedFields(): UnconfirmedFields {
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
