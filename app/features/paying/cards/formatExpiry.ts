/** "2027-04-30" reads "04/2027". Cut from the text: as a date it could slip into another month. */
export const formatExpiry = (expiry: string) => `${expiry.slice(5, 7)}/${expiry.slice(0, 4)}`;
