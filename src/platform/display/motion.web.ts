export const prefersReducedMotion = () => matchMedia('(prefers-reduced-motion: reduce)').matches;

/** Whether opacity and position are animated by the native driver. */
export const hasNativeDriver = false;
