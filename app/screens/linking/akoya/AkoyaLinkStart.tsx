import { Box, Spinner } from '~/component-library';
import type { AkoyaLinkProps } from './AkoyaLink';
import { AkoyaLinkEmbeddedBrowser } from './AkoyaLinkEmbeddedBrowser';

/** Shown in the app while the user is on the bank's pages. */
export const AkoyaLinkStart = (props: AkoyaLinkProps) => (
  <Box flex={1} alignItems="center" justifyContent="center">
    <Spinner size="large" />
    <AkoyaLinkEmbeddedBrowser {...props} />
  </Box>
);
