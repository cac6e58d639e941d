import { ownEntry } from '#/core/helpers/ownEntry';

const SPACE = '\u00a0';

/** The sizes of the first groups; the last one takes the rest. */
const GROUPS = { AU: [3, 3], NZ: [3, 3], IT: [3, 3], ES: [3, 3], GB: [4], FR: [1, 2, 2, 2] };
const GROUPS_AFTER_ZERO = { AU: [4, 3], NZ: [4, 3], GB: [5] };

const inGroups = (digits: string, [size, ...others]: number[]): string =>
  size && digits.length > size
    ? digits.slice(0, size) + SPACE + inGroups(digits.slice(size), others)
    : digits;

const withAreaCode = (digits: string) => {
  if (digits.length < 4) return digits;
  const line = digits.length > 6 ? `-${digits.slice(6)}` : '';
  return `[${digits.slice(0, 3)}]${SPACE}${digits.slice(3, 6)}${line}`;
};

/** Groups the digits as the country writes them. Empty for a number that it wouldn't write. */
export const formatMobileNumber = (number: string | null | undefined, countryCode: string) => {
  const digits = number?.replace(/\D/g, '') ?? '';
  const hasZero = digits.startsWith('0');
  if (!hasZero && countryCode === 'US' && digits.startsWith('1')) {
    return digits.length < 5 ? digits : `1${SPACE}${withAreaCode(digits.slice(1))}`;
  }
  if (!hasZero && (countryCode === 'US' || countryCode === 'CA')) return withAreaCode(digits);
  const groups = ownEntry(hasZero ? GROUPS_AFTER_ZERO : GROUPS, countryCode);
  return groups ? inGroups(digits, groups) : '';
};
