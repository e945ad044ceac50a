/*
 * Draws the line above a card, where `rightContent` picks what stands opposite the title. A
 * description is plain text, while the link and the dismiss button are both a `TitleLink` with the
 * same handler, accessibility texts and dark setting.
 */
import { useTextScale } from '../form/useTextScale';
import { Row } from '../primitives/Row';
import { Text } from '../text/Text';
import type { CardVariant } from './containerVariantConfig';
import { TitleLink } from './TitleLink';
import { useIsOnDark } from './useIsOnDark';

export interface CardTitleProps {
  title?: string | undefined;
  rightContent?: 'none' | 'description' | 'link' | 'dismissable' | undefined;
  description?: string | undefined;
  /** The label of the link at the end of the line. Used only if `rightContent` is `link`. */
  label?: string | undefined;
  onPress?: (() => void) | undefined;
  pb?: number | undefined;
  accessibilityLabel?: string | undefined;
  accessibilityHint?: string | undefined;
  variant?: CardVariant | undefined;
}

/**
 * Shared by the title and the description, so that their lines have the same height despite the
 * different text styles.
 */
const LINE_HEIGHT = 19;

/**
 * The line above a card: a title and, at the end, an optional description, link or dismiss button.
 */
export function CardTitle({
  title,
  rightContent = 'none',
  description,
  label,
  onPress,
  pb = 2,
  accessibilityLabel,
  accessibilityHint,
  variant,
}: CardTitleProps) {
  const isOnDark = useIsOnDark(variant);
  const { isLarge } = useTextScale();
  // `onPress` serves both the link and the dismiss button, as at most one of them is shown. The
  // dismiss button needs `onPress` to appear, but the link needs only a `label`.
  const link = { isOnDark, onPress, accessibilityLabel, accessibilityHint };
  // With large text, a link may wrap below the title instead of squeezing it. Next to a
  // description, both sides have a shrink factor of 0.5, so that neither takes all the loss of
  // width. Otherwise the title's factor is 1.
  return (
    <Row
      alignItems="center"
      justifyContent="space-between"
      wrap={isLarge && rightContent === 'link'}
      pl={1}
      pr={rightContent === 'dismissable' ? 0 : 0.5}
      pb={pb}
    >
      <Row wrap flexShrink={rightContent === 'description' ? 0.5 : 1}>
        <Text.Tracked
          lineHeight={LINE_HEIGHT}
          accessibilityRole="header"
          color={isOnDark ? 'qz-color-text-alwaysLight' : undefined}
        >
          {title}
        </Text.Tracked>
      </Row>
      {rightContent === 'description' && description && (
        <Row wrap flexShrink={0.5} justifyContent="flex-end">
          <Text.CaptionRegular
            lineHeight={LINE_HEIGHT}
            ml={2}
            color={isOnDark ? 'qz-color-text-alwaysLight-subtle' : 'qz-color-text-subtle'}
          >
            {description}
          </Text.CaptionRegular>
        </Row>
      )}
      {rightContent === 'link' && label && <TitleLink label={label} ml={1} {...link} />}
      {rightContent === 'dismissable' && onPress && (
        <TitleLink label="Dismiss" hasCloseIcon ml={0.5} {...link} />
      )}
    </Row>
  );
}
