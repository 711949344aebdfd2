interface PermissionTexts {
  NSFaceIDUsageDescription: string;
  NSLocationWhenInUseUsageDescription: string;
  NSLocationAlwaysAndWhenInUseUsageDescription: string;
  NSPhotoLibraryUsageDescription: string;
  NSPhotoLibraryAddUsageDescription: string;
  NSCameraUsageDescription: string;
  NSMicrophoneUsageDescription: string;
  NSUserTrackingUsageDescription: string;
}

/** Why the app wants a permission: an iPhone says it when it asks its user, in their language. */
export const permissionTexts: Record<'en' | 'de' | 'nl' | 'fr' | 'da', PermissionTexts> = {
  en: {
    NSFaceIDUsageDescription: 'Log in with a look instead of your password.',
    NSLocationWhenInUseUsageDescription: 'See the rates of the country you are in.',
    NSLocationAlwaysAndWhenInUseUsageDescription:
      'We tell you the rates when you arrive in another country, even when the app is closed.',
    NSPhotoLibraryUsageDescription: 'Attach photos to your requests.',
    NSPhotoLibraryAddUsageDescription: 'Save pictures from our pages to your photos.',
    NSCameraUsageDescription: 'Take a photo and attach it to your request.',
    NSMicrophoneUsageDescription: 'Record videos with sound for your requests.',
    NSUserTrackingUsageDescription: 'See offers that suit you, here and in other apps.',
  },
  de: {
    NSFaceIDUsageDescription: 'Melden Sie sich mit einem Blick an statt mit Ihrem Passwort.',
    NSLocationWhenInUseUsageDescription: 'Sie sehen die Preise des Landes, in dem Sie gerade sind.',
    NSLocationAlwaysAndWhenInUseUsageDescription:
      'Wir nennen Ihnen die Preise, wenn Sie in einem anderen Land ankommen, auch bei geschlossener App.',
    NSPhotoLibraryUsageDescription: 'Fügen Sie Ihren Anfragen Fotos hinzu.',
    NSPhotoLibraryAddUsageDescription: 'Speichern Sie Bilder von unseren Seiten in Ihren Fotos.',
    NSCameraUsageDescription: 'Nehmen Sie ein Foto auf und fügen Sie es Ihrer Anfrage hinzu.',
    NSMicrophoneUsageDescription: 'Nehmen Sie Videos für Ihre Anfragen mit Ton auf.',
    NSUserTrackingUsageDescription: 'Sie sehen Angebote, die zu Ihnen passen, hier und in anderen Apps.',
  },
  nl: {
    NSFaceIDUsageDescription: 'Log in met één blik in plaats van je wachtwoord.',
    NSLocationWhenInUseUsageDescription: 'Je ziet de tarieven van het land waar je bent.',
    NSLocationAlwaysAndWhenInUseUsageDescription:
      'We laten je de tarieven weten zodra je in een ander land aankomt, ook als de app gesloten is.',
    NSPhotoLibraryUsageDescription: 'Voeg foto’s toe aan je aanvragen.',
    NSPhotoLibraryAddUsageDescription: 'Bewaar afbeeldingen van onze pagina’s bij je foto’s.',
    NSCameraUsageDescription: 'Maak een foto en voeg die toe aan je aanvraag.',
    NSMicrophoneUsageDescription: 'Neem video’s met geluid op voor je aanvragen.',
    NSUserTrackingUsageDescription: 'Je ziet aanbiedingen die bij je passen, hier en in andere apps.',
  },
  fr: {
    NSFaceIDUsageDescription: 'Connectez-vous d’un regard, sans mot de passe.',
    NSLocationWhenInUseUsageDescription: 'Consultez les tarifs du pays où vous êtes.',
    NSLocationAlwaysAndWhenInUseUsageDescription:
      'Nous vous indiquons les tarifs à votre arrivée dans un autre pays, même si l’application est fermée.',
    NSPhotoLibraryUsageDescription: 'Joignez des photos à vos demandes.',
    NSPhotoLibraryAddUsageDescription: 'Enregistrez des images de nos pages dans vos photos.',
    NSCameraUsageDescription: 'Prenez une photo et joignez-la à votre demande.',
    NSMicrophoneUsageDescription: 'Enregistrez des vidéos avec le son pour vos demandes.',
    NSUserTrackingUsageDescription:
      'Recevez des offres qui vous correspondent, ici et dans d’autres applications.',
  },
  da: {
    NSFaceIDUsageDescription: 'Log ind med et blik i stedet for din adgangskode.',
    NSLocationWhenInUseUsageDescription: 'Se priserne i det land, du er i.',
    NSLocationAlwaysAndWhenInUseUsageDescription:
      'Vi fortæller dig priserne, når du ankommer til et andet land, også når appen er lukket.',
    NSPhotoLibraryUsageDescription: 'Vedhæft billeder til dine henvendelser.',
    NSPhotoLibraryAddUsageDescription: 'Gem billeder fra vores sider blandt dine fotos.',
    NSCameraUsageDescription: 'Tag et billede, og vedhæft det til din henvendelse.',
    NSMicrophoneUsageDescription: 'Optag video med lyd til dine henvendelser.',
    NSUserTrackingUsageDescription: 'Se tilbud, der passer til dig, her og i andre apps.',
  },
};
