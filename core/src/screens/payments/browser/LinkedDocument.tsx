import { useState } from 'react';
import { BrokenPage } from '@/components/layout/BrokenPage';
import { AppLoader } from '@/components/modal/AppLoader';
import { PdfPage } from '@/platform/files/PdfPage';

/** A PDF, which the web view of an Android phone would leave blank. */
export function LinkedDocument({ address }: { address: string }) {
  const [stage, setStage] = useState<'loading' | 'shown' | 'failed'>('loading');
  if (stage === 'failed') return <BrokenPage onTryAgain={() => setStage('loading')} />;
  return (
    <>
      <PdfPage address={address} onLoad={() => setStage('shown')} onError={() => setStage('failed')} />
      {stage === 'loading' && <AppLoader />}
    </>
  );
}
