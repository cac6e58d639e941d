import { t } from '#/core/i18n/I18n';

/** Advice only: the back-end decides which passwords it takes. */
export interface PasswordStrength {
  /** 1 weak, 2 good, 3 great; 0 for none yet. */
  rating: 0 | 1 | 2 | 3;
  /** A line of advice, or a space. */
  hint: string;
}

interface Feedback {
  warning: string;
  suggestions: string[];
}

/** The estimator takes ever longer for long texts, and what follows here changes no rating. */
const LONGEST_JUDGED = 100;

const getStrengthRating = (score: number) => {
  if (score === 4) return 3;
  return score >= 2 ? 2 : 1;
};

/** The estimator speaks English; its texts are the keys of the translations. */
export const mapToLocale = (kind: 'warning' | 'suggestions', text: string) => {
  const key = text.replace(/[,."]/g, '').replace(/\s/g, '_').toLowerCase();
  return t(`register.passwordStrengthFeedback.${kind}.${key}`, { defaultValue: text });
};

const getHint = ({ warning, suggestions }: Feedback) => {
  if (warning) return mapToLocale('warning', warning);
  return suggestions.length > 0 ? mapToLocale('suggestions', suggestions[0]) : ' ';
};

/** Loads the estimator, with its long lists of words, when a first password is typed. */
export const getPasswordStrength = async (password: string): Promise<PasswordStrength> => {
  const { default: estimate } = await import('zxcvbn');
  const { score, feedback } = estimate(password.slice(0, LONGEST_JUDGED));
  return { rating: getStrengthRating(score), hint: getHint(feedback) };
};
