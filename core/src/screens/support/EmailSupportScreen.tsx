import { SupportPage } from './contact/SupportPage';

export const EmailSupportScreen = () => <SupportPage title="Email" heading="Submit Your Request" />;
