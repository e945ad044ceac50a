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

/** Returns only the spacing properties, such as `mt`, from all properties of an input. */
export function pickSpacing(props: SpacingProps): SpacingProps {
  const spacing: SpacingProps = {};
  for (const name of NAMES) if (props[name] !== undefined) spacing[name] = props[name];
  return spacing;
}
