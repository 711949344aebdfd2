import { StyleSheet } from 'react-native';
import { AEM_VARIANTS } from '@/common/enums/content';
import { OutlineInfo } from '@/components/cards/OutlineInfo';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { hasBlockedService } from './paygRates';
import type { ResultsContent, RoamingCountryData } from './resultsContent';

interface CountryNotesProps {
  countryData: RoamingCountryData;
  content: ResultsContent;
}

/** What is different in a country: services that it bars, or a plan that works as at home. */
export function CountryNotes({ countryData, content }: CountryNotesProps) {
  const { RLH, Allowances_Blocked_Countries_Banner_Content: blockedNote } = countryData;
  return (
    <>
      {blockedNote && hasBlockedService(countryData) ? (
        <OutlineInfo text={blockedNote} strokeColor={tuvoraBlue} style={styles.blocked} />
      ) : null}
      {RLH && content.variant !== AEM_VARIANTS.secondary ? (
        <OutlineInfo hideIcon text={RLH} borderColor={SemanticColors.borderSuccess} style={styles.likeHome} />
      ) : null}
    </>
  );
}

const { tuvoraBlue } = Theme.primaryColors;
const { green, newLightGreen } = Theme.secondaryColors;

const styles = StyleSheet.create({
  blocked: { borderColor: tuvoraBlue, backgroundColor: Theme.monochromeColors.white },
  likeHome: { borderColor: green, backgroundColor: newLightGreen },
});
