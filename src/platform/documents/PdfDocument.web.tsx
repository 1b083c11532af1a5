import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { pdfAddress } from './browserFiles';
import type { PdfDocumentProps } from './PdfDocument';

export function PdfDocument({ base64, onError }: PdfDocumentProps) {
  const [address, setAddress] = useState<string>();
  const fail = useEffectEvent(() => onError?.());

  useEffect(() => {
    const made = isReadable(base64) ? pdfAddress(base64) : undefined;
    setAddress(made);
    if (!made) return fail();
    return () => URL.revokeObjectURL(made);
  }, [base64]);

  if (!address) return null;
  return (
    <object aria-label="Document" data={address} type="application/pdf" style={frame}>
      <View style={styles.instead}>
        <Text style={styles.text}>This browser doesn't show PDF documents.</Text>
        <a href={address} download="document.pdf">
          <Text style={[styles.text, styles.link]}>Save it to read it</Text>
        </a>
      </View>
    </object>
  );
}

// A frame doesn't tell that it can't draw a document, but every document begins with its kind.
function isReadable(base64: string): boolean {
  try {
    return atob(base64).slice(0, 1024).includes('%PDF-');
  } catch {
    return false;
  }
}

const frame = { flex: 1, width: '100%' };

const styles = StyleSheet.create({
  instead: { padding: 30, gap: 12, alignItems: 'center' },
  text: { fontSize: 16, textAlign: 'center' },
  link: { color: '#01528f' },
});
