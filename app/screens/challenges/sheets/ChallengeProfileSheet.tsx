/*
 * Shows a badge that the user has earned, with its date and a button to share it. Texts and
 * animation come from challengeConfig by type; BadgeSheet does the layout.
 */
import { Box, Icon, Link, Row, Text } from '~/component-library';
import type { ChallengeType } from '~/models/challenges/Challenge';
import { challengeConfig } from '~/models/challenges/challengeConfig';
import { ShareBadgeButton } from '../ShareBadgeButton';
import { BadgeSheet } from './BadgeSheet';

interface Props {
  challengeType: ChallengeType;
  /**
   * Shown right after “Earned”, so it must read well there.
   */
  dateText: string;
  /**
   * Goes into the shared message after “on”; if it is empty, the message leaves the date out.
   */
  shareDateText: string;
  onRequestClose: () => void;
}

export function ChallengeProfileSheet({
  challengeType,
  dateText,
  shareDateText,
  onRequestClose,
}: Props) {
  const { riveSource, title, objective } = challengeConfig[challengeType];
  return (
    <BadgeSheet
      riveSource={riveSource}
      title={title}
      subtitle={objective}
      button={
        <>
          <ShareBadgeButton type={challengeType} date={shareDateText} />
          <Box alignItems="center">
            <Link label="Close" onPress={onRequestClose} />
          </Box>
        </>
      }
    >
      <Row mb={2} gap={1} alignItems="center" justifyContent="center">
        <Icon name="trophy_experiment" size={24} />
        <Text.ParagraphLarge>{`Earned ${dateText}`}</Text.ParagraphLarge>
      </Row>
    </BadgeSheet>
  );
}
