/** A browser's clock follows the system's time zone by itself. */
export const watchTimeZone = () => {};
