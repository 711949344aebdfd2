/* Those of `contentTypes` that the first pages need: the start doesn't load the others. */
export const GET_APP_NAVIGATION = 'tuvora/components/app/appnavigation';
export const GET_LOGIN_MODULE_CONTENT = 'tuvora/components/loginmodule';
