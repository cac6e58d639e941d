import { createElement } from 'react';

import { t } from '#/core/i18n/I18n';
import { headerConfig } from '#/core/navigation/headerConfig';
import { type GetOptions, headerCard } from '#/core/navigation/presets';
import { closedToLinks, mainRoute } from '#/core/navigation/route';
import { HelpHeaderTitle } from './components/HelpHeaderTitle';
import { NewTicketButton } from './components/NewTicketButton';

export const helpPage: GetOptions = props => ({
  ...headerCard(props),
  ...headerConfig(props),
  headerTitleAlign: 'center',
  headerTitle: ({ children }) => createElement(HelpHeaderTitle, null, children),
});

export const helpHome: GetOptions = props => ({
  ...helpPage(props),
  title: t('helpSupport.title'),
  headerRight: () => createElement(NewTicketButton),
});

export const helpCentreRoutes = {
  zendeskHelpCenter: mainRoute(helpHome, () =>
    import('./screens/ZendeskHelpCenter').then(file => file.ZendeskHelpCenter),
  ),
  zendeskHelpArticle: closedToLinks(
    mainRoute(helpPage, () =>
      import('./screens/ZendeskHelpArticle').then(file => file.ZendeskHelpArticle),
    ),
  ),
};
