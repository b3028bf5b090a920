/*
 * Holds the vocabulary that tells French and Italian capitalised words for places, firms,
 * medicines and the like from people's names. otherWordTest picks the object by the language of a
 * strategy, folds the entries of `others` and keeps the finished test, so the list is read once
 * for each strategy. Words that both languages share stand in one text, which each object puts
 * before its own words: an entry added there counts in both. Neither object has `ordinary`, so
 * here otherWordTest goes by the lists and `products`, without help from word endings. The shared
 * text is read while the module loads and must stay above both objects.
 */
import { wordSet } from '../../word-set';
import type { SentenceWords } from './sentence-words';

/** Countries, cities, firms and medicines that both languages write alike. */
const inBoth = `
  Paris Berlin Madrid Barcelona Lisboa Tokyo New York Boston Chicago Miami Los Angeles San Francisco Dubai Doha
  Casablanca Rabat Marrakech Tanger Tunis Dakar Abidjan Bamako Kinshasa Lagos Nairobi Oslo Stockholm Helsinki
  Budapest Bucarest Sofia Tirana Pristina Istanbul Ankara Beyrouth Beirut Damas Teheran Kaboul Kabul Delhi Shanghai
  Hong Kong Singapore Sydney Portugal Angola Iran Iraq Israel Qatar Kosovo Ghana Nigeria Togo Senegal Mali Congo
  Kenya Cuba Haiti Canada Ontario Schengen Lausanne Payerne Fribourg Sion Neuchâtel Bienne Vevey Montreux Nyon
  Morges Yverdon Martigny Sierre Monthey Bulle Delémont Lugano Locarno Bellinzona Mendrisio Chiasso Ascona Zermatt
  Davos Aosta Courmayeur Chamonix Annecy Grenoble Bastia Ajaccio Coop Migros Manor Denner Carrefour Auchan Aldi
  Interac Payconiq Twint Bancontact Lydia Zalando Vinted Paypal Satispay Visa Mastercard Amex Youtube Tiktok
  Snapchat Hotmail Yahoo Alexa Siri Xbox Playstation Nintendo Lego Nespresso Nutella Iphone Ipad Whatsapp Duster
  Sandero Clio Twingo Megane Kangoo Berlingo Picasso Polo Panda Punto Tipo Ducato Doblo Fiorino Multipla Lancia
  Ypsilon Alfa Giulietta Maserati Ferrari Lamborghini Ducati Vespa Piaggio Yamaha Kawasaki Jeep Porsche Ferrero
  Allianz Generali Axa Zurich Helvetia Baloise Vaudoise Groupama Unipol Cattolica Unicredit Intesa Raiffeisen
  Postfinance Aspirine Aspirina Cardioaspirina Coumadin Lasix Tavor Lexotan Valium Tahor Humira Enbrel Ventoline
  Depakin Lovenox Eutirox Levothyrox Tachipirina Moment Doliprane Dafalgan Efferalgan Spasfon Smecta Advil Voltarène
  Toradol Oki Plasil Buscopan Metformine Metformina Gentalyn Dovobet Daivobet Diprosone Locoidon Locoid Advantan
  Elocon Travocort Canesten Fucidin Fucidine Bactroban Kétoderm Immergas Riello Beretta Ferroli Smeg Haier Rolex
  Swatch Timex Casio Tissot Cartier Covid Pfizer Moderna Astrazeneca Ramadan Halloween Olympique Champions League
  Marvel Disney Pokemon Bible Bibbia
`;

/**
 * `others` is matched word by word: "New York" counts as "New" and as "York", and "Paris-Nord" is
 * looked up as "Paris". Entries that are also names, such as "Florence" or "Maurice", pass
 * otherWordTest too, as it sees one word and no context. "Zurich" stands in both texts, which
 * changes nothing, since the value stored is true either way. In `beforeOthers`, "d" and "l" stand
 * without their apostrophe, and "et", "avec", "par" and "pour", which often lead to a person, are
 * left out. `form` takes "McKay", "MacKay" and "O’Brien"; `formAtStart` is narrower and refuses
 * "MacKay".
 */
export const french: SentenceWords = {
  beforeOthers: wordSet(`
    menu touche bouton filtre option commande fenêtre fichier
    à au aux en dans sur sous vers depuis entre chez de des du d l le la les un une ce cet cette ces mon ma mes ton ta tes son sa
    ses notre nos votre vos leur leurs chaque quel quelle quels quelles tout toute tous toutes plusieurs comme via voir selon cf
    est sont était étaient sera être plus très pas ne non sans ni mi ex ou rue avenue boulevard place route chemin ville commune village
    quartier hameau hôpital clinique école collège lycée université institut société entreprise marque modèle logiciel
    programme système langue format maladie syndrome signe test score échelle méthode loi hôtel restaurant bar café gare station
    aéroport stade salle projet opération plan version type classe saint sainte mont lac rivière article mode option fichier page
    menu onglet bouton touche commande fonction variable mg marché résidence ehpad foyer pharmacie garage cabinet agence banque
    association fondation groupe magasin journal film livre roman série jeu match équipe club
  `),
  shortRoles: wordSet('inf kiné dir resp adj insp méd éduc secr sec prés trés'),
  form: /^(?:Mc|Mac|O['’])\p{Lu}/u,
  formAtStart: /^(?:Mc|O['’])\p{Lu}/u,
  others: wordSet(`${inBoth}
    France Allemagne Belgique Suisse Luxembourg Italie Espagne Angleterre Écosse Irlande Pologne Roumanie Bulgarie
    Grèce Turquie Russie Ukraine Hongrie Autriche Danemark Suède Norvège Finlande Croatie Serbie Albanie Macédoine
    Moldavie Géorgie Arménie Algérie Maroc Tunisie Libye Égypte Liban Syrie Irak Afghanistan Pakistan Inde Chine
    Japon Corée Vietnam Cambodge Thaïlande Sénégal Guinée Mauritanie Niger Tchad Cameroun Gabon Bénin Burkina Rwanda
    Burundi Madagascar Comores Maurice Mayotte Réunion Guadeloupe Martinique Guyane Antilles Haïti Québec Brésil
    Argentine Mexique Chili Colombie Pérou Australie Amérique Afrique Asie Europe États-Unis Royaume-Uni Pays-Bas
    Bretagne Normandie Picardie Alsace Lorraine Champagne Bourgogne Savoie Auvergne Limousin Aquitaine Gascogne
    Languedoc Provence Corse Occitanie Anjou Vendée Poitou Berry Touraine Sologne Beauce Brie Ardennes Vosges Jura
    Alpes Pyrénées Cévennes Landes Gironde Dordogne Loire Seine Rhône Garonne Rhin Meuse Moselle Marne Oise Somme
    Isère Drôme Ardèche Gard Hérault Aude Ariège Gers Tarn Aveyron Lozère Cantal Corrèze Creuse Indre Cher Nièvre
    Yonne Aube Sarthe Mayenne Orne Manche Finistère Morbihan Var Vaucluse Essonne Yvelines Wallonie Flandre Hainaut
    Brabant Valais Vaud Tessin Gaspésie Saguenay Estrie Outaouais Bruxelles Liège Namur Charleroi Mons Tournai
    Anvers Gand Bruges Louvain Genève Zurich Bâle Berne Lucerne Montréal Laval Longueuil Gatineau Sherbrooke
    Trois-Rivières Lévis Rimouski Chicoutimi Ottawa Toronto Londres Rome Milan Turin Naples Venise Florence Vienne
    Prague Varsovie Moscou Kiev Athènes Barcelone Lisbonne Porto Alger Oran Constantine Pékin Lyon Marseille
    Toulouse Nice Nantes Montpellier Strasbourg Bordeaux Lille Rennes Reims Toulon Dijon Angers Nîmes Villeurbanne
    Clermont-Ferrand Brest Tours Amiens Limoges Metz Besançon Perpignan Orléans Rouen Mulhouse Caen Nancy Avignon
    Poitiers Versailles Pau Calais Dunkerque Cannes Antibes Béziers Colmar Bourges Quimper Lorient Vannes Valence
    Troyes Chambéry Niort Cholet Laon Beauvais Évry Créteil Nanterre Bobigny Montreuil Argenteuil Sarcelles Cergy
    Meaux Melun Chartres Évreux Alençon Auxerre Nevers Moulins Vichy Aurillac Rodez Albi Castres Tarbes Lourdes
    Bayonne Biarritz Dax Agen Cahors Périgueux Angoulême Cognac Royan Saintes Arles Aix Gap Digne Draguignan Fréjus
    Grasse Menton Monaco Épinal Belfort Montbéliard Vesoul Lons Mâcon Bourg Roanne Valenciennes Douai Arras Lens
    Cambrai Maubeuge Français Françaises Anglais Allemands Belges Suisses Italiens Espagnols Portugais Roumains
    Turcs Kurdes Arabes Berbères Kabyles Algériens Marocains Tunisiens Maliens Sénégalais Québécois Bretons Corses
    Basques Roms Européens Africains Américains Russes Chinois Dieu Jésus Coran Islam Église Noël Pâques Toussaint
    Pentecôte Ascension Épiphanie Carême Aïd Antiquité Renaissance Révolution État Sénat Assemblée Parlement Élysée
    Matignon Conseil Constitution République Préfecture Trésor Urssaf Sécu Pôle Caf Cpam Ameli Vitale Doctolib
    Enedis Engie Veolia Orange Bouygues Free Sfr Leclerc Intermarché Casino Monoprix Franprix Picard Boulanger Darty
    Fnac Leroy Merlin Castorama Conforama Citroën Michelin Airbus Thales Safran Dassault Alstom Danone Lactalis
    Macif Maif Matmut Maaf Gmf Swisslife Malakoff Harmonie Crédit Agricole Mutuel Caisse Épargne Banque Postale
    Société Générale Desjardins Hydro Bell Vidéotron Metro Provigo Tim Hortons Covoiturage Blablacar Navigo Thalys
    Eurostar Ouigo Francetravail Parcoursup Pronote Lysanxia Imovane Seresta Tercian Kardegic Bisoprolol Ramipril
    Furosémide Amoxicilline Paracétamol Ibuprofène Tramadol Skenan Oramorph Morphine Previscan Inexium Mopral
    Gaviscon Forlax Macrogol Betadine Bétadine Biseptine Alzheimer Parkinson Crohn Lyme Nord Sud Est Ouest Midi
    Moyen Âge Guerre Terre Lune Soleil
  `),
};

/**
 * The patterns equal the French ones but are literals of their own, so a change to one language
 * leaves the other as it is. Both need a capital behind the prefix: "MacKay" fits `form`, while
 * "Macerata" does not, because an "e" follows "Mac". They tell capitals from small letters, so a
 * word in small letters never fits. In `beforeOthers`, elided forms such as "dell", "nell" and
 * "sull" stand without the apostrophe, and "e", "con", "per" and "da", which often lead to a
 * person, are left out. "Costa Avorio" in `others` makes "Costa" alone pass otherWordTest as well.
 */
export const italian: SentenceWords = {
  beforeOthers: wordSet(`
    menu tasto pulsante filtro opzione comando finestra file premere
    a ad ai al all alla alle allo in nel nella nei nelle negli nell di del dello della dei degli delle dell d dal dalla dai dalle
    dall su sul sulla sui sulle sugli sull il lo la i gli le l un uno una tra fra verso presso lungo ogni questo questa quel quella quello
    mio mia tuo tua suo sua nostro nostra vostro vostra loro come via vedi secondo è sono era erano sarà essere più molto non né ex o
    viale piazza corso largo strada città comune paese frazione quartiere ospedale clinica scuola liceo università istituto
    società azienda ditta marca modello programma sistema lingua formato malattia sindrome segno test scala metodo legge hotel
    ristorante bar stazione aeroporto stadio sala progetto operazione piano versione tipo classe san santa santo monte lago fiume
    articolo opzione file pagina menu pulsante tasto comando funzione variabile mg farmaco residenza farmacia officina studio agenzia
    banca associazione fondazione gruppo negozio giornale film libro romanzo gioco partita squadra club
  `),
  shortRoles: wordSet('inf ass op dir resp segr amm coord isp mar app brig ist'),
  form: /^(?:Mc|Mac|O['’])\p{Lu}/u,
  formAtStart: /^(?:Mc|O['’])\p{Lu}/u,
  others: wordSet(`${inBoth}
    Italia Francia Germania Svizzera Austria Spagna Portogallo Inghilterra Scozia Irlanda Polonia Romania Bulgaria
    Grecia Turchia Russia Ucraina Ungheria Belgio Olanda Danimarca Svezia Norvegia Finlandia Croazia Serbia Slovenia
    Bosnia Albania Macedonia Moldavia Marocco Tunisia Algeria Libia Egitto Libano Siria Etiopia Eritrea Somalia
    Gambia Costa Avorio Camerun India Cina Giappone Corea Pakistan Bangladesh Filippine Perù Ecuador Brasile
    Argentina Messico Colombia Venezuela Australia America Africa Asia Europa Lombardia Piemonte Liguria Veneto
    Friuli Trentino Tirolo Emilia Romagna Toscana Umbria Marche Lazio Abruzzo Molise Campania Puglia Basilicata
    Calabria Sicilia Sardegna Brianza Valtellina Cadore Garda Como Maggiore Iseo Po Arno Tevere Adige Piave Alpi
    Appennini Dolomiti Etna Vesuvio Ticino Grigioni Zurigo Ginevra Basilea Berna Lucerna Roma Milano Napoli Torino
    Palermo Genova Bologna Firenze Bari Catania Venezia Verona Messina Padova Trieste Taranto Brescia Parma Prato
    Modena Reggio Perugia Ravenna Livorno Rimini Cagliari Foggia Ferrara Salerno Latina Giugliano Monza Siracusa
    Bergamo Pescara Trento Forlì Sassari Vicenza Terni Bolzano Novara Piacenza Ancona Arezzo Andria Udine Cesena
    Lecce Pesaro Barletta Alessandria Catanzaro Pisa Pistoia Lucca Brindisi Treviso Varese Caserta Asti Ragusa
    Cremona Carpi Potenza Trapani Cosenza Massa Carrara Matera Viterbo Grosseto Siena Savona Crotone Agrigento
    Benevento Avellino Rovigo Mantova Pavia Lodi Lecco Sondrio Cuneo Biella Vercelli Verbania Imperia Belluno
    Pordenone Gorizia Macerata Fermo Ascoli Teramo Chieti Isernia Campobasso Enna Caltanissetta Nuoro Oristano Olbia
    Londra Parigi Bruxelles Lione Marsiglia Nizza Monaco Vienna Praga Varsavia Mosca Atene Lisbona Pechino Italiani
    Italiane Francesi Tedeschi Svizzeri Inglesi Spagnoli Rumeni Albanesi Marocchini Cinesi Russi Ucraini Rom Europei
    Africani Americani Musulmani Cattolici Ebrei Dio Gesù Madonna Papa Corano Chiesa Natale Pasqua Ferragosto
    Epifania Befana Carnevale Quaresima Capodanno Immacolata Pasquetta Stato Governo Senato Camera Parlamento
    Quirinale Costituzione Repubblica Inps Inail Asl Ausl Agenzia Entrate Equitalia Carabinieri Polizia Guardia
    Finanza Caritas Croce Rossa Misericordia Avis Cgil Cisl Uil Enel Eni Hera Iren Acea Tim Vodafone Fastweb Iliad
    Poste Trenitalia Italo Esselunga Conad Eurospin Ovs Unieuro Mediaworld Trony Leroy Merlin Mediolanum Fineco
    Banco Bpm Bper Monte Paschi Spid Pec Cie Isee Tari Imu Irpef Iva Rai Mediaset Sky Dazn Juventus Juve Inter Milan
    Sanremo Bimby Amuchina Gaviscon Maalox Enterogermina Bentelan Deltacortene Rocefin Zitromax Ciproxin Velamox
    Triatec Cardicor Lansox Pantorc Omeprazen Serenase Talofen Entumin Depalgos Contramal Targin Alzheimer Parkinson
    Nord Sud Est Ovest Medioevo Guerra Terra Luna Sole
  `),
};
