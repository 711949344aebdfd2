import { useTranslation } from 'react-i18next';
import { HomePicture } from '@/components/illustrations/pictures';
import { NoticePage } from './NoticePage';

/** The texts stand here, not with the app's others, so that they leave together with this file. */
const texts = {
  en: { title: 'This page is on its way', text: 'We are still building it. Everything else works.' },
  de: { title: 'Diese Seite kommt bald', text: 'Wir bauen noch daran. Alles andere funktioniert.' },
  nl: { title: 'Deze pagina komt eraan', text: 'We bouwen er nog aan. Al het andere werkt.' },
  fr: { title: 'Cette page arrive bientôt', text: 'Nous y travaillons encore. Tout le reste fonctionne.' },
  da: { title: 'Siden er på vej', text: 'Vi bygger den stadig. Alt andet virker.' },
};

/** Stands in for a screen that isn't built yet. */
export function UnbuiltScreen() {
  const { i18n } = useTranslation();
  const own = texts[i18n.language as keyof typeof texts] ?? texts.en;
  return <NoticePage picture={<HomePicture width={200} height={160} />} {...own} />;
}
