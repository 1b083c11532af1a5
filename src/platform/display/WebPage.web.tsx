import { useEffect, useEffectEvent } from 'react';
import { Text } from 'react-native';
import type { WebPageProps } from './WebPage';

const started = 0.3;

/** A page may refuse to stand in a frame and the frame can't tell, so the way out is always there. */
export function WebPage({ address, title, onProgress }: WebPageProps) {
  const report = useEffectEvent(onProgress);
  useEffect(() => {
    report(isSecure(address) ? started : 1);
  }, [address]);

  if (!isSecure(address)) return null;
  return (
    <div style={styles.page}>
      <iframe
        key={address}
        title={title}
        src={address}
        sandbox="allow-forms allow-popups allow-popups-to-escape-sandbox allow-same-origin allow-scripts"
        referrerPolicy="no-referrer"
        allow="autoplay; fullscreen"
        onLoad={() => onProgress(1)}
        style={styles.frame}
      />
      <a href={address} target="_blank" rel="noreferrer" style={styles.way}>
        <Text style={text}>Open this page in a new tab</Text>
      </a>
    </div>
  );
}

const isSecure = (address: string) => address.startsWith('https://');

const styles = {
  page: { flex: 1, display: 'flex', flexDirection: 'column' },
  frame: { flex: 1, border: 0, background: '#fff' },
  way: { padding: 12, textAlign: 'center', background: '#eef4f8' },
} as const;

const text = { color: '#01528f' };
