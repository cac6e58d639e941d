import { createContext } from 'react';

/** What blocks tell analytics of the screen that they stand on. */
export const ContentHost = createContext<{ title?: string; pageSlug?: string }>({});
