// What ends with the session needs no check of its own at each place, as long as it passes where the
// end is heard of: otherwise its answer or its timer would come in front of the next user.

const isCallOf = (node, name) =>
  node.type === 'CallExpression' && node.callee.type === 'Identifier' && node.callee.name === name;

/** Nobody holds it, so nobody can stop it. */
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
