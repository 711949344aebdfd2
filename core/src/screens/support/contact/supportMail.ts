import { SUPPORT_EMAIL_ADDRESS } from '@/common/constants/support';
import type { PickedImage } from '@/common/files/attachments';
import { openExternal, toQuery } from '@/common/links/url';
import { canOpenLink } from '@/platform/links';
import { showDialog } from '@/platform/screen/dialog';

export interface SupportRequest {
  txtFirstName: string;
  txtLastName: string;
  txtEmailAddress: string;
  txtSubject: string;
  txtMessageBody: string;
  imagesObjectArray: PickedImage[];
}

const NO_MAIL_APP = 'Email not supported';

const mailLink = (subject: string, body: string) =>
  `mailto:${SUPPORT_EMAIL_ADDRESS}?${toQuery({ subject, body })}`;

/** Begins an empty mail to customer service. */
export async function writeToSupport(subject: string): Promise<void> {
  if (!(await canOpenLink(`mailto:${SUPPORT_EMAIL_ADDRESS}`))) showDialog(NO_MAIL_APP);
  else if (!(await openExternal(mailLink(subject, '')))) showDialog('Unable to compose email');
}

/** No service takes a request, so the mail app gets it, all but its photos. Answers whether that opened. */
export async function handOverRequest(request: SupportRequest): Promise<boolean> {
  const { txtFirstName, txtLastName, txtEmailAddress, txtSubject, txtMessageBody } = request;
  const name = `${txtFirstName} ${txtLastName}`.trim();
  const hasOpened = await openExternal(
    mailLink(txtSubject, [txtMessageBody, '', name, txtEmailAddress].join('\r\n')),
  );
  if (!hasOpened) showDialog(NO_MAIL_APP);
  return hasOpened;
}
