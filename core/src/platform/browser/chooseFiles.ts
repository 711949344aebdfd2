/** Opens the browser's file chooser. Null means that it was closed without a choice. */
export const chooseFiles = (accept: string, multiple: boolean): Promise<File[] | null> =>
  new Promise((done) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', accept, multiple });
    input.style.display = 'none';
    const settle = (chosen: File[] | null) => {
      input.remove();
      done(chosen);
    };
    input.onchange = () => settle([...(input.files ?? [])]);
    input.oncancel = () => settle(null);
    document.body.append(input);
    input.click();
  });
