/** The shells bring the typeface: `app.json` embeds it. */
export const loadFonts = async (): Promise<void> => {};
