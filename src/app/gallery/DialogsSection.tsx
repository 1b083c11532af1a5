import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { images } from '../../assets/images/images';
import { Button } from '../../components/Button';
import { DialogHost } from '../../components/dialogs/DialogHost';
import { ErrorSnackbar } from '../../components/snackbars/ErrorSnackbar';
import { PopupSnackbar as SnackbarHost } from '../../components/snackbars/PopupSnackbar';
import { ScrollToPositionButton } from '../../components/snackbars/ScrollToPositionButton';
import { WebViewModal } from '../../components/WebViewModal';
import { findDialog, modalCatalogue } from '../../navigation/dialogs/findDialog';
import { PopupModal, type PopupModalData, PopupSnackbar } from '../../shared/overlays';
import { webLinks } from '../../shared/webLinks';
import { getUpdatesSuccess, serverError } from '../../state/actions/global/global';
import { showWebLink } from '../../state/actions/webView/webView';
import type { AppDispatch } from '../../state/thunk';
import { longText } from './longText';
import { Sample } from './Sample';

const everything: PopupModalData = {
  header: longText,
  icon: images.digitalLoanIcon,
  body: `${longText}. `.repeat(20),
  yesButtonText: 'Contact Customer Care',
  noButtonText: 'Register Later',
  toastMessage: longText,
};

const samples: Readonly<Record<string, PopupModalData>> = {
  'Everything, very long': everything,
  'A picture, disabled': {
    ...everything,
    icon: undefined,
    body: 'A picture from the web stands at the top of the card.',
    imageUrl: 'favicon.ico',
    toastMessage: '',
    disablePrimaryButton: true,
  },
};

export function DialogsSection() {
  const dispatch = useDispatch<AppDispatch>();

  function open(name: string) {
    dispatch(getUpdatesSuccess({ changes: { feats: ['Quick Send'], bugFixes: [longText] } }));
    PopupModal.show(name);
  }

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.samples}>
        <Sample name="Made on the spot">
          {Object.entries(samples).map(([name, dialog]) => (
            <Choice key={name} text={name} onPress={() => PopupModal.show(dialog)} />
          ))}
        </Sample>
        <Sample name="Over the scenes">
          <Choice
            text="A short message"
            onPress={() =>
              PopupSnackbar.show(longText, PopupSnackbar.Duration.MEDIUM, {
                text: 'Retry',
                onPress: () => PopupSnackbar.show('One moment please'),
              })
            }
          />
          <Choice text="A failure" onPress={() => dispatch(serverError())} />
          <Choice text="A web page" onPress={() => dispatch(showWebLink(webLinks.signIn))} />
        </Sample>
        <Sample name="The catalogue">
          {modalCatalogue.map(({ name }) => (
            <Choice key={name} text={name} onPress={() => open(name)} />
          ))}
        </Sample>
      </ScrollView>
      <ScrollToPositionButton bottom gradientColor="#eef2f4" onPress={() => {}} />
      <ErrorSnackbar />
      <WebViewModal />
      <DialogHost findDialog={findDialog} />
      <SnackbarHost />
    </View>
  );
}

function Choice(props: { readonly text: string; readonly onPress: () => void }) {
  return <Button {...props} size="small" variant="secondary" width="100%" />;
}

const styles = StyleSheet.create({ page: { flex: 1 }, samples: { padding: 20 } });
