/*
 * Renders Markdown as components, parsing it again only when `content` or `inline` changes.
 */
import { useMemo } from 'react';
import { parseMarkdownContent } from './parseMarkdownContent';

export const MarkdownContent = ({
  content,
  inline = false,
}: {
  content: string;
  inline?: boolean;
}) => useMemo(() => parseMarkdownContent(content, inline), [content, inline]);
