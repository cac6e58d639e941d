import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { VERIFICATION_CODE_LENGTH } from '#/core/constants/limits';

interface Options {
  /** Called with each complete code. */
  check: (code: string) => void;
  /** Makes room for the next code once one is complete. */
  isToEmpty: boolean;
}

/** A code that is sent as soon as its last digit is typed. */
export const useVerificationCode = ({ check, isToEmpty }: Options) => {
  const [code, setCode] = useState('');
  const isFocused = useIsFocused();
  // Whoever comes back from the next screen would find no way on.
  if ((isToEmpty || !isFocused) && code.length === VERIFICATION_CODE_LENGTH) setCode('');
  const changeCode = (text: string) => {
    setCode(text);
    if (text.length === VERIFICATION_CODE_LENGTH) check(text);
  };
  return { code, changeCode };
};
