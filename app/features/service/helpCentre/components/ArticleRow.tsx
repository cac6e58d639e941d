import { memo } from 'react';
import { TouchableOpacity } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { getZendeskArticleRedesignEnabled } from '#/core/featureFlags/selectors';
import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import type { Article } from '../content/records';
import { zendeskClient } from '../zendeskClient';

export const ArticleRow = memo(function ArticleRow({ id, title, body }: Article) {
  const hasOwnScreen = useAppSelector(getZendeskArticleRedesignEnabled);

  const open = () => {
    if (hasOwnScreen) {
      NavigationService.navigate('zendeskHelpArticle', { id, body, title });
      amplitudeClient.logEvent('Clicked FAQ');
    } else {
      zendeskClient.showSingleArticle(id);
    }
  };

  return (
    <TouchableOpacity accessibilityRole="button" onPress={open} style={[s.flx_row, s.aic, s.pv3]}>
      <LMText style={[s.flx_i, s.mr3]}>{title}</LMText>
      <ChevronIconThin size={14} />
    </TouchableOpacity>
  );
});
