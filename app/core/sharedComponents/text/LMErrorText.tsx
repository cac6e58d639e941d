import { t } from '#/core/i18n/I18n';
import { s } from '#/core/styles/tachyons';
import { LMText, type LMTextProps } from './LMText';
import { useAlertProps } from './useAlertProps';

export const LMErrorText = ({ style, ...rest }: LMTextProps) => {
  const { I18nId, interpolationValues, children } = rest;
  const alert = useAlertProps(I18nId ? t(I18nId, { ...interpolationValues }) : children);
  return (
    <LMText {...alert} {...rest} style={[s.f5, s.accessory5, s.b, s.bg_trans, s.mb2, style]} />
  );
};
