import { isValidElement, type ReactNode } from 'react';

/** Whether the content can be rendered as it is. A plain object is a configuration. */
export const isReadyMade = (content: unknown): content is ReactNode =>
  isValidElement(content) ||
  typeof content === 'string' ||
  typeof content === 'number' ||
  (typeof content === 'object' && content !== null && Symbol.iterator in content);
