export const SimType = {
  eSIM: 'ESIM',
  SIM: 'SIM',
} as const;

/** Why a SIM is replaced, and at once the kind of the number that gets the new one. */
export const ESimReplacementReasons = {
  ESIM: 'ESIM',
  FMVNO_SIM: 'FMVNO_SIM',
  FMVNO_eSIM: 'FMVNO_eSIM',
  DEFAULT: 'DEFAULT',
} as const;

export const PortInStatus = {
  PROGRESS: 'InProgress',
  ACTIVE: 'Active',
} as const;

/** The last entries of the brand and model lists. */
export const EsimMigrationCompatibilityType = {
  BRAND_NOT_LISTED: 'brand-not-listed',
  MODEL_NOT_LISTED: 'model-not-listed',
} as const;

/** Dialogs of the SIM replacement. Their texts in the content have the same names. */
export const ESimReplacementModalType = {
  EMAIL_CONFIRMATION_DIALOG: 'EMAIL_CONFIRMATION_DIALOG',
  EMAIL_UPDATE_DIALOG: 'EMAIL_UPDATE_DIALOG',
  PLASTIC_SIM_CONFIRMATION_DIALOG: 'PLASTIC_SIM_CONFIRMATION_DIALOG',
  NONE: 'NONE',
  ALREADY_USED_PUK_OR_ICCID: 'ALREADY_USED_PUK_OR_ICCID',
  INVALID_PUK_AND_ICCID: 'INVALID_PUK_AND_ICCID',
} as const;

/** Tag of the progress steps that an eSIM replacement skips. */
export const EProgressStepHideForTags = {
  ESIM: 'ESim',
} as const;

/** How long the two numbers of a new SIM are: the PUK and the SIM number. */
export const ActivationSimValuesLength = {
  Eight: 8,
  Ten: 10,
} as const;
