/*
 * Maps the learning library, its categories and its articles, videos and slideshows to the steps
 * that reach them. Each path starts from one link to the library and goes on through the full
 * list, a category or the quiz.
 */
import { link, press, see, type Tour } from '../steps.ts';

const library = link('/link/learning');
const all = [library, press(/^View all: Readers/)];
const video = [...all, press(/^Pay yourself first/)];
/**
 * The dots match any character, so the pattern also fits a title written as 50/30/20.
 */
const story = [...all, press(/^The 50.30.20 split/)];
const quiz = [library, press('Take the quiz'), press("Let's go!")];
/**
 * The last slide of the story is five presses from the first, so the visit named `end` repeats
 * this step five times.
 */
const forward = press('Move Forward');

export const tour: Tour = {
  Home_Learning: [{ steps: [library] }, { name: 'below', steps: [library, see('Take A Quiz')] }],
  Learning_Budgeting: { steps: [library, press(/^View category: Best in Budget/)] },
  Learning_Debt: { steps: [library, press(/^Debt$/)] },
  Learning_Credit: { steps: [library, press(/^Credit$/)] },
  Learning_Investing: { steps: [library, press(/^Investing$/)] },
  Learning_AllContent: { steps: all },
  AppModal_FinEdCenterArticleView: [
    { steps: [...all, press(/^Your first budget/)] },
    {
      name: 'end',
      steps: [...all, press(/^Plan for the bills/), see('Was this article helpful?')],
    },
  ],
  AppModal_FinEdCenterVideoView: { steps: [...video, press('Pause'), press('Video Settings')] },
  AppModal_FinEdCenterVideoTranscript: {
    steps: [...video, press('Video Settings'), press('View Transcript')],
  },
  AppModal_FinEdCenterSlideshowView: [
    { steps: story },
    { name: 'slide', steps: [...story, press("Let's go!")] },
    { name: 'question', steps: [...quiz, press('Paying on time')] },
    {
      name: 'end',
      changesData: true,
      steps: [...story, press("Let's go!"), forward, forward, forward, forward, forward],
    },
  ],
};
