import { Icon, type IconName, Pressable } from '~/component-library';

/** Returns the icon for the corner of a card. With `onPress`, the icon is a button. */
export function useGetActionIcon(
  iconName: IconName | undefined,
  onPress: (() => void) | undefined,
  itemName = 'this item',
) {
  if (!iconName) return null;
  if (!onPress) return <Icon name={iconName} />;
  return (
    <Pressable
      accessibilityLabel={`Open Watchlist Options Menu for ${itemName}`}
      hitSlop={12}
      onPress={onPress}
    >
      <Icon name={iconName} />
    </Pressable>
  );
}
