interface Attributes {
  role: string | undefined;
  description: string | undefined;
}

type RefCallback = (element: Element | null) => unknown;

const NO_REF = {};
const callbacks = new WeakMap<object, Map<string, RefCallback>>();

function setAttribute(element: Element, name: string, value: string | undefined) {
  if (value === undefined) element.removeAttribute(name);
  else element.setAttribute(name, value);
}

function forward(ref: unknown, element: Element | null): unknown {
  if (typeof ref === 'function') return (ref as RefCallback)(element);
  if (ref != null) (ref as { current: Element | null }).current = element;
  return undefined;
}

/**
 * Returns a ref function that sets the attributes and also updates the caller's `ref`. The same
 * arguments always return the same function. Otherwise React would detach and attach the `ref` on
 * every render.
 */
export function setAriaAttributes(ref: unknown, { role, description }: Attributes): RefCallback {
  const owner = (ref as object | null | undefined) ?? NO_REF;
  let known = callbacks.get(owner);
  if (!known) {
    known = new Map();
    callbacks.set(owner, known);
  }
  const key = `${role ?? ''}|${description ?? ''}`;
  let callback = known.get(key);
  if (!callback) {
    callback = (element) => {
      if (element) {
        if (role !== undefined) setAttribute(element, 'role', role);
        setAttribute(element, 'aria-description', description);
      }
      return forward(ref, element);
    };
    known.set(key, callback);
  }
  return callback;
}
