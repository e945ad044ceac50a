/*
 * Holds the contents of the sheets that confirm turning protection off, explain turning it on, or
 * give information about a service. They keep no state and report through callbacks from the
 * caller. The confirm and enable sheets run their action and then close themselves, while
 * `InfoModal` has no way to close itself.
 */
import type { ReactNode } from 'react';
import { Box, Button, Row, Text } from '~/component-library';

interface Closable {
  onRequestClose: () => void;
}

const Heading = ({ children }: { children: string }) => (
  <Text.LabelLarge weight="medium" accessibilityRole="header">
    {children}
  </Text.LabelLarge>
);

/**
 * Takes any node, unlike `Heading`, because the text of `DisableModal` mixes fixed words with
 * values.
 */
const Words = ({ children }: { children: ReactNode }) => (
  <Text.ParagraphRegular color="qz-color-text-subtle">{children}</Text.ParagraphRegular>
);

const Section = ({ title, children }: { title: string; children: string }) => (
  <Box gap={0.5}>
    <Text.ParagraphRegular weight="demibold">{title}</Text.ParagraphRegular>
    <Words>{children}</Words>
  </Box>
);

/**
 * Returns a press handler that passes no press event on to either function. The action runs first,
 * so the sheet is not asked to close if the action throws.
 */
const runAndClose = (action: () => void, close: () => void) => () => {
  action();
  close();
};

interface DisableProps extends Closable {
  name: string;
  /**
   * Replaces the default warning about missed savings, which follows the question in the same
   * paragraph.
   */
  reasonNotToDisable?: string;
  onDisable: () => void;
}

/**
 * Offers only the confirming button, so to keep protection on the user dismisses the sheet by
 * other means.
 */
export const DisableModal = ({
  name,
  reasonNotToDisable = 'You may miss out on valuable savings!',
  onDisable,
  onRequestClose,
}: DisableProps) => (
  <Box gap={2}>
    <Heading>Are you sure?</Heading>
    <Words>
      Are you sure you want to disable your {name}? {reasonNotToDisable}
    </Words>
    <Button
      label="Yes, disable"
      variant="warning"
      width="auto"
      alignSelf="flex-start"
      onPress={runAndClose(onDisable, onRequestClose)}
    />
  </Box>
);

/**
 * Used when confirming would also cancel a running negotiation. Here the way back has its own
 * button, which closes the sheet without calling `onDisable`.
 */
export const DisableModalWithPending = ({
  onDisable,
  onRequestClose,
}: Closable & { onDisable: () => void }) => (
  <Box gap={2}>
    <Heading>Are you sure?</Heading>
    <Words>
      Your negotiation is currently in progress. Are you sure you want to cancel the active
      negotiation?
    </Words>
    <Button
      label="Yes, cancel my negotiation"
      variant="warning"
      size="medium"
      onPress={runAndClose(onDisable, onRequestClose)}
    />
    <Button
      label="No, don’t cancel my negotiation"
      variant="secondary"
      size="medium"
      onPress={() => onRequestClose()}
    />
  </Box>
);

interface EnableProps extends Closable {
  title: string;
  howDescription: string;
  /**
   * An empty string falls back to the default title as well.
   */
  costTitle?: string;
  costDescription: string;
  onContinue: () => void;
  /**
   * Hides the button, which leaves `onContinue` without a caller although it is still required.
   */
  infoOnly?: boolean;
}

export const EnableModal = ({
  title,
  howDescription,
  costTitle,
  costDescription,
  onContinue,
  infoOnly = false,
  onRequestClose,
}: EnableProps) => (
  <Box gap={2}>
    <Heading>{title}</Heading>
    <Section title="How does it work?">{howDescription}</Section>
    <Section title={costTitle || 'We split the savings'}>{costDescription}</Section>
    {!infoOnly && (
      <Button label="Get started" size="large" onPress={runAndClose(onContinue, onRequestClose)} />
    )}
  </Box>
);

/**
 * Does not extend `Closable`, because this sheet stays open after its button is pressed.
 */
interface InfoProps {
  title: string;
  subtitle?: string;
  description: ReactNode;
  badge?: ReactNode;
  continueText?: string;
  /**
   * Called when the user presses the button. The sheet stays open behind the page that this
   * function opens.
   */
  onContinue: () => void;
  disclosure?: ReactNode;
}

/**
 * An empty `subtitle` is left out like a missing one. `description` and `disclosure` are placed as
 * they are, so the caller must wrap plain strings in a text component.
 */
export const InfoModal = ({
  title,
  subtitle,
  description,
  badge,
  continueText = 'Learn More',
  onContinue,
  disclosure,
}: InfoProps) => (
  <Box gap={2}>
    <Row alignItems="center" justifyContent="space-between" gap={1}>
      <Heading>{title}</Heading>
      {badge}
    </Row>
    {subtitle ? <Words>{subtitle}</Words> : null}
    {description}
    <Button
      label={continueText}
      size="medium"
      width="auto"
      alignSelf="flex-start"
      onPress={() => onContinue()}
    />
    {disclosure}
  </Box>
);
