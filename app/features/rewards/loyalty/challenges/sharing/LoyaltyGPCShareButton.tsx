import { type StyleProp, View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { openSettings } from '#/platform/system/linking';
import type { GroupPointChallenge } from '../../types';
import { useGPCShareSuccess } from './useGPCShareSuccess';

interface Props {
  challenge: GroupPointChallenge;
  screenContext?: string;
  small?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** For a won challenge. */
export const LoyaltyGPCShareButton = ({ challenge, screenContext, small, style }: Props) => {
  const { handleShareSuccess, showSettingsLink, setShowSettingsLink, isFetching } =
    useGPCShareSuccess(challenge, screenContext);
  const openAppSettings = () => {
    setShowSettingsLink(false);
    void openSettings();
  };
  return (
    <View>
      {showSettingsLink ? (
        <LMHtmlText
          html={t('loyaltyV2.gpc.share.permission.settings', { settingsLink: '#' })}
          color={palette.gray60}
          fontSize={sizes.f6}
          onLinkPress={openAppSettings}
        />
      ) : null}
      <LMButton
        semiRounded
        type="primary-dark"
        small={small}
        I18nId="loyaltyV2.gpc.share.cta"
        loading={isFetching}
        onPress={() => void handleShareSuccess()}
        style={[small && s.asc, style]}
        testID="GPCFooterButton"
      />
    </View>
  );
};
