/** Firebase's kit for iPhones. Android's comes with `expo-notifications`. */
export const firebase = {
  /**
   * Where Firebase reaches the iPhone to which Apple gave this token. The back end sends through Firebase, so no
   * message comes while this is empty, as it is without the kit.
   */
  tokenFor: async (_appleToken: string): Promise<string> => '',
};
