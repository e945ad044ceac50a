const parse = (json: string | null): unknown => (json === null ? null : JSON.parse(json));

/** Reads the link with which a kit's page returns to the phone. */
export function readAnswer(url: string): { data: unknown; reports: unknown[] } {
  const answer = new URL(url).searchParams;
  const reports = parse(answer.get('reports'));
  return { data: parse(answer.get('data')), reports: Array.isArray(reports) ? reports : [] };
}
