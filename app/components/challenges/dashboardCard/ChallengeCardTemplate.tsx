import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Box, Card, type ColorName, Row, Text, useTheme } from '~/component-library';
import { PressArea } from '~/components/pressArea/PressArea';
import type { ChallengeType } from '~/models/challenges/Challenge';
import { ChallengeBadge } from '../ChallengeBadge';

interface Props {
  title: string;
  description: string;
  label?: string | undefined;
  labelColor?: ColorName | undefined;
  imageSource?: ChallengeType | undefined;
  bottomContent: ReactNode;
  onPress: () => void;
}

const TILTED = { transform: [{ rotate: '-15deg' }] };

/**
 * Clips the badge in a separate layer. If the card itself clipped its content, a browser could
 * scroll that content to show a focused button.
 */
function BadgeTile({ image }: { image: ChallengeType }) {
  const isDark = useTheme().colorScheme === 'dark';
  return (
    <Box
      style={StyleSheet.absoluteFill}
      overflow="hidden"
      borderRadius="qz-dimension-border-radius-large"
      pointerEvents="none"
    >
      <Box
        position="absolute"
        bottom={-20}
        right={16}
        width={72}
        height={96}
        p={0.75}
        shadow
        style={TILTED}
        borderRadius="qz-dimension-border-radius-small"
        backgroundColor={isDark ? 'qz-color-fill-translucent' : 'qz-color-fill-default'}
      >
        <Box
          flex={1}
          pt={1.25}
          alignItems="center"
          backgroundColor="qz-color-fill-subtle"
          style={{ borderRadius: 2 }}
        >
          <ChallengeBadge image={image} size={40} />
        </Box>
      </Box>
    </Box>
  );
}

export const ChallengeCardTemplate = ({
  title,
  description,
  label,
  labelColor = 'qz-color-text-default',
  imageSource,
  bottomContent,
  onPress,
}: Props) => (
  <Card>
    <Box p={3} gap={3}>
      {imageSource && <BadgeTile image={imageSource} />}
      <PressArea label={`${title} details`} onPress={onPress} />
      <Row pointerEvents="none" gap={1} alignItems="flex-start">
        <Box flex={1}>
          <Text.LabelRegular>{title}</Text.LabelRegular>
          <Text.ParagraphRegular color="qz-color-text-subtle">{description}</Text.ParagraphRegular>
        </Box>
        {label ? <Text.LabelSmall color={labelColor}>{label}</Text.LabelSmall> : null}
      </Row>
      <Row pointerEvents="box-none" alignItems="flex-end">
        <Box flex={1} pointerEvents="box-none">
          {bottomContent}
        </Box>
        {imageSource && <Box width={90} height={40} pointerEvents="none" />}
      </Row>
    </Box>
  </Card>
);
