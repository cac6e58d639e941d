/*
 * Builds the header options of the help screens in layers: the home page extends the common page,
 * which merges two shared sets. Later spreads override earlier ones.
 */
import { createElement } from 'react';

import { t } from '../i18n/I18n';
import { headerConfig } from '../navigation/headerConfig';
import { type GetOptions, headerCard } from '../navigation/presets';
import { unbuilt } from '../navigation/route';
import { NewTicketButton } from './components/NewTicketButton';

const helpPage: GetOptions = props => ({
  ...headerCard(props),
  ...headerConfig(props),
  headerTitleAlign: 'center',
});

const helpHome: GetOptions = props => ({
  ...helpPage(props),
  title: t('helpSupport.title'),
  // createElement is used because a .ts file cannot hold JSX.
  headerRight: () => createElement(NewTicketButton),
});

export const helpCentreRoutes = {
  zendeskHelpCenter: unbuilt(helpHome),
  zendeskHelpArticle: unbuilt(helpPage),
};
