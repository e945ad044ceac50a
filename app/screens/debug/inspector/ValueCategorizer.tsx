/*
 * Draws a value as lines of text by recursion. `ValueCategorizer` sorts the value: one without
 * items becomes a single line, and one with items goes to `ExpandableValueInspector`, which keeps
 * the open state, and on to `ItemsInspector`, which sends each child back to `ValueCategorizer`.
 * The lines of a string end the recursion, as they are drawn directly. The context carries the
 * nesting level and the remaining open depth down the tree.
 */
import { use, useMemo, useState } from 'react';
import { Pressable, Text } from '~/component-library';
import {
  categorizeValue,
  isDefaultObjectCategorization,
  type Expandable,
} from '~/models/inspector/categorizeValue';
import { stringify, stringifyRecordKey } from '~/models/inspector/stringify';
import { pluralize } from '~/utilities/text/pluralize';
import { InspectorContext, useIndent, withExpandCollapseIcon } from './InspectorContext';
import {
  MultilineStringLine,
  renderAssociatedKey,
  renderSeparator,
  renderText,
  ShowMoreItemsButton,
} from './lines';

interface ValueProps {
  value: unknown;
  associatedKey?: string;
  separator?: string;
}

interface NodeProps extends ValueProps {
  node: Expandable;
}

const PAGE_SIZE = 10;

const ITEM_NAMES = {
  record: ['property', 'properties'],
  map: ['entry', 'entries'],
  list: ['item', 'items'],
  string: ['line', 'lines'],
} as const;

/**
 * Cuts the list before it makes any text, so a long value costs one page at a time. `id` stays the
 * raw key for `calculateKey`, while `associatedKey` is the text shown.
 */
function firstItems(node: Expandable, count: number): (ValueProps & { id: unknown })[] {
  if (node.kind === 'record') {
    return node.items.slice(0, count).map(([id, value]) => ({
      id,
      value,
      associatedKey: stringifyRecordKey(id),
      separator: ': ',
    }));
  }
  if (node.kind === 'map') {
    return node.items
      .slice(0, count)
      .map(([id, value]) => ({ id, value, associatedKey: stringify(id, true), separator: ' => ' }));
  }
  // `Array.from` includes the empty places of a sparse list, which `map` would skip.
  return Array.from(node.items.slice(0, count), (value, id) => ({ id, value }));
}

function ItemsInspector({ node, value: parent }: NodeProps) {
  const outer = use(InspectorContext);
  // Each nesting adds a level and uses up one step of open depth: level 0 with depth 2 gives level
  // 1 with depth 1. The depth stops at 0.
  const settings = useMemo(
    () => ({
      ...outer,
      level: outer.level + 1,
      autoExpandDepth: Math.max(0, outer.autoExpandDepth - 1),
    }),
    [outer],
  );
  const [count, setCount] = useState(PAGE_SIZE);
  // For 21 items this is 11, then 1, then -9, because `count` grows by whole pages and may pass
  // the length. The button goes once nothing is left.
  const left = node.items.length - count;
  const [one, many] = ITEM_NAMES[node.kind];

  return (
    <InspectorContext value={settings}>
      {node.kind === 'string'
        ? node.items
            .slice(0, count)
            .map((line, index) => <MultilineStringLine key={index} line={line} />)
        : firstItems(node, count).map(({ id, ...item }, index) => (
            <ValueCategorizer
              key={outer.calculateKey?.(item.value, id, parent, index) ?? index}
              {...item}
            />
          ))}
      {left > 0 && (
        <ShowMoreItemsButton
          text={`${left} more ${pluralize(left, one, many)}`}
          onPress={() => setCount(count + PAGE_SIZE)}
        />
      )}
    </InspectorContext>
  );
}

function ExpandableValueInspector({ node, value, associatedKey, separator }: NodeProps) {
  const { autoExpandDepth, renderCollapsed } = use(InspectorContext);
  const indent = useIndent();
  const isTop = indent === '';
  // The depth decides the first state alone. After that, presses do.
  const [isOpen, setIsOpen] = useState(isTop || autoExpandDepth > 0);
  // Making the element does not render it. A closed node draws no children, so a value that
  // contains itself goes only as deep as it is opened. Closing also drops the page count, so
  // reopening starts with the first page.
  const items = <ItemsInspector node={node} value={value} />;
  // A plain object at the top shows its properties without braces. This return must stay after the
  // hooks, which React needs in the same order at each render.
  if (isTop && isDefaultObjectCategorization(node)) return items;

  const { start, end, collapsed, color } = node;
  // The caller's text wins, then the node's own, and last a text such as `{…}`, made from `{` and
  // `}`.
  const text = isOpen ? start : (renderCollapsed?.(value) ?? collapsed ?? `${start}…${end}`);
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text.Monospace>
          {withExpandCollapseIcon(indent, isOpen)}
          {renderAssociatedKey(associatedKey, true)}
          {renderSeparator(separator)}
          {renderText(text, color)}
        </Text.Monospace>
      </Pressable>
      {isOpen && items}
      {isOpen && end !== '' && (
        <Text.Monospace>
          {indent}
          {renderText(end, color)}
        </Text.Monospace>
      )}
    </>
  );
}

export function ValueCategorizer(props: ValueProps) {
  const { value, associatedKey, separator } = props;
  const indent = useIndent();
  const found = useMemo(() => categorizeValue(value), [value]);
  if (found.expandable && found.items.length > 0) {
    return <ExpandableValueInspector {...props} node={found} />;
  }
  // An empty value has nothing to open, so it gets a plain line without an icon, such as `{}`.
  const text = found.expandable ? (found.collapsed ?? found.start + found.end) : found.rendered;
  return (
    <Text.Monospace>
      {indent}
      {renderAssociatedKey(associatedKey, false)}
      {renderSeparator(separator)}
      {renderText(text, found.color)}
    </Text.Monospace>
  );
}
