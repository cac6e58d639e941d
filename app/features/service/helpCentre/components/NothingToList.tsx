import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { useAppDispatch } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { showNewTicket } from '../actions';

interface Props {
  icon: ReactNode;
  children: ReactNode;
  /** The words of the link that starts a request. */
  linkId: string;
}

export const NothingToList = ({ icon, children, linkId }: Props) => {
  const dispatch = useAppDispatch();
  return (
    <View style={[s.aic, s.ph3, s.pv5]}>
      <View style={[s.aic, s.jcc, s.mb3, styles.circle]}>
        <View style={styles.faint}>{icon}</View>
      </View>
      {children}
      <View style={s.mt3}>
        <LMBlueLink I18nId={linkId} onPress={() => dispatch(showNewTicket())} style={s.f5} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  circle: { width: 88, height: 88, borderRadius: 44, backgroundColor: palette.gray94 },
  faint: { opacity: 0.3 },
});
