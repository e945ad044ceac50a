import { requirePerson } from '../../context.ts';
import type { Controls } from '../../domain.ts';
import { settings } from '../../support/settings.ts';
import { enteredAttributes } from '../shell/userAttributes.ts';

export default {
  /**
   * Lets tests check the user's answers from sign-up and onboarding, because no screen shows them.
   */
  answers(context) {
    const user = context.db
      .prepare('SELECT signup_answers FROM users WHERE id = ?')
      .get(requirePerson(context));
    return {
      signup: JSON.parse((user?.['signup_answers'] as string | null) ?? 'null'),
      attributes: enteredAttributes(context),
      survey: JSON.parse(settings(context).get('attribution_survey') ?? 'null'),
    };
  },
} satisfies Controls;
