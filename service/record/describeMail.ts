import type { Mail } from '../service.ts';

/** Without the secrets of its links. */
export const describeMail = ({ to, subject, text }: Mail): string =>
  `${to} gets "${subject}": ${text.replace(/[\w.%-]{40,}/g, '…')}`;
