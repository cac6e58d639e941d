import { useState } from 'react';
import { useDebounce } from 'use-debounce';

import { amplitudeClient } from '#/core/analytics/facade';
import { zendeskClient } from '../zendeskClient';
import { readArticle, readArticles, readSections } from './records';
import { useAnswerTo } from './useAnswerTo';

const SHORTEST_SEARCH = 5;
const TYPING_PAUSE = 500;
const NONE: never[] = [];

const askSections = async () => readSections(await zendeskClient.getAllSections());

export const useZendeskSections = () => {
  const { answer: sections = NONE, ...rest } = useAnswerTo('all', askSections);
  return { sections, ...rest };
};

const askArticles = async (id: string) =>
  readArticles(await zendeskClient.getArticlesBySectionId(id));

export const useZendeskArticles = (sectionId?: string) => {
  const { answer: articles = NONE, ...rest } = useAnswerTo(sectionId, askArticles);
  return { articles, ...rest };
};

const askArticle = async (id: string) => readArticle(await zendeskClient.getArticleById(id));

export const useZendeskArticle = (articleId?: string) => {
  const { answer: article, ...rest } = useAnswerTo(articleId, askArticle);
  return { article, ...rest };
};

export const isLongEnoughToSearch = (query: string) => query.length >= SHORTEST_SEARCH;

const search = async (keywords: string) => {
  amplitudeClient.logEventWithProps('Searched FAQs', { keywords });
  return readArticles(await zendeskClient.searchArticles(keywords));
};

/** The wait for a pause in the typing counts as loading. */
export const useZendeskArticlesSearch = () => {
  const [query, setQuery] = useState('');
  const [searched] = useDebounce(query, TYPING_PAUSE);
  const { answer, loading, retry } = useAnswerTo(
    isLongEnoughToSearch(searched) ? searched : undefined,
    search,
  );
  const isTyping = query !== searched;
  return {
    articles: (!isTyping && answer) || NONE,
    loading: isLongEnoughToSearch(query) && (isTyping || loading),
    retry: isTyping ? undefined : retry,
    query,
    setQuery,
  };
};
