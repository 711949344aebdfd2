/**
 * The dialogs that a phone's system draws over every app: alerts, permission questions, the biometric check. The
 * browser has only blocking ones that look foreign, so this page element takes their place.
 */
interface DialogChoice {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
}

export interface SystemDialog {
  title?: string;
  message?: string;
  choices: DialogChoice[];
  /** Whether Escape and a press beside the dialog close it. */
  cancelable?: boolean;
  /** Drawn between the message and the choices. */
  content?: HTMLElement;
}

const look = `
.system-dialog{border:0;padding:0;border-radius:16px;width:280px;max-width:calc(100vw - 48px);color:#14171f;
  background:#fff;box-shadow:0 16px 48px rgba(20,23,31,.24);font:400 14px/20px system-ui,sans-serif;text-align:center}
.system-dialog::backdrop{background:rgba(20,23,31,.4)}
.system-dialog h2{font-size:17px;line-height:22px;font-weight:600;margin:0}
.system-dialog p{margin:6px 0 0;white-space:pre-line}
.system-dialog header{padding:20px 20px 18px}
.system-dialog footer{display:flex;flex-wrap:wrap;border-top:1px solid #d9dde5}
.system-dialog footer.stacked{flex-direction:column}
.system-dialog button{flex:1;min-height:46px;padding:10px 12px;border:0;background:none;font:inherit;font-size:16px;
  color:#0b5fd6;cursor:pointer}
.system-dialog button+button{border-left:1px solid #d9dde5}
.system-dialog .stacked button+button{border-left:0;border-top:1px solid #d9dde5}
.system-dialog button:hover,.system-dialog button:focus-visible{background:#eef3fb;outline:0}
.system-dialog button.cancel{font-weight:600}
.system-dialog button.destructive{color:#c6262e}`;

function drawLook() {
  if (document.getElementById('system-dialog-look')) return;
  const style = document.createElement('style');
  style.id = 'system-dialog-look';
  style.textContent = look;
  document.head.append(style);
}

const element = <Name extends keyof HTMLElementTagNameMap>(name: Name, text?: string) =>
  Object.assign(document.createElement(name), text === undefined ? {} : { textContent: text });

/** Shows a dialog. Answers the index of what was chosen, or -1 when it was closed without a choice. */
export function showSystemDialog({
  title,
  message,
  choices,
  cancelable,
  content,
}: SystemDialog): Promise<number> {
  drawLook();
  return new Promise((done) => {
    const dialog = element('dialog');
    dialog.className = 'system-dialog';
    dialog.setAttribute('aria-label', title || message || '');
    const close = (choice: number) => {
      dialog.close();
      dialog.remove();
      done(choice);
    };

    const head = element('header');
    if (title) head.append(element('h2', title));
    if (message) head.append(element('p', message));
    if (content) head.append(content);

    const foot = element('footer');
    if (choices.length > 2 || choices.some(({ text }) => text.length > 16)) foot.className = 'stacked';
    choices.forEach(({ text, style = 'default' }, index) => {
      const button = element('button', text);
      button.type = 'button';
      button.className = style;
      button.onclick = () => close(index);
      foot.append(button);
    });

    dialog.oncancel = (event) => {
      event.preventDefault();
      const cancel = choices.findIndex(({ style }) => style === 'cancel');
      if (cancelable || cancel >= 0) close(cancel);
    };
    dialog.onclick = (event) => {
      if (cancelable && event.target === dialog) close(-1);
    };
    dialog.append(head, foot);
    document.body.append(dialog);
    dialog.showModal();
  });
}
