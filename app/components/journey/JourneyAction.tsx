/*
 * Draws one journey step as a card whose look depends on `status`. The current step shows its
 * description and a footer button, while a step in another status shrinks to its title and a
 * chevron.
 */
import type { ReactNode } from 'react';
import {
  Box,
  Button,
  Card,
  CardFooter,
  CardText,
  IconContained,
  Pressable,
  Row,
} from '~/component-library';

/**
 * `onPress` goes to both the card's pressable area and the footer button, so both do the same.
 */
interface Props {
  /** The name of an icon, or an element such as a row of logos. */
  actionSlot: ReactNode;
  title: string;
  description: string;
  status: string;
  onPress?: (() => void) | undefined;
}

export function JourneyAction({ actionSlot, title, description, status, onPress }: Props) {
  // Also picks the spoken label: "Offer. Cheaper" for a current step, but "Lower, completed" for a
  // completed one.
  const isCurrent = status === 'current';
  return (
    <Card variant="secondary">
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={isCurrent ? `${title}. ${description}` : `${title}, ${status}`}
        onPress={onPress}
      >
        {typeof actionSlot === 'string' ? (
          <Row pl={2} pt={2}>
            <IconContained name={actionSlot} />
          </Row>
        ) : (
          actionSlot
        )}
        <Box mt={-1}>
          <CardText
            headline={title}
            description={isCurrent ? description : undefined}
            hasChevron={!isCurrent}
          />
        </Box>
      </Pressable>
      {isCurrent && (
        <CardFooter
          footerType="singleButton"
          button={
            <Button label="Get Started" size="medium" iconRight="arrowForward" onPress={onPress} />
          }
        />
      )}
    </Card>
  );
}
