import { Component, createElement, type ComponentType } from 'react';

/**
 * Replaces the component of the Jest preset, which creates six mocks for each instance. These take
 * a large part of the time that it takes to render icons.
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
