const texts = {
  // Easter egg hunt
  'app.festivities.easter': 'Paaseieren zoeken',
  'app.festivities.easter.one': 'Hebbes, je eerste ei!',
  'app.festivities.easter.two': 'Goed gezien, dat is twee!',
  'app.festivities.easter.three': 'Al drie, je bent op dreef!',
  'app.festivities.easter.four': 'Vier! Wat een speurneus',
  'app.festivities.easter.five': 'Vijf! Nog eentje te gaan',
  'app.festivities.easter.six': 'Zes! Je hebt ze allemaal',
  'app.festivities.easter.gratulation.title': '*Vrolijk Pasen*\nvan ons allemaal',
  'app.festivities.easter.gratulation.text':
    'Je hebt alle eieren gevonden.\n\nNog een keer zoeken? Sluit dit scherm en schud je telefoon.',
  'app.festivities.easter.again': 'De paashaas heeft nieuwe eieren verstopt. Zoek je weer mee?',
  'app.festivities.easter.again.confirm': 'Eieren zoeken',

  // Wishing tree: banner and wish screen
  'app.festivities.christmas.wishingTree.title': 'Versier de kerstboom\nmet *jouw wens*',
  'app.festivities.christmas.wishingTree.text':
    'Waar droom je van deze kerst? Hang je wens in de wensboom. Ons team leest ze allemaal en laat er een paar uitkomen.',
  'app.festivities.christmas.wishingTree.cta': 'Doe een wens',
  'app.festivities.christmas.wishingTree.titlePending': '*Bedankt*\nvoor je kerstwens',
  'app.festivities.christmas.wishingTree.ctaPending': 'Bekijk je wens',
  'app.festivities.christmas.wishingTree.titleResult': 'De wensboom:\n*jouw kerstwens*',
  'app.festivities.christmas.wishingTree.ctaResult': 'Kijk of je wens uitkomt',

  // Wishing tree: wish form
  'app.festivities.christmas.wishingTree.makeAWish.title': 'Doe een wens',
  'app.festivities.christmas.wishingTree.makeAWish.forWho': 'Voor wie is je wens?',
  'app.festivities.christmas.wishingTree.makeAWish.forWho.me': 'Mijzelf',
  'app.festivities.christmas.wishingTree.makeAWish.wishLabel': 'Je wens',
  'app.festivities.christmas.wishingTree.makeAWish.wishPlaceholder': 'Deze kerst wens ik…',
  'app.festivities.christmas.wishingTree.makeAWish.terms':
    'Ik heb de [actievoorwaarden](app.urls.wishingTreeTerms) gelezen.',
  'app.festivities.christmas.wishingTree.makeAWish.consentRecording':
    'Komt mijn wens uit? Dan mogen jullie daar foto’s en video’s van maken.',
  'app.festivities.christmas.wishingTree.makeAWish.send': 'Verstuur je wens',
  'app.festivities.christmas.wishingTree.makeAWish.refused':
    'Verander iets aan je wens en probeer het opnieuw.',

  // Wishing tree: after sending
  'app.festivities.christmas.wishingTree.confirmation.title': '*Bedankt* voor je kerstwens',
  'app.festivities.christmas.wishingTree.confirmation.text':
    '*Komt je wens uit? Dan hoor je van ons.*\n\nVoor elke wens geven we geld aan een goed doel. Doe je mee?',
  'app.festivities.christmas.wishingTree.confirmation.cta': 'Doneren',
  'app.festivities.christmas.wishingTree.confirmation.header': 'De wensboom',
  'app.festivities.christmas.wishingTree.confirmation.resultTitle': 'Komt je wens uit?',
  'app.festivities.christmas.wishingTree.confirmation.resultText':
    'Dan krijg je bericht in de app. Hoe het werkt, lees je in de [actievoorwaarden](app.urls.wishingTreeTerms).',
  'app.festivities.christmas.wishingTree.confirmation.donateTitle': 'Samen voor een goed doel',
  'app.festivities.christmas.wishingTree.confirmation.donateText':
    'Voor elke wens geven we geld aan een goed doel. Doe je mee? [Doneer ook]({0})',
  'app.festivities.christmas.wishingTree.confirmation.donateNowCTA': 'Doneren',
  'app.festivities.christmas.wishingTree.confirmation.cardTitlePending': 'Mijn kerstwens voor {0}',
  'app.festivities.christmas.wishingTree.confirmation.cardTitleResult': 'Beste {0},',
  'app.festivities.christmas.wishingTree.result.notGrantedMessage':
    'Bedankt voor je mooie wens. We kunnen er maar een paar laten uitkomen, en de jouwe was daar deze keer helaas niet bij.\n\nWarme groet, team {0}',

  // Birthday: banner, sound popup and balloons
  'app.festivities.birthday.banner.title.pending': '*Hoera, {0}!*\nVandaag is jouw dag',
  'app.festivities.birthday.banner.title.tryAgain': '*Lang zal {0} leven!*',
  'app.festivities.birthday.banner.subtitle.pending': 'Er ligt een verrassing voor je klaar',
  'app.festivities.birthday.banner.subtitle.tryAgain': 'Zin in nog een rondje feest?',
  'app.festivities.birthday.banner.cta.pending': 'Pak je cadeau uit',
  'app.festivities.birthday.banner.cta.tryAgain': 'Vier het nog een keer',
  'app.festivities.birthday.popup.title': 'Zet je geluid aan',
  'app.festivities.birthday.popup.text': 'Met geluid is dit feest het leukst.',
  'app.festivities.birthday.popup.ctaText': 'Start het feest',
  'app.festivities.birthday.ballooning.title': 'Laat alle ballonnen knallen!',
  'app.festivities.birthday.ballooning.text': 'Het feest begint',

  // Birthday: celebration and microphone
  'app.festivities.birthday.congratulations.title': 'Gefeliciteerd!',
  'app.festivities.birthday.congratulations.text':
    'Het is bijna tijd voor taart en uil Pimmo danst alvast voor je. Hoeveel kaarsjes blaas je uit?',
  'app.festivities.birthday.congratulations.cta': 'Blaas de kaarsjes uit',
  'app.festivities.birthday.micPermission.title': 'Klaar voor het feest?',
  'app.festivities.birthday.micPermission.text':
    'Om de kaarsjes uit te blazen heb je de microfoon van je telefoon nodig.',
  'app.festivities.birthday.micPermission.cta': 'Microfoon aanzetten',
  'app.festivities.birthday.micPermission.ctaAlt': 'Verder zonder microfoon',
  'app.festivities.birthday.micPermissions.subtext':
    'Je kunt de microfoon later weer uitzetten in de instellingen.',

  // Birthday: cake
  'app.festivities.birthday.cake.title': 'Tijd voor taart',
  'app.festivities.birthday.cake.explainer.title': 'Een, twee, drie…',
  'app.festivities.birthday.cake.explainer.textLineOne': '*Blaas in de microfoon*',
  'app.festivities.birthday.cake.explainer.textLineOneAlt': '*Tik op de taart*',
  'app.festivities.birthday.cake.explainer.textLineTwo': 'en de kaarsjes gaan uit',
  'app.festivities.birthday.cake.success.title': 'De kaarsjes zijn uit!',
  'app.festivities.birthday.cake.success.text':
    'De feeststand staat aan. Het hele team wenst je een heel fijne verjaardag.',
  'app.festivities.birthday.cake.success.cta': 'Hang de slingers op',
};

export default texts;
