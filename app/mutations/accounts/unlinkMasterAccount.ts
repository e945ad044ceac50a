import { createMutation } from '~/graphql/createMutation';
import { UnlinkMasterAccountDocument } from './UnlinkMasterAccount.generated';

export const unlinkMasterAccount = createMutation(() => UnlinkMasterAccountDocument);
