import type source from '../nl-NL/festivities';

const texts: Record<keyof typeof source, string> = {
  // Easter egg hunt
  'app.festivities.easter': 'Påskeæggejagt',
  'app.festivities.easter.one': 'Der var det første æg!',
  'app.festivities.easter.two': 'Godt set, det var nummer to!',
  'app.festivities.easter.three': 'Allerede tre, sådan!',
  'app.festivities.easter.four': 'Fire! Du har falkeblik',
  'app.festivities.easter.five': 'Fem! Kun ét tilbage',
  'app.festivities.easter.six': 'Seks! Du fandt dem alle',
  'app.festivities.easter.gratulation.title': 'God påske!',
  'app.festivities.easter.gratulation.text':
    'Du fandt alle æggene. Vil du lede igen? Luk siden, og ryst telefonen.',
  'app.festivities.easter.again': 'Påskeharen har gemt nye æg. Er du med på en ny jagt?',
  'app.festivities.easter.again.confirm': 'Find æg',

  // Wishing tree: banner and wish screen
  'app.festivities.christmas.wishingTree.title': 'Pynt juletræet\nmed *dit ønske*',
  'app.festivities.christmas.wishingTree.text':
    'Hvad drømmer du om til jul? Hæng dit ønske på ønsketræet. Vores team læser dem alle og opfylder nogle af dem.',
  'app.festivities.christmas.wishingTree.cta': 'Skriv dit ønske',
  'app.festivities.christmas.wishingTree.titlePending': '*Tak*\nfor dit juleønske',
  'app.festivities.christmas.wishingTree.ctaPending': 'Se dit ønske',
  'app.festivities.christmas.wishingTree.titleResult': 'Ønsketræet:\n*dit juleønske*',
  'app.festivities.christmas.wishingTree.ctaResult': 'Se, om det går i opfyldelse',

  // Wishing tree: wish form
  'app.festivities.christmas.wishingTree.makeAWish.title': 'Skriv dit ønske',
  'app.festivities.christmas.wishingTree.makeAWish.forWho': 'Hvem er dit ønske til?',
  'app.festivities.christmas.wishingTree.makeAWish.forWho.me': 'Mig selv',
  'app.festivities.christmas.wishingTree.makeAWish.wishLabel': 'Dit ønske',
  'app.festivities.christmas.wishingTree.makeAWish.wishPlaceholder': 'Til jul ønsker jeg mig …',
  'app.festivities.christmas.wishingTree.makeAWish.terms':
    'Jeg har læst [vilkårene for ønsketræet](app.urls.wishingTreeTerms).',
  'app.festivities.christmas.wishingTree.makeAWish.consentRecording':
    'Hvis mit ønske går i opfyldelse, må I gerne tage billeder og filme.',
  'app.festivities.christmas.wishingTree.makeAWish.send': 'Send dit ønske',
  'app.festivities.christmas.wishingTree.makeAWish.refused': 'Ret noget i dit ønske, og prøv igen.',

  // Wishing tree: after sending
  'app.festivities.christmas.wishingTree.confirmation.title': 'Tak for dit juleønske',
  'app.festivities.christmas.wishingTree.confirmation.text':
    '*Går dit ønske i opfyldelse, hører du fra os.*\n\nFor hvert ønske giver vi et bidrag til et godt formål. Vil du være med?',
  'app.festivities.christmas.wishingTree.confirmation.cta': 'Giv et bidrag',
  'app.festivities.christmas.wishingTree.confirmation.header': 'Ønsketræet',
  'app.festivities.christmas.wishingTree.confirmation.resultTitle': 'Går dit ønske i opfyldelse?',
  'app.festivities.christmas.wishingTree.confirmation.resultText':
    'Så får du besked i appen. Læs mere i [vilkårene for ønsketræet](app.urls.wishingTreeTerms).',
  'app.festivities.christmas.wishingTree.confirmation.donateTitle': 'Sammen om et godt formål',
  'app.festivities.christmas.wishingTree.confirmation.donateText':
    'For hvert ønske giver vi et bidrag til et godt formål. Vil du være med? [Giv et bidrag]({0})',
  'app.festivities.christmas.wishingTree.confirmation.donateNowCTA': 'Giv et bidrag',
  'app.festivities.christmas.wishingTree.confirmation.cardTitlePending': 'Mit juleønske til {0}',
  'app.festivities.christmas.wishingTree.confirmation.cardTitleResult': 'Kære {0}',
  'app.festivities.christmas.wishingTree.result.notGrantedMessage':
    'Tak for dit fine ønske. Vi kan kun opfylde nogle få, og denne gang var dit desværre ikke imellem.\n\nVarme hilsner fra teamet på {0}',

  // Birthday: banner, sound popup and balloons
  'app.festivities.birthday.banner.title.pending': '*Hurra, {0}!*\nDet er din store dag',
  'app.festivities.birthday.banner.title.tryAgain': 'Hurra, hurra, hurra for {0}!',
  'app.festivities.birthday.banner.subtitle.pending': 'Der venter en overraskelse',
  'app.festivities.birthday.banner.subtitle.tryAgain': 'Er du klar til mere fest?',
  'app.festivities.birthday.banner.cta.pending': 'Pak gaven op',
  'app.festivities.birthday.banner.cta.tryAgain': 'Fest en gang til',
  'app.festivities.birthday.popup.title': 'Slå lyden til',
  'app.festivities.birthday.popup.text': 'Festen er sjovest med lyd.',
  'app.festivities.birthday.popup.ctaText': 'Start festen',
  'app.festivities.birthday.ballooning.title': 'Prik hul på alle ballonerne!',
  'app.festivities.birthday.ballooning.text': 'Nu begynder festen',

  // Birthday: celebration and microphone
  'app.festivities.birthday.congratulations.title': 'Tillykke med fødselsdagen!',
  'app.festivities.birthday.congratulations.text':
    'Det er snart tid til kage, og uglen Pimmo danser allerede for dig. Hvor mange lys skal du puste ud?',
  'app.festivities.birthday.congratulations.cta': 'Pust lysene ud',
  'app.festivities.birthday.micPermission.title': 'Er du klar til fest?',
  'app.festivities.birthday.micPermission.text':
    'Du skal bruge telefonens mikrofon for at puste lysene ud.',
  'app.festivities.birthday.micPermission.cta': 'Slå mikrofonen til',
  'app.festivities.birthday.micPermission.ctaAlt': 'Fortsæt uden mikrofon',
  'app.festivities.birthday.micPermissions.subtext':
    'Du kan slå mikrofonen fra igen i indstillingerne.',

  // Birthday: cake
  'app.festivities.birthday.cake.title': 'Tid til kage',
  'app.festivities.birthday.cake.explainer.title': 'En, to, tre …',
  'app.festivities.birthday.cake.explainer.textLineOne': '*Pust i mikrofonen*,',
  'app.festivities.birthday.cake.explainer.textLineOneAlt': '*Tryk på kagen*,',
  'app.festivities.birthday.cake.explainer.textLineTwo': 'så går lysene ud',
  'app.festivities.birthday.cake.success.title': 'Lysene er pustet ud!',
  'app.festivities.birthday.cake.success.text':
    'Nu er der fest i appen. Hele teamet ønsker dig en dejlig fødselsdag.',
  'app.festivities.birthday.cake.success.cta': 'Hæng guirlanderne op',
};

export default texts;
