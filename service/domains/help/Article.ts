/**
 * A paragraph, or a section that links can point to. Articles contain no links themselves, because
 * the app does not open other pages from an article.
 */
export type Passage = string | { id: string; heading: string; paragraphs: string[] };

export type Articles = Record<string, [title: string, ...body: Passage[]]>;
