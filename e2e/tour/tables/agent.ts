/*
 * Maps the agent's set-up routes to their visits, which start in one of two ways: `agent` opens
 * the phone number modal directly, while `companion` follows a link into the chatbot onboarding.
 * Either can be followed by `toCode`, which submits a phone number.
 */
import { fill, link, nothing, open, press, type Tour } from '../steps.ts';

const agent = open('AppModal_AgentPhoneNumberOnboarding', { onContinue: nothing });
const companion = link('/dashboard/activateChatBotNoIntro');
/**
 * Needs a phone number form on screen, so it comes after `agent` or `companion`. Both visits that
 * use it are marked `changesData`.
 */
const toCode = [fill('Phone Number', '2125550123'), press('Continue')];

export const tour: Tour = {
  AppModal_ChatBotOnboarding: [
    { params: { channelName: 'twilio_rcs' } },
    { name: 'number', user: 'banks@example.com', steps: [companion] },
    { name: 'code', user: 'banks@example.com', changesData: true, steps: [companion, ...toCode] },
  ],
  AppModal_OnboardingChatbotAssistantTerms: {},
  AppModal_OnboardingChatbotBeta: { params: { onContinue: nothing } },
  AppModal_AgentPhoneNumberOnboarding: { hosts: 'the activation of the agent' },
  AgentPhoneNumberOnboarding_PhoneNumberCollection: { steps: [agent] },
  AgentPhoneNumberOnboarding_ConfirmCode: { changesData: true, steps: [agent, ...toCode] },
  AgentPhoneNumberOnboarding_Success: {
    steps: [agent, open('AgentPhoneNumberOnboarding_Success')],
  },
  AgentPhoneNumberOnboarding_Ineligible: {
    steps: [
      agent,
      open('AgentPhoneNumberOnboarding_Ineligible', {
        result: 'RCSNotSupported',
        reason: 'This number can’t receive RCS messages.',
      }),
    ],
  },
};
