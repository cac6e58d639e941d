import { goBackOnce } from '#/core/navigation/goBackOnce';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { optionsButton } from '#/core/navigation/optionsButton';
import { type GetOptions, untitledCard } from '#/core/navigation/presets';
import { LMBackButton } from '#/core/sharedComponents/buttons/LMBackButton';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

const TEST_ID = 'orderOptionsButtonNew';

const showsOptions = ({ route }: ScreenProps) =>
  (route.params as { showOptions?: unknown } | undefined)?.showOptions === true;

const openMenu = () => NavigationService.navigate('orderOptionsBottomSheetNew');

const moreButton = () => (
  <LMButton
    small
    semiRounded
    type="transparent-dark"
    I18nId="orders.orderDetails.more"
    onPress={openMenu}
    style={s.mr3}
    testID={TEST_ID}
  />
);

export const orderHeader: GetOptions = props => ({
  ...untitledCard(props),
  headerRight: showsOptions(props) ? optionsButton(openMenu, TEST_ID) : undefined,
});

/** The back button names the screen before, whatever `backTitle` says. */
export const orderHeaderV2: GetOptions = props => ({
  ...untitledCard(props),
  headerLeft: ({ label }) => (
    <LMBackButton color={palette.black} onPress={() => goBackOnce(props.navigation)} text={label} />
  ),
  headerRight: showsOptions(props) ? moreButton : undefined,
});
