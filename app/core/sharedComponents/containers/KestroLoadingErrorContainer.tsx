import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { LMActivityIndicator } from '../buttons/LMActivityIndicator';
import { LMErrorText } from '../text/LMErrorText';

interface Props<Data> {
  data?: Data;
  error?: unknown;
  render: (data: Data) => ReactNode;
  renderError?: (error: unknown) => ReactNode;
  renderLoadingIndicator?: () => ReactNode;
}

const styles = StyleSheet.create({
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

/** Draws what `useKestro` holds: its error, else its data, else that it is loading. */
export const KestroLoadingErrorContainer = <Data,>({
  data,
  error,
  render,
  renderError,
  renderLoadingIndicator,
}: Props<Data>) => {
  if (error) {
    return renderError ? (
      renderError(error)
    ) : (
      <View style={styles.centred}>
        <LMErrorText I18nId="errors.default" />
      </View>
    );
  }
  if (data) return render(data);
  return renderLoadingIndicator ? (
    renderLoadingIndicator()
  ) : (
    <View style={styles.centred}>
      <LMActivityIndicator />
    </View>
  );
};
