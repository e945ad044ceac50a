// If an essential query fails, an error replaces the whole page. Components that appear on many
// pages must not cause that.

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
