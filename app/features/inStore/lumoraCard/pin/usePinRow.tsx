/*
 * Gives the settings list a row that starts the PIN flow, hidden while the feature flag is off or
 * the state has no card token.
 */
import { getEnableChangePin } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { SecureIcon } from '#/core/icons/SecureIcon';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getActiveLumoraCardName } from '#/features/rewards/membership/activeMemberSelectors';
import { setLumoraCardPin } from '../actions';
import { getLumoraCardToken } from '../selectors';

/** The settings' row. It shows once the card is known. */
export const usePinRow = () => {
  const dispatch = useAppDispatch();
  const isEnabled = useAppSelector(getEnableChangePin);
  const hasCard = Boolean(useAppSelector(getLumoraCardToken));
  const activeLMCardName = useAppSelector(getActiveLumoraCardName);

  return {
    label: t('consumer.profileTab.pinSet', { activeLMCardName }),
    icon: <SecureIcon size={24} />,
    // Only dispatches. The saga picks the screen, and it drops a second press while the first is
    // being handled.
    action: () => dispatch(setLumoraCardPin()),
    isHidden: !isEnabled || !hasCard,
  };
};
