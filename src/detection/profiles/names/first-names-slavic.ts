/** What Poles, Czechs, Slovaks, Russians and Ukrainians are called among friends, and rarer names of theirs. */
export const slavicFirstNames = `
  Adamek Adaś Agnisia Agusia Aldek Alek Aleks Alinka Andrzejek Anetka Aniela Anka Antek Antonina Antosia Antoś
  Apolinary Apolonia Arek Augustyn Augustyna Aśka Bartuś Basieńka Bazyli Beatka Benek Bogusia Bogusz Boguś Bolek
  Bonifacy Borys Borysław Bożenka Bożydar Brajan Brajanek Bronek Brunon Brygida Brysia Czarek Czesia Czesiek Danusia
  Darek Dawidek Dobrochna Domicela Donat Dżesika Edek Edwarda Ela Elżunia Emilka Eustachy Ewka Ewunia Ewusia Fabianna
  Felek Felicja Filipek Florentyna Franciszka Franek Franio Gabrysia Gabryś Gaweł Genek Genia Gerwazy Gienek Gienia
  Gośka Gracjana Grażynka Grzesiek Grzesio Grześ Gustlik Gutek Halinka Hania Hanka Hanusia Helenka Henia Heniek Henio
  Henrieta Henryka Hipolit Hubercik Idalia Igorek Inez Irek Irenka Irmgarda Iwonka Iza Izabelka Izydor Jacenty Jacuś
  Jadwinia Jadzia Jadźka Jagienka Jagna Jagusia Janeczek Jania Janka Jarek Jaromir Jaropełk Jasio Jaś Jaśmina Jeremi
  Jeremiasz Joasia Joaśka Jolka Julcia Juleczka Julek Julita Julitta Jureczek Justysia Józefa Józek Józia Józio Jędrek
  Kacperek Kajtek Kamilka Karolcia Karolek Karolinka Kasieńka Kasjan Kazek Kazia Kazik Kaśka Kinia Klementyna
  Konstancja Konstanty Kordian Korneliusz Kosma Krysia Krystek Krystianek Kryśka Krzysia Krzysio Krzysztofa Krzyś
  Ksawery Ksawier Ksenia Kubuś Kunegunda Leontyna Lesław Lidka Lilianna Liwia Lolek Lonia Lubomir Lubomira Lucek Ludka
  Ludomir Ludosława Ludwina Lusia Maciek Maciuś Madzia Magdusia Makary Maksiu Malwina Maniek Marcelek Marceli Mareczek
  Marianka Mariolka Martusia Martynka Maryla Maryna Marysia Maryśka Marzenka Mateuszek Matylda Małgosia Małgośka Mańka
  Melchior Mieciu Mieszko Mietek Mietka Mirka Modest Monisia Nadzia Nastka Natalka Natasza Nepomucen Nikoletta
  Oktawian Oktawiusz Olek Oleńka Olgierd Olimpia Olka Onufry Pankracy Patryczek Paulinka Pawełek Piotrek Piotruś
  Polikarp Prakseda Przemek Przemko Radzim Rafałek Renatka Renia Robercik Rodryg Rufin Rysia Rysiek Sabinka Saturnin
  Sergiej Stach Stasia Stasiek Stasio Staszek Staś Stefcia Stefek Sylwunia Szczepan Szymek Szymuś Sławek Sławka Sławoj
  Sławomirek Tadek Tadzik Tadzio Tekla Telesfor Teodozja Teofil Teofila Tereska Tereńka Tola Tolek Tomaszek Tomuś
  Tosia Tosiek Tymek Tymoteuszek Tytus Ula Ulka Wacek Waldek Walentyna Walerka Wandzia Wandzik Wera Weronka Wiesia
  Wiesiek Wiesio Wieńczysława Wiktorek Wincenta Wiola Wioletka Wisława Witalis Witek Wojciechowa Wojtuś Władek
  Władysława Władzia Władzio Włodek Włodzimiera Włodzimierz Zbych Zbysio Zbyszek Zdzich Zdzisia Zdzisiek Zefiryn Zenek
  Zenobia Zenobiusz Zenona Ziemowit Ziuta Zosieńka Zośka Zuza Zuzanka Zuzka Zygfryda Zygmuś Zyta Łucjan Łukaszek
  Świętosława Żaklina Żelisław Żywia

  Adámek Albína Alenka Aleška Alfréd Aloisie Alžbětka Ambrož Andrejka Anděla Andělka Anet Anička Antoníček Anča
  Apolena Attila Bartoloměj Barunka Baruška Barča Bedřiška Betka Blahoslav Blahoslava Blažej Blaženka Bohdana Bohouš
  Bohumila Bohumír Bohumíra Bohuna Boleslav Bonifác Boženka Božislava Božka Bronislav Bronislava Budimír Bystrík Bára
  Béďa Bětka Břetislava Břeťa Cilka Ctibor Ctirad Daneček Danuše Danuška Danča Darja Dezider Dobromila Dobroslav
  Dobroslava Dominička Domča Doubravka Drahomír Drahuše Drahuška Dušana Dáda Dáša Dášenka Edita Eliáš Elča Ema Emička
  Ervín Evička Evženie Fanda Fanouš Ferda Ferenc Ferko Filoména Filípek Franta Františka Frantík Fráňa Gabča Gejza
  Gita Gizela Gábina Gábor Hanička Havel Haštal Heda Hedvička Heřman Heřmína Honza Honzík Horymír Hostimil Háta
  Ignácie Ildikó Imro Irča István Ivetka Ivoš Ivuška Izák Janinka Janička Janko Janča Jarda Jarko Jarmilka Jarouš
  Jaroušek Jarunka Jasněna Jenda Jeník Jeníček Jeroným Jindra Jindřišek Jirka Jituška Jiřík Jiříček Johana Johanka
  Jolán Jonatán Jonáš Josefína Josífek Jožin Jožka Jožko Jožo Judita Julinka Julča Jurko Justina Jára Karlička Karlík
  Katka Katuška Kazimír Klaudie Klárka Konstantýn Kristián Krystýnka Kvido Květa Květoslav Květoň Květuše Květuška
  Kája Káťa Křišťan Lacko Laco Laďka Lenička Leontýna Liboslav Libuška Libča Liběna Liduna Liduška Ljuba Ljubomír
  Lojza Lojzík Lubor Lucinka Lucka Lukášek Lumír Lumíra Lád'a Láďa Lída Magdička Majda Marcelka Mareček Marienka
  Markétka Maroš Martinka Martínek Maruška Marťas Matouš Matěja Matějíček Maxmilián Mařenka Mařka Maťo Medard Melánia
  Metoděj Mikoláš Miloslávka Milouš Miloň Miluše Miluška Miládka Mireček Mirča Miško Mišo Mojslava Monča Mája Mánička
  Márinka Máňa Míla Míša Naděnka Natálka Naďa Nelinka Nikolka Niky Olda Oldík Olina Olinka Ondra Ondro Ondrášek
  Ondřejka Otík Otília Otýlie Paulínka Pavlík Pavlínka Pavouš Paľo Pepa Pepík Pepíček Pepča Petronila Petruška Petřina
  Petřík Peťo Pišta Péťa Radana Radomíra Radoslava Radovana Radúz Rasťo Renáta Renča Romanka Romča Rostislava Rosťa
  Rozálie Rozárka Rudla Ružena Ráďa Róza Růženka Simonka Simča Slavomíra Slávek Slávka Sobeslav Soběslav Standa Stano
  Stázka Stáňa Svatava Svatopluk Svatoslav Svetozár Světlana Sára Sárinka Sáva Terezka Terka Tomášek Tomík Tonda
  Tonička Toník Táďa Táňa Tóno Vavřinec Vašek Vašík Venca Venda Vendelín Vendulka Veronka Verča Vierka Viktorka Vilda
  Vilemína Vladislava Vladivoj Vladka Vladko Vladěna Vlastimila Vlastička Vlaďka Vláďa Vojta Vojtík Vojtíšek
  Vratislava Vítek Víťa Věnceslav Věrka Věruška Zbyňka Zbyša Zbyšek Zdena Zdenda Zdenička Zdenko Zdeněček Zdislava
  Zlatica Zorka Zsófia Záviš Áďa Áďula Čestmír Ďurko Ďuro Ľubka Ľubo Ľuboslav Ľuboslava Ľudka Šarlota Šimonek Štefánia
  Števo Štěpánek Šárinka Žanda Žigmund Žofka

  Агафья Аглая Агния Аделина Адель Аза Азамат Азат Азиз Айгуль Айдар Айнур Айрат Айша Алан Алеша Алим Алия Алсу
  Альберт Альбина Альфия Альфред Алёша Алёшка Амина Амир Анвар Анечка Анжела Анжелика Анзор Анисья Анфиса Анька Анютка
  Аня Арам Аристарх Аркаша Арман Армен Арслан Артур Архип Асель Асия Аслан Асхат Ася Афанасий Ахмед Ахмет Ашот Бахром
  Бахтияр Борька Боря Вагиф Вазген Валера Валерка Валид Валюша Валя Вардан Варя Василина Василиса Васька Вася Васёк
  Вахтанг Веня Вика Викентий Викуля Виталик Виталина Виталька Витя Витёк Влад Владик Владлен Владлена Вова Вован Вовка
  Вовочка Володька Володя Всеволод Гагик Галиб Галим Галия Галя Гарик Гаяне Гена Генка Гера Гиви Глаша Гоша Гриша
  Гришка Гузель Гульназ Гульнара Гульшат Гурам Дамир Данил Данила Даниэла Даниэль Даниял Данька Даня Дария Даша
  Дашенька Дашка Дениска Денька Джамал Джамиля Джамшед Джамшид Дильбар Дильшод Дима Димка Димон Димочка Динара Дуня
  Ева Евграф Евдокия Егорка Ефим Ефросинья Жамал Женька Женя Жора Жорик Заира Закир Залина Зарема Зарина Заур Земфира
  Зиля Зина Зинат Зиночка Зульфия Зураб Зухра Ибрагим Игнатий Игорёк Изольда Ильдар Ильдус Ильмира Ильнар Ильнур Ильяс
  Илюша Илюшка Инга Инесса Ипполит Ира Ираида Ираклий Ириша Ирка Ирма Ирочка Исмаил Камиль Капитолина Карен Карим
  Катька Катя Кеша Кира Кирюха Кирюша Клава Клара Клим Климент Коленька Коля Колян Костик Костя Кристинка Ксюха Ксюша
  Кузьма Лаврентий Лара Лариска Леван Лейла Лейсан Лена Ленар Ленка Леночка Леня Леша Лида Лидочка Лиза Лизка Лизонька
  Лика Лиля Лина Лукерья Люба Любаша Люда Людка Люсенька Люся Люция Лёва Лёнька Лёня Лёха Лёша Магомед Мадина Макс
  Максимка Малика Мамука Манана Марат Маргоша Мариам Марианна Маринка Мариша Марта Маруся Марфа Марьям Марьяна
  Матвейка Матрёна Махмуд Маша Машенька Машка Мелания Мераб Милана Милена Минзифа Митька Митя Миха Миша Мишаня Мишутка
  Мурад Мурат Муса Муслим Надюша Надя Назим Назира Наиль Наиля Нана Наргиза Нариман Настенька Настюша Настя Настёна
  Наташа Наташка Ника Никитка Никодим Николаша Нодир Нугзар Нурия Нурлан Нюра Нюта Нюша Оксанка Олежек Олежка Олечка
  Олжас Олька Оля Павлик Паша Пашка Пелагея Петруха Петька Петя Полинка Прасковья Прокофий Радик Радмила Раиль Рамзан
  Рамиль Рамиля Расим Расул Рафаил Рафаэль Рафик Рашид Рашит Ренат Рената Ринат Рита Рифат Роберт Родя Роксана Рома
  Ромка Ромочка Рубен Рудольф Рузиля Рустам Рустем Рушан Сабина Савва Саид Сакен Салават Салим Самвел Самира Сания
  Саня Санёк Сафия Саша Сашенька Сашка Света Светик Светка Светочка Сева Севка Сеня Серега Сережа Серёга Серёжа Славик
  Сонечка Соня Стас Стасик Стеша Стёпа Стёпка Сурен Сёма Сёмка Тагир Талгат Тамаз Танечка Танька Танюша Таня Тигран
  Тимофейка Тимоха Тимоша Тимурчик Тихон Толик Толя Толян Томочка Тоня Тося Тёма Улугбек Ульян Уля Устинья Фаина Фанис
  Фарид Фарида Фарук Фархад Фарход Фатима Фатих Фая Федька Федя Филипп Фируз Фируза Флюра Фома Фрол Фёкла Хадижа Хамид
  Харитон Хасан Хусейн Шамиль Шура Шурик Шухрат Эдгар Эдик Элла Эльвин Эльдар Эльза Эльмира Эльнара Эля Эмилия Эмиль
  Эмин Эрик Эрнест Эсмира Юлечка Юлька Юля Юра Юрик Юрка Юсуф Якуб Янка Януш Ярик Яша

  Єва Євдокія Єлизавета Єлисей Єфросинія Іванка Іванко Івась Ігорко Ілько Іра Іринка Андрійко Анічка Богдана Богданка
  Василько Віка Вікуся Віталик Вітько Вітя Галинка Ганнуся Гнат Григір Гриць Данилко Даринка Дарка Денисик Дмитрик
  Дмитрусь Діма Зеник Зенон Зіна Йосип Каріна Катруся Кирилко Корній Ксеня Ксенія Лесь Лукія Любава Ліда Ліля Лілія
  Максимко Марко Марійка Мар’янка Матвійко Миколка Михайлик Михась Мілана Місько Надійка Назарко Настуня Наталка
  Наталя Никифор Олежик Оленка Олесь Олюся Омелян Орися Остапко Панас Пантелеймон Параска Петрик Петрусь Пилип Прокіп
  Роксолана Романко Ростик Сашко Світланка Сергійко Славко Соломійка Софійка Стась Стефа Стефан Стефанія Стефко
  Тарасик Тимко Тимофій Тиміш Толік Устим Устина Федько Філіп Христя Юрась Юрко Юстина Ярема Яринка Ярко

  Adélka Aninka Artek Bohoušek Damianek Danielka Domi Domík Elinka Eliščička Evuška Filda Fíla Heniu Honzíček Hugoušek
  Igi Jaruś Jonášek Jířa Kamilek Kristýnka Krzychu Kubíček Lukin Majeczka Mariuszek Mati Matýsek Mikulášek Monia Mára
  Míšulka Pati Petík Przemo Péťula Rafi Robuś Ríša Sebek Sebuś Sofinka Stefcio Sárka Tomcio Tománek Tomča Viki Vikča
  Vlasťa Wercia Zbychu Zbyněček Zdzichu Zuzi Zuzieńka Łuki Štěpka Žanetka Андрюха Андрюша Антоха Артёмка Ванька Ванёк
  Владос Вовчик Денчик Димас Дэн Жека Женёк Илюха Катюха Кирюх Костян Ксю Ленусик Лерка Лёлик Лёнчик Лёнь Настюха
  Никитос Олежа Пашок Ромчик Русик Рустик Серёня Стасян Танюха Толясик Тоха Тёмыч Юрец Юрок
  Мар'яна Дар'я В'ячеслав Мар'ян Лук'ян
  Емма Аліса Віолета Захар Давид Емілія Єлизавета Вероніка Поліна Марк Тимур Дамір Ярема Соля Уляся Лука Кіра Ліна Ельвіра Едіта
`;
