const parse = (json: string | null): unknown => (json === null ? null : JSON.parse(json));

/** Reads the result that a page passes to the app in its return link. */
export function readAnswer(url: string): { data: unknown; reports: unknown[] } {
  const answer = new URL(url).searchParams;
  const reports = parse(answer.get('reports'));
  return { data: parse(answer.get('data')), reports: Array.isArray(reports) ? reports : [] };
}
