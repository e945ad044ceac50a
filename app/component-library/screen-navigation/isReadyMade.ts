import { isValidElement, type ReactNode } from 'react';

/**
 * Whether the content can be rendered directly. An object with settings, such as
 * `{ icon, onPress }`, cannot.
 */
export const isReadyMade = (content: unknown): content is ReactNode =>
  isValidElement(content) ||
  typeof content === 'string' ||
  typeof content === 'number' ||
  (typeof content === 'object' && content !== null && Symbol.iterator in content);
