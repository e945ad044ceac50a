// Parts that many pages show must not take a page away when their query fails.

const noneEssential = {
  create(context) {
    return {
      Property(node) {
        if (node.key.name !== 'isEssential' || node.value.value !== true) return;
        context.report({ node, message: 'Only the query that a page is about may be essential.' });
      },
    };
  },
};

module.exports = { meta: { name: 'queries' }, rules: { 'none-essential': noneEssential } };
