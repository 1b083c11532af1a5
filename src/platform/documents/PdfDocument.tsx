import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import Pdf from 'react-native-pdf';

export type PdfDocumentProps = {
  base64: string;
  /** The document can't be read. */
  onError?: () => void;
};

const shownFile = 'shown-document.pdf';

export function PdfDocument({ base64, onError }: PdfDocumentProps) {
  useEffect(() => forgetShownFile, []);
  return (
    <Pdf
      style={styles.document}
      source={{ uri: `data:application/pdf;base64,${base64}`, cacheFileName: shownFile }}
      fitPolicy={0}
      onError={() => onError?.()}
      renderActivityIndicator={() => <ActivityIndicator aria-label="Loading" size="large" />}
    />
  );
}

// The viewer reads from a file, which may be a statement and mustn't stay behind.
function forgetShownFile() {
  const { fs } = ReactNativeBlobUtil;
  fs.unlink(`${fs.dirs.CacheDir}/${shownFile}`).catch(() => {});
}

const styles = StyleSheet.create({ document: { flex: 1 } });
