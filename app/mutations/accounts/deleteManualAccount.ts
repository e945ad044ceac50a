import { createMutation } from '~/graphql/createMutation';
import { DeleteManualAccountDocument } from './DeleteManualAccount.generated';

export const deleteManualAccount = createMutation(() => DeleteManualAccountDocument);
