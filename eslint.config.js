const { existsSync, readdirSync, readFileSync } = require('node:fs');
const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');
const prettier = require('eslint-config-prettier/flat');
const globals = require('globals');

/**
 * The layers, lowest first. A file may import from its own layer and from lower ones. Types of the route table are
 * open to all, since every screen names the routes that it opens.
 */
const layers = [
  ['utils', 'i18n', 'theme'],
  ['platform'],
  ['api'],
  ['store'],
  ['components'],
  ['screens'],
  ['navigation'],
  ['app'],
];

/**
 * The packages that every layer may import: they compute or draw, and do it alike on phones and in the browser. Any
 * other, and so every one that reaches the device or an outside service, stands behind a module in `platform/`.
 */
const openPackages = [
  '@expo/react-native-action-sheet',
  '@expo/vector-icons',
  '@quidone/react-native-wheel-picker',
  '@react-navigation',
  '@reduxjs/toolkit',
  '@shopify/flash-list',
  'axios',
  'date-fns',
  'expo-image',
  'expo-linear-gradient',
  'react',
  'react-native',
  'react-native-calendars',
  'react-native-collapsible-tab-view',
  'react-native-gesture-handler',
  'react-native-gifted-chat',
  'react-native-qrcode-svg',
  'react-native-reanimated',
  'react-native-reanimated-carousel',
  'react-native-safe-area-context',
  'react-native-sortables',
  'react-native-svg',
  'react-native-worklets',
  'react-native-zoom-toolkit',
  'react-redux',
  'redux-persist',
  'supercluster',
];

const onlyInPlatform = [
  {
    regex: `^(?!@/|\\.|(${openPackages.join('|')})(/|$))`,
    allowTypeImports: true,
    message: 'The device and outside services are reached through src/platform.',
  },
  {
    regex: '^react-native(-gesture-handler)?$',
    importNames: [
      'ActionSheetIOS',
      'Alert',
      'BackHandler',
      'NativeModules',
      'PermissionsAndroid',
      'RefreshControl',
      'Share',
      'ToastAndroid',
      'Vibration',
    ],
    message: 'It does nothing in a browser: take what src/platform has for it.',
  },
];

const noPlatformQuestion = { regex: '^react-native$', importNames: ['Platform'], message: 'Ask platform/device.' };

/** Values of the build and the device that the lowest layers need too. They import nothing of ours. */
const openToAll = { platform: ['!@/platform/config', '!@/platform/deviceLanguages'] };

const restrictImports = (files, patterns) => ({
  files,
  ignores: ['**/*.test.{ts,tsx}'],
  rules: { '@typescript-eslint/no-restricted-imports': ['error', { patterns }] },
});

const areas = existsSync('src/screens') ? readdirSync('src/screens') : [];

/** What an area offers to the others stands in its `shared` folder. */
const areaRules = (area, patterns) =>
  restrictImports(
    [`src/screens/${area}/**/*.{ts,tsx}`],
    [
      ...patterns,
      { regex: `^@/screens/(?!${area}/)[^/]+/(?!shared/)`, message: "Only another area's `shared` folder is open." },
      {
        regex: `^@/screens/(?!${area}/)[^/]+/shared/([^/]+)/(?!\\1$)`,
        message: "Of a folder in another area's `shared`, only the file named like the folder is open.",
      },
    ],
  );

const layerRules = layers.flatMap((names, level) => {
  const above = layers.slice(level + 1).flat();
  const sdk = names.includes('platform') ? [] : [...onlyInPlatform];
  // The layers beneath `platform/` can't ask it.
  if (!names.includes('platform') && !above.includes('platform')) sdk.push(noPlatformQuestion);
  const upwards = above
    .filter((name) => name !== 'navigation')
    .map((name) => ({
      group: [`@/${name}/*`, ...(openToAll[name] ?? [])],
      message: `${names.join(', ')} may not import from ${name}: see ARCHITECTURE.md.`,
    }));
  const routeTypes = above.includes('navigation')
    ? [{ group: ['@/navigation/*'], allowTypeImports: true, message: 'Only types of the route table.' }]
    : [];
  const patterns = [...sdk, ...upwards, ...routeTypes, { group: ['../*'], message: 'Write @/… for other folders.' }];
  const rules = restrictImports(
    names.map((name) => `src/${name}/**/*.{ts,tsx}`),
    patterns,
  );
  return names.includes('screens') ? [rules, ...areas.map((area) => areaRules(area, patterns))] : [rules];
});

/** What works in a browser and in Node, and fails on a phone. */
const phoneRules = {
  files: ['src/**/*.{ts,tsx}'],
  ignores: ['**/*.test.{ts,tsx}'],
  rules: {
    'no-restricted-properties': [
      'error',
      ...['toSorted', 'toReversed', 'toSpliced', 'with', 'groupBy', 'fromAsync'].map((property) => ({
        property,
        message: 'Hermes may lack it: work on a copy, as in [...list].sort().',
      })),
      { object: 'URL', property: 'canParse', message: "The identity client's URL lacks it." },
      { object: 'Date', property: 'parse', message: 'Read dates with toDate.' },
    ],
    'no-restricted-syntax': [
      'error',
      {
        selector: 'NewExpression[callee.name="Date"][arguments.length=1]',
        message: 'Read dates with toDate: Hermes refuses forms that browsers take.',
      },
    ],
  },
};

const pressables = ['Pressable', 'TouchableOpacity', 'TouchableHighlight', 'TouchableWithoutFeedback'];

/** What the kit does once for all screens. Backdrop and banner are no controls, and stay bare. */
const kitRules = {
  files: ['src/{app,navigation,screens,components}/**/*.{ts,tsx}'],
  ignores: [
    'src/components/**/{Touchable,Picture,Gradient,TextField,AnimatedModal,GlobalAlert}.tsx',
    '**/*.test.{ts,tsx}',
  ],
  rules: {
    'no-restricted-imports': [
      'error',
      ...[
        ['react-native', pressables, 'Touchable'],
        ['react-native', ['Image', 'ImageBackground'], 'Picture'],
        ['expo-image', ['Image', 'ImageBackground'], 'Picture'],
        ['expo-linear-gradient', ['LinearGradient'], 'Gradient'],
        ['react-native', ['TextInput'], 'TextField'],
        ['react-native', ['Dimensions', 'useWindowDimensions'], 'useAppSize'],
      ].map(([name, importNames, piece]) => ({ name, importNames, message: `Use ${piece}: see ARCHITECTURE.md.` })),
    ],
  },
};

const comparedTwins = readFileSync('src/twins.ts', 'utf8').match(/(?<=@\/)[\w/]+\.web/g);

const twinRules = {
  files: ['src/**/*.web.{ts,tsx}'],
  // The last four stand in for a package's code, not for a file of ours.
  ignores: [
    ...comparedTwins,
    'platform/PagerView.web',
    'platform/gestureAnimations.web',
    'platform/listMeasures.web',
    'platform/listRows.web',
  ].map((name) => `src/${name}.{ts,tsx}`),
  rules: {
    'no-restricted-syntax': ['error', { selector: 'Program', message: 'Add this twin to the list in src/twins.ts.' }],
  },
};

module.exports = defineConfig([
  { ignores: ['dist/*', 'public/*', 'android/*', 'ios/*', '.expo/*', '.local/*', 'test-results/*'] },
  expo,
  prettier,
  {
    rules: {
      // Derived values come first; where they aren't enough, an effect may set state.
      'react-hooks/set-state-in-effect': 'off',
      // Syntax that the React Compiler can't read: it would leave that component or hook unmemoised without a word.
      'react-hooks/todo': 'error',
      'react-hooks/invariant': 'error',
      'import/no-named-as-default-member': 'off',
      // A table of constants and the type of its values share a name; real doubles are the compiler's to refuse.
      '@typescript-eslint/no-redeclare': 'off',
    },
  },
  ...layerRules,
  phoneRules,
  kitRules,
  twinRules,
  {
    files: ['jest.setup.js', '**/*.test.{ts,tsx}'],
    languageOptions: { globals: globals.jest },
    // A module that keeps state is loaded anew where a test starts the app twice.
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
]);
