import {
  APP,
  APP_QUERY_PARAM,
  APP_QUERY_PARAM_WITH_LEADING_AMPERSAND,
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

/**
 * An address as analytics may know it. What follows the page may name the customer or let somebody in, so only the
 * marks of a campaign stay.
 */
export function withCampaignOnly(address: string): string {
  const [page = '', query = ''] = (address.split('#')[0] ?? '').split('?');
  const marks = query.split('&').filter((parameter) => parameter.startsWith('utm_'));
  return addQuery(page, marks.join('&'));
}

/** Tells the rewards site that the app shows it. */
export function addAppParam(link: string): string {
  if (link.includes(APP_QUERY_PARAM_WITH_TRAILING_AMPERSAND)) return link;
  const [page = ''] = link.split('#', 1);
  const mark = page.includes('?') ? APP_QUERY_PARAM_WITH_LEADING_AMPERSAND : APP_QUERY_PARAM;
  return page + mark + link.slice(page.length);
}

/** Asks the website to leave out what the app draws itself. */
export const removeHeaderFooterFromWebURL = (link: Link): string =>
  link ? addQuery(link, 'header=false&footer=false&downloadApp=false') : '';

/** A page of our own as the app shows it: with no frame of its own, and knowing where the visitor comes from. */
export const toAppForm = (link: Link): string => appendUTMLinkParameter(removeHeaderFooterFromWebURL(link));
