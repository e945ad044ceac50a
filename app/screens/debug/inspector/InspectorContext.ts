import { createContext, use } from 'react';

export interface InspectorOptions {
  /** Returns the text for a collapsed value, or undefined for the default text. */
  renderCollapsed?: ((value: unknown) => string | undefined) | undefined;
  /**
   * Returns the key of an item, by default its position. An item with the same key stays open when
   * the list changes.
   */
  calculateKey?:
    | ((value: unknown, key: unknown, parent: unknown, index: number) => string | undefined)
    | undefined;
}

interface InspectorSettings extends InspectorOptions {
  level: number;
  /** How many levels are open at first, including this one. */
  autoExpandDepth: number;
}

const UNIT = '  ';

export const InspectorContext = createContext<InspectorSettings>({ level: 0, autoExpandDepth: 0 });

export const useIndent = (): string => UNIT.repeat(use(InspectorContext).level);

export const withExpandCollapseIcon = (indent: string, isOpen: boolean): string =>
  `${indent.slice(0, -UNIT.length)}${isOpen ? '⊟' : '⊞'} `;
