/*
 * Builds the sample guides for stays in a suite, from the invitation to fill in arrival details at
 * home to checking out. A call to `guide` takes one object that describes the guide as a whole,
 * followed by one object for each step or tip, and the order of the arguments is the reading
 * order. Texts go through `say`, whose five arguments stand in the order Dutch, German, French,
 * Danish, English. That order is the sole link between a text and its language, so two swapped
 * lines still compile but put a text under the wrong language.
 */
import { say } from '../texts.ts';
import { type Guide, guide, stepByStep, tip } from './guide.ts';

/**
 * The four guides below share this list, so a type added here widens the arrival, region, evening
 * and departure guides in one go. A guide that must differ needs a list of its own. The value is
 * an array even with one entry, because a guide can cover several types: in `tovema.ts` the region
 * guide has both 'BUNGALOW' and 'CAMPING'. The texts speak of a suite, but the string here is the
 * same 'BUNGALOW' that `tovema.ts` uses for its holiday homes, so don't derive this value from the
 * wording.
 */
const unitTypes = ['BUNGALOW'];

/**
 * The `guide` and `say` calls run again on each call, as nothing is cached. An `id` is unique
 * within this list only: 'region' and 'evening' also occur in `tovema.ts`, so a lookup needs the
 * park as well. Days are strings with an optional minus sign, such as '-14' and '1' for
 * `fromArrivalDay` and '-2' for `fromDepartureDay`; the region guide has neither. In titles, one
 * pair of asterisks marks a phrase, and its place differs by language: 'Leave the rest *to us*'
 * but 'Den Rest *machen wir*'. `{ParkName}` leaves this function unfilled, so keep it literally in
 * all five languages.
 */
export const orlimontGuides = (): Guide[] => [
  guide(
    {
      id: 'arrive-suite',
      superTitle: stepByStep,
      title: say(
        'Naar je *suite*',
        'In Ihre *Suite*',
        'Jusqu’à votre *suite*',
        'Ind i din *suite*',
        'To your *suite*',
      ),
      image: '/pictures/dusk.jpg',
      unitTypes,
      fromArrivalDay: '-14',
    },
    {
      title: say(
        'Vertel ons *hoe laat je komt*',
        'Sagen Sie uns, *wann Sie kommen*',
        'Dites-nous *quand vous arrivez*',
        'Fortæl os, *hvornår du kommer*',
        'Tell us *when you will be here*',
      ),
      image: '/pictures/lobby.jpg',
      text: say(
        'Vul thuis alvast in wie er meekomt en hoe laat je er bent. Dan staat alles klaar als je binnenkomt.',
        'Tragen Sie schon zu Hause ein, wer mitkommt und wann Sie da sind. Dann ist alles vorbereitet, wenn Sie eintreten.',
        'Indiquez de chez vous qui vient et à quelle heure. Tout sera prêt quand vous entrerez.',
        'Skriv hjemmefra, hvem der kommer med, og hvornår du er her. Så er alt klar, når du træder ind.',
        'Fill in at home who is coming and when. Then everything is ready as you walk in.',
      ),
    },
    {
      title: say(
        'Volg *de beuken*',
        'Folgen Sie *den Buchen*',
        'Suivez *les hêtres*',
        'Følg *bøgene*',
        'Follow *the beeches*',
      ),
      image: '/pictures/beeches.jpg',
      text: say(
        'De oprijlaan brengt je naar het landhuis. Parkeer rechts ervan; je suite ligt een paar minuten lopen het bos in.',
        'Die Allee führt Sie zum Herrenhaus. Der Parkplatz liegt rechts davon; zu Ihrer Suite gehen Sie ein paar Minuten durch den Wald.',
        'L’allée mène au manoir. Le parking est à droite ; votre suite se trouve à quelques minutes à pied, dans les bois.',
        'Alléen fører til herregården. Parker til højre for den; derfra er der få minutters gang til din suite i skoven.',
        'The avenue leads to the manor. Park to the right of it; your suite is a few minutes’ walk into the wood.',
      ),
    },
    {
      title: say(
        'Houd je telefoon *tegen het slot*',
        'Halten Sie das Handy *an das Schloss*',
        'Tenez votre téléphone *contre la serrure*',
        'Hold telefonen *mod låsen*',
        'Hold your phone *against the lock*',
      ),
      image: '/pictures/dusk.jpg',
      text: say(
        'Tik onder in de app op de sleutel. Bij de spa toets je een pincode in; die staat bij je sleutel.',
        'Tippen Sie unten in der App auf den Schlüssel. Am Spa geben Sie einen PIN-Code ein; er steht bei Ihrem Schlüssel.',
        'Touchez la clé en bas de l’application. Au spa, composez un code PIN : il figure à côté de votre clé.',
        'Tryk på nøglen nederst i appen. Ved spaen taster du en pinkode; den står ved din nøgle.',
        'Tap the key at the bottom of the app. At the spa you type in a PIN, which you find with your key.',
      ),
    },
  ),
  guide(
    {
      id: 'region',
      superTitle: tip,
      title: say(
        'Rond *{ParkName}*',
        'Rund um *{ParkName}*',
        'Autour de *{ParkName}*',
        'Omkring *{ParkName}*',
        'Around *{ParkName}*',
      ),
      image: '/pictures/castle.jpg',
      unitTypes,
    },
    {
      title: say(
        'Drink thee *tussen de rozen*',
        'Trinken Sie Tee *zwischen Rosen*',
        'Prenez le thé *parmi les roses*',
        'Drik te *mellem roserne*',
        'Take tea *among the roses*',
      ),
      image: '/pictures/castle.jpg',
      text: say(
        'De kasteeltuinen van Beukenhorst liggen een kwartier fietsen van je suite. Op dinsdag is het er het stilst.',
        'Die Schlossgärten Beukenhorst erreichen Sie mit dem Rad in einer Viertelstunde. Dienstags ist es dort am ruhigsten.',
        'Les jardins du château de Beukenhorst sont à un quart d’heure à vélo. Le mardi, ils sont presque à vous.',
        'Slotshaverne Beukenhorst ligger et kvarter væk på cykel. Om tirsdagen er der roligst.',
        'The castle gardens of Beukenhorst are a quarter of an hour away by bicycle. Tuesday is the quietest day.',
      ),
    },
    {
      title: say(
        'Fiets *naar de wijngaard*',
        'Radeln Sie *zum Weingut*',
        'À vélo *jusqu’au vignoble*',
        'Cykl *til vingården*',
        'Cycle *to the vineyard*',
      ),
      image: '/pictures/vineyard.jpg',
      text: say(
        'Achttien kilometer door de heuvels. Wij zetten de fietsen voor je klaar bij het landhuis.',
        'Achtzehn Kilometer durch die Hügel. Wir stellen Ihnen die Räder am Herrenhaus bereit.',
        'Dix-huit kilomètres dans les collines. Les vélos vous attendent devant le manoir.',
        'Atten kilometer gennem bakkerne. Vi stiller cyklerne klar ved herregården.',
        'Eighteen kilometres through the hills. We will have the bicycles ready for you at the manor.',
      ),
      link: {
        url: 'https://www.orlimont.example/cycling',
        text: say(
          'Bekijk de route',
          'Route ansehen',
          'Voir le parcours',
          'Se ruten',
          'View the route',
        ),
      },
    },
  ),
  guide(
    {
      id: 'evening',
      superTitle: tip,
      title: say(
        'Na *het eten*',
        'Nach *dem Essen*',
        'Après *le dîner*',
        'Efter *aftensmaden*',
        'After *dinner*',
      ),
      image: '/pictures/spa.jpg',
      unitTypes,
      fromArrivalDay: '1',
    },
    {
      title: say(
        'Zwem *onder de sterren*',
        'Schwimmen Sie *unter den Sternen*',
        'Nagez *sous les étoiles*',
        'Svøm *under stjernerne*',
        'Swim *under the stars*',
      ),
      image: '/pictures/spa.jpg',
      text: say(
        'Het buitenbad van de spa is 36 graden, ook in de winter. Na acht uur is het er stil.',
        'Das Außenbecken des Spa hat 36 Grad, auch im Winter. Ab acht Uhr ist es dort still.',
        'Le bassin extérieur du spa est à 36 degrés, même en hiver. Après 20 heures, le silence règne.',
        'Spaens udendørs bassin er 36 grader, også om vinteren. Efter klokken otte er der stille.',
        'The outdoor pool of the spa is at 36 degrees, even in winter. After eight it is quiet there.',
      ),
    },
  ),
  guide(
    {
      id: 'leave-suite',
      superTitle: stepByStep,
      title: say(
        'Voor je *vertrekt*',
        'Bevor Sie *abreisen*',
        'Avant *de partir*',
        'Før du *rejser hjem*',
        'Before you *leave*',
      ),
      image: '/pictures/bedroom.jpg',
      unitTypes,
      fromDepartureDay: '-2',
    },
    {
      title: say(
        'Laat de rest *aan ons* over',
        'Den Rest *machen wir*',
        'Nous faisons *le reste*',
        'Vi klarer *resten*',
        'Leave the rest *to us*',
      ),
      image: '/pictures/living.jpg',
      text: say(
        'Zet de vaatwasser aan, breng het afval weg en kijk nog één keer in de kasten. Meer hoef je niet te doen.',
        'Schalten Sie den Geschirrspüler ein, bringen Sie den Müll weg und schauen Sie noch einmal in die Schränke. Mehr brauchen Sie nicht zu tun.',
        'Lancez le lave-vaisselle, sortez les déchets et regardez une dernière fois dans les placards. C’est tout.',
        'Tænd opvaskemaskinen, gå ud med affaldet, og kig en sidste gang i skabene. Mere behøver du ikke at gøre.',
        'Switch on the dishwasher, take out the rubbish and look in the wardrobes once more. That is all.',
      ),
    },
    {
      title: say(
        'Check *uit* met de app',
        'Checken Sie mit der App *aus*',
        'Faites le *check-out* dans l’application',
        'Tjek *ud* i appen',
        'Check *out* with the app',
      ),
      image: '/pictures/manor.jpg',
      text: say(
        'Trek de deur achter je dicht en check uit in de app. Goede reis, en graag tot ziens.',
        'Ziehen Sie die Tür hinter sich zu und checken Sie in der App aus. Gute Reise und auf Wiedersehen.',
        'Fermez la porte derrière vous et faites le check-out dans l’application. Bon retour, et à bientôt.',
        'Luk døren efter dig, og tjek ud i appen. God tur hjem, og på gensyn.',
        'Pull the door shut behind you and check out in the app. Safe journey, and see you again.',
      ),
    },
  ),
];
