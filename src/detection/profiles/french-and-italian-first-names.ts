import { wordSet } from '../word-set';

/** First names met in France, Italy, Switzerland, Belgium and Québec, those of immigrants among them. */
const inBoth = `
  Abdelhadi Abdelkrim Abderrahmane Abdou Abigaëlle Abramo Adalgisa Adama Addolorata Adélaïde Adélard Adelmo Admir Agim
  Agron Aïcha Aïssata Aïssatou Alassane Alban Albane Albéric Albertine Alcide Aleksandr Alfio Alfonsina Aliénor Aliou
  Alioune Alix Alizée Almir Aloïs Alphonsine Alvaro Alvise Amadou Amal Amandeep Amaury Ambroise Amerigo Anacleto
  Anaëlle Anastasiya Andréa Andréanne Andrée Andrii Andriy Angèle Angéline Angiolina Angiolino Anicet Anila Annarita
  Annunziata Anouchka Anselme Anselmo Antimo Antonin Antonina Antonino Apolline Arben Arcangelo Ardian Armande Armel
  Armelle Armida Arrigo Arsène Assane Assia Astrit Athénaïs Aubin Aude Audrée Augustine Aurèle Aurélien Awa Axelle Aya
  Aymeric Babette Bachir Baldassarre Baljit Balthazar Balwinder Barnabé Barthélemy Bartolomeo Bashkim Basilio Battista
  Baudouin Bébert Benedetto Bénédicte Beniamino Beppe Bérangère Bérenger Bérengère Berenice Bernardino Berthe Besnik
  Biagio Blerim Blerina Bojan Bonaventura Bortolo Briac Brice Brieuc Brigida Burim Calogera Calogero Candice Capucine
  Carine Carletto Carmelina Cassandre Cataldo Cătălin Catalin Catia Célestin Célestine Célia Cesarina Cesarino Cesira
  Chaminda Charline Cheikh Ciccio Cipriano Cira Cirillo Clarisse Claudie Claudiu Cléa Clotilde Clovis Coline
  Concettina Coraline Corina Cosette Cosmin Costantino Costanzo Costica Costin Crescenzo Cristoforo Cyprien Cyriaque
  Cyrielle Cyrille Dalila Damiana Danièle Dardan Déborah Dédé Demetrio Dieudonné Djeneba Djibril Dmitri Dmitry Dmytro
  Doina Domitille Donatien Donato Doriana Dorina Dounia Drazen Dritan Duilio Ecaterina Edgard Edmée Edmondo Edwige
  Egidio Églantine Éléa Éléonore Elettra Élie Eligio Élina Eliott Élisa Éloïse Elona Élouan Elvire Emeric Emiddio
  Émilienne Enea Enkeleda Ennio Enora Enrica Enza Ercole Erion Ermal Ermelinda Ermenegildo Ermete Erminia Erminio
  Ernesta Ersilia Erwan Erwann Eudes Eugène Eugénie Eulalie Ewen Ezio Fabiano Fabiola Fabrizia Fadila Faïza Fanfan
  Fantine Fatiha Fatimata Fatos Fatou Fausta Faustin Faustine Federigo Félicie Félicien Fernande Ferréol Ferruccio
  Filomena Fiorenzo Firmino Flaminia Flaminio Florent Floriana Floriane Floriano Florina Fosca Fouad Francette
  Frédérique Fulvia Furio Gaétan Gaetana Ganna Garance Gaspard Gaspare Gastone Gatien Gautier Gavino Gégé Gegè
  Genoveffa Geoffroy Georgeta Géraldine Germano Gerolamo Gervasio Gesualdo Gezim Gëzim Gherardo Ghizlane Giacobbe
  Giacomino Giambattista Giampaolo Giampiero Giandomenico Gianmaria Gianpiero Giggi Gigi Gilberte Gildas Gildo Ginette
  Gioacchino Gioconda Gioele Giordana Giordano Giorgina Giovannina Girolamo Giuditta Giulietta Giuseppa Giusi Giustina
  Giustino Gontran Gonzague Goulven Gualtiero Guénaëlle Guénolé Guerrino Guillemette Gurvan Gwenaël Gwendal Gwendo
  Gwenn Gwladys Hakim Hakima Halima Halyna Hany Harjinder Hawa Héloïse Hermance Hippolyte Honorine Hortense Hugues
  Hyacinthe Iacopo Ibtissem Idriss Igino Ignace Ihor Ilario Ilda Ileana Ilir Ilyes Ilyès Imelde Imma Inaya Incoronata
  Innocenzo Ioan Iolanda Iole Ippolito Iryna Isaure Iseult Isidoro Ismaël Isotta Itala Iuliana Jacinthe Jalil
  Jaswinder Jeannot Jérémie Jihane Joffrey Johanne Jojo Joséphine Josselin Josyane Judicaël Julienne Kadiatou Kaïs
  Kamel Kateryna Kenza Kenzo Khadidja Khadim Kheira Klodian Ksenia Kseniya Kujtim Kylian Laïla Lakhdar Lamberto Landry
  Lanfranco Lapo Larbi Larysa Laurène Laurentiu Laurette Laurine Lazare Léana Léandre Léane Learco Leda Leïla Lella
  Lello Lénaïg Lenuta Lenuța Léo Léonard Léonore Léontine Léopold Lesia Lesya Liborio Licia Licio Lilou Liridon Lise
  Lison Liubov Liudmyla Lodovico Loïs Lollo Loriana Loriane Louane Louisette Loulou Louna Lounès Luan Lubin Lucette
  Lucile Lucilla Lucrezia Ludivine Luigina Luisella Lulu Luminița Luminita Lyes Lyna Lyne Lyubov Lyudmila Lyudmyla
  Madalina Mădălina Maël Maëlle Maëlys Maëva Magalie Magdy Mahaut Maïlys Maïmouna Maïssa Maïté Mandeep Manel Manfredi
  Manola Manpreet Manrico Marcelin Marcellin Maricica Mariella Mariette Mariia Marilena Marilù Marinela Marinella
  Marinette Mariolina Maristella Mariuccia Mariya Marlyse Maryline Maryvonne Marzia Marzio Matéo Mathéo Mathurin
  Mauricette Maximilien Mayeul Melchiorre Mélina Mélinda Meriem Michelangelo Michelina Mickaël Mikaël Milène Milva
  Mimi Mimma Mimmo Mino Mircea Mirco Mirta Mirza Modibo Modou Moïse Momo Monia Mouloud Mourad Moustafa Moustapha
  Mykhailo Mykola Nacera Nadiia Nadiya Naël Naïm Naima Nando Nassim Nassima Natacha Nataliia Natalina Natalino
  Nataliya Natascia Nathanaël Nawel Nazareno Nazario Ndeye Nebojsa Nereo Nerina Nevia Niccolò Nicolae Nicoleta
  Nicolina Nilde Nimal Ninetta Ninon Nives Noa Noam Noélie Noëlle Nordine Nour Noureddine Nuccia Nuccio Nunziatina
  Nunzio Octavie Odilon Oksana Oleh Oleksandr Oleksandra Olha Olimpia Olindo Olinto Oliviero Olympe Ombeline Ombretta
  Omer Omero Onofrio Oreste Orfeo Oriana Oriane Orsola Ortensia Osas Otello Othman Ottavia Ottone Ottorino Ouarda
  Oumou Ovidiu Ovila Pacôme Palmira Palmiro Paolino Paride Pascale Pasqualina Pasqualino Paulin Pavlo Peppe Peppino
  Petrit Petro Petronilla Pétronille Petru Philibert Philomène Pierangelo Piergiorgio Pierina Pierino Pierpaolo
  Pierrick Pierrot Pina Pino Pinuccia Pinuccio Placido Plinio Pompeo Prisca Quintino Quirino Quitterie Radu Raffaela
  Rafik Raïssa Rajwinder Ramatoulaye Raynald Réjane Réjean Remigio Rénald Rexhep Reynald Rinaldo Rodica Rodrigue
  Rolande Romaric Roméo Romuald Ronan Rosangela Roseline Rosine Roxane Ruslan Sabatino Sabino Safia Saliha Salimata
  Samanta Samia Samu Samy Saveria Savina Savino Sayed Seb Ségolène Sékou Sélène Selene Serafina Serafino Séraphin
  Serenella Sergei Sergey Serhii Serhiy Serigne Servais Settimia Settimio Shpresa Sidonie Siham Silverio Silvestro
  Silviu Siméon Simeone Sixtine Skender Slimane Snezana Sofiane Soizic Solène Solenn Soline Souad Souleymane Stanislao
  Stanislas Steeve Ștefan Stelio Sullivan Suzon Svitlana Sylvère Sylviane Tahar Tancredi Taras Tarcisio Tecla Teodoro
  Terenzio Teresina Tetiana Tetyana Thaddée Thaïs Théodore Théophile Théotime Thibaud Tiberio Tidiane Timéo Tino
  Tiphaine Tito Titouan Titti Tobia Tonino Tosca Totò Toufik Traian Tugdual Tullia Turi Typhaine Ubaldo Ulisse Ulysse
  Ursule Valbona Valdete Valentyna Valère Valeriu Valéry Valon Vanina Vanna Vasilica Vasyl Venanzio Vianney Victorien
  Victorine Vinciane Violaine Viorel Vira Virgile Virgilio Virginio Vittore Vittorino Vjollca Volodymyr Wafa Wafaa
  Wassim Xhevdet Xuan Yacine Yacouba Yaël Yaëlle Yamina Yanis Yannis Yazid Ylber Ylenia Yoan Yoann Yohan Yohann
  Yolaine Yolande Youness Yuliya Yuri Yuriy Zacharie Zaira Zélie Zelinda Zeljko Zinedine Zoya
`;

export const frenchFirstNames = wordSet(`${inBoth}
  Adel Amine Ange Babeth Caro Côme Cricri Domi Éden Elie Fifi Ilan Juju Kiki Lamia Line Lise Loan Lolo Lulu Manu
  Mathys Nanou Nini Nono Raphaëlle Riri Tonio Toto Véro Zaza
`);

export const italianFirstNames = wordSet(`${inBoth}
  Ale Bepi Berto Cesco Checco Chicca Chicco Cri Dani Devis Gio Giò Ila Immacolata Lalla Lele Manu Matte Miki Nanni
  Pina Robby Robi Samu Simo Ste Tato Tonio Uccio
`);
