import { Component, createElement, type ComponentType } from 'react';

/**
 * Creates a mock of a native component. The mock in the Jest preset is slower, because it creates
 * six mock functions for each instance.
 */
export default function nativeComponent(name: string): ComponentType {
  return class extends Component {
    static displayName = name === 'RCTView' ? 'View' : name;
    blur(): void {}
    focus(): void {}
    measure(): void {}
    measureInWindow(): void {}
    measureLayout(): void {}
    setNativeProps(): void {}
    override render() {
      return createElement(name, this.props);
    }
  };
}
