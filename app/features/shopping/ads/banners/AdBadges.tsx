import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { isEmptyString } from '#/core/helpers/strings';
import { t } from '#/core/i18n/I18n';
import { CardBadgeColour, LMCardBadge } from '#/core/sharedComponents/cards/LMCardBadge';
import { s } from '#/core/styles/tachyons';
import { isStorefrontEvent } from '../adKinds';
import type { AdEventRecord } from '../types';

// The storefront's badge stands on the deal's: neither reaches into the other.
export const REACH_UP = { top: 10, left: 10, right: 10, bottom: 1 };
const REACH_DOWN = { top: 1, left: 10, right: 10, bottom: 10 };

type BadgeProps = ComponentProps<typeof LMCardBadge> & { text?: string };

/** Nothing for a blank text. One that does nothing itself lets the press through to its ad. */
export const AdBadge = ({ style, ...badge }: BadgeProps) =>
  isEmptyString(badge.text) ? null : (
    <LMCardBadge
      {...badge}
      allowFontScaling={false}
      style={[style, !badge.onPress && { pointerEvents: 'none' }]}
    />
  );

interface Props {
  event: AdEventRecord;
  onStorefrontPress?: () => void;
  onDealPress?: () => void;
}

const corner = { top: 8, right: 8, left: 8, pointerEvents: 'box-none' } as const;

/** For the top right of an ad's picture. */
export const CornerBadges = ({ event, onStorefrontPress, onDealPress }: Props) => (
  <View style={[s.absolute, corner]}>
    {isStorefrontEvent(event) ? (
      <AdBadge
        text={t('storefronts.bottomSheet.header')}
        textStyle={s.primary}
        hitSlop={REACH_UP}
        onPress={onStorefrontPress}
        style={s.asfe}
      />
    ) : null}
    <AdBadge
      text={event.dealTeaser}
      color={CardBadgeColour.Translucent}
      hitSlop={REACH_DOWN}
      onPress={onDealPress}
      style={s.asfe}
    />
  </View>
);
