/**
 * A paragraph, or a section that the app can open directly by its `id`. The texts contain no links,
 * because the app does not open other pages from an article.
 */
export type Passage = string | { id: string; heading: string; paragraphs: string[] };

export type Articles = Record<string, [title: string, ...body: Passage[]]>;
