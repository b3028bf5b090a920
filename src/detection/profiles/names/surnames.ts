import { wordSet } from '../../word-set';
import { iberianSurnames } from './surnames-iberian';
import { slavicSurnames } from './surnames-slavic';

/**
 * Surnames by language, as they are spelt, that are no ordinary words: they tell a person even where nothing else does.
 * What is both, "Koch", stands in the language's `alsoNames`. In Spanish and Portuguese, where only names have a capital,
 * both kinds are here.
 */
const surnames: Readonly<Record<string, ReadonlySet<string>>> = {
  de: wordSet(`
    Abächerli Abdullahu Abegg Abicht Abramovic Ackermann Adams Ademi Aebi Aebischer Aeschlimann Agostini Ahlke Ahmeti
    Ahrenberg Ahrens Aichinger Aigner Akgün Aksoy Aktas Aktaş Albrecht Alić Alizadeh Allgeyer Altmann Altun Amann
    Amberg Ambühl Ammann Amrein Amstutz Andresen Angerer Apitz Arendt Arslan Asam Aschenbrenner Aschenbroich Assmus
    Atalay Avcı Avdić Axmann Aydın Baader Baarck Babić Bachmaier Bachmann Bachmeier Bader Baganz Bahl Baier Bajrami
    Balck Baldauf Balkow Ballauf Balnuweit Balzer Banse Bartels Barth Bartsch Bärtschi Barylla Baseda Bašić Bättig
    Battke Baumann Baumberger Baumgartl Baumgartner Baumgärtner Baur Bauschinger Bauschke Bayerl Bechtold Beck Beckel
    Becker Beckmann Bedewitz Beele Beggerow Behr Behrenbruch Behrendt Behrens Beier Belz Bender Benecke Benner
    Benninger Benthin Benzing Berchtold Berends Berger Berghammer Bergmann Berisha Bernasconi Bernhardt Berning
    Bertenbreiter Bethke Betschart Betz Beushausen Beutelspacher Beyer Bianchi Bichler Bickel Biedermann Bielert
    Bienasch Bienias Bieri Biermann Biesenbach Bigler Bilgin Bircher Birkemeyer Birkner Bittner Blaha Blaschek Blaschke
    Blaser Blassneck Blatter Blattmann Bloch Blochwitz Blockhaus Blum Bogenrieder Bögli Bogner Bohge Böhm Böhme Böhmer
    Bohn Böhnke Boll Bolliger Bolm Bönisch Bönsch Borchers Borchert Börgeling Borgschulze Bormann Börner Bornscheuer
    Borowski Borrmann Boruschewski Bösch Bošković Bosler Bosshard Böttcher Böttger Böttner Bouschen Boxhammer Boyde
    Bozkurt Bozsik Brandis Brandl Brändli Brandstätter Brandt Brandtner Brauckmann Brehmer Breitenstein Breitkopf
    Breitner Bremser Brettschneider Breu Breuer Briesenick Bringmann Brinkmann Brinkschulte Brix Brömme Bruckmann
    Brückner Brüggemann Brugger Brügger Brüggmann Bruhns Brun Brunner Brunnschweiler Bruns Buchberger Büchele Bucheli
    Bucher Buchholz Buchner Büchner Buchrucker Budde Buder Bühler Bühlmann Büker Bultmann Bulut Büngener Bunjes
    Burghagen Bürgi Burkhart Bürklein Burmeister Burri Buschbaum Büscher Busemann Busse Bussmann Bütikofer Büttner
    Caduff Çakır Camenzind Carlowitz Carlsohn Carstens Caspari Caspers Caviezel Celik Çelik Cetin Çetin Ceylan
    Chevalley Christiansen Cierpinski Çiftçi Clarius Clasen Classen Claßen Clausen Colombo Cordes Cornelsen Coşkun
    Cotthardt Cramer Cronjäger Dächert Dahmen Dähne Daimer Damaske Daniels Danneberg Danner Danzer Daub Daubner
    Daudrich Daum Dauth Dautzenberg Decker Deckert Deerberg Degenhardt Dehmel Delić Delonge Demir Demirel Demirtaş
    Dengler Denner Denzinger Dertmann Dervishi Dethloff Deuschle Deutschmann Dieckmann Diedrich Diehl Diekmann Dienel
    Dierks Dietl Dietz Dietze Dietzsch Diezel Dilla Dingelstedt Dippl Dittmann Dittmar Dittmer Dittrich Dobbrunz Döbel
    Dobler Dogan Doğan Dohring Dold Dölling Dombrowski Donie Đorđević Dorfer Dörfler Döring Dörner Dörre Draxler
    Dreissigacker Dressler Drews Drexler Dubach Dück Dudek Duman Durmaz Dürr Dutkiewicz Ebeling Eberhardt Eberl Eberle
    Eberli Ebert Ebner Ecker Eckert Eder Effler Egger Eggers Eggert Egli Ehlers Ehlert Ehm Ehmann Ehrig Eibl
    Eichenberger Eichhorn Eichinger Eichler Eickhoff Eifert Eilers Einert Eisele Eiselt Eisenlauer Eisenmann Ekinci
    Elsner Emert Emmelmann Emmenegger Emmerich Ender Enders Endres Engelen Engelmann Erdmann Eren Ergün Erhardt Ertel
    Ertl Esposito Esser Eugster Evers Everts Faber Fahner Falk Faller Fankhauser Fassbender Faßbender Fässler Faulhaber
    Favre Fehlmann Fehr Fehrig Felber Felke Feller Fellner Fenner Fenske Fernandes Ferreira Feuerbach Fiedler Fietz
    Figl Filipowski Filsinger Fincke Finke Fitschen Fleischhauer Fleischmann Floder Florczak Flückiger Flury Forkel
    Förstner Frahmeke Franke Frantz Franzen Franzis Franzmann Freiburghaus Freimann Freimuth Freisen Frenz Frenzel
    Freudenberg Frey Fricke Friedek Friedenberg Friedli Friedmann Friess Frings Frischknecht Fritsch Fritsche Fritzsche
    Fröhling Frohn Froidevaux Fuhlbrügge Fuhrmann Furrer Fusenig Gabius Gabler Gakstädter Galander Gamper Gangnus
    Ganser Gashi Gasser Gassner Gaßner Gastel Gatzka Gauder Gebauer Gebhard Gebhardt Gehre Gehrig Gehring Gehrke
    Gehrmann Geiger Geisler Geissbühler Geissler Geißler Gelling Genç Gerbennow Gerber Gerdel Gerdes Gerhardt Gerlach
    Gerschler Gerson Gerstenberger Gerster Geyer Gfeller Giehl Gierisch Giesa Giesche Giese Giger Gisler Glatting
    Glauser Gloor Göbel Göbl Göckeritz Goedicke Göhler Goldbeck Goldfuss Goldkamp Goldkühle Goldmann Goller Golling
    Gollnow Golomski Gombert Gonçalves Göring Görlich Görmer Gotthardt Gottschalk Göttsche Götz Götze Götzelmann Graber
    Grabowski Gradzki Gräfe Grams Gräser Grasse Grasser Gratzky Greger Greiner Greithanner Greschner Grewe Griem Griese
    Grimm Gröger Gromann Gromisch Gröss Grossenbacher Grossheim Grosskopf Grossmann Großmann Grote Grothaus Grothe
    Grothkopp Grotke Grötzinger Gruber Grundmann Gruner Grünewald Grunwald Gruszecki Gschwandtner Gschwendtner Gubler
    Güldemeister Güler Gummelt Günes Güneş Güngör Gunkel Güntner Günz Gürbig Gürtler Gutjahr Gutowicz Gutschank Haack
    Haaf Haas Habel Häber Haberl Häberle Hackbusch Hackelbusch Hackl Hadwich Hadžić Häfele Hafenmaier Haferkamp Haffner
    Häfliger Hafner Häfner Hagemann Hagemeister Hager Hajek Halili Halilović Haller Hallmann Hamann Hammerl Hampel
    Handke Hanenberger Hanisch Hanke Hannecker Hänni Hanniske Hansen Hansmann Harder Hargasser Harms Harnapp Harrer
    Härtel Harting Hartl Hartlieb Hartmann Hartung Hasanović Haschke Hasler Haslinger Hassfeld Haug Häusler Hausmann
    Haußmann Haverney Heberstreit Hechler Hecker Hedermann Hehl Heidelmann Heidenreich Heider Heidler Heigl Heilmann
    Heimann Hein Heine Heinemann Heinen Heinig Heinze Heinzelmann Heitmann Hellmann Hellwig Helmer Helmke Helpling
    Hempel Hengmith Hennig Henschel Hensel Hentel Hentschel Hentschke Hepperle Herberger Herbrand Herder Hermanns
    Hermecke Herms Herold Herrmann Herrmannsdörfer Herschmann Hertel Herweg Herzberg Herzenberg Hess Hessek Hessler
    Hetzler Heuck Heydemüller Heyer Hiebl Hilbert Hildebrand Hildebrandt Hildenbrand Hilgendorf Hille Hillebrand Hiller
    Hingsen Hingst Hinrichs Hinterberger Hinteregger Hintermaier Hintz Hinz Hinze Hirschberg Hirschmann Höcke Hodel
    Hodžić Hofbauer Hofer Höfer Hoffman Hoffmann Höfler Hofmann Höfner Hofstätter Hofstetter Höft Högl Hohenberger
    Hohmann Höhn Höhne Hohnheiser Holdt Holinski Holl Hölscher Holtfreter Holtmann Holzapfel Holzdeppe Holzer Holzinger
    Hölzl Holzner Hommel Hooss Hoppe Höppner Horak Hördt Hörl Hörmann Hornung Horstmann Horvat Horvath Horváth Hoxha
    Hoyer Hübenbecker Huber Hübl Hubmann Hübner Huckestein Hudak Huemer Hug Huke Huls Humbert Huneke Hunziker Hürlimann
    Huth Hüttcher Hütter Hüttl Ibrahimović Ilić Illing Illner Imboden Imeri Imhof Immler Inauen Irmler Isekenmeier
    Isenberg Isler Iten Ivanov Ivanova Ivanović Jacobs Jaeger Jaggi Jäggi Jagusch Jahn Jahnke Jäkel Jakobs Jakovljević
    Jakubczyk Jambor Jamrozy Jander Janich Janke Jansen Janssen Janßen Janzen Jaros Jaschke Jasinski Jellinghaus Jensen
    Jerschabek Jessen Jovanovic Jovanović Jungbluth Jungmann Jungton Jungwirth Jürgens Jürgensen Jurić Kaczmarek Kadrić
    Kaesmacher Kägi Kähler Kahlert Kahles Kahlmeyer Kainz Kälin Kalinowski Kallabis Kallensee Kaltenbrunner Kaltenegger
    Kaminski Kamiński Kämmerer Kampschulte Kapfer Kaplan Käppeli Kappler Karaca Karadağ Karakaya Karhoff Karrass Karus
    Käser Kastner Käther Katzinski Kaul Kausemann Kawohl Kazmarek Kedzierski Keel Kellermann Kelm Kempe Kemper Kempter
    Kerscher Kersten Keskin Kesselring Kesselschläger Kessler Kettenis Keutel Kiener Kiessling Kilic Kinzel Kirchhof
    Kirchhoff Kirchmair Kirchner Kirschner Kirst Kılıç Klabuhn Klauder Kleeberg Kleiber Kleinert Kleininger Kleinmann
    Kleinschmidt Kleinsteuber Kleiss Klimczak Klingbeil Klinger Klingler Klinkhammer Klose Kloss Kluwe Knauer Knaus
    Kneifel Knetsch Knežević Knippel Knobel Knoblich Knoll Knorr Knorscheidt Kober Köberl Kobs Koç Kochan Kock Koczulla
    Koderisch Kofferschlager Kofler Kogler Kohler Köhler Kohlmann Köhn Kohnle Köhrbrück Köhre Kohrt Kolb Kolbe Kölbl
    Koleiski Koller Kolokas Kölotzei Komoll Konieczny Koob Köpernick Kopp Koppe Köppen Korkmaz Körner Koschmieder
    Koster Köster Köstinger Köstler Koszewski Kothe Kovač Kovačević Kovacs Kovács Kowalczyk Kowalick Kowalinski Kowalke
    Kowalski Kozakiewicz Krahl Kramer Krämer Krampe Krasnići Krasniqi Krauel Krause Krauspe Krauss Krauß Kreissig
    Kreitmair Kremer Kresse Kretschmer Kretzschmar Kreutz Kreuzer Krippner Kröckert Krodinger Kröger Krohn Krohne Krol
    Kroll Kronberger Kropp Krüger Krull Kruschinski Kruse Kubera Kubicki Kufahl Kugler Kühl Kuhlee Kuhlmann Kühnel
    Kühnemund Kuhnen Kuhnert Kühnert Kühnke Kulimann Kulke Kulma Kumbernuss Kunert Küng Kunkel Kunz Kunze Küpper
    Küppers Kurnicki Kurschilgen Kuschewitz Kuschmann Kuske Kustermann Küsters Küter Kutscherauer Küttel Kutzner Laack
    Lachmann Lackner Ladewig Lakomy Lammert Lampert Lamprecht Landauer Langfeld Langhammer Langhirt Langner Lanig Lauer
    Lauinger Laumann Lausecker Lauterbach Laux Lazarević Leberer Lechleitner Lechner Ledermann Lehmann Lehmkuhl Lehner
    Leibold Leimbach Leipold Leiteritz Leitgeb Leitheim Leitner Leiwesmeier Lembke Lemke Lenfers Lenhardt Lenk Lenz
    Lenzen Leonhardt Lepthin Lerch Lesch Leschnik Lettner Letzelter Leuenberger Leuthold Lewandowski Lewin Lewke
    Leyckes Lichtenfeld Lichtenhagen Lichtl Lieb Liebach Liebermann Liebich Liebold Liebscher Liechti Lienshöft Limani
    Lindemann Lindenberg Lindenmayer Lindenthal Lindlar Lindner Lipp Lippert Lipske Lipus Lischka Löbel Lobinger
    Löffler Logsch Lohmann Lohre Lohse Loibl Loogen Loosli Lörcher Lorenzen Lott Loy Lübke Lüders Lüdke Ludolf Lüdtke
    Lufft Lugauer Luger Lührs Lukić Lukoschek Lüscher Lustenberger Lüthi Lüthy Lutje Lutter Lux Maak Maaß Mack Maczey
    Mader Mäder Madetzky Mahler Mahr Maier Maierhofer Mairhofer Maisch Malek Malkus Mallmann Mandl Manns Manthey Manz
    Marahrens Marchewski Margis Marić Marinković Markovic Marković Markowski Marquardt Marquart Marschek Martel Marten
    Martens Marti Martins Marx Marxen Mathes Mathies Mathiesen Mathiszik Matić Matschke Mattern Matthies Matula Matzke
    Mauroff Mayer Mayerhofer Mayr Mayrhofer Mebold Mehlhorn Mehlorn Mehmedović Meier Meili Meindl Meinert Meinhardt
    Meisch Meisner Meissner Meißner Melcher Meloni Melzer Memeti Menne Mensah Mensing Menzel Merk Merkel Mertens Merz
    Mesloh Messerschmidt Messner Mettler Metzner Meurer Mewes Meyer Meyerhans Meyerhoff Michaelis Michallek Michels
    Mielke Mikitenko Milošević Mintzlaff Mitrović Mitterer Mitterlehner Mittermaier Mittermeier Möbius Mockenhaupt
    Moede Mögenburg Mohrhard Möhring Möhsner Möldner Möllenbeck Möller Möllinger Molzan Monnerat Moormann Morawetz
    Mordhorst Morhelfer Morina Mörsch Mösching Moser Möser Mößner Mucha Muckenthaler Müggler Mühlbauer Mühleis
    Mühlemann Mujić Müllner Münch Munz Mustafić Muth Nabow Näf Nägeli Nannen Nastvogel Naubert Naumann Nef Neimke
    Nerius Neubauer Neubert Neudorfer Neuhaus Neuhauser Neumair Neumann Neumayer Neumeister Neupert Neureuther Neurohr
    Neuschwander Ney Nguyen Nicolay Niederberger Niederhauser Niedermayer Niedermeier Nieklauson Niemann Niemeyer
    Nießen Niklaus Nikolic Nikolić Nitsche Nitschke Nitzsche Noack Nöbauer Nodler Nöh Nolte Normann Northoff Novak
    Novaković Nowak Nowakowski Nowotny Nussbaumer Nußbaumer Nussbeck Nydegger Oberem Obergföll Oberhauser Oberhofer
    Oberholzer Obermaier Obermayer Obermayr Obermüller Obermüllner Ochsner Odermatt Oertli Oeser Oeztuerk Ofner Ohlsen
    Olbrich Oliveira Olschewski Olszewski Onnen Ophey Opitz Oppermann Orthmann Osenberg Osmani Ostendarp Ostermann
    Ostermeier Ostwald Ott Otte Overbeck Özdemir Özer Özkan Özkaya Öztürk Pabst Pachler Paesler Pahl Pajonk Pallentin
    Panzig Papadakis Papadopoulos Pape Papke Paschke Paukner Pauli Paulsen Paulus Pavić Pavlov Pavlović Pechstein
    Pellegrini Pereira Perić Perner Peschke Peselman Peters Petersen Petri Petrov Petrova Petrovic Petrović Petry
    Petzold Pfaff Pfaffenberger Pfannkuch Pfeifer Pfeiffer Pfersich Pfister Pflieger Pflügner Pfützner Pichler
    Pichlmaier Pichlmayr Pieper Piesker Pietsch Pinter Pippig Pirker Plass Plath Plattner Plauk Plautz Pletsch Plötner
    Plotzitzka Pöche Pöge Pogorzelski Pohl Pohland Pohle Pohlmann Pöhlmann Polat Polifka Pollmächer Ponitzsch Popov
    Popova Popovic Popović Popp Poppe Porth Portmann Posch Pöschl Poschmann Pottel Potthoff Prechtl Preiß Pressler
    Preuk Preuss Preuß Priemer Probst Pröll Proske Pucher Puhl Pusch Putz Quandt Raabe Rabenstein Rademacher Radić
    Rädler Radtke Raffelsberger Rahn Ramadani Ramsauer Ranftl Räntsch Ranz Rapp Raschke Raubuch Rauscher Rautenberg
    Rautenkranz Rebmann Rechberger Reck Redlich Rehberg Rehm Rehwagen Reiber Reichardt Reichel Reichert Reichling
    Reichmann Reifenrath Reimann Reimers Reinberg Reindl Reinelt Reinke Reisinger Reitze Remmers Renk Rentz Renz Reppin
    Restle Restorff Retzke Reuber Reumann Reuss Reusse Reuter Rexhepi Rheder Rhoden Ribbeck Ricci Rickenbacher Rieck
    Riedel Riediger Riedl Riedmann Rieger Riegler Riekmann Riemann Riemenschneider Riemer Riepl Riermeier Ries Rieß
    Riethmüller Rietmüller Rietscher Rink Rinke Ripken Ristić Ritosek Ritschel Rittweg Ritz Rochat Rockmeier Rodehau
    Rödiger Rodowski Rodrigues Roggatz Rohde Röhl Rohländer Rohner Rohrer Röhrig Roider Rokossa Roleder Roloff Roos
    Röösli Rosbach Rösch Roschinsky Rosenauer Rosenbauer Rosenberger Rosenkranz Rosenthal Röser Rosksch Rösler Rossberg
    Roßberg Rossi Rößler Roth Rother Röttgen Röttger Rottmann Ruckdeschel Rücker Rüdel Rüegg Rühl Runge Rupp Ruppert
    Rupprecht Rusch Russo Rüter Rüther Rüttimann Ryser Saathoff Sachs Sahin Şahin Sahner Saile Sailer Salow Salzer
    Salzmann Sammert Santos Sarı Sattelmaier Sauerwein Saumweber Sauter Schädler Schafer Schäfer Schaffarzik Schäffel
    Schäffer Schaffhauser Schäffler Schaffner Schaller Schäning Schär Schärer Schärli Schaub Schedler Scheer Scheffler
    Scheidegger Schell Schellenbeck Schembera Scherer Schermer Scherrer Schersing Scheuermann Scheurer Scheuring
    Scheytt Schiele Schielke Schieskow Schildhauer Schiller Schilter Schima Schindler Schindzielorz Schirmer
    Schirrmeister Schläpfer Schlatter Schlawitz Schlechtweg Schlegel Schley Schlitzer Schlumpf Schlüter Schmalzle
    Schmid Schmidbauer Schmidhuber Schmidiger Schmidt Schmidtchen Schmidtke Schmied Schmitt Schmitz Schnabl Schneck
    Schneiderhan Schneidewind Schnelting Schnieder Schniedermeier Schnitzler Schnürer Schnyder Schober Schoberg
    Schöberl Schoch Schöckel Schöffel Scholl Schöller Scholz Scholze Schönball Schönbeck Schönberg Schondelmaier
    Schönemann Schönenberger Schönfeld Schönfelder Schönherr Schönlebe Schöpf Schorr Schöttl Schottmann Schötz Schouren
    Schrader Schramm Schreier Schreiter Schröder Schröer Schröter Schubert Schuff Schuhaj Schuhmacher Schuldt Schuller
    Schulmeister Schult Schulte Schulten Schultheis Schultheiß Schultz Schultze Schulz Schulze Schumacher Schumann
    Schupp Schüppel Schuppert Schürch Schuri Schürmann Schwab Schwaiger Schwalm Schwanbeck Schwandke Schwanitz
    Schwarthoff Schwartz Schwarzenberger Schwarzkopf Schwarzmeier Schwatlo Schweiger Schweighofer Schweikert
    Schweisfurth Schwendner Schwennen Schwerdtner Schwertfeger Schwery Schwidde Schwirkschlies Schwuchow Schwyter
    Sedlaczek Sedlmayr Seeberger Seefeldt Seeger Seelig Seeliger Seemann Seger Seibert Seibold Seidel Seiders Seidl
    Seifert Seiffert Seigel Seiler Seitz Selimović Sellner Selzer Semisch Senft Sewald Seyfarth Shala Sidler Siebel
    Siebenhaar Sieber Siebert Siegenthaler Siegert Siegl Siegling Siegrist Sielemann Siemon Siener Sievers Siewert
    Sigrist Sihler Silva Simić Simonis Singer Sinnhuber Sischka Skibicki Skrobek Sladek Slotta Smieja Smirnov Smirnova
    Soboll Sokolov Sokolowski Soller Sollner Spahn Späth Spelmeyer Spengler Sperber Sperl Spiegelburg Spielvogel
    Spindler Spörl Sporrer Spörri Spöttel Sprenger Stadelmann Stadler Stadlhuber Stadtmüller Staehelin Stalder Stämpfli
    Stanger Stanković Stauber Stauffer Stauss Steding Steffens Steffny Stegemann Steger Stegmann Steidl Steigauf
    Steinbach Steinberg Steinberger Steindl Steinecke Steinegger Steiner Steinert Steinhauser Steininger Steinkamp
    Steinke Steinmann Steinwender Stelkens Stelzer Stengl Stenzel Stepanov Sterz Stettler Steuk Stiegler Stieglitz
    Stocker Stöcker Stöckert Stöckl Stöckli Stöger Stöhr Stojanović Stolte Stolze Stöppler Storl Störmer Storp Stöwer
    Strasser Straßer Stratmann Straub Strauss Strebel Streese Strege Streicher Streller Streuli Strieder Striegel
    Striezel Strobel Strobl Strogies Strohmaier Strohmeier Strohschank Strube Strutz Stucki Studer Sturmayr Stutz Stüwe
    Süleymanoğlu Sürth Sussmann Suter Suthe Sutschet Sutter Swillims Szymanski Tafelmeier Tahiri Tamm Tanner Tauber
    Taubert Taufratshofer Tegethof Teichmann Tekin Tenzer Tepper Terheiden Terlecki Teschner Thaçi Thaler Thalhammer
    Theele Theis Theisen Thieke Thiel Thiele Thielemann Thielen Thieme Thimm Thoma Thommen Thöne Thränhardt Thriene
    Thust Tiede Tiedemann Tiedtke Tietjen Tietze Tilgner Tillack Timmermann Tischmann Tittman Többen Tobler Todorović
    Tomić Tonat Topal Topp Toprak Tran Trapp Traub Trautmann Tremmel Trenkler Trinkl Tröger Tschiers Tschirch Tschopp
    Tschudi Tucholke Tudow Tunç Turan Türkmen Uçar Uhl Uhlemann Uhlenbrock Uhlig Uhlmann Uhrig Uibel Ulbrich Ulbricht
    Uliczka Ullmann Ullrich Umbach Umlauft Umminger Ünal Unterberger Unterpaintner Urbach Urbanek Urbaniak Urbansky
    Uysal Vahlensieck Vasić Venghaus Vidović Viellehner Vieweg Vogelgsang Vogelsanger Vogl Vogler Vogt Voigt Vokuhl
    Völkel Völker Volkert Volkmann Volkmer Vollmann Vollmer Vollmers Vorbeck Voss Voß Vuković Wachenbrunner Wagenaar
    Wagenknecht Waibel Walcher Waldburger Walder Waldmann Waldner Waldvogel Wallner Wallstab Walser Wälti Walz Wanke
    Wanner Warnecke Wartenberg Waschbüsch Wassilew Wassiluk Weber Wegmann Wehrli Wehrsen Weibel Weidemann Weidenfeld
    Weidinger Weidlich Weidmann Weidner Weigand Weigel Weigert Weigl Weiland Weilandt Weimer Weinberger Weinert
    Weingartner Weinhold Weinmann Weis Weissenböck Weißflog Weißmann Weller Wellmann Welsch Welz Welzel Wendel Wendler
    Wendt Wenger Wenk Wenninger Werle Werrmann Werthmann Wessinghage Westermann Westphal Wettstein Weyer Wezel Wichmann
    Wickert Wicki Widmer Wiechmann Wiedemann Wiederkehr Wiegand Wiegelmann Wiemann Wierig Wieser Wiesinger Wiesner
    Wilke Wilken Wilky Wille Willmann Willwacher Wilts Wimmer Windisch Winkelmann Winkler Wintersteiger Wirth Wirz
    Wischek Wischer Wiśniewski Wissing Wissmann Witt Witte Wittich Wittkowski Wittl Wittmann Wohlfahrt Wohlgemuth
    Wöhrle Wójcik Wolfarth Wolff Woll Wollenberg Wollmann Wolpert Wölpert Wolski Wolter Wolters Wörner Wöschler Wübbena
    Wüest Wühn Wulf Wulff Wunderlich Wüthrich Wyludda Wyss Wyttenbach Yalçın Yaman Yildirim Yildiz Yilmaz Yıldırım
    Yıldız Yılmaz Yüksel Zabel Zaczkiewicz Zandt Zangerl Zanner Zapf Zapletal Zaugg Zbinden Zech Zehetmaier Zehetner
    Zehnder Zeidler Zeiler Zekl Zeller Zellner Zeman Zender Zenker Zepf Zeqiri Zeuch Zeyen Zeyhle Zgraggen Ziegenhagen
    Zieger Ziegler Zieliński Ziemann Zierer Zingerle Zingg Zinser Zintl Zipse Živković Zobel Zoller Zollinger Zoric
    Zschoche Zschunke Zuber Zumbühl Zümsande Zumstein Zurbriggen Zurfluh Zwahlen Zwick Zwicker Zwiener
  `),
  en: wordSet(`
    Abbott Abercrombie Abernathy Abernethy Achebe Ackroyd Acosta Adams Adamson Addington Addison Adekunle Adelaja
    Adeleke Adeniyi Adeyemi Adichie Afolabi Agarwal Agbaje Aggarwal Agrawal Aguilar Ahluwalia Ainsworth Aitken
    Ajayi Akande Akhtar Akinola Akinyemi Akpan Alabi Alcock Alderson Allardyce Allcock Allsopp Alston Aluko
    Alvarado Alvarez Amadi Amoah Amory Ampofo Anderson Andersson Andreou Andrews Aneke Angell Ansah Ansari Anstey
    Appiah Appleby Arbuthnot Armitage Armstrong Arnott Arora Arrowsmith Arthurs Asante Asare Ashby Ashcroft
    Ashdown Ashworth Aslam Aspinall Asquith Astley Atkins Atkinson Attenborough Atwood Audley Austen Avery Avila
    Awan Ayala Aylward Ayres Azikiwe Babcock Backhouse Badmus Bagley Bagshaw Bainbridge Baines Bairstow Bajwa
    Bakare Bakshi Balasubramanian Baldwin Balfour Ballantyne Ballard Balogun Bamford Bancroft Banerjee Banerji
    Bangura Bankole Bannerman Bannister Barclay Barlow Barnard Barnes Barnett Barraclough Barrass Barratt Barrera
    Barrett Barron Barrowclough Bartlett Barton Bassett Basu Batchelor Bateman Bateson Battersby Baxter Bayliss
    Baynes Beardsley Beattie Beauchamp Beckett Beckford Beckham Beckwith Beddoes Beecham Beeching Bellamy Benn
    Benson Bentham Beresford Bergstrom Bernstein Berridge Berriman Besant Bevan Beveridge Bhandari Bhardwaj
    Bhargava Bhat Bhatt Bhattacharya Bhattacharyya Bhatti Bhogal Bickerstaff Biddle Bidwell Biggs Binns Birchall
    Birdsall Birkett Birtles Birtwhistle Bisset Biswas Blacklock Blackman Blackmore Blackwell Blair Blakeley
    Blakely Blakemore Blanchard Blandford Blenkinsop Bligh Blofeld Bloomfield Bloxham Blumenthal Blundell Boakye
    Boardman Boateng Boatwright Boddington Bolger Bonham Bonner Boothroyd Borkar Borthwick Bose Bosworth Botha
    Bottomley Boudreaux Boulton Bowden Bowes Boyce Boyd Boyle Brabham Bracewell Bradbury Bradshaw Braithwaite
    Bramley Branagh Brandreth Branson Brassington Breakwell Brearley Breen Brennan Breslin Bretherton Brewster
    Bridgewater Briggs Brigham Brindley Briscoe Bristow Britten Broadbent Broadhurst Brockbank Brocklehurst
    Broderick Bromley Brompton Brookes Brosnan Broughton Broussard Brownlee Brownlow Brunton Buchan Buchanan
    Buckland Bulmer Burbage Burbridge Burgess Burgin Burke Burnett Burnham Burnside Burridge Burton Bushell
    Butterfield Byers Byrne Bywater Cabrera Cadman Cadwallader Cafferty Cahill Caine Calder Caldwell Calhoun
    Callaghan Callahan Calvert Campbell Cannell Cantrell Cardenas Cardwell Carlyle Carmody Carolan Carr Carrick
    Carrillo Carrington Carroll Carruthers Cartland Cartmell Cartwright Cassell Castellanos Castillo Caswell
    Catchpole Catterall Cattermole Cavendish Cawley Cervantes Chadwick Chakrabarti Chakraborty Chakravarty
    Chalmers Chandrasekhar Chang Chaplin Chapman Charlesworth Charlton Charnley Chastain Chatterjee Chaudhary
    Chaudhry Chaudhuri Chauhan Chawla Cheema Cheeseman Cheetham Cheng Chesterton Chetwynd Cheung Chilcott Chisholm
    Chiu Chivers Choi Cholmondeley Chopra Choudhary Choudhury Chowdhury Christodoulou Chung Claiborne Clancy
    Clapham Clapton Claridge Clark Clarke Cleary Clegg Clements Clough Clutterbuck Coakley Coates Cobb Cochrane
    Cockburn Cockcroft Codrington Coetzee Coffey Coggins Coker Colbert Colclough Coldwell Coleman Coleridge Colgan
    Collery Colley Collinge Collingwood Collins Collinson Collis Colquhoun Colville Comerford Comstock Concannon
    Condon Conlon Connaughton Connell Connelly Connolly Connors Conolly Conroy Conteh Contreras Conyers Cookson
    Coombes Coombs Copeland Corbett Corbyn Corcoran Cordingley Cornwell Corrigan Cortez Costello Costigan
    Cotterill Cottrell Coughlan Coulson Coulthard Coupland Courtenay Couzens Cowan Cowell Cowper Coyle Coyne
    Crabtree Craddock Cragg Crawford Crawshaw Crean Creedon Creighton Cremin Crenshaw Cresswell Crichton Cripps
    Critchley Crockett Crompton Cromwell Cronin Crosland Crossley Crowley Crowther Croxford Cruickshank Crutchley
    Culhane Cullen Cullinane Culpepper Culshaw Cummings Cummins Cundall Cunliffe Cunningham Curran Currie Curtin
    Cusack Cuthbert Cuthbertson Dagenhart Dalal Dalgleish Dalrymple Dalton Dalvi Daly Dalziel Dangerfield Danjuma
    Darby Dasgupta Dashwood Datta Daugherty Davey Davidson Davies Davison Dawkins Dawson Deakin Dearden Deasy
    Deighton Delacroix Delaney Delany Delgado Dempsey Denham Denholm Denison Denning Dennison Densham Desai
    Deshmukh Deshpande Devane Deveraux Devereux Devine Devlin Dewan Dewar Dewhurst Dhaliwal Dhar Dhawan Dhillon
    Diallo Diaz Dickenson Dickinson Dickson Digby Dillard Dimbleby Dimmock Dineen Dinneen Dixit Dixon Dlamini
    Dobbs Dobson Docherty Dockery Dodd Dodds Dodgson Dodson Doherty Dolan Dominguez Donaldson Donnelly Donoghue
    Donovan Doran Dorrington Dougherty Douglass Doyle Drakeford Drayton Drinkwater Driscoll Drummond Dryden
    Drysdale Dubey Duckworth Duffield Duffy Dugdale Duggan Dumont Dunbar Duncombe Dundas Dunham Dunkley Dunlop
    Dunn Dunne Dunstan Durant Durbin Durrant Dutt Dutta Dutton Dvorak Dyson Eagleton Earnshaw Eastham Eastman
    Eatwell Eboh Eccleston Echeverria Eckersley Edgeworth Edmonds Edmondson Edmunds Edwards Egan Egerton Ekwueme
    Eldridge Ellington Elliott Ellison Ellsworth Elphick Elphinstone Elsworth Emerson Emmerson Enright Entwistle
    Epstein Ericson Espinoza Estrada Etheridge Etherington Evans Evanson Everard Everton Ewing Exley Eze Ezeh
    Fahey Fahy Fairbairn Fairbanks Fairbrother Fairclough Fairfax Fairhurst Fairweather Falkner Fanshawe Farley
    Farnsworth Farquhar Farquharson Farrar Farrell Farrelly Farrington Fashola Faulkner Fawcett Fazackerley
    Featherstonehaugh Feldman Fellowes Fenton Fenwick Ferguson Fergusson Fiennes Figueroa Findlay Finlayson
    Finnegan Finnigan Fishwick Fitzgerald Fitzpatrick Fitzsimmons Fitzsimons Flaherty Flanagan Flannery Fletcher
    Flintoff Flockhart Flynn Foley Fontenot Foote Forbes Forrester Forsyth Forsythe Fortescue Fosdyke Fotheringham
    Foulkes Fowler Foxton Frankland Frazer Friedman Frobisher Fulbright Furness Gaffney Gagnon Gaines Gaitskell
    Galbraith Gallacher Gallagher Galsworthy Galvin Ganguly Gannon Garcia Gardiner Gardner Garfield Garrett
    Garrick Garside Gascoigne Gaskell Gaskill Gatenby Geddes Georgiou Geraghty Ghosh Ghoshal Gibbs Gibson Giddings
    Gielgud Gifford Gilbertson Gilbey Gilchrist Gilks Gillard Gillespie Gillett Gilligan Gilmore Gilmour Glanville
    Glasscock Glazebrook Gledhill Gleeson Glendinning Glover Goddard Godfrey Godwin Goldberg Goldstein Gomersall
    Gomez Gonzalez Goodall Goodchild Goode Gooding Goodman Goodrich Goodwin Gorman Goswami Goudie Goulding Gounder
    Gowda Gowdy Goyal Grainger Greatorex Greaves Greenaway Greenberg Greene Greenhalgh Gregg Gregson Grenville
    Grewal Griffiths Grimshaw Grimwood Grosvenor Grundy Guerrero Guidry Gulati Gulliver Gunn Gupta Guthrie
    Gutierrez Guzman Gyamfi Hackett Haddon Hadfield Haigh Haines Halford Halliday Halliwell Halloran Halsall
    Hambleton Hamblin Hamer Hamill Hammersley Hampson Hancock Hancox Handley Hanley Hannaford Hannon Hanrahan
    Hansard Hansen Hanson Haq Harcourt Hardcastle Harding Hardwick Hargreaves Harker Harkness Harland Harman
    Harmer Harper Harpham Harrington Harris Harrison Hartnell Hartshorn Harwood Haslam Hatcher Hathaway Hatherley
    Hatton Havelock Havers Hawkes Hawkins Hawksworth Hawley Haworth Hayhurst Haynes Haywood Hazelwood Hazlitt
    Headley Heald Healy Heaney Hearn Heathcote Hebblethwaite Hebert Heffernan Hegarty Helliwell Hemingway Hemmings
    Hendricks Hendrix Hendry Hennessy Henshaw Hensley Hepburn Hepworth Hernandez Herrera Herriot Herron Heseltine
    Hesketh Heslop Hetherington Hewett Hewitt Hewson Hibbert Hickman Higginbotham Higginbottom Higgins Higgs
    Higson Hilditch Hillman Hinchcliffe Hinchliffe Hines Hinojosa Hinton Hirst Hitchcock Hitchens Hoang Hoare
    Hobbs Hobday Hobson Hodge Hodges Hodgkinson Hodgson Hodson Hoffman Hoffmann Hogarth Hogg Holbrook Holcomb
    Holdsworth Holland Hollingsworth Hollingworth Hollins Hollis Hollister Hollyoak Holman Holmes Holroyd Holt
    Honeyman Hoolihan Hooper Hopkins Hopkinson Hopwood Horan Hornby Horne Horner Horrocks Horsfall Horton Hoskins
    Hossain Hotchkiss Hough Houghton Houlihan Howarth Howell Howells Howes Howson Hoyle Huang Hubbard Huckerby
    Huddleston Hudson Hughes Hulme Hume Humphreys Humphries Hungerford Huntley Hurley Hurst Hussey Hutchinson
    Huxley Huxtable Huynh Hyland Hyndman Hyslop Ibbotson Ibekwe Iddon Idowu Igwe Iliescu Illingworth Ingham Inglis
    Inman Ionescu Iqbal Irani Iredale Ironside Isaacs Isherwood Ivanov Ives Iveson Iwu Iyengar Iyer Jackman Jacobs
    Jacobson Jadhav Jagger Jain Jaiswal Jameson Jamieson Jani Janson Jarman Jarrett Jeavons Jefferies Jeffers
    Jefferson Jeffreys Jeffries Jeffs Jekyll Jenkins Jenkinson Jennings Jensen Jephcott Jephson Jepson Jernigan
    Jessop Jewell Jha Jibril Jimenez Jobson Jogi Joglekar Johal Johansson Johnson Johnston Jolley Jones Jopling
    Jopson Joshi Jowett Joyner Judson Kadam Kalu Kamara Kamath Kaminski Kamthe Kapadia Kapoor Kapur Kaufman Kaur
    Kavanagh Keane Kearney Keating Keeble Keeffe Keegan Kehoe Kellaway Kelleher Kellett Kelley Kelsall Kemble
    Kendrick Kenna Kenneally Kennedy Kennett Kenwright Kenyon Kerr Kerrigan Kershaw Kettlewell Keyes Keynes Khatri
    Khatun Khumalo Kidman Kiely Kiernan Kilbourne Kilbride Kilburn Kilner Kilpatrick Kimber Kincaid Kinnear
    Kinnock Kinsella Kinsey Kipling Kirby Kirkbride Kirkpatrick Kirkwood Kitching Kitson Knapp Kneale Knibb Knott
    Knowles Knox Kobayashi Kohli Koroma Kotecha Kothari Kowalczyk Kowalski Krantz Krishnamurthy Krishnaswamy
    Kruger Kulkarni Kumar Kwan Kwok Kwon Lafferty Laidlaw Laing Lakeman Lakhani Lambourne Lampard Lamson Landry
    Lanegan Langdon Langford Langham Langhorne Langley Langstaff Langston Langton Lanigan Larkin Larsen Larson
    Larwood Lassiter Latham Latimer Laughton Lavelle Laverick Laverty Lavery Lawal Lawler Lawley Lawlor Lawrie
    Lawson Laycock Leadbeater Leadbetter Leahy Leavitt LeBlanc Leblanc Ledbetter Leeson Leggett Lehane Leitch
    Lenihan Lennon Lethbridge Leung Leveson Lewandowski Liddell Liddle Lightbody Lightfoot Lilley Lillywhite
    Lindley Lindop Lindqvist Lindstrom Linehan Lineker Lingard Linley Linton Lister Littlejohn Littlewood Livesey
    Llewellyn Llewelyn Lloyd Lockett Lockhart Lockley Lockwood Lockyer Loftus Lomas Lomax Lonergan Longbottom
    Longden Longfellow Longhurst Longley Longman Longworth Lonsdale Lopez Loughlin Loughran Lovegrove Lovell
    Lovelock Lovett Lowery Lowry Lowther Loxley Luckhurst Lumley Lumsden Lund Lupton Luscombe Lyall Lyons Lythgoe
    Lyttelton Mabaso Mabry Mabuza Macaulay MacDonald Macfarlane MacGregor MacKenzie Mackenzie Mackie MacKinnon
    MacLean Maclean MacLennan MacMillan MacNeil MacPherson Macpherson MacRae Maddock Maddox Madeley Madu Magee
    Magill Maguire Mahajan Mahlangu Mahon Mahoney Mahony Mainwaring Makepeace Makgoba Maldonado Malhotra Mallinson
    Malone Maloney Maluleke Manfield Mangan Manley Mannering Mannion Mansell Mapplethorpe Marchant Marland Marlowe
    Marples Marshall Marston Martindale Martineau Martinez Marwood Maseko Maskell Massey Masterson Mather Mathers
    Matheson Mathews Mathewson Mathur Matthews Maudsley Maughan Mawson Maxwell Mayhew Maynard Mbeki McAfee
    McAllister McArdle McArthur McAuley McAuliffe McBride McCabe McCaffrey McCall Mccall McCallum McCann McCarthy
    McCartney McClelland McClure McConnell McCormack McCormick McCoy McCulloch McCullough McDaid McDermott
    McDonagh McDonald McDonnell McDougall McDowell McElhinney McElroy McEvoy McEwan McFadden McFarland McFarlane
    McGee McGill McGinley McGinty McGovern McGowan McGrath McGregor McGuigan McGuinness McGuire McHugh McInerney
    McInnes McIntosh McIntyre McIver McKay McKee McKenna McKenzie McKeown McKinley McKinnon McLaren McLaughlin
    McLean McLellan McLennan McLeod McLoughlin McMahon McManus McMillan McNally McNamara McNaughton McNeil McNeill
    McNicholas McNulty McPhail McPherson McQueen McRae McShane McSweeney McTaggart McVey McWilliams Meakin Meaney
    Mears Medhurst Meehan Mehra Mehrotra Mehta Meldrum Melia Mellor Mellors Mendez Menon Mensah Menzies Mercer
    Merrick Merrill Merriman Merriweather Merryweather Merton Metcalf Metcalfe Methuen Micklethwaite Middlemass
    Midgley Milburn Milford Millar Millard Millbank Millburn Milligan Millington Millward Milne Milner Minchin
    Minogue Minshull Mirza Mishra Misra Mistry Mitford Mittal Mkhize Moffat Moffatt Moffitt Mohanty Mokoena Molefe
    Molina Molloy Moloney Moncrieff Monkhouse Monroe Montague Moorcroft Moorhouse Moran Moreland Moriarty Morrell
    Morrison Morrissey Morson Mortlock Moseley Mosley Mottershead Mottram Moulton Mountbatten Mountford Mowbray
    Moxon Moyes Moylan Moyo Mthembu Muggeridge Muir Muirhead Mukherjee Mukhopadhyay Mulcahy Muldoon Mulhern
    Mulholland Mullaney Mullen Mulligan Mullins Mulroney Mulvaney Mulvey Muncaster Munoz Munro Munroe Murgatroyd
    Murnane Murphy Murthy Murugesan Musgrave Musgrove Muskett Mutasa Mycroft Myers Nadar Nagarajan Nagle Naidoo
    Naidu Naik Nair Naismith Nakamura Nambiar Namboodiri Nanda Napier Narang Narayanan Nasmyth Natarajan Naughton
    Nayak Naylor Ncube Ndlovu Neary Neave Needham Neeson Neilson Nesbitt Nettleton Newcombe Newell Newsham Newsome
    Ngcobo Ngo Nguyen Nicholls Nichols Nicholson Nicklaus Nicolson Nielsen Nikolaidis Nisbet Nisbett Nixon Nkomo
    Nkosi Nnadi Noakes Noonan Norbury Normington Northcott Norton Norwood Notley Novak Nowak Nowell Ntuli Nugent
    Nunez Nuttall Nwachukwu Nwosu Nyoni Oakes Oakley Oates Obasanjo Oberoi Obiora O'Brien O'Callaghan Ockenden
    O'Connell O'Connor Oddie Odell Odinga O'Donnell O'Dowd O'Driscoll Oduya O'Dwyer Ogbonna Ogilvie Ogilvy O'Grady
    Ogunbanjo Ogundipe Ogunleye O'Halloran O'Hanlon O'Hara Ojo Okafor O'Keeffe Okeke Okereke Okocha Okolie Okonkwo
    Okorie Okoro Okoye Okpara Olatunji Olawale Oldfield Oldroyd O'Leary Oliphant Ollerenshaw Ollerton Olsen Olson
    Olusegun O'Mahony O'Malley Omondi O'Neill Onwudiwe Onyango Openshaw Opoku O'Reilly Ormerod Ormond Ormonde
    Ormsby O'Rourke Orozco Orson Ortega Ortiz Osborn Osborne Osbourne Osei Osgood O'Shea Osinbajo Osuji O'Sullivan
    O'Toole Otway Overend Overton Owusu Oxley Oyelaran Oyelowo Oyewole Pacheco Packham Padgett Padilla Padmanabhan
    Padmore Paget Palanisamy Palfrey Palin Palmer Pandey Pandit Pandya Pankhurst Papadopoulos Parekh Pargeter
    Parikh Parker Parkhurst Parkin Parkins Parmar Parmenter Parnell Parr Parrott Partington Pascoe Patel Pathak
    Patil Patnaik Paton Patten Patterson Pattinson Pattison Patton Paulson Pawar Paxman Paxton Payne Pearce
    Pearson Pease Pedersen Pedley Peebles Pegg Pemberton Pena Pendlebury Pendleton Penfold Pengelly Penhaligon
    Penhallow Pennington Penrose Pepys Perceval Perez Perkins Perrin Petersen Peterson Petrie Petrov Pettigrew
    Pettit Pettway Pham Phan Phelan Phelps Philbin Philips Phillips Philpott Phipps Pickard Pickering Pickersgill
    Pickford Piggott Pilkington Pillai Pillay Pinder Pinkerton Pitman Platt Playfair Plummer Plumridge Plunkett
    Pollitt Pollock Pomeroy Ponsonby Ponting Popat Popescu Popplewell Portillo Portman Postlethwaite Potts Poulter
    Poulton Powell Pownall Poynter Prabhakar Pradhan Prasad Pratchett Pratt Prendergast Prentice Prescott Presley
    Pressley Pretorius Priestley Pritchard Pritchett Probert Prosser Prothero Proudfoot Prowse Prudhomme Pruitt
    Pryce Pryor Pugh Pullman Purcell Purdy Purnell Purvis Pyke Pym Quansah Quarles Quayle Quennell Quigley Quiller
    Quimby Quinlan Quinn Quintero Qureshi Rackham Radebe Radford Radley Raeburn Rafferty Raghavan Raghunathan
    Rahman Rainey Rainsford Rajagopal Rajagopalan Rajaram Rajput Ralston Ramachandran Ramage Ramanathan Ramaswamy
    Ramirez Ramsden Ramsey Ranganathan Rankin Ransome Rasmussen Rastogi Ratcliffe Rathbone Rathod Rathore Ratliff
    Rattigan Raval Ravenscroft Rawlings Rawlins Rawlinson Rawson Rayner Raynor Reaney Reddy Redgrave Redknapp
    Redman Redmayne Redpath Redshaw Regan Rehman Reid Reilly Reith Rendell Renfro Rennie Rennison Renshaw Reyes
    Reynolds Richards Rickman Riddell Rideout Ridgeway Ridgway Ridley Rigby Rimmer Risley Ritchie Rivera Rixon
    Robbins Roberson Roberts Robertson Robichaux Robinson Robles Robson Roche Rockwell Roddenberry Roddick Rodgers
    Rodgerson Rolfe Rollins Romero Ronan Rooke Rooney Roper Rosales Roscoe Rosenberg Rosenthal Rosewall Rosser
    Rossetti Rossiter Rothschild Rothwell Roundtree Routledge Rowbotham Rowe Rowell Rowland Rowlands Rowlandson
    Rowntree Rowson Royle Ruane Ruddock Ruiz Rumbold Runciman Rundle Rushton Ruskin Rutledge Rutter Rylance Sadler
    Saha Sahni Sahota Saini Salazar Saltmarsh Sampson Samra Samuels Sanchez Sanderson Sandford Sandhu Sandoval
    Sandys Sanford Sangha Sargent Sarkar Sassoon Sastry Satterfield Saunders Savile Saville Sawant Saxena Sayers
    Scanlan Scanlon Scargill Schmidt Schmitt Schneider Schofield Scholes Scholey Schroeder Schultz Schwartz
    Scrivener Scruton Scully Seagrave Searle Secombe Seddon Sedgewick Sedgwick Sehgal Sellars Selwood Semple
    Sengupta Sesay Seshadri Sethi Sewell Shackleton Shadwell Shaikh Shanahan Shand Shapland Sharkey Sharma Sharpe
    Sharples Sharrock Shaughnessy Shaw Sheehan Sheehy Shelton Shenton Sheppard Shepperd Sheridan Sheringham
    Sherlock Sherratt Sherrington Sherwood Shetty Shillington Shinde Shipman Shonibare Shorey Shorrock Shukla
    Shuttleworth Siddall Siddiqui Siddons Sidebottom Sidhu Sidwell Silcock Sillitoe Silverman Simcox Simmonds
    Simmons Simms Simons Simpson Sinclair Singh Singhal Sinha Sinnott Sissons Sithole Sivakumar Sizemore Skelton
    Skinner Slater Slattery Sleath Sloan Sloane Slocombe Smallwood Smeaton Smedley Smethurst Smithers Smithson
    Smollett Smyth Smythe Snape Sneddon Snell Snelling Snodgrass Snowden Snowdon Soames Sodhi Solanki Somasundaram
    Somers Sood Soto Southey Southgate Southwell Southwood Southworth Soyinka Speight Spicer Spooner Sprague
    Spratt Spurgeon Spurling Sridharan Srivastava Stainton Stallard Stallings Stallworthy Stanbridge Standifer
    Standish Stanfield Stanhope Staniforth Stannard Stansfield Stanton Stapleton Starkey Starr Statham Staunton
    Steadman Stebbings Stedman Steele Stephens Stephenson Steptoe Stevens Stevenson Steyn Stimpson Stinson
    Stockdale Stoddard Stoddart Stonehouse Stopford Stott Stoughton Strachan Strang Strasser Stratton Strickland
    Stubbings Stubbs Sturgess Sturridge Subramanian Sugden Sullivan Summerfield Summerville Sumner Sundaram
    Surtees Sutcliffe Svensson Swaffield Swainson Swales Swaminathan Swann Swanson Swanwick Sweeney Swinburne
    Swindells Swire Sykes Symes Symonds Symons Synge Szymanski Tagoe Tait Takahashi Talbot Tallentire Tallis
    Talwar Tanaka Tandon Tarrant Tasker Tate Tattersall Taverner Teasdale Tebbit Templeton Tennant Tennyson
    Terrell Terrill Thacker Thackeray Thakkar Thakur Thapar Thelwell Thewlis Thibodeau Thibodeaux Thiongo
    Thistlethwaite Thomason Thompson Thomson Thorburn Thorneycroft Thornhill Thornley Thorogood Thorpe Threlfall
    Thurgood Thurlow Thurston Thwaite Thwaites Tibbs Tierney Tillery Tilley Tillman Tillotson Timmons Timson
    Tindall Tinsley Tinubu Titchmarsh Titmuss Tiwari Tobin Todhunter Tolliver Tomkins Tomkinson Tomlinson Tompkins
    Tonks Toogood Toomey Topham Townley Townsend Townshend Toynbee Tran Travers Treacy Treadwell Trelawney
    Tremblay Tremlett Trenchard Trethewey Trevelyan Trevithick Tripathi Trivedi Trollope Troughton Truong Truscott
    Tuckwell Tuffnell Tulloch Tunnicliffe Turnbull Turpin Turton Tuttle Twigg Twomey Tyndall Tyrrell Udeh Ullman
    Underhill Underwood Unsworth Upadhyay Upchurch Upton Urquhart Ustinov Uttley Vaidya Vaidyanathan Valdez Vance
    Vanderbilt Vandiver Vargas Varghese Varley Varma Vasquez Vazquez Vega Velasquez Venables Venkataraman
    Venkatesan Venn Venter Verma Verney Vickers Vickery Viljoen Villarreal Viner Vinson Virk Vohra Vorster Vuong
    Vyas Waddell Waddington Wadhwa Wadsworth Waghmare Wagstaff Wainwright Wakeling Wakeman Walcott Waldron Walford
    Wallace Waller Walliams Walmsley Walpole Walsh Walters Walton Wang Wannamaker Warburton Wardle Waring Warnock
    Warsi Washburn Watanabe Waterhouse Waterman Waterworth Watkin Watkins Watkinson Watson Watters Waugh
    Weatherall Weatherby Weatherill Webb Webber Webster Wedgwood Weinberg Weinstein Welby Welford Wentworth
    Westbrook Westcott Westgate Westlake Westmacott Westmore Westwood Wetherall Wharton Wheatcroft Wheatley
    Wheeldon Whelan Whitaker Whitbread Whitcombe Whitehead Whitehouse Whitehurst Whitelaw Whiteley Whiteside
    Whitfield Whitley Whitlock Whitman Whitmore Whitney Whittaker Whittall Whittingham Whittington Whitty
    Whitworth Whyte Wickham Widdowson Wigglesworth Wightman Wilberforce Wilcox Wilde Wilding Wilkerson Wilkes
    Wilkie Wilkins Wilkinson Willett Williams Williamson Willis Willoughby Wilmot Wilmott Wilshaw Wilton Windass
    Winfield Wingate Wingfield Winkworth Winslow Winstanley Winterbottom Winterton Winthrop Wiseman Wisniewski
    Witherspoon Withington Wiwa Wodehouse Wojcik Wolfenden Wolstenholme Wolverton Womersley Woodall Woodard
    Woodburn Woodfield Woodford Woodgate Woodhead Woodhouse Woodley Woodruff Woodward Wooldridge Woolf Woolfe
    Woolley Wooster Wootton Wordsworth Worrall Worsley Worthington Wragg Wrigglesworth Wrigley Wroe Wycherley
    Wyndham Wynne Yadav Yamamoto Yancey Yarborough Yarwood Yates Yeats Yeboah Yeung Yorke Youens Youngman Yousaf
    Zaidi Zaman Zhang Zhao Zheng Zhou Zielinski Zimmerman Zwane
  `),
  nl: wordSet(`
    Aalbers Abbink Achterberg Aerts Alberts Amrani Baert Barendregt Bastiaans Beekman Beentjes Benali Bergsma Berkhout
    Beukers Bhagwandin Blankestijn Blom Boelens Boersma Boogaard Bootsma Bosma Bosman Bouzidi Braam Brinkman
    Broekhuizen Brouwer Brouwers Bruins Bruinsma Buijs Buitenhuis Ceulemans Claerhout Claes Claeys Coppens Cornelissen
    Cuypers Daemen Deckers Declerck Declercq Decoster Dekker Dekkers Demir Desmet Devos Dewilde Diepeveen Dijkgraaf
    Dijkhuizen Dijkman Dijkstra Doornbos Douma Driessen Duijn Eerdmans Eggink Elbers Elzinga Engelen Everaert Evers
    Faber Feenstra Fokkema Gerrits Gerritsen Geurts Gielen Goedhart Goossens Groenendijk Groeneveld Groenewegen
    Hagenaars Hamelink Haverkamp Heijnen Hendrickx Hendriks Hendriksen Hermans Hermsen Heuvelink Hiemstra Hoeksema
    Hoekstra Hofman Hofstra Hogendoorn Hoogendoorn Houtman Huisman Huizing Huizinga Hulshof Hummelen Idrissi IJzerman
    Jacobs Jacobse Jansen Jansma Janssen Janssens Jongsma Jonker Jonkers Kamphuis Kersten Klaassen Klijn Koenen Koopman
    Koopmans Koster Kosters Kramer Kruijf Kuijper Kuijpers Kuiper Kuipers Kuypers Lambrechts Lammers Leenders Lemmens
    Lievens Loonen Lubbers Luijten Maes Martens Mathijssen Meeuwis Meijer Meijerink Meijers Mertens Michiels Moerman
    Molenaar Mulder Mulders Nguyen Nijboer Nijhuis Nijland Nijmeijer Noordhof Oosterhof Oosterhuis Oosterveld Ottens
    Ouali Oudshoorn Overbeek Özdemir Paauwe Peeters Peters Pieters Poels Postma Postmus Prinsen Pronk Rademaker
    Rademakers Ramdin Ramlal Reijnders Reinders Rietman Rietveld Ritsma Roelofs Roelofsen Ruijter Rutgers Rutten
    Sanders Scheepers Schippers Scholten Scholtens Schouten Schuurman Segers Sewdajal Sikkema Singh Slagter Sluis
    Smeets Smets Smit Smits Snijders Spijkerman Stevens Stoffels Straatman Tahiri Terlouw Teunissen Theunissen Thijssen
    Timmermans Tissink Tuinstra Vandamme Vandenberghe Vandenbroeck Vandeputte Vandevelde Veenstra Veldhuis Veldkamp
    Veldman Verbeek Verbruggen Verburg Verhaegen Verhaeghe Verheijen Verhoef Verhoeven Verhulst Vermeer Vermeulen
    Versteeg Verstraete Verstraeten Vink Vissers Vlaminck Voorn Wagenaar Warmerdam Weijers Wensink Westra Wiersinga
    Wiersma Wijnands Willems Willemsen Wolters Wouters Wuyts Yılmaz Zandstra Zijlstra Zuiderveld Zwiers
  `),
  fr: wordSet(`
    Abadie Abalain Abdallah Abgrall Ademi Aebischer Agostini Albertini Alibert Allain Allaire Alves Amiot Amrani
    Andrieu Antunes Archambault Arnould Arrieta Arsenault Astier Aubert Aubin Aubry Auger Augier Autran Auvray Babin
    Bachelet Baeten Bagnoud Baillet Bailly Bajrami Baldé Barbet Barbosa Bardet Bardin Barras Barrault Bastin Baudin
    Baudry Bauer Baumann Baur Bayle Bazin Beauchamp Beaudoin Beaudry Beaulieu Becker Bédard Bégué Belaïd Bélanger
    Belkacem Bellanger Benaïssa Benali Benamar Bénard Benard Benhaddou Benhamou Benkirane Bennani Benslimane Béranger
    Berclaz Bergeron Berisha Bernier Berrada Berre Berthelot Berthet Berthier Bertho Berthoud Bertin Besnard Besse
    Besson Béziat Bidart Bihan Bilodeau Bineau Blanchard Blanchet Blin Blot Bobin Bodin Boisvert Boivin Bolduc Bongard
    Bonnard Bonneau Bonnefoy Bonneval Bonnin Bonvin Borel Borgeaud Bossard Bouaziz Bouchard Bouchareb Bouchet Bouchot
    Boudet Boudiaf Boudou Boudreau Bougeard Bouhafs Boukhari Boulay Bourdin Bourgoin Bourhis Bourrel Bousquet Boutet
    Boutin Bouvet Bouvier Bouzid Bouzidi Bovet Boyer Bozec Brassard Bréchet Bresson Briand Briec Brière Bris Brissaud
    Brochard Brossard Brousseau Bruchez Bruneau Brunel Brunet Bytyqi Cabanel Calvet Calvez Camara Cambon Capelle
    Caradec Cardoso Cariou Carlier Carpentier Carrère Carvalho Cassagne Castet Cazalis Cazenave Cesari Chabert Chabot
    Chaïbi Chaillou Chambon Chaoui Chappuis Chapuis Charbonneau Charrier Charron Chartier Chartrand Chauveau Chauvel
    Chauvet Cherif Cherkaoui Chéron Chesnel Chevalley Chevallier Choquet Chouinard Cissé Cissokho Claes Clavel Clech
    Clergue Clivaz Cloarec Cloutier Coatanéa Cochet Coignard Colet Collard Collet Corbel Cordier Corminboeuf Corre
    Corriveau Corvec Cosson Costa Coste Côté Couderc Coulibaly Coulon Couturier Coz Cretegny Crettenand Crouzet
    Cuendet Cuvelier Dafflon Daguerre Dallaire Dallemagne Dantec Darbellay Darras Debray Debruyne Declercq Decroix
    Defrance Delacroix Delage Delahaye Delamare Delannoy Delaporte Delarue Delattre Delaunay Delbecq Delcourt Deleuze
    Délèze Delhaye Delmas Delorme Delpech Delvaux Dembélé Demers Demierre Denoyelle Deprez Derrien Desbois Descamps
    Deschamps Deschênes Desjardins Desmet Desmoulins Desplanches Desrosiers Dessy Dethier Devaux Devillers Dewulf
    Dhaussy Diabaté Diaby Diakité Diallo Diarra Diawara Dieng Diop Diouf Djebbar Doaré Dorsaz Doucouré Douillard Dréau
    Drolet Drouet Drouin Droz Dubé Dubois Dubos Dubosc Dubreuil Dubuis Ducasse Duchemin Duchêne Duclos Ducommun
    Ducrocq Dufaux Dufour Dufresne Duguay Dugué Duhalde Duhamel Dumas Dumont Dumortier Dumoulin Dupasquier Dupin
    Duplessis Dupond Dupont Duprat Dupré Duprez Dupuis Dupuy Durand Durieux Dussart Dutertre Dutheil Dutilleul Duval
    Duvernay Ehret Ehrhart Elissalde Emery Escoffier Espinasse Essomba Estève Etchebarne Etcheverry Evrard Fabre Fassi
    Faucher Faure Fauvel Favre Fayard Fayolle Fellay Fernandes Ferrand Ferreira Ferrier Filippi Fischer Flament
    Fleuriot Fleury Floc'h Floch Fofana Forget Formaz Fortin Foucher Fouquet Fourcade Fournel Fournier Fraisse
    Fréchette Frémont Fritsch Gac Gagnaire Gagné Gagnon Gall Galland Gallet Garcia Garel Garnier Garreau Gashi Gasnier
    Gaubert Gauchet Gaudet Gaudin Gaultier Gautheron Gavard Gendron Germanier Gervais Ghazi Giacobbi Gicquel Giguère
    Gillet Gilson Ginestet Gingras Giovannoni Girard Girardin Giraud Giraudeau Giraudet Girault Gobert Godard Godefroy
    Godin Goetz Goff Gomes Gonçalves Goncalves Goossens Gosselin Goubert Gouic Gouin Goulet Gourvennec Goyeneche
    Grandjean Granger Gremaud Grimaud Grondin Grosjean Grunenwald Guéguen Guen Guénard Guérard Guérin Guerin Guessous
    Guèye Gueye Guibert Guichard Guignard Guilbaud Guilbert Guillemin Guillemot Guillet Guillon Guillot Guillou
    Guitton Guivarc'h Guyard Guyon Guyot Haas Haddad Haddou Halimi Hamdi Hamel Hamelin Hamidou Hamon Hanquet Hanssen
    Harispe Hasani Hascoët Haudebourg Hebert Hébert Heitz Henaff Hénaff Henchoz Hennequin Henrard Hérault Herbin
    Hernandez Herrmann Hertzog Heurtaux Hirtz Hoarau Hoffmann Hofmann Hotton Houdin Hoxha Hoyoux Huet Huguet Humbert
    Husson Idrissi Ilic Ilunga Imbert Iriart Irigoyen Jaccard Jacobs Jacquelin Jacquemart Jacquemin Jacquet Jacquot
    Jadot Jamet Janin Janssens Jaouen Jaquier Jarry Jaton Jaubert Jaziri Jeanneret Jézéquel Jolivet Joly Josse Jouan
    Jouanneau Jouannet Joubert Jourdain Jourdan Jouve Jovanovic Jullien Junod Kabongo Kaboré Kanté Kastrati Keita
    Keïta Keller Kerbrat Kerdraon Kergoat Kerleau Kermarrec Kern Kerouanton Kerrien Kervella Kessler Khelifi Kieffer
    Klein Koenig Kolly Konaté Koné Kouadio Kouassi Kouyaté Krasniqi Krieger Kuhn Kuntz Labat Labbé Laborde Labrecque
    Lacasse Lacaze Lachance Lacombe Lacoste Lacour Lacroix Lafargue Laffont Lafon Lafont Lagadec Lagarde Lagrange
    Lahaye Lahlou Lalanne Lallemand Lalonde Lamarque Lambin Lamy Landais Langevin Langlade Langlois Lapeyre Laplante
    Lapointe Laporte Larcher Lardinois Larivière Laroche Larouche Larralde Larrieu Latulippe Lavergne Lavigne Lavoie
    Leandri Lebas Lebeau Leblanc Leblond Lebon Lebreton Lebrun Lechat Leclère Lecocq Lecomte Leconte Lecoq Lecuyer
    Leduc Lefebvre Lefevre Lefèvre Lefin Lefort Lefranc Legay Legendre Legoff Legrand Legros Leguen Lejeune Lelièvre
    Lelong Lemaire Lemaître Lemarchand Lemay Lemercier Lemoine Lemonnier Lenoir Lenormand Lepage Lepetit Leprince
    Lerat Leray Leroux Lesage Lessard Lesueur Letellier Levasseur Lévêque Lévesque Lévy Levy Lhermitte Lheureux Lhoest
    Lhuillier Lirzin Lissalde Loiseau Loisel Lopes Lopez Lorieux Lozach Luberriaga Luciani Luisier Mabillard Madec
    Maes Magnier Magnin Maillard Malet Mallet Mallinger Mangin Mansouri Marchais Marchal Marec Mariéthoz Markovic
    Marquet Marsault Martinet Massart Massé Masson Massot Mattei Matthey Mauger Maupin Maurin Mauron Maury Mazet
    Mbappé Mbaye Mbokolo Mebarki Meier Meignan Ménard Menard Mendy Menoud Mercadier Mercier Mertens Mesnard Métayer
    Métrailler Meunier Meur Meyer Meyrieux Meziane Michaud Michelet Mignot Milosevic Miquel Moal Moigne Monier Monnard
    Monnet Monney Monnier Morand Morard Moreau Moreira Morel Moreno Morin Morineau Morissette Morvan Mottet Mouel
    Moussaoui Mukendi Muller Mvondo Naciri Nadeau Naudin Navarro Ndiaye Nédélec Néel Ngoma Nguyen Niang Nicod Nicolet
    Nicollier Nikolic Nkosi Nogues Noguès Ny Oberlé Oberson Ogier Oliveira Ollivier Orsini Osmani Ospital Ouali Oudin
    Ouédraogo Ouedraogo Ouellet Ouellette Ouimet Overney Panissié Paoli Papin Paquette Paquin Pasquet Pasquier Patry
    Pavlovic Payet Pécheux Peeters Pelissier Pélissier Pellegrin Pellerin Pelletier Peltier Pennaneac'h Pennec Pépin
    Pereira Perez Péron Peron Perraud Perrault Perreau Perrenoud Perret Perrichon Perrier Perrin Perrinjaquet Perritaz
    Perrot Petiot Petitjean Petrovic Peyrat Peyre Philippon Piccand Pichon Picot Pidoux Piednoir Pietri Piguet Pillet
    Pineau Pinel Pinto Pirard Pirotte Pittet Planchon Plessis Plouzennec Poncet Pons Popovic Postic Pottier Pouget
    Poulin Pouliot Poupard Pradel Praz Prevost Prigent Progin Proulx Provost Pruvost Puech Quéau Quellec Quémener
    Quéméneur Quénet Quéré Rabier Rakoto Ramadani Rambaud Randrianarisoa Rannou Raoult Ravussin Raynaud Razafindrakoto
    Reboul Redon Regnault Régnier Regnier Remacle Rémond Renault Revel Rexhepi Reymond Reynard Reynaud Ribeiro Ribot
    Richaud Rigal Rigaud Riou Rioux Ritter Robadey Roberge Robitaille Rochard Rochat Rodrigues Roduit Rosselet Rossi
    Rostand Rouault Rougier Rouiller Rouquette Rousseau Roussel Rousset Roussillon Rouvière Roux Rouxel Royer Royère
    Ruffieux Ruiz Sabatier Sabourin Sacko Saïdi Saidi Salamin Salaün Salaun Sallaberry Sanchez Sané Sangaré Sansonetti
    Santini Santos Saout Sarr Sarrazin Sauer Saulnier Saunier Savard Savary Savioz Schaeffer Schiltz Schmidt Schmitt
    Schmittlin Schneider Schuster Schwartz Schyns Scouarnec Seguin Séguin Selimi Sévellec Shala Sidibé Sierro Silva
    Simard Simoneau Simonet Simonin Sirois Sissoko Slimani Sorel Soucy Soulié Soumaré St-Onge St-Pierre Stassen
    Stojanovic Stoll Strub Sulejmani Susini Sutter Sylla Tahiri Talarmin Tallec Tardy Tavernier Tazi Técher Techer
    Teissier Teixeira Tessier Texier Thaqi Thépaut Thévenet Thévenot Thiam Thibeault Thibodeau Thiébaut Thiery Thiry
    Thomasson Thonon Tinguely Tissot Torres Touati Touchard Toullec Touré Tournier Toussaint Toutain Trabelsi Tran
    Traoré Tremblay Trouillet Trouvé Trudeau Trudel Tschanz Tshibangu Turcotte Turpin Tymen Urruty Vachon Vaillancourt
    Vaissière Valat Valette Vallet Vandamme Vandenberghe Vandenbroucke Vanderlinden Vandevelde Vannier Vansnick Varin
    Vasseur Vautier Veilleux Verdier Verhaegen Verlinden Vernet Verreault Verron Vial Viard Viaud Vidal Vigier Vignal
    Villard Vinet Vogt Vonlanthen Vouilloz Vuagniaux Vuille Vuilleumier Wathelet Wattel Wauters Weiss Wendling Willems
    Wolff Wouters Wuilbaut Wurtz Yahiaoui Zerrouki Ziani Zidane Ziegler Zimmer Zimmerlin Zimmermann Zufferey
  `),
  it: wordSet(`
    Abbadessa Abbate Abbrescia Accardi Accardo Accurso Acquadro Acquistapace Adami Adamo Addari Addis Adragna
    Agnoletto Agostinelli Agostini Aiello Alaimo Alberti Alessi Alfano Alfieri Alivernini Altieri Amadori Ambrosini
    Ambrosino Ambrosio Amendola Amerio Ammoscato Amoruso Amrani Andreoli Andrisani Angeletti Angelini Angeloni
    Angelucci Anselmi Antenucci Antezza Antonacci Antonelli Antonini Antonucci Anzalone Apicella Aramini Argenio
    Argiolas Artioli Asaro Ascione Astolfi Atzeni Atzori Avallone Azara Babini Baggio Balboni Baldan Baldi Baldini
    Balducci Balistreri Ballarin Bandini Baraldi Barbagallo Barbarulo Barberis Barbieri Barbiero Barillà Barison
    Barreca Barresi Barsotti Bartoli Bartolini Bartolomei Bartolucci Bassani Battistini Bazzana Bazzanella Bedin
    Bedini Bellagamba Bellavia Bellini Bellomo Bellotti Bellucci Belmonte Belotti Beltrame Belvisi Benali Benatti
    Benedetti Benetti Bennardo Bentivoglio Berardi Beretta Bergamini Bernabei Bernardi Bernardini Bernasconi
    Bertaccini Bertani Bertelli Bertini Berto Bertolin Bertolini Bertolussi Beso Betti Bevilacqua Biagetti Biagi
    Biagini Bianc Biancheri Bianchini Biasci Biccari Bignasca Bini Bionaz Biondi Bisconti Bisio Bisson Blasi Boaretto
    Bocchi Boccia Bodini Boffa Bonaccorsi Bonaldo Bonanni Bonanno Bonato Bonazzi Bondar Bonelli Bonetti Bonfiglio
    Bongiovanni Bonifazi Bonini Bonomi Bonomo Borelli Borrelli Borsato Bortolazzi Bortolin Bortoluzzi Bortot Boscaino
    Boscarato Boscolo Bosi Bouazzaoui Bouzidi Bovolenta Boyko Braia Brambilla Bresciani Bressan Briano Brignone Brizzi
    Brogi Brugnaro Brumat Brunetti Bruni Bruzzone Bucci Bulgarelli Buonomo Burgio Busato Buscemi Butera Cabras Caccamo
    Caccavale Caccavo Cacciapuoti Cadoni Caiazza Caiazzo Calafiore Calandro Caldelari Califano Callegari Callegaro
    Calligaris Camilli Cammisa Campanini Campisi Campoli Cancellieri Canepa Cangiano Cannata Cannavacciuolo Cannizzaro
    Canova Cantagallo Canu Capannolo Capasso Capecchi Capizzi Capocotta Capogna Caporaso Cappai Cappiello Capriotti
    Capuano Caputo Caracciolo Caradonna Carboni Cardella Careddu Carella Carletti Carli Carlini Carlucci Carminati
    Carnovale Carollo Carosi Carraro Carriero Carrozzo Carrus Caruso Carvelli Casadei Casadio Casagrande Casano
    Casavecchia Cascone Casiraghi Casolaro Casoni Cassano Castaldo Castellani Castelli Castiglioni Castronovo Casu
    Catellani Caterino Cattaneo Cattani Cavaleri Cavallaro Cavalli Cavallini Cavriani Cazzaniga Ceccarelli Ceccarini
    Ceccato Cecchetti Cecchi Cecchin Cecchini Cecere Celano Celentano Cellini Centofanti Ceolin Cerrani Cerrato
    Cerullo Cerutti Cesaretti Cester Cherchi Cherubini Chessa Chessari Chiacchio Chianese Chiarenza Chiavacci Chiesura
    Chimenti Chirico Ciaccio Ciacio Ciampa Ciavarella Cicatiello Ciccarelli Ciccone Cifarelli Cilli Cimmino Cinelli
    Cingolani Cini Ciobanu Cioffi Cioni Ciotti Cipollaro Cipolletta Cipriani Citro Ciuffreda Ciulla Cojocaru Colangelo
    Colantuono Colella Coletta Coletto Colnaghi Colucci Comito Concas Congiu Contu Coppola Corbetta Cordioli Corradi
    Corradini Corrao Correale Corsini Cortinovis Cosentino Coslovich Costantin Costantini Coviello Cozzani Cozzolino
    Crepaldi Crevatin Crimi Crippa Criscenti Criscione Crispino Cristofaro Crivelli Crosara Cruciani Cruciata Crupi
    Cucchiara Cucciniello Cuomo Curci Curcio Curreli Cusimano Cusumano Cutrone Cuzzocrea D'Agostino D'Aleo
    D'Alessandro D'Alessio D'Amato D'Ambrosio D'Amico D'Amore D'Andrea D'Angeli D'Angelo D'Anna D'Argenio D'Avino
    D'Elia D'Errico D'Incà D'Ippolito D'Onofrio D'Orazio D'Urso Daidone Dallavalle Dalmasso Dalmazzo Damiani Damico
    Davoli Debiasi Defranceschi Degano Degasperi Degrassi Deiana Dell'Amico Delogu Demontis Demurtas Deriu Dervishi
    Desogus Diaconu Diallo Dionisi Diop Distefano Dodaro Dominici Donati Donda Doria Doronzo Ducci Dumitrescu Dutto
    Eccher Egger Ermini Errera Errichiello Errico Esposito Evola Eze Fabbri Fabris Fabrizi Falchi Falcone Falzone
    Fanara Fancello Fantozzi Faraci Farella Farin Farris Fasano Fasoli Favaro Favero Favretto Fazio Federici Feleppa
    Feliziani Fellin Feltrin Ferilli Ferlito Ferluga Ferracuti Ferraiuolo Ferrante Ferranti Ferrari Ferrarini Ferrario
    Ferraris Ferraro Ferrarotti Ferrazzi Ferreri Ferrero Ferretti Ferri Ferrigno Ferrini Ferro Festuccia Fichera
    Fierro Filice Filippi Filippini Filippone Filipponi Finocchiaro Finotti Fioravanti Fiorentini Fiorillo Fiorin
    Fischetti Flacco Florio Fontana Forgione Forlani Fornara Fortugno Fossen Foti Franceschetti Franceschi
    Franceschini Francesconi Franchi Franchini Franzè Franzoni Frasson Fregonese Frezza Frigerio Fucci Fumagalli
    Furlan Furlanetto Furnari Furno Gabrielli Gaddini Gagliano Gagliardi Galasso Galati Galfetti Gallinaro Galluzzo
    Gamberini Gambino Gamper Gandolfo Gangemi Garau Gargiulo Garifo Garofalo Gaspari Gasparini Gasparotto Gasser
    Gastaldello Gaudiano Gelmi Genchi Genna Geraci Gervasi Ghia Ghielmetti Ghilardi Giacalone Giacomelli Giacomin
    Giambrone Giampaoli Gianinazzi Giannelli Giannetti Giannini Giannone Giannotti Gianotti Giansante Gigli Gigliotti
    Gioacchini Giorgetti Giorgi Giovannelli Giovannini Girardi Giraudo Giuffrè Giuffrida Giugliano Giuliani Giustra
    Gjoka Gobbi Golinelli Granà Granata Granzotto Graziani Gregori Grieco Grimaldi Gruber Gruppuso Gualtieri Guarneri
    Guarnieri Guastella Guastone Guerrini Guggiari Guglielmi Guidetti Guidi Guidotti Gulino Gullì Gurrieri Gusmeroli
    Guttadauro Haddad Hofer Hossain Hoxha Huang Iacolare Iacono Iacoponi Iacovino Iacovone Iandolo Iannaccone Iannello
    Ianni Iannone Iannucci Iannuzzi Iaria Iazzetta Idrissi Ierardi Iezzi Impellizzeri Improta Ingrassia Ingrosso
    Inguaggiato Inzerillo Iodice Ionescu Iorio Iotti Iovino Ippoliti Iuliano Ivanova Izzi Izzo Kaur Kofler Kovalchuk
    Kravchenko Labate Laezza Laganà Lamacchia Lamberti Landi Landolfi Landucci Lanteri Latorre Lattanzi Lauricella
    Lavecchia Lazzari Lazzarini Lazzaro Lazzarotto Leanza Lecca Ledda Lelli Leonardi Leonetti Leoni Lepore Lepori
    Librizzi Licciardello Licitra Ligorio Liguori Liotta Lipari Lippolis Litterio Liuzzi Liverani Lleshi Locatelli
    Locci Loddo Loffredo Loiacono Lombardi Lombardini Lonardi Longhin Lorenzini Lorenzon Loreti Lorusso Lotito Lovato
    Lucarelli Lucarini Lucchesi Luchetti Luchini Luciani Luconi Lugli Lunardi Luongo Lupica Luppi Luppino Lupu Luzi
    Luzzi Lysenko Macaluso Maffei Maggi Maggiani Magliocco Magnini Maiello Mainardi Maio Maione Maisto Malagoli
    Malatesta Malavasi Mancinelli Mancini Mancuso Mangano Mangiameli Manicone Maniscalco Mannino Manno Mantovani
    Manzella Maragno Marangi Marangon Marcelli Marchenko Marchesan Marchesi Marchesini Marchetti Marchini Marcianò
    Marciano Marcon Marconi Marcovecchio Marcucci Marega Marelli Maresca Margiotta Mariani Marinelli Marini Marinucci
    Mariotti Mariucci Marone Marongiu Marotta Marras Marrazzo Marsili Martelli Martellucci Martinelli Martines Martino
    Martorana Martucci Marzano Masala Mascia Masciandaro Mascolo Masia Masiero Massari Massaro Mastrogiacomo
    Mastronardi Mastropietro Masucci Matarazzo Matranga Mattei Matteucci Mattioli Maugeri Mauri Maurizi Mautone
    Mazzamuto Mazzanti Mazzarella Mazzaro Mazzei Mazzeo Mazzi Mazzini Mazzocchi Mazzola Mazzoleno Mazzone Mazzoni
    Mazzotta Mazzotti Medeot Medugno Megna Melandri Melillo Melis Melnyk Memoli Mencarelli Menconi Menegatti Menegazzo
    Menegon Mengoni Menozzi Mercuri Mereu Merli Merola Messana Messineo Micco Miccoli Miceli Micheletti Michelucci
    Michieletto Micillo Migliaccio Mignogna Milella Minelli Mingarelli Minniti Miotto Modolo Moffa Moldovan Molinari
    Molinaro Molteni Mongiovì Montagner Montalbano Montanari Montecchi Montefusco Monteleone Montemurro Montesano
    Monticelli Morabito Morandi Moras Mordenti Morelli Moretti Morgante Moriconi Morini Moroni Morreale Morrone Moser
    Motisi Mottola Mulas Munari Munaro Munteanu Murgia Murolo Murru Murtas Musella Musumeci Nalin Napoletano
    Napolitano Nardella Nardin Nasti Natali Nava Navarra Nazzaro Ndiaye Ndoye Ndreu Negrisolo Nicastro Niccolai
    Nicoletti Nicolini Nicolosi Nicotra Nieddu Nigro Nocentini Nocerino Notari Nucci Nucera Nuzzo Occhipinti Oggiano
    Okafor Okonkwo Oliveri Olivieri Orlandi Orrù Orsatti Orsini Ortenzi Ottaviani Ottaviano Ottonello Paccagnella
    Pacini Padoan Padovan Pagano Pagliai Pagliuca Pagnozzi Palladino Pallotta Palmeri Palmieri Palmisani Palmisano
    Palumbo Panaro Panzeri Paolella Paoletti Paolicelli Paolillo Paolini Paolucci Paonessa Papaleo Papapietro Papini
    Pappalardo Pariggiano Parise Parisi Parodi Parolin Parrino Pascali Pascarella Pascucci Pasin Pasini Pasqualetto
    Pasquali Pasqualotto Pasquini Passarelli Passuello Pastorino Patanè Patruno Paudice Pavan Pavanello Pavani Peaquin
    Pecoraro Pedrazzini Pedroncelli Pedroni Pedrotti Pegoraro Pellecchia Pellegrini Pellitteri Pellizzari Peluso
    Pennestrì Penzo Percuoco Perego Perera Perilli Perin Perini Perotti Perra Perri Perrini Perrotta Perugini Peruzzi
    Peruzzo Pession Petito Petralia Petrelli Petrenko Petrera Petrini Petrova Petrucci Pettenon Pezzella Pianese
    Pianigiani Piazzolla Pibiri Picariello Piccin Piccinini Piccirillo Pichler Pieri Pierini Pierro Piga Pignatelli
    Pillitteri Pinardi Pinto Pintus Piovesan Pipitone Piras Pircher Piredda Pirozzi Pirrello Pirrone Pisani Pischedda
    Pisciotta Piscitelli Piscopo Pisu Pitruzzella Pittalis Pitzalis Pivato Pizzimenti Pizzitola Pizzolato Pizzuti
    Platania Poggio Polesello Poletti Polidori Polimeno Polizzi Pompei Pompili Pompilio Popescu Porcu Pozzobon Pozzoli
    Praticò Prencipe Prifti Privitera Procopio Proietti Prosdocimi Puca Pucci Puccio Puddu Puggioni Pugliese Puglisi
    Puleo Putzolu Quagliarella Raciti Raffa Rago Ragone Rahman Raimondi Rambaldi Ramella Rampazzo Raneri Ranieri
    Raniolo Ranucci Rapisarda Rapuano Rauso Ravaioli Recchia Redaelli Regazzi Reina Renda Renzi Repetto Respini
    Restivo Rezzonico Riccardi Ricciardi Riccobono Ridolfi Riggio Rigon Rigoni Rinaldi Riolo Riparbelli Rippa Rizza
    Rizzi Rizzo Roberti Rocchi Rodigari Rogolino Romagnoli Romaniello Romanini Ronchi Rondinone Rosati Rosin Rosselli
    Rosset Rossetti Rossinelli Rossini Rotolo Rotundo Ruberto Rubino Rucco Rudenko Ruggeri Ruggieri Ruggiero Ruocco
    Ruotolo Rusciano Rusu Sabatini Sabbatini Sabia Sacchet Sacchetti Saitta Saladino Salamone Salatiello Salemme
    Salierno Salis Salvadori Salvatori Salvucci Salzano Sammartano Sammartino Sandrin Sandu Sanfilippo Sanna Sannino
    Santamaria Santangelo Santarelli Santarossa Santarsia Santarsiero Santilli Santinelli Santini Santori Santoro
    Santucci Saporito Sarnataro Sarti Sartor Sartore Sartorelli Sartori Sassano Satta Savarese Savastano Savchenko
    Savini Sbrana Sbriscia Scalia Scalise Scano Scanu Scapin Scarano Scardino Scarpellini Schembri Scherini Schettino
    Schiattarella Schiavon Schiavone Schifano Schillaci Schirru Sciacca Sciaccaluga Scimeca Scimone Sciortino Scocco
    Scognamiglio Scomparin Scopece Scotti Scotto Scremin Scrofani Scuderi Sebastiani Sechi Semeraro Semprini Serafini
    Sestito Sforza Shehu Shevchenko Siciliano Signorini Siino Silenzi Silva Silvestri Silvestrini Simeoli Simeti
    Simionato Simonetti Simoni Singh Sinopoli Siragusa Sironi Sodano Solinas Soppelsa Sorbello Sorrenti Sorrentino
    Spadafora Spadaro Spagnuolo Spanò Spano Spanu Spatafora Spataro Sperandio Spinelli Spizzirri Staffieri Stanzione
    Starace Stefani Stigliano Stocco Sucameli Sucera Surace Suriano Taddei Tagliabue Talarico Tallarico Tamburini
    Tammaro Tanzi Tarantino Tarquini Tartamella Tassinari Tassone Tataranni Tavani Tedde Telesca Terenzi Teresi
    Tessari Tiano Tiberti Tilotta Tiozzo Tirri Tkachenko Todaro Toffoli Tognon Toldo Tomaselli Tomasello Tomasi
    Tomasin Tomasoni Tomassoni Tomei Tommasi Tonello Tonin Tonini Toniolo Torchia Torchio Tormen Torresan Torrisi
    Tosetto Totaro Tralli Traore Travaglini Traverso Trentin Tretola Trevisan Triolo Tripi Troisi Tronchin Tucci
    Tuccillo Tufano Tumbarello Tumino Ungureanu Urso Usai Vailati Valente Valenti Valentini Valeri Valsecchi Vanin
    Varriale Vascotto Vedovato Ventimiglia Venturato Venturelli Venturini Vercesi Vettorello Vezzoli Vianello Vicari
    Vierin Villari Vincenzi Vinci Violante Visani Visentin Visentini Visintin Vitrano Vittori Vizziello Vuillermoz
    Zaccaria Zaccaro Zaffaroni Zagaria Zago Zambon Zamboni Zambuto Zamperoni Zampieri Zanatta Zanchetta Zanella
    Zanelli Zanetta Zanetti Zanini Zanon Zanotti Zanotto Zappacosta Zappalà Zappia Zappulla Zecchin Zedda Zendri
    Zennaro Zhang Zhao Zhou Zilio Zingaretti Zollo Zoppellaro Zordan Zorzetto Zorzi Zotti Zuccarello Zuin Zuliani
    Zullo Zumbo Zunino
  `),
  es: iberianSurnames,
  pt: iberianSurnames,
  ...slavicSurnames,
};

/** The surnames that are sure in texts of a language. English ones are about people from everywhere. */
export const surnamesIn = (language: string): Iterable<string> =>
  language === 'en' ? Object.values(surnames).flatMap((names) => [...names]) : (surnames[language] ?? []);
