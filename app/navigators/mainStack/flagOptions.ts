/*
 * Builds the options that two feature flags replace. Spreading false adds no key, so with both
 * flags off the result is empty and MainStack keeps its usual options.
 */
import { headerConfig } from '../../navigation/headerConfig';
import { headerCard, type RouteOptions, slideWithHeader } from '../../navigation/presets';
import type { MainRouteName } from '../../navigation/routeParams';
import { backLabel } from './backLabel';

interface Flags {
  hasMyLumoraTab: boolean;
  hasPaymentRedesign: boolean;
}

const settings: RouteOptions = props => ({
  ...headerCard(props),
  ...backLabel('consumer.profileTab.settings'),
});

/**
 * headerConfig is spread last, so its fields, built with dynamicBackTitle on, win over those of
 * slideWithHeader.
 */
const customPayments: RouteOptions = props => ({
  ...slideWithHeader(props),
  ...headerConfig({ ...props, dynamicBackTitle: true }),
});

/** Routes that open otherwise while a flag is on, because it gives them another screen. */
export const getFlagOptions = ({
  hasMyLumoraTab,
  hasPaymentRedesign,
}: Flags): Partial<Record<MainRouteName, RouteOptions>> => ({
  ...(hasMyLumoraTab && { profile: settings }),
  ...(hasPaymentRedesign && { customPaymentBottomSheet: customPayments }),
});
