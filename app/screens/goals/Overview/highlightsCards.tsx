/*
 * Builds two versions of the savings highlights card, a full one with a heading and a compact one,
 * from the same props. Both reuse the streak and figures rows, and getHighlightsCardSettings picks
 * the wording from the streak and the paused state. The piggy bank keeps its own state: a higher
 * playCount requests another run of the animation, and a ref holds requests back while a run is in
 * progress. The text scale decides whether the two figures share a line.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import {
  Box,
  Card,
  hapticFeedback,
  Icon,
  Pressable,
  Row,
  Text,
  useTextScale,
  type IconName,
} from '~/component-library';
import { formatCurrencyForGoal } from '~/models/goals/formatCurrencyForGoal';
import { getHighlightsCardSettings } from '~/models/goals/getHighlightsCardSettings';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { PiggyBankAnimation } from '../pictures/animations';

interface Props {
  depositStreak: number;
  /**
   * Appears under the caption "Last 30 Days", so it is not a calendar month's total.
   */
  totalSavedThisMonthCents: number;
  lastDepositAmountCents: number;
  allGoalsPaused: boolean;
}

const BESIDE = { flex: 1 } as const;
const OWN_LINE = { width: '100%' } as const;
const RULED = { bt: 1, borderColor: 'qz-color-border-default' } as const;

function Piggy({ size }: { size: number }) {
  const [playCount, setPlayCount] = useState(0);
  // False while the animation runs. It starts false, so neither focus nor a tap can replay
  // anything until onFinish has fired once. A ref is enough because nothing drawn depends on it.
  const isIdle = useRef(false);
  // Needs a stable identity: useFocusEffect runs its callback again whenever the callback changes,
  // so a new function on each render could restart a finished animation without a new focus. The
  // empty dependency list works because it reads a ref and uses the updater form of the setter.
  const replay = useCallback(() => {
    if (!isIdle.current) return;
    isIdle.current = false;
    setPlayCount((count) => count + 1);
  }, []);
  useFocusEffect(replay);

  const touch = () => {
    // Has to come before replay, which clears the flag; the other way round there would be no
    // haptic feedback.
    if (isIdle.current) hapticFeedback('impact');
    replay();
  };
  return (
    <Pressable accessibilityLabel="Piggy bank" hitSlop={12} pressedStyle="none" onPress={touch}>
      <PiggyBankAnimation
        width={size}
        height={size}
        playCount={playCount}
        onFinish={() => (isIdle.current = true)}
      />
    </Pressable>
  );
}

/**
 * A streak of 0 shows no number, just the text. The comparison matters: with a bare depositStreak
 * && the 0 itself would be rendered, which React Native rejects outside a text element.
 */
function Streak({ depositStreak, allGoalsPaused }: Props) {
  const { topStreakText, bottomStreakText } = getHighlightsCardSettings(
    depositStreak,
    allGoalsPaused,
  );
  return (
    <>
      {depositStreak > 0 && <Text.HeadingRegular>{depositStreak}</Text.HeadingRegular>}
      <Box flex={1}>
        <Text.LabelSmall>{topStreakText}</Text.LabelSmall>
        {bottomStreakText ? (
          <Text.ParagraphRegular color="qz-color-text-subtle">
            {bottomStreakText}
          </Text.ParagraphRegular>
        ) : null}
      </Box>
    </>
  );
}

/**
 * With large text a figure takes the full width, which relies on the surrounding row wrapping
 * under the same condition; otherwise the two figures share the line equally.
 */
const Figure = ({ icon, value, caption }: { icon: IconName; value: string; caption: string }) => (
  <Row {...(useTextScale().isLarge ? OWN_LINE : BESIDE)} alignItems="center" gap={1}>
    <Icon name={icon} />
    <Box flex={1}>
      <Text.LabelRegular numberOfLines={1} adjustsFontSizeToFit>
        {value}
      </Text.LabelRegular>
      <Text.CaptionRegular color="qz-color-text-subtle">{caption}</Text.CaptionRegular>
    </Box>
  </Row>
);

/**
 * The last deposit keeps its cents but loses its thousands separators: 123,456 cents become
 * $1,234.56 and then $1234.56. Zero reads "None", with a matching caption.
 */
const Figures = ({ totalSavedThisMonthCents: saved, lastDepositAmountCents: last }: Props) => (
  <Row wrap={useTextScale().isLarge} ph={2.5} pv={2} gap={1} {...RULED}>
    <Figure
      icon={saved > 0 ? 'arrowCircleUp' : 'remove'}
      value={formatCurrencyForGoal(saved)}
      caption="Last 30 Days"
    />
    <Figure
      icon="history"
      value={last > 0 ? formatCurrency({ amount: last }).replaceAll(',', '') : 'None'}
      caption={last > 0 ? 'Last Deposit' : 'No deposits yet'}
    />
  </Row>
);

export const PiggyBankHighlightsCard = (props: Props) => (
  <Card>
    <Row ph={2.5} pv={2} gap={2} alignItems="center">
      <Box flex={1} gap={0.5}>
        <Text.LabelLarge weight="demibold" accessibilityRole="header">
          Goal Insights
        </Text.LabelLarge>
        <Text.ParagraphRegular color="qz-color-text-subtle">
          {getHighlightsCardSettings(props.depositStreak, props.allGoalsPaused).headerText}
        </Text.ParagraphRegular>
      </Box>
      <Piggy size={70} />
    </Row>
    <Row ph={2.5} pv={2} gap={1.5} alignItems="center" {...RULED}>
      <Icon name={props.allGoalsPaused ? 'snowflake' : 'streakFlame'} size={32} />
      <Streak {...props} />
    </Row>
    <Figures {...props} />
  </Card>
);

export const SimplifiedHighlightsCard = (props: Props) => (
  <Card>
    <Row ph={2.5} pv={2} gap={1.5} alignItems="center">
      <Piggy size={45} />
      <Streak {...props} />
    </Row>
    <Figures {...props} />
  </Card>
);
