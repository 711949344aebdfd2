import { phone } from './_phone';

export const getDocumentAsync = async () =>
  phone.user.picks ? { canceled: false, assets: phone.user.picks } : { canceled: true, assets: null };
