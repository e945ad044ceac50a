const ATOM = "[a-z0-9!#$%&'*+/=?^_`{|}~-]+";
const QUOTABLE = String.raw`[\x01-\x08\x0b\x0c\x0e-\x1f\x21\x23-\x5b\x5d-\x7f]`;
const ESCAPED = String.raw`\\[\x01-\x09\x0b\x0c\x0e-\x7f]`;
const LABEL = '[a-z0-9](?:[a-z0-9-]*[a-z0-9])?';
const OCTET = '(?:25[0-5]|2[0-4][0-9]|1[0-9]{2}|[0-9]{1,2})';
const LITERAL = String.raw`[\x01-\x08\x0b\x0c\x0e-\x1f\x21-\x5a\x53-\x7f]`;
// Matches only an escaped space or tab, because `LITERAL` already matches all other escaped
// characters. If both patterns matched the same text, checking many backslashes would take forever.
const ESCAPED_SPACE = String.raw`\\[\x09\x20]`;

const LOCAL_PART = String.raw`(?:${ATOM}(?:\.${ATOM})*|"(?:${QUOTABLE}|${ESCAPED})*")`;
const HOST = String.raw`(?:${LABEL}\.)+${LABEL}`;
const ADDRESS_LITERAL = String.raw`\[(?:(?:${OCTET}\.){3}${OCTET}|[a-z0-9-]*[a-z0-9]:(?:${LITERAL}|${ESCAPED_SPACE})+)\]`;

const EMAIL = new RegExp(`^${LOCAL_PART}@(?:${HOST}|${ADDRESS_LITERAL})$`, 'i');

export const validateEmail = (text: string): boolean => EMAIL.test(text);
