/*
 * Draws the parts that make up an inspector line, with a color for each role. The two components
 * read the indent from the context, so they must be rendered inside the provider of the level they
 * belong to.
 */
import type { ReactNode } from 'react';
import { type ColorName, Pressable, Text } from '~/component-library';
import { stringifyWithoutQuotes } from '~/models/inspector/stringify';
import { useIndent, withExpandCollapseIcon } from './InspectorContext';

/**
 * Missing text gives null, so callers can pass an absent key or separator without a check.
 */
export const renderText = (text: string | undefined, color: ColorName): ReactNode =>
  text ? <Text.Monospace color={color}>{text}</Text.Monospace> : null;

export const renderAssociatedKey = (key: string | undefined, isPressable: boolean) =>
  renderText(key, isPressable ? 'qz-color-text-semantic-info' : 'qz-color-text-subtle');

export const renderSeparator = (separator: string | undefined) =>
  renderText(separator, 'qz-color-text-placeholder');

export const MultilineStringLine = ({ line }: { line: string }) => (
  <Text.Monospace>
    {useIndent()}
    {renderText(stringifyWithoutQuotes(line), 'qz-color-text-data')}
  </Text.Monospace>
);

/**
 * The icon and its space replace the last two spaces of the indent, so the text lines up with the
 * items above it.
 */
export const ShowMoreItemsButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" onPress={onPress}>
    <Text.Monospace>
      {withExpandCollapseIcon(useIndent(), false)}
      {renderText(`(and ${text}…)`, 'qz-color-text-semantic-info')}
    </Text.Monospace>
  </Pressable>
);
