import { isValidElement, type ReactNode } from 'react';

/**
 * Whether the content can be rendered as it is. This is not the case for an object with settings,
 * such as the `icon` of a button.
 */
export const isReadyMade = (content: unknown): content is ReactNode =>
  isValidElement(content) ||
  typeof content === 'string' ||
  typeof content === 'number' ||
  (typeof content === 'object' && content !== null && Symbol.iterator in content);
