/*
 * Stacks a sheet's optional header and its drag handle. The handle ignores touches, so header
 * buttons beneath it still work.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Box } from '~/component-library';

interface Props {
  header?: ReactNode;
  hasDragHandle: boolean;
}

export const SheetTop = ({ header, hasDragHandle }: Props) => (
  <>
    {header}
    {hasDragHandle && (
      <View pointerEvents="none" style={header ? styles.overHeader : styles.alone}>
        <Box
          width={36}
          height={4}
          borderRadius="qz-dimension-border-radius-round"
          backgroundColor="qz-color-fill-dragHandle"
        />
      </View>
    )}
  </>
);

/**
 * Over a header, the handle takes up no height. Alone, it makes a strip 20 px high: 8 + 4 + 8.
 */
const styles = StyleSheet.create({
  overHeader: { position: 'absolute', top: 8, left: 0, right: 0, alignItems: 'center' },
  alone: { paddingVertical: 8, alignItems: 'center' },
});
