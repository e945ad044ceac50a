import { Box, CloseButton_Deprecated, SafeAreaBox, ScreenLoader } from '~/component-library';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';

/**
 * The loader of a modal whose first page depends on a response. It has a close button, so that the
 * user can leave on a poor connection.
 */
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
