import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { formatMoney } from '#/core/i18n/money';
import { InfoIconItalic } from '#/core/icons/InfoIconItalic';
import { NavigationService } from '#/core/navigation/NavigationService';
import { HIT_SLOP } from '#/core/sharedComponents/buttons/hitSlop';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { CompactButton } from '../CompactButton';
import { getCreditLimitToShow } from '../selectors';
import { CardHeading } from './CardHeading';

interface Props {
  style?: StyleProp<ViewStyle>;
  loading?: boolean;
  isActiveMember?: boolean;
  activeLMCardName?: string;
  onPressSetupCard: () => void;
  /** The compact form, for a bottom bar. */
  displayInNav?: boolean;
}

const touchArea: ViewStyle = { width: sizes.f3, height: sizes.f3 };
const corners: ViewStyle = { borderRadius: 10 };

const Limit = ({ loading, isCompact }: { loading: boolean; isCompact: boolean }) => {
  const amount = useAppSelector(getCreditLimitToShow);
  return (
    <View style={s.aifs}>
      <View style={[s.flx_row, s.aic, { maxWidth: '100%' }, { minHeight: sizes.f3 }]}>
        <LMText
          I18nId="POS.card.lumoraCard.availToSpend.text"
          loading={loading}
          style={[isCompact ? s.f8 : s.f6, { flexShrink: 1 }]}
        />
        {loading ? null : (
          <TouchableOpacity
            accessibilityLabel={t('favorites.labels.aboutLimit')}
            accessibilityRole="button"
            hitSlop={HIT_SLOP}
            onPress={() => NavigationService.navigate('creditLimitDisclaimer', { amount })}
            style={[touchArea, s.aic, s.jcc, !isCompact && s.ml1]}
            testID="limitInfoBtn"
          >
            <InfoIconItalic color={palette.black} size={sizes.f6} />
          </TouchableOpacity>
        )}
      </View>
      <View style={[{ maxWidth: '100%' }, !isCompact && s.mt1]}>
        <LMText
          adjustsFontSizeToFit
          loading={loading}
          numberOfLines={1}
          style={[s.b, isCompact ? s.f4 : s.f0]}
          testID="amount"
        >
          {formatMoney(amount)}
        </LMText>
      </View>
    </View>
  );
};

/** Heads the card tab while the card is in no wallet. */
export const CardNotSetup = ({
  style,
  loading = false,
  isActiveMember = false,
  activeLMCardName,
  onPressSetupCard,
  displayInNav = false,
}: Props) =>
  displayInNav ? (
    <View style={[s.flx_row, s.aic, s.pv2, s.mt1, style]}>
      <View style={[s.flx_i, s.mr2]}>
        <Limit isCompact loading={loading} />
      </View>
      <CompactButton
        I18nId="POS.card.lumoraCard.cardSetup.buttonV2"
        loading={loading}
        onPress={onPressSetupCard}
        testID="primaryBtn"
      />
    </View>
  ) : (
    <View style={style}>
      <CardHeading isActiveMember={isActiveMember} />
      <View style={s.ph3}>
        <View style={[s.aifs, s.mt3, s.mb4]}>
          <LMText
            I18nId="POS.card.lumoraCard.cardNotSetup.title"
            loading={loading}
            style={[s.b, s.f2]}
          />
        </View>
        <Limit isCompact={false} loading={loading} />
        <View style={s.mt3}>
          <LMHorizontalLoader loading={loading} style={corners}>
            <LMButton
              buttonV2
              disabled={loading}
              I18nId="POS.card.lumoraCard.cardNotSetup.button"
              interpolationValues={{ activeLMCardName }}
              onPress={onPressSetupCard}
              semiRounded
              style={corners}
              testID="cardSetupBtn"
              type="primary-dark"
            />
          </LMHorizontalLoader>
        </View>
      </View>
    </View>
  );
