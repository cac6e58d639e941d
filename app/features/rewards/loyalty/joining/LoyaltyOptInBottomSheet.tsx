import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { leaveRoute } from '#/core/navigation/leaveRoute';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { LMBottomSheetFlatList } from '#/core/sharedComponents/sheets/LMBottomSheetFlatList';
import { LMBottomSheetHeader } from '#/core/sharedComponents/sheets/LMBottomSheetHeader';
import { LMBottomSheetV3 } from '#/core/sharedComponents/sheets/LMBottomSheetV3';
import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import * as actions from '../actions';
import {
  getCurrentBenefits,
  getCurrentTierName,
  getIsLoyaltyEnabled,
  getLoyaltyStatus,
} from '../selectors';
import type { LoyaltyTierBenefit } from '../types';
import { LoyaltyOptInTerms } from './LoyaltyOptInTerms';
import { useJoinPromptEvent } from './useJoinPromptEvent';

interface OptInLogParams {
  /** The screen that opened the sheet. */
  currentScreen?: string;
  /** What was pressed there. */
  triggerContext?: string;
}

interface Props {
  /** In place of the way to the rewards tab after a join. */
  doAfterClosing?: () => void;
  logParams?: OptInLogParams;
}

const SNAP_POINTS = ['90%'];
const sheetColour = { backgroundColor: palette.primary };

const BenefitRow = ({ item }: { item: LoyaltyTierBenefit }) => (
  <View style={[s.flx_row, s.aic, s.mb2]}>
    <View aria-hidden style={[s.aic, s.jcc, s.w3, s.h3, s.br4, s.bg_blackTransparent8]}>
      <LMText style={s.f3}>{item.icon}</LMText>
    </View>
    <LMText style={[s.f5, s.b, s.flx_i, s.ml3]}>{item.title}</LMText>
  </View>
);

interface SheetProps extends Props {
  isMember: boolean;
}

const OptInSheet = ({ isMember, doAfterClosing, logParams }: SheetProps) => {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const { isFetching, errorMessage } = useAppSelector(getLoyaltyStatus);
  const benefits = useAppSelector(getCurrentBenefits);
  const tier = useAppSelector(getCurrentTierName);
  const isBritish = useAppSelector(getCountryCode) === 'GB';
  const sheet = useRef<SheetHandle>(null);
  const hasPressedJoin = useRef(false);
  const [isUp, setIsUp] = useState(false);
  const { currentScreen, triggerContext } = logParams ?? {};

  useJoinPromptEvent({ currentScreen, triggerContext });

  useEffect(() => {
    if (isUp && isMember) sheet.current?.close();
  }, [isUp, isMember]);

  const [join] = useActOnce(() => {
    amplitudeClient.logEventWithProps('Loyalty V2 - Join Nuvra Rewards - Pressed', {
      context: 'Opt in bottom sheet',
      currentScreen,
      triggerContext,
      tier,
    });
    hasPressedJoin.current = true;
    dispatch(actions.changeEnrollment(true, currentScreen));
  }, isFetching);

  const handleClose = () => {
    if (!isMember) {
      amplitudeClient.logEventWithProps('Loyalty V2 - Close Opt In Bottomsheet - Pressed', {
        currentScreen,
      });
    }
    const hasFailed = Boolean(errorMessage) && !isMember;
    // The next sheet, and the rewards tab, would go on telling of it.
    if (hasFailed) dispatch(actions.getLoyaltyStatus());
    if (!hasPressedJoin.current || hasFailed) return;
    if (typeof doAfterClosing === 'function') doAfterClosing();
    else NavigationService.navigate('loyalty');
  };

  return (
    <LMBottomSheetV3
      ref={sheet}
      backgroundStyle={sheetColour}
      handleComponent={null}
      onChange={() => setIsUp(true)}
      onClose={handleClose}
      snapPoints={SNAP_POINTS}
    >
      <LMBottomSheetHeader onClosePress={() => sheet.current?.close()} style={s.ph0} />
      <LMText accessibilityRole="header" style={[s.f1, s.b]}>
        {t(`loyaltyV2.optInBottomSheet.title${isBritish ? 'GB' : ''}`)}
      </LMText>
      <LMText I18nId="loyaltyV2.optInBottomSheet.subTitle" style={[s.f5, s.mt2]} />
      <LMMarkupText style={[s.f5, s.mt4, s.mb3]}>
        {t('loyaltyV2.optInBottomSheet.benefitsTitle', { currentTierName: tier })}
      </LMMarkupText>
      <LMBottomSheetFlatList
        bounces={false}
        data={benefits}
        keyExtractor={({ title }, index) => `${title}${index}`}
        renderItem={BenefitRow}
        showsVerticalScrollIndicator={false}
        style={s.flx_i}
      />
      {errorMessage ? <LMErrorText style={[s.f7, s.tc, s.mt2]}>{errorMessage}</LMErrorText> : null}
      <LMButton
        semiRounded
        I18nId={`loyaltyV2.optInBottomSheet.button${isBritish ? 'GB' : ''}`}
        activeOpacity={isFetching ? 1 : 0.2}
        disabled={isFetching}
        loading={isFetching}
        onPress={join}
        style={[s.h3, s.mv2]}
        type="primary-dark"
      />
      <LoyaltyOptInTerms
        color={palette.gray60}
        enableAnimation={false}
        style={{ marginBottom: bottom + sizes.mb1 }}
      />
    </LMBottomSheetV3>
  );
};

/** Invites to the program, from any screen. */
export const LoyaltyOptInBottomSheet = (props: Props) => {
  const navigation = useNavigation();
  const isEnabled = useAppSelector(getIsLoyaltyEnabled);
  const { isFetching, isEnrolled } = useAppSelector(getLoyaltyStatus);
  const isMember = isEnrolled && !isFetching;
  const [wasMember] = useState(isMember);
  const hasNothingToShow = !isEnabled || wasMember;

  useEffect(() => {
    if (hasNothingToShow) leaveRoute(navigation);
  }, [hasNothingToShow, navigation]);

  return hasNothingToShow ? null : <OptInSheet {...props} isMember={isMember} />;
};
