/**
 * Each facility has one type: what phones give, the browser gives too. The type check fails here when a file for
 * the browser falls behind.
 */
type Same<Phone, Browser extends Phone> = Browser;

/**
 * Pairs each phone module with its browser counterpart, purely as types, so none of these modules
 * is loaded for it. The check sits in the constraint of Same: the browser module's type must be
 * assignable to the phone module's. A browser file that lacks an export, or gives it an
 * incompatible type, therefore makes its line fail to compile, while additional exports pass.
 * Behaviour is not compared: a function that ignores one of its parameters or props still fits. A
 * pair is checked just because it is listed, so a new facility with two sides needs its own line
 * here, and a moved file needs its path changed.
 */
export type BothSides = [
  Same<typeof import('./vendors/applePay'), typeof import('./vendors/applePay.web')>,
  Same<typeof import('./device/backgroundLocation'), typeof import('./device/backgroundLocation.web')>,
  Same<typeof import('./device/biometrics'), typeof import('./device/biometrics.web')>,
  Same<typeof import('./device/device'), typeof import('./device/device.web')>,
  Same<typeof import('./storage/deviceKeys'), typeof import('./storage/deviceKeys.web')>,
  Same<typeof import('./screen/dialog'), typeof import('./screen/dialog.web')>,
  Same<typeof import('./files/documents'), typeof import('./files/documents.web')>,
  Same<typeof import('./files/downloads'), typeof import('./files/downloads.web')>,
  Same<typeof import('./files/files'), typeof import('./files/files.web')>,
  Same<typeof import('./screen/fontFaces'), typeof import('./screen/fontFaces.web')>,
  Same<typeof import('./screen/GestureRoot'), typeof import('./screen/GestureRoot.web')>,
  Same<typeof import('./screen/hardwareBack'), typeof import('./screen/hardwareBack.web')>,
  Same<typeof import('./storage/keptState'), typeof import('./storage/keptState.web')>,
  Same<typeof import('./screen/keyboard'), typeof import('./screen/keyboard.web')>,
  Same<typeof import('./storage/keychain'), typeof import('./storage/keychain.web')>,
  Same<typeof import('./screen/Layer'), typeof import('./screen/Layer.web')>,
  Same<typeof import('./links'), typeof import('./links.web')>,
  Same<typeof import('./device/locale'), typeof import('./device/locale.web')>,
  Same<typeof import('./device/localNotifications'), typeof import('./device/localNotifications.web')>,
  Same<typeof import('./device/location'), typeof import('./device/location.web')>,
  Same<typeof import('./device/network'), typeof import('./device/network.web')>,
  Same<typeof import('./device/os'), typeof import('./device/os.web')>,
  Same<typeof import('./pageHistory'), typeof import('./pageHistory.web')>,
  Same<typeof import('./files/PdfPage'), typeof import('./files/PdfPage.web')>,
  Same<typeof import('./device/permissions'), typeof import('./device/permissions.web')>,
  Same<typeof import('./files/photos'), typeof import('./files/photos.web')>,
  Same<typeof import('./device/push'), typeof import('./device/push.web')>,
  Same<typeof import('./screen/RefreshControl'), typeof import('./screen/RefreshControl.web')>,
  Same<typeof import('./sandboxOrigin'), typeof import('./sandboxOrigin.web')>,
  Same<typeof import('./device/share'), typeof import('./device/share.web')>,
  Same<typeof import('./device/storeReview'), typeof import('./device/storeReview.web')>,
  Same<typeof import('./screen/textLines'), typeof import('./screen/textLines.web')>,
  Same<typeof import('./device/trackingPermission'), typeof import('./device/trackingPermission.web')>,
  Same<typeof import('./uncaughtErrors'), typeof import('./uncaughtErrors.web')>,
  Same<typeof import('./screen/WebPage'), typeof import('./screen/WebPage.web')>,
];
