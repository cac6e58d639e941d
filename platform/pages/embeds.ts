/** Where an address of a post or video service is loaded from. */
export const servedAt = (address: string): string => address;
