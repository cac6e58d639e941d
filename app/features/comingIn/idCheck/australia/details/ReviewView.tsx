import { View } from 'react-native';

import { LMSeparator } from '#/core/sharedComponents/text/LMSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getFormattedAddress } from '#/features/account/consumer/selectors';
import { SkipLink } from '../../components/SkipLink';
import type { NameFromProfile } from '../documents/types';
import { AuPage, CheckButton } from '../views/AuPage';
import { ProfileViewContainer } from './ProfileViewContainer';

export interface ReviewProps {
  profile: NameFromProfile;
  onEdit: () => void;
  onGovernmentId: () => void;
  onClose: () => void;
}

const rule = <LMSeparator width="auto" style={s.flx_i} />;

/** After a rejected profile: on to the documents, or to a correction. */
export const ReviewView = ({ profile, onEdit, onGovernmentId, onClose }: ReviewProps) => (
  <AuPage
    titleId="idCheck.auCreditHeader.verifyFailed"
    textId="idCheck.auCreditHeader.verifyFailedHint"
    foot={<SkipLink onPress={onClose} />}
  >
    <CheckButton
      I18nId="idCheck.auCreditHeader.verifyGovtId"
      onPress={onGovernmentId}
      style={s.mt4}
    />
    <View style={[s.flx_row, s.aic, s.mv4]}>
      {rule}
      <LMText I18nId="idCheck.auCreditHeader.or" style={[s.f6, s.gray40, s.mh3]} />
      {rule}
    </View>
    <ProfileViewContainer
      profile={profile}
      address={useAppSelector(getFormattedAddress)}
      editMode={onEdit}
    />
  </AuPage>
);
