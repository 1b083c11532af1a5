import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { WebView } from 'react-native-webview';

export type WebPageProps = {
  /** Only https pages are shown. */
  address: string;
  /** What the page is, for people who listen. */
  title: string;
  /** How much has loaded, from 0 to 1. It ends at 1 also when the page can't be had. */
  onProgress: (fraction: number) => void;
};

const securePages = ['https://*'];
const mostEndings = 5;

export function WebPage({ address, title, onProgress }: WebPageProps) {
  const [endings, setEndings] = useState(0);
  // A phone that needs memory ends the page while the customer is in another app, and leaves it white.
  function openAnew() {
    setEndings(endings + 1);
    onProgress(1);
  }

  // A page that is too large for the phone would be opened for ever.
  if (endings === mostEndings) {
    return (
      <View style={styles.page}>
        <NotAvailable />
      </View>
    );
  }
  return (
    <WebView
      key={endings}
      accessibilityLabel={title}
      source={{ uri: address }}
      originWhitelist={securePages}
      // Whoever logged in to the website must not be found there by the next who opens a page.
      incognito
      showsVerticalScrollIndicator={false}
      mediaPlaybackRequiresUserAction={false}
      // A link that asks for a window of its own opens in this one.
      setSupportMultipleWindows={false}
      onLoadProgress={event => onProgress(event.nativeEvent.progress)}
      onError={() => onProgress(1)}
      renderError={() => <NotAvailable />}
      onRenderProcessGone={openAnew}
      onContentProcessDidTerminate={openAnew}
    />
  );
}

function NotAvailable() {
  return (
    <View style={styles.notAvailable}>
      <Text style={styles.text}>This page can't be shown right now. Please try again later.</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  notAvailable: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 30,
    backgroundColor: '#fff',
  },
  text: { fontSize: 16, textAlign: 'center', color: '#33414d' },
});
