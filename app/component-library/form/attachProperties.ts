/**
 * Adds the members of `module` to a component, as in `Input.Text.Currency`. Copies their
 * descriptors instead of their values, so that members with a getter are still resolved on first
 * use.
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
