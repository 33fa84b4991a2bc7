/** For measuring how long something takes, in ms. Unlike the time of day, it can't be set back meanwhile. */
export const uptime = () => performance.now();
