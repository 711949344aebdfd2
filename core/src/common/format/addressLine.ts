/** The parts of an address on one line; those that are missing leave no gap. */
export const addressLine = (parts: (string | null | undefined)[], separator = ', ') =>
  parts.filter((part) => part?.trim()).join(separator);
