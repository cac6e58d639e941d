import { button, element } from '../../system/systemSheet.web';
import type { HelpArticle, HelpSection } from '../helpDesk.types';
import { askHelpDesk } from '../helpDeskSession.web';
import { newRequestPage, requestListPage, requestPage } from './requestPages.web';
import type { NewRequest } from './types';
import { type LoadPage, openWindow } from './window.web';

const ARTICLE_STYLE = '<style>body { margin: 16px; font: 15px/1.5 system-ui, sans-serif }</style>';

const articlePage =
  (id: string): LoadPage =>
  async () => {
    const { title, body } = await askHelpDesk<HelpArticle>('article', { id });
    const frame = element('iframe');
    // Neither scripts nor an origin.
    frame.setAttribute('sandbox', '');
    return { title, content: [Object.assign(frame, { title, srcdoc: ARTICLE_STYLE + body })] };
  };

interface HelpCentre {
  isSignedIn: boolean;
  /** None stands for all. */
  sectionIds: readonly string[];
  labels: readonly string[];
}

export const openHelpCentre = ({ isSignedIn, sectionIds, labels }: HelpCentre) =>
  openWindow(async ({ push }) => {
    const listArticles = async ({ id: section, name }: HelpSection) => {
      const articles = await askHelpDesk<HelpArticle[]>('articles', { section: String(section) });
      const rows = articles.map(({ id, title }) =>
        button(title, () => push(articlePage(String(id)))),
      );
      return [element('h3', name), element('section', ...rows)];
    };
    const sections = (await askHelpDesk<HelpSection[]>('sections')).filter(
      ({ id }) => sectionIds.length === 0 || sectionIds.includes(String(id)),
    );
    const contact = element(
      'section',
      button('New request', () => push(newRequestPage(labels))),
      ...(isSignedIn ? [button('My requests', () => push(requestListPage))] : []),
    );
    const lists = await Promise.all(sections.map(listArticles));
    return { title: 'Support', content: [...lists.flat(), element('h3', 'Contact'), contact] };
  });

export const openArticle = (id: string) => openWindow(articlePage(id));

export const openNewRequest = (labels: NewRequest['labels'], fields: NewRequest['fields']) =>
  openWindow(newRequestPage(labels, fields));

export const openRequest = (id: string) => openWindow(requestPage(id));
