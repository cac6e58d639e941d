import { View } from 'react-native';

import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getFormattedAddress } from '#/features/account/consumer/selectors';
import { LabelledValue } from '../LabelledValue';
import { AuPage, ContinueButton } from '../views/AuPage';
import type { ReviewProps } from './ReviewView';

export const OlderReviewView = ({ profile, onEdit, onGovernmentId }: ReviewProps) => {
  const rows = Object.entries({
    'register.nameContainer.givenNamePlaceholder': profile.givenNames,
    'register.nameContainer.otherNamesPlaceholder': profile.otherGivenNames,
    'register.nameContainer.surnamePlaceholder': profile.surname,
    'register.nameContainer.DOB': profile.dob,
    'idCheck.auCreditHeader.address': useAppSelector(getFormattedAddress),
  });
  return (
    <AuPage
      titleId="idCheck.auCreditHeader.review"
      textId="idCheck.auCreditHeader.reviewHint"
      foot={<ContinueButton onPress={onGovernmentId} />}
    >
      <View style={s.mt4}>
        {rows.map(([labelId, value]) => (
          <LabelledValue key={labelId} labelId={labelId} value={value} />
        ))}
        <View style={[s.absolute, s.top_0, s.right_0]}>
          <LMBlueLink I18nId="idCheck.auCreditHeader.editButton" onPress={onEdit} />
        </View>
      </View>
    </AuPage>
  );
};
