/*
 * Covers the outer frame of the app and the general-purpose sheets. The frame entries have no
 * steps; they only say what the screen hosts or where it forwards. The sheets for dates, addresses
 * and selections get fixed parameters with a callback that does nothing, so they open without a
 * calling screen. The notification sheet also needs a device state, with push permission denied.
 */
import { link, nothing, press, see, type Tour } from '../steps.ts';

export const tour: Tour = {
  Startup_Splash: { forwards: 'to the app, once it has started and is unlocked' },
  Startup_App: { hosts: 'the signed-in or the signed-out app' },
  App_Main: { hosts: 'the signed-in app' },
  App_Authentication: { hosts: 'the signed-out app' },
  AppModal_Main: { hosts: 'the home stack' },
  HomeStack_Main: { hosts: 'the drawer' },
  HomeStack_BudgetExperienceL2: { hosts: 'the budget' },
  HomeOrOnboarding_Main: [
    { name: 'more menu', steps: [press('More')] },
    {
      name: 'shorter more menu',
      variants: {
        'budget-in-more-menu': 'off',
        'credit-card-debt-paydown-plan-new-users-mar-2026': 'off',
        'financial-goals-v1.0-savings-tab': 'on',
        'fin-ed-library': 'off',
      },
      steps: [press('More'), see('Net Worth')],
    },
  ],
  AppModal_Alert: { steps: [link('/settings'), press('Log Out')] },
  AppModal_Calendar: { params: { date: '2026-02-14', onChange: nothing } },
  AppModal_AddressInput: { params: { onChange: nothing } },
  AppModal_Select: {
    params: {
      title: 'State',
      options: [
        { label: 'Ohio', value: 'OH' },
        { label: 'Oregon', value: 'OR' },
      ],
      onChange: nothing,
    },
  },
  AppModal_EnablePushNotificationModal: {
    device: { push: { permission: 'denied' } },
    params: { hideCloseButton: true },
  },
};
