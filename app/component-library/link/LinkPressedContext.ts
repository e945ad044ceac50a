import { createContext, useContext } from 'react';

const LinkPressedContext = createContext(false);

/** Tells the link spans inside a pressable text whether it is being pressed. */
export const LinkPressedProvider = LinkPressedContext.Provider;

export const useIsLinkPressed = (): boolean => useContext(LinkPressedContext);
