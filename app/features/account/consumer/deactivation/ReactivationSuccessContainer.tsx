import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMProfileRow } from '#/core/sharedComponents/rows/LMProfileRow';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getFormattedAddress, getIsPosting, getNames } from '../selectors';
import { AccountPage } from './AccountPage';
import { toProfileDetails } from './toProfileDetails';
import { UnderlinedLink } from './UnderlinedLink';

const underRow = [s.asfs, s.mt2, s.ml3];

const close = () => {
  amplitudeClient.logEvent('Pressed Confirm Reactivate Account with Password');
  toProfileDetails();
};

export const ReactivationSuccessContainer = () => {
  const isPosting = useAppSelector(getIsPosting);
  const { givenNames, surname } = useAppSelector(getNames);
  const address = useAppSelector(getFormattedAddress);
  return (
    <AccountPage
      header="consumer.reactivateAccount.successPage.header"
      paragraphs={[
        'consumer.reactivateAccount.successPage.body-1',
        'consumer.reactivateAccount.successPage.body-2',
      ]}
      isLoading={isPosting}
      buttons={
        <LMButton
          semiRounded
          I18nId="consumer.reactivateAccount.successPage.cta-3"
          onPress={close}
          testID="closeButton"
        />
      }
    >
      <LMProfileRow
        disabled
        title={t('consumer.deliveryAddress.updateProfile.name')}
        subtitle={`${givenNames} ${surname}`}
        style={s.mt4}
      />
      <UnderlinedLink
        I18nId="consumer.reactivateAccount.successPage.cta-1"
        onPress={() => NavigationService.navigate('changeNameArticleWebView')}
        style={underRow}
        testID="changeNameLink"
      />
      <LMProfileRow
        disabled
        title={t('consumer.deliveryAddress.updateAddress.header')}
        subtitle={address ?? undefined}
        subtitleLines={2}
        style={s.mt4}
      />
      <UnderlinedLink
        I18nId="consumer.reactivateAccount.successPage.cta-2"
        onPress={() => NavigationService.navigate('updateAddressV2')}
        style={underRow}
        testID="changeAddressLink"
      />
    </AccountPage>
  );
};
