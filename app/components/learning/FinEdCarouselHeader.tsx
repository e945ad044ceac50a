/*
 * Provides the title row of a learning carousel, with or without a link on its right side.
 */
import { Box, CardTitle } from '~/component-library';

export const FinEdCarouselHeader = ({ title }: { title: string }) => (
  <Box ph={2}>
    <CardTitle title={title} pb={0} />
  </Box>
);

interface Props {
  title: string;
  linkLabel: string;
  onLinkPress: () => void;
}

/**
 * The spoken label adds the title, as in "View all: Savings", because the link text alone does not
 * tell which carousel it belongs to.
 */
export const FinEdCarouselHeaderWithLink = ({ title, linkLabel, onLinkPress }: Props) => (
  <Box ph={2}>
    <CardTitle
      title={title}
      pb={0}
      rightContent="link"
      label={linkLabel}
      accessibilityLabel={`${linkLabel}: ${title}`}
      onPress={onLinkPress}
    />
  </Box>
);
