/*
 * Draws the two choices below the cards, one to change the category and one to confirm it. Both
 * take their highlight from props, so a drag of the card can light them up as well as a press. On
 * the confirm button the category icon turns into a check mark while it is selected.
 */
import { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { Box, BoxAnimated, type ColorName, Icon, IconContained } from '~/component-library';
import { ChoiceTile } from '../ChoiceTile';

interface ChangeProps {
  isChangeCategoryButtonSelected: boolean;
  onPressChangeCategory: () => void;
}

interface ConfirmProps {
  /**
   * Undefined if there is no card, in which case only the check mark is drawn.
   */
  iconKey: string | undefined;
  iconColor: ColorName | undefined;
  isConfirmCategoryButtonSelected: boolean;
  onPressConfirmCategory: () => void;
}

export type CategoryButtonsProps = ChangeProps & ConfirmProps;

/**
 * Shared by the outlined circle and the icons, so both buttons have the same size.
 */
const SIZE = 48;

export const ChangeCategoryButton = ({
  isChangeCategoryButtonSelected,
  onPressChangeCategory,
}: ChangeProps) => (
  <ChoiceTile
    caption="Change Category"
    isSelected={isChangeCategoryButtonSelected}
    onPress={onPressChangeCategory}
  >
    <Box
      width={SIZE}
      height={SIZE}
      alignItems="center"
      justifyContent="center"
      borderWidth={1}
      borderColor="qz-color-border-default"
      borderRadius="qz-dimension-border-radius-round"
    >
      <Icon name="search" />
    </Box>
  </ChoiceTile>
);

export function ConfirmCategoryButton({
  iconKey,
  iconColor,
  isConfirmCategoryButtonSelected: isSelected,
  onPressConfirmCategory,
}: ConfirmProps) {
  // Runs from 0 to 1 and back. At 0.25 the check mark has an opacity and scale of 0.25, and the
  // category icon has 0.75.
  const turned = useDerivedValue(() => withTiming(isSelected ? 1 : 0, { duration: 250 }));
  const checkStyle = useAnimatedStyle(() => ({
    opacity: turned.get(),
    transform: [{ scale: turned.get() }],
  }));
  const categoryStyle = useAnimatedStyle(() => ({
    opacity: 1 - turned.get(),
    transform: [{ scale: 1 - turned.get() }],
  }));
  // Both icons share this look, so only the symbol seems to change.
  const look = {
    size: SIZE,
    variant: 'spendingCategory',
    color: 'qz-color-icon-alwaysDark',
    containerColor: iconColor,
  } as const;
  return (
    <ChoiceTile
      caption="Looks good!"
      isRaised
      isSelected={isSelected}
      onPress={onPressConfirmCategory}
    >
      <Box width={SIZE} height={SIZE}>
        <BoxAnimated position="absolute" style={checkStyle}>
          <IconContained name="check" {...look} />
        </BoxAnimated>
        <BoxAnimated position="absolute" style={categoryStyle}>
          {iconKey ? <IconContained name={iconKey} {...look} /> : null}
        </BoxAnimated>
      </Box>
    </ChoiceTile>
  );
}
