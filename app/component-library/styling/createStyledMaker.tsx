import {
  type ComponentProps,
  createElement,
  type FC,
  type JSXElementConstructor,
  memo,
  type NamedExoticComponent,
} from 'react';
import type { StyleProp } from 'react-native';
import type { Theme } from '../theme/Theme';
import { useTheme } from '../theme/useTheme';
import type { StyleRecord } from './cssToStyle';
import { registerStyle } from './registerStyle';
import { StyleCache } from './StyleCache';
import { SHORTHAND_NAMES, type ShorthandProps, toShorthandStyle } from './toShorthandStyle';

// oxlint-disable-next-line typescript/no-explicit-any -- React's own types require it
type AnyComponent = JSXElementConstructor<any>;

interface NativeSetup {
  /** The properties that every created component has, unless a caller overrides them. */
  fixed?: object;
  useThemeProps?: () => object;
}

interface Config<Props> {
  displayName: string;
  /** The style of the scrolled content, for lists and scroll views. */
  contentContainerStyle?: (props: Props, theme: Theme) => StyleProp<StyleRecord>;
  /**
   * The properties that the dynamic style reads. If this list is set, the style is cached for each
   * combination of their values. The native component does not receive these properties.
   */
  styleProps?: readonly (keyof Props)[];
}

type StyleOnlyName = 'width' | 'height' | 'borderRadius' | 'borderColor';
/** The properties of the native component, without those that only the dynamic style uses. */
type NativeProps<Component extends AnyComponent> = Omit<ComponentProps<Component>, StyleOnlyName>;

export type StyledMaker<Native> = <Extra extends object = object>(
  staticStyle: StyleRecord | null | undefined,
  dynamicStyle:
    ((props: Native & Extra & ShorthandProps, theme: Theme) => StyleRecord) | null | undefined,
  config: Config<Native & Extra & ShorthandProps>,
) => NamedExoticComponent<Native & Extra & ShorthandProps>;

interface Slots {
  style?: unknown;
  contentContainerStyle?: unknown;
}

// The native component does not receive these properties, because only the dynamic style uses them.
const STYLE_ONLY = ['width', 'height', 'borderRadius', 'borderColor', ...SHORTHAND_NAMES];

function dropAbsent(style: StyleRecord): StyleRecord {
  return Object.fromEntries(Object.entries(style).filter(([, value]) => value != null));
}

const isPresent = (value: unknown) => value != null;

// Writes the value of a property as text for the cache key. Objects, such as transforms, become
// JSON.
const toKey = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));

/**
 * Returns a function that creates styled versions of a native component. Their style can depend on
 * the theme and on their properties.
 */
export function createStyledMaker<Component extends AnyComponent>(
  component: Component,
  { fixed, useThemeProps = () => ({}) }: NativeSetup = {},
): StyledMaker<NativeProps<Component>> {
  type Native = NativeProps<Component>;

  return <Extra extends object>(
    staticStyle: StyleRecord | null | undefined,
    dynamicStyle:
      ((props: Native & Extra & ShorthandProps, theme: Theme) => StyleRecord) | null | undefined,
    config: Config<Native & Extra & ShorthandProps>,
  ) => {
    type Props = Native & Extra & ShorthandProps;

    const base = staticStyle ? registerStyle(staticStyle) : undefined;
    const styleProps = config.styleProps as readonly string[] | undefined;
    const hidden = new Set([...STYLE_ONLY, ...(styleProps ?? [])]);
    const computed = new StyleCache<StyleRecord>();

    const compute = (props: Props, theme: Theme): StyleRecord => ({
      ...(dynamicStyle && dropAbsent(dynamicStyle(props, theme))),
      ...toShorthandStyle(props, theme),
    });

    const Styled: FC<Props> = (props) => {
      const theme = useTheme();
      const { style, contentContainerStyle, ...others } = props as Slots & Record<string, unknown>;
      const rest: Record<string, unknown> = {};
      let key = '';
      for (const name in others) {
        if (hidden.has(name)) key += `${name}:${toKey(others[name])};`;
        else rest[name] = others[name];
      }
      const dynamic = styleProps
        ? computed.get(theme, key, () => registerStyle(compute(props, theme)))
        : compute(props, theme);

      const themeProps = useThemeProps();
      const content = [
        config.contentContainerStyle?.(props, theme),
        (fixed as Slots | undefined)?.contentContainerStyle,
        (themeProps as Slots).contentContainerStyle,
        contentContainerStyle,
      ].filter(isPresent);

      return createElement(component as FC<Record<string, unknown>>, {
        ...fixed,
        ...themeProps,
        ...rest,
        style: [base, style, dynamic],
        ...(content.length > 0 && { contentContainerStyle: content }),
      });
    };
    Styled.displayName = config.displayName;
    return memo(Styled) as unknown as NamedExoticComponent<Props>;
  };
}
