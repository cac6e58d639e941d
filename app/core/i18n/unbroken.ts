/** Where the line is too short, a date or a postcode moves to the next one as a whole. */
export const unbroken = (text: string) => text.replaceAll(' ', '\u00a0');
