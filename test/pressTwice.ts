/**
 * Two quick presses: `await pressTwice(() => fireEvent.press(button))`. The app's clock stands still meanwhile, since
 * seconds may lie between them on a busy machine.
 */
export async function pressTwice(press: () => Promise<unknown>) {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now());
  try {
    await press();
    await press();
  } finally {
    clock.mockRestore();
  }
}
