const minify = require('metro-minify-terser');

const LETTERS = 'etnroislaucdfpmhgvybwxkjqzETNROISLAUCDFPMHGVYBWXKJQZ_$';
const nameOf = (n) =>
  LETTERS[n % LETTERS.length] + (n < LETTERS.length ? '' : nameOf(Math.floor(n / LETTERS.length) - 1));

/**
 * Metro minifies module by module, and Terser picks different short names in each. With the same names and
 * the same quotes everywhere, the scripts gzip markedly smaller.
 */
module.exports = ({ config, ...options }) =>
  minify({
    ...options,
    reserved: [],
    config: {
      ...config,
      compress: { ...config.compress, passes: 2 },
      mangle: { ...config.mangle, nth_identifier: { get: nameOf } },
      output: { ...config.output, quote_style: 0 },
    },
  });
