/*
 * Lets the user choose a monthly spend limit by typing, in steps of $1 or by dragging a line over
 * past spending. The outer component loads the data and mounts the inner editor only once there is
 * a viewer. From then on, the editor's hook holds the limit, and the field, the buttons and the
 * graph all work on that one value until Save submits it.
 */
import { useState } from 'react';
import {
  Box,
  Button,
  ButtonIcon,
  Row,
  ScreenLoader,
  ScrollBoxIfNeeded,
  Text,
  TextInputBase,
} from '~/component-library';
import { useFormQuery } from '~/graphql/useFormQuery';
import { getEditSpendLimitFragmentArgs } from '~/models/spending/spendLimitEditing';
import { SpendLimitEntryPoint } from '~/models/spending/SpendLimitEntryPoint';
import { EditSpendLimitGraph } from './EditSpendLimitGraph';
import { EditSpendLimitModalDocument } from './EditSpendLimitModal.generated';
import { useEditSpendLimit, type EditSpendLimitOptions } from './useEditSpendLimit';

/** Roughly the height of the editor, so that the sheet does not jump when the editor appears. */
const LOADING_HEIGHT = 400;

/**
 * Returns the typed digits without leading zeros. With seven digits, the number already exceeds the
 * largest limit, so further digits are dropped.
 */
const toDollars = (typed: string) => typed.replace(/\D/g, '').replace(/^0+/, '').slice(0, 7);

function Editor(options: EditSpendLimitOptions) {
  // Supplies the limit in two forms, as formatted text for the field and as a number for the
  // graph, along with the handlers that change and save it. Because both forms come from here, a
  // drag also updates the field, and typing also moves the line.
  const limit = useEditSpendLimit(options);
  // Affects only the color of the line below the field, not the limit.
  const [isTyping, setIsTyping] = useState(false);
  return (
    <Box flexShrink={1} ph={3} pb={3} gap={2}>
      <ScrollBoxIfNeeded keyboardShouldPersistTaps="handled">
        <Row alignItems="center" gap={1} mb={1.5}>
          <ButtonIcon
            icon="removeCircle"
            accessibilityLabel="Lower the limit by $1"
            onPress={limit.handleDecrement}
          />
          <Box
            flex={1}
            pb={0.5}
            bb={2}
            borderColor={isTyping ? 'qz-color-border-bold' : 'qz-color-border-default'}
          >
            <TextInputBase
              type="currencyDollars"
              accessibilityLabel="Spend limit"
              fontSize={36}
              textAlign="center"
              value={limit.formattedSpendLimit}
              onChange={(text) => limit.inputChangeHandler(toDollars(text))}
              onFocus={() => setIsTyping(true)}
              onBlur={() => setIsTyping(false)}
            />
          </Box>
          <ButtonIcon
            icon="addCircle"
            accessibilityLabel="Raise the limit by $1"
            onPress={limit.handleIncrement}
          />
        </Row>
        {limit.headerDescription}
        <Box mt={2}>
          <EditSpendLimitGraph
            spendLimit={limit.localSpendLimit}
            setLocalSpendLimit={limit.setLocalSpendLimit}
            spendingHistory={limit.spendingHistory}
            color="qz-color-data-secondary"
          />
        </Box>
      </ScrollBoxIfNeeded>
      <Button label="Save" isLoading={limit.isSaving} onPress={limit.handleSave} />
    </Box>
  );
}

/**
 * Closing is left to the caller: the close button calls onRequestClose directly, and the editor
 * receives it to call after a successful save.
 */
export function EditSpendLimitModal({ onRequestClose }: { onRequestClose: () => void }) {
  // Keeps the dates from when the sheet opened. New dates at midnight would load another history
  // and discard the user's input.
  const [variables] = useState(getEditSpendLimitFragmentArgs);
  const [{ data }] = useFormQuery({ query: EditSpendLimitModalDocument, variables });
  // The heading and the close button do not wait for the data, so the user can leave while the
  // query is still loading or if it returns no viewer.
  return (
    <>
      <Row pl={3} pr={1.5} pv={2} alignItems="center" justifyContent="space-between">
        <Text.HeadingXSmall accessibilityRole="header">Monthly Spend Limit</Text.HeadingXSmall>
        <ButtonIcon icon="close" accessibilityLabel="Close" onPress={onRequestClose} />
      </Row>
      {data?.viewer ? (
        <Editor
          editSpendLimitViewer={data.viewer}
          entryPoint={SpendLimitEntryPoint.spendLimitEditor}
          onRequestClose={onRequestClose}
        />
      ) : (
        <Box height={LOADING_HEIGHT}>
          <ScreenLoader loading />
        </Box>
      )}
    </>
  );
}
