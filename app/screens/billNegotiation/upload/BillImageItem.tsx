/*
 * Shows one page of the bill with a link to remove it. A jpg appears as a picture, and other
 * formats appear as a box with an icon and the file name. The picture goes through two stages: it
 * loads unseen in a square, and then its real size is read and scaled, which makes it visible in
 * its own proportions.
 */
import { useState } from 'react';
import { Image } from 'react-native';
import { Box, Link, Text } from '~/component-library';
import { logger } from '~/utilities/logger/logger';
import type { BillImage } from '../BillNegotiationData';
import { PdfIcon } from '../drawings';

const SIDE = 220;

/**
 * Scales the longer side to SIDE, so 1000 by 2000 gives a ratio of 0.11 and a result of 110 by
 * 220. Smaller pictures are enlarged in the same way. The 1 prevents a division by zero.
 */
function calculateAspectRatioFit(width: number, height: number) {
  const ratio = SIDE / Math.max(width, height, 1);
  return { width: width * ratio, height: height * ratio };
}

function Photo({ uri, label }: { uri: string; label: string }) {
  // While this is null the picture has zero opacity, so the user does not see it jump from the
  // square to its final shape.
  const [size, setSize] = useState<{ width: number; height: number } | null>(null);
  const onLoadImage = () =>
    Image.getSize(
      uri,
      (width, height) => setSize(calculateAspectRatioFit(width, height)),
      (error: unknown) => logger.error('Error getting size of image', { error }),
    );
  return (
    <Image
      source={{ uri }}
      accessibilityLabel={label}
      resizeMode="contain"
      onLoad={onLoadImage}
      style={{ width: SIDE, height: SIDE, ...size, borderRadius: 7, opacity: size ? 1 : 0 }}
    />
  );
}

export function BillImageItem({
  image,
  index,
  onRemove,
}: {
  image: BillImage;
  index: number;
  onRemove: () => void;
}) {
  // Pages are numbered from 1 for the user, while index starts at 0.
  const label = `Page ${index + 1} of your bill`;
  return (
    <Box alignItems="center" gap={1}>
      {image.format === 'jpg' ? (
        <Photo uri={image.uri} label={label} />
      ) : (
        <Box
          width={SIDE}
          minHeight={242}
          p={2}
          gap={2}
          alignItems="center"
          justifyContent="center"
          borderWidth={1}
          borderColor="qz-color-border-default"
          borderRadius="qz-dimension-border-radius-small"
        >
          <PdfIcon width={80} height={80} />
          <Box maxWidth="100%">
            <Text.LabelRegular numberOfLines={1}>
              {image.fileName || 'PDF Document'}
            </Text.LabelRegular>
          </Box>
        </Box>
      )}
      <Link label="Remove" accessibilityLabel={`Remove page ${index + 1}`} onPress={onRemove} />
    </Box>
  );
}
