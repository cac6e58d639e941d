export const NAME_INPUT = {
  autoCapitalize: 'words',
  autoCorrect: false,
  returnKeyType: 'next',
  submitBehavior: 'submit',
} as const;

export const NATIONAL_ID_INPUT = {
  autoComplete: 'off',
  autoCorrect: false,
  returnKeyType: 'done',
  testID: 'nationalId',
} as const;
