/** What a customer said of an answer. */
export interface Feedback {
  thumbsSelection?: boolean;
  feedbackText?: string;
  thanksForLetUsKnow?: boolean;
}

export interface Question extends Feedback {
  /** Also tells one question from another. */
  question?: string;
  /** HTML. */
  answer?: string;
  /** It is open. */
  expandByDefault?: boolean;
}

export interface FaqBlock {
  title?: string;
  options?: Question[];
  /** "vertical" draws cards in place of a list. */
  variant?: string;
  /** Despite its name: opening a question closes the others. */
  enableMultipleExpand?: boolean;
  componentId?: string;

  enableFeedback?: boolean;
  feedbackLabel?: string;
  positiveBtnText?: string;
  negativeBtnText?: string;
  positiveBtnColor?: string;
  negativeBtnColor?: string;
  feedbackInputPlaceholder?: string;
  feedbackCTALabel?: string;
  /** HTML. */
  responseFeedback?: string;
  responseFailureFeedback?: string;
}
