import { screen } from '@testing-library/react-native/pure';
import { StyleSheet, type TextStyle } from 'react-native';
import { hueOf, readDrawing } from './readPicture.ts';

export type Element = typeof screen.container;

export interface Line {
  text: string;
  /** The element that reacts to a press. */
  control?: Element | undefined;
  /** The element that accepts text. */
  field?: Element | undefined;
}

const isControl = ({ props }: Element): boolean =>
  Boolean(props.onClick && props.onStartShouldSetResponder);

const isElement = (child: Element | string): child is Element => typeof child !== 'string';

const styleOf = ({ props }: Element): TextStyle => StyleSheet.flatten(props.style) ?? {};

const isModal = ({ props }: Element): boolean =>
  Boolean(props.accessibilityViewIsModal || props['aria-modal']);

const isSilent = ({ props }: Element): boolean =>
  props['aria-hidden'] ||
  props.accessibilityElementsHidden ||
  props.importantForAccessibility === 'no-hide-descendants';

const hasText = (element: Element): boolean =>
  element.type === 'Text' || element.children.some((child) => isElement(child) && hasText(child));

function textOf(element: Element): string {
  const text = element.children.map((child) => (isElement(child) ? textOf(child) : child)).join('');
  const hue = hueOf(styleOf(element).color);
  return hue && text.trim() ? `${text} (${hue})` : text;
}

/**
 * Describes how an element is rotated or mirrored. For a colored shape without content, such as a
 * chart's bar, adds the color and size.
 */
function describeLook(element: Element): string[] {
  const { transform, backgroundColor, width, height } = styleOf(element);
  const turns = Array.isArray(transform)
    ? transform.flatMap((change) =>
        Object.entries(change).flatMap(([name, value]) =>
          /^rotate|^scale[XY]/.test(name) && !/^(0deg|1)$/.test(String(value))
            ? [`${name} ${String(value)}`]
            : [],
        ),
      )
    : [];
  const hue = element.children.length === 0 ? hueOf(backgroundColor) : '';
  const size = [width, height].map((edge) => (typeof edge === 'number' ? Math.round(edge) : edge));
  return [...turns, ...(hue ? [`<${hue} ${size.filter((edge) => edge != null).join('×')}>`] : [])];
}

/** Returns an element's state and value, which its texts do not show. */
function describe(element: Element): string[] {
  const { type, props } = element;
  const { accessibilityState = {}, accessibilityValue, value = '', source } = props;
  const { text, now, max } = accessibilityValue ?? {};
  const address = [source].flat()[0];
  return [
    ...(text ? [text] : now == null ? [] : [max === 100 ? `${now}%` : String(now)]),
    ...(type === 'TextInput' ? [`[${value}]`] : []),
    ...(type === 'Image'
      ? [
          `<${String(address?.uri ?? address?.testUri)
            .split('/')
            .pop()}>`,
        ]
      : []),
    ...Object.keys(accessibilityState).filter((state) => accessibilityState[state] === true),
    ...(type === 'View' ? describeLook(element) : []),
  ];
}

/**
 * Reads the screen from top to bottom, including texts for screen readers. Each control becomes one
 * line.
 */
export function readScreen(): Line[] {
  function read(element: Element): Line[] {
    const { type, props, children } = element;
    const { display, opacity } = styleOf(element);
    // Skips hidden texts, such as those of the page behind an open drawer. Keeps icons, although
    // most are hidden from screen readers.
    if (display === 'none' || (isSilent(element) && hasText(element))) return [];
    if (opacity === 0 && !hasText(element)) return [];
    if (type === 'RNSVGSvgViewAndroid') return [{ text: readDrawing(element) }];
    const elements = children.filter(isElement);
    const modals = elements.filter(isModal);
    const inner: Line[] =
      type === 'Text'
        ? [{ text: textOf(element).replaceAll(/\s+/g, ' ').trim() }]
        : (modals.length > 0 ? modals : elements).flatMap(read);
    const label: string | undefined = props.accessibilityLabel;
    const own = describe(element);
    const join = (texts: string[]) =>
      [...new Set([...(label && !texts.includes(label) ? [`"${label}"`] : []), ...texts, ...own])]
        .join(' | ')
        .replaceAll(/\s+/g, ' ')
        .trim();
    // Joins the texts of an accessible element into one line, unless the element contains a
    // control. A control needs its own line.
    const isOne = props.accessible && !inner.some(({ control }) => control);
    if (isControl(element) || isOne) {
      const text = join(inner.flatMap((line) => line.text.split(' | ')));
      const field = inner.find((line) => line.field)?.field;
      return [{ text, field, control: isControl(element) ? element : undefined }];
    }
    const field = type === 'TextInput' && props.editable !== false ? element : undefined;
    return [{ text: join([]), field }, ...inner].filter(({ text }) => text);
  }
  return read(screen.container);
}
