import { useState } from 'react';

import { I18n } from '#/core/i18n/I18n';
import { setLocale } from '#/core/i18n/locale';
import { recordError } from '#/platform/measuring/crashLog';
import { Heading, MenuButton, MenuInput } from './pieces';

export const LocaleTestingMenu = () => {
  const [code, setCode] = useState(() => I18n.currentLocale());
  return (
    <>
      <Heading>
        This only affect the language in the app, it does NOT change the API endpoint to different
        region
      </Heading>
      <MenuInput onChangeText={setCode} placeholder="Locale" value={code} />
      <MenuButton onPress={() => void setLocale(code).catch(recordError)}>Set</MenuButton>
    </>
  );
};
