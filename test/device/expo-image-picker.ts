import { phone } from './_phone';

export const launchImageLibraryAsync = async () =>
  phone.user.picks
    ? {
        canceled: false,
        assets: phone.user.picks.map(({ uri, name }) => ({ uri, fileName: name, width: 3024, height: 4032 })),
      }
    : { canceled: true, assets: null };
