import { createMutation } from '~/graphql/createMutation';
import { RequestBankSupportDocument } from './RequestBankSupport.generated';

export const requestBankSupport = createMutation(() => RequestBankSupportDocument);
