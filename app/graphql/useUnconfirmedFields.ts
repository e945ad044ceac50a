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
 * Remembers the fields whose saving was never confirmed, for forms that send only changed values.
 * Such a form must also send an unconfirmed field if the user restores the old value, because the
 * service may have the new one.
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
