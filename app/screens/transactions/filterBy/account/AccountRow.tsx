/*
 * Draws one account as a checkbox row that holds no selection itself: the parent passes
 * `isSelected` down and gets a tap back as a function that changes the selected ids.
 */
import { memo } from 'react';
import { ContentRowSelectable, InstitutionLogo } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { getInstitutionNameAndNumber } from '~/models/accounts/getInstitutionNameAndNumber';
import { toggleId } from '../toggleId';
import { AccountRowFragmentFragmentDoc } from './AccountRow.generated';

interface Props {
  account: FragmentType<typeof AccountRowFragmentFragmentDoc>;
  setAccountIds: (change: (ids: readonly string[]) => readonly string[]) => void;
  hasBorder: boolean;
  isSelected: boolean;
}

export const AccountRow = memo(function AccountRow({
  account,
  setAccountIds,
  hasBorder,
  isSelected,
}: Props) {
  const { id, name, number, institution } = getFragment(AccountRowFragmentFragmentDoc, account);
  return (
    <ContentRowSelectable
      input="checkbox"
      label={name}
      description={getInstitutionNameAndNumber(institution?.name, number)}
      border={hasBorder}
      logo={<InstitutionLogo institution={institution} size={36} />}
      formProps={{
        selected: isSelected,
        // Passes a function instead of a finished list, so the toggle works on the latest ids and
        // the memoized row needs no `accountIds` prop.
        onChange: () => setAccountIds((ids) => toggleId(ids, id)),
      }}
    />
  );
});
