import type { ReactNode } from 'react';
import { KeyboardScrollBox, type KeyboardScrollBoxProps } from '../primitives/KeyboardScrollBox';
import { FooterShadow } from './FooterShadow';
import { useOverflow } from './useOverflow';

interface Props extends KeyboardScrollBoxProps {
  footer?: ReactNode;
}

/**
 * Scrolling content above a fixed footer. The footer has a shadow if there is more content than
 * fits.
 */
export function ScrollBoxOverFooter({ footer, ...content }: Props) {
  const { isOverflowing, ...measures } = useOverflow();
  return (
    <>
      <KeyboardScrollBox flex={1} {...content} {...measures} />
      {footer ? <FooterShadow isShown={isOverflowing}>{footer}</FooterShadow> : null}
    </>
  );
}
