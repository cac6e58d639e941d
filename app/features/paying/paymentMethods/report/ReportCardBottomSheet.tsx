import { useRef } from 'react';

import { t } from '#/core/i18n/I18n';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import type { LMBottomSheetHandle } from '#/core/sharedComponents/sheets/LMBottomSheet';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { IsLoading } from '#/core/state/loading/selectors';
import { CONFIRM_REPORT_CARDS_REQUEST, confirmReportCards } from '#/features/paying/cards/actions';
import type { CardRecord } from '#/features/paying/cards/types';
import { getCardWords } from '../cardTexts';
import { MethodSheet, type SheetProps } from '../sheets/MethodSheet';

interface Props extends SheetProps {
  canCancel?: boolean;
  isAllCards?: boolean;
  /** The chosen cards. */
  data?: CardRecord[];
}

const Refusal = ({ navigation }: SheetProps) => {
  const sheet = useRef<LMBottomSheetHandle>(null);
  return (
    <MethodSheet
      ref={sheet}
      navigation={navigation}
      title={t('payments.reportCard.failedHeader')}
      textIds={['payments.reportCard.failedBody']}
      button={{
        I18nId: 'payments.reportCard.ok',
        onPress: () => sheet.current?.closeBottomSheet(),
      }}
    />
  );
};

const getTitle = (cards: CardRecord[], isAllCards: boolean) => {
  if (isAllCards) return t('payments.reportCard.allCards');
  return cards.length === 1
    ? t('payments.reportCard.oneCard', getCardWords(cards[0]))
    : t('payments.reportCard.multipleCards');
};

const Confirmation = ({ navigation, data = [], isAllCards = false }: Props) => {
  const dispatch = useAppDispatch();
  const [remove, isRemoving] = useActOnce(
    () => dispatch(confirmReportCards(data, isAllCards)),
    useAppSelector(state => IsLoading(state, CONFIRM_REPORT_CARDS_REQUEST)),
  );
  return (
    <MethodSheet
      navigation={navigation}
      title={getTitle(data, isAllCards)}
      textIds={[
        isAllCards ? 'payments.reportCard.confirmBodyForAll' : 'payments.reportCard.confirmBody',
      ]}
      button={{ I18nId: 'payments.reportCard.remove', onPress: remove, loading: isRemoving }}
    />
  );
};

export const ReportCardBottomSheet = (props: Props) =>
  props.canCancel ? <Confirmation {...props} /> : <Refusal navigation={props.navigation} />;
