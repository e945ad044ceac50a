/*
 * Declares the parameters of the chatbot and agent phone number routes and maps the modal ones to
 * loaders that import their component when called. The phone number modal opens a navigator rather
 * than a single screen, and its steps have parameter types of their own.
 */
import { Route } from '~/navigation/helpers/Route';
import type { ChatBotOnboarding } from '~/screens/agent/companion/ChatBotOnboarding';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.AppModal_ChatBotOnboarding]: ParamsFrom<typeof ChatBotOnboarding>;
    [Route.AppModal_OnboardingChatbotAssistantTerms]: undefined;
    /**
     * The callback is required, so whoever opens the modal decides what comes next. A function
     * can't be written to JSON, so these params would not survive being serialized.
     */
    [Route.AppModal_OnboardingChatbotBeta]: { onContinue: () => void };
    [Route.AppModal_AgentPhoneNumberOnboarding]: {
      onContinue: () => void;
      /**
       * If `isOnboardingContext` is true, called instead of `onContinue`, and also when the user
       * closes the modal. Otherwise, never called.
       */
      onActivateLater?: () => void;
      isOnboardingContext?: boolean;
      phoneNumber?: string;
    };
    [Route.AgentPhoneNumberOnboarding_PhoneNumberCollection]: undefined;
    [Route.AgentPhoneNumberOnboarding_ConfirmCode]: undefined;
    [Route.AgentPhoneNumberOnboarding_Success]: undefined;
    /**
     * Both strings are required, so this step can be opened only once the outcome is known.
     */
    [Route.AgentPhoneNumberOnboarding_Ineligible]: { reason: string; result: string };
  }
}

export const agent = {
  [Route.AppModal_ChatBotOnboarding]: async () =>
    (await import('~/screens/agent/companion/ChatBotOnboarding')).ChatBotOnboarding,
  [Route.AppModal_OnboardingChatbotAssistantTerms]: async () =>
    (await import('~/screens/agent/companion/VelmorMoneyCompanionToS')).VelmorMoneyCompanionToS,
  [Route.AppModal_OnboardingChatbotBeta]: async () =>
    (await import('~/screens/agent/beta/OnboardingChatbotBetaSkipModal'))
      .OnboardingChatbotBetaSkipModal,
  [Route.AppModal_AgentPhoneNumberOnboarding]: async () =>
    (await import('../agent/AgentPhoneNumberOnboardingNavigator'))
      .AgentPhoneNumberOnboardingNavigator,
} satisfies ScreenLoaders;
