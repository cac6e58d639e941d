import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { dateFormatter } from '#/core/i18n/dateFormatter';
import { LMSeparator } from '#/core/sharedComponents/text/LMSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { ButtonV2 } from '../page/controls';
import { IdCheckSheet } from './IdCheckSheet';

interface Props {
  /** Sends the document. */
  onSubmit: () => void;
  isPassport: boolean;
  fullName: string;
  /** "DD/MM/YYYY", as is the profile's. */
  dob: string;
  fullNameFromProfile: string;
  dobFromProfile: string;
}

const PASSPORT_TEXTS = {
  details: 'idCheck.nzPolicyChange.passportDetails',
  verify: 'idCheck.nzPolicyChange.verifyWithPassport',
  hint: 'idCheck.nzPolicyChange.passportUpdateHint',
};

const LICENCE_TEXTS = {
  details: 'idCheck.nzPolicyChange.licenceDetails',
  verify: 'idCheck.nzPolicyChange.verifyWithLicence',
  hint: 'idCheck.nzPolicyChange.licenceUpdateHint',
};

interface HolderProps {
  titleId: string;
  name: string;
  dob: string;
  isBold?: boolean;
}

const Holder = ({ titleId, name, dob, isBold }: HolderProps) => (
  <View style={s.mb3}>
    <LMSeparator style={s.mb3} />
    <LMText I18nId={titleId} style={[s.f5, s.b]} />
    {[
      ['idCheck.nzPolicyChange.fullName', name],
      ['idCheck.nzPolicyChange.dob', dateFormatter.formatAsPreferredDateByCountry(dob)],
    ].map(([labelId, value]) => (
      <View key={labelId} style={[s.flx_row, s.mt2]}>
        <LMText I18nId={labelId} style={[s.f5, s.gray40, s.mr3]} />
        <LMText style={[s.f5, s.flx_i, s.tr, isBold && s.b]}>{value}</LMText>
      </View>
    ))}
  </View>
);

/** In New Zealand a name or a date of birth changes only with a verified document: asks before it does. */
export const ControlledChangeBottomSheet = ({ onSubmit, isPassport, ...details }: Props) => {
  const navigation = useNavigation();
  const texts = isPassport ? PASSPORT_TEXTS : LICENCE_TEXTS;
  const verify = () => {
    if (!navigation.isFocused()) return;
    navigation.goBack();
    onSubmit();
  };
  return (
    <IdCheckSheet titleId="idCheck.nzPolicyChange.title">
      <Holder
        titleId="idCheck.nzPolicyChange.fromProfile"
        name={details.fullNameFromProfile}
        dob={details.dobFromProfile}
      />
      <Holder titleId={texts.details} name={details.fullName} dob={details.dob} isBold />
      <ButtonV2 I18nId={texts.verify} onPress={verify} />
      <LMText I18nId={texts.hint} style={[s.f7, s.gray40, s.tc, s.mt3]} />
    </IdCheckSheet>
  );
};
