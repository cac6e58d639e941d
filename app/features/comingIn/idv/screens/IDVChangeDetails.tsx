import { useState } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import { getMembershipAllowChangeDetails } from '#/core/featureFlags/selectors';
import { straightenApostrophes } from '#/core/helpers/straightenApostrophes';
import { isValidDob, parseTypedDate } from '#/core/helpers/validators/dates';
import { isValidName } from '#/core/helpers/validators/isValidName';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMValidatedNewDateInput } from '#/core/sharedComponents/dates/LMValidatedNewDateInput';
import { LMValidatedTextInput } from '#/core/sharedComponents/inputs/LMValidatedTextInput';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { updateConsumerDob, updateConsumerNames } from '#/features/account/consumer/actions';
import { getProfile, getRegion } from '#/features/account/consumer/selectors';
import { detailsOfProfile } from '#/features/comingIn/idCheck/resubmit/detailsOfProfile';
import type { ValidationResult } from '#/features/comingIn/idCheck/types';
import { FullSheet } from '../components/FullSheet';
import { LegacyChangeDetails } from '../components/LegacyChangeDetails';
import { contextOf } from '../contexts';
import type { IDVContext } from '../types';

interface Props {
  context: 'name' | 'dob';
  idvContext?: IDVContext;
}

const NAME_FIELDS = [
  { field: 'givenNames', rule: 'givenNames', labelId: 'idv.idvChangeDetails.givenNames' },
  {
    field: 'otherGivenNames',
    rule: 'otherGivenNames',
    labelId: 'idv.idvChangeDetails.otherGivenNames',
  },
  { field: 'surname', rule: 'lastName', labelId: 'idv.idvChangeDetails.surname' },
] as const;

const errorOf = ({ isValid, description }: ValidationResult) => (isValid ? undefined : description);

/** A change stays on the phone, for the verification that follows. */
export const IDVChangeDetails = ({ context, idvContext }: Props) => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const profile = useAppSelector(getProfile);
  const isMonthFirst = useAppSelector(getRegion) === 'NORTH_AMERICA';
  const form = useAppSelector(getMembershipAllowChangeDetails) ? context : null;
  const [{ dob, ...names }, setDetails] = useState(() => detailsOfProfile(profile));
  const change = (field: string, text: string) => setDetails(held => ({ ...held, [field]: text }));

  const nameResults = NAME_FIELDS.map(({ field, rule }) => isValidName(names[field], rule));
  const dobResult = isValidDob(dob);
  const isValid = [...nameResults, dobResult].every(result => result.isValid);

  const submit = () => {
    const date = parseTypedDate(dob);
    if (form === 'dob' && date) {
      dispatch(updateConsumerDob(date.toDate()));
      goBack();
    } else if (form === 'name') {
      dispatch(updateConsumerNames(names));
      goBack();
    } else {
      amplitudeClient.logEventWithProps(contextOf(idvContext).events.askForChange, { context });
      NavigationService.navigate('changeNameArticleWebView');
    }
  };

  return (
    <FullSheet
      onClosePress={goBack}
      button={
        <LMButton
          semiRounded
          buttonV2
          I18nId="idv.idvChangeDetails.cta"
          disabled={!isValid}
          onPress={submit}
        />
      }
    >
      {form === 'dob' ? (
        <>
          <LMTitleText I18nId="idv.idvChangeDetails.title.dob" />
          <LMValidatedNewDateInput
            accessibilityLabel={t('idv.idvConfirmInfo.dob')}
            value={dob}
            onChange={date => change('dob', date)}
            isMonthFirst={isMonthFirst}
            error={errorOf(dobResult)}
          />
        </>
      ) : form === 'name' ? (
        <>
          <LMTitleText I18nId="idv.idvChangeDetails.title.name" />
          {NAME_FIELDS.map(({ field, labelId }, index) => (
            <LMValidatedTextInput
              key={field}
              placeholder={t(labelId)}
              autoCapitalize="words"
              autoCorrect={false}
              value={names[field]}
              onChangeText={text => change(field, straightenApostrophes(text))}
              error={errorOf(nameResults[index])}
            />
          ))}
        </>
      ) : (
        <LegacyChangeDetails />
      )}
    </FullSheet>
  );
};
