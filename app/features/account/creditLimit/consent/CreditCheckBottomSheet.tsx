import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { CreditCheckIcon } from '#/core/icons/CreditCheckIcon';
import { useBackButton } from '#/core/navigation/useBackButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { FIRST_VARIATION, getFlagVariation, logConsentEvent } from './consentEvents';
import { ConsentIntro } from './ConsentIntro';
import type { ConsentChannel } from './consentRecord';
import { ConsentSheet } from './ConsentSheet';
import { shouldForceCreditCheckConsent } from './skipCounter';

const FORCED_VARIATION = '5';
const FIRST_WITHOUT_WAY_OUT = 4;

const FEATURES = [
  'creditCheck.optIn.features.1',
  'creditCheck.optIn.features.2',
  'creditCheck.optIn.features.3',
];

/** Asks after a log-in. */
export const CreditCheckBottomSheet = ({ channel }: { channel: ConsentChannel }) => {
  const group = useAppSelector(getFlagVariation);
  const [chosen, setChosen] = useState<string>();
  const loading = chosen === undefined;
  const variation = chosen ?? FIRST_VARIATION;
  const maySkip = !loading && Number(variation) < FIRST_WITHOUT_WAY_OUT;
  useBackButton();

  useEffect(() => {
    void shouldForceCreditCheckConsent().then(isForced =>
      setChosen(isForced ? FORCED_VARIATION : group),
    );
  }, [group]);
  useEffect(() => logConsentEvent('launch', 'view', variation), [variation]);

  return (
    <ConsentSheet
      channel={channel}
      hasCloseButton={maySkip}
      height={sizes.h6 * 1.125}
      isDraggable={maySkip}
      kind="launch"
      loading={loading}
      variation={variation}
    >
      <View style={[s.mt5, s.mb2]}>
        <ConsentIntro headlineId="creditCheck.optIn.headline.main" loading={loading} />
      </View>
      {FEATURES.map((id, position) => (
        <View key={id} style={[s.flx_row, s.aic, s.mt3]}>
          <CreditCheckIcon index={position + 1} />
          <LMText I18nId={id} style={[s.flx_i, s.f5, s.ml3]} testID={id} />
        </View>
      ))}
    </ConsentSheet>
  );
};
