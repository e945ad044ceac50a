import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import type { ContentCard } from '~/platform/messaging/types';

/**
 * Returns the aspect ratio of the card's image. Until the image has been measured, this is the
 * ratio that the card specifies.
 */
export function useImageAspectRatio(card: ContentCard | undefined): number {
  const [measured, setMeasured] = useState<{ image: string; ratio: number }>();
  const image = card?.image;
  useEffect(() => {
    if (!image) return;
    Image.getSize(
      image,
      (width, height) => height > 0 && setMeasured({ image, ratio: width / height }),
      () => {},
    );
  }, [image]);
  return measured && measured.image === image ? measured.ratio : card?.imageAspectRatio || 1;
}
