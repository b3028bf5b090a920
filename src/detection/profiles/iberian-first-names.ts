/**
 * First names of Spain, Portugal and Latin America, and of those who moved there, as they are spelt. Names that are
 * ordinary words too are left out, or stand in the profile of their language.
 */
export const iberianFirstNames = `
  Aarón Abdelaziz Abdelkader Abdelkrim Abdellah Abderrahim Abderrahman Abderrazak Abdou Abdoul Abdoulaye Abelardo
  Abigaíl Abilio Abílio Abundio Acácio Achraf Acisclo Adama Adão Adelaida Adélia Adelino Adélio Adelmo Ademilson
  Ademir Adenilson Adérito Adil Adilson Admilson Adnan Adolfina Adonay Adriel Adriele Agapita Agapito Ágata Agenor
  Agnaldo Agostinha Agostinho Agripina Aguinaldo Agustí Agustina Ahmadou Aicha Aïcha Ailton Aílton Ainara Ainoa
  Aintzane Airam Airton Aírton Aissata Aïssatou Aitziber Aizkoa Akosua Alaíde Albano Albertina Albertino Albina Albino
  Alceu Alcides Alcídia Alcina Alcindo Alcira Aldair Aldana Aldemir Aldenora Aleix Alejandrina Alejo Aleksandr
  Alexánder Alexandrina Alexsandro Alfonsa Alfonsina Alfreda Alícia Alin Alioune Alípio Alisson Almerinda Almerindo
  Almir Almira Aloísio Alondra Alonso Altair Altina Altino Aluísio Alvarina Alzira Amadeo Amadeu Amador Amadou Amaia
  Amal Amália Amancio Amândio Amando Amaranta Amaro Amaya Ambrosio Amílcar Aminata Anabella Anacleto Anahí Anaís
  Analía Analice Anastácia Anastácio Anastasio Anatoliy Anderson Andoni Andréa Andreia Andréia Andresa Andressa Andreu
  Andreza Andriy Ane Ángeles Angelines Ângelo Aniceto Anísio Anselmo Antão Antenor Antolín Antón Antónia Antonina
  Antonino Anwar Anxo Anzhela Apolinar Apolinário Apolonia Apolonio Aquiles Aquilino Aracelis Arantxa Arantza
  Arantzazu Aranzazu Arcadio Argimiro Ariovaldo Aristides Arístides Aristóbulo Arlete Arlinda Arlindo Armanda Arminda
  Arnau Arsenio Arsénio Ary Asensio Asier Assane Assiatou Astou Asunta Atanasio Ataúlfo Átila Atilano Atilio Aurélia
  Aurélio Auristela Ausencio Avelina Avelino Awa Ayelén Ayoub Ayrton Azahara Aziz Aziza Babacar Bachir Badr Bakary
  Balbina Balbino Baldomero Baltasar Balwinder Bartolomé Bartolomeu Bartomeu Basilia Basilio Basílio Bautista
  Belarmina Belarmino Belchior Belisario Belmira Belmiro Beltrán Beñat Benedicta Benedicto Benedito Benicio Benício
  Benilde Benita Benjamim Benvinda Berenice Berna Bernabé Bernarda Bernardete Bernardina Bernardino Bernat Betiana
  Betina Betsabé Biel Binta Bittor Bixente Blai Blas Blasa Boaventura Bohdana Bonifacia Bonifacio Boubacar Bouchra
  Brahim Brahima Braian Brás Braulia Braulio Brayam Brayan Breno Briana Brígida Brízida Byron Caetana Caetano Caíque
  Calisto Calixta Calixto Camelia Camilo Candelario Cándida Cândida Cándido Cândido Carine Caritina Carles Carlinda
  Carmelinda Carmelita Carmina Carminda Carminho Carola Casandra Casiano Casilda Casimira Cássia Cassiana Cassiano
  Cássio Catalin Cătălin Catriel Cauã Cauê Cayetana Cayetano Cecilio Ceferina Ceferino Celedonia Celedonio Celerina
  Celerino Celeste Celestina Celestino Célia Célio Celsa Celso Cezar Chaima Chaimae Cheikh Chukwuemeka Cibele Cícera
  Cícero Cidália Cinthia Cintia Cíntia Cipriana Cipriano Ciriaca Ciriaco Cirila Cirilo Citlali Clarice Clarinda
  Clarisa Clarisse Claudemir Claudete Claudiana Claudiane Claudina Claudinei Claudineia Cláudio Claudionor Claudiu
  Cleber Cleide Cleiton Clemente Clementina Cleofás Cleofé Cleomar Cleonice Cleto Cleusa Cleuza Cleverson Clodoaldo
  Cloe Clotilde Clóvis Conrada Conrado Constancio Constantina Constantino Constanza Corália Cordélia Corina Cornelio
  Corneliu Cosme Cosmin Cremilda Cremilde Crescencia Crescencio Creusa Creuza Crispim Crispín Crispina Cristhian
  Cristiane Cristinel Cristóvão Dafne Dagoberto Dahiana Daiana Daiane Dalia Dalila Dalmacio Dalva Damaris Damiana
  Damião Daouda Darci Darcy Darío Dário Darwin Davi Dayana Dayanara Dayane Deise Deisiane Deisy Delfina Délio Delmira
  Demetria Demetrio Denilson Denílson Denisse Denys Deodato Deolinda Deolindo Derli Desideria Desiderio Desirée
  Deyanira Diamela Dilma Dilza Dimas Dimitar Dimitrina Dinah Dinarte Diniz Diocleciano Diomar Dionisia Dionísia
  Dionisio Dionísio Dirce Dirceu Djalma Djamila Dmytro Doina Dolors Domènec Domiciano Dominga Domingas Donato Donzília
  Dora Doralice Dorin Dorival Doroteo Dositeo Driss Dulcídio Dulcineia Dumitru Dunia Durval Durvalina Edelmira
  Edelmiro Edelweiss Éder Ederson Edgardo Edilberto Edilene Edileuza Edilia Edilson Edimilson Edinaldo Edinalva
  Edinson Edison Edivaldo Edjane Edmar Edmilson Edmunda Edmundo Ednaldo Edneia Eduarda Eduvigis Edvaldo Efigénia Efosa
  Efraín Efrén Egídio Egoitz El-Hadji Eladia Eladio Elba Elbio Eleazar Eleuteria Eleuterio Eleutério Elhadji Elián
  Eliane Elías Élida Elidio Elieser Eliete Eliezer Eligio Eliomar Elisabet Elisabete Elisângela Elisenda Eliseo Eliseu
  Elísia Elisiário Elísio Elizabet Elizabete Elizangela Elizete Eloá Eloi Eloína Eloísa Eloy Élson Elton Elva Elvia
  Elvis Elza Ema Emelina Emerson Emeterio Emídio Emigdio Emilce Emiliana Emílio Enedina Eneida Eneko Engracia Engrácia
  Enoque Enric Enriqueta Epifania Epifanio Érica Erico Érico Erlinda Ermelinda Ermelindo Ernestina Ervigio Escolástica
  Esmeralda Esmeraldina Estanislao Estefany Estelita Estevão Estêvão Estíbaliz Etelvina Etelvino Euclides Eudald
  Eudosia Eudoxia Eufemia Eufemio Eufrasia Eufrasio Eugénia Eugênia Eugénio Eugênio Eulália Eulalio Eulogia Eulogio
  Eurico Eusebia Eusébio Eustaquia Eustaquio Eustasio Eutimio Evandro Evangelina Evarista Evaristo Evelia Evelio
  Everaldo Everton Exequiel Ezequias Ezequiel Ezequiela Fabiano Fabiola Fabíola Fabrícia Fabricio Fabrício Facunda
  Facundo Fadwa Faisal Fatiha Fatou Fatoumata Fatoumatta Fausta Faustina Faustino Feli Felícia Feliciana Feliciano
  Felícitas Felip Felipa Felisa Felisbela Felisberto Felisbina Felismina Fermí Fermina Fernão Ferran Fidel Fidela
  Fidencio Filemón Filiberto Filinto Filomena Filomeno Firmina Firmino Florbela Florência Florencio Florêncio
  Florentina Florentino Florián Floriana Floriano Florin Florinda Florindo Floripes Francelina Francelino Francesc
  Franciele Francielle Francineide Franklin Freddy Frederica Frederico Fredson Froilán Froilana Fructuoso Fuensanta
  Fulgencia Fulgencio Gabina Gabino Gael Garazi Garbiñe Gaspar Gastón Gaudencio Gecilda Geisa Genara Genaro Genésio
  Genilda Genilson Genival Georgi Georgina Geovana Geovane Geovanny Geralda Geraldina Geraldo Gerarda German Gerónimo
  Gerson Gertrudes Gertrudis Gervasia Gervasio Getúlio Gheorghe Gilberta Gilcimar Gilda Gildo Gilmar Gilson Gilvan
  Gimena Ginés Ginesa Giovana Gisele Gisell Giselle Gislaine Gislene Givaldo Gladis Gladys Glauber Glaucia Gláucia
  Gláucio Gleice Gleyce Godofredo Goizane Gonçala Goretti Gorka Gracián Graciana Graciano Graciliano Gracinda Graziela
  Gregoria Gregório Greice Gretel Gricelda Griselda Gualberto Guilhermina Guilhermino Guillem Guillermina Guiomar
  Gumersinda Gumersindo Gurpreet Guzmán Habiba Hafid Hafsa Haizea Hajar Hakima Halima Halyna Hamid Hanan Hanane Haoran
  Haroldo Harpreet Hayat Haydee Haydée Heidy Heladio Helder Hélia Heliodora Heliodoro Heloísa Henriqueta Heraclio
  Herculano Herlinda Hermelinda Hermenegilda Hermenegildo Herminia Hermínia Herminio Hermínio Hermógenes Hernando
  Herundina Hicham Hidelbrando Higinia Higinio Higino Hilaria Hilário Hildeberto Hildebrando Hipólita Hipólito Hodei
  Honorato Honoria Honorina Honorio Hortência Hortensio Houda Houria Hristo Huberto Huda Humberta Iago Iagoba Ianire
  Iara Ibai Ibon Ibrahima Ícaro Iciar Idalécio Idalino Idoia Idoya Idrissa Ieda Ifeoma Ignacia Ignasi Igone Ihor Iker
  Ikram Ilda Ildefonso Ileana Iliana Ilídia Ilídio Iliyan Iman Imane Imanol Imelda Imma Inácia Iñaki Inaldo Inaxio
  Indalecia Indalecio Indira Iñigo Inocencio Ioana Iolanda Ionela Ionut Ionuț Iracema Iraci Iraia Iraide Iraitz Irati
  Iratxe Ireneo Ireneu Isadora Isaías Isalina Isaltina Isaltino Isauro Isidora Isidoro Isidra Isidre Isménia Ismênia
  Isolina Isolino Itahisa Itamar Itatí Itsaso Itxaso Itzel Iuri Ivanilda Ivanildo Ivanna Ivaylo Ivelina Ivete Ivette
  Ivone Ivonete Ivonilde Ivonne Ixchel Izabel Izan Izaro Izaskun Izilda Jacira Jacó Jader Jadir Jailson Jaílson Jaione
  Jair Jaira Jairo Jamila Janaína Jandira Janete Janeth Jaqueline Jarbas Jaswinder Jaume Jawad Jazmín Jeferson
  Jefferson Jenifer Jeremias Jeremías Jerónima Jeronimo Jerónimo Jerônimo Jésica Jesuína Jesuíno Jesusa Jhon Jhonatan
  Jhonny Jiahao Jianhua Joaquina Jocélia Jocelino Jocelyn Joelma Joelson Joffre Jokin Jonatan Jonatas Jônatas Jone
  Jordana Jorgelina Joseba Josélia Joselina Joselito Joselyn Josemar Josenilda Josenildo Josep Josetxu Josias
  Josicleia Josicleide Josilene Josimar Josu Jovelina Jovelino Jovita Juanjo Juca Judit Judite Julen Juliane Juliano
  Julião Juraci Jurandir Juscelino Jussara Justina Justino Juvenal Juvêncio Juventino Kadiatou Kaiky Kaique Kamal
  Karim Karima Katerine Katia Kátia Katixa Katya Kauã Kauan Kauane Keila Kellen Kelson Kenia Kepa Kerman Késia Kétia
  Khadija Khadim Khaoula Kleber Koldo Koldobika Kuldeep Kwabena Ladislao Laércio Laerte Lahcen Laia Laís Lamine Latifa
  Laudelina Laudelino Laureana Laureano Laurentina Laurentino Laurentiu Laurențiu Lauriano Laurinda Laurindo Lauro
  Lautaro Lavínia Lázara Leandra Leidiane Leidy Lelia Leocadia Leocádia Leocadio Leocádio Leocricia Leonarda Leoncia
  Leoncio Leonel Leonela Leonice Leónidas Leonila Leonilda Leonilde Leopolda Leopoldina Leovigildo Leyre Lía Liane
  Libânia Libânio Liborio Licínia Licinio Licínio Lidiane Lidón Ligia Lígia Lihua Lília Liliya Lindalva Lindolfo
  Lindomar Lioba Lisandra Lisandro Lisardo Lisete Lívia Liviu Lizandra Lizbeth Lizeth Lluc Lluch Lluís Lluïsa Longino
  Lorea Loreta Loreto Loubna Lourival Luan Lucélia Lucena Luciane Lucídio Lucila Lucília Lucimar Lucimara Lucinda
  Lucineide Lucrecia Lucrécia Ludovina Luisina Luján Lupe Lupicinio Lupita Lurdes Lutgarda Luzia Luzmila Lyubov
  Lyudmyla Macarena Macaria Macario Madalena Magalí Magaly Magda Magdaleno Maialen Maica Maider Maika Maikel Maimouna
  Maísa Maitane Maitê Maixabel Malen Malena Malvina Mamadou Mamerta Mamerto Manel Manfredo Manoel Manola Manoli
  Manpreet Maralucia Marceli Marcelino Marcia Marcial Marciana Marciano Marcílio Margalida Mariajosé Mariama Mariane
  Marianela Mariángeles Maricela Mariela Marijose Marilda Marilena Marilene Marilia Marilisa Marilu Marilú Marilúcia
  Marinalva Marinete Marise Marisela Maristela Maritxu Maritza Marixa Mariza Marizete Marlén Marli Marlúcia Marly
  Martí Martinha Martinho Martiniano Martiño Mateu Matheus Maties Mauricia Maurícia Maximiliana Maximina Maximino
  Mayara Mayte Mécia Medardo Meiling Melchor Melchora Melitón Melitona Melquíades Mencía Mercè Meritxell Micael
  Micaela Miguelina Mihaela Mihai Mihaita Mikel Mikela Milagritos Milagros Milene Milton Mimoun Minervina Miquel
  Mircea Mireia Miren Mireya Mirian Mírian Mirna Mirta Mirtes Mirtha Misael Moacir Moacyr Modou Moema Monserrat Montse
  Mouna Mounir Moussa Murillo Murilo Mustapha Myroslava Nabila Nadeem Nadezhda Nádia Nagore Nahia Nahiara Nahuel
  Naiara Naiel Naima Naíma Nair Najat Napoleão Napoleón Narcís Narcisa Narciso Nassima Natacha Natalina Natalino
  Natalio Nataliya Natanael Natércia Nathalia Nathália Nawal Nazarena Nazareno Nazaria Nazario Neiva Nekane Nélia
  Nélida Nélson Nemesi Nemesia Nemesio Neuza Nguyet Nicanor Nicasia Nicasio Nicéforo Nicodemo Nicolae Nicolasa
  Nicoleta Nicolly Nicomedes Nídia Nikolay Nilce Nilda Nilo Nilson Nilton Nilza Nivaldo Nkechi Noa Noélia Noemí Noémia
  Noêmia Norberta Noura Núbia Nuño Núria Obdulia Obdulio Octávia Octaviano Octávio Odair Odalis Odalys Odila
  Odília Odilon Odón Odorico Ofélia Oiane Oier Oihan Oihana Oihane Okafor Oksana Olaia Olalla Olatz Olavo Olegaria
  Olegario Olegário Oleh Oleksandr Oleksiy Olena Olímpia Olímpio Olinda Olindo Olívio Omaira Onélia Onésima Onésimo
  Onofre Ordoño Orencia Orencio Orfelina Oriana Orlanda Oroitz Osane Osaretin Osmar Osmarina Osvaldina Oswaldo
  Otacílio Otávia Otília Otilio Ouafae Oumar Ousmane Ovidia Ovidio Ovidiu Oxana Ozeias Pacomio Palloma Palmira Palmiro
  Pâmela Pancracio Parminder Pascoal Pascuala Patrício Paulí Paulino Pedrina Pelayo Petar Petronila Petronilo Petru
  Petya Pía Pío Plácida Plácido Plamen Plínio Poliana Policarpa Policarpo Ponciano Porfiria Porfirio Práxedes Prisca
  Priscila Prócoro Prudencio Queralt Quim Quintín Quintina Quintino Quirino Quiteria Quitéria Rachid Rachida Radu
  Rafaella Rahma Raimon Raimunda Rajae Rajinder Ramira Rayane Rayssa Redouan Regiane Reginaldo Regino Reinaldo Rejane
  Remigia Remigio Renan Restituta Restituto Reyna Reynaldo Ricard Ricarda Ricardina Rigoberta Ritinha Rizwan Robson
  Robustiana Robustiano Rodica Rogelia Rogéria Roldán Romão Romeu Romilda Romildo Romualda Romualdo Ronaldinho Ronaldo
  Rondinelli Roni Rônulo Roque Rosaelia Rosalina Rosalinda Rosalva Rosane Rosángela Rosângela Rosária Rosaura Roseane
  Roseli Rosely Rosemari Rosemeire Rosenda Rosendo Rosenilda Roser Rosiane Rosilda Rosilene Rosimeire Rosimeri Rosina
  Rosinda Rosineide Rosinha Rosita Rosmery Roxana Rubens Rubina Rudesindo Rufina Rumen Ruperta Ruperto Rute Ruy Rym
  Saad Sabino Sagrario Saïd Saida Saioa Salete Salimata Saliou Salomão Salomón Salustiana Salustiano Samanta Samara
  Sanaa Sanae Sancho Sandeep Santiaga Sarai Saray Saturnina Saturnino Saulo Sebastià Secundina Secundino Segismundo
  Selene Semíramis Serafim Serafín Serafina Serapio Sergi Sergia Serhiy Servanda Servando Severiana Severiano Severina
  Seydou Shabana Sibele Sidnei Sidónio Sigfrido Siham Silveria Silverio Silvério Silvestre Silvina Silvino Simara
  Simeón Sinforiano Sinforosa Sinforoso Sinval Sixta Sixto Sokhna Soledad Soledade Sonsoles Soraia Sorin Sorina Souad
  Soufian Soufiane Soukaina Stefany Stefka Stella Stoyan Suelen Sueli Suellen Suely Sukhwinder Suliana Susete Suyai
  Suzana Suzete Svitlana Tábata Tadeo Tadeu Tahir Taís Taísa Talita Tamires Tarcila Tarcísio Tarik Tássia Tatiane
  Telesfora Telesforo Telmo Teobaldo Teodomiro Teodoro Teodosia Teodosio Teófila Teotónio Teresita Terezinha Tetyana
  Thais Thaís Thaísa Thales Thalía Thalita Thamires Thayná Thi Thierno Thomaz Tiburcia Tiburcio Ticiano Timotea
  Timoteo Timóteo Tirso Tobías Tomásia Tomaz Tomeu Torcato Torcuata Torcuato Toribia Toribio Triana Tsvetan Txaro
  Txema Txomin Ubalda Ubaldo Ubirajara Ubiratan Ulisses Unai Unax Uriel Urko Úrsula Uxía Uxue Vagner Valdeci Valdecir
  Valdemar Valdemira Valdemiro Valdenice Valdete Valdinei Valdir Valdirene Valdomiro Valeriana Valeriano Valério
  Valeriu Valero Valmir Vanderlei Vanderleia Vanderson Vania Vânia Vanilda Vasile Vasyl Vasylyna Velia Venancia
  Venancio Venâncio Verenice Verônica Vicenç Vicência Vicent Vicenta Victoriana Victoriano Victorina Victorino Vidala
  Vinicius Viorel Viorica Virgilia Virgilio Virgílio Virgolino Vitalina Vitaliy Vitor Vitorina Vitorino Vivaldo
  Volodymyr Wafa Wafae Walace Waldir Waldo Waldyr Wallace Walmir Wálter Wanderlei Wanderley Wanderson Wassim Weiwei
  Welton Wenceslaa Wenceslao Wendel Wendell Weslei Wesllen Weverton Wifredo Wilfredo Wilfrido Willian Wilmar Wilmer
  Wilton Xabi Xabier Xavi Xiaoling Xiaoyan Ximo Xisca Xisco Xoan Xoán Xosé Xulia Xulio Xurxo Yacine Yadira Yago
  Yahaira Yahir Yaiza Yamil Yamila Yanet Yaneth Yanina Yanira Yaquelin Yasmim Yasmina Yassin Yassine Yassir Yazmín
  Yeimy Yeison Yenifer Yenny Yeray Yeremi Yerko Yesenia Yesica Yessica Yifan Yingying Yoana Yohana Yolima Yoselin
  Younes Yousra Yovana Yudith Yuliana Yuliya Yure Yurena Yuri Yuridia Yuriy Zacarias Zacarías Zahra Zaida Zaira
  Zakaria Zakariae Zaqueu Zeferina Zeferino Zenaida Zenaide Zeni Zenilda Zenobia Zenón Zhanna Zigor Zilá Zilda Zildo
  Zilma Zineb Zohra Zoila Zoilo Zoraida Zoraide Zósimo Zoubida Zoulikha Zuleica Zuleide Zuleima Zulema Zuleyka Zulma
  Zulmira Zulmiro Zuriñe
`;
