/* The pop-up menu of a saved payment method. */
export const optionsStyles = {
  optionsContainer: { width: '40%', borderRadius: 8 },
  optionWrapper: { margin: 5 },
} as const;

export const triggerStyles = { triggerWrapper: { top: -15 } } as const;
