const { getDefaultConfig } = require('expo/metro-config');

/** What a browser downloads in place of these packages. */
const LIGHTER_ON_WEB = {
  // For the icons, which import it themselves.
  'react-native-svg': require.resolve('./src/platform/views/Svg.web.tsx'),
  // Its build is ES5 and requires the whole of React Native.
  '@shopify/flash-list': require.resolve('@shopify/flash-list/src/FlashList.ts'),
};

const REPLACED = { 'react-freeze': require.resolve('./src/platform/views/Freeze.tsx') };

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('woff2');
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(
    context,
    (platform === 'web' && LIGHTER_ON_WEB[name]) || REPLACED[name] || name,
    platform,
  );
config.transformer.minifierPath = require.resolve('./scripts/minifier.js');

module.exports = config;
