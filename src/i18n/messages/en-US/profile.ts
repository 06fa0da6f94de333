import { web } from '@/core/web';
import type source from '../nl-NL/profile';

const texts: Record<keyof typeof source, string> = {
  // Profile tab
  'app.profile.settingsAndPreferences': 'Settings',
  'app.profile.language': 'Language',
  'app.profile.locationServices': 'Location',
  'app.profile.mapType': 'Map',
  'app.profile.mapType.legacy': 'Standard',
  'app.profile.mapType.interactive': 'Interactive',
  'app.profile.helpAndContact': 'Help and contact',
  'app.profile.privacyNotice': 'Privacy statement',
  'app.profile.updateAvailable': 'New version available',

  // Account screen
  'app.profile.account.personalData': 'Personal details',
  'app.profile.account.personalData.salutation': 'Gender',
  'app.profile.account.personalData.name': 'Name',
  'app.profile.account.personalData.email': 'Email address',
  'app.profile.account.personalData.change': 'Change details',
  'app.profile.account.loginData': 'Login details',
  'app.profile.account.loginData.password': 'Password',
  'app.profile.account.loginData.change': 'Change password',

  // Location: may the app use it?
  'app.profile.locationServices.overlay.titles.canWeUseLocation.never':
    'Can the app use your location?',
  'app.profile.locationServices.overlay.titles.canWeUseLocation.whenInUse':
    'The app only uses your location while it’s open',
  'app.profile.locationServices.overlay.titles.canWeUseLocation.always':
    'The app can always use your location',

  // What that does for the map and for checking in: not settled yet, allowed, refused
  'app.profile.locationServices.overlay.usage.map.neutral': 'You’ll see where you are on the map',
  'app.profile.locationServices.overlay.usage.map.positive': 'You can see where you are on the map',
  'app.profile.locationServices.overlay.usage.map.negative':
    'You can’t see where you are on the map',
  'app.profile.locationServices.overlay.usage.checkIn.neutral':
    'We’ll help you check in when you arrive',
  'app.profile.locationServices.overlay.usage.checkIn.positive':
    'We can help you check in when you arrive',
  'app.profile.locationServices.overlay.usage.checkIn.negative':
    'We can’t help you check in when you arrive',
  'app.profile.locationServices.overlay.usage.checkIn.benefit':
    'Choose ‘Always’ and we’ll help you check in too.',
  'app.profile.locationServices.overlay.usage.none':
    'The app doesn’t need your location yet, but you can allow access ahead of time.',
  'app.profile.locationServices.overlay.cta.set': 'Allow access',
  'app.profile.locationServices.overlay.cta.change': 'Change access',

  // Location is off for the whole phone
  'app.profile.locationServices.overlay.locationDisabled': 'Location is turned off',
  'app.profile.locationServices.overlay.locationDisabledText': 'Turn it on to continue.',
  'app.profile.locationServices.overlay.locationDisabledCTAIOS': 'Open settings',
  'app.profile.locationServices.overlay.locationDisabledCTAAndroid': 'Turn on',

  // How to give access, with the names that the phone's settings use
  'app.profile.locationServices.bottomsheet.title': 'Access to your location',
  'app.profile.locationServices.bottomsheet.how': 'How to allow access',
  'app.profile.locationServices.bottomsheet.step1': 'Open the app’s *permissions*',
  'app.profile.locationServices.bottomsheet.step2': 'Choose *Location*',
  'app.profile.locationServices.bottomsheet.step3.always': 'Choose *Always*',
  'app.profile.locationServices.bottomsheet.step3.whenInUse': 'Choose *While using the app*',
  'app.profile.locationServices.bottomsheet.toSettings': 'Open settings',

  // Light or dark
  'app.appearance.title': 'Appearance',
  'app.appearance.light': 'Light',
  'app.appearance.dark': 'Dark',
  'app.appearance.dark.christmas': 'Starry night',
  'app.appearance.auto': 'Automatic',
  'app.appearance.festivities.title': 'Festive decorations',
  'app.appearance.festivities.text': 'The app joins the party',

  // Feedback
  'app.feedback.title1': 'Give feedback',
  'app.feedback.perhapsDone':
    'We didn’t get an answer. Feel free to send your feedback again: we don’t mind getting it twice.',
  'app.feedback.confirmation.title': 'Thank you for\u00a0your\u00a0feedback',
  'app.feedback.confirmation.text': 'It helps us make the app a little better every time.',

  // Why the reception asks for proof of identity
  'app.messages.identification.readMore.text':
    'By law, holiday parks have to keep a register of overnight guests. That’s why we ask for proof of identity when you arrive. We only note what kind of document it is. Read more in [Tovema’s privacy statement](app.settings.privacyUrl).',

  // Web addresses
  'app.settings.privacyUrl': `${web.tovema}/en/privacy`,
  'app.settings.termsUrl': `${web.tovema}/en/terms`,
};

export default texts;
