import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { COUNTRIES_DISPLAY_HTML_TARGET, COUNTRY_LIST } from '@/common/constants/contentMarkers';
import { AEM_VARIANTS } from '@/common/enums/content';
import { escapeHtml } from '@/common/html/build';
import { onPressRenderHtml } from '@/common/html/pressLink';
import { dashboardSnapshot } from '@/common/store/dashboard';
import type { RootState } from '@/common/store/stateAccess';
import { AccordianComponent } from '@/components/expandable/AccordianComponent';
import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';
import type { HtmlTextProps } from '@/components/html/HtmlText';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { getDynamicValues } from '@/content/contentTexts';
import type { DashboardPlan } from '@/gateway/graphql/documents/dashboard';
import { isMainPlan } from '@/state/purchase/mainPlan';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { RoamingAccordianList, RoamingAccordianListSecondary } from './RoamingAccordianList';
import type { AccordionEntry, ResultsContent, RoamingCountryData } from './resultsContent';

interface RoamingAccordianProps {
  title?: string;
  data?: AccordionEntry[];
  variant?: string;
  /** Milliseconds after which the card closes by itself. */
  collapseAccordionIn?: number;
  countryData: RoamingCountryData & { roamingCountry?: string };
  aemContent: ResultsContent;
  /** Shows the countries that a text speaks of. */
  onPressCountryPopup?(): void;
  style?: StyleProp<ViewStyle>;
  headerContainer?: StyleProp<ViewStyle>;
  bodyStyle?: StyleProp<ViewStyle>;
}

const titleTags = { p: { margin: 0, fontSize: 16, lineHeight: 22, color: Theme.primaryColors.darkChambray } };

const fetchActivePlanDetails = (state: RootState): DashboardPlan | undefined =>
  dashboardSnapshot(state)?.plans?.find(isMainPlan);

const isTrueIn =
  (country = '') =>
  ({ hideFor }: AccordionEntry) =>
    !(Array.isArray(hideFor) && hideFor.includes(country));

/** What to know about the phone in the country of the trip, on a card that opens and closes. */
export function RoamingAccordian(props: RoamingAccordianProps) {
  const { title, data, variant, collapseAccordionIn, countryData, onPressCountryPopup } = props;
  const activePlan = useSelector(fetchActivePlanDetails);
  const [isOpen, setOpen] = useState(true);
  useEffect(() => {
    if (!collapseAccordionIn) return;
    const timer = setTimeout(() => setOpen(false), collapseAccordionIn);
    return () => clearTimeout(timer);
  }, [collapseAccordionIn]);

  const links: HtmlTextProps['renderersProps'] = {
    a: {
      onPress(event, link, { target }) {
        const asksForCountries = link.includes(COUNTRY_LIST) && target === COUNTRIES_DISPLAY_HTML_TARGET;
        if (asksForCountries && onPressCountryPopup) onPressCountryPopup();
        else onPressRenderHtml(event, link);
      },
    },
  };
  const entries = Array.isArray(data) ? data.filter(isTrueIn(countryData.roamingCountry)) : [];
  if (variant === AEM_VARIANTS.secondary) {
    return secondaryRoamingAccordianComponent({ ...props, isOpen, entries, activePlan, links });
  }
  const heading = (
    <Body bold testID={TEST_IDS.FAQ_TEXT_QUESTION}>
      {title}
    </Body>
  );
  return (
    <Card
      {...props}
      isOpen={isOpen}
      heading={heading}
      entries={entries}
      renderEntry={(item) => <RoamingAccordianList item={item} />}
      style={[styles.frame, props.style]}
    />
  );
}

interface SecondaryProps extends RoamingAccordianProps {
  isOpen: boolean;
  entries: AccordionEntry[];
  activePlan: DashboardPlan | undefined;
  links: HtmlTextProps['renderersProps'];
}

/** The country's note heads the card, and its title speaks of the customer's plan. */
function secondaryRoamingAccordianComponent({ activePlan, links, ...props }: SecondaryProps) {
  const { countryData } = props;
  const { accordionTitleLoggedin, accordionTitleNonLoggedin } = props.aemContent.secondary ?? {};
  const title = activePlan
    ? getDynamicValues(accordionTitleLoggedin, [escapeHtml(activePlan.name)])
    : accordionTitleNonLoggedin;
  const heading = (
    <AppHtmlRenderer
      source={{ html: title }}
      tagsStyles={titleTags}
      reskinTags={titleTags}
      renderersProps={links}
    />
  );
  return (
    <View>
      <CountryNote country={countryData.roamingCountry}>{countryData.RLH}</CountryNote>
      <Card
        {...props}
        heading={heading}
        renderEntry={(item) => (
          <RoamingAccordianListSecondary item={item} country={countryData.roamingCountry} links={links} />
        )}
        style={[styles.underNote, props.style]}
      />
    </View>
  );
}

function CountryNote({ country = '', children }: { country?: string; children: ReactNode }) {
  const reskin = useReskinStyle();
  return (
    <View style={[styles.note, reskin(ReskinTypes.bg, { color: SemanticColors.bgBrandStrong })]}>
      <Body
        bold
        size="small"
        tone="onDark"
        testID={TEST_IDS.ROAMING_ACCORDIAN_SECONDARY_RLH + country}
        style={styles.centred}
      >
        {children}
      </Body>
    </View>
  );
}

interface CardProps extends Pick<RoamingAccordianProps, 'style' | 'headerContainer' | 'bodyStyle'> {
  isOpen: boolean;
  heading: ReactNode;
  entries: AccordionEntry[];
  renderEntry(entry: AccordionEntry): ReactNode;
}

const Card = ({ isOpen, heading, entries, renderEntry, style, headerContainer, bodyStyle }: CardProps) => (
  <AccordianComponent
    noSeparator
    expended={isOpen}
    renderHeader={() => heading}
    containerStyle={[styles.card, style]}
    headerContainer={[styles.header, headerContainer]}
    bodyStyle={[styles.body, bodyStyle]}
  >
    {entries.map((entry, index) => (
      <View key={index} style={index > 0 && styles.line}>
        {renderEntry(entry)}
      </View>
    ))}
  </AccordianComponent>
);

const styles = StyleSheet.create({
  card: { borderRadius: 12, backgroundColor: Theme.monochromeColors.white },
  frame: { borderWidth: 1, borderColor: Theme.secondaryColors.green },
  underNote: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  note: {
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: Theme.primaryColors.darkChambray,
  },
  centred: { textAlign: 'center' },
  header: { paddingVertical: 16, paddingLeft: 16, paddingRight: 16 },
  body: { paddingBottom: 4, paddingHorizontal: 16 },
  line: { borderTopWidth: 1, borderTopColor: Theme.monochromeColors.grey3 },
});
