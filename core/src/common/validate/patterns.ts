/** The forms that typed values must have. Screens use some of them directly. */

const accents = 'ÀàÂâÆæÄäÇçÈèÉéÊêËëÎîÏïÖöÔôŒœÙùÛûÜü€?ÿŸß';
const danish = 'ØøÅå';

export const emailRegex = /^(?=.{1,100}$)[A-Za-z0-9._%+-]+?@(?!-)[A-Za-z0-9-]+(\.(?!-)[A-Za-z0-9-]{2,16})+$/i;

/* Mobile numbers. The Danish and the general one are what is accepted; the other four are what is refused. */
export const regexExpMobile = /^(?!049)(015|0049|49|45)[0-9]{9,17}$/i;
export const regexExpMobileDK = /^(?!0)(45|)[0-9]{8}$/i;
export const regexExpMobileNL = /^(?!0)(31|)[0-9]{10}$/i;
export const regexExpMobileDE = /^(?!0)(49|)[0-9]{12}$/i;
export const regexExpMobileFR = /^(?!0)(33|)[0-9]{10}$/i;
export const regexExpMobileGB = /^(?!0)(44|)[0-9]{11}$/i;
export const temporaryNumberRegex = /^07[0-9]{9}$/i;

export const digitsOnlyRegex = /^\d+$/;
export const numberRegex = /^[0-9]+$/;
export const alphaNumericRegex = /^[a-zA-Z0-9]+$/;
/** The backspace is part of it: some keyboards type one. */
export const regExpOTP = /^[0-9\b]+$/;
export const passwordRegex = /^(?=(.*[a-z]))(?=(.*[A-Z]))(?=(.*[0-9]))(?=(.*[!@#$%^&*()\-__+.]){1,}).{8,}$/;
export const regexDocumentNo = /^[a-zA-Z0-9]{1,15}$/;

export const nameRegex = new RegExp(`^[A-Za-z0-9${accents}${danish}\\-, _.\\s']{0,50}$`);
export const nameValidationRegex = new RegExp(`^[A-Za-z${accents}${danish}\\-, _.\\s']{0,50}$`);
export const companyNameRegex = new RegExp(`^[a-zA-Z0-9${accents}\\-_+\\\\'.!@#$%^&*()\\s]+$`, 'i');
export const streetNameRegex = new RegExp(`^[A-Za-z0-9${accents}\\-,_\\\\.\\s']{0,255}$`);
export const streetNameRegexDK = new RegExp(`^[A-Za-z0-9${accents}${danish}\\-,_\\\\.\\s']{0,255}$`);
export const streetNameRegexGB = /^[0-9A-Za-z\s,'-.()&/]*$/;

/** What a nickname may not hold: replace its matches. */
export const nickNameRegex = /[^a-zA-Z0-9]/g;
