import { Box, Pictogram, type PictogramName, useTheme } from '~/component-library';

interface Props {
  /** The picture in front, which partly covers the one behind. */
  main: PictogramName;
  behind: PictogramName;
  /** The width and height, in px. */
  size: number;
  accessibilityLabel?: string;
}

/** An illustration of two objects on a disc, whose color matches the color scheme. */
export function PictogramPair({ main, behind, size, accessibilityLabel }: Props) {
  const isDark = useTheme().colorScheme === 'dark';
  return (
    <Box
      width={size}
      height={size}
      {...(accessibilityLabel && {
        accessible: true,
        accessibilityRole: 'image',
        accessibilityLabel,
      })}
    >
      <Box
        flex={1}
        color={isDark ? 'qz-color-fill-iconContainer' : 'qz-color-fill-accent'}
        borderRadius="qz-dimension-border-radius-round"
      />
      <Box position="absolute" top={size * 0.06} left={size * 0.03}>
        <Pictogram name={behind} size={size * 0.52} />
      </Box>
      <Box position="absolute" bottom={size * 0.05} right={0}>
        <Pictogram name={main} size={size * 0.64} />
      </Box>
    </Box>
  );
}
