/*
 * Draws a sheet of pictograms with their names, below one large sample in a container. The grid
 * follows the keys of the generated map, so it needs no edit when that map changes.
 */
import { Pictogram } from '~/component-library/pictograms/Pictogram';
import type { PictogramName } from '~/component-library/pictograms/getPictogramByName';
import { pictograms } from '~/component-library/pictograms/generated/pictograms';
import { Box } from '~/component-library/primitives/Box';
import { Row } from '~/component-library/primitives/Row';
import { Text } from '~/component-library/text/Text';

/**
 * The cast is needed because `Object.keys` gives `string[]`, while `Pictogram` takes a name from
 * the union.
 */
const names = Object.keys(pictograms) as PictogramName[];

export const PictogramsGallery = () => (
  <Box p={2} gap={2} backgroundColor="qz-color-surface-default">
    <Pictogram name="homeEquity" size={160} hasContainer />
    <Row wrap>
      {names.map((name) => (
        <Box key={name} minWidth={112} p={1} alignItems="center">
          <Pictogram name={name} />
          <Text.CaptionSmall align="center">{name}</Text.CaptionSmall>
        </Box>
      ))}
    </Row>
  </Box>
);
