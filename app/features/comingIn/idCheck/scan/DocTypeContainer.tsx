import { useEffect } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { getGbDisabledDocType } from '#/core/featureFlags/fieldSelectors';
import { getUKIdRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { action } from '#/core/state/actions';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { start } from '#/platform/security/documentCapture';
import type { DocumentType } from '#/platform/security/documentCapture.types';
import { RESET_SDK_TOKEN, SUBMIT_CHECK_REQUEST } from '../actions';
import { CheckPage, Paragraph } from '../page/CheckPage';
import { FullScreen } from '../page/FullScreen';
import { getApplicantId, getSdkToken } from '../selectors';
import { CaretImage, LicenceImage, PassportImage } from './pictures';

const DOCUMENTS = [
  {
    docType: 'PASSPORT',
    nameInFlag: 'passport',
    labelId: 'idCheck.docType.passport',
    Picture: PassportImage,
  },
  {
    docType: 'DRIVING_LICENCE',
    nameInFlag: 'driversLicense',
    labelId: 'idCheck.docType.driverLicence',
    Picture: LicenceImage,
  },
] as const;

export const DocTypeContainer = () => {
  const dispatch = useAppDispatch();
  const isRedesigned = useAppSelector(getUKIdRegistrationRedesignV1Enabled);
  const disabled = useAppSelector(getGbDisabledDocType);
  const sdkToken = useAppSelector(getSdkToken) ?? '';
  const applicantId = useAppSelector(getApplicantId);

  useEffect(() => () => void dispatch(action(RESET_SDK_TOKEN)), [dispatch]);

  const [capture] = useActOnce(async (docType: DocumentType) => {
    amplitudeClient.logEventWithProps('Onfido - DocType - Clicked', { docType });
    try {
      await start({
        sdkToken,
        flowSteps: { welcome: false, captureDocument: { docType, countryCode: 'GBR' } },
      });
    } catch {
      // Left or failed: the token is good for another try.
      return;
    }
    // This drops the token, which would make the waiting screen open the chooser again.
    dispatch(action(SUBMIT_CHECK_REQUEST, { applicantId }));
    NavigationService.navigate(isRedesigned ? 'biometricContainerV2' : 'biometricContainer');
  });

  const documents = DOCUMENTS.filter(({ nameInFlag }) => !disabled?.includes(nameInFlag));
  return (
    <FullScreen>
      <CheckPage
        headingId={isRedesigned ? 'idCheck.docType.header' : 'idCheck.docType.choose'}
        style={s.pt2}
      >
        <Paragraph
          I18nId={isRedesigned ? 'idCheck.docType.description' : 'idCheck.docType.photoId'}
          style={s.mb4}
        />
        {documents.map(({ docType, labelId, Picture }, index) => (
          <View key={docType} style={[s.flx_row, s.aic, index === 0 && s.bt, s.bb, s.b__gray90]}>
            <Picture />
            <TouchableOpacity
              accessibilityRole="button"
              onPress={() => capture(docType)}
              style={[s.flx_i, s.pv4, s.ph3]}
            >
              <LMText I18nId={labelId} style={[s.f5, s.b]} />
            </TouchableOpacity>
            {isRedesigned ? <ChevronIconThin size={sizes.h1} /> : <CaretImage />}
          </View>
        ))}
      </CheckPage>
    </FullScreen>
  );
};
