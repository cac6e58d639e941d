import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { VerifiedIcon } from '#/core/icons/VerifiedIcon';
import { LMProfileRow } from '#/core/sharedComponents/rows/LMProfileRow';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

interface Props {
  name: string;
  isIdVerified: boolean;
  showIdCheckStatus: boolean;
  onPress: () => void;
}

export const IdentityRow = ({ name, isIdVerified, showIdCheckStatus, onPress }: Props) => {
  const texts = { title: t('consumer.deliveryAddress.updateProfile.name'), subtitle: name };
  if (showIdCheckStatus && !isIdVerified) {
    return (
      <View>
        <LMProfileRow
          {...texts}
          onPress={onPress}
          titleStyle={s.accessory5}
          style={s.b__accessory5}
        />
        <LMText
          I18nId="consumer.deliveryAddress.updateProfile.verifyHint"
          style={[s.f7, s.accessory5, s.mt1, s.mh3]}
        />
      </View>
    );
  }
  return (
    <LMProfileRow {...texts}>
      {showIdCheckStatus ? (
        <View style={[s.flx_row, s.aic]}>
          <VerifiedIcon color={palette.black} size={18} />
          <LMText I18nId="consumer.deliveryAddress.updateProfile.verified" style={[s.f7, s.ml1]} />
        </View>
      ) : (
        <View />
      )}
    </LMProfileRow>
  );
};
