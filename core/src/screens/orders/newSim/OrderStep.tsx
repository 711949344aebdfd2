import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Screen } from '@/components/layout/Screen';
import type { ContentPage } from '@/content/useContentPage';

interface OrderStepProps {
  title: string;
  /** The step waits for its texts, but an order goes on without them, in the app's own words. */
  page?: Pick<ContentPage, 'status' | 'data' | 'retry'>;
  /** Stands at the top from edge to edge, also while the page loads. */
  banner?: ReactNode;
  isBusy?: boolean;
  children: ReactNode;
}

/** The frame of the steps between the cart and the checkout. */
export function OrderStep({ title, page, banner, isBusy, children }: OrderStepProps) {
  const isLoading = page?.status === 'idle' || page?.status === 'loading';
  return (
    <Screen
      // The app's own title would show for a moment only.
      title={isLoading && !page.data ? '' : title}
      header={{ showActionIcons: true }}
      ground="tinted"
      page={page && { ...page, data: {} }}
      isBusy={isBusy}
      contentStyle={styles.whole}
    >
      {banner}
      {!isLoading && <View style={styles.step}>{children}</View>}
    </Screen>
  );
}

const styles = StyleSheet.create({
  whole: { gap: 0, padding: 0 },
  step: { flexGrow: 1, gap: 20, padding: 20, paddingBottom: 0 },
});
