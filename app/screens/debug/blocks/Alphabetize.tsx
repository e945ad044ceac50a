import { cloneElement, type ReactElement } from 'react';

type Entry = ReactElement<Record<string, unknown>>;

interface Props {
  by: (element: Entry) => unknown;
  children?: (Entry | false | '' | null | undefined)[];
  /**
   * Names of props that depend on the place in the list, such as `tabIndex`. After sorting, each
   * element receives the values of its new place.
   */
  transferProps?: string[];
  /** Labels of the elements that are not sorted. */
  staticallyPositioned?: string[];
}

export function Alphabetize({ by, children = [], transferProps, staticallyPositioned }: Props) {
  const given = children.flatMap((element) => {
    if (!element) return [];
    const label = String(by(element));
    return { element, label, isStatic: staticallyPositioned?.includes(label) };
  });
  const sorted = given
    .filter(({ isStatic }) => !isStatic)
    .sort((a, b) => a.label.localeCompare(b.label));

  return given.map((place) => {
    const { element, label } = place.isStatic ? place : sorted.shift()!;
    if (!transferProps) return element;
    const moved = transferProps.map((name) => [name, place.element.props[name]]);
    const key = element.key ?? `alphabetized-${label}`;
    return cloneElement(element, { key, ...Object.fromEntries(moved) });
  });
}
