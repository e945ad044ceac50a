/*
 * Draws one transaction tag as a row with a colored icon, its name and, if the rollout allows it,
 * a note on what the tag is ignored from. An editable tag opens the edit modal by its id; other
 * tags get neither a chevron nor a press handler.
 */
import { ContentRow, CVColor, useTheme } from '~/component-library';
import type { TransactionTag } from '~/components/transactions/tags/TransactionTag';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useTagsFeatureRollout } from '../useTagsFeatureRollout';

/**
 * The keys must match the values of `ignoreFrom`: a tag with 'budget' reads "Ignored from budget",
 * and a tag with null gets no description.
 */
export const TRANSACTION_TAG_IGNORE_FROM_DESCRIPTION = {
  budget: 'Ignored from budget',
  everything: 'Ignored from everything',
};

interface Props {
  tag: Pick<TransactionTag, 'id' | 'tagName' | 'canEdit' | 'ignoreFrom' | 'color'>;
  border?: boolean | undefined;
}

export function TransactionListItemTag({
  tag: { id, tagName, canEdit, ignoreFrom, color },
  border,
}: Props) {
  const theme = useTheme();
  const { canViewTagIgnoreFrom } = useTagsFeatureRollout();
  return (
    <ContentRow
      icon={{
        name: 'tag',
        containerColor: CVColor.render(color ?? 'qz-color-category-custom-sealBlue', theme),
        variant: 'transactionTag',
      }}
      label={tagName}
      description={
        canViewTagIgnoreFrom && ignoreFrom && TRANSACTION_TAG_IGNORE_FROM_DESCRIPTION[ignoreFrom]
      }
      border={border}
      indicator={canEdit && 'chevronRight'}
      onPress={
        canEdit ? () => void openModal(Route.AppModal_TransactionTagEditModal, { id }) : undefined
      }
    />
  );
}
