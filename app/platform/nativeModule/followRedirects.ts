/**
 * Requests a tracked link and returns the address to which it redirects. The tracking service
 * counts this request as the user's click.
 */
export async function followRedirects(url: string): Promise<string> {
  const response = await fetch(url, { method: 'GET' });
  return response.url || url;
}
