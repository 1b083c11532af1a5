import { render, screen } from '@testing-library/react-native';
import { createElement } from 'react';
import { Provider } from 'react-redux';
import { walk } from './walk';

/**
 * As Android does when the text size or the language changes, and on some phones when they are unfolded:
 * the old drawing is taken down only once the new one stands.
 */
async function drawAnew() {
  const { unmount } = screen;
  const { ZAVMobileApp } = await import('@/app/ZAVMobileApp');
  render(createElement(ZAVMobileApp));
  unmount();
}

walk(
  'drawn anew in the same process, the app goes on with no login and knows nothing of the last customer',
  async ({ app }) => {
    await app.pressLogin({ username: 'initChal' });
    await app.sees('Please Enter Your Token Code');
    await drawAnew();
    await app.logIn();
    await app.press('Bill Pay', 'Payee of bill 1');
    expect(screen.getByText('Landline')).toBeVisible();
    await drawAnew();
    await app.sees('Forgot Password?');

    const { store } = screen.UNSAFE_getByType(Provider).props;
    expect(JSON.stringify(store.getState())).not.toMatch(/Marlon|404118265/i);
  },
);
