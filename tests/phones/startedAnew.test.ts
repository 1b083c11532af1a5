import { render, screen } from '@testing-library/react-native';
import { createElement } from 'react';
import { Provider } from 'react-redux';
import { walk } from './walk';

// As Android does when the text size or the language changes, and on some phones when they are unfolded.
walk(
  'drawn anew in the same process, the app knows nothing of the last customer',
  async ({ app }) => {
    await app.logIn();
    await app.sees('Bank Accounts');
    screen.unmount();
    const { ZAVMobileApp } = await import('@/app/ZAVMobileApp');
    render(createElement(ZAVMobileApp));
    await app.sees('Forgot Password?');

    const { store } = screen.UNSAFE_getByType(Provider).props;
    expect(JSON.stringify(store.getState())).not.toMatch(/Marlon|404118265/i);
  },
);
