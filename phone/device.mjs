// What the native side of a phone answers. What is not named here answers nothing.
import { createHash, randomBytes, randomUUID } from 'node:crypto';
import { versionOf } from './packages.mjs';

/**
 * This is the size in layout units, in which the drawing lays out its window. answersOf doubles it
 * for the physical pixels, so 390 by 844 becomes 780 by 1688 at scale 2.
 */
export const [width, height] = [390, 844];

/** Runs within the engine, where MMKV has its place. */
function createStoreFactory(stores) {
  return ({ id, encryptionKey = '', encryptionType }) => {
    // The length is counted in UTF-16 units: a key of 20 passes with AES-256, whose limit is 32,
    // and throws with another type or none, whose limit is 16.
    if (encryptionKey.length > (encryptionType === 'AES-256' ? 32 : 16))
      throw new Error('The encryption key is too long');
    // A second instance with the same id finds the same Map, so both see each other's changes. The
    // outer Map comes from createMemory, so the values outlast this engine if the next one is
    // given the same memory.
    if (!stores.has(id)) stores.set(id, new Map());
    const store = stores.get(id);
    // A value of another type reads as missing: after set('a', 5), getString('a') gives undefined,
    // while contains('a') is still true.
    const read = (type) => (key) => {
      const value = store.get(key);
      return typeof value === type ? value : undefined;
    };
    return {
      getString: read('string'),
      getNumber: read('number'),
      getBoolean: read('boolean'),
      contains: (key) => store.has(key),
      remove: (key) => store.delete(key),
      clearAll: () => store.clear(),
      checkContentChanged() {},
      set(key, value) {
        // The check stands before the write, so a refused value leaves the old one in place. As
        // typeof null is 'object', null is refused as well.
        if (!['string', 'number', 'boolean'].includes(typeof value))
          throw new Error(`MMKV keeps no ${typeof value}`);
        store.set(key, value);
      },
    };
  };
}

/** All that the gallery holds. */
const photo = {
  uri: new URL('../src/icons/launcher/icon.png', import.meta.url).href,
  fileName: 'photo.png',
  mimeType: 'image/png',
  fileSize: 5000,
  width: 300,
  height: 200,
};

/** What a phone keeps of the app while that is closed, and where its backend knows it. */
export const createMemory = () => ({ stores: new Map(), secrets: new Map(), world: randomUUID() });

/**
 * The keys are the names of native modules. createExpo holds the answers under `expo` against the
 * functions it reads from the packages, and throws for a function that is not found there. A key
 * with a dot, such as 'Image.saveAsync', answers for a method of a class within the module.
 */
export function answersOf({ engine, isRtl, memory: { stores, secrets } }) {
  const pixels = { width: 2 * width, height: 2 * height, scale: 2, fontScale: 1, densityDpi: 320 };
  const insets = { top: 24, bottom: 24, left: 0, right: 0 };
  const granted = { granted: true, status: 'granted', canAskAgain: true, expires: 'never' };
  // This list belongs to one call of answersOf and starts empty, unlike the stores and secrets,
  // which come in with the memory.
  const fonts = [];

  const react = {
    Appearance: { getColorScheme: () => 'light' },
    AppState: {
      getConstants: () => ({ initialAppState: 'active' }),
      // The object is made anew within the engine by engine.take, so that the app gets one of its
      // own kind and not one of Node's.
      getCurrentAppState: (tell) => tell(engine.take({ app_state: 'active' })),
    },
    DeviceInfo: {
      getConstants: () => ({
        Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
        isEdgeToEdge: true,
      }),
    },
    I18nManager: {
      getConstants: () => ({ isRTL: isRtl, doLeftAndRightSwapInRTL: true }),
    },
    ImageLoader: { getSize: async () => photo },
    NitroModules: {
      install() {
        // engine.run evaluates the source text of the factory within the engine, where it sees
        // neither this module's variables nor its imports. That is why the stores go in as an
        // argument.
        const createMMKV = engine.run(createStoreFactory, stores);
        engine.context.NitroModulesProxy = {
          createHybridObject: () => ({
            createMMKV,
            defaultMMKVInstanceId: 'mmkv.default',
            initializeMMKV() {},
            getBaseDirectory: () => '/',
          }),
          version: versionOf('react-native-nitro-modules'),
        };
      },
    },
    PlatformConstants: {
      getConstants: () => ({
        Version: 36,
        Release: '16',
        Model: 'Phone',
        Brand: 'Phone',
        Manufacturer: 'Phone',
        reactNativeVersion: { major: 0, minor: 0, patch: 0 },
        uiMode: 'normal',
      }),
    },
    RNCNetInfo: {
      getCurrentState: async () => ({
        type: 'wifi',
        isConnected: true,
        isInternetReachable: true,
        details: { isConnectionExpensive: false },
      }),
    },
    RNCSafeAreaContext: {
      getConstants: () => ({
        initialWindowMetrics: { insets, frame: { x: 0, y: 0, width, height } },
      }),
    },
    SourceCode: { getConstants: () => ({ scriptURL: 'file:///app.js' }) },
    StatusBarManager: { getConstants: () => ({ HEIGHT: insets.top }) },
  };

  const expo = {
    ExpoAsset: { downloadAsync: async (url) => url },
    ExpoCrypto: {
      // The array is filled in place with one random byte for each element, and `void` keeps the
      // return value undefined.
      getRandomValues: (array) => void array.set(randomBytes(array.length)),
      randomUUID,
      digestStringAsync: async (_, text, { encoding }) =>
        createHash('sha256').update(text).digest(encoding),
    },
    ExpoFontLoader: {
      // loadAsync pushes into this same array, so a font shows up here from the next call on.
      getLoadedFonts: () => fonts,
      loadAsync: async (name) => void fonts.push(name),
    },
    ExpoImageManipulator: {
      // createExpo calls an answer with the module as `this`, which is how the class Context is
      // found. An arrow function would lose that, so this one and the next must stay methods.
      manipulate() {
        return new this.Context();
      },
      async 'Context.renderAsync'() {
        return new this.Image();
      },
      'Image.saveAsync': async () => photo,
    },
    ExpoLocalAuthentication: {
      hasHardwareAsync: async () => true,
      isEnrolledAsync: async () => true,
      supportedAuthenticationTypesAsync: async () => [1],
      authenticateAsync: async () => ({ success: true }),
    },
    ExpoLocalization: {
      getLocales: () => [{ languageTag: 'en-US', languageCode: 'en', regionCode: 'US' }],
    },
    ExpoNotificationPermissionsModule: { getPermissionsAsync: async () => granted },
    ExpoSecureStore: {
      // A missing key gives null, not undefined. With `??` a stored empty string still comes back
      // as it is.
      getValueWithKeySync: (key) => secrets.get(key) ?? null,
      // The value comes before the key here, the other way round than in Map.set.
      setValueWithKeySync: (value, key) => void secrets.set(key, value),
    },
    ExpoWebBrowser: { openBrowserAsync: async () => ({ type: 'opened' }) },
    ExponentConstants: { manifest: '{}' },
    ExponentImagePicker: {
      requestCameraPermissionsAsync: async () => granted,
      launchCameraAsync: async () => ({ canceled: false, assets: [photo] }),
      launchImageLibraryAsync: async () => ({ canceled: false, assets: [photo] }),
    },
    ExponentFileSystem: {
      documentDirectory: 'file:///files/',
      cacheDirectory: 'file:///cache/',
      // Whatever address is asked for, the file exists and has the size that the photo claims,
      // 5000.
      getInfoAsync: async () => ({ exists: true, size: photo.fileSize }),
    },
  };
  return { react, expo };
}
