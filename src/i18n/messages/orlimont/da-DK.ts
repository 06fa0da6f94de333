import { web } from '@/core/web';
import type { MessageId } from '..';

/** What the second brand says in its own words. */
const texts: Partial<Record<MessageId, string>> = {
  // The resort, its tab and its website
  'app.tabs.park': 'Resort',
  'app.start.intro.title': 'Velkommen til\nOrlimont Resort',
  'app.noInternet.query.text':
    'Vi kunne ikke hente oplysningerne om resortet. Tjek din internetforbindelse for at se alt.',
  'app.general.homepage': `${web.orlimont}/da/resort`,
  'app.website.mytovema': `${web.orlimont}/da/my-orlimont`,
  'app.settings.privacyUrl': `${web.orlimont}/da/privacy`,
  'app.settings.termsUrl': `${web.orlimont}/da/terms`,
  'app.forms.privacy.terms.url': `${web.orlimont}/-/media/Files/Legal/shop-terms.pdf?la=da-DK`,
  'app.forms.privacy.statement.url': `${web.orlimont}/-/media/Files/Legal/privacy-statement.pdf?la=da-DK`,

  // First start
  'app.onboarding.slide.discover.title': 'Gå på opdagelse *på\u00a0resortet*',
  'app.onboarding.slide.discover.subTitle':
    'Aktiviteter for store og små, god mad på resortet og de bedste steder i nærheden.',
  'app.onboarding.slide.location.list.item2': 'Så finder du let rundt på resortet',
  'app.onboarding.slide.end.subTitle': 'Orlimont ønsker dig en dejlig ferie.',
  'app.bookingsOnboarding.end.list.item1':
    'Gå på opdagelse på resortet, og reservér et bord eller en aktivitet',

  // Start and Resort tabs
  'app.actionpad.viewParks': 'Udforsk\nresortet',
  'app.actionpad.parkMap': 'Kort over\nresortet',
  'app.actionpad.foodAndDrinks': 'Gastronomi',
  'app.actionpad.funAndEntertainment': 'Alle\naktiviteter',
  'app.practical.routePark.title': 'Rute til resortet',
  'app.practical.routeAcco.subtitle': 'Find din feriebolig på resortet',
  'app.practical.parkMap.title': 'Kort over resortet',
  'app.practical.goodToKnow.subtitle': 'Information om resortet',
  'app.park.foodAndDrinks': 'Gastronomi',
  'app.park.foodAndDrinks.subtitle': 'Spis ude på resortet',
  'app.park.foodAndDrinks.list.title': 'Spis ude på resortet',
  'app.park.facilities.subtitle': 'Alt det, resortet byder på',
  'app.park.funAndEntertainment': 'Alle aktiviteter',
  'app.park.goodToKnow.list.title': 'Information om resortet',
  'app.park.interactiveMap.searchPlaceholder': 'Søg på resortet',
  'app.poi.components.ticketlabel': 'Entrébilletter',
  'app.activities.empty.title': 'Intet program i dag',
  'app.activities.empty.text': 'Gå på opdagelse på resortet, eller tag på tur i omegnen.',

  // Digital key
  'app.key.activeKeyActions.instructions.keyInstructions.faq.internet.text':
    'Du skal kun bruge internet én gang, når nøglen aktiveres. Når den er aktiv i appen, åbner den døren uden internet.',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.noneWorked.ctaText':
    'Ring til resortets reception',

  // Messages, arrival and departure
  'app.notificationcenter.empty': 'Her finder du beskeder fra Orlimont om dit ophold.',
  'app.reservation.arrivalTime': 'Forventet ankomsttid',
  'app.messages.identification.text':
    'Velkommen til resortet. Vis din legitimation i receptionen. Det er et lovkrav.\n[Hvorfor spørger vi om det?](app.messages.identification.readMore.text)',
  'app.messages.identification.readMore.text':
    'Orlimont Resort skal ifølge loven føre register over overnattende gæster. Derfor beder vi om legitimation, når du ankommer. Vi noterer kun, hvilken slags dokument det er. Læs mere i [Orlimonts privatlivspolitik](app.settings.privacyUrl).',
  'app.reservation.digitalCleaning.items.cleanDishware': 'Opvaskemaskine fyldt og startet',
  'app.reservation.digitalCleaning.items.furnitureResetting': 'Møbler står som ved ankomsten',
  'app.reservation.digitalCleaning.items.seperateDisposal': 'Affald sorteret og i containerne',
  'app.reservation.digitalCleaning.items.finalInspection': 'Alt tjekket, intet glemt',
  'app.reservation.checkoutNow.areYouSureText':
    'Så ved resortets reception, at du rejser. Lad nøglebrikker og linned ligge i feriehuset, og fej gulvene.',
  'app.reservation.checkoutNow.confirmationText':
    'Du er tjekket ud. God tur hjem, og på gensyn. {0}{1}',

  // Feedback and companions
  'app.feedback.title1': 'Del din mening',
  'app.conversation.companion.abortPositive': 'Ja, stop',
  'app.conversation.companion.abortNegative': 'Nej, fortsæt',

  // Birthday: no mascot lives here
  'app.festivities.birthday.congratulations.text':
    'Det er snart tid til kage. Hvor mange lys skal du puste ud?',
};

export default texts;
