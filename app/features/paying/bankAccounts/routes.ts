import { CardStyleInterpolators } from '@react-navigation/stack';

import { t } from '#/core/i18n/I18n';
import { closeButton } from '#/core/navigation/closeButton';
import {
  animatedSheet,
  animation,
  type GetOptions,
  profileCard,
  sheet,
  slideWithCloseButton,
  whiteCard,
} from '#/core/navigation/presets';
import { closedToLinks, mainRoute } from '#/core/navigation/route';
import { slideUpTransition } from '#/core/navigation/transitions';
import { palette } from '#/core/styles/palette';
import { closePendingScreen, type PaidOrder } from './closePendingScreen';
import { selectionTitle } from './linking/components/selectionTitle';
import type { SelectBankAccountParams } from './linking/screens/SelectBankAccountContainer';

const common: GetOptions = props => ({
  ...slideWithCloseButton(props),
  animation,
  cardStyle: whiteCard,
});

const selection: GetOptions = props => {
  const { achExperimentCopy }: SelectBankAccountParams = props.route.params ?? {};
  return { ...common(props), headerTitle: selectionTitle(achExperimentCopy) };
};

/** The card holds its own title and close button. */
const risingCard: GetOptions = () => ({
  ...animatedSheet,
  ...slideUpTransition,
  animation,
  cardOverlayEnabled: true,
  cardStyleInterpolator: props => ({
    ...CardStyleInterpolators.forVerticalIOS(props),
    overlayStyle: { opacity: props.current.progress, backgroundColor: palette.blackTransparent70 },
  }),
  title: t('bankAccount.success.accountSelect.header'),
});

const pending: GetOptions = props => ({
  ...common(props),
  headerRight: closeButton(() => closePendingScreen(props.route.params as PaidOrder)),
});

export const bankAccountsRoutes = {
  addBankAccount: mainRoute(profileCard, () =>
    import('./linking/screens/AddBankAccountContainer').then(file => file.AddBankAccountContainer),
  ),
  bankAccountErrorEligibility: mainRoute(profileCard, () =>
    import('./linking/screens/BankAccountErrorEligibility').then(
      file => file.BankAccountErrorEligibility,
    ),
  ),
  bankAccountErrorAddBank: mainRoute(profileCard, () =>
    import('./linking/screens/BankAccountErrorAddBank').then(file => file.BankAccountErrorAddBank),
  ),
  selectBankAccount: closedToLinks(
    mainRoute(selection, () =>
      import('./linking/screens/SelectBankAccountContainer').then(
        file => file.SelectBankAccountContainer,
      ),
    ),
  ),
  bankAccountErrorAccountSelectGeneric: mainRoute(common, () =>
    import('./linking/screens/BankAccountErrorAccountSelectGeneric').then(
      file => file.BankAccountErrorAccountSelectGeneric,
    ),
  ),
  bankAccountErrorAccountSelectNoAccounts: mainRoute(common, () =>
    import('./linking/screens/BankAccountErrorAccountSelectNoAccounts').then(
      file => file.BankAccountErrorAccountSelectNoAccounts,
    ),
  ),
  bankAccountSuccessAccountSelect: closedToLinks(
    mainRoute(risingCard, () =>
      import('./linking/screens/BankAccountSuccessAccountSelect').then(
        file => file.BankAccountSuccessAccountSelect,
      ),
    ),
  ),
  bankAccountPaymentSuccessPending: closedToLinks(
    mainRoute(pending, () =>
      import('./screens/BankAccountPaymentSuccessPending').then(
        file => file.BankAccountPaymentSuccessPending,
      ),
    ),
  ),
  updateBankAccountBottomSheet: closedToLinks(
    mainRoute(sheet, () =>
      import('./screens/UpdateBankAccountBottomSheet').then(
        file => file.UpdateBankAccountBottomSheet,
      ),
    ),
  ),
  selectPaymentMethodBottomSheet: mainRoute(sheet, () =>
    import('./screens/SelectPaymentMethodBottomSheet').then(
      file => file.SelectPaymentMethodBottomSheet,
    ),
  ),
};
