import type source from '../nl-NL/messages';

const texts: Record<keyof typeof source, string> = {
  // The message centre
  'app.notificationcenter.messages': 'Beskeder',
  'app.notificationcenter.message': 'Besked',
  'app.notificationcenter.empty': 'Her finder du beskeder fra Tovema om dit ophold.',
  'app.notificationcenter.labels.reservation': 'Reservation',
  'app.notificationcenter.labels.booking-info': 'Ophold',
  'app.notificationcenter.labels.calamity': 'Vigtigt',
  'app.notificationcenter.defaultMessage.title': 'Alle dine beskeder samlet ét sted',
  'app.notificationcenter.defaultMessage.text':
    'Her finder du bekræftelser på dine reservationer og nyt om dit ophold.',

  // Messages that the app writes
  'app.messages.reservation': 'Reservation',
  'app.messages.identification.title': 'Husk at vise legitimation',
  'app.messages.identification.text':
    'Velkommen til parken. Vis din legitimation i receptionen. Det er et lovkrav.\n[Hvorfor spørger vi om det?](app.messages.identification.readMore.text)',

  // Feedback
  'app.conversation.feedback': 'Tak, fordi du bruger appen. Hvad synes du om den?',
  'app.conversation.feedback.positive': 'Tilfreds',
  'app.conversation.feedback.negative': 'Utilfreds',
  'app.conversation.feedback.neutral': 'Okay',
  'app.conversation.feedback.remarks': 'Vil du tilføje noget?',

  // The payment of a booking
  'app.conversation.unpaid': 'Betal {0} nu',

  // The travel company
  'app.conversation.companion.companion.title': 'Medrejsende',
  'app.conversation.companion.main.id.infoTextGerman':
    'Ved ankomst skal du vise legitimation og skrive under i gæsteregistret.',
  'app.conversation.companion.main.id.infoTextNonGerman':
    'Vis legitimation ved ankomst. Det er et lovkrav.',
  'app.conversation.companion.abortTitle': 'Vil du stoppe uden at gemme?',
  'app.conversation.companion.abortText': 'Så går dine ændringer tabt.',
  'app.conversation.companion.abortPositive': 'Ja',
  'app.conversation.companion.abortNegative': 'Nej',
};

export default texts;
