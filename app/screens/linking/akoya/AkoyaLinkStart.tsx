import { Box, Spinner } from '~/component-library';
import type { AkoyaLinkProps } from './AkoyaLink';
import { AkoyaLinkEmbeddedBrowser } from './AkoyaLinkEmbeddedBrowser';

/** Opens the bank's website, and shows a spinner until the user returns from it. */
export const AkoyaLinkStart = (props: AkoyaLinkProps) => (
  <Box flex={1} alignItems="center" justifyContent="center">
    <Spinner size="large" />
    <AkoyaLinkEmbeddedBrowser {...props} />
  </Box>
);
