/*
 * Draws a card whose picture lies behind its text, with a button to link an account and a link to
 * dismiss the card. It keeps no state: the caller supplies the screen size and texts and handles
 * both actions.
 */
import type { ComponentType } from 'react';
import { Box, Button, Card, CardFooter, Link, Text, type CardVariant } from '~/component-library';

interface Props {
  isSmallScreen: boolean;
  backgroundImage: ComponentType<{ width: number; height: number }>;
  screenWidth: number;
  textTitle: string;
  textBody: string;
  onDismiss: () => void;
  linkAccount: () => void;
  variant?: CardVariant;
}

/**
 * Shows a blurred preview of a feature, and a button to link the account that the feature needs.
 */
export function BlurredCard({ backgroundImage: Picture, variant = 'primary', ...card }: Props) {
  // The picture is sized from the screen and not from the card. A screen 390 wide gives a picture
  // of 360 by 284.4.
  const width = card.screenWidth - 30;
  const Title = card.isSmallScreen ? Text.HeadingSmall : Text.HeadingRegular;
  // The picture is positioned absolutely, so it takes up no space, and the large top padding of
  // the text keeps part of it uncovered. It ignores touches, and screen readers announce it with
  // the body text.
  return (
    <Card
      variant={variant}
      footer={
        <CardFooter
          footerType="buttonWithLinkHorizontal"
          button={<Button size="medium" label="Link an account" onPress={card.linkAccount} />}
          link={<Link label="Dismiss" onPress={card.onDismiss} />}
        />
      }
    >
      <Box
        position="absolute"
        top={0}
        left={0}
        pointerEvents="none"
        accessibilityRole="image"
        accessibilityLabel={card.textBody}
      >
        <Picture width={width} height={width * 0.79} />
      </Box>
      <Box pt={9} pb={2.5} ph={2.5} gap={1}>
        <Title numberOfLines={2} accessibilityRole="header">
          {card.textTitle}
        </Title>
        <Text.ParagraphRegular color="qz-color-text-subtle" numberOfLines={2}>
          {card.textBody}
        </Text.ParagraphRegular>
      </Box>
    </Card>
  );
}
