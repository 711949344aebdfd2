/* Variants that the content names for buttons and looks. */
export const SECONDARY_VARIANT = 'secondary';
export const DEFAULT_VARIANT = 'default';

/* Badges of plan cards. */
export const INFO = 'Info';
export const BADGE_SUCCESS_STRONG = 'SuccessStrong';

/** Put behind a colour of six digits: four fifths opaque. */
export const TRANSPARENT_OPACITY = 'CC';
