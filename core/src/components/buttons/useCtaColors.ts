import { shallowEqual, useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { CTAColor } from '@/common/screen/ctaColor';

/** The colours of the country's main buttons in the classic look, as its content has them now. */
export const useCtaColors = () => useSelector(() => CTAColor(Config.countryCode), shallowEqual);
