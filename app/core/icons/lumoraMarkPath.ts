/** The centre line of the service's mark, a looped L of one stroke, in a field of 34 by 30. */
export const LUMORA_MARK_PATH =
  'M19.5 3C14.5 7.5 13 13.5 12.8 19C12.6 24.5 10.5 27 7.5 27C4.8 27 3 25.3 3 23C3 20.5 5 19 8 19C15 19 19 27 25.5 27C28.5 27 30.4 25.4 31 22.8';
