import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { amplitudeClient } from '#/core/analytics/facade';
import type { CountryCode } from '#/core/constants/regions';
import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMLoadingLogo } from '#/core/sharedComponents/logos/LMLoadingLogo';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { getSixtyDayQuestSweepstakesOptIn } from '../sweepstakes/actions';
import { getErrorMessage, getIsDuplicateEntry, getIsFetching } from '../sweepstakes/selectors';
import { getQuestTermsLink, QuestSmallPrint } from './QuestSmallPrint';
import type { Quest } from './useQuest';

export const QuestFooter = ({ country, quest }: { country: CountryCode; quest: Quest }) => {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const isFetching = useAppSelector(getIsFetching);
  const errorMessage = useAppSelector(getErrorMessage);
  const isDuplicate = useAppSelector(getIsDuplicateEntry);
  const { isComplete, hasEnded } = quest;

  const handleSweepsEntry = () => {
    amplitudeClient.logEvent('First 60D quest - sweeps opt in - Pressed');
    dispatch(getSixtyDayQuestSweepstakesOptIn());
  };
  const isBusy = isFetching && isComplete;
  return (
    <View style={[s.bg_white, s.ph3, s.pt3, styles.footer, { paddingBottom: bottom + sizes.pb3 }]}>
      {isDuplicate && isComplete ? (
        <LMText I18nId="sweepstakes.duplicateEntry" style={[s.f6, s.tc, s.mb2, styles.capitals]} />
      ) : null}
      {errorMessage ? <LMErrorText style={s.tc}>{errorMessage}</LMErrorText> : null}
      <LMButton
        accessibilityLabel={t('loyaltyV2.firstSixtyDays.enterSweeps')}
        disabled={!isComplete || isDuplicate || hasEnded}
        I18nId={isBusy ? undefined : 'loyaltyV2.firstSixtyDays.enterSweeps'}
        onPress={isBusy ? undefined : handleSweepsEntry}
        semiRounded
        testID="enterSweeps"
        type="primary"
      >
        {isBusy ? <LMLoadingLogo width={24} /> : null}
      </LMButton>
      {country === 'AU' ? null : (
        <View style={s.mt2}>
          <QuestSmallPrint text="questTerms" termsLink={getQuestTermsLink(country)} size="f7" />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  footer: { zIndex: 11 },
  capitals: { textTransform: 'uppercase' },
});
