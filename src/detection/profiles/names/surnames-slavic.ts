import { wordSet } from '../../word-set';

/** Slavic surnames that are no ordinary words, as men and women have them. */
export const slavicSurnames: Readonly<Record<string, ReadonlySet<string>>> = {
  pl: wordSet(`
    Adamczak Adamczyk Adamek Adamiak Adamiec Adamowicz Adamski Adamus Aleksandrowicz Andrzejczak Andrzejewski Antczak
    Augustyniak Bagiński Balcerzak Banach Banasiak Banasik Banaś Baranowski Barański Bartczak Bartkowiak Bartosik
    Bednarczyk Bednarek Bednarski Białek Białkowski Biedrzyński Bielawski Bielecki Bielski Bieniek Biernacki Biernat
    Bieńkowski Bilski Bogucki Bogusz Borkowski Borowski Brzeziński Brzozowski Buczkowski Buczyński Budziński Budzyński
    Bukowski Burzyński Bąkowski Błaszczak Błaszczyk Chmielewski Chojnacki Chojnowski Chrzanowski Chudzik Cichocki
    Cichoń Ciesielski Cieślak Cieślik Ciszewski Cybulski Czaja Czajkowski Czarnecki Czech Czechowski Czekaj Czerniak
    Czerwiński Czyżewski Dobrowolski Dobrzyński Domagała Domański Dominiak Drozdowski Drzewiecki Dróżdż Dubiel Dudziak
    Dudzik Dudziński Duszyński Dziuba Dąbkowski Dąbrowski Dębowski Dębski Falkowski Fijałkowski Filipek Filipiak
    Filipowicz Florczak Florek Frankowski Frąckowiak Frączek Frątczak Gadomski Gajewski Gaweł Gawlik Gawroński
    Godlewski Gołębiewski Gołębiowski Grabowski Graczyk Grochowski Gruszczyński Grzegorczyk Grzelak Grzesiak Grzesik
    Grześkowiak Grzybowski Gutowski Górecki Górniak Górski Gąsiorowski Głogowski Głowacki Herman Iwanowski Iwański
    Izdebski Jabłoński Jackowski Jagielski Jagiełło Jagodziński Jakubiak Jakubowski Janas Janiak Janicki Janik
    Janiszewski Jankowiak Jankowski Janowski Janus Janusz Januszewski Jaros Jasiński Jastrzębski Jaworski Jaśkiewicz
    Jezierski Jurek Jurkiewicz Jurkowski Juszczak Jóźwiak Jóźwik Jędrzejczak Jędrzejczyk Jędrzejewski Kacprzak
    Kaczmarczyk Kaczmarek Kaczmarski Kaczorowski Kaczyński Kalinowski Kalisz Kamiński Kaniewski Karczewski Karpiński
    Karwowski Kasperek Kasprzak Kasprzyk Kaszuba Kawecki Kaźmierczak Klimczak Klimek Kmiecik Knapik Kobus Komorowski
    Konopka Kopczyński Korzeniowski Kosiński Kosowski Kostecki Kotowski Kowalczuk Kowalczyk Kowalewski Kowalski Kozieł
    Kozłowski Kołakowski Kołodziejczyk Kołodziejski Krajewski Krakowiak Krawczyk Krukowski Krupiński Kruszewski
    Krysiak Krzemiński Krzyżanowski Królikowski Książek Kubacki Kubiak Kubica Kubicki Kucharczyk Kucharski Kuciński
    Kuczyński Kujawa Kujawski Kuliński Kurowski Kwaśniewski Kwiatkowski Kwieciński Kędzierski Kędziora Kłosowski Lach
    Laskowski Lasota Lech Lenart Lesiak Leszczyński Lewandowski Lewicki Leśniak Leśniewski Lipiński Lipski Lisiecki
    Lisowski Maciejewski Maciąg Mackiewicz Madej Majchrzak Majewski Makowski Malicki Malinowski Maliszewski Marciniak
    Marcinkowski Marczak Markiewicz Markowski Masłowski Matusiak Matuszak Matuszewski Matysiak Mazurkiewicz Maćkowiak
    Małecki Małek Michalak Michalczyk Michalik Michalski Michałowski Mielczarek Mierzejewski Miklaś Mikołajczak
    Mikołajczyk Mikulski Milczarek Milewski Miller Misiak Misztal Miśkiewicz Modzelewski Molenda Morawski Mroczkowski
    Murawski Musiał Muszyński Młynarczyk Napierała Nawrocki Niedzielski Niedźwiecki Niemczyk Niemiec Niewiadomski
    Nowacki Nowaczyk Nowak Nowakowski Nowicki Nowiński Olczak Olejniczak Olejnik Olszewski Orzechowski Orłowski
    Osiński Ossowski Ostrowski Paczkowski Partyka Paszkowski Pawelec Pawlak Pawlicki Pawlik Pawlikowski Pawłowski
    Piasecki Pieczek Piekarski Pietras Pietrzak Pietrzyk Pilarski Piotrowicz Piotrowski Piwowarczyk Piórkowski
    Piątkowski Piłat Podgórski Popławski Porębski Prokop Przybylski Przybył Puchalski Raczyński Radecki Radomski
    Rakowski Ratajczak Rogala Rogalski Rogowski Romanowski Rosiak Rosiński Ruciński Rudnicki Rudziński Rusin Rutkowski
    Rybarczyk Rybicki Różański Różycki Sadowski Sawicki Siedlecki Sienkiewicz Sikorski Skalski Skibiński Skoczylas
    Skowron Skowroński Skrzypczak Smoliński Sobczak Sobczyk Sobieraj Sobolewski Sochacki Sokołowski Sosnowski Sowiński
    Sołtysiak Stachowiak Stachowicz Stachura Stachurski Stanek Staniszewski Stanisławski Stankiewicz Stasiak
    Staszewski Stawicki Stec Stefaniak Stefański Stolarczyk Stolarski Strzelczyk Strzelecki Stępień Stępniak Suski
    Szafrański Szatkowski Szczepaniak Szczepanik Szczepański Szcześniak Szewczyk Szostak Szulc Szydłowski Szymański
    Szymczak Szymczyk Szymkowiak Sławiński Słowiński Tarnowski Tkaczyk Tokarski Tomala Tomaszewski Tomczak Tomczyk
    Tomys Trojanowski Trzciński Trzeciak Twardowski Urban Urbanek Urbaniak Urbanowicz Urbańczyk Urbański Walczak
    Walkowiak Wasiak Wasilewski Wawrzyniak Wesołowski Wierzbicki Wilczyński Winiarski Witczak Witek Witkowski Wiącek
    Więcek Więckowski Wiśniewski Wojciechowski Wojtas Wojtasik Wojtczak Wojtkowiak Woliński Wolski Woźniak Wroński
    Wróblewski Wysocki Wyszyński Wójcicki Wójtowicz Wąsowski Włodarczyk Włodarski Zaborowski Zabłocki Zagórski
    Zajączkowski Zakrzewski Zalewski Zaremba Zarzycki Zaręba Zdunek Zieliński Ziółkowski Ziętek Zwoliński Zych Zygmunt
    Łapiński Łuczak Łukasiewicz Łukasik Łukaszewski Śliwiński Ślusarczyk Świderski Świerczyński Żebrowski Żukowski
    Żurawski
  `),
  cs: wordSet(`
    Adamcová Adamec Adamová Adámek Adámková Albrecht Albrechtová Ambrož Ambrožová Andrle Andrlová Andělová Antoš
    Antošová Bajer Bajerová Balcar Balcarová Balog Balogová Baloun Balounová Baláž Balážová Baran Baranová Bareš
    Barešová Bartoň Bartoňová Bartoš Bartošek Bartošková Bartošová Barták Bartáková Bartůněk Bartůňková Bauer Bauerová
    Bayer Bayerová Bažantová Bednařík Bednaříková Bednářová Benda Bendová Beneš Benešová Berger Bergrová Berka Berková
    Berky Berkyová Bernard Bernardová Bezděk Bezděková Bečková Bečvář Bečvářová Bittner Bittnerová Blaha Blahová
    Blažek Blažková Blechová Bláha Boháček Boháčková Boháčová Bouček Boučková Bouška Boušková Boček Bočková Brabcová
    Brabec Brabencová Brabenec Bradáčová Braunová Brejcha Brejchová Brožek Brožková Brožová Brychta Brychtová Brázdil
    Brázdilová Bubeníková Burda Burdová Bureš Burešová Burian Burianová Buriánek Buriánková Buček Bučková Byrtus
    Byrtusová Bárta Bártová Bína Bínová Böhm Böhmová Bělohlávek Bělohlávková Březinová Caha Cahová Chaloupková Charvát
    Charvátová Chládková Chmelařová Chmelík Chmelíková Chovancová Chudobová Chvátal Chvátalová Chytil Chytilová
    Cihlářová Coufal Coufalová Císařová Daniel Danilová Daniš Danišová Danková David Davidová Demeter Demetrová
    Dittrich Dittrichová Diviš Divišová Dobeš Dobešová Dobiáš Dobiášová Dohnalová Dokoupil Dokoupilová Dolejš
    Dolejšová Doleček Dolečková Doležal Doležalová Doležel Doleželová Doskočil Doskočilová Dostálová Doubková
    Doubravová Douša Doušová Dočekal Dočekalová Dočkal Dočkalová Drozdová Drábek Drábková Duchoň Duchoňová Dudková
    Dufek Dufková Dunka Dunková Dušek Dušková Dvořák Dvořáková Dvořáček Dvořáčková Dědková Eliáš Eliášová Erben
    Erbenová Fabián Fabiánová Fanta Fantová Farkaš Farkašová Fejfar Fejfarová Fencl Fenclová Ferenc Ferencová Ferko
    Ferková Fiedler Fiedlerová Filipová Fischer Fischerová Fišer Fišerová Florián Floriánová Fojtík Fojtíková Foltýn
    Foltýnová Formanová Formánek Formánková Fousková Fořtová Franc Francová Franěk Fridrich Fridrichová Frydrych
    Frydrychová Fuchs Fuchsová Fuksa Fuksová Fučík Fučíková Gabriel Gabrielová Gajdoš Gajdošová Gaži Gažiová Gottwald
    Gottwaldová Gregor Gregorová Gruber Grubrová Grundza Grundzová Grygar Grygarová Gábor Gáborová Hampl Hamplová
    Hanousek Hanousková Hanus Hanusová Hanuš Hanušová Hanzal Hanzalová Hanzl Hanzlová Hanzlík Hanzlíková Hanák
    Hanáková Hanáček Hanáčková Hartman Hartmanová Havel Havelková Havlová Havlík Havlíková Havlíček Havlíčková
    Havránek Havránková Hašek Hašková Heczko Heczková Heger Hegerová Hejda Hejdová Hejduk Hejduková Hejlová Hejna
    Hendrych Hendrychová Herman Hermanová Heřman Heřmanová Hladík Hladíková Hlaváčková Hlaváčová Hloušek Hloušková
    Hoffmann Hoffmannová Hofman Hofmanová Holan Holanová Holas Holasová Holcová Holec Holeček Holečková Holík Holíková
    Homola Horníková Horníček Horníčková Horová Horvát Horváth Horváthová Horvátová Horáková Horáček Horáčková
    Horňáková Houdek Houdková Houšková Hovorka Hovorková Hošek Hošková Hrabal Hrabalová Hradil Hradilová Hrbek Hrbková
    Hrbáčková Hrdinová Hrnčířová Hromádková Hron Hronová Hrubeš Hrubešová Hrůzová Hubáček Hubáčková Hudcová Hudeček
    Hudečková Huml Humlová Husáková Hušek Hušková Hynek Hynková Hájková Hála Hálová Hána Hánová Hýbl Hýblová Jakeš
    Jakešová Jakl Jaklová Jakoubek Jakoubková Jakubcová Jakubec Janata Janatová Janda Jandová Janeček Janečka
    Janečková Janků Janota Janotová Janoušek Janoušková Jansa Jansová Janák Janáková Janáček Janáčková Janík Janíková
    Janíček Janíčková Janča Jančová Jančík Jančíková Jareš Jarešová Jaroš Jarošová Javůrek Javůrková Jašek Jašková
    Jech Jechová Jedličková Jelenová Jelínková Jeníček Jeníčková Jeřábková Ježová Jindra Jindrová Jirka Jirková Jirků
    Jiroušek Jiroušková Jirsa Jirsová Jirák Jiráková Jiránek Jiránková Jirásek Jirásková Jiřík Jiříková John Johnová
    Jonáš Jonášová Junek Junková Jurečka Jurečková Jurčík Jurčíková Juřica Juřicová Juřík Juříková Jánská Jánský
    Jílková Jíra Jírová Kadeřábek Kadeřábková Kadlec Kadlecová Kafka Kafková Kaiser Kaisrová Kalaš Kalašová Kalivoda
    Kalivodová Kalousek Kalousková Kalousová Kaláb Kalábová Kameníková Kantorová Kaplanová Karasová Karel Karlová
    Karlík Karlíková Karásek Karásková Kasal Kasalová Kavková Kazda Kazdová Kačírková Kaňa Kaňková Kaňová Kašparová
    Kašík Kašíková Kindl Kindlová Klein Kleinová Klement Klementová Klečková Kliment Klimentová Klimeš Klimešová
    Klouda Kloudová Kloučková Klíma Klímová Knap Knapová Knotek Knotková Koch Kochová Kocián Kociánová Kocman
    Kocmanová Kocourková Kolařík Kolaříková Kolman Kolmanová Kolářová Komárková Kopal Kopalová Kopecká Kopecký Kopečná
    Kopečný Kosina Kosová Kosíková Kotas Kotasová Kotek Kotková Kotlár Kotlárová Kotrbová Kouba Koubek Koubková
    Koubová Koudela Koudelková Koukal Koukalová Koutná Koutný Kouřil Kouřilová Kovaříková Kováč Kováčová Kovářová
    Kovářík Kováříková Kozlová Kozáková Krajíčková Kratochvíl Kratochvílová Kraus Krausová Krejčíková Krejčíř
    Krejčířová Krištof Krištofová Kropáček Kropáčková Krupa Krupová Králová Krčmářová Kubcová Kubec Kubelka Kubelková
    Kubeš Kubešová Kubica Kubicová Kubiš Kubišová Kubová Kubánek Kubánková Kubát Kubátová Kubíková Kubín Kubínová
    Kubíček Kubíčková Kuchařová Kuchta Kuchtová Kudláček Kudláčková Kudrnová Kuklová Kulhánek Kulhánková Kunc Kuncová
    Kuneš Kunešová Kupcová Kupková Kurka Kurková Kuča Kučerová Kučová Kvapil Kvapilová Kvasničková Kyncl Kynclová
    Kysela Kyselová Káňa Káňová Křenek Křenková Křivánek Křivánková Lacina Lacinová Lacko Lacková Lakatoš Lakatošová
    Landa Landová Lang Langer Langová Langr Langrová Lebedová Linhart Linhartová Lišková Lorenc Lorencová Loudová
    Ludvík Ludvíková Lukeš Lukešová Lukáč Lukáčová Lukáš Lukášek Lukášková Lukášová Látal Látalová Líbal Líbalová Mach
    Machala Machalová Machač Machačová Machová Machálek Machálková Macháč Macháček Macháčková Macháčová Macková Macura
    Macurová Macák Macáková Majer Majerová Maleček Malečková Mareček Marečková Mareš Marešová Martincová Martinec
    Martinek Martinková Martínek Martínková Maršálková Maršík Maršíková Masopustová Matouš Matoušek Matoušková
    Matoušová Matula Matulová Matušková Matys Matysová Matyáš Matyášová Matějka Matějková Matějíček Matějíčková Maxa
    Maxová Mayer Mayerová Mazánková Maňák Maňáková Mařík Maříková Mašek Mašková Medek Medková Melichar Melicharová
    Mencl Menclová Menšík Menšíková Merta Mertová Michal Michalcová Michalec Michalová Michalík Michalíková Michna
    Michnová Michálek Michálková Mika Mikeš Mikešová Miko Miková Mikula Mikulová Mikulášek Mikulášková Minařík
    Minaříková Minář Minářová Mirga Mirgová Mička Mičková Mlejnek Mlejnková Mládková Mlčoch Mlčochová Mojžíš Mojžíšová
    Molnár Molnárová Moravcová Moravec Morávek Morávková Motl Motlová Motyčková Mrkvičková Mrázek Mrázková Mrázová
    Mucha Muchová Musilová Mužíková Mácha Máchová Málek Málková Míka Míková Müller Müllerová Műller Műllerová Nagy
    Nagyová Najman Najmanová Navrátil Navrátilová Nedbal Nedbalová Nedoma Nedomová Nedvěd Nedvědová Nejedlá Nejedlý
    Nesvadba Nesvadbová Neubauer Neubauerová Neuman Neumann Neumannová Neumanová Nečasová Nešpor Nguyen Nguyenová
    Nosek Nosková Novosad Novosadová Novotná Novotný Novák Nováková Nováčková Němec Němeček Němečková Odehnalová Oláh
    Oláhová Ondra Ondrová Ondráček Ondráčková Orság Orságová Otáhal Otáhalová Palečková Papežová Patočka Patočková
    Paul Paulová Pavel Pavelek Pavelka Pavelková Pavlas Pavlasová Pavlica Pavlicová Pavlová Pavlík Pavlíková Pavlíček
    Pavlíčková Pavlů Pazdera Pazderová Pašek Pašková Pech Pecha Pechová Pecháček Pecháčková Pekařová Pekárek Pekárková
    Pelc Pelcová Pelikánová Pernica Pernicová Peroutková Peterka Peterková Petr Petrová Petrák Petráková Petráš
    Petrášová Petrů Petřík Petříková Petříček Petříčková Peška Pešková Pešta Peštová Pham Pilař Pilařová Pilát
    Pilátová Plaček Plačková Pluhař Pluhařová Plšek Plšková Podzimek Pohl Pohlová Polanská Polanský Polách Poláchová
    Poláček Poláčková Polášek Polášková Pospíchal Pospíchalová Pospíšil Pospíšilová Pour Pourová Prachař Prachařová
    Pražák Pražáková Prchal Prchalová Prokeš Prokešová Prokop Prokopová Provazníková Prošek Prošková Průcha Průchová
    Průša Průšová Ptáčková Pánek Pánková Pícha Píchová Píša Píšová Přibylová Přikryl Přikrylová Příhodová Pšeničková
    Rambousek Rambousková Rataj Ratajová Raška Rašková Remeš Remešová Rezek Rezková Richter Richtr Richtrová Roubal
    Roubalová Rous Rousová Rozsypal Rozsypalová Rudolf Rudolfová Rybářová Rác Rácová Rýdl Rýdlová Sadílek Sadílková
    Samek Samková Schejbal Schejbalová Schmidt Schmidtová Schneider Schneidrová Schwarz Schwarzová Sedláková Sedláček
    Sedláčková Sedlářová Sehnalová Seidl Seidlová Seifert Seifertová Sekaninová Semerád Semerádová Severa Severová
    Sikora Sikorová Sivák Siváková Skala Skalová Sklenářová Skopal Skopalová Skořepová Skácel Skácelová Slavíčková
    Slezák Slezáková Slovák Slováková Slováček Slováčková Sluková Sládková Smejkal Smejkalová Smolková Smolík
    Smolíková Smékal Smékalová Sobek Sobková Sobotka Sobotková Sojková Sokolová Sommer Sommrová Soukup Soukupová
    Součková Sovová Spurná Spurný Spáčil Spáčilová Srb Srbová Staněk Staňková Stehlíková Steiner Steinerová Stejskal
    Stejskalová Stibor Stiborová Stoklasa Stoklasová Straková Strejčková Strnadová Strouhal Strouhalová Stránská
    Stránský Stuchlík Stuchlíková Studničková Stupková Stárková Suchomel Suchomelová Suchánek Suchánková Svatoň
    Svatoňová Svatoš Svatošová Sviták Svitáková Svobodová Svozil Svozilová Synková Sýkorová Tancoš Tancošová Tesařová
    Toman Tomanová Tomek Tomeček Tomečková Tomeš Tomešová Tomková Tománek Tománková Tomášek Tomášková Tomášová Tran
    Tranová Trojan Trojanová Truhlářová Trčka Trčková Tureček Turečková Turková Tuček Tučková Tvrdík Tvrdíková Tóth
    Tóthová Tůma Tůmová Uhlířová Uhrová Ulrich Ulrichová Urban Urbancová Urbanec Urbanová Urbánek Urbánková Vacek
    Vacková Vaculík Vaculíková Vala Valenta Valentová Valeš Valešová Valášková Vaníček Vaníčková Vančura Vančurová
    Vaněk Vaněček Vaněčková Varga Vargová Vavřík Vavříková Vaňková Vašek Vašková Vašák Vašáková Vašíček Vašíčková
    Vejvoda Vejvodová Verner Vernerová Veverková Večeřa Večeřová Vilímek Vilímková Vinš Vinšová Vitásek Vitásková
    Vlach Vlachová Vlasák Vlasáková Vlková Vobořil Vobořilová Vodrážka Vodrážková Vodáková Vojta Vojtek Vojtková
    Vojtová Vojtíšek Vojtíšková Vojtěch Vojtěchová Vojáčková Vokoun Vokounová Volf Volfová Volková Vondra Vondrová
    Vondrák Vondráková Vondráček Vondráčková Vorel Vorlová Vorlíček Vorlíčková Voráček Voráčková Votava Votavová
    Votruba Votrubová Voříšková Vrabcová Vrzal Vrzalová Vránová Vybíral Vybíralová Vydrová Vymazal Vymazalová Vyskočil
    Vyskočilová Vysloužil Vysloužilová Vácha Váchová Václavek Václavková Václavík Václavíková Vágner Vágnerová Válek
    Válková Vávra Vávrová Váňa Váňová Vícha Víchová Vítek Vítková Vítová Víšek Víšková Wagner Wagnerová Walter
    Waltrová Weber Webrová Weiss Weissová Winkler Winklerová Wolf Wolfová Zach Zachová Zahradníková Zajícová Zajíčková
    Zapletal Zapletalová Zatloukal Zatloukalová Zavadil Zavadilová Zavřel Zavřelová Zbořil Zbořilová Zdražil
    Zdražilová Zedníková Zelenková Zelinková Zemanová Zemánek Zemánková Zezula Zezulová Zikmund Zikmundová Zlámal
    Zlámalová Zouhar Zouharová Zábranská Zábranský Zálešák Zálešáková Zámečníková Zárubová Zíka Zíková Čada Čadová
    Čapek Čech Čechová Čejková Čermák Čermáková Černochová Černík Černíková Červenková Červeňák Červeňáková Červinková
    Čihák Čiháková Čonka Čonková Čurda Čurdová Čápová Řehoř Řehořová Řehák Řeháková Řeháček Řeháčková Řezníček
    Řezníčková Řezáč Řezáčová Říha Říhová Šafařík Šafaříková Šafránek Šafránková Šafářová Šanda Šandová Šašková Šebek
    Šebela Šebelová Šebesta Šebestová Šebková Šedová Šenková Ševčík Ševčíková Šimek Šimeček Šimečková Šimková Šimon
    Šimonová Šimák Šimáková Šimánek Šimánková Šimáček Šimáčková Šimčík Šimčíková Šimůnek Šimůnková Šindelář
    Šindelářová Šindler Šindlerová Škrabalová Šlechtová Šmejkal Šmejkalová Šmerda Šmerdová Šmíd Šmídová Šnajdr
    Šnajdrová Šolc Šolcová Špačková Šplíchal Šplíchalová Šrámek Šrámková Štefan Štefanová Štefek Štefková Štefl
    Šteflová Štěpán Štěpánek Štěpánková Štěpánová Štěrba Štěrbová Šubrt Šubrtová Šulc Šulcová Šustr Šustrová Švandová
    Švarc Švarcová Švecová Švehla Švehlová Švejda Švejdová Švábová Šálková Šíma Šímová Šír Šírová Žiga Žigová Žižka
    Žižková Žáková Žáčková Žídek Žídková Žůrek Žůrková
  `),
  sk: wordSet(`
    Antal Antalová Babková Bahna Baláž Balážová Baranka Baranková Baranová Bartovič Bartovičová Bartoš Bartošová
    Bačová Bernolák Bernoláková Beňo Beňová Bicek Biceková Bielik Bieliková Blahová Bondra Bondrová Bosák Bosáková
    Boška Bošková Brezinová Bukovská Bukovský Chalupka Chalupková Chudík Chudíková Cibula Cibulka Cibulková Cibulová
    Cyprich Cyprichová Cíger Cígerová Danko Danková Daňko Daňková Daňo Debnárová Dekýš Dekýšová Doležal Doležalová
    Dočolomanská Dočolomanský Droppa Droppová Dubovská Dubovský Dudek Dudeková Dulla Dullová Dvonč Dvončová Dzurjanin
    Dzurjaninová Dávid Dávidová Fabian Fabianová Fabián Fabiánová Fajnor Fajnorová Farkašovská Farkašovský Fico Ficová
    Filipová Finka Finková Ftorek Ftoreková Gašparovič Gašparovičová Gašparová Gocník Gocníková Gregor Gregorová
    Greguš Gregušová Grznár Grznárová Hablák Habláková Habšuda Habšudová Haldová Halák Haláková Hanko Hanková Hanzal
    Hanzalová Haščák Haščáková Heretiková Hečko Hečková Hlaváček Hlaváčeková Holubová Holubyová Hossa Hossová Hoza
    Hozová Hraško Hrašková Hric Hricová Hrmo Hrmová Hrušovská Hrušovský Ihnačák Ihnačáková Janeček Janečeková Janoška
    Janošková Jantošovič Jantošovičová Janík Janíková Janček Jančeková Jedľovská Jedľovský Jendek Jendeková Jonata
    Jonatová Jurina Jurinová Jurkovič Jurkovičová Jurík Juríková Jánošík Jánošíková Kafenda Kafendová Kaliská Kaliský
    Karul Karulová Keníž Kenížová Kmeťová Kolesár Kolesárová Kollár Kollárová Kolnik Kolniková Kolník Kolníková
    Kolárová Korecová Kostka Kostkaová Kostrec Kostrecová Kováčiková Kováčová Kočišová Krajíčeková Krajči Krajčo
    Krajčovič Krajčovičová Krajčová Krajčírová Králiková Kyseľová Kállay Kállayová Labuda Labudová Lepšík Lepšíková
    Lipták Liptáková Lisická Lisický Lubina Lubinová Lukáč Lukáčová Lupták Luptáková Líšková Madej Madejová Majeská
    Majeský Malachovská Malachovský Malíšek Malíšeková Mamojka Mamojková Marcinko Marcinková Marián Mariánová Masaryk
    Masaryková Matiaško Matiašková Medveďová Melcer Melcerová Mečiar Mečiarová Michalík Michalíková Mihalik Mihaliková
    Mihál Mihálik Miháliková Mihálová Mikloško Miklošková Mikulík Mikulíková Mikuš Mikušová Mikúš Mikúšová Milotová
    Mináč Mináčová Mišík Mišíková Mojžiš Mojžišová Mokroš Mokrošová Moravčík Moravčíková Nemcová Novák Nováková
    Obšut Obšutová Ondruš Ondrušová Otčenášová Pauko Pauková Pavlikovská Pavlikovský Pavúková Pašek Pašeková Paška
    Paško Pašková Pelikánová Petrovická Petrovický Petruška Petrušková Peško Pešková Plchová Plekanec Plekanecová
    Podhradská Podhradský Podkonická Podkonický Poliak Poliaková Pupáková Repiská Repiský Romančík Romančíková Rusová
    Rybníčeková Rybáriková Rybárová Samsonová Sedliaková Senko Senková Sklenková Skokanová Skutecká Skutecký Slašťan
    Slašťanová Slobodníková Slobodová Slotová Slovák Slováková Stodolová Straková Svrbík Svrbíková Sámel Sámelová
    Sýkora Sýkorová Tatar Tatarka Tatarková Tatarová Tatár Tatárka Tatárkaová Tatárová Thomka Thomková Tomeček
    Tomečeková Tomka Tomko Tomková Truben Trubenová Turčok Turčoková Uram Uramová Urblík Urblíková Vajcík Vajcíková
    Vajdová Valachovič Valachovičová Valachová Valent Valentová Valuška Valušková Vanek Vaneková Vesel Veselová Vicen
    Vicenová Višňovská Višňovský Vlach Vlachová Vojtek Vojteková Zajacová Zimka Zimková Zimová Záborská Záborský
    Zúbrik Zúbriková Čapkovič Čapkovičová Čaplovič Čaplovičová Čarnogurská Čarnogurský Čierná Čobrda Čobrdová Ďaďo
    Ďaďová Ďurica Ďuricová Ďuriš Ďurišová Šidlová Šimonovič Šimonovičová Škriniar Škriniarová Škultéty Škultétyová
    Šmajda Šmajdová Šoltésová Šoltýsová Štefan Štefanka Štefanková Štefanová Šulc Šulcová Šurka Šurková Švehlová
  `),
  ru: wordSet(`
    Абрамов Абрамова Авдеев Авдеева Агафонов Агафонова Аксенов Аксенова Александров Александрова Алексеев Алексеева
    Андреев Андреева Анисимов Анисимова Артемьев Артемьева Архипов Архипова Афанасьев Афанасьева Баранов Баранова
    Белов Белова Белозеров Белозерова Белоусов Белоусова Беляев Беляева Беляков Белякова Беспалов Беспалова Бирюков
    Бирюкова Блинов Блинова Блохин Блохина Бобров Боброва Бобылев Бобылева Богданов Богданова Большаков Большакова
    Борисов Борисова Брагин Брагина Буров Бурова Быков Быкова Васильев Васильева Веселов Веселова Виноградов
    Виноградова Вишняков Вишнякова Владимиров Владимирова Власов Власова Волков Волкова Воронцов Воронцова Гаврилов
    Гаврилова Галкин Галкина Герасимов Герасимова Голубев Голубева Горбачев Горбачева Горбунов Горбунова Гордеев
    Гордеева Горшков Горшкова Григорьев Григорьева Гришин Гришина Громов Громова Гуляев Гуляева Гурьев Гурьева Гусев
    Гусева Гущин Давыдов Давыдова Данилов Данилова Дементьев Дементьева Денисов Денисова Дмитриев Дмитриева Доронин
    Доронина Дорофеев Дорофеева Дроздов Дроздова Дьячков Дьячкова Евдокимов Евдокимова Евсеев Евсеева Егоров Егорова
    Елисеев Елисеева Емельянов Емельянова Ермаков Ермакова Ершов Ершова Ефимов Ефимова Ефремов Ефремова Жданов Жданова
    Жуков Жукова Журавлев Журавлева Захаров Захарова Зимин Зимина Зиновьев Зиновьева Зуев Зуева Зыков Зыкова Иванов
    Иванова Игнатов Игнатова Игнатьев Игнатьева Исаев Исаева Исаков Исакова Кабанов Кабанова Казаков Казакова
    Калашников Калашникова Калинин Калинина Капустин Капустина Карпов Карпова Кириллов Кириллова Киселев Киселева
    Князев Князева Ковалев Ковалева Козлов Козлова Колесников Колесникова Колобов Колобова Комаров Комарова Комиссаров
    Комиссарова Кондратьев Кондратьева Коновалов Коновалова Кононов Кононова Константинов Константинова Копылов
    Копылова Корнилов Корнилова Королев Костин Костина Котов Котова Кошелев Кошелева Красильников Красильникова Крылов
    Крылова Крюков Крюкова Кудрявцев Кудрявцева Кудряшов Кудряшова Кузьмин Кузьмина Кулагин Кулагина Кулаков Кулакова
    Куликов Куликова Лаврентьев Лаврентьева Лазарев Лазарева Лапин Ларионов Ларионова Лебедев Лебедева Лихачев
    Лихачева Лобанов Лобанова Логинов Логинова Лукин Лукина Лыткин Лыткина Макаров Макарова Максимов Максимова
    Мамонтов Мамонтова Марков Маркова Мартынов Мартынова Маслов Маслова Матвеев Матвеева Медведев Медведева Мельников
    Мельникова Меркушев Меркушева Миронов Миронова Михайлов Михайлова Михеев Михеева Мишин Мишина Моисеев Моисеева
    Молчанов Молчанова Морозов Морозова Мухин Мухина Мясников Мясникова Назаров Назарова Наумов Наумова Некрасов
    Некрасова Нестеров Нестерова Никитин Никитина Никифоров Никифорова Николаев Николаева Никонов Никонова Новиков
    Новикова Носков Носкова Носов Носова Овчинников Овчинникова Одинцов Одинцова Орехов Орехова Орлов Орлова Осипов
    Осипова Павлов Павлова Панов Панова Панфилов Панфилова Пахомов Пахомова Пестов Пестова Петухов Петухова Поляков
    Полякова Пономарев Пономарева Потапов Потапова Прохоров Прохорова Рогов Рогова Родионов Родионова Рожков Рожкова
    Романов Романова Русаков Русакова Рыбаков Рыбакова Рябов Рябова Савельев Савельева Савин Савина Сазонов Сазонова
    Самойлов Самойлова Самсонов Самсонова Сафонов Сафонова Селезнев Селезнева Селиверстов Селиверстова Семенов
    Семенова Сергеев Сергеева Сидоров Сидорова Силин Силина Симонов Симонова Ситников Ситникова Смирнов Смирнова
    Соболев Соболева Соколов Соколова Сорокин Сорокина Степанов Степанова Стрелков Стрелкова Субботин Субботина
    Суворов Суворова Суханов Суханова Сысоев Сысоева Тарасов Тарасова Терентьев Терентьева Тетерин Тетерина Тимофеев
    Тимофеева Титов Титова Тихонов Тихонова Третьяков Третьякова Трофимов Трофимова Туров Турова Уваров Уварова
    Устинов Устинова Фадеев Фадеева Федоров Федорова Федосеев Федосеева Федотов Федотова Филатов Филатова Филиппов
    Филиппова Фокин Фокина Фомичев Фомичева Фролов Фролова Харитонов Харитонова Цветков Цветкова Чернов Чернова
    Шарапов Шарапова Шаров Шарова Шашков Шашкова Шестаков Шестакова Шилов Шилова Ширяев Ширяева Шубин Шубина Щербаков
    Щербакова Щукин Щукина Юдин Юдина Яковлев Яковлева Якушев Якушева
  `),
  uk: wordSet(`
    Євенко Євпак Ємець Єрмак Іванишин Іванишина Іванців Іванів Андрухович Бабух Барановська Барановський Бачей Башук
    Боровська Боровський Борочко Бутько Білич Василин Василишин Василишина Верещук Витребенько Волощук Гайчук Галатей
    Галаціон Галаєнко Гамула Ганич Гарай Гарун Гладух Гнатишин Гнатишина Гойко Головець Гордійчук Гречко Григоришин
    Григоришина Гриневецька Гриневецький Гришко Громико Данилишин Данилишина Данилко Демків Демчишин Демчишина Дзюб’як
    Дмитришин Дмитришина Дмитрук Довгалевська Довгалевський Дурдинець Зварич Зленко Зінкевич Карпух Каськів Кивач
    Коломієць Коман Кононець Кордун Корнїйчук Коров’як Кулинич Лагойда Лазірко Латан Латанська Латанський Левадовська
    Левадовський Ликович Линдик Лобачевська Лобачевський Луцьків Лученко Лучко Лящук Ліхно Магера Мазайло Майборода
    Майстренко Маковецька Маковецький Малкович Маринич Марків Марієвська Марієвський Махно Миклашевська Миклашевський
    Миклухо Милославська Милославський Михайлюк Могилевська Могилевський Москалюк Мотрієнко Ногачевська Ногачевський
    Опенько Осадко Павленко Павлишин Павлишина Павлів Пагутяк Паращук Пендик Петик Петлюра Петренко Петрин Петрина
    Петришин Петришина Погиба Пономарів Поривай Поривайло Потебенько Прядун Розпутня Розпутній Романишин Романишина
    Романів Ромочко Саєнко Свидригайло Семеночко Семещук Силецька Силецький Скоропадська Скоропадський Слободян Сосюра
    Стахів Степанець Стецьків Стигайло Сторожук Сучак Сушко Сідлецька Сідлецький Сідляк Тарасюк Тиндарей Трублаєвська
    Трублаєвський Трясило Унич Усич Федоришин Федоришина Хитрово Цимбалістий Цушко Червоній Шамрило Шевченко Шестак
    Шиндарей Шиян Шкараба Шудрик Шумило Шупик Шухевич Щербак Юрчишин Юрчишина Юхно Ющик Ющук Ялюк Янюк Ярмак Яцишин
    Яцишина Яцьків Ящук
  `),
};
