import { createContext, type ReactNode, use } from 'react';

export const HandleContent = createContext<ReactNode>(null);

/** For a handle that changes: a sheet takes it as a component, and would mount a new one at each drawing. */
export const DrawnHandle = () => use(HandleContent);
