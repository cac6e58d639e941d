import { useState } from 'react';

import {
  getAuIdEditingEnabled,
  getRegistrationRedesignV1Enabled,
} from '#/core/featureFlags/selectors';
import { useBackButton } from '#/core/navigation/useBackButton';
import { useAppSelector } from '#/core/state/hooks';
import { getProfile } from '#/features/account/consumer/selectors';
import { getAvailableIdentityDocuments } from '../availableDocuments';
import { detailsOfProfile } from '../resubmit/detailsOfProfile';
import * as selectors from '../selectors';
import { chooseView } from './chooseView';
import { EditView } from './details/EditView';
import { OlderEditView } from './details/OlderEditView';
import { OlderReviewView } from './details/OlderReviewView';
import { ReviewView } from './details/ReviewView';
import { useDocuments } from './documents/useDocuments';
import { useAuWaysOut } from './useAuWaysOut';
import { CreditHeaderContainer } from './views/CreditHeaderContainer';
import { HardIdView } from './views/HardIdView';
import { IdCheckFailedAu } from './views/IdCheckFailedAu';
import { IdCheckSucceededAu } from './views/IdCheckSucceededAu';
import { OlderHardIdView } from './views/OlderHardIdView';

interface Props {
  /** The profile was checked in this workflow, and rejected. */
  softComplete?: boolean;
  /** Only the documents are left. */
  toHard?: boolean;
}

/** Australia's check for a consumer whose profile alone wasn't enough. */
export const AuIdCheckContainer = ({ softComplete = false, toHard = false }: Props) => {
  const isRedesigned = useAppSelector(getRegistrationRedesignV1Enabled);
  const isPosting = useAppSelector(selectors.getIsPosting);
  const isFetching = useAppSelector(selectors.getIsFetching);
  const profile = detailsOfProfile(useAppSelector(getProfile));
  const documents = useDocuments(profile, useAppSelector(getAvailableIdentityDocuments));
  const [isInHard, setInHard] = useState(false);
  const [wantsToEdit, setWantsToEdit] = useState(false);
  const { goOn, skip, askToSkip } = useAuWaysOut();
  const onClose = isRedesigned ? askToSkip : skip;

  useBackButton(undefined, isRedesigned);

  const view = chooseView({
    isVerified: useAppSelector(selectors.getIsIdVerified),
    isFailed: useAppSelector(selectors.getIsIdFailed),
    hasSoftChance: useAppSelector(selectors.getHasSoftChance),
    isCreditHeaderDue: useAppSelector(selectors.getShouldPerformCreditHeaderCheck),
    mayEdit: useAppSelector(getAuIdEditingEnabled),
    softComplete,
    toHard: toHard || isInHard,
    wantsToEdit,
  });

  switch (view) {
    case 'success':
      return <IdCheckSucceededAu onContinue={goOn} />;
    case 'failed':
      return <IdCheckFailedAu />;
    case 'creditHeader':
      // Until the new status is in, or Continue would ask the agency once more.
      return (
        <CreditHeaderContainer
          isPosting={isPosting || isFetching}
          setInHard={setInHard}
          onClose={onClose}
        />
      );
    case 'edit':
      return isRedesigned ? <EditView onClose={onClose} /> : <OlderEditView onClose={onClose} />;
    case 'review': {
      const Review = isRedesigned ? ReviewView : OlderReviewView;
      return (
        <Review
          profile={profile}
          onEdit={() => setWantsToEdit(true)}
          onGovernmentId={() => setInHard(true)}
          onClose={onClose}
        />
      );
    }
    default: {
      const HardId = isRedesigned ? HardIdView : OlderHardIdView;
      return <HardId documents={documents} onClose={onClose} />;
    }
  }
};
