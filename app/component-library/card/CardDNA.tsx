/*
 * Draws a card as a title above a surface, where `config` decides whether the surface is a plain
 * box, one large button or a choice with a control. The header, texts and body are prepared once
 * and then placed in the chosen surface. A surface that can be pressed hands its pressed state to
 * `CardSurface`, which picks the matching colors. For a choice, `getSelectionBehaviour` turns
 * `input` into the press handler and the other properties of the button.
 */
import type { ReactNode } from 'react';
import { Pressable } from '../pressable/Pressable';
import { Box, type BoxProps } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { CardControl } from './CardControl';
import type { RenderItem } from './cardSlotTypes';
import { CardSurface } from './CardSurface';
import type { CardConfig } from './ConfigContext';
import type { CardVariant } from './containerVariantConfig';
import { FooterNode } from './FooterNode';
import { type CardSelectionInput, getSelectionBehaviour } from './getSelectionBehaviour';
import { MediaNode } from './MediaNode';
import { SectionHeaderNode } from './SectionHeaderNode';
import { TextNode } from './TextNode';
import { TitleNode } from './TitleNode';

/** The properties that all kinds of cards accept. */
export interface CardParts extends BoxProps {
  variant?: CardVariant | undefined;
  /** Appears above the card, not inside it. */
  title?: ReactNode;
  sectionHeader?: ReactNode;
  media?: ReactNode;
  text?: ReactNode;
  slot?: ReactNode;
  footer?: ReactNode;
}

export type SelectableContent = 'text' | 'slot' | 'textAndSlot';

interface CardDNAProps extends CardParts {
  config: CardConfig;
  onPress?: (() => void) | undefined;
  cardContent?: SelectableContent | undefined;
  input?: CardSelectionInput | undefined;
}

/**
 * Defined outside the component, so the nodes receive the same function on each render.
 */
const renderItem: RenderItem = (item) => item;

/** The implementation that all kinds of cards share. */
export function CardDNA({
  config,
  variant = 'primary',
  title,
  sectionHeader,
  media,
  text,
  slot,
  children,
  footer,
  onPress,
  cardContent = 'text',
  input,
  testID,
  accessibilityLabel,
  accessibilityHint,
  accessibilityValue,
  ...layout
}: CardDNAProps) {
  // These are kept out of `layout`, because the element that carries them depends on `config`: the
  // outer box of a base card, but the button of a clickable one.
  const spoken = { testID, accessibilityLabel, accessibilityHint, accessibilityValue };
  const context = { variant, renderItem };
  const header = (
    <SectionHeaderNode sectionHeader={sectionHeader} config={config} renderItem={renderItem} />
  );
  const texts = (
    <>
      <MediaNode media={media} {...context} />
      <TextNode text={text} {...context} />
    </>
  );
  const body = (
    <>
      {slot}
      {children}
    </>
  );

  let surface: ReactNode;
  if (config === 'selectable' && input) {
    // `press` is split off because the card and its control share it, so pressing either has the
    // same effect. What remains is spread on the button.
    const { press, ...role } = getSelectionBehaviour(input);
    const { formProps } = input;
    surface = (
      <Pressable
        {...role}
        testID={testID}
        accessibilityLabel={formProps.accessibilityLabel}
        accessibilityHint={formProps.accessibilityHint}
        pressedStyle="custom"
        flexGrow={1}
        onPress={press}
      >
        {({ isPressed }) => (
          <CardSurface variant={variant} isPressed={isPressed} isSelected={formProps.selected}>
            {header}
            <Row alignItems="center">
              <Box flex={1}>
                {cardContent !== 'slot' && texts}
                {cardContent !== 'text' && body}
              </Box>
              <CardControl input={input} variant={variant} press={press} />
            </Row>
          </CardSurface>
        )}
      </Pressable>
    );
  } else {
    // A `selectable` card without `input` also gets this content, on a surface that does not react
    // to presses. The footer appears only in this branch.
    const content = (
      <>
        {header}
        {texts}
        {body}
        <FooterNode footer={footer} config={config} {...context} />
      </>
    );
    surface =
      config === 'clickable' ? (
        <Pressable {...spoken} pressedStyle="custom" flexGrow={1} onPress={onPress}>
          {({ isPressed }) => (
            <CardSurface variant={variant} isPressed={isPressed}>
              {content}
            </CardSurface>
          )}
        </Pressable>
      ) : (
        <CardSurface variant={variant}>{content}</CardSurface>
      );
  }

  // Margins and other layout go on the outer box, so they apply to the title and the surface
  // together. For other configs than `base`, the first spread is `false` and adds nothing.
  return (
    <Box {...(config === 'base' && spoken)} {...layout}>
      <TitleNode title={title} {...context} />
      {surface}
    </Box>
  );
}
