/*
 * Shows a page title of up to two lines, with the category of the subscription above it if there
 * is one.
 */
import { Box, Text } from '~/component-library';

interface Props {
  title: string | null | undefined;
  subscription?: { transactionCategory?: { label: string } | null } | null | undefined;
}

export function TitleHeading({ title, subscription }: Props) {
  // Only null and undefined hide the heading, and they hide the category too.
  if (title == null) return null;
  const category = subscription?.transactionCategory?.label;
  return (
    <Box ph={3} pt={2} gap={0.5}>
      {category ? (
        <Text.ParagraphRegular color="qz-color-text-subtle">{category}</Text.ParagraphRegular>
      ) : null}
      <Text.HeadingRegular accessibilityRole="header" numberOfLines={2}>
        {title}
      </Text.HeadingRegular>
    </Box>
  );
}
