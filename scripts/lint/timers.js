// A timer that nobody holds can't be stopped: it would go off in front of the next user.

const isTimer = (node) =>
  node?.type === 'CallExpression' &&
  node.callee.type === 'Identifier' &&
  node.callee.name === 'setTimeout';

const noneLeftAlone = {
  create(context) {
    return {
      ExpressionStatement({ expression }) {
        const call = expression.type === 'UnaryExpression' ? expression.argument : expression;
        if (!isTimer(call)) return;
        context.report({
          node: call,
          message: 'Nobody can stop this timer: use `runLater`, which ends with the session.',
        });
      },
    };
  },
};

module.exports = { meta: { name: 'timers' }, rules: { 'none-left-alone': noneLeftAlone } };
