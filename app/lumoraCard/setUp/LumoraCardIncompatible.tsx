/*
 * Explains that the card can't be used on this device and, where there is one, adds a reason. The
 * header and the footer differ only between an iPad and other devices. The reason is finer: it
 * depends on the platform and, on Android, on the contactless state held in the store.
 */
import { View } from 'react-native';

import {
  getIsAndroidDeviceContactlessEnabled,
  getIsDeviceContactlessCompatible,
} from '../../device/selectors';
import { isIOS, isIPad } from '../../helpers/platform';
import { UpsideDownIceCream } from '../../images/upsideDownIceCream';
import { getActiveLumoraCardName } from '../../membership/activeMemberSelectors';
import { LMText } from '../../sharedComponents/text/LMText';
import { LMTitleText } from '../../sharedComponents/text/LMTitleText';
import { useAppSelector } from '../../state/hooks';
import type { RootState } from '../../state/types';
import { s } from '../../styles/tachyons';
import { SetUpPage } from './SetUpPage';
import { useSetUpEvent } from './useSetUpEvent';

/**
 * The order matters: an iPad counts as iOS in React Native too, so it has to be tested first to
 * get its own text.
 */
const getInfoId = (state: RootState) => {
  if (isIPad) return 'POS.card.lumoraCard.inCompatible.tablet.iosInfo';
  if (isIOS) return 'POS.card.lumoraCard.inCompatible.iosInfo';
  if (!getIsDeviceContactlessCompatible(state))
    return 'POS.card.lumoraCard.inCompatible.androidInfo1';
  // Reached only by a compatible Android device. With contactless off it gets androidInfo2; with
  // it on there is nothing to explain, hence undefined.
  return getIsAndroidDeviceContactlessEnabled(state)
    ? undefined
    : 'POS.card.lumoraCard.inCompatible.androidInfo2';
};

export const LumoraCardIncompatible = () => {
  useSetUpEvent('Viewed Provisioning Incompatible');
  // The selector returns an id and not an object, so the page renders again only if the reason
  // changes. When contactless turns on in the store, androidInfo2 becomes undefined and the line
  // disappears.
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
