import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackButton } from '#/core/navigation/useBackButton';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { LMSeparator } from '#/core/sharedComponents/text/LMSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getMembershipValidUntil } from '../selectors';

const { formatWithI18n, FORMAT_TYPE } = dateFormatter;

const openManagement = () => NavigationService.navigate('membershipManagement');

export const MembershipCancelled = () => {
  const validUntil = useAppSelector(getMembershipValidUntil);
  const endDate = formatWithI18n(validUntil, FORMAT_TYPE.NO_YEAR_WITH_DAY);
  // Below lies the question whether to cancel.
  useBackButton(openManagement);
  return (
    <SafeAreaView edges={['bottom']} style={[s.flx_i, s.bg_white]}>
      <ScrollView contentContainerStyle={[s.ph3, s.pb3]} style={s.flx_i}>
        <LMTitleText I18nId="membership.cancelled.title" style={s.mb3} />
        <LMHtmlText html={t('membership.cancelled.subTitle', { endDate })} />
        <LMSeparator style={s.mt4} />
        {[1, 2].map(number => (
          <View key={number} style={s.mt4}>
            <LMText
              accessibilityRole="header"
              I18nId={`membership.cancelled.questions.${number}.question`}
              style={[s.f4, s.b]}
            />
            <LMText
              I18nId={`membership.cancelled.questions.${number}.answer`}
              interpolationValues={{ endDate }}
              style={[s.f5, s.mt2]}
            />
          </View>
        ))}
      </ScrollView>
      <View style={s.pa3}>
        <LMButton
          type="primary-dark"
          semiRounded
          I18nId="membership.cancelled.cta"
          onPress={openManagement}
        />
      </View>
    </SafeAreaView>
  );
};
