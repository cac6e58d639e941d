import { useEffect } from 'react';
import { View } from 'react-native';

import { isShortPhone } from '#/core/helpers/screen';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { CreditCheckSecondaryIcon } from '#/core/icons/CreditCheckSecondaryIcon';
import { useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { recordError } from '#/platform/measuring/crashLog';
import { getFlagVariation, logConsentEvent } from './consentEvents';
import { ConsentIntro } from './ConsentIntro';
import type { ConsentChannel } from './consentRecord';
import { ConsentSheet } from './ConsentSheet';
import { incrementSkipConsentCounter } from './skipCounter';

interface Props {
  channel: ConsentChannel;
  /** Opens the store. Not called after a refusal. */
  doAfterClosing: () => void;
}

/** Stands between a store's tile and the store. */
export const CreditCheckShopTileBottomSheet = ({ channel, doAfterClosing }: Props) => {
  const variation = useAppSelector(getFlagVariation);

  const countShowing = useEffectEvent(() => {
    incrementSkipConsentCounter().catch(recordError);
    logConsentEvent('shopTile', 'view', variation);
  });
  useEffect(() => countShowing(), []);

  return (
    <ConsentSheet
      channel={channel}
      hasCloseButton
      height={isShortPhone ? sizes.h6 * 0.85 : sizes.h6}
      isDraggable={false}
      kind="shopTile"
      onContinued={doAfterClosing}
      variation={variation}
    >
      <View style={[s.aic, s.mt4, s.mb3]}>
        {isShortPhone ? null : <CreditCheckSecondaryIcon />}
      </View>
      <ConsentIntro headlineId="creditCheck.optIn.secondSheetHeadline.main" />
    </ConsentSheet>
  );
};
