// What the app's window on Android, its only activity, does beyond Expo's own.
const { AndroidConfig, withAndroidManifest, withMainActivity } = require('expo/config-plugins');
const { addImports } = require('@expo/config-plugins/build/android/codeMod');
const { mergeContents } = require('@expo/config-plugins/build/utils/generateCode');

// Keeps balances, codes and passwords out of the pictures that Android's app switcher shows. Before
// Android 13 only a window that allows no pictures at all is left out: it is one while it is left.
const hiding = `
  override fun onResume() {
    super.onResume()
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) setRecentsScreenshotEnabled(false)
    else window.clearFlags(WindowManager.LayoutParams.FLAG_SECURE)
  }

  override fun onPause() {
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.TIRAMISU) {
      window.addFlags(WindowManager.LayoutParams.FLAG_SECURE)
    }
    super.onPause()
  }
`;

// A link to an app that Android has ended meanwhile comes before React Native could pass it on: it
// is found here once the app asks for the link that started it.
const newLink = `
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

// Android keeps the link of the first start, and names it again whenever the customer comes back.
const oldLink = `
    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) setIntent(Intent(Intent.ACTION_MAIN))
`;

/** Changes of the phone's settings that would begin the app's screens anew. */
const outlived = ['fontScale', 'locale', 'layoutDirection'];

function extend(source) {
  const add = (src, tag, newSrc, anchor, offset) =>
    mergeContents({ src, tag, newSrc, anchor, offset, comment: '  //' }).contents;
  const imports = ['android.content.Intent', 'android.view.WindowManager'];
  const withMethods = add(
    addImports(source, imports, false),
    'main-activity',
    hiding + newLink,
    /^class MainActivity/m,
    1,
  );
  return add(withMethods, 'old-link', oldLink, /super\.onCreate\(/, 0);
}

module.exports = (config) =>
  withAndroidManifest(
    withMainActivity(config, ({ modResults, ...rest }) => ({
      ...rest,
      modResults: { ...modResults, contents: extend(modResults.contents) },
    })),
    (manifest) => {
      const { $ } = AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults);
      const known = $['android:configChanges'].split('|');
      $['android:configChanges'] = [...new Set([...known, ...outlived])].join('|');
      return manifest;
    },
  );
