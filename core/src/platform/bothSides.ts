/**
 * Each facility has one type: what phones give, the browser gives too. The type check fails here when a file for
 * the browser falls behind.
 */
type Same<Phone, Browser extends Phone> = Browser;

export type BothSides = [
  Same<typeof import('./applePay'), typeof import('./applePay.web')>,
  Same<typeof import('./backgroundLocation'), typeof import('./backgroundLocation.web')>,
  Same<typeof import('./biometrics'), typeof import('./biometrics.web')>,
  Same<typeof import('./device'), typeof import('./device.web')>,
  Same<typeof import('./deviceKeys'), typeof import('./deviceKeys.web')>,
  Same<typeof import('./dialog'), typeof import('./dialog.web')>,
  Same<typeof import('./documents'), typeof import('./documents.web')>,
  Same<typeof import('./downloads'), typeof import('./downloads.web')>,
  Same<typeof import('./files'), typeof import('./files.web')>,
  Same<typeof import('./fontFaces'), typeof import('./fontFaces.web')>,
  Same<typeof import('./GestureRoot'), typeof import('./GestureRoot.web')>,
  Same<typeof import('./hardwareBack'), typeof import('./hardwareBack.web')>,
  Same<typeof import('./keptState'), typeof import('./keptState.web')>,
  Same<typeof import('./keyboard'), typeof import('./keyboard.web')>,
  Same<typeof import('./keychain'), typeof import('./keychain.web')>,
  Same<typeof import('./Layer'), typeof import('./Layer.web')>,
  Same<typeof import('./links'), typeof import('./links.web')>,
  Same<typeof import('./locale'), typeof import('./locale.web')>,
  Same<typeof import('./localNotifications'), typeof import('./localNotifications.web')>,
  Same<typeof import('./location'), typeof import('./location.web')>,
  Same<typeof import('./network'), typeof import('./network.web')>,
  Same<typeof import('./os'), typeof import('./os.web')>,
  Same<typeof import('./pageHistory'), typeof import('./pageHistory.web')>,
  Same<typeof import('./PdfPage'), typeof import('./PdfPage.web')>,
  Same<typeof import('./permissions'), typeof import('./permissions.web')>,
  Same<typeof import('./photos'), typeof import('./photos.web')>,
  Same<typeof import('./push'), typeof import('./push.web')>,
  Same<typeof import('./RefreshControl'), typeof import('./RefreshControl.web')>,
  Same<typeof import('./sandboxOrigin'), typeof import('./sandboxOrigin.web')>,
  Same<typeof import('./share'), typeof import('./share.web')>,
  Same<typeof import('./storeReview'), typeof import('./storeReview.web')>,
  Same<typeof import('./textLines'), typeof import('./textLines.web')>,
  Same<typeof import('./trackingPermission'), typeof import('./trackingPermission.web')>,
  Same<typeof import('./uncaughtErrors'), typeof import('./uncaughtErrors.web')>,
  Same<typeof import('./WebPage'), typeof import('./WebPage.web')>,
];
