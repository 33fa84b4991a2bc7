export const prefersReducedMotion = () => matchMedia('(prefers-reduced-motion: reduce)').matches;

/** Whether opacity and position are animated beside the script. */
export const animatesNatively = false;
