import { TouchableOpacity } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { WriteIcon } from '#/core/icons/WriteIcon';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getIsAuthenticated } from '#/features/comingIn/auth/selectors';
import { showNewTicket } from '../actions';

/** Guests have nobody to write as. */
export const NewTicketButton = () => {
  const dispatch = useAppDispatch();
  if (!useAppSelector(getIsAuthenticated)) return null;
  return (
    <TouchableOpacity
      accessibilityLabel={t('helpSupport.contact')}
      accessibilityRole="button"
      onPress={() => dispatch(showNewTicket())}
      style={s.pa3}
    >
      <WriteIcon />
    </TouchableOpacity>
  );
};
