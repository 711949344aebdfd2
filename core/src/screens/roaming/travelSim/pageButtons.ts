import { TravelSimComparisonPageButtonIDs } from '@/common/constants/contentMarkers';

const ids = Object.values(TravelSimComparisonPageButtonIDs);

/**
 * Makes the page hand a press on any of these buttons to the app, by the button's id. It catches presses on their way
 * down, so it also works for buttons that the page draws late, and before what the page itself does with them.
 */
export const buttonScript = `document.addEventListener('click', (event) => {
  const button = event.target.closest('${ids.map((id) => `#${id}`).join()}');
  if (!button) return;
  event.preventDefault();
  event.stopImmediatePropagation();
  window.ReactNativeWebView.postMessage(button.id);
}, true);`;
