/**
 * What the texts speak of: an idea in English, then its words in Dutch, German, French and Danish.
 * Each is a regular expression for a part of the text in lower case; the English one begins a word.
 */
const table = String.raw`
  today                        vandaag                   heute                         aujourd                              i dag
  tomorrow                     morgen                    morgen                        demain                               i morgen
  morning                      ochtend                   vormittag                     matin                                formiddag
  afternoon                    middag                    nachmittag                    après-midi                           eftermiddag
  evening                      avond                     abend                         soir                                 aften
  night                        nacht                     nacht|nächt                   nuit                                 nat|nætter
  day                          dag                       tag|täg|später                jour|lendemain|veille                dag
  month                        maand                     monat                         mois                                 måned
  year                         jaar                      jahr                          an                                   år
  date                         datum                     datum                         date                                 dato
  time$|what time              tijd|laat                 zeit|wann|ankunft             heure                                tid|hvornår
  hours                        tijden|uur                zeiten|stunden                horaires|heures                      tid|time
  minute                       minu                      minu|gleich                   minu                                 minu
  from( \{0\}| the day|$)      vanaf                     ab\b                          dès|partir                           fra
  until                        tot\b                     bis\b                         jusqu                                til\b
  earliest                     vanaf                     früh                          début                                tidlig
  later(?! in)                 later                     später                        plus tard                            senere
  early$|earlier               vroeg|eerder              früh                          avance|tôt|proche                    tidlig|før
  before( you [alt]|\.?$)      voor|vóór|tevoren         vor|bevor                     avant|veille                         før
  after (?!all)                na\b                      nach                          après                                efter
  first (?!name)|first,        eerst                     erst                          abord|d’un                           først
  last (?!name)                laatste                   letzt                         dernier                              sidst
  next                         volgend                   nächst|weiter                 suivant|prochain|lendemain           næste
  back$|back to y|previous     terug|vorig               zurück                        reto|reven|précédent                 tilbage|forrige
  past$                        afgelopen                 vergangen                     passée                               tidligere
  (in|out) now$                nu\b                      jetzt                         faire                                nu\b
  yes\b                        ja\b                      ja\b                          oui\b                                ja\b
  \w+n’t(?! open| worry)       niet|geen|niemand         nicht|kein                    pas\b|ne\b|n’|incorr|impos|éch|empê  ikke|forkert
  not (?!long)|none|too early  niet|geen|nog te|niemand  nicht|kein|noch|niemand       pas\b|non\b|aucun|à |déc|trop        ikke|ingen|mangler|følger|util
  no (?!long|more|luck|spa)    geen|bezet                kein|ausgebucht               aucun|plus|pas\b                     ingen|ikke|intet|offline
  (?<!n’t )opens?\b            open                      offen|öffn|auf                ouv                                  åb(n|en)
  close                        slui|gesloten|dicht       schließ|geschlossen|zud       ferm                                 luk|lås
  shut|didn’t open             dicht                     zu\b|zuz                      ferm                                 låst
  be free                      vrij                      frei                          libère                               ledig
  been taken                   gereserveerd              vergeben                      pris                                 optaget
  always                       altijd                    immer                         toujours                             altid
  only\b(?!,)                  alleen|maar               nur                           seul|qu[e’]                          kun
  without                      zonder                    ohne                          sans                                 uden
  inside                       binnen                    innen                         intérieur                            inde
  outside                      buiten                    außen                         extérieur                            ude
  turn(ed)? (it )?on\b         aan                       einsch|schalten.* ein         (?<!dés)activ                        til\b
  off (?!what|each)            uit                       aus                           désactiv                             fra
  check(ed)?( you)?[ -]in\b    in.*check|check.* in\b    ein.*check|en.* ein|check-in  check-in                             tjek.* ind|check-in
  check(ed)? out               uit.*check|check.* uit\b  aus.*check                    check-out                            tjek.* ud
  log(ged|ging)?( you)? in\b   in(ge)?log|log.* in\b     an(ge)?meld|meld.* an\b       connect|connexion                    log.* ind
  log(ged|ging)?( you)? out    uit(ge)?log|log.* uit\b   ab(ge)?meld|meld.* ab\b       déconn|session                       log.* ud
  sign up                      aanmeld                   anmeld|teilnehm               inscri                               tilmeld
  sign (a|the)                 teken                     unterschr                     signe                                under
  arriv                        aankom|kom|bent           ank|anr|vor ort|komm|dort     arriv|sur place                      ank|komme
  leav|depart                  vertr|weg|laat|leg|stop   reis|gehen|lass               part|quit|laiss|sort                 rej|går|lad|stop
  same                         zelfde                    gleich                        partagé                              samme
  new (?!pass)                 nieuw                     neu                           nouv                                 ny
  more( info|,|$)              meer|pers                 mehr|frei                     plus|pers                            mere|flere
  fewer                        minder                    weniger                       moins                                færre
  no more than                 maximaal                  höchstens                     maximum                              højst
  large                        groot                     groß                          grand                                stor
  complete$                    compleet                  fertig                        complet                              færdig
  empt                         leeg                      leer|räumt                    vid                                  tømt|tom
  provisional                  voorlopig                 vorläufig                     provisoire                           foreløbig
  add\b(?!\?)                  toevoeg|voeg|zetten       hinzu|eintrag|dazu            ajout                                tilføj|føj
  remove|delete                verwijder                 entfern|lösch                 supprim|retir                        fjern|slet
  save                         opslaan                   speich                        enregistr                            gem
  cancel                       annul|afgebr              br[eo]ch|storn                annul|interr                         annul|afb
  send\b                       stu|mail                  schick|send|anford            env|recev                            send
  choose                       kies|kiez|nieuw           wähl|neu                      cho|chang                            vælg
  change                       wijzig|verander           änder                         modif                                ret|skift|ændr
  share                        deel|delen|gedeel         teil                          partag                               del
  accept                       accept                    annehm                        accept                               accept
  allow                        toestaan|toegang          erlaub|freig                  autoris                              tillad|adgang
  load(?!ed and)               laden|tonen               lad                           charg                                hent|indl|fyldt
  copied                       kopie                     kopie                         copi                                 kopie
  got it                       begrepen                  verstanden                    compris                              forstået
  thank(?!s)                   dank                      dank                          merci                                tak
  adult                        volwassen                 erwachsen                     adult                                voks
  child|kids                   kind                      kind                          enfant                               barn|børn
  man\b                        man                       männ                          homme                                mand
  person$|people$              perso                     person                        personne                             person
  gender                       geslacht                  geschlecht                    genre                                køn
  age\b                        leeftijd                  alter                         âge                                  alder
  participants                 deelnemers                teilnehm|personen             participants                         deltag
  companion|travel party       reisgeno|gezel            mitreis|gruppe|person         particip|groupe                      medrejs|rejsef
  lead guest                   hoofdboeker               hauptbuch                     titulaire                            hovedbook
  contact\b                    contact|vraag             kontakt|wenden                conta|coord                          kontakt
  call\b                       bel                       ruf                           appel                                ring
  name\b                       naam                      name                          nom                                  navn
  first name                   voornaam                  vorname                       prénom                               fornavn
  address                      adres                     adresse                       adresse|mail                         adresse
  email (address|us$)          mail                      mail                          mail                                 mail
  phone                        telefo                    handy|telefon|akku            télépho|numéros                      telefo
  bluetooth                    bluetooth                 bluetooth                     bluetooth                            bluetooth
  street                       straat                    straße                        rue                                  vej
  city                         plaats                    ort\b                         ville                                by\b
  country                      land                      land                          pays                                 land
  number\b                     nummer|aantal             nummer|anzahl                 numéro|nombre                        nummer|antal
  password                     wachtwoord                passwort                      mot de passe                         adgangskode
  code                         code                      code|leitzahl                 code                                 kode|postnummer
  account\b                    account                   konto                         compte                               konto
  lactose                      lactose                   laktose                       lactose                              laktose
  gluten                       gluten                    gluten                        gluten                               gluten
  nuts                         noten                     nüsse                         coque                                nødder
  allerg                       allerg                    allerg                        allerg|besoins                       allerg
  vegetarian                   vegetar                   vegetar                       végéta                               vegetar
  breakfast                    ontbijt                   frühstück                     petit déj                            morgenmad
  dining|eat                   culin|eten                kulin|essen                   gastro|manger                        gastro|spis
  meal                         maaltijd                  essen|gerichte                repas                                mad|måltid
  menu\b                       menu                      menü|speisekarte              menu|carte                           menu|egns|braai
  drinks                       drank|drink               getränk|trinken               boi                                  drik
  wine                         wijn                      wein                          vin                                  vin
  pizza                        pizza                     pizza                         pizza                                pizza
  glass                        glas                      glas                          verre                                glas
  high chair                   kinderstoel               hochst                        chaise                               højst
  groceries                    boodschap                 lebensm                       courses                              dagligv
  order                        bestel                    bestell                       command                              bestil
  delivery                     bezorg                    liefer                        livraison                            lever
  paid|payment                 beta                      zahl                          pa[iy]                               betal
  deposit                      borg                      kaution                       caution                              deposit
  price                        prijs                     preis                         prix                                 pris
  booking                      boek                      buch                          réserv|séjour                        book
  reservation                  reserver                  reserv                        réserv                               reserv
  accommodation                accommodatie              unterk                        héberg                               bolig|hus-
  pitch                        plaats                    stellpl                       emplac                               plads|camping
  park\b(?! map)               park                      park                          parc                                 park
  reception                    receptie                  rezeption                     réception                            reception
  facilit                      faciliteit                einricht                      équip                                facilit
  activit                      activit|programma         aktivit|programm              activit|programme                    aktivit|program
  map\b                        plattegrond               plan                          plan                                 kort
  directions|route             route                     route                         itin                                 rute
  location                     locatie                   standort|ort|treff            locali|position|lieu                 placering|sted|lok
  key\b                        sleutel                   schlüssel                     clé|badge                            nøgle
  stay\b(?! until)             verblij                   aufenthalt                    séjour                               ophold
  holiday                      vakantie|huis             urlaub|ferien|haus            vacances|séjour|maison               ferie|hjem
  step                         stap                      schritt                       étape                                trin
  dish                         vaat|servies              geschirr|spülm                vaisselle                            opvask|service
  rubbish                      afval                     müll                          déchets                              affald
  shopping                     winkel                    shop                          shop                                 shop
  attractions                  attract                   attrakt                       attract                              attrakt
  zoos                         dieren                    zoos                          zoos                                 dyre
  relax                        ontspan                   entspan                       détente                              afslap
  fun\b                        plezier|beleven|spe|leuk  spaß                          amus|loisir|belle                    sjov|fornøj
  (?<!best )wish               wens                      wünsch|wunsch                 souhait|aimerais                     ønsk
  comments                     opmerk                    anmerk                        remarq                               bemærk
  results                      resultaten                ergebnis                      résultat                             resultat
  good to know                 weten                     wissen                        savoir                               vide
  how many                     hoeveel                   wie viele                     combien                              hvor mange
`;

const cultures = ['en-US', 'nl-NL', 'de-DE', 'fr-FR', 'da-DK'];

const glossary = table
  .trim()
  .split('\n')
  .map(row => row.trim().split(/ {2,}/))
  .map(([english, ...others]) => [`\\b(?:${english})`, ...others].map(word => new RegExp(word)));

/** The words of which a translation needs one, as the English text speaks of it, but has none. */
export function missingWords(culture: string, text: string, english: string): string[] {
  const column = cultures.indexOf(culture);
  const [original, translation] = [plain(english), plain(text)];
  return glossary
    .filter(words => words[0]?.test(original) && !words[column]?.test(translation))
    .map(words => String(words[column]));
}

/** In lower case, without the ids that links lead to. */
const plain = (text: string) =>
  text
    .replace(/\]\(.*?\)/g, ']')
    .replace(/\s/g, ' ')
    .toLowerCase();
