import type source from '../nl-NL/festivities';

const texts: Record<keyof typeof source, string> = {
  // Easter egg hunt
  'app.festivities.easter': 'Ostereiersuche',
  'app.festivities.easter.one': 'Erwischt, das erste Ei!',
  'app.festivities.easter.two': 'Gut gesehen, das sind zwei!',
  'app.festivities.easter.three': 'Schon drei, weiter so!',
  'app.festivities.easter.four': 'Vier! Was für eine Spürnase',
  'app.festivities.easter.five': 'Fünf! Nur noch eins',
  'app.festivities.easter.six': 'Sechs! Das sind alle',
  'app.festivities.easter.gratulation.title': 'Frohe Ostern!',
  'app.festivities.easter.gratulation.text':
    'Sie haben alle Eier gefunden.\nLust auf eine neue Runde? Schließen Sie diese Seite und schütteln Sie Ihr Handy.',
  'app.festivities.easter.again': 'Der Osterhase hat neue Eier versteckt. Suchen Sie wieder mit?',
  'app.festivities.easter.again.confirm': 'Eier suchen',

  // Wishing tree: banner and wish screen
  'app.festivities.christmas.wishingTree.title':
    'Schmücken Sie den Baum\nmit *Ihrem Weihnachtswunsch*',
  'app.festivities.christmas.wishingTree.text':
    'Wovon träumen Sie zu Weihnachten? Hängen Sie Ihren Wunsch an den Wunschbaum. Unser Team liest alle Wünsche und lässt ein paar davon wahr werden.',
  'app.festivities.christmas.wishingTree.cta': 'Wunsch aufschreiben',
  'app.festivities.christmas.wishingTree.titlePending': '*Danke*\nfür Ihren Weihnachtswunsch',
  'app.festivities.christmas.wishingTree.ctaPending': 'Wunsch ansehen',
  'app.festivities.christmas.wishingTree.titleResult': 'Der Wunschbaum:\n*Ihr Weihnachtswunsch*',
  'app.festivities.christmas.wishingTree.ctaResult': 'Nachsehen, ob er wahr wird',

  // Wishing tree: wish form
  'app.festivities.christmas.wishingTree.makeAWish.title': 'Ihr Weihnachtswunsch',
  'app.festivities.christmas.wishingTree.makeAWish.forWho': 'Für wen ist Ihr Wunsch?',
  'app.festivities.christmas.wishingTree.makeAWish.forWho.me': 'Für mich',
  'app.festivities.christmas.wishingTree.makeAWish.wishLabel': 'Ihr Wunsch',
  'app.festivities.christmas.wishingTree.makeAWish.wishPlaceholder':
    'Zu Weihnachten wünsche ich mir …',
  'app.festivities.christmas.wishingTree.makeAWish.terms':
    'Ich habe die [Teilnahmebedingungen](app.urls.wishingTreeTerms) gelesen.',
  'app.festivities.christmas.wishingTree.makeAWish.consentRecording':
    'Wenn mein Wunsch in Erfüllung geht, dürfen davon Fotos und Videos gemacht werden.',
  'app.festivities.christmas.wishingTree.makeAWish.send': 'Wunsch abschicken',
  'app.festivities.christmas.wishingTree.makeAWish.refused':
    'Ändern Sie etwas an Ihrem Wunsch und versuchen Sie es noch einmal.',

  // Wishing tree: after sending
  'app.festivities.christmas.wishingTree.confirmation.title': 'Danke für Ihren Weihnachtswunsch',
  'app.festivities.christmas.wishingTree.confirmation.text':
    '*Geht Ihr Wunsch in Erfüllung? Dann melden wir uns bei Ihnen.*\n\nMit jedem Wunsch spenden wir für einen guten Zweck. Machen Sie mit?',
  'app.festivities.christmas.wishingTree.confirmation.cta': 'Spenden',
  'app.festivities.christmas.wishingTree.confirmation.header': 'Der Wunschbaum',
  'app.festivities.christmas.wishingTree.confirmation.resultTitle': 'Geht Ihr Wunsch in Erfüllung?',
  'app.festivities.christmas.wishingTree.confirmation.resultText':
    'Dann erhalten Sie eine Nachricht in der App. Wie alles abläuft, steht in den [Teilnahmebedingungen](app.urls.wishingTreeTerms).',
  'app.festivities.christmas.wishingTree.confirmation.donateTitle': 'Gemeinsam Gutes tun',
  'app.festivities.christmas.wishingTree.confirmation.donateText':
    'Mit jedem Wunsch spenden wir für einen guten Zweck. Machen Sie mit? [Jetzt spenden]({0})',
  'app.festivities.christmas.wishingTree.confirmation.donateNowCTA': 'Spenden',
  'app.festivities.christmas.wishingTree.confirmation.cardTitlePending':
    'Mein Weihnachtswunsch für {0}',
  'app.festivities.christmas.wishingTree.confirmation.cardTitleResult': 'Hallo {0}!',
  'app.festivities.christmas.wishingTree.result.notGrantedMessage':
    'Vielen Dank für Ihren schönen Wunsch. Wir können leider nur wenige erfüllen, und Ihrer war diesmal nicht dabei.\n\nHerzliche Grüße, Ihr Team {0}',

  // Birthday: banner, sound popup and balloons
  'app.festivities.birthday.banner.title.pending': '*Hurra, {0}!*\nHeute ist der große Tag',
  'app.festivities.birthday.banner.title.tryAgain': 'Zum Geburtstag viel Glück, {0}!',
  'app.festivities.birthday.banner.subtitle.pending': 'Eine Überraschung wartet auf Sie',
  'app.festivities.birthday.banner.subtitle.tryAgain': 'Lust auf noch eine Runde?',
  'app.festivities.birthday.banner.cta.pending': 'Geschenk auspacken',
  'app.festivities.birthday.banner.cta.tryAgain': 'Noch einmal feiern',
  'app.festivities.birthday.popup.title': 'Schalten Sie den Ton ein',
  'app.festivities.birthday.popup.text': 'Mit Ton macht diese Party am meisten Spaß.',
  'app.festivities.birthday.popup.ctaText': 'Party starten',
  'app.festivities.birthday.ballooning.title': 'Lassen Sie alle Ballons platzen!',
  'app.festivities.birthday.ballooning.text': 'Die Party beginnt',

  // Birthday: celebration and microphone
  'app.festivities.birthday.congratulations.title': 'Alles Gute zum Geburtstag!',
  'app.festivities.birthday.congratulations.text':
    'Gleich gibt es Torte, und Eule Pimmo tanzt schon für Sie. Wie viele Kerzen pusten Sie aus?',
  'app.festivities.birthday.congratulations.cta': 'Kerzen auspusten',
  'app.festivities.birthday.micPermission.title': 'Bereit für die Party?',
  'app.festivities.birthday.micPermission.text':
    'Zum Auspusten der Kerzen brauchen Sie das Mikrofon Ihres Handys.',
  'app.festivities.birthday.micPermission.cta': 'Mikrofon einschalten',
  'app.festivities.birthday.micPermission.ctaAlt': 'Weiter ohne Mikrofon',
  'app.festivities.birthday.micPermissions.subtext':
    'Sie können das Mikrofon später in den Einstellungen wieder ausschalten.',

  // Birthday: cake
  'app.festivities.birthday.cake.title': 'Zeit für Torte',
  'app.festivities.birthday.cake.explainer.title': 'Eins, zwei, drei …',
  'app.festivities.birthday.cake.explainer.textLineOne': '*Pusten Sie ins Mikrofon*',
  'app.festivities.birthday.cake.explainer.textLineOneAlt': '*Tippen Sie auf die Torte*',
  'app.festivities.birthday.cake.explainer.textLineTwo': 'und die Kerzen gehen aus',
  'app.festivities.birthday.cake.success.title': 'Die Kerzen sind aus!',
  'app.festivities.birthday.cake.success.text':
    'Der Partymodus ist an. Das ganze Team wünscht Ihnen einen wunderschönen Geburtstag.',
  'app.festivities.birthday.cake.success.cta': 'Girlanden aufhängen',
};

export default texts;
