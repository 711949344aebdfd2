/** The app's enumerations under one roof: other code may know these names. The app's own imports the single files. */
export * from '@/common/enums/analytics';
export * from '@/common/enums/content';
export * from '@/common/enums/display';
export * from '@/common/enums/errors';
export * from '@/common/enums/journeys';
export * from '@/common/enums/payments';
export * from '@/common/enums/plans';
export * from '@/common/enums/rewards';
export * from '@/common/enums/sims';
export * from '@/common/enums/users';
