/**
 * Removes the query and the fragment from each URL in a text, because sites put logins and tokens
 * there.
 */
export const withoutQueries = (text: string): string =>
  text.replace(/(https?:\/\/[^\s"?#]*)[?#][^\s"]*/g, '$1');
