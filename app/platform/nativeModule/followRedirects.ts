/**
 * Returns the final address of a tracked link. The tracking service records the click before it
 * redirects.
 */
export async function followRedirects(url: string): Promise<string> {
  const response = await fetch(url, { method: 'GET' });
  return response.url || url;
}
