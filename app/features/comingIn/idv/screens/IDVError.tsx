import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ProfileIconBlack } from '#/core/icons/ProfileIconBlack';
import { VerifiedIcon } from '#/core/icons/VerifiedIcon';
import { UpsideDownIceCream } from '#/core/images/upsideDownIceCream';
import { useBackButton } from '#/core/navigation/useBackButton';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMDottedLine } from '#/core/sharedComponents/rows/LMDottedLine';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { IconRow } from '../components/IconRow';
import { leaveToShop } from '../leaveToShop';
import type { IDVContext } from '../types';

const DOT = { width: 1, height: 1 };
const paragraph = [s.f5, s.mt3];

const NotInvited = () => (
  <>
    <LMTitleText I18nId="idv.idvError.membership.title" />
    <LMText I18nId="idv.idvError.membership.description" style={[paragraph, s.b]} />
    <LMText I18nId="idv.idvError.membership.p1" style={paragraph} />
    <UpsideDownIceCream style={s.mt4} />
  </>
);

const MembershipRefused = () => (
  <>
    <LMTitleText I18nId="idv.idvError.membership.title" />
    <LMText I18nId="idv.idvError.membership.description" style={paragraph} />
    <LMDottedLine dotDimensions={DOT} style={s.mv4} />
    <LMText
      accessibilityRole="header"
      I18nId="idv.idvError.membership.information.title"
      style={[s.f4, s.b]}
    />
    <IconRow
      icon={<ProfileIconBlack size={16} color={palette.black} />}
      titleId="idv.idvError.membership.information.identityCheck.title"
      textId="idv.idvError.membership.information.identityCheck.description"
    />
    <IconRow
      icon={<VerifiedIcon size={16} color={palette.black} />}
      titleId="idv.idvError.membership.information.creditCheck.title"
      textId="idv.idvError.membership.information.creditCheck.description"
    />
  </>
);

const InStoreRefused = () => (
  <>
    <LMTitleText I18nId="idv.idvError.instore.title" />
    <LMText I18nId="idv.idvError.instore.description" style={paragraph} />
    <UpsideDownIceCream style={s.mt4} />
  </>
);

export const IDVError = ({ idvContext }: { idvContext?: IDVContext }) => {
  const isAustralian = useAppSelector(getCountryCode) === 'AU';
  useBackButton(leaveToShop);
  const Refused = idvContext === 'MEMBERSHIP' ? MembershipRefused : InStoreRefused;
  return (
    <SafeAreaView edges={['bottom']} style={[s.flx_i, s.bg_white]}>
      <ScrollView contentContainerStyle={[s.ph3, s.pb3]}>
        {isAustralian ? <NotInvited /> : <Refused />}
      </ScrollView>
      <View style={[s.ph3, s.pt2, s.pb3]}>
        <LMButton
          type="primary-dark"
          semiRounded
          buttonV2
          I18nId="idv.idvError.cta"
          onPress={leaveToShop}
        />
      </View>
    </SafeAreaView>
  );
};
