/*
 * Renders a card entirely from its `config`: title and badge, body text with an optional image,
 * then the buttons. The text block gets a minimum height only beside an image.
 */
import { Box, Image, Row, Text } from '~/component-library';
import { getRemoteImageSource } from '~/config/getRemoteImageSource';
import { BottomButtons } from './BottomButtons';
import { CardTitleRow } from './CardTitleRow';
import type { TodoCardProps } from './TodoCardProps';

/**
 * `handlers` holds `onDismiss` and `onFulfill`, which pass through to the buttons untouched.
 */
export const GenericTodoCard = ({
  card: { config },
  ...handlers
}: TodoCardProps<'GenericTodoCard'>) => (
  <>
    <CardTitleRow title={config.title} badgeText={config.badgeText} />
    <Row ph={2} pb={1} gap={2} alignItems="center">
      <Box flex={1} minHeight={config.image ? 60 : undefined}>
        <Text.ParagraphRegular color="qz-color-text-subtle">{config.body}</Text.ParagraphRegular>
      </Box>
      {config.image ? (
        <Image
          source={getRemoteImageSource(config.image)}
          width={95}
          height={76}
          resizeMode="cover"
          borderRadius="qz-dimension-border-radius-medium"
        />
      ) : null}
    </Row>
    <BottomButtons config={config} {...handlers} />
  </>
);
