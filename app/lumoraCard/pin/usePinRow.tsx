/*
 * Describes the settings row that starts setting the card's PIN. The caller gets plain data and a
 * callback, and has to respect isHidden itself.
 */
import { getEnableChangePin } from '../../featureFlags/selectors';
import { t } from '../../i18n/I18n';
import { SecureIcon } from '../../icons/SecureIcon';
import { getActiveLumoraCardName } from '../../membership/activeMemberSelectors';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { setLumoraCardPin } from '../actions';
import { getLumoraCardToken } from '../selectors';

/** The settings' row. It shows once the card is known. */
export const usePinRow = () => {
  const dispatch = useAppDispatch();
  const isEnabled = useAppSelector(getEnableChangePin);
  const hasCard = Boolean(useAppSelector(getLumoraCardToken));
  const activeLMCardName = useAppSelector(getActiveLumoraCardName);

  // Hidden unless the flag is on and a card token exists; the token is only tested here and not
  // passed on.
  return {
    label: t('consumer.profileTab.pinSet', { activeLMCardName }),
    icon: <SecureIcon size={24} />,
    // The row just dispatches, so what follows is up to the action's handling.
    action: () => dispatch(setLumoraCardPin()),
    isHidden: !isEnabled || !hasCard,
  };
};
