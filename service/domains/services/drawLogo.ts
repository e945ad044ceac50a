/*
 * Turns a slug into an SVG logo, or null for an unknown one. One merged map gives the name and
 * color, and the initials of the name are drawn in white on that color.
 */
import { INSTITUTIONS } from '../accounts/institutions.ts';
import { MERCHANTS } from './merchants.ts';
import { PROVIDERS } from './providers.ts';

/**
 * A later entry replaces an earlier one with the same key, so a provider or merchant wins over a
 * bank; the `bank-` keys still reach the bank.
 */
const MARKS = new Map<string, { name: string; color: string }>([
  ...INSTITUTIONS.map(({ id, shortName }) => [id, { name: shortName, color: '' }] as const),
  ...PROVIDERS.map((provider) => [provider.slug, provider] as const),
  ...MERCHANTS,
  ...INSTITUTIONS.map(
    ({ id, shortName }) => [`bank-${id}`, { name: shortName, color: '' }] as const,
  ),
]);

const BANK_COLORS = ['#1F4E79', '#2F6B4F', '#7A4A1E', '#5B3C9C', '#8A2F3B', '#3E5566'];

function initials(name: string): string {
  const words = name.replace(/^The /, '').split(/[\s-]+/);
  // “The Home Depot” becomes HD, and “Disney+” becomes D.
  const letters = words.length > 1 ? `${words[0]![0]}${words[1]![0]}` : name.slice(0, 1);
  return letters.toUpperCase().replace(/[^A-Z0-9]/g, '');
}

/** Draws a plain logo with the company’s initials, not its real logo. */
export function drawLogo(slug: string): string | null {
  const mark = MARKS.get(slug);
  if (!mark) return null;
  const color = mark.color || BANK_COLORS[mark.name.length % BANK_COLORS.length];
  const text = initials(mark.name);
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="128" height="128" viewBox="0 0 128 128">` +
    `<rect width="128" height="128" fill="${color}"/>` +
    `<text x="64" y="66" fill="#FFFFFF" font-family="Inter, Helvetica, Arial, sans-serif" ` +
    `font-size="${text.length > 1 ? 52 : 68}" font-weight="600" text-anchor="middle" ` +
    `dominant-baseline="central">${text}</text></svg>`
  );
}
