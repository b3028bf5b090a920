import { wordSet } from '../../word-set';

/** Family names of Spain, Portugal and Latin America. Many are places and ordinary words too. */
export const iberianSurnames = wordSet(`
  Abad Abalos Abarca Abascal Abellán Abrantes Abreu Acevedo Acosta Acuña Adame Afonso Aguado Aguayo Aguiar Águila
  Aguilar Aguilera Aguirre Aires Aizpurua Alarcón Alba Albarracín Alberdi Albuquerque Alcalá Alcalde Alcántara
  Alcântara Alcaraz Alcázar Aldana Alegre Alegría Alemán Alencar Alfaro Alfonso Aliaga Almagro Almeida Almonte Alonso
  Altamirano Altuna Alvarado Alvarenga Álvarez Alvear Alves Alvim Amado Amador Amaral Amaro Amaya Amorim Amorós
  Anabalón Anaya Ancona Andrade Andreu Andújar Angulo Anjos Antón Antunes Antúnez Anzures Aparicio Apodaca Aragão
  Aragón Aragonés Araiza Aranda Arango Aránguiz Arantes Araujo Araújo Aravena Araya Arboleda Arce Arcos Arellano
  Arenas Arévalo Argüelles Argüello Arias Ariza Arjona Armas Armendáriz Armenta Armijo Arnáiz Arnau Arnedo Arocha
  Arrabal Arreola Arriaga Arrieta Arroyo Arruda Arteaga Artigas Arvizu Asensio Assis Assunção Astorga Astudillo Ataíde
  Atienza Ávalos Ávila Avilés Ayala Ayerbe Ayllón Azeredo Azevedo Aznar Azócar Bacelar Badillo Báez Baeza Balaguer
  Ballester Ballesteros Baltazar Baltierra Banda Bandeira Bañuelos Baptista Baquero Barata Barba Barbero Barbosa
  Barceló Barcelos Barea Barrachina Barradas Barragán Barral Barraza Barreira Barreiro Barreiros Barrera Barreto
  Barrientos Barrio Barrios Barros Barroso Bastida Bastidas Bastos Batalla Batista Bautista Bayón Becerra Becerril
  Beitia Bejarano Belchior Belda Bello Belmonte Belo Beltrán Benavente Benavides Benítez Benito Bento Berenguer
  Bermejo Bermúdez Bernabé Bernabéu Bernal Bernardes Bernárdez Berríos Berrocal Bessa Betancourt Betancur Bettencourt
  Bezerra Bicudo Bittencourt Blanco Blasco Blázquez Boavida Bohórquez Boix Bolaños Bonet Bonfim Bonilla Borba Borges
  Borja Borrego Borrero Bosch Botelho Botella Botello Bouza Bozal Braga Bragança Branco Brandão Brás Bravo Briceño
  Briones Briseño Brito Brum Buarque Buendía Bueno Buitrago Burgos Burgueño Bustamante Bustillo Bustos Caamaño
  Caballero Cabello Cabeza Cabezas Cabral Cabrera Cáceres Cadena Caetano Caicedo Calabuig Calado Caldas Caldeira
  Calderón Calero Calheiros Calle Calleja Calvillo Calvo Calzada Camacho Cámara Câmara Camarena Camargo Caminha
  Campillo Campo Campos Canales Canário Cañas Candeias Candia Cândido Cañete Cañizares Cano Cantanhede Cantero Cantú
  Caparrós Carbajal Carbó Carbonell Cárcamo Cárdenas Cardona Cardoso Cardozo Caria Carmo Carneiro Caro Carrasco
  Carrasquilla Carreira Carreño Carrera Carreras Carretero Carrilho Carrillo Carrión Carrizo Carvajal Carvalhal
  Carvalho Carvallo Casado Casal Casanova Casares Casas Cascales Casimiro Castañeda Castanheira Castanho Castaño
  Castañón Castellano Castellanos Castelló Castelo Castilla Castillo Castrejón Castro Cavalcante Cavalcanti Cazorla
  Ceballos Cedeño Cedillo Ceja Centeno Cepeda Cerda Cerdá Cerezo Cerón Cerqueira Cervantes Cervera Céspedes Chacón
  Chagas Chamorro Chaparro Chávarri Chaves Chávez Chica Cifuentes Cisneros Clavijo Climent Cobo Cobos Coca Coelho
  Coello Coimbra Coll Collado Coloma Colomer Company Conceição Concha Conde Conejo Contreras Corchado Cordeiro Córdoba
  Córdova Cornejo Corona Coronado Coronel Corral Corrales Correa Corrêa Corredor Correia Cortázar Cortes Cortés Cortez
  Cortina Cortinas Cossío Costa Cota Coutinho Couto Covarrubias Crespo Cruz Cubero Cubillo Cuellar Cuéllar Cuenca
  Cuervo Cuesta Cueto Cuevas Cunha Custódio Damasceno Damásio Dantas Dávalos Dávila Delgadillo Delgado Dias Díaz Diego
  Díez Dinis Diniz Domenech Doménech Domingo Domingos Domingues Domínguez Donoso Dorado Dornelles Dourado Duarte
  Dueñas Duque Durán Durango Dutra Echavarría Echegaray Echeverri Echeverría Echeverry Elizalde Elizondo Encarnação
  Enríquez Erazo Escalante Escalona Escamilla Escandón Escobar Escobedo Escribano Escudero Espejo Espinar Espino
  Espinosa Espinoza Espitia Esquivel Esteban Esteve Esteves Estévez Estrada Etxebarria Etxeberria Evangelista Fagundes
  Fajardo Falcão Falcón Farfán Faria Farias Farías Feijó Feijoo Feitosa Felgueiras Feliu Félix Fernandes Fernández
  Ferrándiz Ferrando Ferrão Ferrari Ferraro Ferraz Ferreira Ferreiro Ferrer Ferrero Ferreyra Ferro Fierro Figueira
  Figueiredo Figueroa Filipe Fiúza Flores Florez Flórez Fogaça Fonseca Font Fontes Fontoura Forero Fraga Fragoso
  Fraile Franca França Francisco Franco Frazão Freire Freitas Fresneda Frias Frías Fuenmayor Fuente Fuentes Funes
  Furtado Fuster Gadelha Gaitán Galán Galarza Galdames Galeano Galindo Gallardo Gallego Gallegos Gallo Galván Galvão
  Gálvez Galvis Gama Gamboa Gámez Gandía Garay Garcés Garcês Garcia García Garduño Garibay Garmendia Garnica Garrido
  Garriga Garza Garzón Gasca Gascón Gaspar Gaviria Gaytán Gil Giménez Gimeno Giner Giraldo Girão Girón Gisbert Godínez
  Godinho Godoy Goikoetxea Góis Gomes Gómez Gomis Gonçalves Góngora Gonzaga Gonzales González Gordillo Gordo
  Gorostiaga Gouveia Goya Graça Gracia Grajales Granado Granados Grande Granillo Grau Gregório Guajardo Guardado
  Guardia Guardiola Guedes Guerra Guerreiro Guerrero Guevara Guijarro Guillén Guimarães Guirado Gusmão Gutiérrez
  Guzmán Haro Henao Henriques Henríquez Heredia Hermida Hermosilla Hermoso Hernández Hernando Herrada Herráiz Herranz
  Herrera Herrero Herreros Hervás Hevia Hidalgo Higueras Hilário Hinojosa Holanda Holguín Hormazábal Horta Hoyos
  Huanca Huenchumilla Huerta Huertas Hurtado Ibáñez Ibarra Iborra Iglesias Illán Illescas Inácio Infante Iniesta
  Íñiguez Inostroza Insúa Iriarte Iribarne Irigoyen Isaza Iturbe Iturralde Izaguirre Izquierdo Izurieta Jácome Jara
  Jaramillo Jardim Jáuregui Jerez Jesus Jiménez Jordá Jordán Jordão Jorge Jorquera Juan Juárez Juncal Jurado Justino
  Lacerda Lafuente Lage Lages Lagos Laguía Laguna Lamas Lambea Lamego Landa Landero Landeros Landeta Lanza Lapa Lara
  Larios Larraín Larrañaga Larrea Lasa Lascano Laso Lastra Latorre Laverde Leal Leão Lecuona Ledesma Ledezma Leitão
  Leite Leiva Lekue Lema Leme Lemos Lemus León Lerma Lessa Leyva Lima Linares Linhares Lins Lira Lizárraga Llamas
  Llanes Llano Llanos Lledó Llopis Llorens Llorente Lloret Lobato Lobo Londoño Longoria Lopera Lopes López Lorca
  Lorente Lorenzo Losada Loureiro Lourenço Lousada Lozada Lozano Lucas Lucena Lucero Lucio Luengo Lugo Luis Lujan
  Luján Luna Luque Luz Macedo Macêdo Machado Machuca Macías Maciel Madeira Madera Madrazo Madrid Madrigal Madureira
  Maestre Mafra Magalhães Magaña Maia Maldonado Malheiro Malta Malveira Mancera Mangueira Manrique Mansilla Manso
  Mantilla Manzanares Manzano Marçal Marcos Marín Marinho Mariscal Mármol Marques Márquez Marrero Marroquín Marte
  Martel Martí Martín Martínez Martinho Martins Martos Marujo Mascaró Mata Mateo Mateos Mateu Matias Matías Matos
  Mattos Maya Mayo Mayoral Mayorga Medeiros Medel Medina Medrano Meireles Meirelles Mejía Mejías Meléndez Melgar
  Melgarejo Melián Mello Melo Mena Mendes Méndez Mendieta Mendonça Mendoza Menéndez Meneses Menezes Mérida Merino Mesa
  Mesías Mesquita Meza Miguel Mijares Milheiro Millán Mina Mínguez Miralles Miramontes Miranda Miró Modesto Moguel
  Mohedano Moita Molano Molina Molinero Molinos Moll Moncada Mondragón Monge Moniz Monreal Monroy Monsalve Montalvo
  Montaño Monte Monteiro Montenegro Montero Monterroso Montes Montesinos Montiel Montilla Montoro Montoya Mora Moraes
  Morais Moral Morales Morán Morante Morata Moreira Morejón Morel Moreno Morgado Moriano Morillas Morillo Moscoso
  Mosquera Mota Motta Moura Mourão Mourato Moutinho Moya Muela Munguía Muñiz Muñoz Mur Murcia Murillo Muro Naranjo
  Narváez Nascimento Nava Navarrete Navarro Navas Negrão Negrete Negrín Negro Neira Neiva Neto Nevado Neves Nicolau
  Nieto Nieves Niño Nobre Nogueira Noguera Noriega Noronha Novaes Novais Novoa Nunes Núñez Oca Ocampo Ocaña Ochoa
  Oconitrillo Ojeda Olarte Oliva Olivares Olivas Oliveira Oliver Olivera Oliveros Olivos Olmedo Olmo Olmos Olvera
  Oñate Ontiveros Ordóñez Orellana Ornelas Oropeza Orozco Orta Ortega Ortiz Ortuño Osorio Osório Osorno Ospina Ossa
  Otero Outeiro Oviedo Oyarzún Pacheco Padilha Padilla Padrão Padrón Páez Pagán Paiva Paixão Pais Paes Palacio Palacios Palencia
  Palma Palmeira Palomares Palomino Palomo Panadero Paniagua Pantoja Pardo Paredes Pareja Parejo Parente Parra Parrado
  Pascual Passos Pastor Pastrana Patiño Patrício Pavón Payá Paz Peçanha Pedraza Pedrosa Pedroso Pedroza Peinado
  Peixoto Peláez Pellicer Peña Peñalosa Peñaloza Peñalver Penha Penteado Peral Peralta Perdiguero Perdomo Perea Pereda
  Pereira Perera Peres Perestrelo Pereyra Pérez Perona Perpétuo Pessanha Pessoa Picazo Pichardo Picón Piedrahita
  Pimenta Pimentel Pina Pineda Pinedo Piñeiro Piñero Pinheiro Pinho Pinilla Pino Pinto Pinzón Pires Pitta Pizarro
  Plaza Polanco Polo Pomares Ponce Pontes Porras Portela Portillo Porto Portugal Posada Postigo Poveda Pozo Prada
  Prado Pratas Prates Prats Prieto Proença Prudencio Prudente Puente Puentes Puerta Puga Puig Pujol Pulido Quadros
  Quaresma Queirós Queiroz Quental Quesada Quevedo Quijada Quijano Quinta Quintana Quintanilla Quintas Quintela
  Quintero Quintilla Quiroga Quirós Quiroz Quispe Rabelo Rafael Raga Raimundo Ramalho Ramírez Ramos Rangel Raposo Rato
  Rebelo Rebocho Rebolledo Rebollo Recio Redondo Regalado Rego Reina Reis Relaño Relvas Rendón Rentería Requena
  Resende Resendiz Restrepo Retamal Revilla Revuelta Rey Reyes Reynoso Rezende Riaño Ribas Ribeiro Ribera Ribes
  Ricardo Ricart Rico Riera Rincón Riojas Rios Ríos Ripoll Riquelme Rivas Rivera Rivero Riveros Robledo Robles Roca
  Rocha Roda Rodas Rodero Rodrigo Rodrigues Rodríguez Rojas Rojo Roldán Román Romano Romão Romero Romo Ronda Ropero
  Roque Rosa Rosado Rosales Rosario Rosário Rosas Rosell Rosselló Rossi Royo Rozas Ruano Rubiales Rubín Rubio Rueda
  Ruiz Ruíz Ruz Sá Saavedra Sabater Sacristán Sáenz Sáez Saiz Sainz Sáinz Salamanca Salas Salazar Salcedo Salcido Saldaña
  Saldanha Saldívar Sales Salgado Salgueiro Salguero Salinas Salmerón Salvador Salvatierra Salviano Samaniego Sampaio
  Sampedro Samper Sanches Sánchez Sanchis Sanchiz Sandoval Sanhueza Sanjuán Sanmartín Santacruz Santamaría Santana
  Santander Santiago Santibáñez Santillán Santos Sanz Sarabia Saraiva Saravia Sardinha Sarmento Sarmiento Sarrión
  Sastre Saucedo Sayago Segovia Segura Sempere Sepúlveda Sequeira Sequera Serna Serpa Serra Serrano Serrão Serrato
  Severino Sevilla Sierra Sigüenza Siles Silva Silveira Silvestre Simões Simón Siqueira Soares Sobral Sobrinho Soeiro
  Sola Solano Solares Soler Solera Solís Solórzano Soria Soriano Sorolla Sosa Sotelo Soto Sotomayor Sottomayor Sousa
  Souto Souza Suárez Suazo Subirats Taboada Talavera Tamayo Tapia Tavares Taveira Távora Teixeira Tébar Tejada Tejeda
  Tejedor Tejero Teles Telles Téllez Tello Telo Tena Tenorio Teodoro Terán Terrón Tinoco Tirado Toledano Toledo Tolosa
  Tomás Tomé Torralba Torre Torrecilla Torrejón Torrent Torrente Torres Torrico Tortosa Toscano Tostado Tourinho Tovar
  Travassos Traver Trejo Treviño Triana Trigo Trigueros Trillo Trindade Troncoso Trujillo Tudela Turrubiates Ugarte
  Ulloa Umaña Urbano Urbina Ureña Uriarte Uribe Urquijo Urquiza Urrea Urrutia Useche Utrera Uzcátegui Vaca Valadão
  Valadares Valadez Valbuena Valcárcel Valderrama Valdés Valdez Valdivia Valdivieso Vale Valença Valencia Valenciano
  Valente Valentín Valenzuela Valera Valério Valero Valiente Valle Vallejo Vallejos Valles Valls Valverde Varela
  Vargas Varona Vasconcelos Vasques Vásquez Vaz Vázquez Vega Veiga Vela Velarde Velasco Velásquez Velázquez Vélez
  Veloso Venegas Ventura Vera Verdejo Verdú Verdugo Vergara Veríssimo Viana Vianna Vicario Vicente Vico Victoria Vidal
  Vidigal Viegas Vieira Viera Vigo Vila Vilaça Vilar Vilches Vilela Vilhena Villa Villafañe Villafuerte Villagómez
  Villagrán Villagrasa Villalba Villalobos Villalón Villanueva Villar Villareal Villarreal Villarroel Villaseñor
  Villaverde Villegas Villela Villena Viñas Vitorino Vivanco Vives Vizcaíno Xavier Yagüe Yáñez Yepes Yépez Yuste
  Zabala Zabaleta Zagalo Zaldívar Zambrano Zamora Zamorano Zamudio Zapata Zapatero Zaragoza Zarate Zárate Zavala
  Zelaya Zepeda Zorrilla Zubia Zubizarreta Zuluaga Zúñiga Zurita
`);
