/*
 * Holds the state of the PIN cells and moves from choosing to confirming. Text from the cells goes
 * through type, which hands a full PIN to choose or confirm, depending on whether one was chosen
 * before.
 */
import { useState } from 'react';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { useAppDispatch } from '#/core/state/hooks';
import { lumoraCardPinSetup } from '../actions';
import { weakPins } from './weakPins';

export const PIN_LENGTH = 4;

const SOURCE = { source: 'In Store', sourceDetail: 'In Store App' };

interface Entry {
  /** What the cells hold. */
  typed: string;
  /** Once it is there, the cells take its confirmation. */
  chosen?: string;
  errorId?: string;
}

/** Choosing a PIN and confirming it. Each step ends with its last digit. */
export const usePinEntry = () => {
  const dispatch = useAppDispatch();
  const [{ typed, chosen, errorId }, setEntry] = useState<Entry>({ typed: '' });
  // Leaves out the chosen PIN, so a mismatch goes back to choosing.
  const refuse = (id: string) => setEntry({ typed: '', errorId: id });

  const choose = (pin: string) => {
    if (weakPins.includes(pin)) {
      refuse('POS.card.lumoraCard.pinNativeContainer.PINCode.invalid');
      return;
    }
    amplitudeClient.logEventWithProps(analyticsEventNames.CLICKED_SET_CARD_PIN, SOURCE);
    setEntry({ typed: '', chosen: pin });
  };
  const confirm = (pin: string) => {
    if (pin !== chosen) {
      refuse('POS.card.lumoraCard.pinNativeContainer.PINCode.mismatch');
      return;
    }
    amplitudeClient.logEventWithProps(analyticsEventNames.CONFIRMED_SET_CARD_PIN, SOURCE);
    // The entry is kept, so after a failed request the same PIN can be confirmed again.
    dispatch(lumoraCardPinSetup(pin));
  };

  const type = (text: string) => {
    // Must come before the step below, whose own setEntry then replaces this one. It also clears
    // the last error.
    setEntry({ typed: text, chosen });
    if (text.length === PIN_LENGTH) (chosen ? confirm : choose)(text);
  };
  return { typed, isConfirming: Boolean(chosen), errorId, type };
};
