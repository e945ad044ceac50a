/*
 * Maps the links for settings, help, support chat, notifications and the data-sharing opt-out to
 * their screens. Many entries only name a route with fixed params; a few run a handler that asks
 * the service or performs several steps in order. The handlers that ask the service still open a
 * screen if no data comes back.
 */
import { CCPAOptOut } from '~/analytics/CCPAOptOut';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { createOpenAccountsScreenHandler } from '~/navigation/helpers/accounts/createOpenAccountsScreenHandler';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { returnToHome } from '~/navigation/helpers/returnToHome';
import { Route } from '~/navigation/helpers/Route';
import { openSettingsDrawer } from '~/navigation/helpers/settingsDrawer';
import {
  showSupportChat,
  showSupportChatForConversation,
} from '~/navigation/helpers/support/showSupportChat';
import { externalLinks } from '~/platform/externalLinks/externalLinks';
import type { DeepLinkAction, DeepLinkActions } from '../DeepLinkAction';
import { fromWidget, modal, stack } from '../open';
import { readNodeId, getText } from '../readQuery';
import { CcpaOptOutDeepLinkDocument } from './CCPAOptOutDeepLink.generated';
import { HelpDeepLinkDocument } from './HelpDeepLink.generated';

/**
 * Applies an opt-out that the service already has on record to this device. The dashboard opens in
 * either case, so the user always lands on a screen.
 */
const optOutOfDataSharing: DeepLinkAction = async () => {
  // 'network-only' skips the cache, which could still hold the preferences from before the user's
  // choice.
  const { data } = await executeGraphQLQuery(
    CcpaOptOutDeepLinkDocument,
    {},
    { requestPolicy: 'network-only' },
  );
  // Optional chaining makes missing preferences count as no opt-out, so tracking then continues
  // unchanged.
  if (data?.viewer?.dataSharingPreferences?.includes('ccpa')) CCPAOptOut();
  await jumpToHomeScreen(Route.Home_Dashboard);
};

const openHelp: DeepLinkAction = async () => {
  const { data } = await executeGraphQLQuery(HelpDeepLinkDocument);
  const viewer = data?.viewer;
  // Without a viewer the page still opens, with an empty list of preferences, no email and
  // `shouldShowCanny` false. The loose `!= null` covers both null and undefined.
  await navigateHomeStack(Route.HomeStack_SettingsHelp, {
    dataSharingPreferences: viewer?.dataSharingPreferences ?? [],
    email: viewer?.email,
    shouldShowCanny: viewer != null,
  });
};

/** Returns to home first, because pages and modals would cover the settings drawer. */
const openSettings: DeepLinkAction = async () => {
  await returnToHome();
  await openSettingsDrawer();
};

/**
 * Both accounts links open the same screen, but each passes its own path, which the widget tests
 * expect in the tracked event. The passcode link leaves the app for the system's settings; its
 * `catch` turns a failure into a link that does nothing instead of an unhandled rejection.
 */
export const settingsActions: DeepLinkActions = {
  '/ccpa-opt-out': optOutOfDataSharing,
  '/help': openHelp,
  '/support/chat': () => showSupportChat(),
  '/support/chat/:conversationId': ({ params }) =>
    showSupportChatForConversation(params.conversationId ?? ''),
  '/settings/accounts': createOpenAccountsScreenHandler('/settings/accounts'),
  '/dashboard/accounts': createOpenAccountsScreenHandler('/dashboard/accounts'),
  '/settings/rules': modal(Route.AppModal_SettingsCategoriesAndTransactionRules, { mode: 'rules' }),
  '/dashboard/manageCategories': stack(Route.HomeStack_SettingsCategoriesAndTransactionRules, {
    mode: 'categories',
  }),
  '/settings/passcode': fromWidget('Settings Passcode', () =>
    externalLinks.openUrl('App-prefs:PASSCODE').catch(() => undefined),
  ),
  '/settings/profile': ({ query }) =>
    navigateHomeStack(Route.HomeStack_SettingsProfile, { action: getText(query, 'action') }),
  '/dashboard/profile': stack(Route.HomeStack_SettingsProfile, {}),
  '/settings/appAppearance': stack(Route.HomeStack_SettingsAppAppearance),
  '/settings': openSettings,
  '/dashboard/notifications': modal(Route.AppModal_SettingsNotifications, {}),
  '/dashboard/inbox': modal(Route.AppModal_Notifications),
  '/dashboard/activateChatBotWithIntro': modal(Route.AppModal_ChatBotOnboarding, {
    channelName: 'twilio_rcs',
  }),
  '/dashboard/activateChatBotNoIntro': modal(Route.AppModal_ChatBotOnboarding, {
    channelName: 'twilio_rcs',
    skipIntro: true,
  }),
  '/dashboard/ai-companion-terms': modal(Route.AppModal_OnboardingChatbotAssistantTerms),
  '/dashboard/help/suggestFeature': modal(Route.AppModal_CannyScreen),
  '/dashboard/account/:globalAccountId': ({ params }) =>
    navigateHomeStack(Route.HomeStack_AccountScreen, {
      accountNodeId: readNodeId(params, 'globalAccountId'),
    }),
};
