import type { SpacingProps } from '../styling/LayoutProps';

const NAMES = [
  'm',
  'mh',
  'mv',
  'mt',
  'mb',
  'ml',
  'mr',
  'p',
  'ph',
  'pv',
  'pt',
  'pb',
  'pl',
  'pr',
] as const satisfies readonly (keyof SpacingProps)[];

/** Inputs give everything that they don't know to their frame, which takes only the spacing. */
export function pickSpacing(props: SpacingProps): SpacingProps {
  const spacing: SpacingProps = {};
  for (const name of NAMES) if (props[name] !== undefined) spacing[name] = props[name];
  return spacing;
}
