import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { ScrollView, type TextStyle, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { getEnableChangePin, getIsPreferredPaymentDayEnabled } from '#/core/featureFlags/selectors';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getConsumerTags } from '#/features/account/consumer/actions';
import { getLumoraCardRoutine } from '#/features/inStore/lumoraCard/actions';
import { getLumoraCardToken } from '#/features/inStore/lumoraCard/selectors';
import { getAlignPayDay } from '#/features/paying/alignPayDay/actions';
import { ProfileRow } from '../components/ProfileRow';
import { ProfileTabTerms } from '../components/ProfileTabTerms';
import { useSettingsRows } from '../useSettingsRows';
import { useVersionLabel } from '../useVersionLabel';

interface Props {
  /** Where it was opened from. */
  context?: string;
}

const growing: ViewStyle = { flexGrow: 1 };
const atBottom: TextStyle = { marginTop: 'auto' };

export const SettingsContainer = (_props: Props) => {
  const dispatch = useAppDispatch();
  const rows = useSettingsRows();
  const version = useVersionLabel();
  const hasPayDay = useAppSelector(getIsPreferredPaymentDayEnabled);
  const needsCard = useAppSelector(
    state => getEnableChangePin(state) && !getLumoraCardToken(state),
  );

  // Only a consumer who has the card can set its PIN.
  useFocusEffect(
    useCallback(() => {
      if (needsCard) dispatch(getLumoraCardRoutine.trigger({ showErrorOnFailure: false }));
    }, [dispatch, needsCard]),
  );

  useEffect(() => {
    if (hasPayDay) dispatch(getAlignPayDay());
    dispatch(getConsumerTags());
  }, [dispatch, hasPayDay]);

  return (
    <SafeAreaView edges={['bottom']} style={[s.flx_i, s.bg_white]}>
      <LMTitleText I18nId="consumer.profileTab.settings" style={[s.mh3, s.mb3]} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={growing}>
        {rows.map(row => (
          <ProfileRow key={row.label} item={row} />
        ))}
        <ProfileTabTerms />
        <LMText style={[s.f7, s.gray60, s.tc, s.pv2, atBottom]}>{version}</LMText>
      </ScrollView>
    </SafeAreaView>
  );
};
