// Forbids essential queries in components that many pages share. If an essential query fails, an
// error replaces the whole page.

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
