import type { Resolvers } from '../../schema.generated.ts';
import { accounts } from '../accounts/rows.ts';

const resolvers: Resolvers = {
  User: {
    debtPaydownDebtSignal: (_, __, context) => ({
      hasSignal: [...accounts(context).values()].some(
        ({ enabled, category, balance }) => enabled && category === 'credit' && balance > 0,
      ),
    }),
  },
};

export default resolvers;
