import { AddressSection } from '../address/AddressSection';
import { SecuritySection } from '../biometrics/SecuritySection';
import { ConsentsSection } from '../consents/ConsentsSection';
import { EmailSection } from '../email/EmailSection';
import { NamesSection } from '../names/NamesSection';
import { ProofOfOwnershipComponent } from '../ownership/ProofOfOwnershipComponent';
import { UsageHistorySection } from '../usageSetting/UsageHistorySection';
import { SectionCard } from './Section';

/**
 * The sections, from top to bottom. Each stays mounted, open or not, keeps its own state and pop-ups, and draws a
 * `Section`, or nothing where it isn't for this customer. The proof of ownership stands below their card.
 */
export function Sections() {
  return (
    <>
      <SectionCard>
        <NamesSection />
        <AddressSection />
        <EmailSection />
        <ConsentsSection />
        <SecuritySection />
        <UsageHistorySection />
      </SectionCard>
      <ProofOfOwnershipComponent />
    </>
  );
}
