import {
  Children,
  cloneElement,
  Fragment,
  isValidElement,
  type ReactElement,
  type ReactNode,
} from 'react';
import { Row } from '../primitives/Row';
import { InputGroupContext } from './InputGroupContext';

interface ChildProps {
  p?: number | undefined;
  children?: ReactNode;
}

/** The padding around each input, in units of 8 px. */
const GUTTER = 0.75;

const withGutters = (children: ReactNode): ReactElement[] =>
  // Sets keys, so that an element keeps its state when another one is added or removed.
  Children.toArray(children).flatMap((child) => {
    if (!isValidElement<ChildProps>(child)) return [];
    if (child.type !== Fragment) return [cloneElement(child, { p: child.props.p ?? GUTTER })];
    return withGutters(child.props.children).map((inner) =>
      cloneElement(inner, { key: `${child.key}${inner.key}` }),
    );
  });

/** A row of inputs that wraps, with equal spacing. Its edges align with the surrounding content. */
export const InputGroup = ({ children }: { children?: ReactNode }) => (
  <InputGroupContext value={true}>
    <Row wrap m={-GUTTER}>
      {withGutters(children)}
    </Row>
  </InputGroupContext>
);
