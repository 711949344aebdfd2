/** Pieces of test identifiers of the buy-plan card, drop-downs and field labels. */

export const BUY_PLAN_BUTTON_ID = 'buyPlanCard';
export const BUY_PLAN_CARD_LABEL = 'buyPlanCardVLabelPlanDataText';
export const BUY_PLAN_CARD_AMOUNT_LABEL = 'buyPlanCardVLabelAmount';
export const BUY_PLAN_CARD_DESC = 'buyPlanCardVDescription';
export const BUY_PLAN_CARD_DROPDOWN_LABEL = 'buyPlanCardDropdown';
export const OVERLAY_LABEL = 'overlay';
export const SHEET_LABEL = 'sheet';
export const OPTION_LABEL = 'option';
export const TEXT_LABEL = 'TextLabel';
export const TOOLTIP_LABEL = 'Tooltip';
