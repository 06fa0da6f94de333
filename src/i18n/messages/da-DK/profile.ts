import { web } from '@/core/web';
import type source from '../nl-NL/profile';

const texts: Record<keyof typeof source, string> = {
  // Profile tab
  'app.profile.settingsAndPreferences': 'Indstillinger',
  'app.profile.language': 'Sprog',
  'app.profile.locationServices': 'Placering',
  'app.profile.mapType': 'Kort',
  'app.profile.mapType.legacy': 'Standard',
  'app.profile.mapType.interactive': 'Interaktivt',
  'app.profile.helpAndContact': 'Hjælp og kontakt',
  'app.profile.privacyNotice': 'Privatlivspolitik',
  'app.profile.updateAvailable': 'Ny version klar',

  // Account screen
  'app.profile.account.personalData': 'Personlige oplysninger',
  'app.profile.account.personalData.salutation': 'Køn',
  'app.profile.account.personalData.name': 'Navn',
  'app.profile.account.personalData.email': 'E-mailadresse',
  'app.profile.account.personalData.change': 'Ret oplysninger',
  'app.profile.account.loginData': 'Loginoplysninger',
  'app.profile.account.loginData.password': 'Adgangskode',
  'app.profile.account.loginData.change': 'Skift adgangskode',

  // Location: may the app use it?
  'app.profile.locationServices.overlay.titles.canWeUseLocation.never':
    'Må appen bruge din placering?',
  'app.profile.locationServices.overlay.titles.canWeUseLocation.whenInUse':
    'Appen bruger kun din placering, når den er åben',
  'app.profile.locationServices.overlay.titles.canWeUseLocation.always':
    'Appen må altid bruge din placering',

  // What that does for the map and for checking in: not settled yet, allowed, refused
  'app.profile.locationServices.overlay.usage.map.neutral': 'Så kan du se på kortet, hvor du er',
  'app.profile.locationServices.overlay.usage.map.positive': 'Du kan se på kortet, hvor du er',
  'app.profile.locationServices.overlay.usage.map.negative': 'Du kan ikke se på kortet, hvor du er',
  'app.profile.locationServices.overlay.usage.checkIn.neutral':
    'Så hjælper vi dig med at tjekke ind, når du ankommer',
  'app.profile.locationServices.overlay.usage.checkIn.positive':
    'Vi hjælper dig med at tjekke ind, når du ankommer',
  'app.profile.locationServices.overlay.usage.checkIn.negative':
    'Vi kan ikke hjælpe dig med at tjekke ind, når du ankommer',
  'app.profile.locationServices.overlay.usage.checkIn.benefit':
    'Vælg »Altid«, så hjælper vi dig også med at tjekke ind.',
  'app.profile.locationServices.overlay.usage.none':
    'Appen har ikke brug for din placering lige nu. Du kan give adgang allerede nu, så er det klaret.',
  'app.profile.locationServices.overlay.cta.set': 'Giv adgang',
  'app.profile.locationServices.overlay.cta.change': 'Ændr adgang',

  // Location is off for the whole phone
  'app.profile.locationServices.overlay.locationDisabled': 'Placering er slået fra',
  'app.profile.locationServices.overlay.locationDisabledText': 'Slå den først til på din telefon.',
  'app.profile.locationServices.overlay.locationDisabledCTAIOS': 'Åbn indstillinger',
  'app.profile.locationServices.overlay.locationDisabledCTAAndroid': 'Slå til',

  // How to give access, with the names that the phone's settings use
  'app.profile.locationServices.bottomsheet.title': 'Adgang til din placering',
  'app.profile.locationServices.bottomsheet.how': 'Sådan giver du adgang',
  'app.profile.locationServices.bottomsheet.step1': 'Åbn appens *tilladelser*',
  'app.profile.locationServices.bottomsheet.step2': 'Vælg *Lokation* eller *Lokalitet*',
  'app.profile.locationServices.bottomsheet.step3.always': 'Vælg *Altid*',
  'app.profile.locationServices.bottomsheet.step3.whenInUse': 'Vælg *Når appen bruges*',
  'app.profile.locationServices.bottomsheet.toSettings': 'Åbn indstillinger',

  // Light or dark
  'app.appearance.title': 'Udseende',
  'app.appearance.light': 'Lyst',
  'app.appearance.dark': 'Mørkt',
  'app.appearance.dark.christmas': 'Stjerneklar nat',
  'app.appearance.auto': 'Automatisk',
  'app.appearance.festivities.title': 'Festlig pynt',
  'app.appearance.festivities.text': 'Appen fester med',

  // Feedback
  'app.feedback.title1': 'Giv feedback',
  'app.feedback.perhapsDone':
    'Vi fik ikke noget svar. Send endelig din feedback igen: Det gør ikke noget, at vi får den to gange.',
  'app.feedback.confirmation.title': '*Tak* for din feedback',
  'app.feedback.confirmation.text': 'Det hjælper os med at gøre appen endnu bedre.',

  // Why the reception asks for proof of identity
  'app.messages.identification.readMore.text':
    'Ferieparker skal ifølge loven føre register over overnattende gæster. Derfor beder vi om legitimation, når du ankommer. Vi noterer kun, hvilken slags dokument det er. Læs mere i [Tovemas privatlivspolitik](app.settings.privacyUrl).',

  // Web addresses
  'app.settings.privacyUrl': `${web.tovema}/da/privacy`,
  'app.settings.termsUrl': `${web.tovema}/da/terms`,
};

export default texts;
