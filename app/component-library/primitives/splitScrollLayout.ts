import type { LayoutProps } from '../styling/LayoutProps';

/**
 * The properties that apply to the scrolled content, not to the frame around it. For example,
 * padding on the frame would cut off the content.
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
