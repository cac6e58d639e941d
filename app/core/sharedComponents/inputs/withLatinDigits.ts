import type { TextInputProps } from 'react-native';

const DIGITS = '٠١٢٣٤٥٦٧٨٩۰۱۲۳۴۵۶۷۸۹०१२३४५६७८९০১২৩৪৫৬৭৮৯';

const toLatinDigits = (text: string) =>
  text.replace(/[٠-٩۰-۹०-९০-৯]/g, digit => `${DIGITS.indexOf(digit) % 10}`).replace('٫', '.');

/** Number pads type the digits of the keyboard's language: Arabic, Persian and Urdu, Hindi and Nepali, Bengali. */
export const withLatinDigits = ({
  keyboardType,
  onChangeText,
}: Pick<TextInputProps, 'keyboardType' | 'onChangeText'>) =>
  onChangeText && /^(numeric|number-pad|decimal-pad)$/.test(keyboardType ?? '')
    ? (text: string) => onChangeText(toLatinDigits(text))
    : onChangeText;
