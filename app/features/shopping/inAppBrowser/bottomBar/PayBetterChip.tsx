import { LumoraAvatarIcon } from '#/core/icons/LumoraAvatarIcon';
import { LMChip } from '#/core/sharedComponents/buttons/LMChip';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

export const PayBetterChip = () => (
  <LMChip
    v2
    leftIcon={<LumoraAvatarIcon size={20} />}
    text={
      <LMText
        I18nId="sharedComponents.inAppBrowserBottomSheet.payBetterTitle"
        numberOfLines={1}
        style={[s.f6, s.b]}
      />
    }
    style={[s.pl2, s.br5]}
  />
);
