import { expect, it } from 'vitest';
import type { PiiLabel, RedactionMode } from '../../shared/pii';
import { cpuTimeOf } from '../../shared/testing/cpu-time';
import { PiiDetector } from '../pipeline/detector';
import { RegexEngine } from './regex-engine';

const engine = new RegexEngine();

async function found(text: string, language?: string, mode: RedactionMode = 'legal') {
  const spans = await engine.detect(text, { language, mode });
  for (const { start, end, text: value } of spans) expect(text.slice(start, end)).toBe(value);
  return spans.map(({ text: value, label }) => [value, label]);
}

it('gives offsets into the text as it stands, whatever signs come before', async () => {
  expect(await found('😀 e\u0301 Kontakt: jan@example.com, tel. 601\u00a0202\u00a0303, PESEL 44051401359')).toEqual([
    ['jan@example.com', 'private_email'],
    ['601\u00a0202\u00a0303', 'private_phone'],
    ['44051401359', 'private_id'],
  ]);
});

it.each<[what: string, text: string, language: string | undefined, value: string, label: PiiLabel]>([
  ['digits of other scripts', 'رقم الجوال ٠٥٠١٢٣٤٥٦٧', 'ar', '٠٥٠١٢٣٤٥٦٧', 'private_phone'],
  ['a value between words without blanks', '電話番号は03-1234-5678です', 'ja', '03-1234-5678', 'private_phone'],
  [
    'a word in other cases and with a missing accent',
    'Urodzona w Lodzi 3 maja 1980',
    'pl',
    '3 maja 1980',
    'private_date',
  ],
  [
    'a number followed by another',
    'IBAN DE89 3704 0044 0532 0130 00 2024',
    'de',
    'DE89 3704 0044 0532 0130 00',
    'account_number',
  ],
  ['a language with a region', 'Ruf an: 0171 2345678', 'de-AT', '0171 2345678', 'private_phone'],
  ['a number in brackets', 'by telephone (0113 496 0182) and', 'en', '0113 496 0182', 'private_phone'],
  ['the reference of a letter', 'Your reference: TN-4471-0926', 'en', 'TN-4471-0926', 'private_id'],
  [
    'an address up to the end of the sentence',
    'lives at 14 Park Row, Leeds LS1 4AB. The shop',
    'en',
    '14 Park Row, Leeds LS1 4AB',
    'private_address',
  ],
  [
    'an address up to a label in capitals',
    'POUR : la requérante, infirmière à domicile, demeurant 6 venelle des Capucins, 29200 Brest\nCONTRE : son époux',
    'fr',
    '6 venelle des Capucins, 29200 Brest',
    'private_address',
  ],
  [
    'an address up to the next sentence, without a dot between them',
    'unbekannt verzogen, die neue Adresse lautet laut Meldeamt: Bosseldorn 4c, 69126 Heidelberg\nMeine Frau weiß mehr',
    'de',
    'Bosseldorn 4c, 69126 Heidelberg',
    'private_address',
  ],
  [
    'a phone number broken over two short lines',
    'You can ring me on 07700\n900562 until five.',
    'en',
    '07700\n900562',
    'private_phone',
  ],
  [
    'an IBAN broken over two lines',
    'auf das Konto DE89\n3704 0044 0532 0130 00',
    'de',
    'DE89\n3704 0044 0532 0130 00',
    'account_number',
  ],
  [
    'a postcode broken over two lines',
    'lives at 14 Park Row, Leeds LS1\n4AB.',
    'en',
    '14 Park Row, Leeds LS1\n4AB',
    'private_address',
  ],
  [
    'a British address without a house number',
    'To the owner\nRose Cottage\nChurch Lane\nStow-on-the-Wold GL54 1AB\n',
    'en',
    'Rose Cottage\nChurch Lane\nStow-on-the-Wold GL54 1AB',
    'private_address',
  ],
  ['a family', 'Просим семью Полуэктовых прийти', 'ru', 'Полуэктовых', 'private_person'],
  ['a telephone number in the old German form', 'unter (0 30) 90 18 20', 'de', '(0 30) 90 18 20', 'private_phone'],
  ['the day on which she was born', 'вона народилася 3 травня 1980 року', 'uk', '3 травня 1980 року', 'private_date'],
  ['a street in capitals', 'HAUPTSTR.12 liegt im Hof', 'de', 'HAUPTSTR.12', 'private_address'],
  ['a Dutch square', 'op de Grote Markt 5, boven', 'nl', 'Grote Markt 5', 'private_address'],
  ['a Polish avenue in another case', 'przy alei Róż 3, parter', 'pl', 'alei Róż 3', 'private_address'],
  ['a street with an article', "c'est au 12 rue de l'Église", 'fr', "12 rue de l'Église", 'private_address'],
  ['a street named after a day', 'scendo in Via 25 Aprile 3', 'it', 'Via 25 Aprile 3', 'private_address'],
  ['a square whose kind comes first', 'Büro: Platz der Republik 1', 'de', 'Platz der Republik 1', 'private_address'],
  ['a square whose kind comes last', 'na Václavské náměstí 12.', 'cs', 'Václavské náměstí 12', 'private_address'],
  ['a Polish market place', 'spotkanie: Rynek Główny 5, parter', 'pl', 'Rynek Główny 5', 'private_address'],
  ['a square named after a day', 'bytem náměstí 28. října 3', 'cs', 'náměstí 28. října 3', 'private_address'],
  ['a house with a Cyrillic letter', 'ул. Ленина, д. 5а, кв. 3', 'ru', 'ул. Ленина, д. 5а, кв. 3', 'private_address'],
  ['a Hebrew street', 'גר ברחוב הרצל 15', 'he', 'ברחוב הרצל 15', 'private_address'],
  [
    'an Austrian street of any kind',
    'Er wohnt Tulpenfeld 4, 4020 Linz.',
    'de',
    'Tulpenfeld 4, 4020 Linz',
    'private_address',
  ],
  ['a Belgian street', 'Rue de la Loi 16, 1000 Bruxelles', 'fr', 'Rue de la Loi 16, 1000 Bruxelles', 'private_address'],
  ['a field for the street', '{"street": "Broadmoor 5", "plan": 3}', 'en', 'Broadmoor 5', 'private_address'],
  ['an e-mail address behind leader dots', 'E-Mail:.....jan@example.com', 'de', 'jan@example.com', 'private_email'],
  ['an e-mail address in italics', 'to _jan@example.com_ now', 'en', '_jan@example.com', 'private_email'],
  [
    'an e-mail address between words without blanks',
    '返事はtaro@example.jpに送る',
    'ja',
    'taro@example.jp',
    'private_email',
  ],
  [
    'a link between words without blanks',
    '詳細はhttps://a.example/xをご覧',
    'ja',
    'https://a.example/x',
    'private_url',
  ],
  ['a Chinese party in a case', '被告王小明要求赔偿', 'zh', '王小明', 'private_person'],
  ['the date of an admission', 'He was admitted on 3 May 2024 at noon', 'en', '3 May 2024', 'private_date'],
  ['an identity card with another letter', 'con DNI 53.201.944-M en Lugo', 'es', '53.201.944-M', 'private_id'],
  ['an insurance policy', 'is Northwold (policy NM-4471-882).', 'en', 'NM-4471-882', 'private_id'],
  ['the end of a stay', 'zatrudniony od 2019 do 9.05.2024 tutaj', 'pl', '9.05.2024', 'private_date'],
  [
    'the date line of a letter',
    'Re: the fence\nKöln, den 12. April 2024\nText',
    'de',
    '12. April 2024',
    'private_date',
  ],
  ['a date above the salutation', 'May 5, 2024\n\nDear neighbours,', 'en', 'May 5, 2024', 'private_date'],
  ['who writes in a chat', '[09:14] obrandt: hi', 'en', 'obrandt', 'private_username'],
  ['who is mentioned', 'please ask @obrandt about it', 'en', 'obrandt', 'private_username'],
  ['who has to do with a ticket', 'Assignee: o.brandt', 'en', 'o.brandt', 'private_username'],
  [
    'a value right behind the sign that ends its label',
    'see linkedin.com/in/obrandt-cpa',
    'en',
    'obrandt-cpa',
    'private_username',
  ],
  ['who is greeted', 'Dear Xylander,', 'en', 'Xylander', 'private_person'],
  ['a name in a file name', 'see CV_Hoffmann.pdf', 'de', 'Hoffmann', 'private_person'],
  ['a reference that begins with a letter', 'Claim No. B12CD345', 'en', 'B12CD345', 'private_id'],
  ['a customer number', 'cliente n.º 2208417', 'es', '2208417', 'private_id'],
  ['a number plate', 'der Wagen H-ST 2280 stand', 'de', 'H-ST 2280', 'private_id'],
  ['a parcel by its check digit', 'lost QB448120935BR', 'en', 'QB448120935BR', 'private_id'],
  ['a cookie', 'Cookie: sid=ab12Cd34Ef56Gh78; lang=en', 'en', 'ab12Cd34Ef56Gh78', 'secret'],
  ['an unknown language', 'spotkanie, 601 202 303, jutro', undefined, '601 202 303', 'private_phone'],
  [
    'a value that wraps a line',
    `${'Wir bitten um Zahlung auf das unten genannte Konto bei der Bank,'} DE89 3704\n0044 0532 0130 00.`,
    'de',
    'DE89 3704\n0044 0532 0130 00',
    'account_number',
  ],
  [
    'a name behind a label, up to the next one',
    'Imię i nazwisko: Ewa Lis-Nowak Wiek: 40',
    'pl',
    'Ewa Lis-Nowak',
    'private_person',
  ],
  ['a name in a script without capitals', '氏名：渡辺 浩二、55歳', 'ja', '渡辺 浩二', 'private_person'],
  ['a health number with a misread digit', 'NHS No: 943 476 5918 DOB: unknown', 'en', '943 476 5918', 'private_id'],
  ['an Austrian insurance number with a misread digit', 'SVNr. 3471 030941', 'de', '3471 030941', 'private_id'],
  ['a name beside a role', 'He met our driver Xaver Quellmann there.', 'en', 'Xaver Quellmann', 'private_person'],
  ['a surname beside a role', 'Według sąsiada Grabowskiego jest dobrze', 'pl', 'Grabowskiego', 'private_person'],
  ['a name behind a role that begins the line', 'Der Kläger Tom Hale, 44', 'de', 'Tom Hale', 'private_person'],
  ['a first name and whatever follows', 'Yesterday Peter Long left.', 'en', 'Peter Long', 'private_person'],
  ['a first name alone', 'Then Hannah left.', 'en', 'Hannah', 'private_person'],
  ['an initial and a surname', 'as told by J. Quellmann today', 'en', 'J. Quellmann', 'private_person'],
  ['a calling for a title', 'Confirmed by nurse Tom Sugden.', 'en', 'Tom Sugden', 'private_person'],
  [
    'a name before a label of two words',
    'Patient: Margaret Holroyd NHS No: -',
    'en',
    'Margaret Holroyd',
    'private_person',
  ],
  ['who signed a letter', 'Kind regards,\n\nHelen Shaw\nManager', 'en', 'Helen Shaw', 'private_person'],
  [
    'a street of any kind behind a label',
    'wohnhaft Am Sande 5, 21335 Lüneburg. Miete',
    'de',
    'Am Sande 5, 21335 Lüneburg',
    'private_address',
  ],
  [
    'an IBAN that a scan misread',
    'Konto DE88 3704 0044 0532 0130 00 2024',
    'de',
    'DE88 3704 0044 0532 0130 00',
    'account_number',
  ],
  ['a misread number that its name tells, on the next line', 'PESEL\n44051401358', 'pl', '44051401358', 'private_id'],
  ['the number of a report', 'PV de gendarmerie n° 00418/2025.', 'fr', '00418/2025', 'private_id'],
  ['a first name with the initial of the surname', 'said Callum R. and left', 'en', 'Callum R', 'private_person'],
  ['a name behind a trade', 'Lo vio el pastor Sixto ayer', 'es', 'Sixto', 'private_person'],
  ['an unusual name in a list of who came', 'Present: the chair, Agneta\nItem 1', 'en', 'Agneta', 'private_person'],
  [
    'a street behind a word that ends like one',
    'se desplaza a la calle Mayor 41',
    'es',
    'calle Mayor 41',
    'private_address',
  ],
  [
    'an e-mail address broken at its hyphen',
    'an m.lis@tischlerei-\nlindemann.example.de.',
    'de',
    'm.lis@tischlerei-\nlindemann.example.de',
    'private_email',
  ],
  ['an e-mail address in a narrow column', 'ewa@kiw.exa\nmple.pl\n€ 95', 'en', 'ewa@kiw.exa\nmple.pl', 'private_email'],
  ['a phone number in a narrow column', '+48 12 345 67\n89\n12', 'en', '+48 12 345 67\n89', 'private_phone'],
  ['a phone number above another number', '+49 711 98765\n70565', 'en', '+49 711 98765', 'private_phone'],
  [
    'a foreign address',
    'at Industriestraße 45, 70565 Stuttgart, by',
    'en',
    'Industriestraße 45, 70565 Stuttgart',
    'private_address',
  ],
  ['a name without its ending', 'Client: Anna O’Neill’s', 'en', 'Anna O’Neill', 'private_person'],
  ['a password on a command line', "mysql -h db -p'Gr4nite!Falls' shop", 'en', 'Gr4nite!Falls', 'private_key'],
  ['a password behind its option', 'mysql -h db -pGr4niteFalls shop', 'en', 'Gr4niteFalls', 'private_key'],
  ['an address at the end of a sentence', 'They came from 123.223.196.27.', 'en', '123.223.196.27', 'private_ip'],
  ['a password as the only option', 'sshpass -p Gr4niteFalls ssh db', 'en', 'Gr4niteFalls', 'private_key'],
  [
    'a password of a database user',
    "CREATE USER app IDENTIFIED BY 'Gr4niteFalls';",
    'en',
    'Gr4niteFalls',
    'private_key',
  ],
  ['a password of several words', 'DB_PASS="c0rrect horse battery"', 'en', 'c0rrect horse battery', 'private_key'],
  [
    'a quoted password behind a word alone',
    "the root password 'correct horse battery staple' works",
    'en',
    'correct horse battery staple',
    'private_key',
  ],
  [
    'a passphrase up to the end of its line',
    'Passphrase: blue kettle lamp\nPort: 22',
    'en',
    'blue kettle lamp',
    'private_key',
  ],
  ['a password in a list of Markdown', '- **Password:** `Gr4nite!Falls`', 'en', 'Gr4nite!Falls', 'private_key'],
  ['a sort code with its account', 'pay to 60-16-13 31926819', 'en', '60-16-13 31926819', 'account_number'],
  ['an address behind the number of a host', 'from db-2:192.168.14.7 on', 'en', '192.168.14.7', 'private_ip'],
  ['the key of an app', 'APP_KEY=base64:uIaMPlunZsuZvEtd4Jl9Cw==', 'en', 'base64:uIaMPlunZsuZvEtd4Jl9Cw==', 'secret'],
  ['a session key', 'SESSION_KEY="uIaMPlunZsuZvEtd4Jl9Cw"', 'en', 'uIaMPlunZsuZvEtd4Jl9Cw', 'secret'],
  [
    'an address in Québec',
    'au 1155, boul. René-Lévesque Ouest, bureau 2210, Montréal (Québec) H3B 4T3.',
    'fr',
    '1155, boul. René-Lévesque Ouest, bureau 2210, Montréal (Québec) H3B 4T3',
    'private_address',
  ],
  ['an Italian flat', 'abita in viale Battisti 27 scala B, con', 'it', 'viale Battisti 27 scala B', 'private_address'],
  ['the day of an accident, not of a law', 'chute du 3 mars, loi du 6 juillet 1989', 'fr', '3 mars', 'private_date'],
  [
    'a Spanish flat',
    'en la calle Mayor 3, 2º B, 28013 Madrid y trabaja.',
    'es',
    'calle Mayor 3, 2º B, 28013 Madrid',
    'private_address',
  ],
  [
    'a house between numbered streets',
    'vive en la Carrera 15 # 82-30, apto 302',
    'es',
    'Carrera 15 # 82-30, apto 302',
    'private_address',
  ],
  [
    'a Brazilian address',
    'na Av. Paulista, 1578, conj. 42, Bela Vista, São Paulo - SP, CEP 01310-200.',
    'pt',
    'Av. Paulista, 1578, conj. 42, Bela Vista, São Paulo - SP, CEP 01310-200',
    'private_address',
  ],
  [
    'a date in words',
    'Aos sete dias do mês de maio de dois mil e vinte e cinco, reuniu',
    'pt',
    'sete dias do mês de maio de dois mil e vinte e cinco',
    'private_date',
  ],
  ['the number of a lawyer', 'a advogada, OAB/BA 51.077, quer', 'pt', '51.077', 'private_id'],
  [
    'a family name that is an ordinary word',
    'Já Tiago Pais, que mora longe dos pais',
    'pt',
    'Tiago Pais',
    'private_person',
  ],
  ['a birthday in the boxes of a form', 'geboren am: 30 11 1958', 'de', '30 11 1958', 'private_date'],
  ['the initials of a double name', 'vu par J-L Montagnier hier', 'fr', 'J-L Montagnier', 'private_person'],
  ['a name half in capitals', 'On a vu Sophie MERCIER hier', 'fr', 'Sophie MERCIER', 'private_person'],
  ['an unknown name by what is said of it', 'Il vit avec Yzelda à Pau', 'fr', 'Yzelda', 'private_person'],
  ['a door code in a sentence', 'il codice del portone è 2580#, grazie', 'it', '2580#', 'secret'],
  ['a family name alone, but no place', 'parla con Bonanno, poi va a Aiello', 'it', 'Bonanno', 'private_person'],
  ['a door code that was changed', 'Door code changed back to 5518, sorry', 'en', '5518', 'secret'],
  ['a password in brackets', 'the password for the file (Redbud-4471) is', 'en', 'Redbud-4471', 'private_key'],
  ['a password that is an ordinary word', 'the password is bluebell.', 'en', 'bluebell', 'secret'],
  [
    'a card, by its check digit alone',
    'we noted 5105 1051 0510 5100 there',
    'en',
    '5105 1051 0510 5100',
    'account_number',
  ],
  ['the end of a card', 'paid by Visa ending 4417, thanks', 'en', '4417', 'account_number'],
  [
    'the recovery key of a disk',
    `BitLocker ${'482017-'.repeat(7)}618307`,
    'en',
    `${'482017-'.repeat(7)}618307`,
    'secret',
  ],
  [
    'the longest of several finds',
    'https://x.example/u?m=jan@example.com',
    'en',
    'https://x.example/u?m=jan@example.com',
    'private_url',
  ],
])('finds %s', async (_what, text, language, value, label) => {
  expect(await found(text, language)).toEqual([[value, label]]);
});

it.each([
  [
    'values below their labels',
    'Name, Vorname\nVogt, Sevgi\nGeburtsdatum\n29.08.1968\nFamilienstand\nverheiratet',
    'de',
    ['Vogt, Sevgi', '29.08.1968'],
  ],
  [
    'an address apart from the person before it',
    'Paziente: Anna Bruni, 54 anni, via Piave 44, Belluno',
    'it',
    ['Anna Bruni', 'via Piave 44, Belluno'],
  ],
  [
    'values below two labels in a row',
    'Familienname, Vorname | SV-Nummer\nTynda Magdalena | 2986 110179\nTelefon | E-Mail\n0699/1204 77 31 | leni@example.at\nBehandelte Person | Datum',
    'de',
    ['Tynda Magdalena', '2986 110179', '0699/1204 77 31', 'leni@example.at'],
  ],
  [
    'who writes in a copied chat',
    'Sebi  08:02\nmoin\n\nkathi m.  08:05\nok\n\nSebi  08:09\ntop',
    'de',
    ['Sebi', 'kathi m.', 'Sebi'],
  ],
  ['the days of a journal', '12.11.  Haut intakt.\n13.11.  Kein Appetit.', 'de', ['12.11.', '13.11.']],
  ['a birthday beside a name', 'Terpstra, Anna      12-01-1939      k.12', 'nl', ['Terpstra, Anna', '12-01-1939']],
  [
    'surnames among German nouns',
    'Zimmer 4: Lindner, Fieber. Akte Hufnagl fehlt, Frau Krüger von der Zentrale und Oberärztin Wimmer fragen bei Friedas Lehrer.',
    'de',
    ['Lindner', 'Krüger', 'Wimmer', 'Friedas'],
  ],
  [
    'who wrote a manual, in lines filled up with blanks',
    'Escrito  por  Miguel\n       Angel  Sepulveda  (asv)  <a@example.es>',
    'es',
    ['Miguel\n       Angel  Sepulveda', 'a@example.es'],
  ],
  ['nobody before a mailing list', 'Krusader Krew <krusader-devel@example.org>', 'de', ['krusader-devel@example.org']],
  ['whose mail address is written out', 'initiated by Osamu Aoki <osamu at example dot org>', 'en', ['Osamu Aoki']],
  [
    'whom a bank statement names in capitals, but no shops',
    'FPO K DUNMORE REF RENT\nSO | SZYMON WRONA VAN\nDEB TESCO LINCOLN\nVIR SEPA DE M LEROUX THIERRY CADEAU INES\nTRANSFER OF TITLE',
    'en',
    ['K DUNMORE', 'SZYMON WRONA', 'LEROUX THIERRY', 'INES'],
  ],
  [
    'names in capitals in the fields of a form',
    'Nom de naissance : ROCHE   Nom : DUCHAMP\nPrénom : Odette',
    'fr',
    ['ROCHE', 'DUCHAMP', 'Odette'],
  ],
  [
    'who a patient was before, and since when',
    'Patiente : DUCHAMP\nMme Odette DUCHAMP née ROCHE, le 19/08/1946 à Givors',
    'fr',
    ['DUCHAMP', 'Odette DUCHAMP', 'ROCHE', '19/08/1946'],
  ],
  [
    'names that German nouns are not written like',
    'Mi: El-Sayed Mahmoud: Fieber. Patient Szabó Ferenc | m | 17.06.1968\nBefund Kovačević fehlt, er ist in Poreč.',
    'de',
    ['El-Sayed Mahmoud', 'Szabó Ferenc', '17.06.1968', 'Kovačević'],
  ],
  [
    'a French address up to the label on the next line',
    "Adresse de l'assurée : 8 allée des Tilleuls - 69100 Villeurbanne\nOrganisme complémentaire : oui",
    'fr',
    ['8 allée des Tilleuls - 69100 Villeurbanne'],
  ],
  [
    'whose illness it is, not after whom it is named',
    'PETIT Marie a un syndrome de Raynaud, la maladie de Nicole est autre.',
    'fr',
    ['PETIT Marie', 'Nicole'],
  ],
  [
    'who comes when',
    '08:20  Obi Emeka (11)   09.04.2014  Impfung\n08:45  Huber Anton sen.   01.01.1939  Befund',
    'de',
    ['Obi Emeka', '09.04.2014', 'Huber Anton', '01.01.1939'],
  ],
  [
    'relatives without what they are to somebody',
    'Sie lebt mit den Kindern Luka und Anđela. Nach dem Tod ihres Bruders Miloš trauert sie.',
    'de',
    ['Luka', 'Anđela', 'Miloš'],
  ],
  ['no Morbus', 'M. Parkinson seit 2010. M. Huber ruft an: 01/478 22 19', 'de', ['M. Huber', '01/478 22 19']],
  ['who signs in one line', 'gez. Oberländer gez. Lohse gez. Unterschrift', 'de', ['Oberländer', 'Lohse']],
  ['lawyers who sign', 'Fdo.: Ldo. Chesús Aineto Fdo.: Ana Ruiz', 'es', ['Chesús Aineto', 'Ana Ruiz']],
  ['who sues whom', 'Land Hessen ./. Kratzer. Mietsache Ehrlich ./. Dr. Ott', 'de', ['Kratzer', 'Ehrlich', 'Ott']],
  [
    'no court by its address',
    'Amtsgericht Heidelberg\nVangerowstraße 15\n69115 Heidelberg',
    'de',
    ['Vangerowstraße 15', '69115 Heidelberg'],
  ],
  ['no German nouns', 'Es wird erfordert von:\nEin Neustart\nDatei Problem. Per Voreinstellung Meldung.', 'de', []],
])('tells %s', async (_what, text, language, values) => {
  expect((await found(text, language)).map(([value]) => value)).toEqual(values);
});

it.each([
  ['pl', 'Anna Lis mówi, że Bednarz ma Opla i dom pod Krakowem. Sąsiadka Ducia płaci.', 'Bednarz Ducia'],
  ['cs', 'Jana Malá ví, že Tynda je v Kolíně u Sýse a volá Tyndovi.', 'Tynda Sýse Tyndovi'],
  ['sk', 'Jana Malá vie, že Tynda je v Nitre u Krajčiho.', 'Tynda Krajčiho'],
  ['ru', 'Анна Белова видела, как Пыхов стоял в Твери у дома Сафиных.', 'Пыхов Сафиных'],
  ['uk', 'Анна Білова бачила, як Цвіркун стояв у Стрию біля хати Панасів.', 'Цвіркун Панасів'],
  ['en', 'Anna Reed says that Wolpert met Skeeling in Kendal, near Tarn Hows, about the Corsa.', 'Wolpert Skeeling'],
  ['es', 'Ana Ruiz cree que Sorne vive en Getafe y que Mapfre paga. Lo vio Txerra con Enalapril.', 'Sorne Txerra'],
  ['pt', 'Ana Reis acha que o Dioclides mora em Betim e que a Vodafone paga.', 'Dioclides'],
  ['pl', 'Program działa, gdy Sokół czeka, a Wulkan nie.', ''], // nobody else is named
  ['pl', 'Anna Lis pisze. Dział wysyła krzesło Fiordo, stół Lagunę, fotel Tajga oraz lampę Tundra.', ''], // too much for one Anna
  ['pl', 'Anna Lis płaci: 12.50, 8.20, 7.10, 6.80 i 3.90. Resztę da Duciowi.', 'Duciowi'],
  ['pl', 'Anna Lis napisała atd(8). Opcja -f czyta /etc/at.deny, a Sokół czeka.', ''], // a manual
])('finds the names that a capital tells inside a sentence (%s)', async (language, text, names) => {
  const values = (await found(text, language)).map(([value]) => value);
  expect(values.slice(1).join(' ')).toBe(names);
});

it.each([
  ['whose belongings are named', 'They took Wolstan’s phone. Wolstan cried.', 'Wolstan Wolstan'],
  ['but no party to a contract', 'Each Contributor agrees. We told Contributor so. Contributor’s family pays.', ''],
  [
    'in small letters, where a text is careless',
    'omg i told becca that simons in class and cant come, ask mr dunstan',
    'becca simons dunstan',
  ],
  [
    'but not in the statement that is filed with it',
    `omg i told becca that simon cant come.${' He left.'.repeat(300)} The host called simone hung.`,
    'becca simon',
  ],
  [
    'whom a message in the same text writes in small letters',
    'Mr Sproat came with Ngozi Fanshawe.\ni told fanshawe that sproat is a liar',
    'Sproat Ngozi Fanshawe',
  ],
  ['who speak in a transcript', 'Marisa: Hello\nBot: Hi\nMarisa: Bye\nBot: Bye', 'Marisa Marisa'],
  ['in a statement of SQL', "INSERT INTO x (id, surname, dob) VALUES (7, 'O''Dowd', NULL);", "O''Dowd"],
])('finds people %s', async (_, text, names) => {
  const { detectedSpans } = await new PiiDetector([engine]).detect(text, { language: 'en' });
  expect(detectedSpans.map((span) => span.text).join(' ')).toBe(names);
});

it('keeps e-mail addresses on lines of their own apart', async () => {
  const lines = ['a@example.pl', 'b.lis@example.pl', 'c@example.de'];
  expect((await found(lines.join('\n'))).map(([value]) => value)).toEqual(lines);
});

it('ends an address with its row of a table, however long the row is', async () => {
  const rows = [
    'Jürgen Maier | 12.03.1961 | 089 123456 | Lindenstraße 4, 80331 München',
    'Petra Schönfeld | 01.11.1974 | 030 998877 | Hauptstraße 12, 10115 Berlin',
    'Mit freundlichen Grüßen',
  ];
  const addresses = (await found(rows.join('\n'), 'de')).filter(([, label]) => label === 'private_address');
  expect(addresses.map(([value]) => value)).toEqual(['Lindenstraße 4, 80331 München', 'Hauptstraße 12, 10115 Berlin']);
});

it('reads what a table says about people from its head', async () => {
  const table = 'first_name;Nachname;dob;plan\nAda;"Braun; geb. Roth";1954-09-07;gold\n\nLamp;Blue;1954-09-07;gold';
  expect(await found(table)).toEqual([
    ['Ada', 'private_person'],
    ['Braun; geb. Roth', 'private_person'],
    ['1954-09-07', 'private_date'],
  ]);
  expect(await found('name,price,stock\nLamp,20,4')).toEqual([]);
});

it.each([
  ['a wrong check digit where no word tells what it is', '44051401358, card 4111 1111 1111 1112', 'en'],
  ['a number inside a longer one', 'x44051401359 440514013591 4405140135-9 44051401359a', 'pl'],
  ['numbers of laws and of sayings', 'Verordnung (EU) Nr. 1215/2012, Maximen, Nr. 1118', 'de'],
  ['an amount', 'budżet: 601 202 303 zł', 'pl'],
  [
    'an illness and values of the blood',
    'Migräne mit Aura, CRP 128, TG 312 mg/dl, CSA 250 ng/ml, CK 1204 U/l, LDH 488',
    'de',
  ],
  ['a phone number of another country without a label', 'Teil 601 202 303', 'de'],
  [
    'places and things with a first name',
    'Victoria Station in West Virginia, Jan 4, Dec or Jan, a file called Release',
    'en',
  ],
  ['colleagues in general', 'Liebe Frau Doktor, sehr geehrter Herr Primarius,', 'de'],
  ['colleagues in general', 'Chère Consœur, cher Confrère,', 'fr'],
  ['a department', 'An: Rechtsabteilung Nord\nVon: Technischer Dienst', 'de'],
  ['constants and a licence', 'GID_MAX SYS_UID_MIN unter der GNU General Public License Version 2', 'de'],
  ['letters that are no initials', 'z. B. Patches, 36 °C. Labor, X.Org, Ctrl-D. Dann', 'de'],
  ['the words of a licence', 'INCLUDING BUT NOT LIMITED TO THE WARRANTIES. Limited warranty.', 'en'],
  ['versions and chapters', 'version 3.14.1.2, section 4.1.2.3, 127.0.0.1, v8.9.12.113', 'en'],
  ['a number that its label tells to be no phone', 'part no. 0191 498 0225', 'en'],
  ['a version that looks like a date, and the time of a log', 'Avahi 0.6.32\nDate: 3 May 2024 10:22', 'en'],
  ['annotations of program text', '@param name is what\n@media print', 'en'],
  ['commands of a text', 'Write @index{word}, and @float puts it apart.', 'en'],
  ['what only looks like a first name', 'Mark the box.', 'en'],
  [
    'abbreviations in a manual',
    'apt(8) liest /etc/apt.conf. Debian 8 und NAT (Netfilter).\n--quiet   Evitar avisos',
    'es',
  ],
  [
    'what things are called in a guide',
    'Installez le noyau Linux par un câble appelé Null-Modem. Le boot de Debian Jessie sur la partition suivante.',
    'fr',
  ],
  ['what else is called so', 'GNU mv(1) guarda los correos en un directorio llamado "Mail".', 'es'],
  [
    'programs, states, commands and ranks in a manual',
    'GNU/Linux: upgrade from Debian Edu Bullseye. Is Gerber running? A Gerber viewer is.\n' +
      '* Portuguese (Portugal)\n* WILL ECHO\n* the last major Berkeley release',
    'en',
  ],
  [
    'headings, commands and windows in a manual',
    'Linux: 2.3.1 Mandrake rules. Load files with the File Manager Overlay Icons. CAUTION: When Pageant asks, type `y`.\n' +
      'Columns user_id and firstname:\nCREATE PUBLICATION names. To create a publication, see psql(1).',
    'en',
  ],
  ['what runs something in a manual', 'rsync(1): the daemon is run by inetd, see /etc/inetd.conf', 'en'],
  [
    'the lines of a menu',
    'Linux, GNU\nAdministration Guides\nUser Guides\nUser Groups\n#password = ""\n#verify = yes',
    'en',
  ],
  ['the user of an example', 'my_hdr From: Mutt User <user@host>', 'en'],
  ['versions at the beginning of lines', '0.9.12 is old\n0.8.1 is older', 'en'],
  [
    'what a manual writes in small letters as well',
    '## Lottie Animation\nRender Lottie in Node.js: `lottie.play()`.\nlottie is fast. `Lottie` and Lottie again.',
    'en',
  ],
  [
    'code pages, time zones and labels in a sentence',
    'GNU/Linux: iconv(1) knows CP 1251.\nTZ=America/New_York date\nIt says “Username:” and “Password:”.',
    'en',
  ],
  ['where programs come from', 'Das Programm kann geladen werden von: Linux Kernel', 'de'],
  [
    'settings',
    'password\t[success=1 default=ignore]\tpam_unix.so\nsecret=projects/my-project/secrets/my-secret/versions/2',
    'en',
  ],
  ['lines filled up with blanks', 'le   nom  de chemin d’un programme\nqui  reçoit  des données', 'fr'],
  ['what looks like a parcel', 'AB123456789CD', 'en'],
  ['samples in manuals', 'https://www.example.com/docs AKIAIOSFODNN7EXAMPLE', 'en'],
  ['the format of a file', 'nombre:contraseña:GID:lista_usuarios', 'es'],
  [
    'chapters, and plurals like a surname',
    'A. Vorlagen A.1 Eingebaute\nB. Index. Notation für Bläser, Bücher von hier.',
    'de',
  ],
  ['appendices', 'Annexe B. Automatisation', 'fr'],
  ['codes of keys and signs', 'keycode 105 = Boot, decode "ISO-8859-15"', 'en'],
  ['languages', 'Updated translations: French, German, Polish, Crimean Latin (be@latin)', 'en'],
  ['what a command does', 'adduser honors the distinction between users.', 'en'],
  ['cuts of letters', 'Available as Serif Bold and Serif Condensed.', 'en'],
  ['codes of keys and signs', 'Par défaut, la page de code 850 est utilisée.', 'fr'],
  ['a guide for users', 'Fichier pour le Guide utilisateur : alias par défaut', 'fr'],
  ['names of letters, addresses of devices', 'en la dirección SCSI 2\n301 C1 ALPHA MAYÚSCULA', 'es'],
  ['what a party in a case does', '被告承担费用。', 'zh'],
  [
    'names of things',
    'name: Install Dependencies\nrun: npm ci\n\nSoftware Name: GNU Gzip, Your Name: Please Enter',
    'en',
  ],
  [
    'what is said about passwords',
    'password: "must have 8 characters", \'password\': \'Enter your password\', token = "Bearer abc", password: "string"',
    'en',
  ],
  ['program text', 'login({ user: string, password: form.password, token: process.env.API_TOKEN })', 'en'],
])('leaves alone %s', async (_what, text, language) => {
  expect(await found(text, language, 'developer')).toEqual([]);
});

it('takes any password after its label in developer mode only', async () => {
  expect(await found('PASSWORD=sesame', 'en', 'developer')).toEqual([['sesame', 'private_key']]);
  expect(await found('PASSWORD=sesame', 'en', 'legal')).toEqual([]);
});

it('reads a line of any length', async () => {
  expect(await found(`${'a b;"c '.repeat(800_000)} jan@example.com`)).toEqual([['jan@example.com', 'private_email']]);
});

it('takes no more than linear time on hostile text', async () => {
  const time = (unit: string, length: number) =>
    cpuTimeOf(() => engine.detect(unit.repeat(length / unit.length), { mode: 'developer' }));
  const units = [
    'a',
    'A',
    'ł',
    '7',
    ' ',
    '@',
    '.',
    '-',
    ':',
    '/',
    '\n',
    '(',
    'a.',
    'a@',
    'A ',
    'Le ',
    '1 ',
    '1-',
    '1:',
    'tel ',
    'a:b@',
  ];
  for (const unit of [
    ...units,
    'http://',
    'eyJ',
    'A1',
    'Ab ',
    'Ab-',
    'password=',
    'ul. ',
    'born ',
    ' Ltd',
    '-----BEGIN ',
    '株式会社',
    '様',
    'Name: Ab ',
    'A B Cd ',
    'Ab 1\n12345 Ab',
    'a,b,c\n',
  ]) {
    await time(unit, 20_000); // compiles the patterns
    expect(await time(unit, 300_000), JSON.stringify(unit)).toBeLessThan(5000);
  }
});
