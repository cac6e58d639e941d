import { useState } from 'react';

import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { StepPage } from '#/core/sharedComponents/containers/StepPage';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { s } from '#/core/styles/tachyons';
import type { PickedPhoto } from '#/platform/system/photoPicker.types';
import { REJECT_DISPUTE_REQUEST } from '../actions';
import { CommentField } from '../components/CommentField';
import { FootWithPrivacy } from '../components/FootWithPrivacy';
import { PhotoChooser } from '../photos/PhotoChooser';
import { addPhotos, removePhoto } from '../photos/photoList';
import type { DisputeId } from '../types';

export const RejectReason = ({ id }: { id: DisputeId }) => {
  const dispatch = useAppDispatch();
  const [text, setText] = useState('');
  const [photos, setPhotos] = useState<PickedPhoto[]>([]);
  const [submit, isSending] = useActOnce(
    () => dispatch({ type: REJECT_DISPUTE_REQUEST, id, photos, text }),
    useIsLoading(REJECT_DISPUTE_REQUEST, true),
  );

  return (
    <StepPage
      titleId="orders.reportProblem.rejectReason"
      button={
        <FootWithPrivacy
          I18nId="orders.reportProblem.submit"
          disabled={!text.trim()}
          loading={isSending}
          onPress={submit}
        />
      }
    >
      <LMText I18nId="orders.reportProblem.rejectReasonBody" style={s.f5} />
      <CommentField height={200} value={text} onChangeText={setText} />
      <LMText I18nId="orders.reportProblem.optionalUpload" style={[s.f6, s.gray40, s.mv3]} />
      <PhotoChooser
        photos={photos}
        labelId="orders.reportProblem.imageItem"
        onAdd={added => setPhotos(held => addPhotos(held, added))}
        onRemove={position => setPhotos(held => removePhoto(held, position))}
      />
    </StepPage>
  );
};
