/** Roles that a keyboard presses with the space bar. Buttons have it already. */
const roles = ['checkbox', 'switch', 'radio', 'tab', 'menuitem', 'option'];

// Remove when react-native-web presses more than buttons with the space bar.
window.addEventListener('keydown', (event) => {
  const { target } = event;
  if (event.key !== ' ' || !(target instanceof HTMLElement)) return;
  if (!roles.includes(target.getAttribute('role') ?? '') || target.ariaDisabled === 'true') return;
  event.preventDefault();
  if (!event.repeat) target.click();
});

export {};
