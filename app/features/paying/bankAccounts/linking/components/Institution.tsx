import { Image, View } from 'react-native';

import { BANK_LOGO_SIZE } from '#/core/constants/bankAccounts';
import { base64ToImg } from '#/core/helpers/base64Image';
import { bankIcons } from '#/core/icons/bankIcons';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { BankInstitution } from '../../types';

const logoSize = { width: BANK_LOGO_SIZE, height: BANK_LOGO_SIZE };

export const Institution = ({ bank: { name, url, logo } }: { bank: BankInstitution }) => (
  <View style={[s.flx_row, s.aic, s.mv3]}>
    <Image
      aria-hidden
      resizeMode="contain"
      source={logo ? { uri: base64ToImg(logo) } : bankIcons('DEFAULT')}
      style={logoSize}
    />
    <View style={[s.flx_i, s.ml3]}>
      <LMText style={[s.f5, s.b]}>{name}</LMText>
      <LMText numberOfLines={1} style={[s.f6, s.gray50]}>
        {url}
      </LMText>
    </View>
  </View>
);
