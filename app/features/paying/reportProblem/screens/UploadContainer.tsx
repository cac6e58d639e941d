import { useEffect } from 'react';

import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { StepPage } from '#/core/sharedComponents/containers/StepPage';
import { LMDottedLine } from '#/core/sharedComponents/rows/LMDottedLine';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { CLEAR_PHOTO_SELECTION, REMOVE_PHOTO_ITEM, SELECT_PHOTO_RESPONSE } from '../actions';
import { FootWithPrivacy } from '../components/FootWithPrivacy';
import { PhotoChooser } from '../photos/PhotoChooser';
import { getImageFileList } from '../selectors';
import type { ReportStepProps } from '../types';

export const UploadContainer = ({ order }: ReportStepProps) => {
  const dispatch = useAppDispatch();
  const photos = useAppSelector(getImageFileList) ?? [];
  useEffect(() => () => void dispatch({ type: CLEAR_PHOTO_SELECTION }), [dispatch]);

  return (
    <StepPage
      titleId="orders.reportProblem.uploadReceipts"
      button={
        <FootWithPrivacy
          I18nId="orders.reportProblem.next"
          disabled={photos.length === 0}
          onPress={() => NavigationService.navigate('describeProblem', { order })}
        />
      }
    >
      <LMText I18nId="orders.reportProblem.uploadHint" style={s.f5}>
        <LMText I18nId="orders.reportProblem.uploadHint2" style={[s.f5, s.b]} />
        {t('orders.reportProblem.uploadHint3')}
        <LMText I18nId="orders.reportProblem.uploadHint4" style={[s.f5, s.b]} />
        {t('orders.reportProblem.uploadHint5')}
      </LMText>
      <LMDottedLine dotColor={palette.gray} style={s.mv3} />
      <PhotoChooser
        photos={photos}
        labelId="orders.reportProblem.receiptImage"
        onAdd={data => dispatch({ type: SELECT_PHOTO_RESPONSE, data })}
        onRemove={data => dispatch({ type: REMOVE_PHOTO_ITEM, data })}
      />
    </StepPage>
  );
};
