/*
 * Draws a help article as a row that can be pressed. Depending on a flag, a press opens the app's
 * own article screen or hands the id to the Zendesk client.
 */
import { memo } from 'react';
import { TouchableOpacity } from 'react-native';

import { amplitudeClient } from '../../analytics/facade';
import { getZendeskArticleRedesignEnabled } from '../../featureFlags/selectors';
import { ChevronIconThin } from '../../icons/ChevronIconThin';
import { NavigationService } from '../../navigation/NavigationService';
import { LMText } from '../../sharedComponents/text/LMText';
import { useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';
import type { Article } from '../content/records';
import { zendeskClient } from '../zendeskClient';

/**
 * The article's fields are separate props, so memo compares them one by one: a new record with the
 * same values causes no new render.
 */
export const ArticleRow = memo(function ArticleRow({ id, title, body }: Article) {
  const hasOwnScreen = useAppSelector(getZendeskArticleRedesignEnabled);

  const open = () => {
    if (hasOwnScreen) {
      // The body goes along so that the screen can show it at once; with an empty one, the screen
      // fetches the article by its id.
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
