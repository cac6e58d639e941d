import { t } from '#/core/i18n/I18n';
import { LMProfileRow } from '#/core/sharedComponents/rows/LMProfileRow';

interface Props {
  memberId?: string | null;
  isQantasFlyerRegisterFeaturedEnabled: boolean;
  isFlyerLinked: boolean;
  onPress: () => void;
}

export const FlyerRow = ({
  memberId,
  isQantasFlyerRegisterFeaturedEnabled,
  isFlyerLinked,
  onPress,
}: Props) =>
  isQantasFlyerRegisterFeaturedEnabled || isFlyerLinked ? (
    <LMProfileRow
      title={t('consumer.flight.title')}
      subtitle={(isFlyerLinked && memberId) || t('consumer.flight.prompt')}
      subtitleLines={2}
      onPress={onPress}
    />
  ) : null;
