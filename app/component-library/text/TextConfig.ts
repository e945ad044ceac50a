/*
 * Defines the standard text styles as a table and turns each row into a component when the module
 * loads. A row gives the name, size, line height, weight and optional extras, which `create`
 * passes on to `createTextStyle`.
 */
import { componentProperties, createTextStyle } from './createTextStyle';

/**
 * Used by the headings from 28 px up. The smaller ones keep the normal letter spacing.
 */
const HEADINGS = { letterSpacing: -1 };

/** The text styles by name, with their font size, line height and weight. */
export const TextConfig = {
  HeadingXXLarge: create('HeadingXXLarge', 48, 56, 'medium', HEADINGS),
  HeadingXLarge: create('HeadingXLarge', 36, 44, 'medium', HEADINGS),
  HeadingLarge: create('HeadingLarge', 32, 40, 'medium', HEADINGS),
  HeadingRegular: create('HeadingRegular', 28, 36, 'medium', HEADINGS),
  HeadingSmall: create('HeadingSmall', 24, 32, 'medium'),
  HeadingXSmall: create('HeadingXSmall', 20, 28, 'medium'),
  HeadingXXSmall: create('HeadingXXSmall', 18, 24, 'medium'),
  LabelLarge: create('LabelLarge', 18, 24, 'medium'),
  LabelRegular: create('LabelRegular', 16, 24, 'medium'),
  LabelSmall: create('LabelSmall', 14, 20, 'medium'),
  ParagraphXLarge: create('ParagraphXLarge', 18, 28, 'regular'),
  ParagraphLarge: create('ParagraphLarge', 16, 24, 'regular'),
  ParagraphRegular: create('ParagraphRegular', 14, 20, 'regular'),
  CaptionRegular: create('CaptionRegular', 12, 16, 'regular'),
  CaptionSmall: create('CaptionSmall', 10, 15, 'regular'),
  Tracked: create('Tracked', 12, 12, 'medium', { letterSpacing: 0.6, textTransform: 'uppercase' }),
};

/**
 * Follows from the keys of the table, so a new style is included without a change here.
 */
export type TextType = keyof typeof TextConfig;

/**
 * Must stay a function declaration: it is hoisted, so the table above can call it. A `const` would
 * not be initialized yet and would throw on loading. The name is used only for the component's
 * display name.
 */
function create(name: string, ...definition: Parameters<typeof componentProperties>) {
  return createTextStyle(name, componentProperties(...definition));
}
