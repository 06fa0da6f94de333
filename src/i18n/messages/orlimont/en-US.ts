import { web } from '@/core/web';
import type { MessageId } from '..';

/** What the second brand says in its own words. */
const texts: Partial<Record<MessageId, string>> = {
  // The resort, its tab and its website
  'app.tabs.park': 'Resort',
  'app.start.intro.title': 'Welcome to\nOrlimont Resort',
  'app.noInternet.query.text':
    'We couldn’t load the resort’s information. Connect to the internet to see it all.',
  'app.general.homepage': `${web.orlimont}/en/resort`,
  'app.website.mytovema': `${web.orlimont}/en/my-orlimont`,
  'app.settings.privacyUrl': `${web.orlimont}/en/privacy`,
  'app.forms.privacy.terms.url': `${web.orlimont}/-/media/Files/Legal/shop-terms.pdf?la=en-GB`,
  'app.forms.privacy.statement.url': `${web.orlimont}/-/media/Files/Legal/privacy-statement.pdf?la=en-GB`,

  // First start
  'app.onboarding.slide.discover.title': 'Discover *the\u00a0resort*',
  'app.onboarding.slide.discover.subTitle':
    'Activities for all ages, good food at the resort and the best places in the area.',
  'app.onboarding.slide.location.list.item2': 'You’ll find your way around the resort',
  'app.onboarding.slide.end.subTitle': 'Orlimont wishes you a wonderful holiday.',
  'app.bookingsOnboarding.end.list.item1': 'Explore the resort and book a table or an activity',

  // Start and Resort tabs
  'app.actionpad.viewParks': 'Discover\nthe resort',
  'app.actionpad.parkMap': 'Resort\nmap',
  'app.actionpad.foodAndDrinks': 'Dining',
  'app.actionpad.funAndEntertainment': 'All\nactivities',
  'app.practical.routePark.title': 'Directions to the resort',
  'app.practical.routeAcco.subtitle': 'Find your accommodation at the resort',
  'app.practical.parkMap.title': 'Resort map',
  'app.practical.parkMap.subtitle': 'Find your way around the resort',
  'app.practical.goodToKnow.subtitle': 'Information about the resort',
  'app.promo.map': 'Resort map',
  'app.park.foodAndDrinks': 'Dining',
  'app.park.foodAndDrinks.subtitle': 'Eating out at the resort',
  'app.park.foodAndDrinks.list.title': 'Eating out at the resort',
  'app.park.facilities.subtitle': 'Everything the resort has to offer',
  'app.park.funAndEntertainment': 'All activities',
  'app.park.goodToKnow.list.title': 'Information about the resort',
  'app.park.interactiveMap.searchPlaceholder': 'Search the resort',
  'app.park.languageNotAvailable.title': 'Resort info not in your language',
  'app.poi.components.ticketlabel': 'Entry tickets',
  'app.activities.empty.title': 'No activities today',
  'app.activities.empty.text': 'Explore the resort or see what’s nearby.',

  // Digital key
  'app.key.instructionVideoURL': `${web.orlimont}/en/key-video`,
  'app.key.activeKeyActions.instructions.keyInstructions.faq.internet.text':
    'You only need internet once, to activate your key. When the app shows it as active, it opens the door without internet.',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.noneWorked.ctaText':
    'Call the resort reception',

  // Messages, arrival and departure
  'app.notificationcenter.empty': 'Messages from Orlimont about your stay will appear\u00a0here.',
  'app.reservation.arrivalTime': 'Expected arrival time',
  'app.messages.identification.text':
    'Welcome to the resort. Please show proof of identity at reception, as the law requires.\n[Why do we ask?](app.messages.identification.readMore.text)',
  'app.messages.identification.readMore.text':
    'By law, Orlimont Resort has to keep a register of overnight guests. That’s why we ask for proof of identity when you arrive. We only note what kind of document it is. Read more in [Orlimont’s privacy statement](app.settings.privacyUrl).',
  'app.reservation.digitalCleaning.items.cleanDishware': 'Dishwasher loaded and started',
  'app.reservation.digitalCleaning.items.furnitureResetting': 'Furniture back the way you found it',
  'app.reservation.digitalCleaning.items.seperateDisposal': 'Rubbish sorted and in the containers',
  'app.reservation.digitalCleaning.items.finalInspection': 'All checked, nothing left behind',
  'app.reservation.checkoutNow.areYouSureText':
    'This lets the resort reception know you’re leaving. Leave the key fobs and linen in the holiday home, and give it a quick\u00a0sweep.',
  'app.reservation.checkoutNow.confirmationText':
    'You’re checked out. Have a safe journey, and see you soon. {0}{1}',

  // Feedback and companions
  'app.conversation.companion.abortPositive': 'Yes, leave',
  'app.conversation.companion.abortNegative': 'No, continue',

  // Birthday: no mascot lives here
  'app.festivities.birthday.congratulations.text':
    'It’s nearly time for cake. How many candles will you blow out?',
};

export default texts;
