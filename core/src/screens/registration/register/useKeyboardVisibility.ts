import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { KeyboardEvents } from '@/common/constants/sheetsAndEvents';

/** Whether the phone's keyboard is open. */
export function useKeyboardVisibility(): boolean {
  const [isVisible, setVisible] = useState(false);
  useEffect(() => {
    const shown = Keyboard.addListener(KeyboardEvents.Show, () => setVisible(true));
    const hidden = Keyboard.addListener(KeyboardEvents.Hide, () => setVisible(false));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return isVisible;
}
