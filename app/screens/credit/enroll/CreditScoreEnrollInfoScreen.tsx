import { EnrollScreen } from './EnrollScreen';
import { EnrollScreenWithQuery, type EnrollScreenWithQueryProps } from './EnrollScreenWithQuery';

/**
 * Shows the form at once if `supportPhoneNumber` is known. If it is null, loads the number and the
 * enrollment status first.
 */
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
