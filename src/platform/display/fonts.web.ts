/** Files with Latin letters only, a tenth as large as the phone's. */
const first = {
  'Gotham-Book': require('@fontsource/montserrat/files/montserrat-latin-400-normal.woff2'),
  'Gotham-Medium': require('@fontsource/montserrat/files/montserrat-latin-500-normal.woff2'),
  'Gotham-Bold': require('@fontsource/montserrat/files/montserrat-latin-700-normal.woff2'),
};
const others = {
  'Gotham-Light': require('@fontsource/montserrat/files/montserrat-latin-300-normal.woff2'),
  'Gotham-BookItalic': require('@fontsource/montserrat/files/montserrat-latin-400-italic.woff2'),
  'Gotham-BoldItalic': require('@fontsource/montserrat/files/montserrat-latin-700-italic.woff2'),
  'Merriweather-Regular': require('@fontsource/merriweather/files/merriweather-latin-400-normal.woff2'),
};

/**
 * Texts show in the system font until their own has loaded. The `first` fonts are fetched at once, each of
 * the others when a text needs it. They are declared in a style sheet, because a captured picture is drawn
 * from a copy of the page, which has no other fonts.
 */
export const loadFonts = async () => {
  const rules = Object.entries({ ...first, ...others }).map(
    ([name, file]) => `@font-face { font-family: "${name}"; src: url("${file}"); font-display: swap }`,
  );
  document.head.append(Object.assign(document.createElement('style'), { textContent: rules.join('\n') }));
  for (const name of Object.keys(first)) void document.fonts.load(`16px "${name}"`);
};
