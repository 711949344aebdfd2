import { render } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { BackHandler } from 'react-native';
import { useHardwareBack } from './hardwareBack';

function Page() {
  useHardwareBack(() => true);
  return null;
}

/** Looks before anything is drawn. */
function Frame({ onLook }: { onLook(): void }) {
  useLayoutEffect(onLook, []);
  return <Page />;
}

test('a page takes the back key as soon as it shows', async () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  await render(<Frame onLook={() => expect(listen).toHaveBeenCalledTimes(1)} />);
  expect.assertions(1);
});
