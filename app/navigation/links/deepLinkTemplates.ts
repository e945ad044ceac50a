import { deepLinkActions } from './deepLinkActions';

/**
 * Sorts specific templates first, so that they match before general ones. A template with a query
 * value is more specific than its plain path.
 */
const byNarrowness = (a: string, b: string): number =>
  Number(b.includes('?')) - Number(a.includes('?')) || countParameters(a) - countParameters(b);

/**
 * Returns a number that increases with each parameter in a template's path. A template with fewer
 * parameters is more specific, because a parameter matches any text.
 */
const countParameters = (template: string): number => template.split('/:').length;

export const deepLinkTemplates: readonly string[] = Object.keys(deepLinkActions).sort(byNarrowness);
