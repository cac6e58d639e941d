import { t } from '#/core/i18n/I18n';

export const resultCountText = (count: number) =>
  `${count} ${count === 1 ? t('search.result') : t('search.results')}`;
