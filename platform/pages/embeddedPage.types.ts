import type { StyleProp, ViewStyle } from 'react-native';

/** A page among our own views: it gets nothing of the app but the bridge. */
export interface EmbeddedPageProps {
  source: { uri: string } | { html: string; baseUrl: string };
  /** Its name for screen readers. */
  title: string;
  applicationNameForUserAgent?: string;
  /** For a text of the service's own: its mail addresses and phone numbers can be tapped. */
  opensMailAndPhone?: boolean;
  /** Runs before the content of an `html` source. */
  injectedJavaScriptBeforeContentLoaded?: string;
  onMessage?: (text: string) => void;
  style?: StyleProp<ViewStyle>;
}
