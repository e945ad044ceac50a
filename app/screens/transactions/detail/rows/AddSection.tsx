/*
 * Puts together the rows for tags, note, rule and split, in that order. The rows share one set of
 * display props, and each one gets its own data and press handler. Which rows and borders appear
 * depends on the flags and on whether the transaction can be, or already is, split.
 */
import { Box, type ColorName, SectionHeader } from '~/component-library';
import type { TransactionTag } from '~/components/transactions/tags/TransactionTag';
import type { TransactionDetail_TransactionFragment } from '../TransactionDetail.generated';
import { EditTagsRow } from './EditTagsRow';
import { NoteRow } from './NoteRow';
import { RuleRow } from './RuleRow';
import { SplitRow } from './SplitRow';

interface Props {
  iconColor: ColorName;
  isV2_3: boolean;
  transaction: Pick<
    TransactionDetail_TransactionFragment,
    'note' | 'canSplit' | 'splitParentTransaction' | 'transactionRules'
  >;
  transactionTags: readonly TransactionTag[] | null;
  shortenedNames: boolean;
  showSectionHeaderText: boolean;
  showAddSectionIcons: boolean;
  showTagsSections: boolean;
  onPressNoteRow: () => void;
  onPressRuleRow: () => void;
  onPressSplitRow: () => void;
  onPressTagsRow: () => void;
}

/**
 * Keeps a gap above the rows when the header text is turned off. With `isV2_3`, neither the header
 * nor the gap is shown.
 */
const SPACER_HEIGHT = 12;

/** Shows the rows that add tags, a note, a rule or a split to a transaction. */
export function AddSection({
  iconColor,
  isV2_3,
  transaction: { note, canSplit, splitParentTransaction, transactionRules },
  transactionTags,
  shortenedNames,
  showSectionHeaderText,
  showAddSectionIcons,
  showTagsSections,
  onPressNoteRow,
  onPressRuleRow,
  onPressSplitRow,
  onPressTagsRow,
}: Props) {
  const row = { color: iconColor, shortenedNames, showAddSectionIcons };
  // A part of an existing split keeps the row even if `canSplit` is false, so that its split can
  // still be opened. The rule row uses the same value for its border, because it is the last row
  // if no split row follows.
  const isSplittable = canSplit || splitParentTransaction !== null;
  return (
    <>
      {!isV2_3 &&
        (showSectionHeaderText ? <SectionHeader label="Add" /> : <Box height={SPACER_HEIGHT} />)}
      {showTagsSections && <EditTagsRow {...row} tags={transactionTags} onPress={onPressTagsRow} />}
      <NoteRow {...row} note={note} onPress={onPressNoteRow} />
      <RuleRow
        {...row}
        ruleCount={transactionRules.edges.length}
        border={isSplittable}
        onPress={onPressRuleRow}
      />
      {isSplittable && (
        <SplitRow {...row} splitParent={splitParentTransaction} onPress={onPressSplitRow} />
      )}
    </>
  );
}
