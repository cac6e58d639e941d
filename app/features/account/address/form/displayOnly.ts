/** For a text field inside a button: it shows the beginning of its text, and takes no typing. */
export const DISPLAY_ONLY = {
  editable: false,
  caretHidden: true,
  autoCorrect: false,
  tabIndex: -1,
  selection: { start: 0, end: 0 },
} as const;
