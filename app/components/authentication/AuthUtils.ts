import type { Route } from '~/navigation/helpers/Route';

export interface Names {
  firstName: string;
  lastName: string;
}

export interface GenericSSOError {
  /** Where it happened. */
  screen: Route | string;
  goToWelcome?: boolean;
  errorMessage?: string;
}

/** What the signed-out screens have gathered, and how they lead to each other. */
export interface AuthUtils {
  names: Names | undefined;
  /** The e-mail of the last sign-up check. */
  email: string | undefined;
  signupVelmorErrorMessage: string | null;
  /** Never rejects: what went wrong stands in `signupVelmorErrorMessage`. */
  handleSubmitSignupVelmorEmail: (form: { email: string }) => Promise<void>;
  clearSignupVelmorErrorMessage: () => void;
  handleStartLogin: () => void;
  handleChooseSignupIntent: () => void;
  handleChooseSavingsGoal: () => void;
  handleChooseGoal: () => void;
  handleChooseFirstUserSegment: (choice: { answer: boolean | string }) => void;
  handleChooseSecondUserSegment: (choice: { answer: boolean | string }) => void;
  handleTellUsAboutYourself: (
    person: Names & { existingAccountWarningDisplayed?: boolean },
  ) => void;
  handleSignInWithVelmor: () => void;
  /** Rejects when the account could not be created. */
  handleSignupAfterVelmorAccountCreation: () => Promise<void>;
  /** Rejects when the accounts could not be linked. */
  linkAccountsAndLogin: (token: string) => Promise<void>;
  showGenericSSOError: (error: GenericSSOError) => void;
  handleGoToTermsAndPolicies: () => void;
  handleResetToWelcome: () => void;
}
