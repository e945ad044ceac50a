/*
 * Lists a challenge's goal, duration and reward, one row each with an icon, in the order of ICONS,
 * whose first entries are the keys into the texts.
 */
import { Box, Icon, Row, Text } from '~/component-library';

const ICONS = [
  ['goal', 'goal'],
  ['duration', 'calendarToday'],
  ['reward', 'trophy_experiment'],
] as const;

export interface Attributes {
  goal: string;
  duration: string;
  reward: string;
}

export const ChallengeAttributes = (texts: Attributes) => (
  <Box gap={1.5}>
    {ICONS.map(([attribute, icon]) => (
      <Row key={attribute} alignItems="center" gap={1}>
        <Icon name={icon} />
        <Text.ParagraphRegular flex={1}>{texts[attribute]}</Text.ParagraphRegular>
      </Row>
    ))}
  </Box>
);
