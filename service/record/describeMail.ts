import type { Mail } from '../service.ts';

/** Describes an email without the secrets in its links. */
export const describeMail = ({ to, subject, text }: Mail): string =>
  `${to} gets "${subject}": ${text.replace(/[\w.%-]{40,}/g, '…')}`;
