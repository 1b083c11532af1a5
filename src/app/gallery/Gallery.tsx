import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { Pressable } from '@/components/buttons/Pressable';
import { DialogHost } from '@/components/dialogs/DialogHost';
import { OverlayHost } from '@/components/overlays/OverlayHost';
import { ErrorSnackbar } from '@/components/snackbars/ErrorSnackbar';
import { PopupSnackbar } from '@/components/snackbars/PopupSnackbar';
import { WebViewModal } from '@/components/WebViewModal';
import { findDialog } from '@/navigation/dialogs/findDialog';
import { PhoneFrame } from '@/platform/display/PhoneFrame';
import { KeyboardRoot } from '@/platform/keyboard/KeyboardRoot';
import { RSAPopupModal } from '@/screens/auth/tokenCode/RSAPopupModal';
import { color, container, text } from '@/shared/theme/theme';
import { createAppStore } from '@/state/store';
import { sections } from './sections';

const store = createAppStore();

/** For developers: every piece of the kit in all its states. Only a build with EXPO_PUBLIC_GALLERY holds it. */
export function Gallery() {
  return (
    <PhoneFrame>
      <KeyboardRoot>
        <Provider store={store}>
          <OverlayHost>
            <Page />
            <ErrorSnackbar />
            <WebViewModal />
            <DialogHost findDialog={findDialog} />
            <RSAPopupModal />
          </OverlayHost>
          <PopupSnackbar />
        </Provider>
      </KeyboardRoot>
    </PhoneFrame>
  );
}

function Page() {
  const [title, setTitle] = useState(sections[0]?.title);
  const chosen = sections.find(section => section.title === title);

  return (
    <View style={styles.page}>
      <View role="tablist" style={styles.tabs}>
        {sections.map(section => (
          <Pressable
            key={section.title}
            role="tab"
            aria-selected={section === chosen}
            onPress={() => setTitle(section.title)}
          >
            <Text style={[styles.tab, section === chosen && styles.chosenTab]}>
              {section.title}
            </Text>
          </Pressable>
        ))}
      </View>
      {chosen?.isScreen ? (
        <chosen.Section />
      ) : (
        <ScrollView key={title} keyboardShouldPersistTaps="handled">
          <View style={styles.samples}>{chosen && <chosen.Section />}</View>
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: container,
  tabs: { flexDirection: 'row', flexWrap: 'wrap', padding: 8, backgroundColor: color.dark },
  tab: { ...text.body.tertiary.light, padding: 6 },
  chosenTab: { color: color.special.yellow },
  samples: { padding: 20 },
});
