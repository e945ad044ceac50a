import { Box, CloseButton_Deprecated, SafeAreaBox, ScreenLoader } from '~/component-library';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';

/** For a modal whose first page hangs on an answer: on a poor connection the user can still leave. */
export function ModalLoader() {
  const closeModal = useCloseModal();
  return (
    <SafeAreaBox flex={1} backgroundColor="qz-color-surface-default">
      <ScreenLoader loading />
      <Box zIndex={2} alignSelf="flex-end" p={1.5}>
        <CloseButton_Deprecated onPress={() => void closeModal()} />
      </Box>
    </SafeAreaBox>
  );
}
