import type { ScreenProps } from '@/navigation/moveTo';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    PostPaidScreen: {
      isRetentionConfigurator?: boolean;
      /* Of the plan whose card led here. */
      offerId?: string | number | null;
      isPrepaid?: boolean | null;
      /** What the customer has chosen before they were known. */
      wantedOfferId?: string;
      /** Where the page has none. */
      title?: string;
    };
  }
}

export type GermanProps = ScreenProps<'PostPaidScreen'>;
