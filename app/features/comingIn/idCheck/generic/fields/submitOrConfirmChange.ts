import { Keyboard } from 'react-native';

import { getFullName } from '#/core/helpers/names';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { HolderNames } from '../../types';

export interface HolderDetails extends HolderNames {
  dob?: string;
}

const COMPARED = ['givenNames', 'otherGivenNames', 'surname', 'dob'] as const;

const fullNameOf = ({ givenNames, otherGivenNames, surname }: HolderNames) =>
  getFullName(givenNames, otherGivenNames, surname);

/** A verified document rewrites the profile, so whatever differs is confirmed first. */
export const submitOrConfirmChange = (
  typed: HolderDetails,
  profile: HolderDetails,
  { onSubmit, isPassport }: { onSubmit: () => void; isPassport: boolean },
) => {
  Keyboard.dismiss();
  if (COMPARED.every(field => (typed[field] ?? '') === (profile[field] ?? ''))) {
    onSubmit();
    return;
  }
  NavigationService.navigate('controlledChangeBottomSheet', {
    onSubmit,
    isPassport,
    fullName: fullNameOf(typed),
    dob: typed.dob ?? '',
    fullNameFromProfile: fullNameOf(profile),
    dobFromProfile: profile.dob ?? '',
  });
};
