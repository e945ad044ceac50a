/** Addresses in a text lose query and fragment, where sites put logins and tokens. */
export const withoutQueries = (text: string): string =>
  text.replace(/(https?:\/\/[^\s"?#]*)[?#][^\s"]*/g, '$1');
