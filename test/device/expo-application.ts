const installed = new Date(2026, 0, 5, 9, 30);

export const nativeApplicationVersion = '1.0.0';
export const nativeBuildVersion = '1';
export const applicationId = 'example.tuvora.app';
export const getInstallationTimeAsync = async () => installed;
export const getIosIdForVendorAsync = async () => 'C2A5D1F0-6B1E-4C5A-9E57-0A1B2C3D4E5F';
