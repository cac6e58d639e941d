import { View } from 'react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import { InlineLink } from '#/core/sharedComponents/text/InlineLink';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { s, sizes } from '#/core/styles/tachyons';
import {
  getIsEnrolled,
  getIsLoyaltyEnabled,
  getLoyaltyStatus,
  getLoyaltyV2ChangePaymentSectionContent,
} from '#/features/rewards/loyalty/selectors';
import type { ChangePaymentDateEntry } from '#/features/rewards/loyalty/types';
import { LoyaltyTag } from './LoyaltyTag';

const getIsStatusKnown = (state: RootState) => {
  const { isFetching, errorMessage } = getLoyaltyStatus(state);
  return getIsLoyaltyEnabled(state) && !isFetching && !errorMessage;
};

const join = () =>
  NavigationService.navigate('loyaltyOptInBottomSheet', {
    // Without one, the sheet would go on to the loyalty tab.
    doAfterClosing: () => {},
    logParams: {
      currentScreen: 'Change Payment Date Screen',
      triggerContext: 'Change payment date nuvra section',
    },
  });

const Entry = ({ entry }: { entry: ChangePaymentDateEntry }) =>
  typeof entry === 'string' ? (
    <View style={s.mv2}>
      <LMHtmlText html={entry} fontSize={sizes.f6} lineHeight={s.lh_f6} />
    </View>
  ) : (
    <View style={[s.br3, s.bg_gray96, s.of_hidden]}>
      {entry.map(({ label, value }) => (
        <View key={label} style={[s.flx_row, s.aic, s.jcsb, s.ph3, s.pv2, s.bb, s.b__white]}>
          <View style={[s.flx_i, s.mr2]}>
            <LMHtmlText html={`<b>${label}</b>`} fontSize={sizes.f7} lineHeight={s.lh_f7} />
          </View>
          <LMText style={s.f7}>{String(value)}</LMText>
        </View>
      ))}
    </View>
  );

/** Tells a member what the move does to their points, and invites anybody else. */
export const LoyaltyChangePaymentDateSection = ({
  position,
}: {
  position: 'enrolled' | 'non-enrolled';
}) => {
  const isStatusKnown = useAppSelector(getIsStatusKnown);
  const isEnrolled = useAppSelector(getIsEnrolled);
  const content = useAppSelector(getLoyaltyV2ChangePaymentSectionContent);
  const [first] = content;
  if (!isStatusKnown || isEnrolled !== (position === 'enrolled') || content.length === 0)
    return null;

  if (isEnrolled) {
    return (
      <View style={s.mt3}>
        <LoyaltyTag style={s.asfs} />
        {content.map((entry, index) => (
          <Entry key={index} entry={entry} />
        ))}
      </View>
    );
  }
  return typeof first === 'string' ? (
    <View>
      <LoyaltyTag style={s.asfs} />
      <Entry entry={first} />
      <LMText style={s.f6}>
        <InlineLink
          I18nId="loyaltyV2.changePaymentDate.joinCTA"
          onPress={join}
          style={[s.f6, s.b]}
        />
      </LMText>
    </View>
  ) : null;
};
