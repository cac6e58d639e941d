import coerce from 'semver/functions/coerce';
import lte from 'semver/functions/lte';
import valid from 'semver/functions/valid';

/** A threshold that isn't a version, the flag's empty default included, matches no installed version. */
export const isAtOrBelow = (installed: string, threshold?: string): boolean => {
  const version = valid(installed) ?? coerce(installed);
  return Boolean(version && valid(threshold) && lte(version, threshold!));
};
