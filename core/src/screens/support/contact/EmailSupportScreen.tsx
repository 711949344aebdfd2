import { SupportPage } from './SupportPage';

export const EmailSupportScreen = () => <SupportPage title="Email" heading="Submit Your Request" />;
