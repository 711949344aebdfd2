/** Everything that reads content pages and the texts in them. */
export * from './contentTexts';
export * from './pageReaders';
export { shouldReloadContent } from './reload';
