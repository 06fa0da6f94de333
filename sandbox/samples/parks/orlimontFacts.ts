import type { Facility } from '../park.ts';
import { say } from '../texts.ts';
import { factsOf } from './goodToKnow.ts';

const fact = factsOf('ORX');

export const orlimontFacts = (): Facility[] => [
  fact('arrival', {
    name: say('Aankomst', 'Anreise', 'Arrivée', 'Ankomst', 'Arrival'),
    description: say(
      'Je suite is klaar vanaf 15:00 uur. Ben je er eerder? De Moestuin dekt een tafel voor de lunch, en we letten op je koffers.',
      'Ihre Suite ist ab 15:00 Uhr bereit. Sie sind früher da? De Moestuin deckt mittags einen Tisch für Sie, und wir achten auf Ihre Koffer.',
      'Votre suite est prête à partir de 15:00. Vous êtes en avance ? De Moestuin vous dresse une table pour le déjeuner, et nous gardons vos valises.',
      'Din suite er klar fra kl. 15.00. Er du her før? De Moestuin dækker op til frokost, og vi passer på kufferterne.',
      'Your suite is ready from 15:00. Here earlier? De Moestuin will lay a table for lunch, and we look after your cases.',
    ),
  }),
  fact('parking', {
    name: say(
      'Parkeren bij het landhuis',
      'Parken am Herrenhaus',
      'Parking du manoir',
      'Parkering ved herregården',
      'Parking by the manor',
    ),
    description: say(
      'Je auto blijft bij het landhuis; tussen de suites rijdt niemand. Zware koffers? We brengen ze met het wagentje.',
      'Ihr Auto bleibt am Herrenhaus; zwischen den Suiten fährt niemand. Schwere Koffer? Wir bringen sie mit dem Wägelchen.',
      'Votre voiture reste près du manoir : personne ne roule entre les suites. Des valises lourdes ? Nous les apportons en voiturette.',
      'Bilen bliver ved herregården; ingen kører mellem suiterne. Tunge kufferter? Vi kører dem hen til dig i den lille vogn.',
      'Your car stays by the manor; nobody drives between the suites. Heavy cases? We bring them over in the buggy.',
    ),
  }),
  fact('wifi', {
    name: say('Wifi', 'WLAN', 'Wifi', 'Wi-Fi', 'Wi-Fi'),
    categories: ['goodToKnow', 'wifi'],
    description: say(
      'Kies het netwerk ‘Orlimont’ en vul je naam en boekingsnummer in. Het werkt overal, behalve in de spa: daar rusten telefoons mee.',
      'Wählen Sie das Netz „Orlimont“ und geben Sie Ihren Namen und Ihre Buchungsnummer ein. Es reicht überall hin, nur nicht ins Spa: Dort ruhen auch die Handys.',
      'Choisissez le réseau « Orlimont », puis saisissez votre nom et votre numéro de réservation. Il passe partout, sauf au spa : les téléphones s’y reposent aussi.',
      'Vælg netværket »Orlimont«, og skriv dit navn og bookingnummer. Det virker overalt, kun ikke i spaen: Der holder telefonerne også fri.',
      'Choose the network ‘Orlimont’ and enter your name and booking number. It works everywhere except in the spa, where phones take a rest too.',
    ),
  }),
  fact('spa', {
    name: say('Naar de spa', 'Ins Spa', 'Au spa', 'I spaen', 'To the spa'),
    description: say(
      'Badjassen en slippers liggen in je kast. De deur van de spa gaat open met je pincode. Kinderen zijn welkom tot 18:00 uur.',
      'Bademäntel und Slipper liegen in Ihrem Schrank. Die Tür zum Spa öffnet sich mit Ihrem PIN-Code. Kinder sind bis 18:00 Uhr willkommen.',
      'Peignoirs et chaussons sont dans votre armoire. La porte du spa s’ouvre avec votre code PIN. Les enfants sont les bienvenus jusqu’à 18:00.',
      'Badekåber og slippers ligger i skabet. Døren til spaen åbnes med din pinkode. Børn er velkomne indtil kl. 18.00.',
      'Robes and slippers are in your wardrobe. The door to the spa opens with your PIN. Children are welcome until 18:00.',
    ),
  }),
  fact('pets', {
    name: say('Huisdieren', 'Haustiere', 'Animaux', 'Kæledyr', 'Pets'),
    description: say(
      'Je hond mag mee. Er staat een mand klaar in je suite; in de spa en het restaurant wacht hij even buiten.',
      'Ihr Hund ist willkommen. In der Suite steht ein Körbchen bereit; vor Spa und Restaurant wartet er kurz draußen.',
      'Votre chien est le bienvenu. Un panier l’attend dans la suite ; devant le spa et le restaurant, il patiente dehors.',
      'Din hund må komme med. Der står en kurv klar i suiten; ved spaen og restauranten venter den lige udenfor.',
      'Your dog is welcome. A basket is ready in your suite; outside the spa and the restaurant it waits for a moment.',
    ),
  }),
  fact('charging', {
    name: say(
      'Je auto opladen',
      'Elektrisch laden',
      'Recharge de la voiture',
      'Ladestation til bilen',
      'Charging your car',
    ),
    description: say(
      'Bij het landhuis staan acht laadpalen. Geef ons je sleutel, dan maken wij plaats zodra je auto vol is.',
      'Am Herrenhaus stehen acht Ladesäulen. Geben Sie uns Ihren Schlüssel, dann fahren wir Ihr Auto weg, sobald es voll ist.',
      'Huit bornes vous attendent près du manoir. Laissez-nous la clé : nous déplacerons votre voiture une fois chargée.',
      'Ved herregården står otte ladestandere. Giv os nøglen, så flytter vi bilen, når den er ladet op.',
      'There are eight charging points by the manor. Leave us your key, and we will move your car once it is full.',
    ),
  }),
];
