import { useCallback, useLayoutEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { FrowningBox } from '#/core/images/cashback/FrowningBox';
import { closeButton } from '#/core/navigation/closeButton';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackButton } from '#/core/navigation/useBackButton';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { updateCashbackLoaded } from '../actions';
import { regionalText } from '../regionalText';

const pictureStyle = { aspectRatio: 1.25, width: '70%', maxWidth: 280 } as const;

export const CashbackOptOutConfirmed = ({ navigation }: Pick<ScreenProps, 'navigation'>) => {
  const dispatch = useAppDispatch();
  const close = useCallback(() => {
    dispatch(updateCashbackLoaded());
    NavigationService.navigate('inStoreSettingsScreen');
  }, [dispatch]);

  // The sheet that asked is still below.
  useBackButton(close);

  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: closeButton(close) });
  }, [close, navigation]);

  return (
    <SafeAreaView edges={['bottom']} style={[s.flx_i, s.bg_white, s.ph3]}>
      <ScrollView contentContainerStyle={s.pb3} style={s.flx_i}>
        <LMTitleText I18nId="cashback.optOut.confirmed.title" />
        <View style={[s.asc, s.mv4, pictureStyle]}>
          <FrowningBox />
        </View>
        <LMText style={[s.f6, s.gray50]}>
          {regionalText('cashback.optOut.confirmed.longDescription')}
        </LMText>
      </ScrollView>
      <LMButton
        I18nId="cashback.optOut.confirmed.continue"
        onPress={close}
        semiRounded
        style={s.mv3}
        type="primary-dark"
      />
    </SafeAreaView>
  );
};
