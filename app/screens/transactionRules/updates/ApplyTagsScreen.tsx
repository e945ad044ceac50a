/*
 * Lets the user tick tags for a rule and mark it as tax deductible. The ticks live in local state
 * that starts from the shared rule, and pressing "Done" copies them back before the screen closes.
 * Standard tags are backed by a boolean and custom tags by a list, although both kinds are drawn
 * by the same row function.
 */
import { useState } from 'react';
import { ContentRowSelectable, CVColor, SectionHeader, useTheme } from '~/component-library';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import type { RuleTag } from '~/models/transactionRules/RuleState';
import { useTransactionRulesState } from '../useTransactionRulesState';
import type { EditorProps } from '../filters/FilterEditor';
import { ApplyTransactionTagListDocument } from './ApplyTransactionTagList.generated';
import { UpdateFrame } from './UpdateFrame';

export function ApplyTagsScreen({ onDone }: EditorProps) {
  const theme = useTheme();
  const { updates, setTagsUpdate, setTaxDeductibleUpdate } = useTransactionRulesState();
  // Rows under "Standard" read and write this flag. They do not enter `ticked`, so their ids are
  // not saved in the rule's tags.
  const [isTaxDeductible, setIsTaxDeductible] = useState(updates.taxDeductible);
  const [ticked, setTicked] = useState(updates.tags ?? []);
  const [{ data }] = useQuery({ query: ApplyTransactionTagListDocument, isEssential: true });
  const standard = useMemoizedNodesFromConnection(data?.viewer?.syntheticTransactionTags);
  const custom = useMemoizedNodesFromConnection(data?.viewer?.transactionTags);

  const renderRow = (
    { id, tagName }: RuleTag,
    color: string,
    selected: boolean,
    onChange: (isTicked: boolean) => void,
  ) => (
    <ContentRowSelectable
      key={id}
      input="checkbox"
      label={tagName}
      icon={{
        name: 'tag',
        containerColor: CVColor.render(color, theme),
        variant: 'transactionTag',
      }}
      border
      formProps={{ selected, onChange }}
    />
  );
  // "Done" is disabled when nothing is ticked and the saved rule has nothing to remove either. If
  // the rule has two tags and the user unticks both, `updates.tags.length` is still 2, so the
  // empty list can be saved.
  return (
    <UpdateFrame
      isLoading={!data}
      isDoneDisabled={
        !isTaxDeductible && ticked.length === 0 && !updates.taxDeductible && !updates.tags?.length
      }
      saveChoice={() => {
        setTaxDeductibleUpdate(isTaxDeductible);
        setTagsUpdate(ticked);
      }}
      onDone={onDone}
    >
      <SectionHeader label="Standard" />
      {standard.map((tag) =>
        renderRow(tag, 'qz-color-category-nonSpending-ignore', isTaxDeductible, setIsTaxDeductible),
      )}
      {custom.length > 0 && <SectionHeader label="Custom" />}
      {custom.map((tag) => {
        // The ticked tags without this one, which serves both purposes below. With Home and Trip
        // ticked, the row for Home gets one other tag; 1 < 2 means it is selected. Ticking appends
        // to this list, so a tag cannot appear twice.
        const others = ticked.filter(({ id }) => id !== tag.id);
        return renderRow(
          tag,
          tag.colors?.base ?? 'qz-color-category-custom-sealBlue',
          others.length < ticked.length,
          (isTicked) => setTicked(isTicked ? [...others, tag] : others),
        );
      })}
    </UpdateFrame>
  );
}
