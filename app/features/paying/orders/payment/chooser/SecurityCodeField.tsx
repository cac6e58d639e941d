import { useEffect, useRef } from 'react';
import { Keyboard, type TextStyle, View } from 'react-native';

import { MAX_CVV_AMEX_LENGTH, MAX_CVV_LENGTH } from '#/core/constants/limits';
import { LMCodeInput, type LMCodeInputHandle } from '#/core/sharedComponents/codes/LMCodeInput';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  brand: string;
  code?: string | null;
  /** It was asked for and not given: the field takes the focus again. */
  isMissing?: boolean;
  onChange?: (code: string) => void;
}

const spaced: TextStyle = { letterSpacing: 1, flexShrink: 1 };

export const SecurityCodeField = ({ brand, code, isMissing, onChange }: Props) => {
  const input = useRef<LMCodeInputHandle>(null);
  const codeLength = brand === 'AMEX' ? MAX_CVV_AMEX_LENGTH : MAX_CVV_LENGTH;

  useEffect(() => {
    if (isMissing) input.current?.focus();
  }, [isMissing]);

  const handleSecurityCodeChange = (typed: string) => {
    if (typed.length === codeLength) Keyboard.dismiss();
    onChange?.(typed);
  };

  return (
    <View style={[s.flx_row, s.aic, s.jcsb, s.ph3, s.pb2]}>
      <LMText
        I18nId="cards.cardListItem.cardCvv"
        style={[s.f7, s.b, s.mr2, spaced, isMissing && s.accessory5]}
      />
      <LMCodeInput
        ref={input}
        isSmall
        autoFocus
        autoComplete="cc-csc"
        codeLength={codeLength}
        value={code ?? ''}
        handleChange={handleSecurityCodeChange}
        testID="savedCardSecurityCode"
      />
    </View>
  );
};
