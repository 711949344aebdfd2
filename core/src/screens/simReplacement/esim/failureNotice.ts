import { AemButtonType } from '@/common/enums/content';
import { escapeHtml } from '@/common/html/build';
import { getDynamicValues, getPluralValues, parseStringToArray } from '@/content/contentTexts';
import { ScreenMap } from '@/navigation/routes';

/** Why a journey has ended. Its first reason counts. */
export interface EndedJourney {
  /** The journey that ended; without it the move to an eSIM. */
  journey?: string;
  /** The phone isn't in the lists, and was described to the team. */
  isDeviceDetailSubmitted?: boolean;
  /** The number has moved already, or is about to. */
  isMigrationAlreadyExist?: boolean;
  /** HTML: what hinders each number, or the only number. */
  multiMsisdnErrorsDetails?: string;
}

interface Card {
  icon?: string;
  title?: string;
  /** HTML. */
  description?: string;
}

interface ConfirmationBlock {
  deviceDetailsSubmit?: Card;
  /** "{0}" stands for the numbers, "plural[number, numbers]" for their count. */
  migrationAlreadyExist?: Card & { customerSupportCta?: { text?: string; style?: string; link?: string } };
}

export interface FailedOrderBlock {
  variant?: string;
  /** For numbers that were refused, whose "{0}" stands for the reasons, and for a number that is on its way. */
  secondary?: { icon?: string; title?: string; subTitle?: string };
  button?: { label?: string; link?: string };
  migrationDashboardButtonLabel?: string;

  errorMessage?: string;
  errorBody?: string;
  dashboardButtonLabel?: string;
  customerSupportLink?: string;
}

interface FailureNotice extends Card {
  button?: { label?: string; link?: string; isOutlined?: boolean };
}

export const isPortIn = ({ journey }: EndedJourney) => journey === ScreenMap.PortInVerifyPacScreen;

/**
 * What the last page of a journey says that couldn't go on.
 * @param numbers Those of the account, parted by commas.
 */
export function failureNotice(
  ended: EndedJourney,
  confirmation: ConfirmationBlock = {},
  failed: FailedOrderBlock = {},
  numbers = '',
): FailureNotice {
  const { secondary = {}, button = {} } = failed;
  if (isPortIn(ended) && failed.variant === 'secondary') {
    return { icon: secondary.icon, title: secondary.title, description: secondary.subTitle, button };
  }
  if (ended.isDeviceDetailSubmitted) return { ...confirmation.deviceDetailsSubmit };
  if (ended.isMigrationAlreadyExist) {
    const { customerSupportCta: cta, ...card } = confirmation.migrationAlreadyExist ?? {};
    const text = getPluralValues(card.description, parseStringToArray(numbers).length);
    return {
      ...card,
      description: getDynamicValues(text, [escapeHtml(numbers)]),
      button: { label: cta?.text, link: cta?.link, isOutlined: cta?.style !== AemButtonType.Solid },
    };
  }
  if (ended.multiMsisdnErrorsDetails) {
    return {
      title: secondary.title,
      description: getDynamicValues(secondary.subTitle, [ended.multiMsisdnErrorsDetails]),
      button: { label: failed.migrationDashboardButtonLabel, link: button.link },
    };
  }
  return {
    title: failed.errorMessage,
    description: failed.errorBody,
    button: { label: failed.dashboardButtonLabel, link: failed.customerSupportLink },
  };
}
