/*
 * Shows why a statement import failed, with two buttons for what to do next. The texts and the
 * choice of buttons come from `error`, and each press goes to a callback. It keeps no state, so it
 * stays visible until its parent renders something else.
 */
import { Box, ScreenFooter, ScreenTitle, ScrollBoxOverFooter } from '~/component-library';
import { AppleLogo } from './AppleLogo';
import type { ImportError } from './ImportError';

interface Props {
  error: ImportError;
  onRetry: () => void;
  onChooseAnother: () => void;
  onLeave: () => void;
}

export function AppleCardImportError({ error, onRetry, onChooseAnother, onLeave }: Props) {
  // `retryOverwriting` only changes the label of the first button. Both labels call the same
  // `onRetry` without an argument, so whoever passes `onRetry` must decide whether to overwrite.
  const { title, message, retryOverwriting, retryAnother } = error;
  return (
    <Box flex={1}>
      <ScrollBoxOverFooter
        ph={3}
        contentContainerStyle={CONTENT}
        footer={
          <ScreenFooter
            topButton={{ label: retryOverwriting ? 'Yes, replace' : 'Try again', onPress: onRetry }}
            bottomButton={
              retryAnother
                ? { label: 'Choose another', onPress: onChooseAnother }
                : { label: 'Do this later', onPress: onLeave }
            }
          />
        }
      >
        <AppleLogo />
        <ScreenTitle title={title} description={message} />
      </ScrollBoxOverFooter>
    </Box>
  );
}

const CONTENT = { gap: 24, paddingTop: 24, paddingBottom: 24 };
