import { createMutation } from '~/graphql/createMutation';
import { DeleteBalanceAlertDocument } from './DeleteBalanceAlert.generated';

export const deleteBalanceAlert = createMutation(() => DeleteBalanceAlertDocument);
