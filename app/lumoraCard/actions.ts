export const LOAD_LUMORA_CARD_TAB_DONE = 'LOAD_LUMORA_CARD_TAB_DONE';

export const loadLumoraCardTabDone = () => ({ type: LOAD_LUMORA_CARD_TAB_DONE });
