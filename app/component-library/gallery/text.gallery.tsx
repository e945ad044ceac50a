/*
 * Shows the text styles and what can be changed about them: weight, face, color and inline
 * decoration. The list of styles is derived from `TextConfig`, so a style added there appears here
 * without an edit. The remaining entries are fixed samples.
 */
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { generateDecoratedText } from '../text/generateDecoratedText';
import { Text } from '../text/Text';
import { TextConfig, type TextType } from '../text/TextConfig';
import type { GalleryFamily } from './GalleryFamily';
import { toWords } from './toWords';

/**
 * `Object.entries` types its keys as plain strings. The cast restores the style names, and each
 * pair then holds a name and the component that renders it.
 */
const styles = Object.entries(TextConfig) as [TextType, (typeof TextConfig)[TextType]][];

/**
 * Each style prints its own name in words, so `LabelRegular` reads `Label Regular`. The amounts
 * are aligned at their right edge, where digits of unequal width would show as crooked columns.
 */
export const family: GalleryFamily = {
  title: 'Text',
  variants: {
    styles: (
      <Box gap={1}>
        {styles.map(([name, Style]) => (
          <Style key={name}>{toWords(name)}</Style>
        ))}
      </Box>
    ),
    'weights and faces': (
      <Box>
        <Text.ParagraphLarge>Regular</Text.ParagraphLarge>
        <Text.ParagraphLarge weight="medium">Medium</Text.ParagraphLarge>
        <Text.ParagraphLarge weight="demibold">Demibold</Text.ParagraphLarge>
        <Text.ParagraphLarge italic>Italic</Text.ParagraphLarge>
        <Text.ParagraphLarge titlecase>capitalised words</Text.ParagraphLarge>
      </Box>
    ),
    'figures of one width': (
      <Box alignItems="flex-end">
        <Text.LabelRegular>$1,111.11</Text.LabelRegular>
        <Text.LabelRegular>$4,218.00</Text.LabelRegular>
        <Text.LabelRegular color="qz-color-text-semantic-success">+$2,840.00</Text.LabelRegular>
      </Box>
    ),
    'display heading': <Text.FinEdHeadingXXLarge>Good to see you again.</Text.FinEdHeadingXXLarge>,
    decorated: (
      <Text.HeadingSmall>
        {generateDecoratedText(
          'Save {$120 a year, {weight: demibold, color: qz-color-text-brand}} on bills, ' +
            '{$14.99, {decoration: line-through}} {now, {decoration: underline, italic: true}}',
        )}
      </Text.HeadingSmall>
    ),
    'monospace and redacted': (
      <Row gap={2}>
        <Text.Monospace>0123 4567</Text.Monospace>
        <Text.Redacted>Account number</Text.Redacted>
      </Row>
    ),
  },
};
