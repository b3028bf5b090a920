import { wordSet } from '../word-set';
import { iberianSurnames } from './iberian-surnames';

/**
 * Surnames by language, as they are spelt, that are no ordinary words: they tell a person even where nothing else does.
 * What is both, "Koch", stands in the language's `alsoNames`. In Spanish and Portuguese, where only names have a capital,
 * both kinds are here.
 */
export const surnames: Readonly<Record<string, ReadonlySet<string>>> = {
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
  es: iberianSurnames,
  pt: iberianSurnames,
};
