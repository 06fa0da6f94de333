import { web } from '@/core/web';

const texts = {
  // Status of the key: a title, and a text of at most two lines
  'app.key.status.checkingConditions.title': 'Eén moment',
  'app.key.status.checkingConditions.text': 'We kijken of je sleutel klaar is.',
  'app.key.status.pendingTasks.title': 'Je bent er bijna',
  'app.key.status.pendingTasks.text': 'Rond dit lijstje af, dan werkt je sleutel.',
  'app.key.status.noInternet.title': 'Geen internet',
  'app.key.status.noInternet.text': 'Maak verbinding om je sleutel te activeren.',
  'app.key.status.tokenExpired.title': 'Log opnieuw in',
  'app.key.status.tokenExpired.text': 'om je sleutel te gebruiken.',
  'app.key.status.activationFailed.title': 'Sleutel nog niet actief',
  'app.key.status.activationFailed.text': 'Activeren is niet gelukt. Hieronder lees je wat helpt.',
  'app.key.status.updateAvailable.text': 'Met de nieuwe versie van de app lukt het misschien wel.',
  'app.key.status.updateAvailable.ctaText': 'Nieuwe versie downloaden',
  'app.key.status.keyPreparing.title': 'We maken je sleutel klaar',
  'app.key.status.keyPreparing.text': 'Dat duurt maar even.',
  'app.key.status.keyExpired.title': 'Je verblijf zit erop',
  'app.key.status.keyExpired.text': 'Je sleutel werkt niet meer. Graag tot ziens.',
  'app.key.status.beforeStay.title': 'Nog even geduld',
  'app.key.status.beforeStay.text':
    'Je sleutel werkt op je aankomstdag, zodra je accommodatie klaar is.',
  'app.key.status.beforeStay.arrivalDay.text': 'Je kunt je sleutel vanaf {0} uur gebruiken.',
  'app.key.status.keyActive.title': 'Hier werkt je sleutel',
  'app.key.status.success.title': 'Gelukt!',
  'app.key.status.success.SaltoNeo.text': 'Je kunt het slot nu open- of dichtdraaien.',
  'app.key.status.success.SaltoOne.text': 'Je kunt de deur nu openen.',
  'app.key.status.success.SaltoWallReader.text': 'Je kunt de deur nu openen.',
  'app.key.status.failure.title': 'De deur blijft dicht',
  'app.key.status.failure.text': 'Houd je telefoon nog eens tegen het slot.',
  'app.key.status.beforeStay.popup.title': 'Je accommodatie is bijna klaar',
  'app.key.status.beforeStay.popup.text':
    'We maken alles voor je in orde. Zodra je sleutel werkt, zie je dat hier in de app.',
  'app.key.error.contactReception': 'Neem contact op met de receptie, dan helpen we je verder.',

  // What the phone still needs, and the doors that the key opens
  'app.key.condition.bluetoothPermission': 'Bluetooth toestaan',
  'app.key.condition.bluetoothEnable': 'Bluetooth aanzetten',
  'app.key.condition.locationPermission': 'Locatie toestaan',
  'app.key.condition.locationEnable': 'Locatie aanzetten',
  'app.key.facilities.active': 'Actief',

  // Popups and permissions
  'app.key.checkAccommodationTitle': 'Is alles in orde?',
  'app.key.checkAccommodationText':
    'Kijk je accommodatie goed na. Is er iets stuk of beschadigd? Laat het de receptie *meteen weten* via ‘Schade melden’ op het tabblad Start. Dan lossen we het snel op.',
  'app.key.bluetooth': 'Bluetooth',
  'app.key.bluetoothRightsDescription':
    'Je telefoon maakt via Bluetooth contact met het slot. Geef de app toegang om je sleutel te gebruiken.',
  'app.key.location': 'Locatie',
  'app.key.locationRightsDescription':
    'Je telefoon heeft je locatie nodig om het slot te vinden. Geef de app toegang om je sleutel te gebruiken.',
  'app.key.giveRights': 'Toegang geven',
  'app.key.locationDisabled': 'Je locatie lijkt uit te staan. Zet die aan om verder te gaan.',
  'app.key.receptionContact': 'Vraag het de receptie',

  // Sharing the key
  'app.key.share.title': 'Sleutel delen',
  'app.key.share.status.keyNotShared': 'Nog niet gedeeld',
  'app.key.share.status.keyShared': 'Gedeeld',
  'app.key.share.status.keyActivated': 'Geactiveerd',
  'app.key.share.action.share': 'Delen',
  'app.key.share.shareLinkNotActive.title': 'Je link is niet actief',
  'app.key.share.shareLinkNotActive.text':
    'Deel je een nieuwe link, dan hebben je reisgenoten 24 uur om hem te activeren. Een geactiveerde sleutel werkt tot het einde van het verblijf.',
  'app.key.share.shareLinkNotActive.activate': 'Nieuwe link delen',

  // The message that carries the link: from one guest to another
  'app.key.share.keyShareLink.title': 'Digitale sleutel',
  'app.key.share.keyShareLink.text':
    'Hoi!\nHier is je eigen digitale sleutel voor de accommodatie en de faciliteiten. Hij is alleen voor jou.',

  // Accepting a shared key
  'app.key.share.accept.title': 'Sleutel accepteren',
  'app.key.share.accept.xWantsToShare': 'wil de sleutel met je delen',
  'app.key.share.accept.makeSureNamesMatch':
    'Vul je naam in zoals de hoofdboeker die heeft opgegeven.',
  'app.key.share.accept.error.namesDoNotMatch':
    'De namen komen niet overeen. Vul de naam in die de hoofdboeker in het reisgezelschap heeft opgegeven.',
  'app.key.share.accept.error.expired.title': 'Deze link is verlopen',
  'app.key.share.accept.error.expired.text': 'Vraag de hoofdboeker om een nieuwe link.',
  'app.key.share.accept.error.alreadyPresent.title': 'Sleutel accepteren',
  'app.key.share.accept.error.alreadyPresent.text':
    'Deze boeking staat al in je app. Je hoeft niets meer te doen.',
  'app.key.share.accept.error.incompatible.title': 'Je app is verouderd',
  'app.key.share.accept.error.incompatible.text':
    'Deze versie kan de link niet openen. Werk de app bij en probeer het opnieuw.',
  'app.key.share.accept.error.error.title': 'We kunnen je sleutel niet ophalen',
  'app.key.share.accept.error.error.text':
    'Sleutels delen is nog een bèta, fijn dat je meetest. Met een sleuteltag van de receptie kom\u00a0je\u00a0ook\u00a0binnen.',
  'app.forms.labels.firstName': 'Voornaam',
  'app.forms.labels.middleNameShort': 'Tussenv.',
  'app.forms.labels.lastName': 'Achternaam',

  // Shown wherever something fails without a reason of its own
  'app.forms.tablebooking.error.generic': 'Oeps, dat lukte niet. Probeer het nog eens.',

  // What a guest can do with the key
  'app.key.key.title': 'Digitale sleutel',
  'app.key.keyUse': 'Sleutel gebruiken',
  'app.key.activeKeyActions.instructions.keyShare.title': 'Sleutel delen',
  'app.key.activeKeyActions.instructions.keyShare.subtitle': 'Zo komen je reisgenoten ook binnen',
  'app.key.activeKeyActions.reAuthenticate.title': 'Opnieuw inloggen',
  'app.key.activeKeyActions.reAuthenticate.subtitle': 'Dat helpt vaak',
  'app.login.reLogin.title': 'Opnieuw inloggen',

  // Instructions, for the accommodation and for each facility
  'app.key.activeKeyActions.instructions.keyInstructions.title': 'Zo werkt je sleutel',
  'app.key.activeKeyActions.instructions.keyInstructions.subtitle': 'Uitleg en veelgestelde vragen',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.title':
    'Je accommodatie openen',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step1.title':
    'Pak je sleutel erbij',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step1.subtitle':
    'Tik in de app op de sleutel en zet Bluetooth aan.',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step2.title':
    'Houd je telefoon tegen het slot',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step2.subtitle':
    'Hij trilt zodra hij het slot vindt.',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.cylinder.title':
    'Draai het slot open',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.cylinder.subtitle':
    'Draai de deur weer op slot als je weggaat.',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.doorFitting.title':
    'De deur is open',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.doorFitting.subtitle':
    'Hij gaat vanzelf weer op slot.',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReaderPin.title':
    'De deur gaat vanzelf open',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReaderPin.subtitle':
    'Veel plezier!',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReaderPin.swimming.subtitle':
    'Veel zwemplezier!',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReader.title':
    'De deur gaat vanzelf open',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReader.subtitle':
    'Veel plezier!',
  'app.key.activeKeyActions.instructions.keyInstructions.facilities.title':
    'Je sleutel bij de faciliteiten',
  'app.key.activeKeyActions.instructions.keyInstructions.facilities.text':
    'Je sleutel opent de deuren van de faciliteiten. Tik in de app op de sleutel en houd je telefoon tegen het slot.',
  'app.key.activeKeyActions.instructions.keyInstructions.facilities.screen.title':
    'Sleutel gebruiken: {0}',
  'app.key.activeKeyActions.instructions.keyInstructions.facilities.pinCode.text':
    'Met je eigen toegangscode gaan de deuren van de faciliteiten ook open.',
  'app.key.activeKeyActions.instructions.keyInstructions.keyIssues': 'Werkt het niet?',
  'app.key.instructionVideoLabel': 'Video bekijken',
  'app.key.instructionVideoURL': `${web.tovema}/nl/key-video`,

  // Common questions
  'app.key.activeKeyActions.instructions.keyInstructions.faq.title': 'Veelgestelde vragen',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.error':
    'We kunnen de vragen nu niet tonen',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.pinCode.title':
    'Waarvoor is de toegangscode?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.pinCode.text':
    'Daarmee open je faciliteiten met een toetsenpaneel bij de deur. Handig als je je telefoon niet meeneemt, bijvoorbeeld naar het zwembad.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.pinCode.ctaText':
    'Toegangscode bekijken',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.share.title':
    'Kan ik mijn sleutel delen?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.share.text':
    'Ja, met je hele reisgezelschap. Je stuurt je reisgenoten een link en daarmee activeren ze hun eigen sleutel.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.share.ctaText': 'Sleutel delen',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.locking.title':
    'Gaat de deur vanzelf op slot?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.locking.cylinder.text':
    'Nee, je doet hem zelf op slot: van binnen met de knop, van buiten met je sleutel.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.locking.doorFitting.text':
    'Ja, trek de deur dicht, dan zit hij op slot.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.locking.wallReader.text':
    'Ja, trek de deur dicht, dan zit hij op slot.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.battery.title':
    'Mijn telefoon is leeg. Wat nu?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.battery.text':
    'Laad hem op, dan werkt je sleutel weer. Sta je voor een dichte deur? De receptie helpt je naar binnen.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.doesNotWork.title':
    'Mijn sleutel werkt niet. Wat nu?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.doesNotWork.text':
    'Kijk eerst of Bluetooth aanstaat en houd je telefoon nog eens tegen het slot. Helpt dat niet, dan hebben we meer tips.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.doesNotWork.ctaText':
    'Meer tips bekijken',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.internet.title':
    'Heb ik internet nodig?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.internet.text':
    'Op veel parken is gratis wifi. Internet heb je maar één keer nodig, om je sleutel te activeren. Is hij in de app actief, dan gaat de deur ook zonder internet open.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.gate.title':
    'Gaat de slagboom open met mijn sleutel?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.gate.text':
    'Alleen op parken waar je bij je accommodatie parkeert. Op andere parken regel je het bij de receptie.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.gate.ctaText':
    'Alle parkinfo bekijken',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.nightLock.doorFitting.title':
    'Waarvoor is de zwart-groene knop aan de binnenkant van de deur?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.nightLock.doorFitting.text':
    'Dat is het nachtslot. Daarmee kan niemand de deur van buiten openen.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.combibooking.withShareKey.title':
    'Heb ik voor elke accommodatie een andere sleutel nodig?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.combibooking.withShareKey.text':
    'Nee, met één sleutel open je alle accommodaties van je boeking. Delen doe je per accommodatie en per reisgenoot.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.combibooking.withoutShareKey.title':
    'Heb ik voor elke accommodatie een andere sleutel nodig?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.combibooking.withoutShareKey.text':
    'Nee, met één sleutel open je alle accommodaties van je boeking. Moeten reisgenoten ook naar binnen? Log dan op hun telefoon in met jouw gegevens.',

  // Help when the key does not work
  'app.key.activeKeyActions.instructions.keyIssues.title': 'Mijn sleutel werkt niet',
  'app.key.activeKeyActions.instructions.keyIssues.subtitle': 'Dit kun je doen',
  'app.key.activeKeyActions.instructions.keyIssues.intro.title': 'Zo lossen we het op',
  'app.key.activeKeyActions.instructions.keyIssues.intro.text':
    'Probeer deze opties een voor een. Meestal werkt je sleutel daarna weer.',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.option': 'Optie',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.appUpdate':
    'Nieuwste versie van de app installeren',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.restartApp': 'App opnieuw starten',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.reLogin': 'Opnieuw inloggen',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.otherDevice':
    'Andere telefoon proberen',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.noneWorked':
    'Lukt het nog niet? Bel de receptie, dan komen we er samen uit.',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.noneWorked.ctaText':
    'Bel de receptie van het park',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.appUpdate.ctaText': 'App bijwerken',
  'app.login.reLogin.ctaText': 'Opnieuw inloggen',

  // The access code of the facilities' doors
  'app.key.activeKeyActions.instructions.pinCode.title': 'Je toegangscode',
  'app.key.pincode.validity': 'Je toegangscode is geldig\nvan *{from}* tot *{to}*',
  'app.key.activeKeyActions.instructions.pinCode.share.title': 'Code delen',
  'app.key.activeKeyActions.instructions.pinCode.share.subtitle': 'Stuur hem naar je reisgenoten',
};

export default texts;
