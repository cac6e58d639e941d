import { View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { BoltIcon } from '#/core/icons/BoltIcon';
import { CheckIcon } from '#/core/icons/CheckIcon';
import { LMSeparator } from '#/core/sharedComponents/text/LMSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import type { MembershipBenefit, MembershipPlan } from '../types';
import { FAQS } from './FAQS';

/** How far the panel reaches over the picture above it. */
export const OVERLAP = sizes.h3;

// A scroll view lifts what it pins to 10.
const panel: ViewStyle = { marginTop: -OVERLAP, zIndex: 11 };

const ComingSoon = () => (
  <View style={[s.flx_row, s.aic, s.mb1]}>
    <View style={[s.bg_black, s.br5, s.ph2, s.pv1]}>
      <LMText I18nId="membership.signUp.comingSoon" style={[s.f7, s.b, s.primary]} />
    </View>
    <BoltIcon fillColor={palette.black} style={s.ml1} />
  </View>
);

const Benefit = ({ title, description, comingSoon }: MembershipBenefit) => (
  <View style={[s.flx_row, s.aifs, s.mt3]}>
    <CheckIcon size={20} color={palette.black} checkColor={palette.primary} style={s.mt1} />
    <View style={[s.flx_i, s.ml3]}>
      {comingSoon ? <ComingSoon /> : null}
      <LMText style={[s.f5, s.b]}>{title}</LMText>
      <LMText style={[s.f5, s.gray40]}>{description}</LMText>
    </View>
  </View>
);

type Props = Pick<MembershipPlan, 'title' | 'description' | 'price' | 'benefits'>;

export const MembershipPlanView = ({ title, description, price, benefits }: Props) => (
  <View style={[s.bg_white, s.br5, s.br__top, s.pt4, panel]}>
    <View style={s.ph3}>
      <LMTitleText style={s.f3}>{title}</LMTitleText>
      {description ? <LMText style={[s.f5, s.mt2]}>{description}</LMText> : null}
      <LMText style={[s.f5, s.mt2]}>
        <LMText style={s.b}>{price}</LMText>
        {`. ${t('membership.signUp.cancelAnytime')}`}
      </LMText>
      {benefits.map(benefit => (
        <Benefit key={benefit.title} {...benefit} />
      ))}
    </View>
    <LMSeparator color={palette.gray96} height={8} style={s.mt4} />
    <View style={[s.ph3, s.pt3]}>
      <LMText
        accessibilityRole="header"
        I18nId="membership.signUp.faqs.title"
        style={[s.f5, s.gray40]}
      />
      <FAQS />
    </View>
  </View>
);
