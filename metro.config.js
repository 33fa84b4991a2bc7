const { getDefaultConfig } = require('expo/metro-config');

/** What browsers get in place of these packages. */
const IN_BROWSERS = {
  // The icon library imports this package itself.
  'react-native-svg': require.resolve('./src/platform/views/Svg.web.tsx'),
  // Its build is ES5 and requires the whole of React Native.
  '@shopify/flash-list': require.resolve('@shopify/flash-list/src/FlashList.ts'),
};

// So that pictures can be taken at a phone's larger text size.
if (process.env.EXPO_PUBLIC_GALLERY)
  for (const name of ['Text', 'TextInput'])
    IN_BROWSERS[`react-native-web/dist/exports/${name}`] = require.resolve(
      `./e2e/pictures/textScale/${name}.ts`,
    );

const REPLACED = { 'react-freeze': require.resolve('./src/platform/views/Freeze.tsx') };

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('woff2');
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(
    context,
    (platform === 'web' && IN_BROWSERS[name]) || REPLACED[name] || name,
    platform,
  );
config.transformer.minifierPath = require.resolve('./scripts/minifier.js');

module.exports = config;
