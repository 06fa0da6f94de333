/*
 * Turns three image paths into a list of five guides that cover both holiday homes and camping
 * pitches. The paths land in the guides on arriving at a house, on the region and on the evening,
 * while the other images and all texts are fixed. Texts are written as objects with the keys nl,
 * de, fr, da and en, so their order doesn't matter, unlike the arguments of `say` in
 * `orlimont.ts`. Which guests a guide is meant for follows from its `unitTypes`, which is put
 * together from the two lists below.
 */
import { type Guide, guide, stepByStep, tip } from './guide.ts';

/**
 * Used alone for arriving at and leaving a house, since those texts are about a door lock, beds, a
 * dishwasher and heating. The region and evening guides spread it together with `pitches`, which
 * gives ['BUNGALOW', 'CAMPING']. In total 'BUNGALOW' occurs in four of the five guides: a type
 * added here therefore also gets the cleaning tasks of 'leave-house', not just the general tips.
 * The long text of that guide separates its four paragraphs with `<br/><br/>`, so a translation
 * needs the same three breaks to keep the paragraphs apart.
 */
const houses = ['BUNGALOW'];
/**
 * Used alone for 'arrive-pitch', which sends guests straight to their pitch and tells them about
 * the power supply. With the two shared guides, 'CAMPING' occurs in three of the five. It is a
 * separate list because arrival differs in more than wording: the pitch guide has `fromArrivalDay`
 * '-10' where the house guide has '-14', and two steps instead of three. Text in the region and
 * evening guides reaches both groups, so it can't assume a house, a door or a kitchen.
 */
const pitches = ['CAMPING'];

/**
 * What one park has to supply. The three fields are required and have no default, so a call that
 * leaves one out doesn't compile. The values are used as they come, without a check that the image
 * exists; the fixed images in this file have paths such as '/pictures/living.jpg'. The name of the
 * park is not a field, because the texts carry the placeholder `{ParkName}`, for instance at the
 * barrier and in the farewell. Each field serves a single guide, in which it appears twice, so
 * another picture for one field leaves the other four guides as they are.
 */
interface Pictures {
  /**
   * Image of 'arrive-house' itself and of its last step, where the guest opens the door with a
   * phone. The two steps in between have fixed images, so the guide starts and ends with the same
   * picture. It should therefore show a house from the outside, with the door if possible.
   * 'leave-house' doesn't use it: its images are the same for all parks, and so are those of the
   * pitch guide.
   */
  house: string;
  /**
   * Image of the region guide and of its first tip, the early walk that starts behind reception.
   * The second tip, on renting a bicycle, keeps its fixed image. This guide is for houses and
   * pitches alike, so a picture of the surroundings suits it better than one of a particular
   * house. The title above it contains `{ParkName}`, which makes a view that belongs to this park
   * the natural choice.
   */
  outside: string;
  /**
   * Image of the evening guide and of its one tip, so the guide shows no other picture. The tip is
   * the same for all parks and tells of water that turns red before sunset and of herons, so
   * choose a picture that has water in it. The `id` 'evening' is a literal that happens to match
   * this field's name: renaming the field doesn't change the guide's key.
   */
  evening: string;
}

/**
 * Returns the guides for one of Tovema's parks. The texts are the same for all parks, but each park
 * has its own images.
 */
export const guidesWith = ({ house, outside, evening }: Pictures): Guide[] => [
  guide(
    {
      id: 'arrive-house',
      superTitle: stepByStep,
      title: {
        nl: 'Zo kom je je *huisje* in',
        de: 'Hinein ins *Ferienhaus*',
        fr: 'Entrez *chez vous*',
        da: 'Ind i dit *feriehus*',
        en: 'Into your *holiday home*',
      },
      image: house,
      unitTypes: houses,
      fromArrivalDay: '-14',
    },
    {
      title: {
        nl: 'Vink je taken af *voor je vertrekt*',
        de: 'Aufgaben *vor der Abfahrt* erledigen',
        fr: 'Terminez vos tâches *avant de partir*',
        da: 'Klar opgaverne, *før du kører*',
        en: 'Check off your tasks *before you leave*',
      },
      image: '/pictures/living.jpg',
      text: {
        nl: 'Geef thuis alvast door wie er meekomt en hoe laat je er bent. Dan ben je straks zo klaar bij de receptie.',
        de: 'Sagen Sie uns schon zu Hause, wer mitkommt und wann Sie da sind. Dann geht es an der Rezeption ganz schnell.',
        fr: 'Dites-nous de chez vous qui vient et à quelle heure vous arrivez. Le passage à la réception ne prendra qu’un instant.',
        da: 'Fortæl os hjemmefra, hvem der kommer med, og hvornår I er her. Så går det hurtigt i receptionen.',
        en: 'Tell us from home who is coming and when you will be here. Then reception takes no more than a moment.',
      },
    },
    {
      title: {
        nl: 'Rijd naar *de slagboom*',
        de: 'Fahren Sie an *die Schranke*',
        fr: 'Avancez jusqu’à *la barrière*',
        da: 'Kør hen til *bommen*',
        en: 'Drive up to *the barrier*',
      },
      image: '/pictures/reception.jpg',
      text: {
        nl: 'De slagboom van {ParkName} herkent je kenteken en gaat vanzelf open. Blijft hij dicht? Druk op de knop, dan helpen we je meteen.',
        de: 'Die Schranke von {ParkName} erkennt Ihr Kennzeichen und öffnet sich von selbst. Bleibt sie zu? Drücken Sie den Knopf, wir helfen sofort.',
        fr: 'La barrière de {ParkName} reconnaît votre plaque et s’ouvre toute seule. Elle reste fermée ? Appuyez sur le bouton, nous arrivons.',
        da: 'Bommen ved {ParkName} kender din nummerplade og åbner af sig selv. Bliver den nede? Tryk på knappen, så hjælper vi med det samme.',
        en: 'The barrier at {ParkName} knows your number plate and opens by itself. Does it stay down? Press the button and we will help you right away.',
      },
    },
    {
      title: {
        nl: 'Open de deur *met je telefoon*',
        de: 'Öffnen Sie die Tür *mit dem Handy*',
        fr: 'Ouvrez la porte *avec votre téléphone*',
        da: 'Åbn døren *med telefonen*',
        en: 'Open the door *with your phone*',
      },
      image: house,
      text: {
        nl: 'Tik op de sleutel onder in de app en houd je telefoon tegen het slot. Hoor je de klik? Dan begint je vakantie.',
        de: 'Tippen Sie unten in der App auf den Schlüssel und halten Sie das Handy an das Schloss. Macht es klick? Dann beginnt Ihr Urlaub.',
        fr: 'Touchez la clé en bas de l’application et tenez votre téléphone contre la serrure. Vous entendez le clic ? Les vacances commencent.',
        da: 'Tryk på nøglen nederst i appen, og hold telefonen mod låsen. Hører du et klik? Så begynder ferien.',
        en: 'Tap the key at the bottom of the app and hold your phone against the lock. Hear the click? Then your holiday begins.',
      },
    },
  ),
  guide(
    {
      id: 'arrive-pitch',
      superTitle: stepByStep,
      title: {
        nl: 'Naar je *kampeerplaats*',
        de: 'Auf Ihren *Stellplatz*',
        fr: 'Votre *emplacement*',
        da: 'Tjek ind på din *plads*',
        en: 'Onto your *pitch*',
      },
      image: '/pictures/camping.jpg',
      unitTypes: pitches,
      fromArrivalDay: '-10',
    },
    {
      title: {
        nl: 'Rijd meteen door *naar je plaats*',
        de: 'Fahren Sie gleich *zu Ihrem Platz*',
        fr: 'Allez droit *à votre emplacement*',
        da: 'Kør direkte *til din plads*',
        en: 'Drive straight *to your pitch*',
      },
      image: '/pictures/caravan.jpg',
      text: {
        nl: 'Vanaf 13:00 uur is je plaats vrij. Het nummer staat in de app en op het paaltje bij het gras.',
        de: 'Ab 13:00 Uhr ist Ihr Platz frei. Die Nummer steht in der App und auf dem Pfosten am Rasen.',
        fr: 'Votre emplacement est libre à partir de 13:00. Son numéro figure dans l’application et sur le piquet au bord de l’herbe.',
        da: 'Fra kl. 13.00 er din plads fri. Nummeret står i appen og på pælen ved græsset.',
        en: 'Your pitch is free from 13:00. Its number is in the app and on the post by the grass.',
      },
    },
    {
      title: {
        nl: 'Sluit *stroom en water* aan',
        de: 'Schließen Sie *Strom und Wasser* an',
        fr: 'Branchez *l’eau et l’électricité*',
        da: 'Tilslut *strøm og vand*',
        en: 'Connect *power and water*',
      },
      image: '/pictures/camping.jpg',
      text: {
        nl: 'De aansluitkast staat achter op je plaats. Je hebt 10 ampère: genoeg voor de koelkast en een pot koffie.',
        de: 'Der Anschlusskasten steht hinten auf Ihrem Platz. Sie haben 10 Ampere: genug für Kühlschrank und Kaffee.',
        fr: 'La borne se trouve au fond de l’emplacement. Vous avez 10 ampères : de quoi brancher le frigo et faire du café.',
        da: 'Standeren står bagest på pladsen. Du har 10 ampere: nok til køleskabet og en kande kaffe.',
        en: 'The hook-up stands at the back of your pitch. You have 10 amps: enough for the fridge and a pot of coffee.',
      },
    },
  ),
  guide(
    {
      id: 'region',
      superTitle: tip,
      title: {
        nl: 'Rond *{ParkName}*',
        de: 'Rund um *{ParkName}*',
        fr: 'Autour de *{ParkName}*',
        da: 'Omkring *{ParkName}*',
        en: 'Around *{ParkName}*',
      },
      image: outside,
      unitTypes: [...houses, ...pitches],
    },
    {
      title: {
        nl: 'Sta één keer *vroeg* op',
        de: 'Stehen Sie einmal *früh* auf',
        fr: 'Levez-vous *tôt*, une fois',
        da: 'Stå *tidligt* op en enkelt gang',
        en: 'Get up *early* just once',
      },
      image: outside,
      text: {
        nl: 'De gele wandeling begint achter de receptie en duurt een uur. Voor acht uur heb je het pad voor jezelf.',
        de: 'Die gelbe Wanderung beginnt hinter der Rezeption und dauert eine Stunde. Vor acht Uhr haben Sie den Weg für sich.',
        fr: 'Le sentier jaune part de derrière la réception et prend une heure. Avant 8 heures, il est à vous.',
        da: 'Den gule rute begynder bag receptionen og tager en time. Før klokken otte har du stien for dig selv.',
        en: 'The yellow walk starts behind reception and takes an hour. Before eight you have the path to yourself.',
      },
    },
    {
      title: {
        nl: 'Huur *een fiets*',
        de: 'Leihen Sie *ein Fahrrad*',
        fr: 'Louez *un vélo*',
        da: 'Lej *en cykel*',
        en: 'Rent *a bicycle*',
      },
      image: '/pictures/bicycles.jpg',
      text: {
        nl: 'Bij de receptie staan fietsen in alle maten, ook met een kinderzitje. De mooiste routes hebben we voor je uitgezet.',
        de: 'An der Rezeption stehen Räder in allen Größen, auch mit Kindersitz. Die schönsten Touren haben wir für Sie zusammengestellt.',
        fr: 'La réception loue des vélos de toutes les tailles, aussi avec siège enfant. Nous avons tracé les plus beaux parcours pour vous.',
        da: 'Ved receptionen står der cykler i alle størrelser, også med barnesæde. Vi har fundet de smukkeste ruter til dig.',
        en: 'Reception has bicycles in all sizes, child seats too. We have picked out the loveliest routes for you.',
      },
      link: {
        url: 'https://www.tovema.example/cycling',
        text: {
          nl: 'Bekijk de routes',
          de: 'Touren ansehen',
          fr: 'Voir les parcours',
          da: 'Se ruterne',
          en: 'View the routes',
        },
      },
    },
  ),
  guide(
    {
      id: 'evening',
      superTitle: tip,
      title: {
        nl: 'Na *het eten*',
        de: 'Nach *dem Essen*',
        fr: 'Après *le dîner*',
        da: 'Efter *aftensmaden*',
        en: 'After *dinner*',
      },
      image: evening,
      unitTypes: [...houses, ...pitches],
      fromArrivalDay: '1',
    },
    {
      title: {
        nl: 'Neem een deken mee *naar het water*',
        de: 'Mit einer Decke *ans Wasser*',
        fr: 'Une couverture *au bord de l’eau*',
        da: 'Tag et tæppe med *ned til vandet*',
        en: 'Take a blanket *to the water*',
      },
      image: evening,
      text: {
        nl: 'Een half uur voor zonsondergang kleurt het water rood. Stil zijn loont: dan komen de reigers.',
        de: 'Eine halbe Stunde vor Sonnenuntergang färbt sich das Wasser rot. Leise sein lohnt sich: Dann kommen die Reiher.',
        fr: 'Une demi-heure avant le coucher du soleil, l’eau devient rouge. Restez discrets : les hérons viennent alors.',
        da: 'En halv time før solnedgang bliver vandet rødt. Det kan betale sig at være stille: Så kommer hejrerne.',
        en: 'Half an hour before sunset the water turns red. It pays to be quiet: that is when the herons come.',
      },
    },
  ),
  guide(
    {
      id: 'leave-house',
      superTitle: stepByStep,
      title: {
        nl: 'Voor je *vertrekt*',
        de: 'Bevor Sie *abreisen*',
        fr: 'Avant *de partir*',
        da: 'Før du *rejser hjem*',
        en: 'Before you *leave*',
      },
      image: '/pictures/bedroom.jpg',
      unitTypes: houses,
      fromDepartureDay: '-2',
    },
    {
      title: {
        nl: 'Ruim het huisje *op*',
        de: 'Räumen Sie das Haus *auf*',
        fr: '*Rangez* la maison',
        da: '*Ryd op* i huset',
        en: '*Tidy up* the house',
      },
      image: '/pictures/living.jpg',
      text: {
        nl: 'Haal de bedden af en leg het linnengoed bij de voordeur. Zet de vaatwasser aan; die mag gerust nog draaien als je weggaat.<br/><br/>Breng je afval naar het afvalpunt. Glas, papier en restafval hebben elk een eigen bak.<br/><br/>Veeg de vloer, zet de meubels terug en doe de ramen dicht. Zet de verwarming op 15 graden.<br/><br/>Kijk nog eens onder de bedden en in de kasten. Daar vinden we de meeste knuffels, opladers en zwemspullen terug.',
        de: 'Ziehen Sie die Betten ab und legen Sie die Wäsche an die Haustür. Schalten Sie die Spülmaschine ein; sie darf ruhig noch laufen, wenn Sie fahren.<br/><br/>Bringen Sie Ihren Müll zur Abfallstelle. Glas, Papier und Restmüll haben je einen eigenen Behälter.<br/><br/>Fegen Sie den Boden, stellen Sie die Möbel zurück und schließen Sie die Fenster. Stellen Sie die Heizung auf 15 Grad.<br/><br/>Schauen Sie noch einmal unter die Betten und in die Schränke. Dort finden wir die meisten Kuscheltiere, Ladegeräte und Badesachen.',
        fr: 'Défaites les lits et déposez le linge près de la porte d’entrée. Lancez le lave-vaisselle ; il peut tourner après votre départ.<br/><br/>Portez vos déchets au point déchets. Le verre, le papier et le reste ont chacun leur bac.<br/><br/>Balayez le sol, remettez les meubles en place et fermez les fenêtres. Réglez le chauffage sur 15 degrés.<br/><br/>Regardez encore sous les lits et dans les placards. C’est là que nous retrouvons doudous, chargeurs et maillots de bain.',
        da: 'Tag sengetøjet af, og læg det ved hoveddøren. Tænd opvaskemaskinen; den må gerne køre, når du tager af sted.<br/><br/>Bring affaldet hen til affaldspladsen. Glas, papir og restaffald har hver sin beholder.<br/><br/>Fej gulvet, sæt møblerne på plads, og luk vinduerne. Skru varmen ned til 15 grader.<br/><br/>Kig en ekstra gang under sengene og i skabene. Det er her, vi finder de fleste bamser, opladere og badetøj.',
        en: 'Strip the beds and leave the linen by the front door. Switch on the dishwasher; it may still be running when you go.<br/><br/>Take your rubbish to the waste point. Glass, paper and the rest each have a bin of their own.<br/><br/>Sweep the floor, put the furniture back and close the windows. Turn the heating down to 15 degrees.<br/><br/>Look under the beds and in the cupboards once more. That is where we find most cuddly toys, chargers and swimming things.',
      },
    },
    {
      title: {
        nl: 'Check *uit* met de app',
        de: 'Checken Sie mit der App *aus*',
        fr: 'Faites le *check-out* dans l’application',
        da: 'Tjek *ud* i appen',
        en: 'Check *out* with the app',
      },
      image: '/pictures/dusk.jpg',
      text: {
        nl: 'Trek de deur achter je dicht en check uit in de app. Goede reis, en tot ziens op {ParkName}!',
        de: 'Ziehen Sie die Tür hinter sich zu und checken Sie in der App aus. Gute Reise und bis bald in {ParkName}!',
        fr: 'Fermez la porte derrière vous et faites le check-out dans l’application. Bon retour, et à bientôt à {ParkName} !',
        da: 'Luk døren efter dig, og tjek ud i appen. God tur hjem, og på gensyn på {ParkName}!',
        en: 'Pull the door shut behind you and check out in the app. Safe journey, and see you again at {ParkName}!',
      },
    },
  ),
];
