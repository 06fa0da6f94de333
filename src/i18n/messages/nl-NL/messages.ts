const texts = {
  // The message centre
  'app.notificationcenter.messages': 'Berichten',
  'app.notificationcenter.message': 'Bericht',
  'app.notificationcenter.empty': 'Hier vind je berichten van Tovema over je verblijf.',
  'app.notificationcenter.labels.reservation': 'Reservering',
  'app.notificationcenter.labels.booking-info': 'Verblijf',
  'app.notificationcenter.labels.calamity': 'Belangrijk',
  'app.notificationcenter.defaultMessage.title': 'Al je berichten bij elkaar',
  'app.notificationcenter.defaultMessage.text':
    'Hier bewaren we de bevestiging van je reserveringen en ander nieuws over je verblijf.',

  // Messages that the app writes
  'app.messages.reservation': 'Reservering',
  'app.messages.identification.title': 'Laat je identiteitsbewijs zien',
  'app.messages.identification.text':
    'Welkom op het park. Laat bij de receptie even je identiteitsbewijs zien, dat is wettelijk verplicht.\n[Waarom vragen we dit?](app.messages.identification.readMore.text)',

  // Feedback
  'app.conversation.feedback': 'Bedankt dat je de app gebruikt. Wat vind je ervan?',
  'app.conversation.feedback.positive': 'Goed',
  'app.conversation.feedback.negative': 'Niet goed',
  'app.conversation.feedback.neutral': 'Gaat wel',
  'app.conversation.feedback.remarks': 'Wil je nog iets kwijt?',

  // The payment of a booking
  'app.conversation.unpaid': 'Nu {0} betalen',

  // The travel company
  'app.conversation.companion.companion.title': 'Reisgenoot',
  'app.conversation.companion.main.id.infoTextGerman':
    'Bij aankomst moet je je identiteitsbewijs laten zien en het nachtregister tekenen.',
  'app.conversation.companion.main.id.infoTextNonGerman':
    'Laat bij aankomst je identiteitsbewijs zien. Dat is wettelijk verplicht.',
  'app.conversation.companion.abortTitle': 'Stoppen zonder opslaan?',
  'app.conversation.companion.abortText': 'Je wijzigingen gaan dan verloren.',
  'app.conversation.companion.abortPositive': 'Ja',
  'app.conversation.companion.abortNegative': 'Nee',
};

export default texts;
