/*
 * Draws the common frame of the protection cards: icon, title, optional info button and switch,
 * description, chips and any extra content. It holds no state of its own. The switch shows the
 * value it is given, and a press is only reported to the caller, which decides what happens next.
 */
import type { ReactNode } from 'react';
import {
  Box,
  Card,
  Chip,
  Icon,
  Pressable,
  Row,
  Switch,
  Text,
  type IconName,
} from '~/component-library';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

interface Props {
  title: string;
  description: string;
  icon: IconName;
  /**
   * Ready-made text for the chip, unlike `saved`, which is an amount formatted here.
   */
  averageSavings?: string | undefined;
  /** In cents. */
  saved?: number;
  free?: boolean;
  comingSoon?: boolean;
  /** The switch's value in the backend. If undefined, there is no switch. */
  toggleValue?: boolean | undefined;
  /**
   * Needed for the switch as well: without it, no switch is shown even if `toggleValue` is set.
   */
  onToggle?: () => void;
  onTapInfo?: () => void;
  children?: ReactNode;
}

/**
 * Shows at most one chip, in order of priority: coming soon, then the amount saved, then the
 * average savings. A `saved` of 0 counts as nothing saved, so the card falls back to the average.
 */
function getFirstChip({ comingSoon, saved, averageSavings }: Props) {
  if (comingSoon) return <Chip variant="secondary" label="Coming Soon" />;
  if (saved) return <Chip variant="success" label={`Saved ${formatWholeAmount(saved)}`} />;
  return averageSavings ? <Chip variant="successLight" label={averageSavings} /> : null;
}

/**
 * A `toggleValue` of false still shows a switch, in its off position; only undefined hides it.
 * That is why the check below looks at the type and not at the truth of the value.
 */
export function CardBase(props: Props) {
  const { title, description, icon, free, toggleValue, onToggle, onTapInfo, children } = props;
  const firstChip = getFirstChip(props);
  return (
    <Card variant="primary">
      <Row p={2} gap={1.5} alignItems="flex-start">
        <Icon name={icon} size={24} />
        <Box flex={1} gap={1}>
          <Row alignItems="center">
            <Row flex={1} alignItems="center">
              <Text.ParagraphLarge weight="demibold" accessibilityRole="header">
                {title}
              </Text.ParagraphLarge>
              {onTapInfo && (
                <Pressable
                  width={32}
                  height={24}
                  hitSlop={10}
                  alignItems="center"
                  justifyContent="center"
                  accessibilityLabel={`About ${title}`}
                  onPress={onTapInfo}
                >
                  <Icon name="info" size={18} color="qz-color-icon-subtle" />
                </Pressable>
              )}
            </Row>
            {onToggle && typeof toggleValue === 'boolean' && (
              <Switch
                waitsForCaller
                size="medium"
                isToggled={toggleValue}
                accessibilityLabel={`Enable ${title}`}
                accessibilityHint={`Press to enable ${title}`}
                onToggle={() => onToggle()}
              />
            )}
          </Row>
          <Text.ParagraphRegular color="qz-color-text-subtle">{description}</Text.ParagraphRegular>
          {(firstChip || free) && (
            <Row wrap gap={1}>
              {firstChip}
              {free && <Chip variant="success" label="Free" />}
            </Row>
          )}
          {children ? <Box mt={0.5}>{children}</Box> : null}
        </Box>
      </Row>
    </Card>
  );
}
