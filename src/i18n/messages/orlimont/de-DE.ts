import { web } from '@/core/web';
import type { MessageId } from '..';

/** What the second brand says in its own words. */
const texts: Partial<Record<MessageId, string>> = {
  // The resort, its tab and its website
  'app.tabs.park': 'Resort',
  'app.start.intro.title': 'Willkommen im\nOrlimont Resort',
  'app.noInternet.query.text':
    'Die Resortinfos konnten wir nicht laden. Verbinden Sie sich mit dem Internet, um alles zu sehen.',
  'app.general.homepage': `${web.orlimont}/de/resort`,
  'app.website.mytovema': `${web.orlimont}/de/my-orlimont`,
  'app.settings.privacyUrl': `${web.orlimont}/de/privacy`,
  'app.forms.privacy.terms.url': `${web.orlimont}/-/media/Files/Legal/shop-terms.pdf?la=de-DE`,
  'app.forms.privacy.statement.url': `${web.orlimont}/-/media/Files/Legal/privacy-statement.pdf?la=de-DE`,

  // First start
  'app.onboarding.slide.discover.title': 'Entdecken Sie *das\u00a0Resort*',
  'app.onboarding.slide.discover.subTitle':
    'Aktivitäten für Groß und Klein, gutes Essen im Resort und die schönsten Orte in der Umgebung.',
  'app.onboarding.slide.location.list.item2': 'Und Sie finden sich im Resort leicht zurecht',
  'app.onboarding.slide.end.subTitle': 'Orlimont wünscht Ihnen einen schönen Urlaub.',
  'app.bookingsOnboarding.end.list.item1':
    'Entdecken Sie das Resort und reservieren Sie schon einen Tisch oder eine Aktivität',

  // Start and Resort tabs
  'app.actionpad.viewParks': 'Resort\nentdecken',
  'app.actionpad.parkMap': 'Lageplan des\u00a0Resorts',
  'app.actionpad.foodAndDrinks': 'Kulinarik',
  'app.actionpad.funAndEntertainment': 'Alle\nAktivitäten',
  'app.practical.routePark.title': 'Route zum Resort',
  'app.practical.routeAcco.subtitle': 'So finden Sie Ihre Unterkunft im Resort',
  'app.practical.parkMap.title': 'Lageplan des Resorts',
  'app.practical.goodToKnow.subtitle': 'Informationen zum Resort',
  'app.park.foodAndDrinks': 'Kulinarik',
  'app.park.foodAndDrinks.subtitle': 'Essen gehen im Resort',
  'app.park.foodAndDrinks.list.title': 'Essen gehen im Resort',
  'app.park.facilities.subtitle': 'Das alles gibt es im Resort',
  'app.park.funAndEntertainment': 'Alle Aktivitäten',
  'app.park.goodToKnow.list.title': 'Informationen zum Resort',
  'app.park.interactiveMap.searchPlaceholder': 'Im Resort suchen',
  'app.park.languageNotAvailable.title': 'Resortinfos nicht auf Deutsch',
  'app.poi.components.ticketlabel': 'Eintrittskarten',
  'app.activities.empty.title': 'Heute kein Programm',
  'app.activities.empty.text':
    'Entdecken Sie das Resort oder machen Sie einen Ausflug in die Umgebung.',

  // Digital key
  'app.key.instructionVideoURL': `${web.orlimont}/de/key-video`,
  'app.key.activeKeyActions.instructions.keyInstructions.faq.internet.text':
    'Internet brauchen Sie nur einmal, um Ihren Schlüssel zu aktivieren. Ist er in der App aktiv, öffnet er die Tür auch ohne Internet.',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.noneWorked.ctaText':
    'Rezeption des Resorts anrufen',

  // Arrival and departure
  'app.reservation.arrivalTime': 'Geplante Ankunft',
  'app.notificationcenter.empty': 'Hier finden Sie Nachrichten von Orlimont zu Ihrem Aufenthalt.',
  'app.messages.identification.text':
    'Willkommen im Resort. Zeigen Sie bitte Ihren Ausweis an der Rezeption, das ist gesetzlich vorgeschrieben.\n[Warum fragen wir danach?](app.messages.identification.readMore.text)',
  'app.messages.identification.readMore.text':
    'Das Orlimont Resort muss laut Gesetz ein Gästeverzeichnis führen. Deshalb bitten wir Sie bei der Ankunft um Ihren Ausweis. Wir notieren nur, welche Art von Ausweis Sie zeigen. Mehr dazu steht in der [Datenschutzerklärung von Orlimont](app.settings.privacyUrl).',
  'app.reservation.digitalCleaning.items.cleanDishware': 'Spülmaschine eingeräumt und gestartet',
  'app.reservation.digitalCleaning.items.furnitureResetting':
    'Möbel stehen wieder wie bei der Anreise',
  'app.reservation.digitalCleaning.items.seperateDisposal': 'Müll getrennt und in den Containern',
  'app.reservation.digitalCleaning.items.finalInspection': 'Alles geprüft, nichts vergessen',
  'app.reservation.checkoutNow.areYouSureText':
    'Die Rezeption des Resorts weiß dann, dass Sie abreisen. Lassen Sie Schlüsselchips und Bettwäsche im Ferienhaus und hinterlassen Sie es besenrein.',
  'app.reservation.checkoutNow.confirmationText':
    'Sie sind ausgecheckt. Gute Heimreise und bis bald. {0}{1}',

  // Feedback and companions
  'app.conversation.companion.abortPositive': 'Ja, verlassen',
  'app.conversation.companion.abortNegative': 'Nein, weitermachen',

  // Birthday: no mascot lives here
  'app.festivities.birthday.congratulations.text':
    'Gleich gibt es Torte. Wie viele Kerzen pusten Sie aus?',
};

export default texts;
