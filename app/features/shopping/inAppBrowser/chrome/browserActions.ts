import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { openShareSheet } from '#/platform/system/share';
import { dismissKeyboard } from '../page/dismissKeyboard';
import type { BrowserAction, PageRef } from '../types';

export const refreshAction = (view: { current: { reload: () => void } | null }): BrowserAction => ({
  actionLabel: t('sharedComponents.inAppBrowserBottomSheet.refreshPage'),
  actionHandler: () => view.current?.reload(),
});

interface ShareOutcomes {
  /** The system's sheet has closed, whatever was chosen in it. */
  onComplete?: () => void;
  onFailure: (error: unknown) => void;
}

export const shareAction = (url: string, outcomes: ShareOutcomes): BrowserAction => ({
  actionLabel: t('sharedComponents.inAppBrowserBottomSheet.share'),
  actionHandler: () => {
    openShareSheet({
      title: t('sharedComponents.inAppBrowserBottomSheet.shareTitle'),
      message: t('sharedComponents.inAppBrowserBottomSheet.shareMessage'),
      url,
    }).then(outcomes.onComplete, outcomes.onFailure);
  },
});

export const openActionsSheet = (view: PageRef, actions: BrowserAction[]) => {
  dismissKeyboard(view);
  NavigationService.navigate('inAppBrowserBottomSheet', { actions });
};
