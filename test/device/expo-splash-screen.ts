export const preventAutoHideAsync = async () => true;
export const hideAsync = async () => undefined;
