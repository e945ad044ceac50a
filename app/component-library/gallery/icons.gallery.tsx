/*
 * Draws one sheet of logo marks and icons for checking by eye. Both grids come from the keys of
 * the maps that define them, `logoMarkVariantConfig` and `ICONS`, so a new entry there shows up
 * without a change here. The `VelmorFOCLogo` samples are listed by hand.
 */
import { Icon } from '~/component-library/icons/Icon';
import { ICONS } from '~/component-library/icons/ICONS';
import { LogoMark, logoMarkVariantConfig } from '~/component-library/logo-marks/LogoMark';
import { VelmorFOCLogo } from '~/component-library/logo-marks/VelmorFOCLogo';
import { Box } from '~/component-library/primitives/Box';
import { Row } from '~/component-library/primitives/Row';
import { Text } from '~/component-library/text/Text';
import { useTheme } from '~/component-library/theme/useTheme';

/**
 * `Object.keys` is typed as `string[]`; the cast gives back the key union for the `variant` prop.
 */
const variants = Object.keys(logoMarkVariantConfig) as (keyof typeof logoMarkVariantConfig)[];

/** Every icon with its name, and the logo marks in all variants. */
export function IconsGallery() {
  // `VelmorFOCLogo` is told about the ground through a prop, so the theme is read here and a
  // change of scheme renders the sheet again.
  const onDark = useTheme().colorScheme === 'dark';
  return (
    <Box p={2} gap={2} backgroundColor="qz-color-surface-default">
      <Row wrap gap={2} alignItems="center">
        {variants.map((variant) => (
          <Row key={variant} gap={1} p={1} backgroundColor="qz-color-fill-accent">
            <LogoMark variant={variant} size={48} />
            <LogoMark variant={variant} size={48} hasContainer />
          </Row>
        ))}
        <VelmorFOCLogo onDark={onDark} />
        <VelmorFOCLogo variant="loans" onDark={onDark} height={17} />
        <VelmorFOCLogo variant="loans" onDark={onDark} isStacked />
      </Row>
      <Row wrap>
        {Object.keys(ICONS).map((name) => (
          <Box key={name} minWidth={88} p={0.5} alignItems="center">
            <Icon name={name} />
            <Text.CaptionSmall align="center">{name}</Text.CaptionSmall>
          </Box>
        ))}
      </Row>
    </Box>
  );
}
