/*
 * Provides two sets of first names, one for French and one for Italian, which share a common
 * stock. That stock, inBoth, is kept as plain text rather than as a set, so that each export can
 * put it in front of its own names and pass the whole to wordSet. This happens once, at load time,
 * and inBoth has to stay above both exports because they read it at once. Names are parted by
 * white space, so a compound must keep its hyphen, as in Jeanne-Marie. Spellings with and without
 * accents are entered side by side, such as Cătălin and Catalin.
 */
import { wordSet } from '../../word-set';

/** First names met in France, Italy, Switzerland, Belgium and Québec, those of immigrants among them. */
const inBoth = `
  Abdelhadi Abdelkrim Abderrahmane Abdou Abigaëlle Abramo Adalgisa Adama Addolorata Adélaïde Adélard Adelmo Admir
  Agatino Agim Agron Aïcha Aïssata Aïssatou Alassane Alban Albane Albéric Albertine Albulena Alcide Aleksandr Alfina
  Alfio Alfonsina Aliénor Aliou Alioune Alix Alizée Almir Aloïs Alphonsine Alvaro Alvise Amadou Amaia Amal Amandeep
  Amaury Ambroise Amerigo Anacleto Anaëlle Anastasiya Andréa Andréanne Andrée Andrii Andriy Angèle Angéline Angiolina
  Angiolino Anicet Anila Annaïg Annarita Annunziata Anouchka Anselme Anselmo Antimo Antioco Antonin Antonina Antonino
  Apolline Arben Arbnora Arcangelo Ardian Armande Armel Armelle Armida Arrigo Arsène Arsim Assane Assia Assuntina
  Astrit Athénaïs Aubin Aude Audrée Augustine Aurèle Aurélien Awa Axelle Aya Aylan Aymeric Azenor Babette Bachir
  Bachisio Baldassarre Baljit Balthazar Balwinder Barnabé Barthélemy Bartolomeo Bashkim Basilio Battista Baudouin
  Béatha Bébert Beñat Benedetto Bénédicte Béni Beniamino Beppe Bérangère Bérenger Bérengère Berenice Bernardino Berthe
  Besa Besnik Biagio Blerim Blerina Bleuenn Bojan Bonaria Bonaventura Bortolo Briac Brice Brieuc Brigida Burim
  Bustianu Calogera Calogero Candice Capucine Carine Carletto Carmelina Cassandre Cataldo Catalin Cătălin Catia
  Célestin Célestine Célia Cesarina Cesarino Cesira Chaminda Chancelle Charline Cheikh Chiarina Ciccio Cipriano Cira
  Cirillo Clarisse Claudie Claudiu Cléa Clotilde Clovis Coline Concettina Consolate Coraline Corina Cosette Cosmin
  Costantino Costanzo Costica Costin Crescenzo Cristoforo Cyprien Cyriaque Cyrielle Cyrille Dalila Damiana Danièle
  Dănuț Dardan Déborah Dédé Demetrio Dieudonné Dieumerci Djeneba Djibril Dmitri Dmitry Dmytro Doina Domitille Donatien
  Donato Donika Dorel Doriana Dorina Dounia Drazen Drilon Drin Dritan Duccio Duilio Dumè Ecaterina Edgard Edmée
  Edmondo Edwige Efisio Eflamm Egidio Églantine Éléa Éléonore Elettra Élie Eligio Élina Eliott Élisa Éloïse Elona
  Élouan Elvire Emeric Emiddio Émilienne Enea Enkeleda Ennio Enora Enrica Ensar Enza Ercole Erell Erion Ermal
  Ermelinda Ermenegildo Ermete Erminia Erminio Ernesta Ersilia Erwan Erwann Eudes Eugène Eugénie Eulalie Ewen Exaucé
  Ezio Fabiano Fabiola Fabri Fabrizia Fadila Faïza Fañch Fanfan Fantine Fatiha Fatimata Fatos Fatou Fausta Faustin
  Faustine Federigo Félicie Félicien Fernande Ferréol Ferruccio Filomena Fiorenzo Firmino Fisnik Flaminia Flaminio
  Florent Floriana Floriane Floriano Florina Fosca Fouad Francette Frédérique Fulvia Furio Gaétan Gaetana Ganna
  Garance Gaspard Gaspare Gastone Gatien Gaud Gautier Gavina Gavino Gégé Gegè Genoveffa Geoffroy Georgeta Géraldine
  Germano Gerolamo Gervasio Gesualdo Gëzim Gezim Gherardo Ghizlane Ghjuvan Giacobbe Giacomino Giambattista Giampaolo
  Giampiero Giando Giandomenico Gianmaria Gianpiero Giggi Gigi Gilberte Gildas Gildo Ginette Gioacchino Gioconda
  Gioele Giordana Giordano Giorgina Giovannina Girolamo Giuditta Giulietta Giuseppa Giusi Giustina Giustino Godelive
  Gontran Gonzague Goulven Goulwen Gualtiero Guénaëlle Guénolé Guerrino Guillemette Gurvan Gwenaël Gwendal Gwendo
  Gwendoline Gwenn Gwladys Hakim Hakima Halima Halyna Hany Harjinder Hawa Héloïse Hermance Hippolyte Hoel Honorine
  Hortense Hugues Hyacinthe Iacopo Ibtissem Idriss Igino Ignace Ignazia Ihor Ilario Ilda Ileana Ilir Ilirjana Ilyès
  Ilyes Imelde Imma Immaculée Inaya Incoronata Innocenzo Ioan Iolanda Iole Ippolito Iryna Isaure Iseult Isidoro Ismaël
  Isotta Itala Iuliana Jacinthe Jalil Jaswinder Jeanne-Marie Jeannot Jehona Jérémie Jessy Jihane Joffrey Johanne Jojo
  Jordy Joséphine Josselin Josyane Judicaël Julienne Kadiatou Kaïs Kaltrina Kamel Katell Kateryna Kayliah Kenza Kenzo
  Kevyn Keyla Khadidja Khadim Kheira Kireg Kirushna Klervi Klodian Kreshnik Ksenia Kseniya Kujtim Kumar Kylian Laïla
  Lakhdar Lamberto Landry Lanfranco Lapo Larbi Larysa Laurène Laurentiu Laurette Laurine Lazare Léana Léandre Léane
  Learco Leda Leïla Lella Lello Lenaïg Lénaïg Lenuța Lenuta Léo Léonard Léonore Léontine Léopold Lesia Lesya Liborio
  Licia Licio Lilou Liridon Lirije Lisandru Lise Lison Liubov Liudmyla Loana Lodovico Loïs Loïza Lollo Loredano
  Loriana Loriane Louane Louisette Loulou Louna Lounès Luan Lubin Lucette Lucile Lucilla Lucrezia Ludivine Luigina
  Luisella Lulu Luminița Luminita Lyam Lyana Lyes Lyham Lyna Lyne Lyubov Lyudmila Lyudmyla Mădălin Madalina Mădălina
  Maddaluna Maël Maëlle Maëly Maëlys Maëva Magalie Magdy Mahaut Maïlys Maïmouna Maïssa Maïté Maïwenn Mandeep Manel
  Manfredi Manola Manpreet Manrico Marcelin Marcellin Maricica Mariella Mariette Mariia Marilena Marilù Marinela
  Marinella Marinette Mariolina Maristella Mariuccia Mariya Marlyse Maryline Maryvonne Marzia Marzio Matéo Mathéo
  Mathurin Mauricette Maximilien Mayeul Mégane Melchiorre Mélina Mélinda Mergim Meriem Michelangelo Michelina Mickaël
  Mikaël Milène Milva Mimi Mimma Mimmo Mino Mircea Mirco Mirta Mirza Modibo Modou Moïse Momo Monia Mouloud Mourad
  Moustafa Moustapha Mykhailo Mykola Nacera Nadiia Nadiya Naël Naïla Naïm Naima Naïs Nando Naser Nassim Nassima
  Natacha Nataliia Natalina Natalino Nataliya Natascia Nathanaël Nawel Nazareno Nazario Ndeye Nebojsa Nelu Nereo
  Nerina Nevia Niccolò Nicolae Nicoleta Nicolina Nicușor Nilde Nimal Ninetta Ninon Nives Nkulu Noa Noam Noélie Noëlle
  Nolhan Nordine Norhane Nour Noureddine Nuccia Nuccio Nunziatina Nunzietta Nunzio Octavie Odilon Oksana Oleh
  Oleksandr Oleksandra Olha Olimpia Olindo Olinto Oliviero Olympe Ombeline Ombretta Omer Omero Onofrio Ophélia Oreste
  Orfeo Oriana Oriane Orsola Ortensia Osas Otello Othman Ottavia Ottone Ottorino Ouarda Oumou Ovidiu Ovila Pacôme
  Padrig Palmira Palmiro Paolino Paride Pascale Pasqualina Pasqualino Patty Paulin Pavlo Peio Peppe Peppino Petrit
  Petro Petronilla Pétronille Petru Philibert Philomène Pierangelo Piergiorgio Pierina Pierino Pierpaolo Pierrick
  Pierrot Pina Pino Pinuccia Pinuccio Placido Plamedi Plinio Pompeo Prisca Priscille Priscillia Qamil Quintino Quirino
  Quitterie Radu Raffaela Rafik Raimonda Raïssa Rajwinder Ramatoulaye Ranjith Raynald Réjane Réjean Remigio Rénald
  Rexhep Reynald Rinaldo Rinor Riwal Rodica Rodrigue Rolande Romaric Roméo Romuald Ronan Rosangela Roseline Rosine
  Roxane Rozen Rozenn Ruslan Sabatino Sabino Sabrine Safia Saliha Salimata Salvatorica Samanta Samia Samu Samy Sandu
  Santuzza Saveria Saveriu Savina Savino Sayed Seb Ségolène Sékou Selene Sélène Selvi Serafina Serafino Séraphin
  Serenella Sergei Sergey Serhii Serhiy Serigne Servais Settimia Settimio Shaban Shkurte Shpresa Sidonie Siham
  Silverio Silvestro Silviu Siméon Simeone Sixtine Skender Slimane Snezana Soan Sofiane Soizic Soizig Solène Solenn
  Soline Sorina Souad Souleymane Stanislao Stanislas Steeve Steevy Ștefan Stelio Sullivan Sutharsan Suzon Svitlana
  Swann Sylvère Sylviane Tahar Tancredi Taras Tarcisio Tecla Teodoro Terenzio Teresina Tetiana Tetyana Thaddée Thaïs
  Théodore Théophile Théotime Thibaud Thusha Tiberio Tidiane Tifenn Tiffany Timéo Tino Tiphaine Tito Titouan Titti
  Tobia Tonino Tosca Totò Toufik Traian Tudi Tugdual Tullia Turi Turiddu Tylian Typhaine Ubaldo Ulisse Ulysse Ursule
  Valbona Valdete Valdrin Valentyna Valère Valeriu Valéry Valon Vanina Vanna Vasilica Vasyl Venanzio Vianney Victorien
  Victorine Vieri Vinciane Violaine Viorel Vira Virgile Virgilio Virginio Vitalia Vithushan Vittore Vittorino Vjollca
  Vlora Volodymyr Wafa Wafaa Wassim Wivine Xabi Xhemail Xhevdet Xuan Yacine Yacouba Yaël Yaëlle Yamina Yanis Yannig
  Yannis Yazid Ylber Ylenia Yllka Yoan Yoann Yohan Yohann Yolaine Yolande Youenn Youness Yuliya Yuri Yuriy Zacharie
  Zaira Zayn Zélie Zelinda Zeljko Zinedine Zoya
`;

/**
 * The line break at the end of inBoth keeps its last name, Zoya, apart from Adel; without white
 * space there the two would run together into one word. Lise and Lulu come in twice, here and
 * through inBoth, which makes no difference in a set, but taking one out of this list alone does
 * not remove it from the result. Many entries are pet forms, such as Jean-Mi or Zizou. Some, like
 * Ange and Patience, are ordinary French words as well, so being in this set does not prove that a
 * word is meant as a name.
 */
export const frenchFirstNames = wordSet(`${inBoth}
  Adel Amine Ange Babeth Blessing Caro Charity Clem Côme Comfort Cricri Destiny Domi Éden Edo Efosa Elie Emmanuela Ese
  Faith Favour Festus Fifi Gab Ginou Godwin Ilan Jacotte Jean-Ba Jean-Mi Jean-Phi Juju Kadija Karo Ketty Kiki Lamia
  Line Lise Loan Lolo Lulu Manu Manue Marinou Mathys Mercy Mimile Mumu Nanard Nanou Nat Nénette Nini Nono Oluchi Osaze
  Patience Phiphi Precious Raphaëlle Riri Sophinette Tonio Toto Totor Véro Zaza Zézette Zizou
`);

/**
 * Names common to both languages are not all in inBoth: Blessing, Godwin, Ketty and Manu, for
 * example, are written in this list and in the French one. To drop or respell such a name for both
 * languages, change both lists; to add one for both, a single entry in inBoth is enough. Pina and
 * Samu are here and in inBoth too, so they stay in the set until both entries are gone. Gio and
 * Giò are separate entries, as the accent makes them different strings in this text.
 */
export const italianFirstNames = wordSet(`${inBoth}
  Albertino Ale Andreino Angioletta Annetta Bepi Beppino Berto Blessing Carletta Cate Cesco Charity Checco Chicca
  Chicco Ciccino Ciruzzo Comfort Cri Dani Destiny Devis Donatuccio Edo Efosa Emmanuela Enrichetta Enzuccio Ese
  Fabietto Faith Favour Festus Gennarino Geppo Giannino Gigino Ginetta Gio Giò Giorgino Giovannino Godwin Ila
  Immacolata Ivanna Joy Kadija Ketty Lalla Lalli Lauretta Lele Lucietta Lucky Luigino Manu Marcolino Marietto
  Mariolino Matte Mercy Mery Michelino Miki Mimì Nanà Nanni Nicolino Ninetto Oluchi Osaze Paoletta Patience
  Peppiniello Pieretto Pina Pippo Precious Renatino Robby Robertino Robi Salvatorino Samu Sandrino Sergino Simo Ste
  Stefanino Sunday Sveva Tato Tonio Uccio Vincenzino Weiwei Zazà
`);
