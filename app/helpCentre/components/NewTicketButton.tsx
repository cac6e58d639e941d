import { TouchableOpacity } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import { getIsAuthenticated } from '../../auth/selectors';
import { t } from '../../i18n/I18n';
import { WriteIcon } from '../../icons/WriteIcon';
import { s } from '../../styles/tachyons';
import { showNewTicket } from '../actions';

/** Guests have nobody to write as. */
export const NewTicketButton = () => {
  const dispatch = useDispatch();
  if (!useSelector(getIsAuthenticated)) return null;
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
