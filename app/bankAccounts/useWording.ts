import { getAchExperimentCopy } from '../featureFlags/selectors';
import { useAppSelector } from '../state/hooks';

/** Gives a text's id in the wording on trial, which says "bank account" for "checking account". */
export const useWording = () => {
  const isAlt = useAppSelector(getAchExperimentCopy);
  return (textId: string) => (isAlt ? `${textId}-alt` : textId);
};
