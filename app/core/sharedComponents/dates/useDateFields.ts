import { useRef } from 'react';
import { Keyboard, type TextInput } from 'react-native';

import { t } from '#/core/i18n/I18n';
import {
  acceptKeystroke,
  type DatePiece,
  finishPieces,
  isWholeDate,
  joinDate,
  PIECE_LENGTHS,
  splitDate,
} from './dateText';

interface Options {
  value?: string | null;
  onChange: (date: string) => void;
  onComplete?: (date: string) => void;
  isMonthFirst: boolean;
  hideDay: boolean;
  /** Completes with any field that leaves a valid date, not only with the year. */
  completesEarly?: boolean;
  /** What the date is. */
  label: string;
}

/** Screens what is typed into the fields of a date, reports it as one text and moves the focus on. */
export const useDateFields = ({
  value,
  onChange,
  onComplete,
  isMonthFirst,
  hideDay,
  completesEarly = false,
  label,
}: Options) => {
  const fields = {
    day: useRef<TextInput>(null),
    month: useRef<TextInput>(null),
    year: useRef<TextInput>(null),
  };
  const pieces = splitDate(value, hideDay);
  const order: DatePiece[] = isMonthFirst ? ['month', 'day', 'year'] : ['day', 'month', 'year'];

  /** What stands there already gives way to what is typed next: a full field takes no more keys. */
  const goOnTo = (piece: DatePiece) => {
    const field = fields[piece].current as Partial<TextInput & HTMLInputElement> | null;
    field?.focus?.();
    // Phones have the one, browsers the other.
    field?.setSelection?.(0, pieces[piece].length);
    field?.select?.();
  };

  const enter = (piece: DatePiece, text: string) => {
    const accepted = acceptKeystroke(piece, text);
    if (accepted === null) {
      onChange(value ?? '');
      return;
    }
    const date = joinDate({ ...finishPieces(pieces), [piece]: accepted });
    onChange(date);

    const isFull = accepted.length === PIECE_LENGTHS[piece];
    if (piece !== 'year') {
      if (completesEarly && isWholeDate(date)) onComplete?.(date);
      if (isFull) goOnTo(order[order.indexOf(piece) + 1]);
    } else if (isFull) {
      if (onComplete) onComplete(date);
      else Keyboard.dismiss();
    }
  };

  const shown = order.filter(piece => piece !== 'day' || !hideDay);
  return shown.map(piece => ({
    piece,
    accessibilityLabel: `${label}, ${t(`sharedComponents.validatedDateInput.${piece}`)}`,
    ref: fields[piece],
    value: pieces[piece],
    maxLength: PIECE_LENGTHS[piece],
    onChangeText: (text: string) => enter(piece, text),
  }));
};
