/*
 * Dutch word lists that help tell a person's name from other capitalised words, built once when
 * the module loads. `lexicon.ts` registers the object under `nl`: `lexiconFor` hands out titles,
 * parties and roles as they are and merges `common` and `org` with words shared by all languages,
 * while `endingsFor` returns the object itself for its endings. The callers thus share these sets
 * and must not change them. `Vocabulary` has to stay a type-only import, since `lexicon.ts`
 * imports this module in turn and a real import would close a cycle at run time.
 */
import { wordSet } from '../../word-set';
import type { Vocabulary } from '../lexicon';

/**
 * A star reaches up to four further letters, so `gemeente*` takes in "gemeenten" (one) and
 * "gemeentehuis" (four) but not "gemeentelijke" (five). Short words have to go without it: `man*`
 * would also swallow the first name Manuel, and `mei*` the surname Meijer. Endings are looser
 * evidence than whole words: `ers` closes the surname Peters but also "huurders", which `parties`
 * knows through `huurder*`. `roleEndings` covers compounds that no list holds, as `kundige` does
 * for "verloskundige". There are no `nounEndings` here, so whoever calls `endingsFor` gets
 * undefined for them.
 */
export const dutch: Vocabulary = {
  titles: wordSet('dhr heer meneer mevrouw mevr mw mr mrs dr drs ir ing prof professor dokter familie fam'),
  parties: wordSet(`
    eiser eisers eiseres gedaagde* verweerder* verzoeker* verdachte* slachtoffer* getuige* huurder* verhuurder* verkoper*
    schuldeiser* schuldenaar* werknemer* werkgever* patiënt* cliënt* klant* opdrachtgever* opdrachtnemer* verweerster*
    verzoekster* appellant* geïntimeerde* leverancier* licentiegever* licentienemer* aannemer* curator* verzekerde*
    verzekeraar* verzekeringnemer* geldgever* geldnemer* verpachter* bewindvoerder* erflater* erfgenaam*
  `),
  roles: wordSet(`
    deskundige* advocaat advocate rechter* griffier* notaris* koper* directeur* voorzitter* secretaris*
    penningmeester* manager* collega* buurman buurvrouw vriend vriendin loodgieter* monteur* chauffeur* conciërge*
    huisarts* arts chirurg* verpleegkundige* leraar lerares leerling* echtgenoot echtgenote man vrouw weduwe weduwnaar
    zoon dochter broer zus zuster moeder vader oma opa kleinzoon kleindochter oom tante neef nicht zwager schoonzus
    schoonzoon partner kind kinderen beste lieve hallo hoi genaamd
    aanwezig* afwezig* deelnemer* neven nichten ooms tantes kleinkinderen ouders grootouders
    teamleider* afdelingshoofd leidinggevende* casemanager* begeleider* begeleidster* thuisbegeleider* verzorgende*
    wijkverpleegkundige* zorgcoördinator* zorgverlener* mentor mentrix docent* juf leerkracht* schoolhoofd decaan
    stagiair* klasgenoot klasgenoten klasgenootje vriendje vriendinnetje psycholoog psychologe psychiater* therapeut*
    fysiotherapeut* fysio diëtist* logopedist* tandarts specialist* cardioloog neuroloog internist oncoloog uroloog
    gynaecoloog kinderarts dermatoloog orthopeed praktijkondersteuner* doktersassistente apotheker* assistent*
    jeugdbeschermer* gezinsvoogd* voogd agent* inspecteur* hoofdinspecteur* rechercheur* deurwaarder* mediator* tolk
    accountant* boekhouder* makelaar* adviseur* projectleider* opzichter* uitvoerder* voorman elektricien stukadoor
    huismeester* beheerder* secretaresse receptioniste bezorger* postbode kapper kapster oppas gastouder* schoonmaakster
    werkster mantelzorger* buurmeisje buurjongen buren huisgenoot huisgenote hospita onderhuurder* ome opoe omi mama papa
    mam pap stiefvader stiefmoeder stiefzoon stiefdochter pleegmoeder pleegvader pleegzoon pleegdochter pleegkind*
    halfbroer halfzus tweelingbroer tweelingzus schoonbroer schoonzuster schoonvader schoonmoeder schoondochter
    schoonouders peetoom peettante kleinkind* achterkleinkind* ex ex-man ex-vrouw ex-partner verloofde nonkel bomma
    bompa moeke vake dag hey goedemorgen goedemiddag goedenavond melder* aangever* aangeefster betrokkene* bestuurder* bijrijder* eigenaar eigenares bewoner*
    bewoonster contactpersoon dominee pastoor kapelaan diaken syndicus wethouder burgemeester
  `),
  common: wordSet(`
    hoofdstuk* tabel tabellen
    rechtbank* gerechtshof* hoge raad kantonrechter* arrondissement* vonnis* arrest* beschikking* zaak zaaknummer dagvaarding*
    artikel* wetboek burgerlijk* wet overeenkomst* contract* bijlage* betreft onderwerp
    ministerie* gemeente* provincie* politie* belastingdienst nederland nederlandse koninkrijk europese unie
    bank* verzekering* stichting* vereniging* vennootschap bv nv vof ziekenhuis* kliniek* afdeling* polikliniek ontslagbrief
    diagnose* behandeling* medicatie conclusie universiteit* school* kerk station
    straat weg plein laan gracht sint noord zuid oost west nieuwe oude grote kleine
    de het een en of maar want als dat wie wat waar hoe dit deze die hij zij wij ik u jij zijn haar hun ons onze mijn uw in op
    aan bij met zonder voor na van tot uit over onder door tussen tegen naar om niet ook nog al dan daarom echter volgens
    gisteren vandaag morgen
    geachte hoogachtend vriendelijke hartelijke groet groeten maandag dinsdag woensdag donderdag vrijdag zaterdag zondag
    januari februari maart april mei juni juli augustus september oktober november december
    gebruiker* afnemer* elke ieder* personeelszaken medewerker*
  `),
  org: wordSet('bv nv bank stichting vereniging firma bedrijf'),
  roleEndings: wordSet(`
    arts leider leidster begeleider begeleidster kundige loog loge peut iste docent docente leraar lerares coach adviseur
    adviseuse manager monteur chauffeur beheerder medewerker medewerkster moeder vader broer zus dochter vriend vriendin
    vrijwilliger vrijwilligster verzorger verzorgster
  `),
  surnameEndings: wordSet(`
    stra ma sma sen ssen man mans ers inga huis dijk berg veld kamp horst hoven hof ink ema huizen beek broek bosch poel
    meijer meyer meier maat brink wijk dam donk ens aerts aert nckx uw hout straeten eyck zoon aar ing kerk ski oğlu
  `),
};
