/** The app's enumerations under one roof. Code inside `common` imports the single files. */
export * from './enums/analytics';
export * from './enums/content';
export * from './enums/display';
export * from './enums/errors';
export * from './enums/journeys';
export * from './enums/payments';
export * from './enums/plans';
export * from './enums/rewards';
export * from './enums/sims';
export * from './enums/users';
