/*
 * Shows one link that closes the account, reopens it or leads to support, depending on the
 * self-service flag, the country group and the frozen status in the store. Each press is logged
 * before it navigates. For closing, the eligibility in the store decides between the form and a
 * screen that explains what stands in the way.
 */
import { amplitudeClient } from '#/core/analytics/facade';
import { getSelfServiceDeactivateEnabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { type AccountStatus, AccountStatuses } from '../constants';
import {
  getAccountStatus,
  getDeactivateEligibility,
  getFrozenStatus,
  getIsFRITES,
} from '../selectors';
import type { DeactivationEligibility, FrozenStatus } from '../types';
import { UnderlinedLink } from './UnderlinedLink';

const place = [s.asc, s.mt3];

/**
 * Enabled only for a registered account that is known not to be frozen. While the frozen status is
 * missing, undefined is not false either, so the link stays disabled.
 */
const shouldDisableDeactivateButton = (status: AccountStatus | null, frozen?: FrozenStatus) =>
  status !== AccountStatuses.RegisteredAccountStatus || frozen?.accountFrozen !== false;

const handleDeactivate = (eligibility: DeactivationEligibility) => {
  amplitudeClient.logEvent('Pressed Deactivate Account Button');
  // The order decides when several hold: with both an open balance and a pending order, the
  // balance screen is shown. Eligibility is looked at last, so an obstacle outweighs it.
  if (eligibility.nonZeroBalanceOrders) {
    NavigationService.navigate('deactivationErrorOutstandingBalance');
  } else if (eligibility.pendingOrders) {
    NavigationService.navigate('deactivationErrorUpcomingOrder');
  } else if (eligibility.eligible) {
    NavigationService.navigate('deactivationFormContainer');
  }
};

const handleReactivate = () => {
  amplitudeClient.logEvent('Pressed Reactivate Account Button');
  NavigationService.navigate('reactivationFormVerify');
};

const handleContactUs = () => {
  amplitudeClient.logEvent('Pressed Contact Us Deactivate Account Button');
  NavigationService.navigate('deactivationContactUsContainer');
};

/** Closes or reopens the account. Without self-service, only France, Italy and Spain have a way. */
export const AccountButton = () => {
  const hasSelfService = useAppSelector(getSelfServiceDeactivateEnabled);
  const isFRITES = useAppSelector(getIsFRITES);
  const status = useAppSelector(getAccountStatus);
  const frozen = useAppSelector(getFrozenStatus);
  const eligibility = useAppSelector(getDeactivateEligibility);

  if (!hasSelfService) {
    return isFRITES ? (
      <UnderlinedLink
        I18nId="consumer.deactivateAccount.cta"
        onPress={handleContactUs}
        style={place}
      />
    ) : null;
  }
  // Only a definite self-exclusion offers reopening. An account frozen for another reason, or
  // whose status hasn't loaded, gets the closing link in its disabled state.
  return frozen?.selfExclusion === true ? (
    <UnderlinedLink
      I18nId="consumer.reactivateAccount.cta"
      onPress={handleReactivate}
      style={place}
    />
  ) : (
    <UnderlinedLink
      I18nId="consumer.deactivateAccount.cta"
      disabled={shouldDisableDeactivateButton(status, frozen)}
      onPress={() => handleDeactivate(eligibility)}
      style={place}
    />
  );
};
