import { useAppDispatch } from '#/core/state/hooks';
import {
  updateShowHubTutorial,
  updateShowOfferSharingTooltip,
} from '#/features/rewards/loyalty/actions';
import { MenuButton } from './pieces';

export const LoyaltyTestingMenu = () => {
  const dispatch = useAppDispatch();
  return (
    <>
      <MenuButton onPress={() => dispatch(updateShowHubTutorial(true))}>
        Reset V2 Nuvra Hub Tutorial
      </MenuButton>
      <MenuButton onPress={() => dispatch(updateShowOfferSharingTooltip(true))}>
        Reset Offer Sharing Tooltip
      </MenuButton>
    </>
  );
};
