import { wordSet } from '../word-set';

/**
 * The first names that are met most, as they are spelt. They tell "Anna Kowalska" from "Wczoraj Kowalska", and
 * "Reed, Daniel" from "Reed, London". Names that are ordinary words too are left out.
 */
export const firstNames = wordSet(`
  James John Robert Michael William David Richard Joseph Thomas Charles Christopher Daniel Matthew Anthony Donald
  Steven Stephen Paul Andrew Joshua Kenneth Kevin Brian George Timothy Ronald Edward Jason Jeffrey Ryan Jacob Gary
  Nicholas Eric Jonathan Larry Justin Scott Brandon Benjamin Samuel Gregory Alexander Patrick Jack Dennis Jerry Tyler
  Aaron Henry Douglas Peter Adam Nathan Zachary Walter Kyle Harold Carl Jeremy Gerald Keith Roger Arthur Terry Lawrence
  Sean Albert Joe Ethan Austin Jesse Willie Billy Bruce Ralph Dylan Alan Roy Ben Sam Tom Tim Jim Mike Steve Dave Bob
  Harry Oliver Oscar Leo Archie Alfie Noah Liam Mason Logan Lucas Owen Luke Callum Craig Graham Ian Neil Nigel Simon
  Stuart Trevor Derek Colin Malcolm Duncan Hamish Angus Gareth Rhys Declan Connor Niall Eoin Martin Philip Phillip
  Mary Patricia Jennifer Linda Elizabeth Barbara Susan Jessica Sarah Karen Lisa Nancy Betty Margaret Sandra Ashley
  Kimberly Emily Donna Michelle Carol Amanda Dorothy Melissa Deborah Stephanie Rebecca Sharon Laura Cynthia Kathleen Amy
  Angela Shirley Anna Brenda Pamela Emma Nicole Helen Samantha Katherine Christine Debra Rachel Carolyn Janet Catherine
  Maria Heather Diane Ruth Julie Olivia Joyce Virginia Victoria Kelly Lauren Christina Joan Evelyn Judith Megan Andrea
  Cheryl Hannah Jacqueline Martha Gloria Teresa Ann Anne Sara Madison Frances Kathryn Janice Jean Abigail Alice Julia
  Judy Sophia Denise Amber Doris Marilyn Danielle Beverly Isabella Theresa Diana Natalie Brittany Charlotte Marie Kayla
  Alexis Lori Jane Kate Katie Lucy Sophie Chloe Ella Amelia Isla Freya Eleanor Fiona Gillian Hilary Moira Sian Siobhan
  Aisha Fatima Mohammed Muhammad Ahmed Ali Omar Hassan Ibrahim Yusuf Priya Raj Sanjay Anil Wei Ming

  Hans Peter Wolfgang Klaus Jürgen Michael Thomas Andreas Stefan Stephan Christian Uwe Werner Horst Frank Dieter Manfred
  Gerhard Günter Günther Bernd Helmut Jörg Matthias Martin Heinz Jens Karl Walter Rainer Ralf Heinrich Dirk Olaf Kai
  Holger Volker Norbert Rolf Rudolf Otto Friedrich Fritz Hermann Josef Georg Johannes Johann Markus Marcus Tobias
  Sebastian Florian Felix Jonas Lukas Leon Finn Maximilian Moritz Philipp Niklas Julian Fabian Tim Jan Sven Torsten
  Thorsten Carsten Karsten Lars Nils Ulrich Reinhard Siegfried Erwin Kurt Erich Konrad Anton Franz Alois Sepp Ursula
  Karin Monika Petra Sabine Renate Helga Brigitte Ingrid Erika Andrea Gisela Claudia Susanne Gabriele Christa Christine
  Hildegard Birgit Gerda Heike Martina Angelika Ilse Elke Anja Silke Ute Kerstin Katrin Kathrin Katharina Nicole Stefanie
  Stephanie Melanie Sandra Tanja Sonja Silvia Sylvia Elfriede Gertrud Waltraud Irmgard Edith Ingeborg Hannelore Marlies
  Marion Anke Antje Astrid Beate Bettina Cornelia Doris Elisabeth Eva Friederike Greta Hanna Heidi Jutta Lena Lea Leonie
  Magdalena Mia Nina Regina Sibylle Simone Theresa Ulrike Verena Yvonne Johanna Lina Klara Clara Jana Birte Svenja

  Jean Philippe Michel Alain Nicolas Christophe Patrick Bernard Frédéric Laurent Stéphane Éric Julien Sébastien David
  Pascal Thierry Olivier Gérard Alexandre Thomas Vincent François Daniel Dominique Christian Jacques Bruno Guillaume
  Maxime Antoine Jérôme Didier Claude André Yves Serge René Roger Marcel Louis Henri Georges Gilles Hervé Franck Fabrice
  Denis Cédric Marc Mathieu Matthieu Arnaud Benoît Rémi Rémy Hugo Théo Lucas Gabriel Raphaël Arthur Jules Adrien Étienne
  Luc Xavier Emmanuel Yannick Loïc Gaël Marie Nathalie Isabelle Sylvie Catherine Martine Christine Françoise Valérie
  Sandrine Stéphanie Véronique Sophie Céline Chantal Patricia Anne Brigitte Julie Monique Aurélie Nicole Laurence Annie
  Émilie Virginie Corinne Élodie Christelle Camille Caroline Léa Sarah Florence Laetitia Audrey Hélène Laura Mélanie
  Béatrice Nadine Cécile Danielle Jeanne Michèle Jacqueline Geneviève Agnès Odile Colette Simone Yvette Denise Thérèse
  Marguerite Madeleine Suzanne Lucie Manon Chloé Emma Inès Jade Louise Alice Lina Mathilde Pauline Margaux Élise Karine
  Delphine Muriel Ghislaine Solange Fabienne Joëlle Josiane Mireille Amélie Anaïs Clémence Noémie

  Antonio José Manuel Francisco Juan David Javier Daniel Carlos Jesús Alejandro Miguel Rafael Pedro Pablo Fernando Sergio
  Jorge Luis Alberto Álvaro Diego Adrián Raúl Enrique Iván Ramón Vicente Rubén Óscar Andrés Joaquín Eduardo Santiago
  Víctor Mario Roberto Jaime Ignacio Marcos Alfonso Salvador Ricardo Emilio Gonzalo Guillermo Nicolás Gabriel Tomás
  Agustín Félix Mateo Martín Hugo Íñigo Gustavo Hernán Rodrigo Esteban Ernesto Arturo Héctor Gerardo María Carmen Ana
  Isabel Laura Cristina Marta Josefa Lucía Antonia Dolores Francisca Paula Sara Elena Raquel Pilar Concepción Manuela
  Mercedes Julia Beatriz Nuria Silvia Irene Patricia Montserrat Andrea Rocío Mónica Alba Ángela Sonia Alicia Sandra Susana
  Marina Yolanda Natalia Margarita Eva Inmaculada Claudia Ainhoa Verónica Noelia Inés Lorena Consuelo Encarnación Amparo
  Teresa Daniela Valeria Sofía Martina Ximena Guadalupe Camila Gabriela Adriana Leticia

  Giuseppe Giovanni Antonio Mario Luigi Francesco Angelo Vincenzo Pietro Salvatore Carlo Franco Domenico Bruno Paolo
  Michele Giorgio Aldo Sergio Luciano Marco Andrea Alessandro Stefano Roberto Luca Matteo Davide Simone Fabio Riccardo
  Lorenzo Federico Claudio Massimo Maurizio Enrico Gianni Gianluca Massimiliano Filippo Tommaso Leonardo Emanuele
  Raffaele Nicola Alberto Renato Silvio Giacomo Edoardo Gabriele Daniele Cristian Mattia Pasquale Gennaro Ciro Rocco
  Maria Anna Giuseppina Rosa Angela Giovanna Teresa Lucia Carmela Caterina Francesca Antonietta Carla Elena Concetta Rita
  Margherita Franca Paola Giulia Chiara Sara Martina Federica Valentina Alessandra Silvia Elisa Laura Simona Roberta
  Daniela Claudia Stefania Barbara Monica Patrizia Cristina Ilaria Serena Sofia Aurora Ginevra Beatrice Emma Giorgia
  Alessia Michela Manuela Donatella Loredana Raffaella Antonella Ornella Nadia Sabrina Tiziana Emanuela Eleonora Camilla

  João José António Manuel Francisco Pedro Paulo Carlos Luís Jorge Rui Miguel Tiago Nuno Ricardo Bruno André Diogo
  Gonçalo Hugo Sérgio Fernando Joaquim Vítor Marcelo Rodrigo Rafael Gabriel Lucas Mateus Thiago Felipe Filipe Gustavo
  Leonardo Eduardo Marcos Antônio Raimundo Sebastião Maria Ana Joana Mariana Inês Beatriz Catarina Sofia Rita Marta Sara
  Teresa Margarida Isabel Helena Fernanda Juliana Camila Letícia Larissa Amanda Bruna Aline Patrícia Vanessa Adriana
  Márcia Sandra Luciana Cláudia Lúcia Francisca Antônia Raquel Mónica Mônica Susana Carla Sónia Sônia Teresinha Bárbara

  Jan Piet Kees Henk Willem Johannes Cornelis Hendrik Pieter Gerrit Johan Maarten Jeroen Bart Sander Joost Ruud Wouter
  Thijs Daan Lars Jesse Bram Stijn Ruben Niels Koen Dirk Wim Theo Hans Frits Arjan Erwin Marcel Marco Anna Maria
  Johanna Cornelia Elisabeth Wilhelmina Hendrika Petra Ingrid Marieke Sanne Femke Anouk Lotte Fleur Eva Sophie Julia Tess
  Saskia Monique Annemarie Marijke Ria Truus Elske Wendy Mirjam Esther Inge Ilse Karin Linda Manon Nienke

  Jan Andrzej Piotr Krzysztof Stanisław Tomasz Paweł Józef Marcin Marek Michał Grzegorz Jerzy Tadeusz Adam Łukasz
  Zbigniew Ryszard Dariusz Henryk Mariusz Kazimierz Wojciech Robert Mateusz Marian Rafał Jacek Janusz Mirosław Maciej
  Sławomir Jarosław Kamil Wiesław Roman Władysław Jakub Artur Zdzisław Edward Mieczysław Damian Dawid Przemysław
  Sebastian Czesław Leszek Daniel Waldemar Szymon Bartosz Bartłomiej Filip Hubert Igor Kacper Karol Konrad Krystian
  Leon Ludwik Maksymilian Patryk Radosław Stefan Tymoteusz Wacław Wiktor Witold Zygmunt Antoni Franciszek Aleksander
  Anna Maria Katarzyna Małgorzata Agnieszka Krystyna Barbara Ewa Elżbieta Zofia Janina Teresa Joanna Magdalena Monika
  Jadwiga Danuta Irena Halina Helena Beata Aleksandra Marta Dorota Marianna Grażyna Jolanta Stanisława Iwona Karolina
  Bożena Urszula Justyna Renata Alicja Paulina Sylwia Natalia Wanda Agata Aneta Izabela Ewelina Marzena Wiesława Genowefa
  Patrycja Kazimiera Edyta Stefania Hanna Julia Zuzanna Maja Lena Oliwia Amelia Emilia Weronika Wiktoria Gabriela Olga
  Kinga Martyna Milena Nina Aldona Bogumiła Celina Dominika Ludwika Regina Róża Sabina Teodora Żaneta Ola Kasia Basia
  Gosia Asia Ania Zosia Tomek Krzysiek Bartek Kuba

  Jiří Jan Petr Josef Pavel Martin Tomáš Jaroslav Miroslav Zdeněk František Václav Michal Milan Karel Jakub Lukáš David
  Vladimír Ladislav Ondřej Stanislav Roman Marek Radek Daniel Antonín Vojtěch Filip Adam Matěj Dominik Aleš Miloslav
  Jaromír Libor Jindřich Vlastimil Lubomír Vít Bohumil Luboš Oldřich Radim Rostislav Štěpán Vratislav Marie Jana Eva
  Hana Anna Věra Lenka Alena Kateřina Petra Lucie Jaroslava Ludmila Helena Jitka Martina Zdeňka Veronika Jarmila Michaela
  Ivana Jiřina Monika Tereza Zuzana Vlasta Markéta Marcela Dagmar Dana Libuše Marta Barbora Irena Miroslava Pavla Pavlína
  Olga Andrea Iveta Šárka Božena Klára Nikola Iva Blanka Milada Renata Růžena Kristýna Simona Gabriela Adéla Eliška
  Natálie Denisa Drahomíra Radka Soňa Zdenka
  Jozef Ján Peter Štefan Michal Milan Juraj Ľubomír Pavol Marián Anton Rastislav Branislav Vladimír Igor Ivan Ľuboš Mária
  Katarína Zuzana Alžbeta Ľudmila Jozefína Viera Kristína Lucia Magdaléna Danka Emília Ľubica Mária Beáta Silvia Júlia

  Александр Сергей Владимир Андрей Алексей Николай Дмитрий Михаил Евгений Иван Юрий Виктор Анатолий Игорь Олег Павел
  Валерий Константин Василий Роман Максим Артём Денис Антон Вячеслав Пётр Григорий Борис Геннадий Виталий Леонид Илья
  Кирилл Никита Егор Руслан Тимур Степан Фёдор Семён Станислав Вадим Даниил Марк Ярослав Елена Ольга Наталья Татьяна
  Ирина Светлана Анна Марина Мария Людмила Екатерина Галина Валентина Юлия Анастасия Нина Оксана Александра Тамара
  Лариса Дарья Ксения Алла Алина Виктория Вероника Евгения Лидия Маргарита Зинаида Раиса Антонина Полина Софья Елизавета
  Кристина Жанна Инна Яна Зоя Клавдия Лилия Наталия Варвара Ульяна
  Олександр Сергій Володимир Андрій Олексій Микола Дмитро Михайло Євген Юрій Віктор Анатолій Ігор Валерій Василь
  Петро Григорій Геннадій Віталій Леонід Ілля Кирило Микита Тарас Богдан Назар Остап Олена Ірина Світлана Ганна Марія
  Катерина Анастасія Олександра Дар’я Дарина Вікторія Євгенія Лідія Юлія Тетяна Наталія Соломія Софія Злата Надія

  Mehmet Mustafa Ahmet Ali Hüseyin Hasan İbrahim İsmail Osman Yusuf Murat Ömer Ramazan Halil Süleyman Abdullah Mahmut
  Recep Salih Fatih Kadir Emre Hakan Adem Kemal Yaşar Bekir Orhan Serkan Burak Volkan Tolga Selim Cem Kerem Fatma Ayşe
  Emine Hatice Zeynep Elif Meryem Şerife Zehra Hanife Merve Havva Zeliha Esra Fadime Özlem Hacer Yasemin Hülya
  Cemile Sevim Gülsüm Leyla Dilek Büşra Aysel Songül Kübra Halime Esma Aynur Tuğba Selin Ebru Pınar Aslı Gül
`);
