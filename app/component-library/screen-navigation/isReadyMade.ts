import { isValidElement, type ReactNode } from 'react';

/** What can be drawn as it is. A plain record is a configuration. */
export const isReadyMade = (content: unknown): content is ReactNode =>
  isValidElement(content) ||
  typeof content === 'string' ||
  typeof content === 'number' ||
  (typeof content === 'object' && content !== null && Symbol.iterator in content);
