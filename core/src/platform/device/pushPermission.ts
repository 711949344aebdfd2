/** Whether the app may show messages. */
export enum AuthorizationStatus {
  /** Not asked yet. */
  NOT_DETERMINED = -1,
  DENIED = 0,
  AUTHORIZED = 1,
  /** Messages come without a sound until the user decides. */
  PROVISIONAL = 2,
  /** For a short while. */
  EPHEMERAL = 3,
}

/** Whether messages reach the user. */
export const areMessagesAllowed = (permission: AuthorizationStatus): boolean =>
  permission === AuthorizationStatus.AUTHORIZED || permission === AuthorizationStatus.PROVISIONAL;
