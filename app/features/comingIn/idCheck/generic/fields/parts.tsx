import { View } from 'react-native';

import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMLegalFooter } from '#/core/sharedComponents/rows/LMLegalFooter';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { s } from '#/core/styles/tachyons';
import { SkipLink } from '../../components/SkipLink';
import { ButtonV2 } from '../../page/controls';

interface FootProps {
  I18nId: string;
  onVerify: () => void;
}

/** What the sets of the second policy take beside their record. */
export interface PolicyV2Props {
  onClose: () => void;
  errorMessage?: string | null;
}

export const Foot = ({ I18nId, onVerify }: FootProps) => (
  <>
    <LMButton semiRounded I18nId={I18nId} onPress={onVerify} style={s.mt4} />
    <LMLegalFooter style={[s.mt3, s.jcc]} />
  </>
);

export const FootV2 = ({ I18nId, onVerify, onClose, errorMessage }: FootProps & PolicyV2Props) => (
  <View style={s.mt4}>
    {errorMessage ? <LMErrorText style={[s.f6, s.mb3]}>{errorMessage}</LMErrorText> : null}
    <ButtonV2 I18nId={I18nId} onPress={onVerify} />
    <SkipLink onPress={onClose} />
  </View>
);
