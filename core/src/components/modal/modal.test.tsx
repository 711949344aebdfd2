import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { startConsent } from '@/analytics/consentStart';
import { consentManager } from '@/platform/consentManager';
import { Modal } from './Modal';

test('a pop-up gives way to the question for consent, and comes back after the answer', async () => {
  const closed = jest.fn();
  await render(
    <Modal isVisible onDismiss={closed}>
      <Text>An offer</Text>
    </Modal>,
  );
  screen.getByText('An offer');
  await act(startConsent);
  expect(screen.queryByText('An offer')).toBeNull();
  await act(async () => consentManager.saveConsent('bannerRejectAll'));
  screen.getByText('An offer');
  expect(closed).not.toHaveBeenCalled();
});
