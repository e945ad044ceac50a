import { Row } from '~/component-library';
import { BulkEditMenuButton, type BulkEditMenuItem } from './BulkEditMenuButton';

interface Props {
  menuItems: readonly [BulkEditMenuItem, BulkEditMenuItem];
  /** If true, a line separates the row from the one below it. */
  top: boolean;
}

export const BulkEditMenuRow = ({ menuItems: [left, right], top }: Props) => (
  <Row flex={1} bb={top ? 1 : undefined} borderColor="qz-color-border-default">
    <BulkEditMenuButton {...left} right={false} />
    <BulkEditMenuButton {...right} right />
  </Row>
);
