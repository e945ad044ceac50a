import { nothing, type Tour } from '../steps.ts';

export const tour: Tour = {
  AppModal_FinancialGoalsSurveyComment: {
    params: {
      title: 'Tell us more',
      subtitle: 'What would make saving easier?',
      onSubmit: nothing,
    },
  },
};
