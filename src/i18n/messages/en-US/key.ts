import { web } from '@/core/web';
import type source from '../nl-NL/key';

const texts: Record<keyof typeof source, string> = {
  // Status of the key: a title, and a text of at most two lines
  'app.key.status.checkingConditions.title': 'Just a moment',
  'app.key.status.checkingConditions.text': 'We’re checking that your key is ready.',
  'app.key.status.pendingTasks.title': 'Nearly there',
  'app.key.status.pendingTasks.text': 'Finish the list below and your key will work.',
  'app.key.status.noInternet.title': 'No internet',
  'app.key.status.noInternet.text': 'Go online to activate your key.',
  'app.key.status.tokenExpired.title': 'Log in again',
  'app.key.status.tokenExpired.text': 'to use your key.',
  'app.key.status.activationFailed.title': 'Key not active yet',
  'app.key.status.activationFailed.text': 'Activation didn’t work. Try the tips below.',
  'app.key.status.updateAvailable.text': 'The new version of the app may fix this.',
  'app.key.status.updateAvailable.ctaText': 'Download the new version',
  'app.key.status.keyPreparing.title': 'Getting your key ready',
  'app.key.status.keyPreparing.text': 'This only takes a moment.',
  'app.key.status.keyExpired.title': 'Your stay has ended',
  'app.key.status.keyExpired.text': 'Your key no longer works. See\u00a0you\u00a0next\u00a0time.',
  'app.key.status.beforeStay.title': 'Not long now',
  'app.key.status.beforeStay.text':
    'Your key works on arrival day, once your accommodation is ready.',
  'app.key.status.beforeStay.arrivalDay.text': 'You can use your key from {0}.',
  'app.key.status.keyActive.title': 'Your key works here',
  'app.key.status.success.title': 'There you go!',
  'app.key.status.success.SaltoNeo.text': 'Turn the lock to open or close it.',
  'app.key.status.success.SaltoOne.text': 'You can open the door now.',
  'app.key.status.success.SaltoWallReader.text': 'You can open the door now.',
  'app.key.status.failure.title': 'The door didn’t open',
  'app.key.status.failure.text': 'Hold your phone to the lock again.',
  'app.key.status.beforeStay.popup.title': 'Your accommodation is almost ready',
  'app.key.status.beforeStay.popup.text':
    'We’re getting everything ready for you. You’ll see it here in the app as soon as your key\u00a0works.',
  'app.key.error.contactReception': 'Contact reception and we’ll help you.',

  // What the phone still needs, and the doors that the key opens
  'app.key.condition.bluetoothPermission': 'Allow Bluetooth',
  'app.key.condition.bluetoothEnable': 'Turn on Bluetooth',
  'app.key.condition.locationPermission': 'Allow location access',
  'app.key.condition.locationEnable': 'Turn on location',
  'app.key.facilities.active': 'Active',

  // Popups and permissions
  'app.key.checkAccommodationTitle': 'Is everything all right?',
  'app.key.checkAccommodationText':
    'Have a good look around your accommodation. Is anything broken or damaged? Let reception know *right away* with ‘Report damage’ on the Home tab, and we’ll get it fixed.',
  'app.key.bluetooth': 'Bluetooth',
  'app.key.bluetoothRightsDescription':
    'Your phone talks to the lock over Bluetooth. Allow access to use your key.',
  'app.key.location': 'Location',
  'app.key.locationRightsDescription':
    'Your phone needs your location to find the lock. Allow access to use your key.',
  'app.key.giveRights': 'Allow access',
  'app.key.locationDisabled': 'Location seems to be turned off. Turn it on to continue.',
  'app.key.receptionContact': 'Contact reception',

  // Sharing the key
  'app.key.share.title': 'Share your key',
  'app.key.share.status.keyNotShared': 'Not shared yet',
  'app.key.share.status.keyShared': 'Shared',
  'app.key.share.status.keyActivated': 'Activated',
  'app.key.share.action.share': 'Share',
  'app.key.share.shareLinkNotActive.title': 'Your link isn’t active',
  'app.key.share.shareLinkNotActive.text':
    'Once you share a new link, your companions have 24 hours to activate it. Activated keys work until the end of the stay.',
  'app.key.share.shareLinkNotActive.activate': 'Share a new link',

  // The message that carries the link: from one guest to another
  'app.key.share.keyShareLink.title': 'Digital key',
  'app.key.share.keyShareLink.text':
    'Hi!\nHere’s your own digital key to the accommodation and the facilities. It’s just for you.',

  // Accepting a shared key
  'app.key.share.accept.title': 'Accept your key',
  'app.key.share.accept.xWantsToShare': 'wants to share the key with you',
  'app.key.share.accept.makeSureNamesMatch': 'Enter your name as the lead guest wrote it.',
  'app.key.share.accept.error.namesDoNotMatch':
    'The names don’t match. Enter your name as the lead guest wrote it in the travel party.',
  'app.key.share.accept.error.expired.title': 'This link has expired',
  'app.key.share.accept.error.expired.text': 'Ask the lead guest for a new one.',
  'app.key.share.accept.error.alreadyPresent.title': 'Accept your key',
  'app.key.share.accept.error.alreadyPresent.text':
    'This booking is already in your app. There’s nothing more to do.',
  'app.key.share.accept.error.incompatible.title': 'Your app isn’t up to date',
  'app.key.share.accept.error.incompatible.text':
    'This version can’t open the link. Update the app and try again.',
  'app.key.share.accept.error.error.title': 'We can’t get your key',
  'app.key.share.accept.error.error.text':
    'Key sharing is still in beta – thanks for trying it. You can pick up a key fob at reception\u00a0instead.',
  'app.forms.labels.firstName': 'First name',
  'app.forms.labels.middleNameShort': 'Middle',
  'app.forms.labels.lastName': 'Last name',

  // Shown wherever something fails without a reason of its own
  'app.forms.tablebooking.error.generic': 'Oops, that didn’t work. Please try again.',

  // What a guest can do with the key
  'app.key.key.title': 'Digital key',
  'app.key.keyUse': 'Use your key',
  'app.key.activeKeyActions.instructions.keyShare.title': 'Share your key',
  'app.key.activeKeyActions.instructions.keyShare.subtitle': 'So your companions can get in too',
  'app.key.activeKeyActions.reAuthenticate.title': 'Log in again',
  'app.key.activeKeyActions.reAuthenticate.subtitle': 'This often helps',
  'app.login.reLogin.title': 'Log in again',

  // Instructions, for the accommodation and for each facility
  'app.key.activeKeyActions.instructions.keyInstructions.title': 'How your key works',
  'app.key.activeKeyActions.instructions.keyInstructions.subtitle':
    'Instructions and common questions',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.title':
    'Open your accommodation',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step1.title':
    'Get your key ready',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step1.subtitle':
    'Tap the key in the app and turn on Bluetooth.',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step2.title':
    'Hold your phone to the lock',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step2.subtitle':
    'It buzzes when it finds the lock.',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.cylinder.title':
    'Turn the lock to open',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.cylinder.subtitle':
    'Remember to lock it when you leave.',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.doorFitting.title':
    'The door is open',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.doorFitting.subtitle':
    'It locks again by itself.',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReaderPin.title':
    'The door opens by itself',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReaderPin.subtitle':
    'Have fun!',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReaderPin.swimming.subtitle':
    'Enjoy your swim!',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReader.title':
    'The door opens by itself',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReader.subtitle':
    'Have fun!',
  'app.key.activeKeyActions.instructions.keyInstructions.facilities.title':
    'Your key at the facilities',
  'app.key.activeKeyActions.instructions.keyInstructions.facilities.text':
    'Your key opens the doors of the facilities. Tap the key in the app and hold your phone to the lock.',
  'app.key.activeKeyActions.instructions.keyInstructions.facilities.screen.title':
    'Use your key: {0}',
  'app.key.activeKeyActions.instructions.keyInstructions.facilities.pinCode.text':
    'Your own access code opens the doors of the facilities too.',
  'app.key.activeKeyActions.instructions.keyInstructions.keyIssues': 'Not working?',
  'app.key.instructionVideoLabel': 'Watch the video',
  'app.key.instructionVideoURL': `${web.tovema}/en/key-video`,

  // Common questions
  'app.key.activeKeyActions.instructions.keyInstructions.faq.title': 'Common questions',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.error':
    'We can’t load the questions right now',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.pinCode.title':
    'What is the access code for?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.pinCode.text':
    'It opens facilities with a keypad by the door. Handy when you go swimming and leave your phone behind.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.pinCode.ctaText': 'View access code',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.share.title': 'Can I share my key?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.share.text':
    'Yes, with everyone in your travel party. Send your companions a link and they can activate a key of their own.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.share.ctaText': 'Share your key',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.locking.title':
    'Does the door lock by itself?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.locking.cylinder.text':
    'No, you lock it yourself: with the knob from the inside, with your key from the outside.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.locking.doorFitting.text':
    'Yes, just pull the door shut and it’s locked.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.locking.wallReader.text':
    'Yes, just pull the door shut and it’s locked.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.battery.title':
    'My phone has run out of battery. What now?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.battery.text':
    'Charge it and your key will work again. Locked out? Reception will help you get in.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.doesNotWork.title':
    'My key isn’t working. What now?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.doesNotWork.text':
    'First check that Bluetooth is on and hold your phone to the lock again. If that doesn’t help, we have more tips.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.doesNotWork.ctaText':
    'See what you can do',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.internet.title': 'Do I need internet?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.internet.text':
    'Many parks have free Wi-Fi. You only need internet once, to activate your key. When the app shows it as active, it opens the door without internet.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.gate.title':
    'Does my key open the barrier too?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.gate.text':
    'Only at parks where you park by your accommodation. At other parks, ask at reception.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.gate.ctaText': 'View all park info',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.nightLock.doorFitting.title':
    'What does the black and green button on the inside of the door do?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.nightLock.doorFitting.text':
    'That’s the night lock. Press it and the door can’t be opened from outside.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.combibooking.withShareKey.title':
    'Do I need a key for each accommodation?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.combibooking.withShareKey.text':
    'No, one key opens every accommodation in your booking. You share it for each accommodation and each companion separately.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.combibooking.withoutShareKey.title':
    'Do I need a key for each accommodation?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.combibooking.withoutShareKey.text':
    'No, one key opens every accommodation in your booking. Do your companions need to get in too? Log in with your details on their phones.',

  // Help when the key does not work
  'app.key.activeKeyActions.instructions.keyIssues.title': 'My key isn’t working',
  'app.key.activeKeyActions.instructions.keyIssues.subtitle': 'What you can do',
  'app.key.activeKeyActions.instructions.keyIssues.intro.title': 'Let’s sort this out',
  'app.key.activeKeyActions.instructions.keyIssues.intro.text':
    'Try these options one by one. That usually gets your key working.',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.option': 'Option',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.appUpdate':
    'Install the latest version of the app',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.restartApp': 'Restart the app',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.reLogin': 'Log in again',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.otherDevice': 'Try another phone',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.noneWorked':
    'Still no luck? Call reception and we’ll help you out.',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.noneWorked.ctaText':
    'Call the park reception',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.appUpdate.ctaText': 'Update the app',
  'app.login.reLogin.ctaText': 'Log in again',

  // The access code of the facilities' doors
  'app.key.activeKeyActions.instructions.pinCode.title': 'Your access code',
  'app.key.pincode.validity': 'Your access code is valid\nfrom *{from}* to *{to}*',
  'app.key.activeKeyActions.instructions.pinCode.share.title': 'Share the code',
  'app.key.activeKeyActions.instructions.pinCode.share.subtitle': 'Send it to your companions',
};

export default texts;
