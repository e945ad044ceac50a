/*
 * Builds components from tagged templates of CSS text. On each render, the functions in the
 * template receive the properties and the theme, and the finished text is converted to a
 * registered style. That text is also the key of a map shared by all these components, so equal
 * CSS reuses one style object while its entry exists.
 */
import { type ComponentProps, createElement, type FC, type JSXElementConstructor } from 'react';
import { HostPressable } from '../pressable/HostPressable';
import { HostView } from '../primitives/HostView';
import { HostText } from '../text/HostText';
import type { Theme } from '../theme/Theme';
import { useTheme } from '../theme/useTheme';
import { cssToStyle, type StyleRecord } from './cssToStyle';
import { registerStyle } from './registerStyle';

// oxlint-disable-next-line typescript/no-explicit-any -- React's own types require it
type AnyComponent = JSXElementConstructor<any>;
type Piece = string | number | false | null | undefined;
type Interpolation<Props> = Piece | ((props: Props & { theme: Theme }) => Piece);

type Template<Base> = <Extra extends object = object>(
  texts: TemplateStringsArray,
  ...interpolations: Interpolation<Base & Extra>[]
) => FC<Base & Extra>;

type StyledFactory<Base> = Template<Base> & {
  /** Sets the name that developer tools show. */
  withConfig: (config: { displayName: string }) => Template<Base>;
};

const MAX_STYLES = 3000;
const styles = new Map<string, StyleRecord>();

function toStyle(text: string): StyleRecord {
  let style = styles.get(text);
  if (!style) {
    // Changing interpolated values can produce any number of texts, so the map is emptied once it
    // holds 3000. Styles that are still needed are then converted and registered again.
    if (styles.size >= MAX_STYLES) styles.clear();
    style = registerStyle(cssToStyle(text));
    styles.set(text, style);
  }
  return style;
}

/**
 * Skipping `false` allows `condition && 'text'` in a template. The number 0 is still written.
 */
const write = (piece: Piece) => (piece == null || piece === false ? '' : String(piece));

function createTemplate<Base>(Component: AnyComponent, displayName?: string): Template<Base> {
  return <Extra extends object>(
    texts: TemplateStringsArray,
    ...interpolations: Interpolation<Base & Extra>[]
  ) => {
    const StyledComponent: FC<Base & Extra> = (props) => {
      const theme = useTheme();
      // Without an initial value, `reduce` starts with `texts[0]` as `text` and with `index` 1. So
      // `interpolations[index - 1]` is the piece that belongs just before `next`.
      const css = texts.reduce((text, next, index) => {
        const piece = interpolations[index - 1];
        return (
          text + write(typeof piece === 'function' ? piece({ ...props, theme }) : piece) + next
        );
      });
      const own = (props as { style?: unknown }).style;
      // The caller's style comes last, so it overrides the template. Without one, the shared
      // object is passed directly and keeps its identity across renders with equal CSS.
      const style = own == null ? toStyle(css) : [toStyle(css), own];
      return createElement(Component as FC<object>, { ...props, style });
    };
    StyledComponent.displayName = displayName ?? 'Styled';
    return StyledComponent;
  };
}

function createFactory<Component extends AnyComponent>(
  component: Component,
): StyledFactory<ComponentProps<Component>> {
  return Object.assign(createTemplate<ComponentProps<Component>>(component), {
    withConfig: ({ displayName }: { displayName: string }) =>
      createTemplate<ComponentProps<Component>>(component, displayName),
  });
}

/**
 * Creates a component from a style in CSS syntax. The style may contain functions that read the
 * theme and the component's properties.
 */
export const styled = /* @__PURE__ */ Object.assign(
  <Component extends AnyComponent>(component: Component) => createFactory(component),
  {
    View: createFactory(HostView),
    Text: createFactory(HostText),
    Pressable: createFactory(HostPressable),
  },
);
