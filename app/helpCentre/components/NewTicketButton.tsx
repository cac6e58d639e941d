/*
 * Gives signed-in users a header button for writing a new ticket. It only dispatches the action
 * and opens nothing itself.
 */
import { TouchableOpacity } from 'react-native';

import { getIsAuthenticated } from '../../auth/selectors';
import { t } from '../../i18n/I18n';
import { WriteIcon } from '../../icons/WriteIcon';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';
import { showNewTicket } from '../actions';

/** Guests have nobody to write as. */
export const NewTicketButton = () => {
  const dispatch = useAppDispatch();
  // Selected from the state, so the button comes and goes with the sign-in while the header stays
  // mounted.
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
