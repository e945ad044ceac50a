import type { LayoutProps } from '../styling/LayoutProps';

/**
 * The properties that arrange the scrolled content. They would cut off the content if they applied
 * to the frame around it.
 */
const CONTENT_PROPS = [
  'p',
  'ph',
  'pv',
  'pt',
  'pb',
  'pl',
  'pr',
  'gap',
  'rowGap',
  'columnGap',
  'flexDirection',
  'flexWrap',
  'alignItems',
  'alignContent',
  'justifyContent',
] as const satisfies readonly (keyof LayoutProps)[];

/** Divides the layout properties of a scrolling box between its frame and its content. */
export function splitScrollLayout<Props extends LayoutProps>(props: Props) {
  const frame: Props = { ...props };
  const content: LayoutProps = {};
  for (const name of CONTENT_PROPS) {
    if (props[name] == null) continue;
    Object.assign(content, { [name]: props[name] });
    delete frame[name];
  }
  return { frame, content };
}
