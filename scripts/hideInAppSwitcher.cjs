// Keeps balances, codes and passwords out of the pictures that Android's app switcher shows.
const { withMainActivity } = require('expo/config-plugins');
const { mergeContents } = require('@expo/config-plugins/build/utils/generateCode');

// Before Android 13 only a window that allows no pictures at all is left out: it is one while it is left.
const hiding = `
  override fun onResume() {
    super.onResume()
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) setRecentsScreenshotEnabled(false)
    else window.clearFlags(android.view.WindowManager.LayoutParams.FLAG_SECURE)
  }

  override fun onPause() {
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.TIRAMISU) {
      window.addFlags(android.view.WindowManager.LayoutParams.FLAG_SECURE)
    }
    super.onPause()
  }
`;

module.exports = (config) =>
  withMainActivity(config, ({ modResults, ...rest }) => {
    const { contents } = mergeContents({
      src: modResults.contents,
      newSrc: hiding,
      tag: 'hide-in-app-switcher',
      anchor: /^class MainActivity/m,
      offset: 1,
      comment: '  //',
    });
    return { ...rest, modResults: { ...modResults, contents } };
  });
