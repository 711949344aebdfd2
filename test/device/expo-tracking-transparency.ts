export const isAvailable = () => false;
export const requestTrackingPermissionsAsync = async () => ({ status: 'granted', canAskAgain: false });
