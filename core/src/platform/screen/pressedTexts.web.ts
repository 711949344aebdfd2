/* A browser marks the word under the second of two quick presses, also where the first one has opened another page. */

const control =
  ':is(button, [role="button"], [role="tab"], [role="radio"], [role="checkbox"], [role="switch"])';

let first: EventTarget | null = null;
let isOnText = true;

function press({ target, detail }: MouseEvent) {
  if (detail < 2) first = target;
  isOnText = target === first && !(target instanceof Element && target.closest(control));
}

window.addEventListener('mousedown', press, { capture: true });
// Who selects by a key, or by a finger that rests on a word, means it. Only a press goes on to `mousedown`.
for (const kind of ['keydown', 'pointerdown']) {
  window.addEventListener(kind, () => (isOnText = true), { capture: true });
}
window.addEventListener('selectstart', (event) => {
  if (!isOnText) event.preventDefault();
});

export {};
