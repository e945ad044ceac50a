import { createMutation } from '~/graphql/createMutation';
import { ChangeTransactionDatesDocument } from './ChangeTransactionDates.generated';

export const changeDates = createMutation(() => ChangeTransactionDatesDocument);
