import type { onConnectivityChange as Contract } from './connectivity';

export const onConnectivityChange: typeof Contract = listener => {
  const report = () => listener(navigator.onLine ?? true);
  const firstReport = setTimeout(report);
  window.addEventListener('online', report);
  window.addEventListener('offline', report);

  return () => {
    clearTimeout(firstReport);
    window.removeEventListener('online', report);
    window.removeEventListener('offline', report);
  };
};
