/*
 * Draws the visual part of a card and picks the layout from `mediaType`. Images and icons are
 * handled first and return early, then the pictogram is built once for the three remaining
 * layouts. The side layouts also draw a `CardText`, which takes its variant from the props or else
 * from `VariantContext`.
 */
import { type ReactNode, useContext } from 'react';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/ICONS';
import { Pictogram, type PictogramProps } from '../pictograms/Pictogram';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import type { ColorName } from '../tokens/ColorName';
import { CardText, type CardTextProps } from './CardText';
import { VariantContext } from './VariantContext';

export interface CardMediaProps extends Pick<
  CardTextProps,
  'headline' | 'largeValue' | 'description' | 'variant'
> {
  mediaType?:
    'imageSmall' | 'imageTall' | 'icon' | 'pictoTop' | 'pictoLeft' | 'pictoRight' | undefined;
  image?: ReactNode;
  icon?: IconName | undefined;
  /** The color of the icon. */
  color?: ColorName | undefined;
  pictogram?: PictogramProps['name'];
  /** A custom drawing that replaces the pictogram. */
  isCustomPicto?: ReactNode;
  hasContainer?: boolean | undefined;
  accessibilityLabel?: string | undefined;
  accessibilityHint?: string | undefined;
}

/**
 * An entry here also marks a type as an image: `imageTall` gives 180, while `icon` gives undefined
 * and goes on to the later branches.
 */
const IMAGE_HEIGHTS: Partial<Record<string, number>> = { imageSmall: 80, imageTall: 180 };

/**
 * Shows an image, an icon or a pictogram. If `mediaType` is `pictoLeft` or `pictoRight`, also shows
 * the card's text next to the pictogram.
 */
export function CardMedia({
  mediaType = 'pictoTop',
  image,
  icon,
  color,
  pictogram,
  isCustomPicto,
  hasContainer = false,
  headline,
  largeValue,
  description,
  accessibilityLabel = '',
  accessibilityHint = '',
  variant,
}: CardMediaProps) {
  // Read before the early returns, because React needs hooks to run in the same order on each
  // render, even if `mediaType` changes.
  const enclosing = useContext(VariantContext);
  const imageHeight = IMAGE_HEIGHTS[mediaType];
  // An image type without an image draws nothing and does not fall back to the icon or pictogram.
  if (imageHeight !== undefined) return image ? <Box height={imageHeight}>{image}</Box> : null;

  const spoken = { accessibilityLabel, accessibilityHint };
  if (mediaType === 'icon') {
    return icon ? (
      <Row ph={2.5} pt={2.5}>
        <Icon name={icon} color={color} {...spoken} />
      </Row>
    ) : null;
  }

  // Either a name or a custom drawing is enough. With neither, `picto` is null and the layouts
  // below leave out its box and padding.
  const picto =
    pictogram || isCustomPicto ? (
      <Pictogram
        name={pictogram ?? ''}
        isCustomPicto={isCustomPicto}
        hasContainer={hasContainer}
        {...spoken}
      />
    ) : null;
  if (mediaType === 'pictoTop') {
    return (
      picto && (
        <Row pl={2} pt={2} pr={1.5}>
          {picto}
        </Row>
      )
    );
  }

  // Only `pictoLeft` and `pictoRight` get this far. The text is shown even without a pictogram and
  // then takes the full width, because its box has `flex={1}`.
  return (
    <Row alignItems="center">
      {mediaType === 'pictoLeft' && picto && (
        <Box pl={2} pv={2}>
          {picto}
        </Box>
      )}
      <Box flex={1}>
        <CardText
          variant={variant ?? enclosing}
          headline={headline}
          largeValue={largeValue}
          description={description}
        />
      </Box>
      {mediaType === 'pictoRight' && picto && (
        <Box pr={2} pv={2}>
          {picto}
        </Box>
      )}
    </Row>
  );
}
