import { clearError } from '#/core/errors/actions';
import { getFriendlyIdNames } from '#/core/helpers/names';
import { t } from '#/core/i18n/I18n';
import { LMPickerNew } from '#/core/sharedComponents/pickers/LMPickerNew';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { SkipLink } from '../../components/SkipLink';
import { getErrorMessage, getIsPosting, getRejectedBereaus } from '../../selectors';
import { DocumentForm } from '../documents/DocumentForm';
import { SelectorFace } from '../documents/SelectorFace';
import type { Documents } from '../documents/useDocuments';
import { AuPage } from './AuPage';
import { BureauHint } from './BureauHint';

export interface HardIdProps {
  documents: Documents;
  onClose: () => void;
}

export const HardIdView = ({ documents, onClose }: HardIdProps) => {
  const dispatch = useAppDispatch();
  const countryCode = useAppSelector(getCountryCode);
  const bureaus = useAppSelector(getRejectedBereaus);
  const error = useAppSelector(getErrorMessage);
  const isAboutProfile = error === t('idCheck.reducer.defaultSoftCheckError');
  const items = documents.kinds.map(kind => ({
    label: getFriendlyIdNames(kind, countryCode),
    value: kind,
  }));
  const selected = items.find(({ value }) => value === documents.kind);
  const question = t('idCheck.idCheckForm.containerTitle');

  return (
    <AuPage
      titleId="idCheck.titleV2"
      textId="idCheck.idCheckForm.verifyV2"
      isLoading={useAppSelector(getIsPosting)}
      scrollToEnd={Boolean(error)}
      foot={<SkipLink onPress={onClose} />}
    >
      <LMPickerNew
        name={question}
        items={items}
        selectedItem={selected}
        containerTitle={question}
        renderInput={() => <SelectorFace placeholder={question} choice={selected?.label} />}
        onItemSelected={({ value }) => {
          dispatch(clearError());
          documents.setKind(value);
        }}
      />
      {selected ? (
        <DocumentForm
          kind={selected.value}
          documents={documents}
          errorMessage={isAboutProfile ? null : error}
        />
      ) : null}
      {isAboutProfile ? <LMErrorText style={[s.mt4, s.mb0]}>{error}</LMErrorText> : null}
      {bureaus ? <BureauHint codes={bureaus} style={s.mt4} /> : null}
    </AuPage>
  );
};
