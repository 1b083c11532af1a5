/**
 * Has Expo write the Android and iOS projects from a copy of the app's sources, and checks their
 * text for the settings that the app relies on. This is done three times, with Firebase's file for
 * neither system, for Android and for iOS. Each time has a temporary folder, which a `before` hook
 * fills, the tests read and an `after` hook removes. The two tests at the end read library sources
 * in `node_modules` instead, and fail when a library no longer has the code that they look for.
 */
const assert = require('node:assert/strict');
const { execFile } = require('node:child_process');
const fs = require('node:fs');
const { tmpdir } = require('node:os');
const { join } = require('node:path');
const { after, before, describe, test } = require('node:test');
const { promisify } = require('node:util');

const root = join(__dirname, '..');
const sources = [
  'app.config.ts',
  'assets-native',
  'firebase.json',
  'package.json',
  'plugins',
  'scripts',
];
const firebaseFiles = {
  android: { name: 'google-services.json', content: '{}' },
  ios: { name: 'GoogleService-Info.plist', content: '<plist version="1.0"><dict/></plist>' },
};

/** Writes both native projects as a build does, with the Firebase files of the given systems. */
async function writeProjects(folder, systems) {
  for (const name of sources) fs.cpSync(join(root, name), join(folder, name), { recursive: true });
  // A link spares a copy of the dependencies. Windows alone heeds 'junction', a kind of link that
  // needs no special rights there.
  fs.symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'), 'junction');
  for (const system of systems) {
    const { name, content } = firebaseFiles[system];
    fs.writeFileSync(join(folder, name), content);
  }
  // Spread last below, these win over variables of the same name in the caller's environment. The
  // 42 is what the test on the build's number looks for.
  const settings = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_PUBLIC_BUILD_NUMBER: '42' };
  // An exit code other than zero rejects the promise, so a failed prebuild fails the `before` hook
  // and not just a later match.
  await promisify(execFile)(
    process.execPath,
    [require.resolve('expo/bin/cli'), 'prebuild', '--no-install'],
    { cwd: folder, env: { ...process.env, CI: '1', ...settings } },
  );
}

// The blocks may overlap, because each writes to a folder of its own and the tests in it only
// read.
describe('the native projects', { concurrency: true }, () => {
  for (const systems of [[], ['android'], ['ios']]) describeProjects(systems);
});

function describeProjects(systems) {
  describe(`with Firebase on ${systems[0] ?? 'neither system'}`, () => {
    // Made while the tests are still being declared, since the helpers and hooks below need the
    // path. Six random characters at its end keep the blocks apart.
    const folder = fs.mkdtempSync(join(tmpdir(), 'zav-native-'));
    const read = file => fs.readFileSync(join(folder, file), 'utf8');
    // A function, like its neighbours, because the file isn't there until `before` has run.
    const appDelegate = () => read('ios/ZAVMobile/AppDelegate.swift');
    const infoPlist = () => read('ios/ZAVMobile/Info.plist');
    const application = () => read('android/app/src/main/java/com/zav/mobile/MainApplication.kt');
    const gradle = () => read('android/app/build.gradle');

    before(() => writeProjects(folder, systems));
    after(() => fs.rmSync(folder, { recursive: true }));

    test('the pods can be installed: Firebase comes as one of them, without tracking anybody', () => {
      // With the flags `m` and `s`, `^` fits the start of any line and `.` crosses lines. The
      // setting must therefore stand above a target, and not just somewhere in the file.
      assert.match(read('ios/Podfile'), /^\$RNFirebaseDisableSPM = true$.*^target /ms);
      assert.match(
        read('ios/Podfile'),
        /^\$RNFirebaseAnalyticsWithoutAdIdSupport = true$.*^target /ms,
      );
    });

    test("React Native's pod is not looked up by its former name, which a stranger holds", () => {
      const [, path] = read('ios/Podfile').match(
        /^target .*^ *pod 'React-Codegen', :path => '(.+?)'/ms,
      );
      // The path in the Podfile is relative to the `ios` folder, so it is joined to that first.
      const pod = JSON.parse(read(join('ios', path, 'React-Codegen.podspec.json')));
      assert.equal(pod.name, 'React-Codegen');
      // A pod that holds nothing is refused.
      assert.deepEqual(pod.dependencies, { ReactCodegen: [] });
    });

    test('iOS shows no folder of the app to others, and the store has no question on encryption', () => {
      assert.doesNotMatch(infoPlist(), /UIFileSharingEnabled|LSSupportsOpeningDocumentsInPlace/);
      assert.match(infoPlist(), /ITSAppUsesNonExemptEncryption<\/key>\s*<false/);
    });

    test("Android's backup leaves the app alone", () => {
      assert.match(read('android/app/src/main/AndroidManifest.xml'), /allowBackup="false"/);
    });

    test("Android's dark mode leaves the app's colours alone", () => {
      // The part with `(?!<\/style>)` can't run past the end of AppTheme, so the same item in a
      // later style doesn't count.
      assert.match(
        read('android/app/src/main/res/values/styles.xml'),
        /name="AppTheme" parent="Theme\.AppCompat\.Light\.(?:(?!<\/style>).)*"android:forceDarkAllowed"[^>]*>false</s,
      );
    });

    test('iOS starts the app in a scene', () => {
      assert.match(infoPlist(), /UIApplicationSceneManifest/);
      assert.match(appDelegate(), /class AppDelegate: .*ExpoReactNativeFactoryProvider/);
    });

    test('Android has a client that sends once before React Native starts', () => {
      assert.match(
        application(),
        /setOkHttpClientFactory.*isOneShot\(\) = true.*loadReactNative\(/s,
      );
    });

    test('Android has the app find the push message that was pressed while it was not running', () => {
      // Only white space may stand between the two calls: the new intent has to be set before
      // `super` deals with it.
      assert.match(
        read('android/app/src/main/java/com/zav/mobile/MainActivity.kt'),
        /class MainActivity.*override fun onNewIntent\(.*setIntent\(intent\)\s+super\.onNewIntent\(/s,
      );
    });

    test("neither system keeps the bank's answers", () => {
      assert.match(application(), /setOkHttpClientFactory.*createClientBuilder\(\)/s);
      assert.match(
        appDelegate(),
        /URLCache\.shared = URLCache\(memoryCapacity: 0, diskCapacity: 0/,
      );
    });

    test('Firebase starts where it has its file, and only there', () => {
      assert.equal(
        gradle().includes('com.google.gms.google-services'),
        systems.includes('android'),
      );
      // Compared with a boolean, so it fails both ways: with Android's file alone, iOS must not
      // have this call.
      assert.equal(appDelegate().includes('FirebaseApp.configure()'), systems.includes('ios'));
      assert.equal(infoPlist().includes('remote-notification'), systems.includes('ios'));
    });

    test('both carry the number of the build', () => {
      // `\b` keeps 420 from passing for 42.
      assert.match(gradle(), /versionCode 42\b/);
      assert.match(infoPlist(), /CFBundleVersion<\/key>\s*<string>42</);
    });
  });
}

const library = file => fs.readFileSync(join(root, 'node_modules', file), 'utf8');

test('`fetch` still runs on the clients that these projects set up', () => {
  assert.match(
    library('expo/android/src/main/java/expo/modules/fetch/ExpoFetchModule.kt'),
    /OkHttpClientProvider\.createClient\(/,
  );
  assert.match(library('expo/ios/Fetch/ExpoFetchModule.swift'), /URLSessionConfiguration\.default/);
});

test('Android finishes what it draws of a statement before it closes the document', () => {
  const sources = 'react-native-pdf/android/src/main/java';
  // The wait has to come first, directly before `super.recycle`; the second match checks that
  // `DrawingThread` really waits.
  assert.match(
    library(`${sources}/org/wonday/pdf/PdfView.java`),
    /void recycle\(\) \{\s*com\.github\.barteksc\.pdfviewer\.DrawingThread\.finish\(this\);\s*super\.recycle/,
  );
  assert.match(
    library(`${sources}/com/github/barteksc/pdfviewer/DrawingThread.java`),
    /finished\.await\(\)/,
  );
});
