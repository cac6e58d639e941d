import { View } from 'react-native';

import { getFullName } from '#/core/helpers/names';
import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMValidatedTextInput } from '#/core/sharedComponents/inputs/LMValidatedTextInput';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { DISPLAY_ONLY } from '#/features/account/address/form/displayOnly';
import type { NameFromProfile } from '../documents/types';

interface Props {
  profile: NameFromProfile;
  address?: string | null;
  editMode: () => void;
}

const roomForLink = { paddingRight: 104 };

export const ProfileViewContainer = ({ profile, address, editMode }: Props) => (
  <>
    <LMText I18nId="idCheck.auCreditHeader.profileHint" style={s.f5} />
    <LMValidatedTextInput
      {...DISPLAY_ONLY}
      placeholder={t('idCheck.auCreditHeader.fullNamePlaceholder')}
      value={getFullName(profile.givenNames, profile.otherGivenNames, profile.surname)}
      style={roomForLink}
      testID="fullName"
    >
      <View style={[s.absolute, s.right_3, s.top_3, s.bottom_0, s.jcc]}>
        <LMBlueLink I18nId="idCheck.auCreditHeader.editButton" onPress={editMode} />
      </View>
    </LMValidatedTextInput>
    <LMValidatedTextInput
      {...DISPLAY_ONLY}
      placeholder={t('idCheck.auCreditHeader.dobPlaceholder')}
      value={dateFormatter.formatAsPreferredDateByCountry(profile.dob)}
      testID="dob"
    />
    <LMValidatedTextInput
      {...DISPLAY_ONLY}
      placeholder={t('register.nameContainer.addressPlaceholder')}
      value={address ?? ''}
    />
  </>
);
