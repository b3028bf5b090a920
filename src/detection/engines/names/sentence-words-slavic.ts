/*
 * Holds five word tables, one per Slavic language, that help to tell a person's capitalised name
 * from the capital of a place, a medicine or a feast. No function is declared here: the sets and
 * patterns are built once, when the module loads, and the two shared patterns stand first because
 * the tables below read them at that moment. Polish, Czech and Slovak use both; Russian and
 * Ukrainian, written in Cyrillic, do without. The table's shape comes in by a type-only import,
 * which is gone at run time, so the module that imports these tables forms no load cycle with this
 * one.
 */
import { wordSet } from '../../word-set';
import type { SentenceWords } from './sentence-words';

/**
 * The lookarounds on \p{L} stand where \b would fail: \b takes ASCII letters alone for letters, so
 * in Czech "čistý" it would see an edge behind "č" and another before "ý" and find the German
 * "ist". Here both neighbours are letters and nothing matches. Digits and punctuation do count as
 * edges. Without the i flag "the" matches and "The" doesn't. Leave out the g flag too: three
 * tables share this one object, and with g a test() would start where the last successful one
 * stopped.
 */
const foreign = /(?<!\p{L})(?:der|die|das|dem|und|von|ist|the|of|and|with|for|from|see)(?!\p{L})/u;

/** How medicines are called. */
const medicine =
  /(?:olol|pril|sartan|statin|azol|[cm][iy]l?lin|mycin|oxacin|azepam|idon|profen|fenac|c[ao]in|st[ei]sin|p[oa]fol|adol|amid|parin|oxetin|ralin|formin|gliptin|flozin|tropin|nalin|kort|solon|cilin|floks|micin)$/u;

/**
 * The three surname patterns divide the cases of one name. "Kowalski" passes formAlone but not
 * form, which wants more behind "ski"; "Kowalskiego" passes form alone; "Kowalskiemu" passes form
 * and formAtStart. A first word owes its capital to the sentence, so formAtStart keeps just the
 * datives in -skiemu, -ckiemu, -dzkiemu and -owi. The sets match whole entries, which is why
 * inflected forms are written out, "firma, firmy, firmie" or "Krakowa" beside "Kraków": a new noun
 * needs its cases as well. beds is anchored at both ends, so "s" matches as a word and "sklep"
 * doesn't.
 */
export const polish: SentenceWords = {
  ordinary: medicine,
  foreign,
  beforeOthers: wordSet(`
    w we z ze do na nad pod przy koło obok za ul al os pl gm pow woj ulica ulicy ulicą ulicę placu alei osiedlu
    osiedla miasto miasta mieście gmina gminy gminie wieś wsi miejscowość miejscowości powiat powiatu powiecie
    dzielnicy marki marka firma firmy firmie firmą firmę spółka spółki spółce spółką sklep sklepu sklepie hotel hotelu
    restauracji szkoły parafii szpitala banku program programu programie system systemu systemie aplikacji aplikacja
    serwisu portalu wersji wersja języka formacie formatu choroba choroby chorobę chorobą chorobie zespół zespołu
    zespołem zespole objaw objawu objawy test testu testy skala skali próba próby metoda metody metodą odczyn prawo
    prawa twierdzenie lek leku leki tabletki samochód samochodu samochodem auto auta autem pojazd pojazdu typu klasy
    święta święto projektu projekt bierze biorę brał brała przyjmuje przyjmował przyjmowała zażywa stosuje podano
    podaję włączono włącza odstawiono odstawić zlecono zalecono zwiększono zmniejszono dawkę dawka dawki syrop maść
    zastrzyk jeździ jeździł prowadził prowadziła nissanem kupił kupiła sprzedał modelu model serii gatunku rasy
    imprezie festiwalu meczu ligi drużyny klubu klub stacji linii trasie ulicach rzeki rzeką jeziora jeziorem góry
    górą zamku hali biurowca czasopiśmie gazecie tygodniku filmie książce serialu pies psa psem psu suka suki kot kota
    kotem kotka konia koń chomik królik papuga im imienia pralka pralki pralkę lodówka lodówki lodówkę zmywarka
    zmywarki telewizor telewizora telefon telefonu laptop laptopa drukarka drukarki kocioł kotła piec pieca rower
    roweru szpital szpitalu
  `),
  formAlone: /(?:[sc]k|dzk)[ia]$|(?:icz|czyk)$/u,
  beds: /^(?:łóżk[ou]|sal[ai]|s|pokój|m|mieszkanie|lok|lokal)$/iu,
  shortRoles: wordSet(
    'dyż dyżur wych ped kier dyr prez zast naucz wsp ucz pac poszk pokrz osk podejrz pełn adm ref insp prac kol ob asp szt post podkom kom nadkom podinsp sierż plut chor kpr mł st spec med zab rodz prim doc',
  ),
  form: /(?:(?:[sc]|dz)ki(?:ego|emu|ch|mi?)|[sc]cy|dzcy|owi)$/u,
  formAtStart: /(?:(?:[sc]|dz)kiemu|owi)$/u,
  others: wordSet(`
    Polska Niemcy Niemczech Francja Anglia Hiszpania Włochy Włoszech Ukraina Rosja Białoruś Litwa Łotwa Estonia
    Czechy Czechach Słowacja Węgry Węgrzech Austria Szwajcaria Holandia Belgia Norwegia Szwecja Dania Finlandia
    Irlandia Szkocja Grecja Turcja Chorwacja Egipt Stany Ameryka Europa Azja Afryka Unia Kanada Chiny Japonia Indie
    Wietnam Gruzja Śląsk Mazury Podhale Pomorze Mazowsze Bałtyk Wisła Odra Tatry Bieszczady Karpaty Warszawa Kraków
    Krakowa Łódź Wrocław Wrocławia Poznań Gdańsk Szczecin Bydgoszcz Lublin Białystok Katowice Gdynia Częstochowa
    Radom Radomia Toruń Kielce Rzeszów Olsztyn Opole Gliwice Zabrze Bytom Bytomia Rybnik Tychy Elbląg Płock
    Wałbrzych Włocławek Tarnów Chorzów Kalisz Koszalin Legnica Grudziądz Słupsk Jaworzno Przemyśl Zamość Żory
    Mysłowice Sosnowiec Jelenia Piła Ostrów Siedlce Konin Łomża Nysa Gniezno Sanok Krosno Cieszyn Zakopane Sopot
    Berlin Londyn Paryż Praga Wiedeń Kijów Lwów Wilno Moskwa Rzym Bruksela Polak Polka Niemiec Niemka Ukrainiec
    Ukrainka Rosjanin Rosjanka Rom Romka Żyd Anglik Francuz Amerykanin Amerykanka Bóg Boga Bogu Bogiem Ziemia Ziemi
    Wigilia Wielkanoc Sylwestra Mikołajki Nowy Nowa Nowe Nowego Stare Stary Wielka Wielkie Mała Górna Górny Dolna
    Dolne Zielona Bielsko Piotrków Tomaszów Mława Ełk Suwałki Opoczno Końskie Lidzbark Kętrzyn
  `),
};

/**
 * "Palackému" meets both form and adjective, since surnames and adjectives of places decline alike
 * in -ckému; the ending can't settle it, and the word behind has to. The same overlap narrows
 * formAtStart: at the head of a sentence "Pražskému" or "Nových" may be a plain adjective with a
 * capital from its position, so -skému and -ových are left out and -ovi remains, as in "Novákovi".
 * formAlone takes first forms such as "Nováková" and "Palacký", while "Novák" has no ending it
 * knows. Places of several words stand in others by one of them, such as "Karlovy" or "Ústí".
 */
export const czech: SentenceWords = {
  ordinary: medicine,
  foreign,
  beforeOthers: wordSet(`
    v ve z ze do na nad pod za ul nám ulice ulici ulicí náměstí město města městě městem obec obce obci vesnice okres
    okresu okrese kraj kraje značky značka firma firmy firmě firmou společnost společnosti společností hotel hotelu
    škola školy banka banky program programu systém systému aplikace aplikaci verze verzi jazyk jazyka formát formátu
    formátem nemoc nemoci nemocí choroba choroby syndrom syndromu příznak test testu škála škály metoda metody zákon
    lék léku léky tablety auto auta autem vůz vozu vozem vozidlo vozidla typu třídy svátek svátky projekt projektu
    bere beru brala bral užívá užívala užíval podán podána podáno nasazen nasazena nasazeno vysazen vysazena vysazeno
    ordinován aplikován dávka dávky dávku mast sirup injekce jezdí jezdil řídil řídila koupil koupila prodal model
    modelu rasy plemene klub klubu ligy stanice stanici řeky řeku jezera hory hradu zámku restaurace restauraci
    hospodě hospoda kině časopise novinách filmu knize seriálu pes psa psem fena feny kočka kočku kocour kocoura kůň
    koně křeček papoušek pračka pračky pračku myčka myčky lednice ledničku kotel kotle televize televizi mobil mobilu
    notebook notebooku tiskárna tiskárny kolo nemocnice nemocnici parku park divadlo divadla
  `),
  formAlone: /(?:ová|[sc]k[ýá])$/u,
  beds: /^(?:lůžk[ou]|pokoj|p|byt|č)$/iu,
  shortRoles: wordSet(
    'rtn stržm nstržm prap nprap pprap por npor kpt mjr pplk plk vých tř uč řed zást přísl ošetř lék ved ref insp strážn zam kol pac obv pošk svěd star místostar str prim doc',
  ),
  form: /(?:ovi|ových|[sc]kému)$/u,
  formAtStart: /ovi$/u,
  adjective: /[sc]k(?:ý|ého|ému|ým|ém|á|é|ou|ých|ými)$/u,
  others: wordSet(`
    Česko Čechy Čechách Morava Slezsko Slovensko Německo Francie Anglie Británie Španělsko Itálie Ukrajina Rusko
    Polsko Maďarsko Rakousko Švýcarsko Holandsko Belgie Norsko Švédsko Dánsko Finsko Irsko Řecko Turecko Chorvatsko
    Egypt Amerika Evropa Asie Afrika Unie Kanada Čína Japonsko Indie Vietnam Spojené Vltava Labe Šumava Krkonoše
    Beskydy Vysočina Praha Praze Brno Ostrava Plzeň Liberec Olomouc Budějovice Hradec Pardubice Zlín Jihlava Kladno
    Most Opava Karviná Teplice Děčín Frýdek Přerov Prostějov Chomutov Třebíč Tábor Znojmo Příbram Trutnov Kolín Cheb
    Písek Vsetín Bratislava Košice Berlín Londýn Paříž Vídeň Varšava Kyjev Lvov Moskva Řím Brusel Čech Češka Slovák
    Slovenka Němec Němka Polák Polka Ukrajinec Ukrajinka Rus Ruska Rom Romka Vietnamec Vietnamka Angličan Bůh Boha
    Bohu Bohem Země Zemi Vánoce Vánoc Vánocům Vánocích Velikonoce Velikonoc Velikonocích Silvestra Vysoké Vysoká
    Nové Nový Staré Stará Velké Velká Malé Horní Dolní České Český Česká Uherské Uherský Moravské Moravský Moravská
    Valašské Valašská Karlovy Mladá Ústí Hluboká Kutná Jičín Chrudim Litoměřice Litomyšl
  `),
};

/**
 * The three surname patterns equal the Czech ones, so a change to an ending there is worth
 * weighing here too, but the tables can't be merged. adjective takes the Slovak endings -om, -ú
 * and -ej and lacks the Czech -ém: "Banskobystrickom" ends in "ckom" and matches here, where the
 * Czech pattern would miss it. Short roles differ by accents, "ošetr" against "ošetř". "Kováčovi"
 * passes form and formAtStart, "Kováčová" formAlone alone. beds knows first forms and no single
 * letters, so "izba" matches and "izbe" doesn't.
 */
export const slovak: SentenceWords = {
  ordinary: medicine,
  foreign,
  beforeOthers: wordSet(`
    v vo z zo do na nad pod za ul nám ulica ulici námestie námestí mesto mesta meste mestom obec obce obci okres
    okresu okrese kraj kraja značky značka firma firmy firme firmou spoločnosť spoločnosti hotel hotela škola školy
    banka banky program programu systém systému aplikácia aplikácie verzia verzie jazyk jazyka choroba choroby syndróm
    syndrómu test testu metóda metódy zákon liek lieku lieky tablety auto auta autom vozidlo vozidla typu triedy
    sviatok sviatky projekt berie beriem brala užíva užívala užíval podaný podaná podané nasadený nasadená nasadené
    vysadený vysadené dávka dávky dávku masť sirup injekcia jazdí jazdil kúpil kúpila predal model modelu plemena klub
    klubu ligy stanica stanici rieky rieku jazera hory hradu zámku reštaurácie krčme kine časopise novinách filmu
    knihe seriálu pes psa psom fena mačka mačku kocúr kocúra kôň koňa práčka práčky práčku umývačka chladnička kotol
    kotla televízor mobil notebook tlačiareň bicykel nemocnica nemocnici nemocnice
  `),
  formAlone: /(?:ová|[sc]k[ýá])$/u,
  beds: /^(?:lôžko|posteľ|izba|byt)$/iu,
  shortRoles: wordSet(
    'rtn stržm nstržm práp npráp ppráp por npor kpt mjr pplk plk vých tr uč riad zást prísl ošetr lek ved ref insp zam kol pac obv pošk prim doc',
  ),
  form: /(?:ovi|ových|[sc]kému)$/u,
  formAtStart: /ovi$/u,
  adjective: /[sc]k(?:ý|ého|ému|ým|om|á|é|ú|ej|ou|ých|ými)$/u,
  others: wordSet(`
    Slovensko Česko Čechy Morava Nemecko Francúzsko Anglicko Británia Španielsko Taliansko Ukrajina Rusko Poľsko
    Maďarsko Rakúsko Švajčiarsko Holandsko Belgicko Nórsko Švédsko Dánsko Fínsko Írsko Grécko Turecko Chorvátsko
    Egypt Amerika Európa Ázia Afrika Únia Kanada Čína Japonsko India Vietnam Dunaj Váh Tatry Orava Spiš Liptov
    Bratislava Košice Prešov Žilina Nitra Bystrica Trnava Trenčín Poprad Martin Zvolen Michalovce Praha Brno Viedeň
    Budapešť Berlín Londýn Paríž Slovák Slovenka Čech Češka Nemec Nemka Poliak Poľka Ukrajinec Ukrajinka Rus Ruska
    Róm Rómka Maďar Maďarka Boh Boha Bohu Bohom Zem Zemi Vianoce Vianoc Vianociach Veľká Silvestra Nové Nová Stará
    Staré Veľké Vyšné Nižné Banská Spišská Dolný Dolná Horná Horný Kysucké Brezno Liptovský
  `),
};

/**
 * The medicine and foreign patterns are spelled in Latin letters and could match no Cyrillic word,
 * so neither is set. formAlone is the widest pattern: -ов and -ин catch "Иванов" and "Пушкин" but
 * also "Магазин", and form asks for more telling endings such as -ову, -ич or -енко. formAtStart
 * is stricter about -ову and -еву and wants a listed consonant before them: "Иванову" passes with
 * its "н", "Николаеву" passes form only, for "а" isn't listed. [оеё] lets "Королёв" and "Королев"
 * match alike, as many texts write "е" for "ё". "ст" is in both beforeOthers and shortRoles, so
 * one word can meet both tests.
 */
export const russian: SentenceWords = {
  foreign,
  beforeOthers: wordSet(`
    в во из на под до над г ул пр пер пл пос дер д с р ст улица улице улицы проспект проспекте площадь площади город
    города городе деревня деревне деревни село селе села посёлок посёлке район района районе область области марки
    марка фирма фирмы компания компании банк банка программа программы система системы болезнь болезни синдром
    синдрома симптом проба шкала шкале тест теста метод методу метода закон препарат препарата таблетки автомобиль
    автомобиля автомобилем машина праздник проект проекта по принимает принимал принимала пьёт пил пила назначен
    назначена назначено отменён отменена отменено отменить добавлен доза дозу дозе мазь сироп укол уколы препаратом
    ездит ездил водит купил купила продал модель модели породы клуб клуба команда команды матч лиги станция станции
    метро реки реку озера горы кафе ресторан ресторане магазин магазине кинотеатре газете журнале фильме фильм книге
    сериале собака собаку собаки собакой пёс пса кот кота котом кошка кошку кошки лошадь им имени больница больницы
    больнице больницу поликлиника поликлиники парк парка парке завод завода театр театра музей музея школа школы
    машинка машинку холодильник телевизор ноутбук принтер котёл котла велосипед посёлка поселка поселке пгт станица
    станицы станице хутор хутора аул аула деревню городом от-ль
  `),
  formAlone: /(?:[оеё]ва?|[иы]на?|[сц]к(?:ий|ая)|енко|[чщн]ук|ян)$/u,
  beds: /^(?:палата|койка|кровать|кв|квартира|уч|участок)$/iu,
  shortRoles: wordSet(
    'отд отдел зам зав нач ст мл деж леч уч кл рук сотр пом инсп гр тов подп инж мед вр адв засл рег отв',
  ),
  form: /(?:[ыи]ч(?:а|у|ем)?|ову|еву|ёву|овым|евым|овых|евых|скому|енко)$/u,
  formAtStart: /(?:[ыи]ч(?:а|у|ем)?|[лрнвмдктзсб][оеё]ву|[оеё]вым|енко)$/u,
  adjective: /[сц]к(?:ий|ого|ому|им|ом|ая|ой|ую|ое|ие|их|ими)$/u,
  others: wordSet(`
    Россия Украина Белоруссия Беларусь Казахстан Узбекистан Таджикистан Киргизия Грузия Армения Азербайджан Молдавия
    Латвия Литва Эстония Польша Чехия Германия Франция Англия Испания Италия Турция Китай Япония Индия Америка
    Европа Азия Африка Канада Израиль Египет Финляндия Кавказ Крым Урал Сибирь Поволжье Волга Дон Москва Петербург
    Питер Новосибирск Екатеринбург Казань Челябинск Самара Омск Ростов Уфа Красноярск Воронеж Пермь Волгоград
    Саратов Тюмень Тольятти Сочи Краснодар Тула Тверь Рязань Киров Калуга Киев Минск Берлин Лондон Париж Русский
    Украинец Украинка Немец Немка Татарин Татарка Узбек Таджик Армянин Грузин Чеченец Еврей Цыган Бог Бога Богу
    Богом Господь Господа Господи Господу Аллах Христос Христа Земля Землю Земле Родина Родину Партия Вселенная
    Интернет Пасха Рождество Яндекс Гугл Ватсап Телеграм Сбер Сбербанк Авито Озон Стандартную Эпохи Нижний Верхний
    Великий Старый Старая Новый Новая Набережные Сергиев Старые Новые Госуслуги Госуслуг Госуслугах Роспотребнадзор
    Росреестр Пенсионный
  `),
};

/**
 * The soft sign keeps the Russian patterns from serving here: "ський" has "ь" between "с" and "к",
 * which [сц]к can't bridge, so adjective and formAlone spell out [сц]ьк. One surname moves between
 * patterns by case: "Шевченко" passes formAlone and formAtStart, "Шевченка" form alone, "Шевченку"
 * form and formAtStart. "Хмельницький" shows why endings need the word list beside them: it fits
 * formAlone and adjective, yet stands in others as a city. -ського and -ському count in form but
 * not in formAtStart, since an adjective such as "Київського" may open a sentence with a capital
 * of its own.
 */
export const ukrainian: SentenceWords = {
  foreign,
  beforeOthers: wordSet(`
    у в на з із зі до під над біля м вул пр пров пл с смт вулиця вулиці площа площі місто міста місті село села селі
    район району районі область області марки марка фірма фірми компанія компанії банк банку програма програми система
    системи мовою мови хвороба хвороби синдром синдрому симптом проба шкала тест тесту метод методу закон препарат
    препарату таблетки автомобіль автомобіля машина свято проєкт проєкту по приймає приймав приймала п’є призначено
    призначений скасовано додано доза дозу мазь сироп укол їздить їздив купив купила продав модель моделі породи клуб
    клубу команда команди матч ліги станція станції метро річки річку озера гори кафе ресторан ресторані магазин
    магазині газеті журналі фільмі фільм книзі серіалі собака собаку собаки пес пса кіт кота кішка кішку кінь ім імені
    лікарня лікарні лікарню поліклініка поліклініки парк парку завод заводу театр театру музей музею школа школи
    пралка пральна холодильник телевізор ноутбук принтер котел котла
  `),
  formAlone: /(?:енко|[чщн]ук|[сц]ьк(?:ий|а)|ович|ишин)$/u,
  beds: /^(?:палата|ліжко|кв|квартира|ділянка)$/iu,
  shortRoles: wordSet(
    'уродж урожд rod roz d відд зам заст зав нач ст мол чер лік кл кер співр пом інсп гр тов інж мед адв відп',
  ),
  form: /(?:ові|еві|енка|енку|енком|ськ(?:ого|ому|ої)|[чщ]ука|[чщ]уком)$/u,
  formAtStart: /(?:ові|еві|енко|енку)$/u,
  adjective: /[сц]ьк(?:ий|ого|ому|им|ім|а|ої|ій|у|ою|е|і|их|ими)$/u,
  others: wordSet(`
    Україна Росія Білорусь Польща Чехія Словаччина Угорщина Румунія Молдова Німеччина Франція Англія Іспанія Італія
    Туреччина Китай Японія Індія Америка Європа Азія Африка Канада Ізраїль Литва Латвія Естонія Крим Донбас Карпати
    Дніпро Київ Харків Одеса Львів Запоріжжя Вінниця Полтава Чернігів Черкаси Житомир Суми Луцьк Рівне Ужгород
    Чернівці Москва Берлін Варшава Українець Українка Росіянин Поляк Полька Німець Німкеня Бог Бога Богу Богом
    Господь Господа Земля Землі Інтернет Великдень Різдво Різдва Стрий Дрогобич Трускавець Нова Нове Новий Стара
    Старий Велика Великий Біла Мала Івано Франківськ Тернопіль Хмельницький Дія Дії Укрпошта ПриватБанк Приватбанк
  `),
};
