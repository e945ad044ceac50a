import { deepLinkActions } from './deepLinkActions';

/** A template that fixes a query value stands before the plain path that it refines. */
const byNarrowness = (a: string, b: string): number =>
  Number(b.includes('?')) - Number(a.includes('?')) || namedSegments(a) - namedSegments(b);

/** A fixed segment beats a named one that would take it for a value. */
const namedSegments = (template: string): number => template.split('/:').length;

export const deepLinkTemplates: readonly string[] = Object.keys(deepLinkActions).sort(byNarrowness);
