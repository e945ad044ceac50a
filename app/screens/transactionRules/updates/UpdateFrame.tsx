import type { ReactNode } from 'react';
import { Box, ScreenFooter, ScreenLoader, ScrollBox } from '~/component-library';
import type { EditorProps } from '../filters/FilterEditor';

interface Props extends EditorProps {
  saveChoice: () => void;
  isLoading?: boolean | undefined;
  isDoneDisabled?: boolean | undefined;
  isDoneHidden?: boolean | undefined;
  children: ReactNode;
}

/**
 * The layout of the screens where the user selects from a list what a rule changes. Leaving such a
 * screen without "Done" saves nothing.
 */
export function UpdateFrame({
  saveChoice,
  onDone,
  isLoading,
  isDoneDisabled,
  isDoneHidden,
  children,
}: Props) {
  const finish = (): void => {
    saveChoice();
    onDone();
  };
  return (
    <>
      <Box flex={1}>
        <ScreenLoader loading={isLoading} />
        <ScrollBox flex={1}>{!isLoading && children}</ScrollBox>
      </Box>
      {!isDoneHidden && (
        <ScreenFooter
          hasBorder
          topButton={{ label: 'Done', isDisabled: isDoneDisabled, onPress: finish }}
        />
      )}
    </>
  );
}
