import { Text } from '../text/Text';
import type { ColorName } from '../tokens/ColorName';
import { type ProgressRingSize, progressRingSizeConfig } from './progressRingSizeConfig';

interface Props {
  size: ProgressRingSize;
  label?: string | undefined;
  value?: string | undefined;
  description?: string | undefined;
  labelColor?: ColorName | undefined;
  valueColor?: ColorName | undefined;
  descriptionColor?: ColorName | undefined;
}

/** The maximum text scale. It is low, because the ring does not grow with the user's text size. */
const MAX_SCALE = 1.2;

/** The texts inside a ring. Only the two largest sizes have room for them. */
export function ProgressRingText({
  size,
  label,
  value,
  description,
  labelColor,
  valueColor,
  descriptionColor,
}: Props) {
  const centred = { align: 'center', maxFontSizeMultiplier: MAX_SCALE } as const;
  const { ringSize, strokeWidth } = progressRingSizeConfig[size];
  // Shrinks a long amount, which would otherwise overlap the ring.
  const fitted = {
    numberOfLines: 1,
    adjustsFontSizeToFit: true,
    style: { maxWidth: ringSize - 4 * strokeWidth },
  } as const;
  if (size === 'large' && value) {
    return (
      <Text.LabelSmall {...centred} {...fitted} weight="demibold" color={valueColor}>
        {value}
      </Text.LabelSmall>
    );
  }
  if (size !== 'xLarge') return null;
  return (
    <>
      {Boolean(label) && (
        <Text.CaptionRegular {...centred} mt={0.5} color={labelColor}>
          {label}
        </Text.CaptionRegular>
      )}
      {Boolean(value) && (
        <Text.HeadingXLarge {...centred} {...fitted} mt={0.5} color={valueColor}>
          {value}
        </Text.HeadingXLarge>
      )}
      {Boolean(description) && (
        <Text.CaptionRegular {...centred} mt={0.5} color={descriptionColor}>
          {description}
        </Text.CaptionRegular>
      )}
    </>
  );
}
