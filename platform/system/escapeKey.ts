/** The listener says whether it handled the key. Phones have none. */
export const onEscapeKey = (_listener: () => boolean) => () => {};
