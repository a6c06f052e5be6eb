import {createContext, useContext} from 'react';

/** Tells a component inside a screen which shown screen it belongs to. */
export type NavigationContextValue = {componentId: string};

export const NavigationContext = createContext<NavigationContextValue>({componentId: ''});

export const useNavigationContext = () => useContext(NavigationContext);
