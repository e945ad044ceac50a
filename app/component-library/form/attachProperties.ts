/**
 * Adds the members of `module` to a component, as in `Input.Text.Currency`. Getters are copied
 * without being called, so that their values are computed only when they are used.
 */
export function attachProperties<Component extends object, Module extends object>(
  component: Component,
  module: Module,
): Component & Omit<Module, '__esModule'> {
  const { __esModule: _, ...members } = Object.getOwnPropertyDescriptors(module) as Record<
    string,
    PropertyDescriptor
  >;
  Object.defineProperties(component, members);
  return component as Component & Omit<Module, '__esModule'>;
}
