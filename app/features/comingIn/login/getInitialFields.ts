/** What a login form starts with. Development builds may name a test account in their environment. */
export const getInitialFields = (rememberedEmail?: string | null) => {
  if (rememberedEmail || !__DEV__) return { email: rememberedEmail ?? '', password: '' };
  return {
    email: process.env.EXPO_PUBLIC_TEST_EMAIL ?? '',
    password: process.env.EXPO_PUBLIC_TEST_PASSWORD ?? '',
  };
};
