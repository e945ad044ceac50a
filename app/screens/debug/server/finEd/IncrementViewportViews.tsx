/*
 * Lets a debug user edit the number of viewport views for each piece of content. The rows are a
 * local copy made when the dialog opens. `CountEditor` reports each change upwards, the parent
 * replaces that one row, and nothing reaches the store until Save turns the counts back into views
 * with `contentArrayToViews`. Cancel therefore just drops the copy.
 */
import { useState } from 'react';
import { ScrollView, TextInput } from 'react-native';
import { Box, Button, Row, Text, useTheme } from '~/component-library';
import { setViews } from '~/state/slices/finEdContent/setViews';
import { useRedux } from '~/state/store/useRedux';
import { forDebugUsers } from '../../blocks/forDebugUsers';
import { ConfirmChange } from './ConfirmChange';
import {
  contentArrayToViews,
  contentViewsToArray,
  getStaleFill,
  type ViewCount,
} from './viewCounts';

const ON_FILL = 'qz-color-text-alwaysDark';
/** Limits a typed number of views to 99, because the app stores and sends each view separately. */
const MOST_DIGITS = 2;

/**
 * Edits one count through two buttons and a text field. It keeps no state of its own: each change
 * goes out through `onChange` and comes back as `numViews`, which is NaN after input that is not a
 * number.
 */
function CountEditor({
  contentId,
  numViews,
  onChange,
}: ViewCount & { onChange: (numViews: number) => void }) {
  // The React Native `TextInput` takes a real colour in its style, not a token name as `Text`
  // does, so the token is resolved through the theme.
  const color = useTheme().color(ON_FILL);
  // Treats NaN as 0 for the buttons. After unreadable input the field is empty, "-" is disabled
  // and "+" gives 1. Clearing the field gives 0, because `Number('')` is 0.
  const count = numViews || 0;
  return (
    <Row p={1} gap={0.5} alignItems="center" backgroundColor={getStaleFill(numViews)}>
      <Box flex={1}>
        <Text.CaptionRegular color={ON_FILL}>{contentId}</Text.CaptionRegular>
      </Box>
      <Button
        label="-"
        accessibilityLabel={`One view fewer of ${contentId}`}
        size="medium"
        variant="primaryOnDark"
        isDisabled={count <= 0}
        onPress={() => onChange(count - 1)}
      />
      <TextInput
        accessibilityLabel={`Views of ${contentId}`}
        keyboardType="numeric"
        maxLength={MOST_DIGITS}
        selectTextOnFocus
        style={{ width: 30, padding: 0, textAlign: 'center', color }}
        value={Number.isNaN(numViews) ? '' : String(numViews)}
        onChangeText={(text) => onChange(Number(text))}
      />
      <Button
        label="+"
        accessibilityLabel={`One view more of ${contentId}`}
        size="medium"
        variant="primaryOnDark"
        onPress={() => onChange(count + 1)}
      />
    </Row>
  );
}

export const IncrementViewportViews = forDebugUsers(function IncrementViewportViews({
  onRequestClose,
}: {
  onRequestClose: () => void;
}) {
  // Also needed on saving, because the rows hold only counts, while the views themselves have to
  // come from the store.
  const stored = useRedux((state) => state.finEdContent.contentViews);
  // The function runs on the first render only, so later store updates do not overwrite edits in
  // progress. Content without stored views gets no row and cannot be added here.
  const [rows, setRows] = useState(() => contentViewsToArray(stored));

  return (
    <ConfirmChange
      heading="View and edit the users current content viewport states."
      paragraphs={[
        'If a piece of content has been in the viewport greater than 3x it will be replaced on the next session',
      ]}
      confirmLabel="Save"
      onConfirm={() => setViews(contentArrayToViews(stored, rows))}
      success="Successfully updated viewport views"
      onClose={onRequestClose}
    >
      <Box b={1} borderColor="qz-color-border-alwaysDark" minHeight={24} maxHeight={300}>
        <ScrollView nestedScrollEnabled>
          {rows.map((row) => (
            <CountEditor
              key={row.contentId}
              {...row}
              onChange={(numViews) =>
                setRows(rows.map((other) => (other === row ? { ...row, numViews } : other)))
              }
            />
          ))}
        </ScrollView>
      </Box>
    </ConfirmChange>
  );
});
