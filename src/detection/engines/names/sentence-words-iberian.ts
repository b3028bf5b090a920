/*
 * Holds the vocabulary that tells Spanish and Portuguese capitalised words for places, firms,
 * medicines and the like from people's names. Both languages draw on one list and one pattern of
 * word endings, so a change to either reaches both. otherWordTest looks a folded word up in the
 * list first and tries the endings when that fails: "Lisboa" is listed, while "Tratamiento" is
 * told by its ending. What differs between the two objects is the words before such names, the
 * short roles and the shapes of surnames. The constants are read while the module loads and must
 * stay above the objects.
 */
import { wordSet } from '../../word-set';
import type { SentenceWords } from './sentence-words';

/** Makes, banks, shops, insurers and places that are written about from Lisbon to Lima. */
const shared = `
  Mapfre Allianz Axa Generali Zurich Mutua Sanitas Adeslas Asisa Ocaso Liberty Ageas Fidelidade Tranquilidade
  Multicare Médis Movistar Vodafone Orange Yoigo Jazztel Telefónica Claro Tigo Telcel Telmex Entel Wom Personal Vivo
  Tim Oi Meo Nos Nowo Endesa Iberdrola Naturgy Repsol Cepsa Edenor Edesur Metrogas Aysa Enel Cemig Sabesp Copel
  Light Edp Galp Goldenergy Santander Bbva Caixabank Sabadell Bankinter Ing Unicaja Ibercaja Kutxabank Abanca
  Openbank Bizum Paypal Visa Mastercard Bancolombia Davivienda Nequi Daviplata Efecty Banamex Banorte Banregio
  Azteca Galicia Macro Naranja Mercadopago Bancoestado Nubank Itaú Bradesco Caixa Banrisul Sicredi Sicoob Inter
  Picpay Pix Serasa Millennium Novobanco Montepio Multibanco Mercadona Carrefour Aldi Dia Eroski Consum Alcampo Zara
  Inditex Primark Wallapop Cabify Didi Rappi Ifood Oxxo Soriana Walmart Coppel Liverpool Falabella Éxito Jumbo Coto
  Continente Pingo Auchan Worten Fnac Magalu Shopee Olx Correos Seur Mrw Renfe Adif Alsa Iberia Vueling Ryanair
  Latam Avianca Gol Azul Tap Ctt Correios Yamaha Kawasaki Vespa Chevrolet Clio Megane Polo Ibiza León Sandero Duster
  Onix Palio Uno Hilux Civic Strada Nolotil Enantyum Orfidal Trankimazin Lexatin Adiro Aspirina Dipirona Ben-U-Ron
  Apiretal Dalsy Gelocatil Frenadol Augmentine Termalgin Efferalgan Adolonta Ebastel Polaramine Fortecortin Urbason
  Seguril Primperan Motilium Buscapina Buscopan Dogmatil Tylenol Novalgina Dorflex Neosaldina Allegra Puran Aerolin
  Atrovent Pulmicort Barthel Glasgow Norton Braden Pfeiffer Lawton Yesavage Katz Alzheimer Parkinson Lasègue Murphy
  Babinski Romberg Down Asperger Covid Pfizer Moderna Astrazeneca Janssen Pap Doppler Holter Linkedin Tiktok Youtube
  Moodle Classroom Meet Pdf Sap Wifi Playstation Nintendo Fortnite Minecraft Dios Deus Cristo Virgen Virgem Biblia
  Bíblia Navidad Natal Reyes Pascua Páscoa Carnaval Ramadán Halloween Champions Mundial Liga Europa América África
  Asia Ásia Oceanía Atlántico Atlântico Pacífico Mediterráneo Amazonas Amazonia Andes Pirineos España Espanha
  Portugal Francia França Alemania Alemanha Italia Itália Inglaterra Londres París Berlín Roma Bruselas Suiza Suíça
  Luxemburgo Holanda Bélgica Polonia Rumanía Roménia Ucrania Ucrânia Rusia Rússia Marruecos Marrocos Argelia Senegal
  China Japón Japão India Índia Angola Moçambique Guiné Macau Timor Luanda Maputo México Guatemala Honduras
  Nicaragua Panamá Cuba Colombia Venezuela Ecuador Perú Peru Bolivia Paraguay Uruguay Chile Argentina Brasil Miami
  Nueva York Estados Unidos Madrid Barcelona Valencia Sevilla Zaragoza Málaga Murcia Palma Bilbao Alicante Córdoba
  Valladolid Vigo Gijón Vitoria Coruña Granada Elche Oviedo Badalona Cartagena Terrassa Jerez Móstoles Pamplona
  Almería Burgos Albacete Castellón Logroño Badajoz Salamanca Huelva Lleida Tarragona Cádiz Jaén Ourense Girona Lugo
  Cáceres Melilla Ceuta Guadalajara Toledo Pontevedra Palencia Ciudad Zamora Ávila Cuenca Huesca Segovia Soria
  Teruel Donostia Mérida Ferrol Getafe Leganés Alcalá Alcorcón Marbella Torremolinos Benidorm Andalucía Aragón
  Asturias Baleares Canarias Cantabria Castilla Mancha Cataluña Catalunya Extremadura Galiza Navarra Euskadi Rioja
  Tenerife Mallorca Menorca Lanzarote Fuerteventura Duero Ebro Tajo Guadalquivir Lima Quito Guayaquil Caracas Bogotá
  Medellín Cali Barranquilla Bucaramanga Pereira Manizales Ibagué Cúcuta Armenia Neiva Pasto Antioquia Cundinamarca
  Santiago Valparaíso Concepción Temuco Rancagua Talca Iquique Antofagasta Maipú Ñuñoa Providencia Monterrey Puebla
  Tijuana Querétaro Oaxaca Chiapas Jalisco Veracruz Yucatán Cancún Toluca Morelia Hermosillo Culiacán Juchitán
  Rosario Mendoza Tucumán Salta Neuquén Bariloche Montevideo Asunción Habana Palermo Belgrano Caballito Quilmes
  Lanús Morón Tigre Pilar Lisboa Porto Coimbra Braga Aveiro Faro Évora Setúbal Leiria Viseu Guarda Bragança Beja
  Portalegre Santarém Guimarães Sintra Cascais Almada Amadora Oeiras Loures Matosinhos Gaia Maia Famalicão Barcelos
  Funchal Algarve Alentejo Minho Douro Tejo Açores Madeira Fátima Paulo Rio Brasília Salvador Fortaleza Recife
  Manaus Belém Curitiba Goiânia Goiás Cuiabá Campinas Santos Sorocaba Niterói Vitória Maceió Aracaju Teresina
  Florianópolis Joinville Blumenau Londrina Maringá Pelotas Uberlândia Contagem Betim Anápolis Osasco Guarulhos
  Bahia Ceará Pernambuco Paraná Pará Maranhão Piauí Sergipe Alagoas Paraíba Minas Gerais Catarina Amapá Roraima
  Rondônia Acre Tocantins Mato Grosso Sol Luna Tierra Terra Sur Norte Este Oeste Sul Leste Centro
`;

/**
 * An empty negative lookahead fails at every position, so this matches no text, not even an empty
 * one. It lets a field hold a real pattern, which can be tested like any other, where a language
 * has no shape to offer.
 */
const nothing = /(?!)/u;

/**
 * Endings of common nouns, adjectives and medicines in both languages. otherWordTest hands over
 * the folded word, and the endings rely on that: "presion" fits "sion", but "presión" with its
 * accent would fit nothing. The pattern is tied to the end of the word alone, so in a hyphenated
 * word the last part decides, whereas the list is asked for the part before the first hyphen.
 * Plurals need their own place: "mientos?" takes "tratamiento" and "tratamientos", "ciones" takes
 * "operaciones". Without a "g" flag the regex keeps no position between tests, so both languages
 * can share it.
 */
const ordinary =
  /(?:ci?on|ciones|sion|siones|[cs]ao|[cs]oes|mientos?|mentos?|dad|dade|dades|tad|mente|log[ií]a|grafia|scopia|ismo|ncias?|ajes?|agem|aria|torio|ectomia|plastia|terapia|ibles?|ables?|ivel|avel|orial|ional|cial|tural|ental|strial|itis|ite|osis|ose|emia|uria|pril|sartan|prazol|statina|olol|cilina|micina|zepam|zolam|fenaco?|parina|gliptina|floxacin[oa]?|dipino|tidina|cetamol|profeno|formina|triptan|oxetina|lukast|terol|solona|sona|semida|tiazida|azol|caina|codona|fentanil[oa]?|pentina|pirona|barina|xabano?|tropio|razina)$/u;

/**
 * `form` takes more endings than a word needs for `formAtStart` in the case of "nez": "Martínez"
 * and the country "Túnez" both fit `form`, but `formAtStart` asks for "ñez", as in "Núñez".
 * "Fernández" fits both by "ndez", and "Álvarez" by "arez" in one and "lvarez" in the other. In
 * `beforeOthers`, "o" and "u" are listed, but "y" and "con", which often join two people, are not.
 * The short roles stand without their full stop.
 */
export const spanish: SentenceWords = {
  beforeOthers: wordSet(`
    menú tecla botón filtro opción comando ventana archivo pulsar
    en de del a al desde hacia hasta por para sobre entre el la los las lo un una unos unas este esta estos estas ese esa esos
    esas su sus mi mis tu tus nuestro nuestra cada otro otra ningún ninguna algún alguna todo toda todos todas calle avenida plaza
    barrio colonia marca modelo empresa compañía banco hospital clínica colegio instituto escuela bar hotel restaurante tienda
    tipo clase grupo sistema programa aplicación app versión formato idioma síndrome enfermedad test escala signo método ley
    plan proyecto río cerro isla playa san santa santo club equipo revista periódico canal parque puerto pueblo ciudad
    borrasca huracán tormenta premio ies ceip biblioteca estadio sucursal sede delegación agencia planta oficina finca hacienda rancho ejido mina estación parada provincia municipio aldea urbanización línea vía o u usar uso sin como contra
  `),
  form: /(?:ndez|guez|[nñ]ez|irez|arez|erez)$/u,
  formAtStart: /(?:ndez|guez|ñez|mírez|lvarez)$/u,
  shortRoles: wordSet(
    'sr sra srta dr dra lic ing arq prof psic enf cmdte cmte sgto tte cap insp flia fam abog mtro mtra pdta pdte dir tes sec',
  ),
  others: wordSet(shared),
  ordinary,
};

/**
 * No surname shape is offered here: "Fernandes" ends in "s" and would not fit the Spanish endings
 * in "z" either. Words that Portugal and Brazil spell differently stand side by side in
 * `beforeOthers`, such as "projecto" and "projeto" or "equipa" and "equipe", and a new word with
 * two spellings needs both. "ou" is listed, but "e" and "com", which often join two people, are
 * not. Since `others` comes from the shared text, Spanish spellings such as "Alemania" count in a
 * Portuguese text too.
 */
export const portuguese: SentenceWords = {
  beforeOthers: wordSet(`
    em de do da dos das no na nos nas ao aos à às até para por pelo pela sobre entre os as um uma uns umas este esta esse essa
    seu sua seus suas meu minha nosso nossa cada outro outra todo toda todos todas rua avenida praça travessa bairro marca modelo
    empresa companhia banco hospital clínica colégio instituto escola bar hotel restaurante loja tipo classe grupo sistema
    programa aplicação aplicativo app versão formato língua síndrome doença teste escala sinal método lei plano projeto projecto
    rio serra ilha praia são santa santo clube equipa equipe time revista jornal canal parque porto tempestade furacão prémio prêmio biblioteca estádio filial sede delegação agência fazenda sítio quinta herdade estação paragem cidade município aldeia vila
    linha via ou usar uso sem como contra
  `),
  form: nothing,
  formAtStart: nothing,
  shortRoles: wordSet('sr sra srta dr dra eng arq prof psic enf sgt ten cap insp fam adv dir'),
  others: wordSet(shared),
  ordinary,
};
