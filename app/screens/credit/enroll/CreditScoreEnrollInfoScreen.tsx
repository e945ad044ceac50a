import { EnrollScreen } from './EnrollScreen';
import { EnrollScreenWithQuery, type EnrollScreenWithQueryProps } from './EnrollScreenWithQuery';

/** With a number, the opener knew the subscription and nothing has to be asked first. */
export const CreditScoreEnrollInfoScreen = ({
  supportPhoneNumber,
  ...props
}: EnrollScreenWithQueryProps & { supportPhoneNumber: string | null }) =>
  supportPhoneNumber === null ? (
    <EnrollScreenWithQuery {...props} />
  ) : (
    <EnrollScreen
      {...props}
      supportPhoneNumber={supportPhoneNumber}
      description="Please complete this form to confirm your identity and access your Experian credit score."
    />
  );
