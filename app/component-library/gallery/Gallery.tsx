/*
 * Renders a scrolling list of component groups under a light or dark theme that can be switched
 * while it is open. The chosen scheme is state in the outer component, and the theme provider
 * wraps the toggle as well as the groups, so one press restyles the whole screen. The groups are
 * plain data: a title and a map of ready-made elements, which a small helper lays out under
 * captions.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { ButtonToggle } from '../button/ButtonToggle';
import { Box } from '../primitives/Box';
import { Text } from '../text/Text';
import type { ColorScheme } from '../theme/Theme';
import { ThemeProvider } from '../theme/ThemeProvider';
import type { GalleryFamily } from './GalleryFamily';
import { families as allFamilies } from './families';

/**
 * `as const` keeps the values as the literals 'light' and 'dark' instead of `string`, so that they
 * can match `ColorScheme`.
 */
const SCHEMES = [
  { label: 'Light', value: 'light' },
  { label: 'Dark', value: 'dark' },
] as const;

/**
 * Titles must be unique, because they serve as React keys and form the test ID: 'Cards' gives
 * `gallery-Cards`. Variants appear in the order in which they are written.
 */
const Family = ({ title, variants }: GalleryFamily) => (
  <Box mb={5} testID={`gallery-${title}`}>
    <Text.HeadingSmall accessibilityRole="header" mb={2}>
      {title}
    </Text.HeadingSmall>
    {Object.entries(variants).map(([name, element]) => (
      <Box key={name} mb={2}>
        <Text.CaptionRegular color="qz-color-text-subtle" mb={0.5}>
          {name}
        </Text.CaptionRegular>
        {element}
      </Box>
    ))}
  </Box>
);

interface Props {
  /**
   * Read on the first render only; a later change of this prop does not switch the scheme.
   */
  initialScheme?: ColorScheme;
  /** The groups of components to show. Defaults to all groups. */
  families?: readonly GalleryFamily[];
}

/** Shows every component in every variant, for development. */
export function Gallery({ initialScheme = 'light', families = allFamilies }: Props) {
  const [colorScheme, setColorScheme] = useState<ColorScheme>(initialScheme);
  return (
    <ThemeProvider theme={{ colorScheme }}>
      <Box flex={1} color="qz-color-surface-subtle">
        <ScrollView>
          <Box p={2}>
            <ButtonToggle
              options={SCHEMES}
              selectedOption={colorScheme}
              onPress={setColorScheme}
              mb={3}
            />
            {families.map((family) => (
              <Family key={family.title} {...family} />
            ))}
          </Box>
        </ScrollView>
      </Box>
    </ThemeProvider>
  );
}
