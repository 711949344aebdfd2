/** The roles that each key presses. Buttons and real links have their keys already. */
const rolesOf: Partial<Record<string, string[]>> = {
  ' ': ['checkbox', 'switch', 'radio', 'tab', 'menuitem', 'option'],
  Enter: ['link'],
};

function press(event: KeyboardEvent) {
  const { target, key, repeat } = event;
  if (!(target instanceof HTMLElement) || target.matches('a[href], [aria-disabled=true]')) return;
  if (!rolesOf[key]?.includes(target.getAttribute('role') ?? '')) return;
  event.preventDefault();
  if (!repeat) target.click();
}

// Remove when react-native-web presses these itself. On the way down, because it stops Enter on the way up.
window.addEventListener('keydown', press, { capture: true });

export {};
