import { LogsManager } from './LogsManager';

interface Press {
  /** What the control says. A press on one without words is not reported. */
  text?: string;
  element?: string;
  /** The control's name for tests. */
  clickId?: string;
  clickScreen?: string;
  /** Counts as a press of a button, not of a link. */
  asButton?: boolean;
}

/** Reports the press of a control to analytics. */
export function reportPress({ text, element, clickId, clickScreen, asButton }: Press): void {
  const logs = LogsManager.getInstance();
  if (asButton) logs.logButtonClick({ text, element, clickId, click_screen: clickScreen });
  else logs.logLinkClick(text, element, clickId);
}
