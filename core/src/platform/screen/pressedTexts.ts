/** Phones mark no text by a press. */
export {};
