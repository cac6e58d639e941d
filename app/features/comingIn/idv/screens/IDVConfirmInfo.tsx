import { useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { amplitudeClient } from '#/core/analytics/facade';
import { getFullName } from '#/core/helpers/names';
import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMKeyboardAwareScrollView } from '#/core/sharedComponents/containers/LMKeyboardAwareScrollView';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMLoadingLogo } from '#/core/sharedComponents/logos/LMLoadingLogo';
import { LMProgressHeader } from '#/core/sharedComponents/progress/LMProgressHeader';
import { LMStatusBar } from '#/core/sharedComponents/progress/LMStatusBar';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { s } from '#/core/styles/tachyons';
import { getFormattedAddress, getProfile } from '#/features/account/consumer/selectors';
import { ConsentText } from '../components/ConsentText';
import { FieldWithLink } from '../components/FieldWithLink';
import { contextOf } from '../contexts';
import type { IDVContext } from '../types';

interface Props {
  /** The type of the request that the button starts. */
  isLoadingAction: string;
  idvContext: IDVContext;
}

const FOUR_DIGITS = /^\d{4}$/;
const AT_START = { start: 0, end: 0 };
const intoTitleSpace = { marginTop: -24 };

export const IDVConfirmInfo = ({ isLoadingAction, idvContext }: Props) => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const { name, dob } = useAppSelector(getProfile) ?? {};
  const address = useAppSelector(getFormattedAddress);
  const { events, descriptionId, verify, params } = contextOf(idvContext);
  // A link may leave the type out.
  const isLoading = useIsLoading([isLoadingAction || params.isLoadingAction], true);
  const [last4Ssn, setLast4Ssn] = useState('');
  const [hasError, setHasError] = useState(false);
  const [shrinkTitle, setShrinkTitle] = useState(false);
  const isValid = FOUR_DIGITS.test(last4Ssn);

  const detail = (context: 'name' | 'dob' | 'address', labelId: string) => ({
    editable: false,
    placeholder: t(labelId),
    linkId: 'idv.idvConfirmInfo.change',
    linkLabel: `${t('idv.idvConfirmInfo.change')}: ${t(labelId)}`,
    onLinkPress: () => {
      amplitudeClient.logEventWithProps(events.change, { context });
      if (context === 'address') {
        NavigationService.navigate('updateAddressV2', { navigationScreen: 'idvConfirmInfo' });
      } else {
        NavigationService.navigate('idvChangeDetails', { context, idvContext });
      }
    },
  });

  const explain = () => {
    amplitudeClient.logEvent(events.whyThis);
    NavigationService.navigate('idvWhyThis');
  };

  const submit = () => {
    amplitudeClient.logEvent(events.verify);
    dispatch(verify({ last4Ssn }));
  };

  return (
    <SafeAreaView edges={['top', 'bottom']} style={[s.flx_i, s.bg_white]}>
      <LMStatusBar barStyle="dark-content" />
      <View style={s.ph3}>
        <LMProgressHeader
          totalSteps={6}
          currentStep={1}
          title={shrinkTitle ? t('idv.idvConfirmInfo.title') : ''}
          shrinkTitle={shrinkTitle}
          onNavBack={goBack}
        />
      </View>
      <LMKeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        onScroll={() => setShrinkTitle(true)}
        style={!shrinkTitle && intoTitleSpace}
        contentContainerStyle={[s.ph3, s.pb3]}
      >
        {shrinkTitle ? null : <LMTitleText I18nId="idv.idvConfirmInfo.title" />}
        <LMText I18nId={descriptionId} style={[s.f5, s.mt3]} />
        <FieldWithLink
          {...detail('name', 'idv.idvConfirmInfo.fullName')}
          value={getFullName(name?.givenNames, name?.otherGivenNames, name?.surname)}
        />
        <FieldWithLink
          {...detail('dob', 'idv.idvConfirmInfo.dob')}
          value={dateFormatter.formatWithI18n(dob, dateFormatter.FORMAT_TYPE.SHORT)}
        />
        <FieldWithLink
          {...detail('address', 'idv.idvConfirmInfo.address')}
          value={address ?? ''}
          selection={AT_START}
        />
        <FieldWithLink
          placeholder={t('idv.idvConfirmInfo.ssn.placeholder')}
          keyboardType="numeric"
          autoComplete="off"
          maxLength={4}
          value={last4Ssn}
          onChangeText={setLast4Ssn}
          onBlur={() => setHasError(!isValid)}
          error={hasError ? t('idv.idvConfirmInfo.ssn.errorMessage') : undefined}
          linkId="idv.idvConfirmInfo.ssn.whyThis"
          onLinkPress={explain}
        />
        <ConsentText />
        <LMButton
          semiRounded
          buttonV2
          disabled={!isValid}
          onPress={submit}
          accessibilityLabel={t('idv.idvConfirmInfo.cta')}
        >
          {isLoading ? <LMLoadingLogo width={24} height={24} /> : t('idv.idvConfirmInfo.cta')}
        </LMButton>
      </LMKeyboardAwareScrollView>
    </SafeAreaView>
  );
};
