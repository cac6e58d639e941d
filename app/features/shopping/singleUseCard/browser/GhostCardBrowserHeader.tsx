import { useBackButton } from '#/core/navigation/useBackButton';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import {
  openActionsSheet,
  refreshAction,
  shareAction,
} from '#/features/shopping/inAppBrowser/chrome/browserActions';
import { InAppBrowserHeader } from '#/features/shopping/inAppBrowser/chrome/InAppBrowserHeader';
import { askToLeaveShop } from '../leaveLiveCard';
import type { GhostCardMerchant } from '../merchant';
import type { ViewRef } from './types';
import type { useMerchantPage } from './useMerchantPage';

interface Props {
  merchant: GhostCardMerchant;
  hasCard: boolean;
  view: ViewRef;
  page: ReturnType<typeof useMerchantPage>['header'];
}

export const GhostCardBrowserHeader = ({ merchant, hasCard, view, page }: Props) => {
  const leave = useGoBack();
  const goBackInPage = () => {
    if (page.canGoBack) view.current?.goBack();
  };
  // Never closes the screen: the card would go with it.
  useBackButton(goBackInPage);

  const openMenu = () =>
    openActionsSheet(view, [
      refreshAction(view),
      shareAction(merchant.url, { onFailure: () => {} }),
    ]);

  return (
    <InAppBrowserHeader
      {...page}
      onBackPress={goBackInPage}
      onForwardPress={() => view.current?.goForward()}
      onMenuPress={openMenu}
      onClosePress={hasCard ? () => askToLeaveShop(merchant.name, leave) : leave}
    />
  );
};
