import { createContext, useContext } from 'react';

const LinkPressedContext = createContext(false);

/** Lets `Text.WithLinkInline` know whether the text around it is being pressed. */
export const LinkPressedProvider = LinkPressedContext.Provider;

export const useIsLinkPressed = (): boolean => useContext(LinkPressedContext);
