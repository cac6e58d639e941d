import { View } from 'react-native';

import { isIOS, isIPad } from '#/core/helpers/platform';
import { UpsideDownIceCream } from '#/core/images/upsideDownIceCream';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { s } from '#/core/styles/tachyons';
import { getActiveLumoraCardName } from '#/features/rewards/membership/activeMemberSelectors';
import {
  getIsAndroidDeviceContactlessEnabled,
  getIsDeviceContactlessCompatible,
} from '#/features/service/device/selectors';
import { SetUpPage } from './SetUpPage';
import { useSetUpEvent } from './useSetUpEvent';

const getInfoId = (state: RootState) => {
  if (isIPad) return 'POS.card.lumoraCard.inCompatible.tablet.iosInfo';
  if (isIOS) return 'POS.card.lumoraCard.inCompatible.iosInfo';
  if (!getIsDeviceContactlessCompatible(state))
    return 'POS.card.lumoraCard.inCompatible.androidInfo1';
  return getIsAndroidDeviceContactlessEnabled(state)
    ? undefined
    : 'POS.card.lumoraCard.inCompatible.androidInfo2';
};

export const LumoraCardIncompatible = () => {
  useSetUpEvent('Viewed Provisioning Incompatible');
  const infoId = useAppSelector(getInfoId);
  const activeLMCardName = useAppSelector(getActiveLumoraCardName);
  return (
    <SetUpPage>
      <View style={[s.aic, s.jcc, s.ph3, { flexGrow: 1 }]}>
        <UpsideDownIceCream />
        <LMTitleText
          I18nId={
            isIPad
              ? 'POS.card.lumoraCard.inCompatible.tablet.header'
              : 'POS.card.lumoraCard.inCompatible.header'
          }
          style={[s.f3, s.lh_f3, s.tc, s.mt4]}
        />
        {infoId ? (
          <LMText
            I18nId={infoId}
            interpolationValues={{ activeLMCardName }}
            style={[s.f5, s.tc, s.mt3]}
            testID="deviceInfoText"
          />
        ) : null}
        <LMText
          I18nId={
            isIPad
              ? 'POS.card.lumoraCard.inCompatible.tablet.footer'
              : 'POS.card.lumoraCard.inCompatible.footer'
          }
          style={[s.f6, s.gray40, s.tc, s.mt3]}
        />
      </View>
    </SetUpPage>
  );
};
