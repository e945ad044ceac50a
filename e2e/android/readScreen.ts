import { isHiddenFromAccessibility, screen } from '@testing-library/react-native/pure';

export type Element = typeof screen.container;

export interface Line {
  text: string;
  /** What takes a press there. */
  control?: Element | undefined;
}

const isControl = ({ props }: Element): boolean =>
  Boolean(props.onClick && props.onStartShouldSetResponder) && !props.accessibilityState?.disabled;

const textOf = ({ children }: Element): string =>
  children.map((child) => (typeof child === 'string' ? child : textOf(child))).join('');

/** What an element tells besides its texts. */
function describe({ type, props }: Element): string[] {
  const { accessibilityState = {}, accessibilityValue, value = '' } = props;
  return [
    ...(accessibilityValue?.text ? [accessibilityValue.text] : []),
    ...(type === 'TextInput' ? [`[${value}]`] : []),
    ...Object.keys(accessibilityState).filter((state) => accessibilityState[state] === true),
  ];
}

/** What stands on the screen or is read out, from top to bottom, with one line for each control. */
export function readScreen(): Line[] {
  const cache = new WeakMap<Element, boolean>();

  function read(element: Element): Line[] {
    if (isHiddenFromAccessibility(element, { cache })) return [];
    const { type, props, children } = element;
    const inner: Line[] =
      type === 'Text'
        ? [{ text: textOf(element).replaceAll(/\s+/g, ' ').trim() }]
        : children.flatMap((child) => (typeof child === 'string' ? [] : read(child)));
    const label: string | undefined = props.accessibilityLabel;
    const own = describe(element);
    const join = (texts: string[]) =>
      [...new Set([...(label && !texts.includes(label) ? [`"${label}"`] : []), ...texts, ...own])]
        .join(' | ')
        .replaceAll(/\s+/g, ' ')
        .trim();
    // A control inside another element keeps a line of its own.
    const isOne = props.accessible && !inner.some(({ control }) => control);
    if (isControl(element) || isOne) {
      const text = join(inner.map((line) => line.text));
      return [{ text, control: isControl(element) ? element : undefined }];
    }
    return [{ text: join([]) }, ...inner].filter(({ text }) => text);
  }
  return read(screen.container);
}
