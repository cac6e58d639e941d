import { FlatList, type ListRenderItem, View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { MagnifyingGlassIcon } from '#/core/icons/MagnifyingGlassIcon';
import { LMSearchBar } from '#/core/sharedComponents/inputs/LMSearchBar';
import { LMLoadingLogo } from '#/core/sharedComponents/logos/LMLoadingLogo';
import { LineSeparator } from '#/core/sharedComponents/rows/LineSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { isLongEnoughToSearch, useZendeskArticlesSearch } from '../content/articleHooks';
import type { Article, Section } from '../content/records';
import { ArticleRow } from './ArticleRow';
import { CategoryPicker } from './CategoryPicker';
import { HelpFailure } from './HelpFailure';
import { NothingToList } from './NothingToList';

interface Props {
  sections: Section[];
  sectionId?: string;
  onSelectSection: (sectionId: string) => void;
  /** Of the selected section. */
  articles: Article[];
  /** After a failure. */
  onRetry?: () => void;
}

const renderArticle: ListRenderItem<Article> = ({ item }) => <ArticleRow {...item} />;

const NoResults = ({ query }: { query: string }) => (
  <NothingToList icon={<MagnifyingGlassIcon size={40} />} linkId="helpSupport.contact">
    <LMText numberOfLines={1} style={s.tc}>
      {t('helpSupport.noResults')}
      <LMText style={s.b}>{`"${query}"`}</LMText>
    </LMText>
  </NothingToList>
);

export const FaqTab = ({ sections, sectionId, onSelectSection, articles, onRetry }: Props) => {
  const search = useZendeskArticlesSearch();
  const { loading, query, setQuery } = search;
  const retry = query ? search.retry : onRetry;

  const renderEmpty = () => {
    if (retry) return <HelpFailure onRetry={retry} />;
    if (loading) return <LMLoadingLogo loading style={[s.asc, s.mt5]} testID="searchingArticles" />;
    return isLongEnoughToSearch(query) ? <NoResults query={query} /> : null;
  };

  return (
    <>
      <View style={[s.ph3, s.pb2]}>
        <LMSearchBar onChangeText={setQuery} placeholderText={t('helpSupport.searchPlaceHolder')} />
        {query ? null : (
          <CategoryPicker onSelect={onSelectSection} sections={sections} selectedId={sectionId} />
        )}
      </View>
      <FlatList
        contentContainerStyle={[s.ph3, s.pb4]}
        data={query ? search.articles : articles}
        ItemSeparatorComponent={LineSeparator}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={renderEmpty()}
        renderItem={renderArticle}
      />
    </>
  );
};
