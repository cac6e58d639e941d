import type { HolderNames } from '../../types';

/** As the profile has them, with empty texts for what it lacks. The date is "DD/MM/YYYY". */
export type NameFromProfile = Required<HolderNames> & { dob: string };

export interface DocumentFormProps {
  nameFromProfile: NameFromProfile;
  /** Called when a submit has passed every check. */
  onSubmit: () => void;
  /** Of the verification. The older screen shows it itself. */
  errorMessage?: string | null;
}

/** The older forms show the holder's names and date of birth as text, until they are to be edited. */
export interface HolderProps {
  showName: boolean;
  setInEdit: (isInEdit: boolean) => void;
}
