import { webLinks } from '@/shared/links/webLinks';
import { PopupSnackbar } from '@/shared/overlays';
import { serverError } from '@/state/actions/global/global';
import { showWebLink } from '@/state/actions/webView/webView';
import { useAppDispatch } from '@/state/hooks';
import { longText } from './longText';
import { Opener } from './Opener';
import { Sample } from './Sample';

const { MEDIUM } = PopupSnackbar.Duration;
const retry = { text: 'Retry', onPress: () => PopupSnackbar.show('One moment please') };

export function MessagesSection() {
  const dispatch = useAppDispatch();
  return (
    <>
      <Sample name="Snack bars">
        <Opener text="A short message" onPress={() => PopupSnackbar.show('Copied')} />
        <Opener
          text="Very long, with a button"
          onPress={() => PopupSnackbar.show(longText, MEDIUM, retry)}
        />
        <Opener text="A failure that the store holds" onPress={() => dispatch(serverError())} />
      </Sample>
      <Sample name="The web view">
        <Opener text="A web page" onPress={() => dispatch(showWebLink(webLinks.signIn))} />
        <Opener
          text="A page with a long name"
          onPress={() => dispatch(showWebLink({ ...webLinks.signIn, primaryTitle: longText }))}
        />
      </Sample>
    </>
  );
}
