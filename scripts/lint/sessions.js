// Forbids timers and requests that may continue after the user has logged out. Otherwise their
// results could reach the next user.

const isCallOf = (node, name) =>
  node.type === 'CallExpression' && node.callee.type === 'Identifier' && node.callee.name === name;

/** Returns whether the code discards the timer's id. Without the id, nothing can stop the timer. */
function isLeftAlone({ parent }) {
  if (parent.type === 'ArrowFunctionExpression') {
    return parent.parent.type === 'NewExpression' && parent.parent.callee.name === 'Promise';
  }
  return ['ExpressionStatement', 'UnaryExpression'].includes(parent.type);
}

const noTimerLeftAlone = {
  create(context) {
    return {
      CallExpression(node) {
        if (!isCallOf(node, 'setTimeout') || !isLeftAlone(node)) return;
        context.report({
          node,
          message:
            'Nobody can stop this timer: use `runLater` or `sleep`, which end with the session.',
        });
      },
    };
  },
};

const noLateAnswer = {
  create(context) {
    return {
      CallExpression(node) {
        if (!isCallOf(node, 'fetch')) return;
        context.report({
          node,
          message:
            'This answers the next user, too: use `fetchWithTimeout`, which ends with the session.',
        });
      },
    };
  },
};

module.exports = {
  meta: { name: 'sessions' },
  rules: { 'no-timer-left-alone': noTimerLeftAlone, 'no-late-answer': noLateAnswer },
};
