import { useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';

import { settings } from '#/core/config/settings';
import { clearError } from '#/core/errors/actions';
import { straightenApostrophes } from '#/core/helpers/straightenApostrophes';
import { useFocusWhenShown } from '#/core/helpers/useFocusWhenShown';
import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { LMValidatedInput } from '#/core/sharedComponents/inputs/LMValidatedInput';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getProfileSurname } from '../selectors';
import { addLinkedAccountsFlyerDetails, removeLinkedAccountsFlyerDetails } from './actions';
import { FlyerTerms } from './FlyerTerms';
import * as selectors from './selectors';
import type { FlyerDetails } from './types';

const MEMBER_ID_LENGTH = 10;

/** Links a frequent-flyer membership, or shows the linked one to remove it. */
export const UpdateFrequentFlyerContainer = () => {
  const dispatch = useAppDispatch();
  const isLinked = useAppSelector(selectors.getIsFlyerLinked);
  const isPosting = useAppSelector(selectors.getIsFlyerPosting);
  const errorMessage = useAppSelector(selectors.getFlyerErrorMessage);
  const linkedId = useAppSelector(selectors.getFlyerMemberId);
  const linkedSurname = useAppSelector(selectors.getFlyerSurname);
  const ownSurname = useAppSelector(getProfileSurname);
  const [details, setDetails] = useState({
    memberId: linkedId ?? '',
    surname: linkedSurname ?? ownSurname,
  });
  const [memberIdField] = useFocusWhenShown(!linkedId);
  const surnameField = useRef<TextInput>(null);

  // The refusal of an earlier visit says nothing of the empty form.
  useLayoutEffect(() => {
    dispatch(clearError());
  }, [dispatch]);

  const change = (changes: Partial<FlyerDetails>) => {
    dispatch(clearError());
    setDetails({ ...details, ...changes });
  };
  const submit = () => {
    Keyboard.dismiss();
    const send = isLinked ? removeLinkedAccountsFlyerDetails : addLinkedAccountsFlyerDetails;
    dispatch(send(details));
  };
  const lock = { editable: !isLinked, customTextInputStyle: isLinked && s.ph2 };
  const label = isLinked ? 'consumer.flight.update.cta.remove' : 'consumer.flight.update.cta.add';
  return (
    <LMLoadingContainer
      scroll
      keyboardShouldPersistTaps="handled"
      header={t('consumer.flight.title')}
      subheader={isLinked ? t('consumer.flight.confirmation') : t('consumer.flight.prompt')}
      style={pageMargins}
    >
      <LMValidatedInput
        ref={memberIdField}
        placeholder={t('consumer.flight.update.memberIdLabel')}
        value={details.memberId}
        onChangeText={memberId => change({ memberId })}
        {...lock}
        keyboardType="numeric"
        maxLength={MEMBER_ID_LENGTH}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => surnameField.current?.focus()}
        wrapperStyle={s.mt3}
      />
      <LMValidatedInput
        ref={surnameField}
        placeholder={t('consumer.flight.update.surnameLabel')}
        value={details.surname}
        onChangeText={surname => change({ surname: straightenApostrophes(surname) })}
        {...lock}
        wrapperStyle={s.mt2}
      />
      {isLinked ? null : (
        <FlyerTerms
          text={t('consumer.flight.update.terms.text')}
          cta={t('consumer.flight.update.terms.cta')}
          link={t('consumer.flight.update.terms.link', { site: settings.siteHosts.lumora })}
        />
      )}
      {errorMessage ? <LMErrorText style={[s.mt3, s.mb0]}>{errorMessage}</LMErrorText> : null}
      <LMButton
        semiRounded
        I18nId={isPosting ? 'consumer.cta.submitting' : label}
        disabled={isPosting || !details.memberId || !details.surname}
        onPress={submit}
        style={s.mv4}
        testID="submitFlyer"
      />
    </LMLoadingContainer>
  );
};
