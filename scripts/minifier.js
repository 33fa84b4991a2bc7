const minify = require('metro-minify-terser');

const LETTERS = 'etnroislaucdfpmhgvybwxkjqzETNROISLAUCDFPMHGVYBWXKJQZ_$';
const nameOf = (n) =>
  LETTERS[n % LETTERS.length] + (n < LETTERS.length ? '' : nameOf(Math.floor(n / LETTERS.length) - 1));

/**
 * Metro minifies module by module, and Terser picks other short names for each. With the same names in all of
 * them the scripts gzip markedly smaller.
 */
module.exports = (options) =>
  minify({
    ...options,
    reserved: [],
    config: { ...options.config, mangle: { ...options.config.mangle, nth_identifier: { get: nameOf } } },
  });
