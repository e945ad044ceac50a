// Makes sure that each action is dispatched exactly once. Some functions dispatch their action
// themselves, and others leave that to the caller.

const { existsSync, readFileSync } = require('node:fs');
const path = require('node:path');

const app = path.join(__dirname, '../../app');

/** Returns the exports of a module that create actions, and whether they also dispatch them. */
function findCreators(text) {
  const creators = new Map();
  for (const declaration of text.split(/^export const /m).slice(1)) {
    const [, name, value] = /^(\w+|\{[^}]*\})\s*=\s*([^]*)/.exec(declaration) ?? [];
    if (/^(createBoundAction|bindActionCreator)\b/.test(value)) creators.set(name, true);
    else if (/^createAction\b|\): AppThunk\b/.test(value)) creators.set(name, false);
    else if (/^\w+\.actions\b/.test(value)) {
      for (const [action] of name.matchAll(/\w+/g)) creators.set(action, false);
    }
  }
  return creators;
}

const modules = new Map();

function creatorsOf(source, importer) {
  if (!/^[.~]/.test(source)) return new Map();
  const file = source.startsWith('~')
    ? path.join(app, source.slice(2))
    : path.resolve(path.dirname(importer), source);
  if (!modules.has(file)) {
    const exists = existsSync(`${file}.ts`);
    modules.set(file, exists ? findCreators(readFileSync(`${file}.ts`, 'utf8')) : new Map());
  }
  return modules.get(file);
}

const nameOf = (callee) => (callee.type === 'MemberExpression' ? callee.property : callee).name;

/**
 * Returns the name of the function that receives the expression as an argument. For `show()` in
 * `dispatch(isOn && show())`, this is `dispatch`.
 */
function receiverOf(node) {
  const { parent } = node;
  if (parent.type === 'ConditionalExpression' || parent.type === 'LogicalExpression') {
    return receiverOf(parent);
  }
  return parent.type === 'CallExpression' && parent.callee !== node ? nameOf(parent.callee) : null;
}

/**
 * Returns whether an exported arrow function returns this expression. If the expression is an
 * action, the function's callers have to dispatch it.
 */
const isAnswered = ({ parent }) =>
  parent.type === 'ArrowFunctionExpression' &&
  parent.parent.parent.parent?.type === 'ExportNamedDeclaration';

const dispatchedOnce = {
  create(context) {
    const creators = new Map();
    return {
      ImportDeclaration({ source, specifiers }) {
        const found = creatorsOf(source.value, context.filename);
        for (const { imported, local } of specifiers) {
          if (found.has(imported?.name)) creators.set(local.name, found.get(imported.name));
        }
      },
      Identifier(node) {
        const { name, parent } = node;
        if (!creators.has(name) || parent.type === 'ImportSpecifier') return;
        if (parent.type === 'MemberExpression' || receiverOf(node) === 'addCase') return;
        if (parent.type === 'Property' && parent.key === node && !parent.shorthand) return;
        const isCalled = parent.type === 'CallExpression' && parent.callee === node;
        const isDispatched = isCalled && receiverOf(parent) === 'dispatch';
        if (isCalled && isAnswered(parent)) return;
        if (creators.get(name) === isDispatched) {
          context.report({
            node,
            message: isDispatched
              ? `\`${name}\` dispatches its action itself.`
              : `Nothing happens until somebody dispatches this: \`dispatch(${name}(…))\`.`,
          });
        }
      },
    };
  },
};

module.exports = { meta: { name: 'actions' }, rules: { 'dispatched-once': dispatchedOnce } };
