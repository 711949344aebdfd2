import { PORT_IN_HOME } from '@/common/constants/contentTypes';
import { Button } from '@/components/buttons/Button';
import { FormPanel } from '@/components/layout/FormPanel';
import { TEST_IDS } from '@/components/testIds';
import type { ContentPage } from '@/content/useContentPage';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { LeftIconTitleDescription, type LeftIconTitleDescriptionProps } from './LeftIconTitleDescription';
import { PanelHead } from './PanelHead';

interface PortInHomeBlock {
  title?: string;
  /** HTML. */
  description?: string;
  isCardsView?: boolean;
  cardItems?: LeftIconTitleDescriptionProps[];
  ctaLabel?: string;
  /** The page of the temporary number. */
  ctaLink?: string;
}

interface KeepYourNumberPortInProps {
  navigation: Navigation;
  page: Pick<ContentPage, 'data'>;
}

export function KeepYourNumberPortIn({ navigation, page }: KeepYourNumberPortInProps) {
  const block: PortInHomeBlock = page.data?.[PORT_IN_HOME] ?? {};
  return (
    <FormPanel>
      <PanelHead title={block.title} description={block.description} />
      {block.isCardsView &&
        block.cardItems?.map((card, index) => <LeftIconTitleDescription key={index} {...card} />)}
      {Boolean(block.ctaLabel) && (
        <Button
          accessibilityID={`${TEST_IDS.PORT_IN_LANDINGPAGE_BUTTON}${block.ctaLabel}`}
          clickEvent={ScreenMap.PortInLandingScreen}
          onPress={() =>
            moveTo(navigation, 'navigate', ScreenMap.PortInTemporaryNumberScreen, { offerUrl: block.ctaLink })
          }
        >
          {block.ctaLabel}
        </Button>
      )}
    </FormPanel>
  );
}
