/** Measures how long something takes, in ms. Unlike the time of day, nobody can set it back meanwhile. */
export const uptime = () => performance.now();
