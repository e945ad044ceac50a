import { EnrollScreen } from './EnrollScreen';
import { EnrollScreenWithQuery, type EnrollScreenWithQueryProps } from './EnrollScreenWithQuery';

/** If `supportPhoneNumber` is null, the enrollment status is unknown and must be loaded first. */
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
