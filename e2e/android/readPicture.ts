import { processColor, type ColorValue } from 'react-native';
import type { Element } from './readScreen.ts';

type Color = ColorValue | number | null | undefined;

interface Fiber {
  return: Fiber | null;
  elementType: string | { displayName?: string } | null;
}

/**
 * Color names. Each number is where the color's range ends on the color wheel, which goes from 0 to
 * 6.
 */
const HUES = [
  [0.4, 'red'],
  [1.2, 'orange'],
  [3, 'green'],
  [4.1, 'blue'],
  [5.5, 'purple'],
  [6, 'red'],
] as const;
const LEAST_CHROMA = 60;

function findHue(color: Color): string {
  const value = typeof color === 'number' ? color : processColor(color ?? undefined);
  if (typeof value !== 'number' || value >>> 24 === 0) return '';
  const [red, green, blue] = [16, 8, 0].map((shift) => (value >>> shift) & 255) as [
    number,
    number,
    number,
  ];
  const highest = Math.max(red, green, blue);
  const chroma = highest - Math.min(red, green, blue);
  if (chroma < LEAST_CHROMA) return '';
  const place =
    highest === red
      ? (6 + (green - blue) / chroma) % 6
      : highest === green
        ? 2 + (blue - red) / chroma
        : 4 + (red - green) / chroma;
  return HUES.find(([end]) => place <= end)![1];
}

const hues = new Map<Color, string>();

/**
 * Returns the name of a strong color, such as `red`. For grays and pale colors, returns an empty
 * text, because they carry no meaning.
 */
export function hueOf(color: Color): string {
  const hue = hues.get(color) ?? findHue(color);
  hues.set(color, hue);
  return hue;
}

/** Returns the name of an icon or a pictogram. Other drawings have no name. */
function nameOf(shape: Element): string | undefined {
  let fiber = shape.unstable_fiber as Fiber | null;
  while (fiber && fiber.elementType !== 'RNSVGSvgViewAndroid') {
    const { elementType } = fiber;
    if (elementType && typeof elementType === 'object' && elementType.displayName) {
      return elementType.displayName;
    }
    fiber = fiber.return;
  }
  return undefined;
}

const LEVELS = '▁▂▃▄▅▆▇█';
const STEPS = 12;
const FEWEST_POINTS = 6;

/** Returns a chart's line as text, such as `▂▂▃▃▃▃▄▄▄▅▅▇`. */
function sketchLine({ props }: Element, height: number): string {
  if (props.fill || !props.d) return '';
  const points = [...String(props.d).matchAll(/,(-?[\d.]+)(?=[A-Z]|$)/g)];
  if (points.length < FEWEST_POINTS) return '';
  return Array.from({ length: STEPS }, (_, step) => {
    const [, y] = points[Math.round((step * (points.length - 1)) / (STEPS - 1))]!;
    const level = Math.floor((1 - Number(y) / height) * LEVELS.length);
    return LEVELS[Math.min(Math.max(level, 0), LEVELS.length - 1)];
  }).join('');
}

/**
 * Matches the properties that describe a shape's geometry. The function `digest` ignores all other
 * properties, because they may contain random names.
 */
const GEOMETRY =
  /^(d|x|y|width|height|cx|cy|r|rx|ry|x1|y1|x2|y2|matrix|strokeDasharray|strokeDashoffset)$/;

function digest(shapes: Element[]): string {
  const text = JSON.stringify(
    shapes.map(({ props }) => Object.entries(props).filter(([name]) => GEOMETRY.test(name))),
  ).replaceAll(/-?\d+\.\d+(e-?\d+)?/g, (number) => String(Math.round(Number(number))));
  let hash = 0;
  for (let index = 0; index < text.length; index += 1) {
    hash = (hash * 31 + text.charCodeAt(index)) | 0;
  }
  return `#${(hash >>> 16).toString(16)}`;
}

const isElement = (child: Element | string): child is Element => typeof child !== 'string';

const shapesIn = (element: Element): Element[] =>
  element.children.filter(isElement).flatMap((child) => [child, ...shapesIn(child)]);

/**
 * Returns a drawing as text, such as `<ChevronRight>` for an icon, or `<▂▂▃▃▃▃▄▄▄▅▅▇ blue>` for a
 * chart.
 */
export function readDrawing(drawing: Element): string {
  const shapes = shapesIn(drawing);
  if (shapes.length === 0) return '';
  const inks = shapes.map(({ props }) => hueOf((props.stroke ?? props.fill)?.payload));
  const colors = [...new Set(inks.filter(Boolean))];
  const { vbHeight, bbHeight } = drawing.props;
  const lines = shapes.map((shape) => sketchLine(shape, vbHeight || bbHeight)).filter(Boolean);
  const texts = shapes.flatMap(({ props }) => props.content ?? []);
  const name = nameOf(shapes.findLast(({ type }) => type !== 'RNSVGGroup') ?? drawing);
  const sketch = [...texts, ...lines].join(' ') || digest(shapes);
  return `<${[name ?? sketch, ...(colors.length === 1 ? colors : [])].join(' ')}>`;
}
