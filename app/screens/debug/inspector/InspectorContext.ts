import { createContext, use } from 'react';

export interface InspectorOptions {
  /** The text of a closed node, where it answers one. */
  renderCollapsed?: ((value: unknown) => string | undefined) | undefined;
  /** An item stays open or closed for as long as this stays the same. Default: its position. */
  calculateKey?:
    | ((value: unknown, key: unknown, parent: unknown, index: number) => string | undefined)
    | undefined;
}

interface InspectorSettings extends InspectorOptions {
  level: number;
  /** How many more levels start open. */
  autoExpandDepth: number;
}

const UNIT = '  ';

export const InspectorContext = createContext<InspectorSettings>({ level: 0, autoExpandDepth: 0 });

export const useIndent = (): string => UNIT.repeat(use(InspectorContext).level);

export const withExpandCollapseIcon = (indent: string, isOpen: boolean): string =>
  `${indent.slice(0, -UNIT.length)}${isOpen ? '⊟' : '⊞'} `;
