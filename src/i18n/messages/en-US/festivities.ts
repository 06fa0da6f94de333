import type source from '../nl-NL/festivities';

const texts: Record<keyof typeof source, string> = {
  // Easter egg hunt
  'app.festivities.easter': 'Easter egg hunt',
  'app.festivities.easter.one': 'Well spotted, your first egg!',
  'app.festivities.easter.two': 'Nice, that’s two!',
  'app.festivities.easter.three': 'Three already, you’re on a roll!',
  'app.festivities.easter.four': 'Four! You have eagle eyes',
  'app.festivities.easter.five': 'Five! Just one to go',
  'app.festivities.easter.six': 'Six! You found them all',
  'app.festivities.easter.gratulation.title': '*Happy Easter*\nfrom all of us',
  'app.festivities.easter.gratulation.text':
    'You found every egg. Want to hunt again? Close this page and shake your phone.',
  'app.festivities.easter.again': 'The Easter Bunny has hidden more eggs. Ready for another hunt?',
  'app.festivities.easter.again.confirm': 'Hunt again',

  // Wishing tree: banner and wish screen
  'app.festivities.christmas.wishingTree.title': 'Decorate the Christmas tree with *your wish*',
  'app.festivities.christmas.wishingTree.text':
    'What are you dreaming of this Christmas? Hang your wish on the wishing tree. Our team reads every one and makes a few come true.',
  'app.festivities.christmas.wishingTree.cta': 'Make a wish',
  'app.festivities.christmas.wishingTree.titlePending': '*Thank you*\nfor your Christmas wish',
  'app.festivities.christmas.wishingTree.ctaPending': 'View your wish',
  'app.festivities.christmas.wishingTree.titleResult': 'The wishing tree:\n*your Christmas wish*',
  'app.festivities.christmas.wishingTree.ctaResult': 'See if it comes true',

  // Wishing tree: wish form
  'app.festivities.christmas.wishingTree.makeAWish.title': 'Make a wish',
  'app.festivities.christmas.wishingTree.makeAWish.forWho': 'Who is your wish for?',
  'app.festivities.christmas.wishingTree.makeAWish.forWho.me': 'Me',
  'app.festivities.christmas.wishingTree.makeAWish.wishLabel': 'Your wish',
  'app.festivities.christmas.wishingTree.makeAWish.wishPlaceholder': 'This Christmas, I wish for…',
  'app.festivities.christmas.wishingTree.makeAWish.terms':
    'I have read the [campaign terms](app.urls.wishingTreeTerms).',
  'app.festivities.christmas.wishingTree.makeAWish.consentRecording':
    'If my wish comes true, you may take photos and videos of it.',
  'app.festivities.christmas.wishingTree.makeAWish.send': 'Send your wish',
  'app.festivities.christmas.wishingTree.makeAWish.refused':
    'Change something in your wish and try again.',

  // Wishing tree: after sending
  'app.festivities.christmas.wishingTree.confirmation.title': 'Thank you for your Christmas wish',
  'app.festivities.christmas.wishingTree.confirmation.text':
    '*If your wish comes true, you’ll hear from us.*\n\nFor every wish, we donate to a good cause. Will you join us?',
  'app.festivities.christmas.wishingTree.confirmation.cta': 'Donate',
  'app.festivities.christmas.wishingTree.confirmation.header': 'The wishing tree',
  'app.festivities.christmas.wishingTree.confirmation.resultTitle': 'Will your wish come true?',
  'app.festivities.christmas.wishingTree.confirmation.resultText':
    'If it does, you’ll get a message in the app. See how it works in the [campaign terms](app.urls.wishingTreeTerms).',
  'app.festivities.christmas.wishingTree.confirmation.donateTitle': 'Together for a good cause',
  'app.festivities.christmas.wishingTree.confirmation.donateText':
    'For every wish, we donate to a good cause. Will you join us? [Donate too]({0})',
  'app.festivities.christmas.wishingTree.confirmation.donateNowCTA': 'Donate',
  'app.festivities.christmas.wishingTree.confirmation.cardTitlePending':
    'My Christmas wish for {0}',
  'app.festivities.christmas.wishingTree.confirmation.cardTitleResult': 'Dear {0},',
  'app.festivities.christmas.wishingTree.result.notGrantedMessage':
    'Thank you for your lovely wish. We can only make a few come true, and sadly yours wasn’t one of them this time.\n\nWarm wishes from the {0} team',

  // Birthday: banner, sound popup and balloons
  'app.festivities.birthday.banner.title.pending': '*Hooray, {0}!* It’s your special day',
  'app.festivities.birthday.banner.title.tryAgain': 'Happy birthday, dear {0}!',
  'app.festivities.birthday.banner.subtitle.pending': 'There’s a surprise waiting for you',
  'app.festivities.birthday.banner.subtitle.tryAgain': 'Up for another round?',
  'app.festivities.birthday.banner.cta.pending': 'Open your present',
  'app.festivities.birthday.banner.cta.tryAgain': 'Celebrate again',
  'app.festivities.birthday.popup.title': 'Turn on your sound',
  'app.festivities.birthday.popup.text': 'This party is more fun with sound.',
  'app.festivities.birthday.popup.ctaText': 'Start the party',
  'app.festivities.birthday.ballooning.title': 'Pop all the balloons!',
  'app.festivities.birthday.ballooning.text': 'Let the party begin',

  // Birthday: celebration and microphone
  'app.festivities.birthday.congratulations.title': 'Happy birthday!',
  'app.festivities.birthday.congratulations.text':
    'It’s nearly time for cake, and Pimmo the owl is already dancing for you. How many candles will you blow out?',
  'app.festivities.birthday.congratulations.cta': 'Blow out the candles',
  'app.festivities.birthday.micPermission.title': 'Ready to party?',
  'app.festivities.birthday.micPermission.text':
    'Blow out the candles with your phone’s microphone.',
  'app.festivities.birthday.micPermission.cta': 'Turn on microphone',
  'app.festivities.birthday.micPermission.ctaAlt': 'Continue without microphone',
  'app.festivities.birthday.micPermissions.subtext':
    'You can turn the microphone off later in your settings.',

  // Birthday: cake
  'app.festivities.birthday.cake.title': 'Time for cake',
  'app.festivities.birthday.cake.explainer.title': 'One, two, three…',
  'app.festivities.birthday.cake.explainer.textLineOne': '*Blow into the microphone*',
  'app.festivities.birthday.cake.explainer.textLineOneAlt': '*Tap the cake*',
  'app.festivities.birthday.cake.explainer.textLineTwo': 'and out go the candles',
  'app.festivities.birthday.cake.success.title': 'The candles are out!',
  'app.festivities.birthday.cake.success.text':
    'Party mode is on. The whole team wishes you a wonderful birthday.',
  'app.festivities.birthday.cake.success.cta': 'Hang up the streamers',
};

export default texts;
