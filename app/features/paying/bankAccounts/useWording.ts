import { getAchExperimentCopy } from '#/core/featureFlags/selectors';
import { useAppSelector } from '#/core/state/hooks';

/** Gives a text's id in the wording on trial, which says "bank account" for "checking account". */
export const useWording = () => {
  const isAlt = useAppSelector(getAchExperimentCopy);
  return (textId: string) => (isAlt ? `${textId}-alt` : textId);
};
