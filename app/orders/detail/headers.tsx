import { goBackOnce } from '../../navigation/goBackOnce';
import type { ScreenProps } from '../../navigation/lazyScreen';
import { NavigationService } from '../../navigation/NavigationService';
import { optionsButton } from '../../navigation/optionsButton';
import { type GetOptions, untitledCard } from '../../navigation/presets';
import { LMBackButton } from '../../sharedComponents/buttons/LMBackButton';
import { LMButton } from '../../sharedComponents/buttons/LMButton';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';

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
