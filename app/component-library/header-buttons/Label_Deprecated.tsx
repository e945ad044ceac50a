/*
 * Renders a line of text in a chosen style, optionally with an icon before or after it. The text
 * is built first and returned alone if there is no icon; otherwise a row places both.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/ICONS';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { TextConfig } from '../text/TextConfig';

interface Props extends ComponentProps<typeof TextConfig.LabelRegular> {
  wrapper?:
    | 'LabelRegular'
    | 'LabelSmall'
    | 'Tracked'
    | 'ParagraphRegular'
    | 'ParagraphLarge'
    | 'CaptionRegular';
  /** The name of an icon, or a custom element. */
  icon?: IconName | Exclude<ReactNode, string>;
  iconPlacement?: 'start' | 'end';
}

export function Label_Deprecated({
  children,
  wrapper = 'LabelRegular',
  color = 'qz-color-text-default',
  weight = 'regular',
  numberOfLines = 1,
  icon,
  iconPlacement = 'start',
  ...text
}: Props) {
  // The style is a component looked up by name, and its capitalized variable lets JSX render it.
  const Style = TextConfig[wrapper];
  const label = (
    <Style {...text} color={color} weight={weight} numberOfLines={numberOfLines}>
      {children}
    </Style>
  );
  if (!icon) return label;
  const isFirst = iconPlacement === 'start';
  // The margin goes on the side that faces the text. A string is taken as an icon name, and an
  // element is used as it is.
  const mark = (
    <Box {...(isFirst ? { mr: 0.5 } : { ml: 0.5 })}>
      {typeof icon === 'string' ? <Icon name={icon} /> : icon}
    </Box>
  );
  return (
    <Row alignItems="center">
      {isFirst && mark}
      {label}
      {!isFirst && mark}
    </Row>
  );
}
