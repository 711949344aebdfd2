/** Phones press every control with a keyboard's space bar and Enter. */
export {};
