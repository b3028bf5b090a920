/**
 * First names of Spain, Portugal and Latin America, and of those who moved there, as they are spelt. Names that are
 * ordinary words too are left out, or stand in the profile of their language.
 */
export const iberianFirstNames = `
  Aarón Abdelaziz Abdelkader Abdelkrim Abdellah Abderrahim Abderrahman Abderrazak Abdou Abdoul Abdoulaye Abelardo
  Abigaíl Abilio Abílio Abundio Acácio Achraf Acisclo Adailton Adaílton Adalgisa Adama Adão Adelaida Adélia Adelino
  Adélio Adelmo Ademárcio Ademilson Ademir Adenilson Adenir Adérito Adijane Adil Adilson Admilson Adnan Adolfina
  Adonay Adriel Adriele Adriely Agapita Agapito Ágata Agda Agenor Ageu Agnaldo Agostinha Agostinho Agripina Aguinaldo
  Agustí Agustina Ahmadou Aicha Aïcha Ailton Aílton Aina Ainara Ainoa Aintzane Airam Airton Aírton Aissata Aïssatou
  Aitziber Aizkoa Akosua Alaíde Albano Albertina Albertino Albina Albino Alceu Alcibíades Alcides Alcídia Alcilene
  Alcina Alcindo Alcione Alcira Aldair Aldana Aldemar Aldemaro Aldemir Aldenice Aldenora Alderico Alécio Aleix
  Alejandrina Alejo Aleksandr Alexánder Alexandrina Alexandro Alexsandro Alfonsa Alfonsina Alfreda Alícia Alin Alioune
  Alípio Alirio Alisson Allana Allyson Almerinda Almerindo Almir Almira Almiro Aloísio Aloma Alondra Alonso Altair
  Altamiro Altina Altino Aluísio Alvarina Alzira Amadeo Amadeu Amador Amadou Amaia Amal Amália Amancio Amândio Amando
  Amaranta Amaro Amaya Ambrosio Amílcar Aminata Amparín Amparito Anabelén Anabella Anacleto Anahí Anailza Anaís Analía
  Analice Analu Anastácia Anastácio Anastasio Anatoliy Anderson Andoni Andréa Andreia Andréia Andreina Andresa
  Andresito Andressa Andreu Andreza Andriy Ane Ángeles Angelines Angelita Ângelo Aniceto Anísio Anselmo Antão Antenor
  Antolín Antón Antónia Antonieta Antonina Antonino Antoñita Antoñito Antú Anwar Anxo Anzhela Aparício Apolinar
  Apolinário Apolonia Apolonio Aquiles Aquilino Aracelis Arantxa Arantza Arantzazu Aranza Aranzazu Arcadio Argimiro
  Ariovaldo Aristides Arístides Aristóbulo Arlete Arley Arlinda Arlindo Arlison Armanda Arminda Arnau Arnóbio Arsenio
  Arsénio Ary Asdrúbal Asensio Asier Assane Assiatou Assumpció Astou Asunta Atanasio Ataúlfo Átila Atilano Atilio
  Atílio Aurélia Aurelina Aurélio Aurino Auristela Ausencio Avanilda Avelina Avelino Awa Ayelén Ayoub Ayrton Azahara
  Aziz Aziza Babacar Bachir Badr Bakary Balbina Balbino Baldomero Baltasar Balwinder Bartolomé Bartolomeu Bartomeu
  Basilia Basilio Basílio Bauti Bautista Belarmina Belarmino Belchior Belinha Belisario Bellanira Belmira Belmiro
  Beltrán Beñat Benedicta Benedicto Benedito Benicio Benício Benilda Benilde Benildo Benita Benjamim Benvinda Benvindo
  Berenice Berna Bernabé Bernarda Bernardete Bernardina Bernardino Bernat Betiana Betina Betsabé Biel Binta Bitoca
  Bittor Bixente Blai Blanquimar Blanquita Blas Blasa Boaventura Bohdana Bonifacia Bonifacio Boubacar Bouchra Brahim
  Brahima Braian Brás Braulia Braulio Brayam Brayan Brendo Breno Briana Briceida Brígida Brízida Byron Caetana Caetano
  Caíque Calisto Calixta Calixto Camelia Camilo Candelario Cándida Cândida Cándido Cândido Carine Caritina Carles
  Carlinda Carmelinda Carmelita Carmencita Carmina Carminda Carminho Carola Casandra Casiano Casilda Casimira Cássia
  Cassiana Cassiano Cássio Catalin Cătălin Catriel Cauã Cauan Cauane Cauê Cayetana Cayetano Cecilio Ceferina Ceferino
  Celedonia Celedonio Celerina Celerino Celeste Celestina Celestino Cèlia Célia Célio Celsa Celso Cenaida Cesc Cesca
  Cezar Chaima Chaimae Cheikh Chukwuemeka Cibele Cícera Cícero Cidália Cinthia Cintia Cíntia Cipriana Cipriano Ciriaca
  Ciriaco Cirila Cirilo Citlali Citlalli Clarice Clarinda Clarisa Clarisse Claudemir Claudete Claudiana Claudiane
  Claudina Claudinei Claudineia Claudinete Cláudio Claudionor Claudiu Cleber Cleberson Clécia Clécio Cledson Cleide
  Cleidiane Cleidson Cleilton Cleisson Cleiton Clemente Clementina Cleofás Cleofé Cleomar Cleonice Cleonildo Cleto
  Cleuber Cleusa Cleuza Cleverson Clímaco Clodoaldo Cloe Clotilde Clotildo Clóvis Concepció Conchín Conrada Conrado
  Constancio Constantina Constantino Constanza Corália Cordélia Corina Cornelio Corneliu Cosme Cosmin Cremilda
  Cremilde Crescencia Crescencio Creusa Creuza Crispim Crispín Crispina Cristhian Cristiane Cristiele Cristinel
  Cristóvão Cuauhtémoc Dádá Dafne Dagoberto Dahiana Daiana Daiane Dairo Dalia Dalila Dalmacio Dalva Damares Damaris
  Damiana Damião Danielito Daniely Danúbia Daouda Darci Darcy Darío Dário Darlan Darlin Darwin Davi Davidcito Davidson
  Dayami Dayana Dayanara Dayane Dayse Deiby Deise Deisiane Deisy Deivid Deivis Deivison Dejanira Delfina Délio Delmira
  Demetria Demetrio Denilson Denílson Denisse Denner Denys Deodato Deolinda Deolindo Derli Desideria Desiderio Desirée
  Deusdete Deusimar Deyanira Dheniffer Diamela Dídac Dienifer Dieniffer Dilma Dilza Dimas Dimitar Dimitrina Dinah
  Dinarte Diniz Diocleciano Dioclécio Diogenes Diógenes Diomar Diomedes Dionatan Dione Diones Dionisia Dionísia
  Dionisio Dionísio Dioselina Dirce Dirceu Djalma Djamila Djane Djanira Dmytro Doina Dolors Domènec Domiciano Dominga
  Domingas Donato Donzília Dora Doraci Doralba Doralice Doralina Dorin Dorival Doroteo Dositeo Driss Dulcídio
  Dulcineia Dulcinéia Dumitru Dunia Durval Durvalina Edelmira Edelmiro Edelweiss Éder Ederson Edgardo Edilberto
  Edilene Edileuza Edilia Edilson Edimilson Edinaldo Edinalva Edinei Ediney Edinson Edinsson Edison Edivaldo Edivan
  Edivânia Edjane Edlene Edmar Edmilson Edmunda Edmundo Ednaldo Ednei Edneia Edneide Edney Eduarda Eduíno Eduvigis
  Edvaldo Edvan Edvânia Efigénia Efosa Efraín Efrén Egídio Egoitz El-Hadji Eladia Eladio Elba Elbio Eleazar Elenilda
  Elenilson Elenita Eleuteria Eleuterio Eleutério Elhadji Elián Eliane Elías Élida Elidio Eliécer Elieser Eliete
  Eliezer Eliézio Eligio Eliomar Elisabet Elisabete Elisângela Elisenda Eliseo Eliseth Eliseu Elísia Elisiário Elísio
  Elisvaldo Elivânia Elivelton Elizabet Elizabete Elizangela Elizete Elkin Eloá Eloi Eloína Eloísa Eloy Élson Elton
  Eluney Elva Elvia Elvis Elza Ema Emelina Emerson Emeterio Emídio Emigdio Emilce Emiliana Emílio Enedina Eneida Eneko
  Engracia Engrácia Enith Enivaldo Enoque Enric Enriqueta Epifania Epifanio Érica Erico Érico Erivaldo Erivan Erivânia
  Erlinda Ermelinda Ermelindo Ermes Ernestina Eronildes Ervigio Escolástica Esmeralda Esmeraldina Estanislao Estefany
  Estelita Estevão Estêvão Estíbaliz Etelvina Etelvino Euclides Eudald Eudes Eudosia Eudoxia Eufemia Eufemio Eufrasia
  Eufrasio Eufrosina Eufrosino Eugénia Eugênia Eugénio Eugênio Eulàlia Eulália Eulalio Eulogia Eulogio Eunápio Eurico
  Eusebia Eusébio Eustaquia Eustaquio Eustasio Eutimio Eutiquia Eutiquio Eutropia Eutropio Evandro Evangelina Evanilda
  Evanildo Evarista Evaristo Evelia Evelio Everaldo Everton Exequiel Ezequias Ezequiel Ezequiela Ezio Fabiano Fabiola
  Fabíola Fabrícia Fabriciano Fabricio Fabrício Fabrizia Facunda Facundo Fadwa Faisal Fanor Fatiha Fatou Fatoumata
  Fatoumatta Fausta Faustina Faustino Feli Felícia Feliciana Feliciano Felícitas Felip Felipa Felisa Felisbela
  Felisberta Felisberto Felisbina Felismina Fermí Fermina Fernandita Fernandito Fernão Ferney Ferran Fide Fidel Fidela
  Fidelina Fidencia Fidencio Filemón Filiberto Filinto Filó Filomena Filomeno Firmina Firminia Firmino Florbela
  Florência Florencio Florêncio Florentina Florentino Florián Floriana Floriano Florin Florinda Florindo Floripes
  Francelina Francelino Francesc Franciele Francielle Franciely Francimar Francinaldo Francineide Franklin Frasquita
  Frasquito Fraydel Freddy Frederica Frederico Fredesvinda Fredson Fredy Froila Froilán Froilana Fructuoso Frumencio
  Fuensanta Fulgencia Fulgencio Gabina Gabino Gael Garazi Garbiñe Gaspar Gastón Gaudencio Gaudêncio Gaudiosa Gean
  Geane Gecilda Geisa Genara Genaro Genésio Genilda Genilson Genival Genivaldo Georgi Georgina Geovana Geovane
  Geovanny Geralda Geraldin Geraldina Geraldo Gerarda Gerlane German Gerónimo Gerson Gertrudes Gertrudis Gervasia
  Gervasio Gessica Géssica Getúlio Gheorghe Gilberta Gilcimar Gilda Gildardo Gildásio Gildo Gilmar Gilmara Gilson
  Gilvan Gilvanete Gimena Ginés Ginesa Giovana Gisele Gisell Giselle Gislaine Gislene Givaldo Gladis Gladys Glauber
  Glaucia Gláucia Gláucio Gleice Gleidson Gleison Gleyce Gloriela Godofredo Goizane Gonçala Goretti Gorka Gracián
  Graciana Graciano Graciliano Gracinda Gracita Graziela Graziele Graziely Gregoria Gregório Greice Greisy Gretel
  Gricelda Griselda Gualberto Gualdim Gualter Guálter Guifré Guilhermina Guilhermino Guillem Guillermina Guiomar
  Gumersinda Gumersindo Gundemaro Gurpreet Guzmán Habiba Hafid Hafsa Haizea Hajar Hakima Halima Halyna Hamid Haminton
  Hanan Hanane Haoran Haroldo Harpreet Hayat Haydee Haydée Hebert Heberto Heidy Heladio Helder Hélia Heliodora
  Heliodoro Helô Heloísa Hemerson Henriqueta Heraclio Herculano Herlinda Hermelinda Hermencia Hermenegilda
  Hermenegildo Hermengarda Hermes Hermila Hermilo Herminia Hermínia Herminio Hermínio Hermógena Hermógenes Hernando
  Herundina Heydi Hicham Hidelbrando Higinia Higinio Higino Hilaria Hilário Hildeberto Hildebrando Hildete Hilma
  Hipólita Hipólito Hodei Honorato Honoria Honorina Honorio Hortência Hortensio Houda Houria Hristo Huberto Huda
  Humberta Iago Iagoba Iandra Ianire Iara Iasmin Ibai Ibon Ibrahima Ícaro Iciar Idalécia Idalécio Idalí Idalice
  Idalino Idoia Idoya Idrissa Ieda Ifeoma Ignacia Ignasi Igone Ihor Iker Ikram Ilda Ildefonsa Ildefonso Ileana Iliana
  Ilídia Ilídio Iliyan Iman Imane Imanol Imelda Imma Inácia Inaiê Iñaki Inaldo Inaxio Indalecia Indalecio Indira
  Inesita Ingridy Iñigo Inocencio Ioana Iolanda Ionara Ionela Ionut Ionuț Iracema Iraci Iraia Iraide Iraídes Iraildes
  Iraitz Irani Iranilda Iranildo Irati Iratxe Ireneo Ireneu Irinea Irineo Irineu Isabelilla Isabelita Isabelly Isac
  Isadora Isaías Isalina Isaltina Isaltino Isaque Isauro Isidora Isidoro Isidra Isidre Isilda Ismenia Isménia Ismênia
  Isolina Isolino Itahisa Itamar Itatí Itsaso Itxaso Itzayana Itzel Iuri Ivaldo Ivaneide Ivanete Ivanilda Ivanildo
  Ivanna Ivaylo Ivelina Ivete Ivette Ivone Ivonete Ivonilde Ivonne Ixchel Izabel Izaías Izan Izaro Izaskun Izilda
  Jaciara Jacileide Jacira Jacó Jacson Jader Jadir Jadson Jailson Jaílson Jaimito Jainer Jaione Jair Jaira Jairo
  Jairton Jamila Jamile Jamilly Janailson Janaína Jandira Janeide Janete Janeth Janicleide Jano Jaqueline Jarbas
  Jarrison Jaswinder Jaume Javierito Jawad Jazmín Jeane Jeferson Jefferson Jeiner Jeison Jenifer Jeniffer Jeremias
  Jeremías Jerónima Jeronimo Jerónimo Jerônimo Jerson Jersson Jésica Jesuína Jesuíno Jesusa Jesusito Jhoana Jhojan
  Jhon Jhonata Jhonatan Jhonier Jhonny Jhordan Jiahao Jianhua Joaquina Jocélia Jocelino Jocelyn Jociane Jocimar Joelma
  Joelson Joffre Jofre Johana Joice Joicy Jokin Jonatan Jonatas Jônatas Jone Jordana Jorgelina Jorgito Joseba Josélia
  Joselillo Joselina Joselito Joselma Joselyn Josemar Josenilda Josenildo Josenir Josep Josetxu Josevaldo Josias
  Josicleia Josicleide Josilene Josimar Josival Josivaldo Josivan Josu Jovelina Jovelino Jovita Jozimar Juanito Juanjo
  Juca Juceli Jucélia Jucilene Jucimara Judit Judite Julen Juliane Juliano Julião Juraci Jurandir Juscelino Jussara
  Justina Justiniano Justino Juvenal Juvêncio Juventino Kadiatou Kaiky Kaique Kaline Kallyne Kamal Karim Karima
  Karolyne Katerine Katherinne Katia Kátia Katiane Katiucia Katixa Katya Kauã Kauan Kauane Kauany Kayky Kayque Keila
  Keity Kellen Kelson Kemilly Kenia Kepa Kerman Kervin Késia Kétia Ketlen Ketlyn Kézia Khadija Khadim Khaoula Kleber
  Koldo Koldobika Kuldeep Kwabena Ladislao Laércio Laerte Lahcen Laia Laieta Lailson Laís Lali Lamine Larisse Latifa
  Laudelina Laudelino Laureana Laureano Laurentina Laurentino Laurentiu Laurențiu Lauriano Laurinda Laurindo Laurita
  Lauro Lautaro Lavínia Layane Lázara Leandra Leidiane Leidy Leidys Leiner Lelia Lenilda Lenilson Leocadia Leocádia
  Leocadio Leocádio Leocir Leocricia Leonarda Leoncia Leoncio Leonel Leonela Leonice Leónidas Leónides Leonila
  Leonilda Leonilde Leopolda Leopoldina Leovigildo Leydi Leydy Leyre Lía Liane Libânia Libânio Liborio Licínia Licinio
  Licínio Lidiane Lidón Ligia Lígia Lihua Lihuén Likán Lília Liliya Lindalva Lindaura Lindinalva Lindinalvo Lindolfo
  Lindomar Lioba Lisandra Lisandro Lisardo Lisete Lisímaco Lívia Liviu Lizandra Lizbeth Lizeth Lluc Lluch Lluís Lluïsa
  Longino Longinos Lorea Lorencita Loreta Loreto Lorivaldo Lorrany Lorrayne Loubna Lourival Luan Luanna Lucélia Lucena
  Luciane Lucídio Luciene Lucila Lucília Lucimar Lucimara Lucinda Lucineia Lucineide Lucinio Lucita Lucivaldo
  Lucivânia Lucrecia Lucrécia Ludgero Ludovina Luisina Luisita Luján Lupe Lupicinio Lupita Lurdes Lurdinhas Lutgarda
  Luzdary Luzia Luzimar Luzineide Luzinete Luzmery Luzmila Lyubov Lyudmyla Macarena Macaria Macario Macrina Madalena
  Magalí Magaly Magda Magdaleno Magí Maialen Maiara Maica Maicol Maicon Maider Maika Maikel Maiko Maikol Maimouna
  Maísa Maitane Maitê Maixabel Malaquias Malaquías Malen Malén Malena Malvina Mamadou Mamerta Mamerto Manassés Manel
  Manfredo Manoel Manola Manoli Manolín Manpreet Maralucia Marçal Marceli Marcelino Marcia Marcial Marciala Marciana
  Marciano Marciel Marciele Marcilene Marcílio Marcione Margalida Margarito Mariajosé Mariama Mariane Marianela
  Mariángeles Marianita Marianito Maricela Maricélia Marichu Mariela Marijose Marilda Marileide Marilena Marilene
  Marilia Marilisa Marilu Marilú Marilúcia Marinalda Marinalva Marineide Marinete Marise Marisel Marisela Marisina
  Maristela Maritxu Maritza Mariuca Marivaldo Marixa Mariza Marizângela Marizete Marlén Marlenis Marleny Marli
  Marllory Marlúcia Marlúcio Marly Martí Martinha Martinho Martiniano Martiño Martita Marujita Maryory Mateu Matheus
  Maties Mauriceia Mauricia Maurícia Maurilia Maurilio Maurílio Maximiliana Maximina Maximino Mayane Mayara Maycon
  Mayte Mécia Medardo Meiling Melchor Melchora Melecio Melitina Melitón Melitona Melquiades Melquíades Mencía Mercè
  Mercedita Merceditas Meritxell Micael Micaela Micaelly Michell Miguelina Miguelino Miguelón Mihaela Mihai Mihaita
  Mikel Mikela Miladys Milagritos Milagros Mileidy Milene Millaray Milton Mimoun Minervina Minervino Miquel Miquelina
  Mircea Mireia Mirelly Miren Mireya Mirian Mírian Mirlene Mirna Mirta Mirtes Mirtha Miryam Misael Miyerlandy Moacir
  Moacyr Moctezuma Modou Moema Mònica Monserrat Montse Mouna Mounir Moussa Murillo Murilo Mustapha Myroslava Nabila
  Nadeem Nadezhda Nádia Naelson Nagore Nahia Nahiara Nahuel Naiane Naiara Naiel Naima Naíma Nair Najat Napoleão
  Napoleón Nara Narcís Narcisa Narciso Narda Nassima Natacha Natalina Natalino Natalio Nataliya Natanael Natércia
  Nathalia Nathália Nawal Nayara Nayelli Nayibe Nazarena Nazareno Nazaria Nazario Neilton Neiva Nekane Nelci Nelcy
  Nélia Nélida Nelma Nélson Nemesi Nemesia Nemesiana Nemesio Nerci Nery Neuraci Neuza Neyder Nezahualcóyotl Nguyet
  Nicandro Nicanor Nicasia Nicasio Nicéfora Nicéforo Nicodemo Nicolae Nicolasa Nicoleta Nicolly Nicomedes Nídia
  Nikolay Nilce Nilda Nilmar Nilo Nilsa Nilson Nilton Nilza Nivalda Nivaldo Nivardo Nkechi Noa Noélia Noemí Noémia
  Noêmia Nohelia Nohemí Nohora Norberta Norbey Norela Noura Nubia Núbia Nuño Núria Obdón Obdulia Obdulio Obeida
  Octávia Octaviano Octávio Odaílson Odair Odalis Odalys Odenilson Odila Odilene Odília Odilon Odilón Odirlei Odón
  Odorico Ofélia Ofir Oiane Oier Oihan Oihana Oihane Okafor Oksana Olaia Olalla Olatz Olavo Olegaria Olegario Olegário
  Oleh Oleksandr Oleksiy Olena Olimpia Olímpia Olimpio Olímpio Olinda Olindina Olindo Oliverio Olívio Omaira Oneida
  Oneide Onélia Onésima Onésimo Onofre Onorio Ordoño Orencia Orencio Orfa Orfelina Orfilia Oriana Orismar Orlanda
  Orlindo Oroitz Oroncio Osane Osaretin Oseias Osmaira Osmar Osmarina Osmin Osvaldina Oswaldo Ot Otacílio Otávia
  Otelinda Otger Otília Otilio Otón Otoniel Ouafae Oumar Ousmane Ovidia Ovidio Ovidiu Oxana Ozana Ozeias Ozéias Pabla
  Pacomio Palloma Palmacio Palmira Palmiro Pâmela Pancracio Paquito Parmenides Parmenio Parminder Pascoal Pascuala
  Patrício Patrocinia Paulí Paulino Pedrín Pedrina Pelayo Pepet Petar Petrona Petronila Petronilo Petronio Petru Petya
  Pía Pilareta Pilarica Pilarín Pío Plácida Plácido Plamen Plínio Poliana Poliane Policarpa Policarpo Pollyana
  Pollyanna Ponciano Porfiria Porfirio Porfírio Práxedes Prisca Priscila Prócoro Prudencio Queralt Quim Quimet
  Quinidio Quintín Quintina Quintino Quirina Quirino Quirze Quiteria Quitéria Rachid Rachida Radu Rafaella Rafalito
  Rahma Raí Raiane Railda Raimon Raimunda Raimundina Raissa Raíssa Rajae Rajinder Ramilson Ramira Ramoncito Ramonín
  Rariane Rayane Rayanne Rayén Raylson Rayssa Redouan Regiane Reginaldo Regino Reinaldo Reinan Rejane Remigia Remigio
  Renan Renilda Renildo Restituta Restituto Reyna Reynaldo Rian Ricard Ricarda Ricardina Richar Richarlison Rigoberta
  Ritinha Rizwan Robério Robervaldo Robinson Robson Robustiana Robustiano Rodica Rodinei Rodolfa Rogelia Rogéria
  Rogerlan Roldán Romão Romário Romeu Romilda Romildo Romualda Romualdo Rómulo Ronaldinho Ronaldo Rondinelli Ronei
  Roni Roniele Ronilson Rônulo Roque Rosaelia Rosalbina Rosalina Rosalinda Rosalva Rosane Rosángela Rosângela Rosária
  Rosarillo Rosarito Rosaura Roseane Roseli Rosely Rosemari Rosemeire Rosenda Rosendina Rosendo Rosenilda Rosenir
  Roser Rosiane Rosicleide Rosilda Rosilene Rosimar Rosimeire Rosimeri Rosina Rosinda Rosineide Rosinete Rosinha
  Rosita Rosivaldo Rosivânia Rosmery Rosmira Rosó Roxana Ruan Rubenita Rubens Rubiela Rubina Rudesindo Rufina
  Rufiniano Rumen Ruperta Ruperto Rute Rutilio Ruy Rym Saad Sabiniano Sabino Sadraque Sadurní Sagrario Saïd Saida
  Saioa Saionara Saladina Salazar Salete Salimata Saliou Salomão Salomón Salustiana Salustiano Samanta Samara Samilly
  Sanaa Sanae Sancho Sandeep Sandriele Sandrith Santiaga Sarai Saray Saturia Saturio Saturnina Saturnino Saulo
  Sayonara Sebastià Secundina Secundino Segimon Segismundo Selene Selmira Semíramis Serafim Serafín Serafina Serapio
  Sergi Sergia Serhiy Servanda Servando Severiana Severiano Severina Seydou Shabana Sibele Sidineia Sidnei Sidnéia
  Sidónio Sigfrido Sigifredo Siham Silvanete Silvânia Silveria Silverio Silvério Silvestre Silvina Silvino Silvita
  Simara Simeão Simeón Simplicio Sinara Sinesio Sinforiano Sinforosa Sinforoso Sinval Sinvaldo Sirlei Sirlene Sixta
  Sixto Snaider Sneider Socorrito Sofiita Sokhna Soledad Soledade Sonsoles Soraia Sorin Sorina Sotero Souad Soufian
  Soufiane Soukaina Stefany Stefka Stella Stiven Stoyan Suelem Suelen Suelene Sueli Suellen Suely Sukhwinder Suliana
  Susanita Susete Sussan Suyai Suzana Suzete Svitlana Tábata Taciana Tadeo Tadeu Tahir Tailane Tainá Tainan Tainara
  Taís Taísa Talison Talisson Talita Tallys Tamires Tarcila Tarcísio Tarik Tarsicio Tarsila Tássia Tatiane Tatiele
  Tatyana Tauane Tayane Tayná Taynara Telesfora Telesforo Telésforo Telm Telmo Teobaldo Teodolinda Teodomira Teodomiro
  Teodoro Teodosia Teodosio Teodósio Teodula Teódulo Teófanes Teófila Teotiste Teotónio Teresina Teresita Tereso
  Terezinha Tetyana Thainá Thais Thaís Thaísa Thales Thalía Thalita Thalyta Thamires Thauany Thayane Thayná Thaynara
  Thi Thiele Thierno Thomaz Tiburcia Tiburcio Ticiane Ticiano Timotea Timoteo Timóteo Tirso Tobías Tomàs Tomásia
  Tomasina Tomaz Tomeu Tonatiuh Torcato Torcuata Torcuato Toribia Toribio Triana Tristão Tsvetan Txaro Txema Txomin
  Uanderson Ubalda Ubaldo Uberlinda Ubirajara Ubiratan Uelinton Uldarico Ulisses Ulpiano Umbelina Unai Unax Urbicio
  Uriel Urko Úrsula Uxía Uxue Vagner Valdeci Valdecir Valdeir Valdelice Valdemar Valdemira Valdemiro Valdenice
  Valdenir Valdenor Valderez Valdete Valdeth Valdilene Valdinei Valdineia Valdir Valdirene Valdomiro Valeriana
  Valeriano Valério Valeriu Valero Valmir Valmira Valtair Vandeilson Vanderlei Vanderleia Vanderson Vania Vânia
  Vanilda Vanusa Vanuza Vasile Vasyl Vasylyna Velia Venancia Venancio Venâncio Venilton Verenice Veridiana Veríssimo
  Verônica Vicenç Vicência Vicêncio Vicent Vicenta Victoriana Victoriano Victorina Victorino Vidala Vilmar Vilson
  Vinicius Violetita Viorel Viorica Virgilia Virgilio Virgílio Virgolino Viriato Vitaliana Vitaliano Vitalina Vitaliy
  Vitor Vitorina Vitorino Vivaldo Volodymyr Wafa Wafae Walace Waldir Waldo Waldyr Walisson Wallace Wallison Walmir
  Wálter Wanderlei Wanderléia Wanderley Wanderson Wandson Warley Wassim Wbeimar Weiwei Welton Wenceslaa Wenceslada
  Wenceslao Wendel Wendell Wenderson Werlley Weslei Wesllen Weslley Weverton Wifredo Wilberto Wildson Wilfran Wilfredo
  Wilfrido Wilians Willian Wilman Wilmar Wilmer Wilton Wisley Xabi Xabier Xavi Xènia Xiaoling Xiaoyan Ximo Xisca Xisco
  Xoan Xoán Xochitl Xóchitl Xosé Xulia Xulio Xurxo Yacine Yadira Yadith Yago Yahaira Yahir Yaiza Yamil Yamila Yamile
  Yamileth Yanara Yanca Yanet Yaneth Yanina Yanira Yaquelin Yarely Yaretzi Yaritza Yasmim Yasmina Yasna Yassin Yassine
  Yassir Yatzil Yatziri Yazmín Yeferson Yefferson Yeidy Yeimy Yeiner Yeison Yelitza Yenifer Yenny Yeraldin Yeray
  Yeremi Yerko Yerson Yesenia Yesica Yessica Yhon Yifan Yined Yingying Yirley Yisela Yoana Yobany Yohan Yohana Yojana
  Yolima Yorladis Yormary Yoselin Younes Yousra Yovana Yovanny Yudi Yudith Yudy Yuleidy Yuleisi Yuliana Yulieth
  Yulissa Yuliya Yunior Yuranis Yurany Yure Yurena Yuri Yuridia Yuriy Yurleidis Yurley Zacarias Zacarías Zahra Zaida
  Zaira Zakaria Zakariae Zaqueu Zeferina Zeferino Zenaida Zenaide Zenaido Zeni Zenilda Zenilton Zenobia Zenón Zhanna
  Zharick Zigor Zilá Zilda Zildo Zilma Zineb Zohra Zoila Zoilo Zoraida Zoraide Zoraya Zósima Zósimo Zoubida Zoulikha
  Zózimo Zulay Zuleica Zuleide Zuleika Zuleima Zulema Zuleni Zuleny Zuleyka Zulma Zulmira Zulmirinha Zulmiro Zunilda
  Zuriñe
`;

/** "Eduardito", "Paulinha" */
export const iberianDiminutives = iberianFirstNames
  .trim()
  .split(/\s+/)
  .map((name) => name.replace(/[aeo]$/, ''))
  .filter((stem) => stem.length > 3)
  .flatMap((stem) => ['ito', 'ita', 'inho', 'inha'].map((ending) => stem + ending));
