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
 * The layout of the screens that select a new value for a rule, such as a category. The rule
 * changes only when the user presses "Done".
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
