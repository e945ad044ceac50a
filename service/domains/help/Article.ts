/** Paragraphs, or a section that a link can point at. Articles hold no links: the app's frame refuses them. */
export type Passage = string | { id: string; heading: string; paragraphs: string[] };

export type Articles = Record<string, [title: string, ...body: Passage[]]>;
