import { web } from '@/core/web';
import type source from '../nl-NL/key';

const texts: Record<keyof typeof source, string> = {
  // Status of the key: a title, and a text of at most two lines
  'app.key.status.checkingConditions.title': 'Einen Moment bitte',
  'app.key.status.checkingConditions.text': 'Wir prüfen, ob Ihr Schlüssel bereit ist.',
  'app.key.status.pendingTasks.title': 'Fast geschafft',
  'app.key.status.pendingTasks.text':
    'Erledigen Sie die Punkte unten, dann ist Ihr Schlüssel bereit.',
  'app.key.status.noInternet.title': 'Kein Internet',
  'app.key.status.noInternet.text': 'Gehen Sie online, um Ihren Schlüssel zu aktivieren.',
  'app.key.status.tokenExpired.title': 'Erneut anmelden',
  'app.key.status.tokenExpired.text': 'Dann können Sie Ihren Schlüssel wieder benutzen.',
  'app.key.status.activationFailed.title': 'Schlüssel noch nicht aktiv',
  'app.key.status.activationFailed.text':
    'Das Aktivieren hat nicht geklappt. Unten steht, was hilft.',
  'app.key.status.updateAvailable.text': 'Mit der neuen Version der App klappt es vielleicht.',
  'app.key.status.updateAvailable.ctaText': 'Neue Version herunterladen',
  'app.key.status.keyPreparing.title': 'Ihr Schlüssel kommt gleich',
  'app.key.status.keyPreparing.text': 'Das dauert nur einen Moment.',
  'app.key.status.keyExpired.title': 'Ihr Aufenthalt ist zu Ende',
  'app.key.status.keyExpired.text': 'Ihr Schlüssel funktioniert nicht mehr. Bis zum nächsten Mal.',
  'app.key.status.beforeStay.title': 'Noch etwas Geduld',
  'app.key.status.beforeStay.text':
    'Ihr Schlüssel funktioniert am Anreisetag, sobald die Unterkunft bereit ist.',
  'app.key.status.beforeStay.arrivalDay.text': 'Ab {0} Uhr können Sie Ihren Schlüssel benutzen.',
  'app.key.status.keyActive.title': 'Hier passt Ihr Schlüssel',
  'app.key.status.success.title': 'Geschafft!',
  'app.key.status.success.SaltoNeo.text': 'Sie können das Schloss jetzt auf- oder zudrehen.',
  'app.key.status.success.SaltoOne.text': 'Sie können die Tür jetzt öffnen.',
  'app.key.status.success.SaltoWallReader.text': 'Sie können die Tür jetzt öffnen.',
  'app.key.status.failure.title': 'Die Tür bleibt zu',
  'app.key.status.failure.text': 'Halten Sie Ihr Handy noch einmal ans Schloss.',
  'app.key.status.beforeStay.popup.title': 'Ihre Unterkunft ist fast bereit',
  'app.key.status.beforeStay.popup.text':
    'Wir bereiten noch alles für Sie vor. Sobald Ihr Schlüssel funktioniert, sehen Sie es hier in der App.',
  'app.key.error.contactReception':
    'Bitte wenden Sie sich an die Rezeption, wir helfen Ihnen gern.',

  // What the phone still needs, and the doors that the key opens
  'app.key.condition.bluetoothPermission': 'Bluetooth erlauben',
  'app.key.condition.bluetoothEnable': 'Bluetooth einschalten',
  'app.key.condition.locationPermission': 'Standort freigeben',
  'app.key.condition.locationEnable': 'Standort einschalten',
  'app.key.facilities.active': 'Aktiv',

  // Popups and permissions
  'app.key.checkAccommodationTitle': 'Ist alles in Ordnung?',
  'app.key.checkAccommodationText':
    'Sehen Sie sich in Ihrer Unterkunft gut um. Ist etwas defekt oder beschädigt? Geben Sie der Rezeption bitte *gleich Bescheid*: über „Schaden melden“ im Tab „Start“. Wir kümmern uns gern darum.',
  'app.key.bluetooth': 'Bluetooth',
  'app.key.bluetoothRightsDescription':
    'Ihr Handy spricht über Bluetooth mit dem Schloss. Erlauben Sie den Zugriff, um Ihren Schlüssel zu benutzen.',
  'app.key.location': 'Standort',
  'app.key.locationRightsDescription':
    'Ihr Handy braucht Ihren Standort, um das Schloss zu finden. Erlauben Sie den Zugriff, um Ihren Schlüssel zu benutzen.',
  'app.key.giveRights': 'Zugriff erlauben',
  'app.key.locationDisabled':
    'Der Standort ist offenbar ausgeschaltet. Schalten Sie ihn ein, dann geht es weiter.',
  'app.key.receptionContact': 'Rezeption kontaktieren',

  // Sharing the key
  'app.key.share.title': 'Schlüssel teilen',
  'app.key.share.status.keyNotShared': 'Noch nicht geteilt',
  'app.key.share.status.keyShared': 'Geteilt',
  'app.key.share.status.keyActivated': 'Aktiviert',
  'app.key.share.action.share': 'Teilen',
  'app.key.share.shareLinkNotActive.title': 'Ihr Link ist nicht aktiv',
  'app.key.share.shareLinkNotActive.text':
    'Wenn Sie einen neuen Link teilen, haben Ihre Mitreisenden 24 Stunden Zeit, ihn zu aktivieren. Aktivierte Schlüssel funktionieren bis zum Ende des Aufenthalts.',
  'app.key.share.shareLinkNotActive.activate': 'Neuen Link teilen',

  // The message that carries the link: from one guest to another
  'app.key.share.keyShareLink.title': 'Digitaler Schlüssel',
  'app.key.share.keyShareLink.text':
    'Hallo!\nHier kommt der persönliche digitale Schlüssel für die Unterkunft und die Einrichtungen. Bitte nicht weitergeben.',

  // Accepting a shared key
  'app.key.share.accept.title': 'Schlüssel annehmen',
  'app.key.share.accept.xWantsToShare': 'möchte den Schlüssel mit Ihnen teilen',
  'app.key.share.accept.makeSureNamesMatch':
    'Geben Sie Ihren Namen so ein, wie der Hauptbucher ihn angegeben hat.',
  'app.key.share.accept.error.namesDoNotMatch':
    'Die Namen stimmen nicht überein. Geben Sie Ihren Namen so ein, wie der Hauptbucher ihn in der Reisegruppe angegeben hat.',
  'app.key.share.accept.error.expired.title': 'Dieser Link ist abgelaufen',
  'app.key.share.accept.error.expired.text': 'Bitten Sie den Hauptbucher um einen neuen Link.',
  'app.key.share.accept.error.alreadyPresent.title': 'Schlüssel annehmen',
  'app.key.share.accept.error.alreadyPresent.text':
    'Diese Buchung ist schon in Ihrer App. Sie müssen nichts weiter tun.',
  'app.key.share.accept.error.incompatible.title': 'Ihre App ist nicht aktuell',
  'app.key.share.accept.error.incompatible.text':
    'Diese Version kann den Link nicht öffnen. Aktualisieren Sie die App und tippen Sie den Link noch einmal an.',
  'app.key.share.accept.error.error.title': 'Ihr Schlüssel lässt sich nicht abrufen',
  'app.key.share.accept.error.error.text':
    'Das Teilen von Schlüsseln testen wir noch. Danke, dass Sie dabei mitmachen. An der Rezeption bekommen Sie einen Schlüsselchip, der die Tür ebenfalls öffnet.',
  'app.forms.labels.firstName': 'Vorname',
  'app.forms.labels.middleNameShort': 'Zusatz',
  'app.forms.labels.lastName': 'Nachname',

  // Shown wherever something fails without a reason of its own
  'app.forms.tablebooking.error.generic':
    'Hoppla, das hat nicht geklappt. Versuchen Sie es noch einmal.',

  // What a guest can do with the key
  'app.key.key.title': 'Digitaler Schlüssel',
  'app.key.keyUse': 'Schlüssel benutzen',
  'app.key.activeKeyActions.instructions.keyShare.title': 'Schlüssel teilen',
  'app.key.activeKeyActions.instructions.keyShare.subtitle': 'Damit auch Mitreisende hineinkommen',
  'app.key.activeKeyActions.reAuthenticate.title': 'Erneut anmelden',
  'app.key.activeKeyActions.reAuthenticate.subtitle': 'Das hilft oft',
  'app.login.reLogin.title': 'Erneut anmelden',

  // Instructions, for the accommodation and for each facility
  'app.key.activeKeyActions.instructions.keyInstructions.title': 'So funktioniert Ihr Schlüssel',
  'app.key.activeKeyActions.instructions.keyInstructions.subtitle': 'Anleitung und häufige Fragen',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.title':
    'Ihre Unterkunft öffnen',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step1.title':
    'Nehmen Sie Ihren Schlüssel zur Hand',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step1.subtitle':
    'Tippen Sie in der App auf den Schlüssel und schalten Sie Bluetooth ein.',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step2.title':
    'Halten Sie Ihr Handy ans Schloss',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step2.subtitle':
    'Es vibriert, sobald es das Schloss findet.',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.cylinder.title':
    'Drehen Sie das Schloss auf',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.cylinder.subtitle':
    'Schließen Sie wieder ab, wenn Sie gehen.',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.doorFitting.title':
    'Die Tür ist offen',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.doorFitting.subtitle':
    'Sie schließt von selbst wieder ab.',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReaderPin.title':
    'Die Tür öffnet sich von selbst',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReaderPin.subtitle':
    'Viel Spaß!',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReaderPin.swimming.subtitle':
    'Viel Spaß beim Schwimmen!',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReader.title':
    'Die Tür öffnet sich von selbst',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReader.subtitle':
    'Viel Spaß!',
  'app.key.activeKeyActions.instructions.keyInstructions.facilities.title':
    'Ihr Schlüssel für die Einrichtungen',
  'app.key.activeKeyActions.instructions.keyInstructions.facilities.text':
    'Ihr Schlüssel öffnet die Türen der Einrichtungen. Tippen Sie in der App auf den Schlüssel und halten Sie Ihr Handy ans Schloss.',
  'app.key.activeKeyActions.instructions.keyInstructions.facilities.screen.title':
    'Schlüssel benutzen: {0}',
  'app.key.activeKeyActions.instructions.keyInstructions.facilities.pinCode.text':
    'Auch Ihr persönlicher Zugangscode öffnet die Türen der Einrichtungen.',
  'app.key.activeKeyActions.instructions.keyInstructions.keyIssues': 'Klappt es nicht?',
  'app.key.instructionVideoLabel': 'Video ansehen',
  'app.key.instructionVideoURL': `${web.tovema}/de/key-video`,

  // Common questions
  'app.key.activeKeyActions.instructions.keyInstructions.faq.title': 'Häufige Fragen',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.error':
    'Die Fragen lassen sich gerade nicht laden',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.pinCode.title':
    'Wofür ist der Zugangscode?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.pinCode.text':
    'Damit öffnen Sie Einrichtungen, die ein Tastenfeld an der Tür haben. Praktisch, wenn das Handy nicht mitkommt, zum Beispiel ins Schwimmbad.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.pinCode.ctaText':
    'Zugangscode ansehen',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.share.title':
    'Kann ich meinen Schlüssel teilen?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.share.text':
    'Ja, mit Ihrer ganzen Reisegruppe. Sie schicken Ihren Mitreisenden einen Link, mit dem sie ihren eigenen Schlüssel aktivieren.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.share.ctaText': 'Schlüssel teilen',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.locking.title':
    'Schließt die Tür von selbst ab?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.locking.cylinder.text':
    'Nein, Sie schließen selbst ab: von innen mit dem Knauf, von außen mit Ihrem Schlüssel.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.locking.doorFitting.text':
    'Ja, sobald Sie die Tür zuziehen, ist sie abgeschlossen.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.locking.wallReader.text':
    'Ja, sobald Sie die Tür zuziehen, ist sie abgeschlossen.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.battery.title':
    'Mein Akku ist leer. Was nun?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.battery.text':
    'Laden Sie Ihr Handy auf, dann funktioniert Ihr Schlüssel wieder. Sie stehen vor verschlossener Tür? Die Rezeption hilft Ihnen hinein.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.doesNotWork.title':
    'Mein Schlüssel funktioniert nicht. Was nun?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.doesNotWork.text':
    'Prüfen Sie zuerst, ob Bluetooth eingeschaltet ist, und halten Sie Ihr Handy noch einmal ans Schloss. Hilft das nicht, haben wir weitere Tipps.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.doesNotWork.ctaText':
    'Das können Sie tun',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.internet.title':
    'Brauche ich Internet?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.internet.text':
    'In vielen Parks gibt es kostenloses WLAN. Internet brauchen Sie nur einmal, um Ihren Schlüssel zu aktivieren. Ist er in der App aktiv, öffnet er die Tür auch ohne Internet.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.gate.title':
    'Öffnet mein Schlüssel auch die Schranke?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.gate.text':
    'Nur in Parks, in denen Sie an Ihrer Unterkunft parken. In anderen Parks hilft Ihnen die Rezeption.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.gate.ctaText':
    'Alle Parkinfos ansehen',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.nightLock.doorFitting.title':
    'Wofür ist der schwarz-grüne Knopf innen an der Tür?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.nightLock.doorFitting.text':
    'Das ist die Nachtverriegelung. Damit lässt sich das Schloss von außen nicht mehr öffnen.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.combibooking.withShareKey.title':
    'Brauche ich für jede Unterkunft einen eigenen Schlüssel?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.combibooking.withShareKey.text':
    'Nein, ein Schlüssel öffnet alle Unterkünfte Ihrer Buchung. Teilen können Sie ihn für jede Unterkunft und jede Person einzeln.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.combibooking.withoutShareKey.title':
    'Brauche ich für jede Unterkunft einen eigenen Schlüssel?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.combibooking.withoutShareKey.text':
    'Nein, ein Schlüssel öffnet alle Unterkünfte Ihrer Buchung. Sollen Mitreisende auch hineinkommen? Dann melden Sie sich auf deren Handy mit Ihrem Konto an.',

  // Help when the key does not work
  'app.key.activeKeyActions.instructions.keyIssues.title': 'Schlüssel funktioniert nicht',
  'app.key.activeKeyActions.instructions.keyIssues.subtitle': 'Das können Sie tun',
  'app.key.activeKeyActions.instructions.keyIssues.intro.title': 'Das bekommen wir hin',
  'app.key.activeKeyActions.instructions.keyIssues.intro.text':
    'Probieren Sie diese Optionen nacheinander aus. Meist funktioniert Ihr Schlüssel dann wieder.',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.option': 'Option',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.appUpdate':
    'Neueste Version der App installieren',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.restartApp': 'App neu starten',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.reLogin': 'Erneut anmelden',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.otherDevice':
    'Ein anderes Handy ausprobieren',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.noneWorked':
    'Nichts davon hilft? Rufen Sie die Rezeption an, wir helfen Ihnen gern.',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.noneWorked.ctaText':
    'Rezeption des Parks anrufen',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.appUpdate.ctaText':
    'App aktualisieren',
  'app.login.reLogin.ctaText': 'Erneut anmelden',

  // The access code of the facilities' doors
  'app.key.activeKeyActions.instructions.pinCode.title': 'Ihr Zugangscode',
  'app.key.pincode.validity': 'Ihr Zugangscode gilt\nvon *{from}* bis *{to}*',
  'app.key.activeKeyActions.instructions.pinCode.share.title': 'Code teilen',
  'app.key.activeKeyActions.instructions.pinCode.share.subtitle': 'An Ihre Mitreisenden senden',
};

export default texts;
