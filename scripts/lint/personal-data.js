// Forbids log calls that contain personal data or secrets, such as passwords. Logs become part of
// crash reports, which many people can read.

const LOG_METHODS = new Set(['error', 'warn', 'warning', 'info', 'debug', 'log']);
/**
 * Only the whole name counts, in any case: `Logger.warn()` and `this.log.warn()` are checked,
 * while `auditLogger.warn()` is not.
 */
const LOGGERS = /^(logger|log|console)$/i;
/**
 * The anchors and the missing `i` flag make this an exact match: `email` and `mail` are reported,
 * `userEmail` and `Email` are not.
 */
const PERSONAL =
  /^(e?mail|emailAddress|password|passcode|accessToken|refreshToken|authToken|idToken|ssn|socialSecurityNumber|phone|phoneNumber|birthday|dateOfBirth|accountNumber|routingNumber|cardNumber|cvc|tokens|credentials)$/;

/**
 * Reduces an expression to its last name, so `user.email` and `user?.email` both give `email`. A
 * computed access such as `row[email]` gives nothing, because the name in the brackets is a
 * variable and not the property that is read.
 */
const nameOf = (node) => {
  if (node?.type === 'Identifier') return node.name;
  if (node?.type === 'MemberExpression' && !node.computed) return node.property.name;
  if (node?.type === 'ChainExpression') return nameOf(node.expression);
  return undefined;
};

/**
 * Walks through the literals, templates and operators whose parts end up in the logged text. Calls
 * are yielded but not entered, so `mask(email)` passes. In objects the value counts and not the
 * key: `{ email: mask(email) }` passes, but `{ id: email }` is reported.
 */
function* valuesIn(node) {
  if (!node) return;
  yield node;
  if (node.type === 'ObjectExpression') {
    for (const property of node.properties) {
      yield* valuesIn(property.type === 'SpreadElement' ? property.argument : property.value);
    }
  } else if (node.type === 'ArrayExpression') {
    // A hole in an array, as in `[, name]`, is a null element, which the check at the top of this
    // generator absorbs.
    for (const element of node.elements) yield* valuesIn(element);
  } else if (node.type === 'TemplateLiteral') {
    for (const expression of node.expressions) yield* valuesIn(expression);
  } else if (node.type === 'BinaryExpression') {
    yield* valuesIn(node.left);
    yield* valuesIn(node.right);
  }
}

const noPersonalDataInLogs = {
  create(context) {
    return {
      CallExpression(node) {
        const { callee } = node;
        if (callee.type !== 'MemberExpression' || !LOG_METHODS.has(nameOf(callee))) return;
        if (!LOGGERS.test(nameOf(callee.object) ?? '')) return;
        for (const argument of node.arguments) {
          for (const value of valuesIn(argument)) {
            const name = nameOf(value);
            if (name && PERSONAL.test(name)) {
              context.report({ node: value, message: `Personal data in a log call: ${name}` });
            }
          }
        }
      },
    };
  },
};

module.exports = {
  meta: { name: 'house' },
  rules: { 'no-personal-data-in-logs': noPersonalDataInLogs },
};
