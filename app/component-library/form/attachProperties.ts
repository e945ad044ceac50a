/**
 * Hangs the members of a module on a component. Members that are resolved on first use stay so,
 * which is why their descriptors are copied and not their values.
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
