import { web } from '@/core/web';
import type source from '../nl-NL/forms';

const texts: Record<keyof typeof source, string> = {
  // The tabs of the steps: one short line, until the step has its value
  'app.forms.step.who.summaryTitle': 'Avec qui',
  'app.forms.step.amount.summaryTitle': 'Combien',
  'app.forms.step.date.summaryTitle': 'Quel jour',
  'app.forms.step.time.summaryTitle': 'Quelle heure',
  'app.forms.step.selection.summaryTitle': 'Choix',
  'app.forms.step.details.summaryTitle': 'Coordonnées',
  'app.forms.step.payment.summaryTitle': 'Paiement',

  // Shown in lower case, so the German text does without a noun
  'app.forms.step.date.other': 'autre jour',

  // The steps
  'app.forms.step.who.title': 'Combien serez-vous\u00a0?',
  'app.forms.validation.peoplelimitreached.part1': 'Quelle bonne idée de réserver\u00a0!',
  'app.forms.validation.peoplelimitreached.part2': 'Vous serez',
  'app.forms.validation.peoplelimitreached.part3':
    'personnes ou plus\u00a0? Contactez-nous, nous vous aiderons volontiers.',
  'app.forms.step.date.title.foodAndDrinks': 'Quand venez-vous manger\u00a0?',
  'app.forms.step.date.title.facilities': 'Quel moment vous convient\u00a0?',
  'app.forms.timeslotselector.noslots':
    'Plus aucun horaire libre ce jour-là. Choisissez un autre jour.',
  'app.forms.facilitybooking.maxUnits': '{0}\u00a0: {1} {2} maximum par réservation',
  'app.forms.step.allergy.title': 'Des allergies\u00a0?',
  'app.forms.step.allergy.lactose': 'Lactose',
  'app.forms.step.allergy.gluten': 'Gluten',
  'app.forms.step.allergy.nuts': 'Fruits à coque',
  'app.forms.step.allergy.other': 'autre',
  'app.forms.step.diet.title': 'Des préférences alimentaires\u00a0?',
  'app.forms.step.diet.none': 'Aucune',
  'app.forms.step.diet.vegetarian': 'Végétarien',
  'app.forms.step.diet.vegan': 'Végane',
  'app.forms.step.diet.other': 'Autre',
  'app.forms.step.allergyDietRemarks.title': 'Précisions sur vos besoins',
  'app.forms.step.contact.title': 'Comment vous joindre\u00a0?',
  'app.forms.step.remarks.title': 'Souhaitez-vous ajouter quelque chose\u00a0?',
  'app.forms.step.summary.title': 'Tout est correct\u00a0?',
  'app.forms.step.payment.title': 'Finalisez le paiement',
  'app.forms.step.confirmation.title': 'C’est réservé\u00a0!',
  'app.forms.step.confirmation.text':
    'Nous avons hâte de vous accueillir. Retrouvez tous les détails dans vos messages.',

  // The last button
  'app.forms.action.makeareservation': 'Réserver',
  'app.forms.action.finishStartPayment': 'Réserver et payer',
  'app.forms.action.order': 'Commander et payer',
  'app.forms.signup': 'S’inscrire',

  // When a table could not be booked
  'app.forms.tablebooking.error.full': 'Cet horaire vient d’être pris. Choisissez-en un autre.',
  'app.forms.tablebooking.error.phone':
    'Ce numéro de téléphone n’est pas valable. Vérifiez-le et réessayez.',
  'app.forms.tablebooking.error.date':
    'Il est encore trop tôt pour réserver ce jour. Choisissez une date plus proche.',

  // The message that a reservation leaves behind
  'app.forms.tablebooking.notification.text': 'Votre table est réservée. À bientôt\u00a0!',

  // The phone number follows
  'app.forms.tablebooking.notification.subnote':
    'Pour modifier ou annuler, contactez le restaurant\u00a0:',

  // Around the number and kind of places, then around day and time
  'app.forms.facilitybooking.result.description1': 'Nous avons bien reçu votre réservation pour ',
  'app.forms.facilitybooking.result.description2': '. Au plaisir de vous accueillir\u00a0: ',
  'app.forms.facilitybooking.result.description3': '.',
  'app.forms.facilitybooking.result.description4':
    'Pas encore payé\u00a0? Pensez à passer à la réception à l’avance.',
  'app.forms.activitybooking.result.description':
    'C’est réservé\u00a0: {0}, pour {1} {2}. Nous vous attendons le {3} à {4}.{5}{6}{7}Retrouvez votre réservation pour {8} dans vos messages.',
  'app.forms.activitybooking.result.place': ' Lieu\u00a0: {0}.',

  // After a number; the plural is a label too
  'app.forms.result.person': 'personne',
  'app.forms.result.person_plural': 'personnes',

  // The bill
  'app.forms.summary.total': 'Total',
  'app.forms.summary.delivery': 'Livraison',

  // Booking a table, a court, a place; the name of the place follows the first
  'app.forms.labels.makeareservationat': 'Réserver\u00a0:',
  'app.forms.labels.amountof': 'Combien de ',
  'app.forms.labels.amountofadults': 'Adultes',
  'app.forms.labels.amountofyoungkids': 'Enfants de 0 à 3 ans',
  'app.forms.labels.amountofkidschairs': 'Chaises hautes',
  'app.forms.labels.amountofolderkids': 'Enfants de 4 à 12 ans',
  'app.forms.labels.allergy': 'Allergies',
  'app.forms.labels.diet': 'Préférences alimentaires',
  'app.forms.labels.remarks': 'Remarques',
  'app.forms.labels.covid':
    'Aucun de nous n’a de symptômes de rhume ou de grippe. C’est nécessaire pour réserver.',
  'app.forms.labels.numberofhouseholds': 'Nombre de foyers',

  // Ordering
  'app.forms.labels.pickOptions': 'Choisissez vos options',
  'app.forms.labels.pickupordelivery': 'Retrait ou livraison\u00a0?',
  'app.forms.labels.when': 'Quand\u00a0?',
  'app.forms.labels.yourorder': 'Votre commande',

  // Who you are and how we reach you
  'app.forms.labels.name': 'Nom',
  'app.forms.labels.fullname': 'Prénom et nom',
  'app.forms.labels.email': 'Adresse e-mail',
  'app.forms.labels.email.explanation': '(pour votre confirmation)',
  'app.forms.error.emailaddress': 'Cette adresse e\u2011mail n’est pas valable. Vérifiez-la.',
  'app.forms.labels.phone': 'Numéro de téléphone',
  'app.forms.error.phone': 'Ce numéro n’est pas valable. Utilisez des chiffres, sans espaces.',
  'app.forms.labels.gender': 'Genre',
  'app.forms.labels.gender.man': 'Homme',
  'app.forms.labels.gender.woman': 'Femme',
  'app.forms.labels.gender.other': 'Non précisé',
  'app.forms.labels.birthDay': 'Date de naissance',
  'app.forms.labels.fillIn': 'À compléter',
  'app.forms.labels.pick': 'Choisir',

  // The address; the house number’s extension stands in a narrow field
  'app.forms.labels.address': 'Adresse',
  'app.forms.labels.country': 'Pays',
  'app.forms.labels.zipcode': 'Code postal',
  'app.forms.labels.houseNumberExtension': 'Bis, ter',
  'app.forms.labels.street': 'Rue',
  'app.forms.labels.city': 'Ville',

  // A booking without its place yet
  'app.forms.labels.campingNumberUnknown': 'Emplacement pas encore connu',
  'app.forms.labels.houseNumberUnknown': 'Numéro pas encore connu',

  // Choosing a password
  'app.forms.labels.password': 'Mot de passe',
  'app.forms.labels.passwordConfirmation': 'Répétez le mot de passe',
  'app.forms.password.strength0': 'Trop faible',
  'app.forms.password.strength1': 'Faible',
  'app.forms.password.strength2': 'Moyen',
  'app.forms.password.strength3': 'Fort',
  'app.forms.password.tipsTitle': 'Pour un mot de passe fort',
  'app.forms.password.tips':
    'Utilisez 8 caractères ou plus\nMélangez lettres, chiffres et symboles',

  // One sentence in three parts; the second is drawn as the link
  'app.forms.privacy.terms.part1': 'J’accepte les',
  'app.forms.privacy.terms.part2': 'conditions générales',
  'app.forms.privacy.terms.part3':
    'et la politique de confidentialité de Tovema, et j’ai 18 ans ou plus.',
  'app.forms.privacy.terms.generalTerms': 'Conditions générales',
  'app.forms.privacy.terms.privacystatement': 'Politique de confidentialité',
  'app.forms.privacy.terms.url': `${web.tovema}/-/media/Files/Legal/shop-terms.pdf?la=fr-FR`,
  'app.forms.privacy.statement.url': `${web.tovema}/-/media/Files/Legal/privacy-statement.pdf?la=fr-FR`,
};

export default texts;
