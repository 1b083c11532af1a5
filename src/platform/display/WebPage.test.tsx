import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import type { WebViewProps } from 'react-native-webview';

type Ending = 'onRenderProcessGone' | 'onContentProcessDidTerminate';

let endPage: (ending: Ending) => void;

/** Stays white once the phone has ended its page. */
function MockWebView(props: WebViewProps) {
  const [isWhite, setIsWhite] = useState(false);
  endPage = ending => {
    setIsWhite(true);
    props[ending]?.(JSON.parse('{}'));
  };
  return <Text>{isWhite ? '' : 'Choose a new password'}</Text>;
}

jest.mock('react-native-webview', () => ({ WebView: MockWebView }));

const { WebPage } = jest.requireActual<typeof import('./WebPage')>('./WebPage?phone');

test.each<[string, Ending]>([
  ['Android', 'onRenderProcessGone'],
  ['an iPhone', 'onContentProcessDidTerminate'],
])('a page that %s has ended for its memory is opened again', (_, ending) => {
  render(<WebPage address="https://www.zav.test/reset" title="" onProgress={() => {}} />);
  act(() => endPage(ending));
  screen.getByText('Choose a new password');
});

test('a page that the phone ends each time is given up', () => {
  const onProgress = jest.fn();
  render(<WebPage address="https://www.zav.test/reset" title="" onProgress={onProgress} />);
  for (let times = 0; times < 5; times += 1) act(() => endPage('onRenderProcessGone'));
  screen.getByText("This page can't be shown right now. Please try again later.");
  expect(onProgress).toHaveBeenLastCalledWith(1);
});
