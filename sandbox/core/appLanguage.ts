import { type Country, type Language, languageOf } from './customers';
import type { World } from './world';

const noted = (world: World) => world.part('app language', (): { language?: Language } => ({}));

/** The app asks for its configuration at each start and after each change of language, and names the language then. */
export function noteAppLanguage(world: World, language: Language) {
  noted(world).language = language;
}

/** The language to write to a customer in, where the request doesn't say. */
export const appLanguage = (world: World, country: Country): Language =>
  noted(world).language ?? languageOf[country];
