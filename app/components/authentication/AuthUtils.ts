import type { Route } from '~/navigation/helpers/Route';

export interface Names {
  firstName: string;
  lastName: string;
}

export interface GenericSSOError {
  /** The screen on which the error occurred. */
  screen: Route | string;
  goToWelcome?: boolean;
  errorMessage?: string;
}

/**
 * The data that users enter before they are signed in, and the steps from one screen to the next.
 */
export interface AuthUtils {
  names: Names | undefined;
  /** The e-mail address that was last submitted for a sign-up. */
  email: string | undefined;
  signupVelmorErrorMessage: string | null;
  /**
   * Checks the e-mail address and opens the next screen. If the check fails, sets
   * `signupVelmorErrorMessage` instead of rejecting.
   */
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
  /**
   * Creates the app account for the user's new Velmor account, and signs the user in. Rejects if
   * the app account could not be created.
   */
  handleSignupAfterVelmorAccountCreation: () => Promise<void>;
  /**
   * Links the user's app account with their Velmor account, and signs the user in. Rejects if the
   * accounts could not be linked.
   */
  linkAccountsAndLogin: (token: string) => Promise<void>;
  showGenericSSOError: (error: GenericSSOError) => void;
  handleGoToTermsAndPolicies: () => void;
  handleResetToWelcome: () => void;
}
