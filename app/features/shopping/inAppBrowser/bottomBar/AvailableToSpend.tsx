import { View } from 'react-native';

import { getIsFlexRedesignEnabled } from '#/core/featureFlags/selectors';
import { formatMoney } from '#/core/i18n/money';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMInfoButton } from '#/core/sharedComponents/buttons/LMInfoButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCreditLimitToShow, getIsFetching } from '#/features/account/creditLimit/selectors';

export const AvailableToSpend = () => {
  const amount = useAppSelector(getCreditLimitToShow);
  const isFetching = useAppSelector(getIsFetching);
  const caption = useAppSelector(getIsFlexRedesignEnabled)
    ? 'inAppBrowser.availableToSpend.payin4Text'
    : 'inAppBrowser.availableToSpend.text';
  return (
    <>
      <View style={[s.flx_row, s.aic]}>
        <LMText loading={isFetching} style={[s.f5, s.b]}>
          {formatMoney(amount)}
        </LMText>
        {isFetching ? null : (
          <LMInfoButton
            size={14}
            onPress={() => NavigationService.navigate('creditLimitDisclaimer', { amount })}
            style={s.ml1}
          />
        )}
      </View>
      <LMText
        I18nId={caption}
        numberOfLines={2}
        style={[s.gray40, s.tc, { fontSize: 11, lineHeight: 14 }]}
      />
    </>
  );
};
