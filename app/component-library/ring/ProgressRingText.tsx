import { Text } from '../text/Text';
import type { ColorName } from '../tokens/ColorName';
import type { ProgressRingSize } from './progressRingSizeConfig';

interface Props {
  size: ProgressRingSize;
  label?: string | undefined;
  value?: string | undefined;
  description?: string | undefined;
  labelColor?: ColorName | undefined;
  valueColor?: ColorName | undefined;
  descriptionColor?: ColorName | undefined;
}

/** The ring around them doesn't grow with the user's text size. */
const MAX_SCALE = 1.2;

/** The texts within a ring that is large enough for them. */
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
  if (size === 'large' && value) {
    return (
      <Text.LabelSmall {...centred} weight="demibold" color={valueColor}>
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
        <Text.HeadingXLarge {...centred} mt={0.5} color={valueColor}>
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
