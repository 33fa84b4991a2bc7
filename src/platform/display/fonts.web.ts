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

/** Texts show in the system font until theirs has loaded. */
export const loadFonts = async () => {
  for (const font of register(first)) void font.load();
  register(others);
};

/** The browser fetches a registered font when a text first needs it. */
const register = (files: Record<string, string>) =>
  Object.entries(files).map(([name, file]) => {
    const font = new FontFace(name, `url("${file}")`, { display: 'swap' });
    document.fonts.add(font);
    return font;
  });
