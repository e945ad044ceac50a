/** A tracked link leads on by redirects; the service behind it records the click as it passes. */
export async function followRedirects(url: string): Promise<string> {
  const response = await fetch(url, { method: 'GET' });
  return response.url || url;
}
