import { Component, createElement, type ComponentType } from 'react';

/**
 * Replaces the Jest preset's mock of native components. That mock creates six mock functions for
 * each instance, which takes a large part of the time to render icons.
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
