import { Component, createElement, type ComponentType } from 'react';

/** The preset's own gives each instance six mocks, which is a good part of what drawing icons costs. */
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
