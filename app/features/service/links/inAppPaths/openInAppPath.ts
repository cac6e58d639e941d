import { NavigationService } from '#/core/navigation/NavigationService';
import { getStore } from '#/core/state/storeHolder';
import { leaveLiveCard } from '#/features/shopping/singleUseCard/leaveLiveCard';
import { toScreenParams } from '../addresses/screenParams';
import { isOpenToLinks, namesClosedScreen } from '../deepLinkRules';
import { getIsConsumerLeaving } from '../selectors';
import { startPinSetup } from '../startPinSetup';
import { resetToRoute } from './resetToRoute';
import { resolvePath } from './resolvePath';

/** Shows the screen that an in-app path names, if links may open it. */
export const openInAppPath = (path: string) => {
  if (getIsConsumerLeaving(getStore().getState())) return;
  const target = resolvePath(path);
  if (!target || !isOpenToLinks(target.names[target.names.length - 1])) return;
  const params = toScreenParams(target.params);
  if (namesClosedScreen(params)) return;
  leaveLiveCard(undefined, () => {
    NavigationService.dispatch(resetToRoute({ ...target, params }));
    if (target.names.includes('pinCodeEnable')) startPinSetup();
  });
};
