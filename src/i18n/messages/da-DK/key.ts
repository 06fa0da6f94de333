import { web } from '@/core/web';
import type source from '../nl-NL/key';

const texts: Record<keyof typeof source, string> = {
  // Status of the key: a title, and a text of at most two lines
  'app.key.status.checkingConditions.title': 'Et øjeblik',
  'app.key.status.checkingConditions.text': 'Vi tjekker, om din nøgle er klar.',
  'app.key.status.pendingTasks.title': 'Næsten i mål',
  'app.key.status.pendingTasks.text': 'Når du har klaret listen herunder, virker din nøgle.',
  'app.key.status.noInternet.title': 'Du er offline',
  'app.key.status.noInternet.text': 'Gå online for at aktivere din nøgle.',
  'app.key.status.tokenExpired.title': 'Log ind igen',
  'app.key.status.tokenExpired.text': 'for at bruge din nøgle.',
  'app.key.status.activationFailed.title': 'Nøglen er ikke aktiv',
  'app.key.status.activationFailed.text':
    'Aktiveringen lykkedes ikke. Se herunder, hvad der hjælper.',
  'app.key.status.updateAvailable.text': 'Med den nye version af appen virker det måske.',
  'app.key.status.updateAvailable.ctaText': 'Hent den nye version',
  'app.key.status.keyPreparing.title': 'Vi gør din nøgle klar',
  'app.key.status.keyPreparing.text': 'Det tager kun et øjeblik.',
  'app.key.status.keyExpired.title': 'Dit ophold er slut',
  'app.key.status.keyExpired.text': 'Din nøgle virker ikke længere. På gensyn.',
  'app.key.status.beforeStay.title': 'Nu varer det ikke længe',
  'app.key.status.beforeStay.text':
    'Din nøgle virker på ankomstdagen, så snart din feriebolig er klar.',
  'app.key.status.beforeStay.arrivalDay.text': 'Du kan bruge din nøgle fra kl. {0}.',
  'app.key.status.keyActive.title': 'Her virker din nøgle',
  'app.key.status.success.title': 'Sådan!',
  'app.key.status.success.SaltoNeo.text': 'Drej låsen for at åbne eller låse.',
  'app.key.status.success.SaltoOne.text': 'Nu kan du åbne døren.',
  'app.key.status.success.SaltoWallReader.text': 'Nu kan du åbne døren.',
  'app.key.status.failure.title': 'Døren er stadig låst',
  'app.key.status.failure.text': 'Hold telefonen op til låsen igen.',
  'app.key.status.beforeStay.popup.title': 'Din feriebolig er næsten klar',
  'app.key.status.beforeStay.popup.text':
    'Vi gør alt klar til dig. Så snart din nøgle virker, kan du se det her i appen.',
  'app.key.error.contactReception': 'Kontakt receptionen, så hjælper vi dig.',

  // What the phone still needs, and the doors that the key opens
  'app.key.condition.bluetoothPermission': 'Tillad Bluetooth',
  'app.key.condition.bluetoothEnable': 'Slå Bluetooth til',
  'app.key.condition.locationPermission': 'Tillad placering',
  'app.key.condition.locationEnable': 'Slå placering til',
  'app.key.facilities.active': 'Aktiv',

  // Popups and permissions
  'app.key.checkAccommodationTitle': 'Er alt, som det skal være?',
  'app.key.checkAccommodationText':
    'Se dig godt omkring i din feriebolig. Er der noget i stykker eller beskadiget? Giv receptionen *straks besked* med »Anmeld en skade« under fanen Start. Så ordner vi det.',
  'app.key.bluetooth': 'Bluetooth',
  'app.key.bluetoothRightsDescription':
    'Din telefon taler med låsen via Bluetooth. Giv appen adgang for at bruge din nøgle.',
  'app.key.location': 'Placering',
  'app.key.locationRightsDescription':
    'Din telefon skal kende din placering for at finde låsen. Giv appen adgang for at bruge din nøgle.',
  'app.key.giveRights': 'Giv adgang',
  'app.key.locationDisabled':
    'Placering ser ud til at være slået fra. Slå den til for at fortsætte.',
  'app.key.receptionContact': 'Kontakt receptionen',

  // Sharing the key
  'app.key.share.title': 'Del din nøgle',
  'app.key.share.status.keyNotShared': 'Ikke delt endnu',
  'app.key.share.status.keyShared': 'Delt',
  'app.key.share.status.keyActivated': 'Aktiveret',
  'app.key.share.action.share': 'Del',
  'app.key.share.shareLinkNotActive.title': 'Dit link er ikke aktivt',
  'app.key.share.shareLinkNotActive.text':
    'Når du deler et nyt link, har dine medrejsende 24 timer til at aktivere det. En aktiveret nøgle virker resten af opholdet.',
  'app.key.share.shareLinkNotActive.activate': 'Del et nyt link',

  // The message that carries the link: from one guest to another
  'app.key.share.keyShareLink.title': 'Digital nøgle',
  'app.key.share.keyShareLink.text':
    'Hej!\nHer er din egen digitale nøgle til ferieboligen og faciliteterne. Den er kun til dig.',

  // Accepting a shared key
  'app.key.share.accept.title': 'Acceptér nøglen',
  'app.key.share.accept.xWantsToShare': 'vil gerne dele nøglen med dig',
  'app.key.share.accept.makeSureNamesMatch': 'Skriv dit navn, som hovedbookeren har angivet det.',
  'app.key.share.accept.error.namesDoNotMatch':
    'Navnene stemmer ikke overens. Skriv dit navn, som hovedbookeren har angivet det i rejsefølget.',
  'app.key.share.accept.error.expired.title': 'Linket er udløbet',
  'app.key.share.accept.error.expired.text': 'Bed hovedbookeren om et nyt link.',
  'app.key.share.accept.error.alreadyPresent.title': 'Acceptér nøglen',
  'app.key.share.accept.error.alreadyPresent.text':
    'Bookingen ligger allerede i din app. Du behøver ikke gøre mere.',
  'app.key.share.accept.error.incompatible.title': 'Din app er ikke opdateret',
  'app.key.share.accept.error.incompatible.text':
    'Denne version kan ikke åbne linket. Opdater appen, og prøv igen.',
  'app.key.share.accept.error.error.title': 'Vi kan ikke hente din nøgle',
  'app.key.share.accept.error.error.text':
    'Deling af nøgler er stadig en betafunktion. Tak, fordi du tester den. Hent en nøglebrik i receptionen, den åbner også døren.',
  'app.forms.labels.firstName': 'Fornavn',
  'app.forms.labels.middleNameShort': 'Mellemn.',
  'app.forms.labels.lastName': 'Efternavn',

  // Shown wherever something fails without a reason of its own
  'app.forms.tablebooking.error.generic': 'Ups, det lykkedes ikke. Prøv igen.',

  // What a guest can do with the key
  'app.key.key.title': 'Digital nøgle',
  'app.key.keyUse': 'Brug din nøgle',
  'app.key.activeKeyActions.instructions.keyShare.title': 'Del din nøgle',
  'app.key.activeKeyActions.instructions.keyShare.subtitle':
    'Så kan dine medrejsende også komme ind',
  'app.key.activeKeyActions.reAuthenticate.title': 'Log ind igen',
  'app.key.activeKeyActions.reAuthenticate.subtitle': 'Det hjælper ofte',
  'app.login.reLogin.title': 'Log ind igen',

  // Instructions, for the accommodation and for each facility
  'app.key.activeKeyActions.instructions.keyInstructions.title': 'Sådan virker din nøgle',
  'app.key.activeKeyActions.instructions.keyInstructions.subtitle':
    'Vejledning og ofte stillede spørgsmål',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.title': 'Åbn din feriebolig',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step1.title':
    'Find din nøgle frem',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step1.subtitle':
    'Tryk på nøglen i appen, og slå Bluetooth til.',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step2.title':
    'Hold telefonen op til låsen',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step2.subtitle':
    'Den vibrerer, når den finder låsen.',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.cylinder.title':
    'Drej låsen for at åbne',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.cylinder.subtitle':
    'Husk at låse igen, når du går.',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.doorFitting.title':
    'Døren er åben',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.doorFitting.subtitle':
    'Den låser igen af sig selv.',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReaderPin.title':
    'Døren åbner af sig selv',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReaderPin.subtitle':
    'God fornøjelse!',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReaderPin.swimming.subtitle':
    'God svømmetur!',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReader.title':
    'Døren åbner af sig selv',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReader.subtitle':
    'God fornøjelse!',
  'app.key.activeKeyActions.instructions.keyInstructions.facilities.title':
    'Din nøgle til faciliteterne',
  'app.key.activeKeyActions.instructions.keyInstructions.facilities.text':
    'Din nøgle åbner dørene til faciliteterne. Tryk på nøglen i appen, og hold telefonen op til låsen.',
  'app.key.activeKeyActions.instructions.keyInstructions.facilities.screen.title':
    'Brug din nøgle: {0}',
  'app.key.activeKeyActions.instructions.keyInstructions.facilities.pinCode.text':
    'Din personlige dørkode åbner også dørene til faciliteterne.',
  'app.key.activeKeyActions.instructions.keyInstructions.keyIssues': 'Virker det ikke?',
  'app.key.instructionVideoLabel': 'Se videoen',
  'app.key.instructionVideoURL': `${web.tovema}/en/key-video`,

  // Common questions
  'app.key.activeKeyActions.instructions.keyInstructions.faq.title': 'Ofte stillede spørgsmål',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.error':
    'Vi kan ikke hente spørgsmålene lige nu',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.pinCode.title':
    'Hvad skal jeg bruge dørkoden til?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.pinCode.text':
    'Med den åbner du faciliteter, der har et tastatur ved døren. Det er praktisk, når telefonen ikke skal med, for eksempel i svømmehallen.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.pinCode.ctaText': 'Se dørkoden',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.share.title':
    'Kan jeg dele min nøgle?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.share.text':
    'Ja, med hele dit rejsefølge. Du sender dine medrejsende et link, og med det aktiverer de deres egen nøgle.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.share.ctaText': 'Del din nøgle',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.locking.title':
    'Låser døren af sig selv?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.locking.cylinder.text':
    'Nej, du låser den selv: indefra med drejeknappen og udefra med din nøgle.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.locking.doorFitting.text':
    'Ja, træk døren i, så er den låst.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.locking.wallReader.text':
    'Ja, træk døren i, så er den låst.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.battery.title':
    'Min telefon er løbet tør for strøm. Hvad nu?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.battery.text':
    'Lad den op, så virker din nøgle igen. Står du foran en låst dør? Receptionen hjælper dig ind.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.doesNotWork.title':
    'Min nøgle virker ikke. Hvad nu?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.doesNotWork.text':
    'Tjek først, at Bluetooth er slået til, og hold telefonen op til låsen igen. Hvis det ikke hjælper, har vi flere tips.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.doesNotWork.ctaText':
    'Se, hvad du kan gøre',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.internet.title':
    'Skal jeg bruge internet?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.internet.text':
    'Mange parker har gratis wi-fi. Du skal kun bruge internet én gang, når nøglen aktiveres. Når den er aktiv i appen, åbner den døren uden internet.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.gate.title':
    'Åbner min nøgle også bommen?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.gate.text':
    'Kun i parker, hvor du parkerer ved din feriebolig. I andre parker hjælper receptionen dig.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.gate.ctaText': 'Se al info om parken',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.nightLock.doorFitting.title':
    'Hvad gør den sort-grønne knap på indersiden af døren?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.nightLock.doorFitting.text':
    'Det er natlåsen. Når den er slået til, kan låsen ikke åbnes udefra.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.combibooking.withShareKey.title':
    'Skal jeg bruge en nøgle til hver feriebolig?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.combibooking.withShareKey.text':
    'Nej, én nøgle åbner alle ferieboligerne i din booking. Du deler den for én feriebolig og én medrejsende ad gangen.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.combibooking.withoutShareKey.title':
    'Skal jeg bruge en nøgle til hver feriebolig?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.combibooking.withoutShareKey.text':
    'Nej, én nøgle åbner alle ferieboligerne i din booking. Skal dine medrejsende også kunne komme ind? Så log ind med dine oplysninger på deres telefon.',

  // Help when the key does not work
  'app.key.activeKeyActions.instructions.keyIssues.title': 'Min nøgle virker ikke',
  'app.key.activeKeyActions.instructions.keyIssues.subtitle': 'Det kan du gøre',
  'app.key.activeKeyActions.instructions.keyIssues.intro.title': 'Det finder vi ud af',
  'app.key.activeKeyActions.instructions.keyIssues.intro.text':
    'Prøv forslagene ét ad gangen. Som regel virker din nøgle bagefter.',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.option': 'Forslag',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.appUpdate':
    'Installer den nyeste version af appen',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.restartApp': 'Genstart appen',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.reLogin': 'Log ind igen',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.otherDevice':
    'Prøv med en anden telefon',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.noneWorked':
    'Hjalp det ikke? Ring til receptionen, så finder vi ud af det sammen.',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.noneWorked.ctaText':
    'Ring til parkens reception',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.appUpdate.ctaText': 'Opdater appen',
  'app.login.reLogin.ctaText': 'Log ind igen',

  // The access code of the facilities' doors
  'app.key.activeKeyActions.instructions.pinCode.title': 'Din dørkode',
  'app.key.pincode.validity': 'Din dørkode gælder\nfra *{from}* til *{to}*',
  'app.key.activeKeyActions.instructions.pinCode.share.title': 'Del koden',
  'app.key.activeKeyActions.instructions.pinCode.share.subtitle': 'Send den til dine medrejsende',
};

export default texts;
