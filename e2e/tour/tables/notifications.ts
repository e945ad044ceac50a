/*
 * Maps the notifications modal to the steps that show its reviews, its feed and its empty state.
 */
import { open, press, see, type Tour } from '../steps.ts';

/**
 * Named visits that go further into the modal have their own steps, so they must open it
 * themselves with this step.
 */
const bell = open('AppModal_Notifications');

export const tour: Tour = {
  // Opening the notifications changes data, because they count as read from then on.
  AppModal_Notifications: [
    { changesData: true },
    {
      name: 'review',
      changesData: true,
      steps: [bell, press('Remind me later'), press('Got it'), see('View all')],
    },
    {
      name: 'month',
      changesData: true,
      isAlone: true,
      steps: [
        bell,
        press('Remind me later'),
        press('Got it'),
        press('View all'),
        press('Looks good'),
        see('See spending'),
      ],
    },
    { name: 'feed', changesData: true, steps: [bell, see('Earlier')] },
    { name: 'empty', user: 'new@example.com' },
  ],
};
