import type { ReactNode } from 'react';
import { Box, Button, Card, CardTitle, Row, Text } from '~/component-library';

interface Props {
  title: string;
  text: string;
  buttonLabel: string;
  illustration: ReactNode;
  onPress: () => void;
  onDismiss: () => void;
}

/**
 * Invites the user to a feature that they have not tried. The user can open the feature or dismiss
 * the card.
 */
export const InvitationCard = (props: Props) => (
  <Card
    mh={2}
    mb={3}
    title={<CardTitle title={props.title} rightContent="dismissable" onPress={props.onDismiss} />}
  >
    <Row alignItems="center">
      <Box flex={1} pv={2.5} pl={2.5} gap={2.5} alignItems="flex-start">
        <Text.LabelSmall weight="demibold">{props.text}</Text.LabelSmall>
        <Button
          label={props.buttonLabel}
          variant="secondary"
          size="medium"
          onPress={props.onPress}
        />
      </Box>
      <Box flex={1} alignItems="center" pv={2} pr={1}>
        {props.illustration}
      </Box>
    </Row>
  </Card>
);
