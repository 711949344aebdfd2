import {
  APP,
  APP_QUERY_PARAM_WITH_TRAILING_AMPERSAND,
  MOBILE_APP,
  TUVORA,
  TUVORAUK,
  UTM_CAMPAIGN,
  UTM_MEDIUM,
  UTM_SOURCE,
} from '@/common/constants/linkParameters';
import { getConfigJs } from '@/common/store/configJs';
import { addQuery } from './url';

type Link = string | null | undefined;

/**
 * Tells the website where a visitor comes from. What the link says itself stays.
 * @param forUK The British site has names of its own for this app.
 */
export function appendUTMLinkParameter(link: Link, campaign?: string, forUK = false): string {
  const parameters = [
    [UTM_SOURCE, forUK ? TUVORAUK : TUVORA],
    [UTM_MEDIUM, forUK ? APP : MOBILE_APP],
    [UTM_CAMPAIGN, campaign],
  ] as const;
  return parameters.reduce(
    (result, [name, value]) =>
      result && value && !result.includes(name)
        ? addQuery(result, `${name}=${encodeURIComponent(value)}`)
        : result,
    link ?? '',
  );
}

/** The same, where the content asks for it. */
export const requiresUtmParams = (link: Link): string =>
  getConfigJs().appFeatureFlags?.enableUtmParamsForLinks ? appendUTMLinkParameter(link) : (link ?? '');

/** Tells the rewards site that the app shows it. */
export const addAppParam = (link: string): string =>
  link.includes(APP_QUERY_PARAM_WITH_TRAILING_AMPERSAND) ? link : addQuery(link, 'app');

/** Asks the website to leave out what the app draws itself. */
export const removeHeaderFooterFromWebURL = (link: Link): string =>
  link ? addQuery(link, 'header=false&footer=false&downloadApp=false') : '';

/** A page of our own as the app shows it: with no frame of its own, and knowing where the visitor comes from. */
export const toAppForm = (link: Link): string => appendUTMLinkParameter(removeHeaderFooterFromWebURL(link));
