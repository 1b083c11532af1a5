import { useEffect, useEffectEvent, useState } from 'react';
import { pdfAddress } from './browserFiles';
import type { PdfDocumentProps } from './PdfDocument';

export function PdfDocument({ base64, onError }: PdfDocumentProps) {
  const [address, setAddress] = useState<string>();
  const fail = useEffectEvent(() => onError?.());

  useEffect(() => {
    const made = readable(base64) ? pdfAddress(base64) : undefined;
    setAddress(made);
    if (!made) return fail();
    return () => URL.revokeObjectURL(made);
  }, [base64]);

  return address ? <iframe title="Document" src={address} style={styles.document} /> : null;
}

// A frame doesn't tell that it can't draw a document, but every document begins with its kind.
function readable(base64: string): boolean {
  try {
    return atob(base64).slice(0, 1024).includes('%PDF-');
  } catch {
    return false;
  }
}

const styles = { document: { flex: 1, width: '100%', border: 0 } };
