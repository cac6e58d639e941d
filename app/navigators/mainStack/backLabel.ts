import { t } from '../../i18n/I18n';

/** A title that only the next screen's back button shows. */
export const backLabel = (id: string) => ({ title: t(id), headerTitle: () => null });
