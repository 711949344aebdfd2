import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { updateStickyBannerState } from '@/state/minor';

const noStrip = { show: false, text: '' };

/** Has the header repeat a deal while its ribbon is out of sight. Answers what the ribbon's sensor takes. */
export function useDealStrip(text = '') {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const [show, setShow] = useState(false);

  useEffect(() => {
    if (isFocused) dispatch(updateStickyBannerState({ show: show && text !== '', text }));
  }, [show, text]);

  // Every header draws the strip, so it goes with the page: when that is covered, and when it is gone.
  useEffect(() => {
    if (isFocused) return () => void dispatch(updateStickyBannerState(noStrip));
  }, [isFocused]);

  return { disabled: !isFocused, onChange: (isVisible: boolean) => setShow(!isVisible) };
}
