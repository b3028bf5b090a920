/*
 * Holds the vocabulary by which the rules recognise a value from the words around it, grouped by
 * the kind of value and, within a group, by language. The groups are plain data: `words` turns
 * each template into a list once, when the module loads, and rules then take a list as their
 * `near` or build it into a pattern, as the date rules do with `eventWords`, `participles` and
 * `eventNouns`. In a template a row opens with its language code, or with a hyphen for signs and
 * units that belong to no language, and commas part the entries. `salutations` differs: its
 * strings are pieces of regular expressions.
 */
import { words } from './words';

/*
 * What people write around values, by language. How the words are compared: see `Rule`. "door code" finds "front door code"
 * too, and "ticket" finds "ticket no."
 */

/** Words and signs that may stand between a label and its number: "Passport no. ...". */
export const numberWords = words(`
  -   #, n°, nº, n.º, n.°, №, id
  en  no, nos, nr, num, number, is
  pl  nr, numer, numerem, numeru, seria i numer, seria i nr, seria, to, pod numerem
  de  nr, nummer, ist, lautet
  fr  no, num, numéro, est, série
  es  núm, número, es, serie
  it  num, numero, è, serie
  nl  nr, nummer, is
  pt  num, número, é, série
  cs  č, čís, číslo, je
  sk  č, čís, číslo, je
  tr  no, no su, numara, numarası
  ru  номер, серия, серия и номер
  uk  номер, серія, серія та номер
  ar  رقم, هو
  he  מס, מספר, הוא
  ja  番号, は, 第
  ko  번호, 는, 은
  zh  号, 号码, 號, 號碼, 为, 是
`);

/** What leads to the last digits of a card or an account. */
export const cardEndWords = words(`
  en  last4, last 4, last four, last 4 digits, last four digits, last four of card, last 4 of card, last four digits of card, card ending, card ending in, card ending with, card ends in, visa ending, visa ending in, mastercard ending, mastercard ending in, amex ending, amex ending in, account ending, account ending in, a/c ending, acct ending in, card no ending, card number ending, card_last4, card suffix
  fr  terminant par, finissant par, qui finit par, carte bancaire ****
  es  terminada en, acabada en, con visa, con tarjeta, con mastercard
  it  finisce con, finisce per, terminante con, terminanti con, che termina con
  pt  cartão final, cartão com final, terminado em, final do cartão, com visa, com cartão
`);

/** Numbers under which somebody is known to a firm or an office. */
export const memberWords = words(`
  en  customer no, customer number, customer id, client id, client number, client no, subscriber no, meter no, serial no, serial number, badge, registration, registration no, registration number, vehicle registration, account id, employee id, employee no, employee number, staff id, member no, membership no, gmc, gmc no, nmc pin, student id, badge no, order no, order id, booking reference, reservation no, vin, plate, license plate, licence plate, registration plate, number plate, emp id, emp. id, emp no, emp. no, staff no, payroll no, payroll number, payroll id, service no, service number, collar no, warrant no, contract no, contract number, agreement no, agreement number, membership id, library card, loyalty card, clubcard, user id, userid, customer ref, client ref, tenant id, tenancy id, subscriber id, contact id, person id, learner id, candidate no, candidate number, roll no, enrolment no, enrollment no, enrol. no, applicant id, applicant no, uin, upn, uln, employee #, customer #, member #, zendesk #, rego, reg, registration mark, vrm, vrn, chassis no, engine no, imei, sra id, sra no, gdc no, hcpc no, npi, ahpra, bar no, bar council no, licence no, licence number, license no, license number, permit no, permit number, booking ref, booking no, booking number, confirmation no, confirmation number, confirmation code, pnr, ticket no, ticket number, ticket id, customer_no, loan, loan no, loan number, mortgage no, mortgage account no, utr, utr no, upi id, vpa, buckle no, grp, group no, cert mail, certified mail, certified mail no, recorded delivery, registered post, intake #, intake no, approval no, card no, provider no, collar, shoulder no, payroll, passport copy, hosp, gdc, hcpc, payroll ref, payroll reference, referral code, tag no, license tag, flyer no, frequent flyer no, frequent flyer, loyalty no, badge number, holder's no, certificate no, certificate number, your order, order ref, order reference, crm id, mpan, mprn, uid no, exhibit, exhibit no, evidence no, csa
  pl  nr klienta, numer klienta, id klienta, klient nr, umowa nr, numer umowy, nr umowy, nr licznika, numer licznika, nr seryjny, numer seryjny, nr pracownika, numer pracownika, nr ewidencyjny, nr ewid., nr zamówienia, nr rejestracyjny, numer rejestracyjny, nr albumu, pwz, nr pwz, nr umowy kredytowej, nr abonenta, numer abonenta, nr kontrahenta, kod klienta, nr legitymacji, numer legitymacji, legitymacja nr, nr służbowy, numer służbowy, nr odznaki, nr rezerwacji, numer rezerwacji, nr biletu, nr karty, numer karty, nr karty klienta, nr ppe, ppe, nr gazomierza, nr wodomierza, nr licencji, nr uprawnień, nr rpp, nr ref., nr referencyjny, numer referencyjny, nr dziennika, nr polisy oc, vin, nr vin, nr nadwozia, nr rej, rej., nr dowodu rejestracyjnego, nr chipa, nr czipa, czip, czip nr, kwit nr, nr depozytu, imei, nr fabryczny, s/n, nr sł., nr służb., nr id., rezerwacja, rezerwacja nr
  de  kundennummer, kunden-nr., kundennr., kunde nr., vertrag nr., mietkonto, zählernummer, zähler-nr., seriennummer, amtliches kennzeichen, personalnummer, personal-nr., mitgliedsnummer, mitglieds-nr., vertragsnummer, vertrags-nr., vertrag, matrikelnummer, kennzeichen, fahrgestellnummer, vertragspartnernummer, vp.nr., vp-nr., lanr, bsnr, kdnr., kd.-nr., kunden-id, kundenkonto, vertragskonto, vertragskontonummer, verbrauchsstelle, zählpunkt, zählpunktnummer, zählernr., marktlokation, malo-id, gerätenummer, geräte-nr., serien-nr., seriennr., imei, inventarnummer, inventar-nr., fahrgestellnr., fahrzeug-ident.-nr., fahrzeugidentifikationsnummer, kontrollschild, nummernschild, kfz-kennzeichen, kennz., kz., amtl. kennz., personalnr., pers.-nr., mitarbeiternummer, mitarbeiter-id, mitgliedsnr., mitglied nr., schülernummer, schüler-id, buchungsnummer, buchungscode, reservierungsnummer, antragsnummer, antrags-nr., bg-nummer, bg-nr., gläubiger-id, mandatsreferenz, betriebsnummer, betriebs-nr., ik-nummer, institutionskennzeichen, parzellennummer, flurstück, flst., flst.-nr., parzelle nr., einlagezahl, chip, chip-nr., chipnummer, transponder, transpondernummer
  fr  puce, puce n°, n° de puce, numéro client, n° client, n° de client, client n°, contrat n°, abonné n°, immatriculée, immatriculé, référence client, matricule, n° de contrat, numéro de contrat, n° rpps, rpps, n° adeli, adeli, n° am, immatriculation, plaque
  es  nº de cliente, número de cliente, n.º de cliente, cliente n.º, cliente nº, cliente núm., nº de empleado, n.º de registro, nº de registro, número de registro, nº de contrato, nº de socio, matrícula, referencia catastral, nº colegiado, colegiado, colegiada, nº col., nº de abonado, contrato nº, nº contrato, número de contrato, cups, nº de colegiada, n.º de colegiado, colegiado nº, colegiada nº, col. nº, nº colegiada, núm. colegiado, legajo, nº de legajo, nº de nómina, número de empleado, matrícula profesional, mat. prof., m.n., m.p., tarjeta profesional, t.p., cédula profesional, céd. prof., registro médico, reg. médico, r.m., nº s.s., nº seg. social, nº seguridad social, número de seguridad social, nº de seguridad social, nº afiliación ss, afiliación, naf, rfc:, r.f.c., curp, rut, r.u.t., cuil, cuit, clave de elector, folio:, folio nº, folio no., nº de folio, nº de serie, número de serie, n/s, imei, nº de suministro, nº de cuenta contrato, pedido nº, nº de pedido, número de pedido, reserva nº, localizador:, nº de reserva, código de reserva:, nº de alumno, número de control:, boleta:, carnet, carné, carnet nº, carné nº, tarjeta sanitaria, nº tarjeta sanitaria, nº tsi, nº ss, rut n°, nit:, nit., col., credencial para votar, credencial de elector, niv, nº de chasis, chasis, motor nº, nº de motor, mandato sepa, mandato, referencia de mandato, ref. mandato, ref. del mandato, id. del deudor, cip, cipa, nuhsa, tsi
  it  codice cliente, numero cliente, n. cliente, cliente n., contratto n., numero di serie, targata, targato, matricola, numero contratto, codice contratto, targa, pod:, pdr:, targhe
  nl  klantnummer, klant nr., aanslagnummer, meternummer, serienummer, personeelsnummer, contractnummer, lidnummer, kenteken, polisnr., agb, agb-code, big-nummer, klantnr, cliëntnummer, cliëntnr, debiteurnummer, debiteurnr., relatienummer, relatienr., lidnr., lidmaatschapsnummer, personeelsnr., medewerkernummer, studentnummer, studentnr., leerlingnummer, leerlingnr., stamnummer, serienr., chassisnummer, nummerplaat, meternr., boekingsnummer, reserveringsnummer, aanvraagnummer, incassant-id, machtigingskenmerk, mandaatreferte, riziv, riziv-nummer, erkenningsnummer, kvk, kvk-nummer, kvk-nr., ondernemingsnummer, chip, chipnummer, chipnr.
  pt  nº de cliente, número de cliente, cliente n.º, cliente nº, contrato n.º, código do cliente, nº de contrato, matrícula, placa, cédula profissional, crm, oab, crea/*, coren, cro, crefito, cress, crn, crc/*, om:, om n.º, cédula n.º, nº mecanográfico, n.º mecanográfico, nº mec., n.º mec., nmec, nº de sócio, sócio n.º, sócio nº, niss, n.º niss, segurança social n.º, nº segurança social, n.º de aluno, nº de aluno, aluno n.º, aluno nº, viatura, viatura de matrícula, cpe, ra:, rgm:, siape, pis, pis/pasep, pasep, ctps, ctps n.º, ctps nº, título de eleitor, renavam, chassi, chassis, instalação:, unidade consumidora:, nº da instalação, contrato nº, n.º de contrato, pedido nº, nº do pedido, reserva:, localizador:, código de reserva:, n.º de série, nº de série, número de série, imei, inscrição estadual, inscrição:, matrícula nº, matrícula n.º, nº de matrícula, ocp, nº oa, c.p. n.º, cp n.º, benefício, benefício nº, nº do benefício, nb, artigo matricial, céd., céd. prof., mandato sepa, autorização de débito
  cs  zákaznické číslo, číslo zákazníka, zákazník č., smlouva č., zakázka č., výrobní číslo, osobní číslo, číslo smlouvy, spz, rz, číslo klienta, č. klienta, klientské číslo, č. zákazníka, č. smlouvy, č. zakázky, číslo zakázky, zakázka, č. objednávky, číslo objednávky, obj. č., evidenční číslo, evid. č., ev. č., služební číslo, sl. č., č. sl., služ. č., oeč, os. č., osobní č., č. průkazu, číslo průkazu, průkaz č., číslo legitimace, č. karty, číslo karty, č. elektroměru, číslo elektroměru, č. plynoměru, č. vodoměru, eic, výr. č., č. podvozku, vin, reg. značka, registrační značka, reg. zn., číslo rezervace, č. rezervace, číslo čipu, č. čipu, ičp, ičz, imei, s/n, rezervace, rezervace č.
  sk  zákaznícke číslo, číslo zákazníka, osobné číslo, číslo zmluvy, ečv, číslo klienta, č. klienta, č. zákazníka, č. zmluvy, č. zákazky, číslo zákazky, číslo objednávky, č. objednávky, evidenčné číslo, evid. č., ev. č., služobné číslo, sl. č., os. č., č. preukazu, číslo preukazu, číslo karty, č. karty, výrobné číslo, č. elektromera, vin, evč, číslo rezervácie, imei, s/n, rezervácia
  tr  müşteri no, müşteri numarası, sicil no, abone no, plaka
  ru  номер клиента, табельный номер, таб. №, лицев* сч*, л/с, номер договора, госномер, гос. номер, клиент №, лицевой счёт, лс №, абонент №, номер абонента, абонентский номер, номер заявки, заявка №, номер обращения, обращение №, номер заказа, таб. номер, т/н, удостоверение №, служебное удостоверение №, жетон №, личный номер, пропуск №, билет №, студенческий билет, зачётная книжка №, номер карты, карта №, номер брони, бронь №, гос. рег. знак, рег. знак, г/н, гос.номер, г.р.з., грз, vin, номер кузова, птс, стс, номер счётчика, счётчик №, серийный номер, сер. №, инв. №, imei, s/n, бронь, бронирование
  uk  номер клієнта, табельний номер, особовий рахунок, о/р, номер договору, держномер, клієнт №, абонент №, номер заявки, заявка №, номер звернення, номер замовлення, таб. №, посвідчення №, особистий номер, перепустка №, номер картки, картка №, номер бронювання, держ. номер, д.н.з., днз, vin, лічильник №, серійний номер, imei, бронювання
  ar  رقم العميل, رقم الموظف, رقم الطلب, رقم اللوحة
  he  מספר לקוח, מס' לקוח, מספר עובד, מספר הזמנה, מספר רכב
  ja  お客様番号, 会員番号, 社員番号, 注文番号
  ko  고객번호, 면허번호, 회원번호, 사원번호, 주문번호, 차량번호
  zh  客户编号, 会员号, 工号, 订单号, 车牌号, 車牌
`);

/**
 * What leads to the number of a parcel. The number of the order itself is not meant here: "order
 * no", "nr zamówienia" and "номер заказа" stand in `memberWords`. Some entries are the bare noun,
 * such as "parcel", "colis" or "paczka", which also occurs in ordinary sentences with no number
 * behind it. Others, such as "sendungsnummer" or "numéro de suivi", already name the number.
 * Spellings that differ inside the phrase are separate entries, as with "track & trace",
 * "track&trace" and "track en trace". Arabic, Hebrew, Japanese, Korean and Chinese have no row in
 * this group.
 */
export const parcelWords = words(`
  en  parcel, tracking, tracking code, shipment no, shipment number, consignment no, consignment number
  pl  numer przesyłki, nr przesyłki, numer paczki, nr paczki, paczka, przesyłka, list przewozowy, nr listu przewozowego
  de  sendungsnummer, sendungs-nr., paketnummer, paket-nr., trackingnummer, sendung nr.
  fr  numéro de suivi, n° de suivi, colis
  es  número de seguimiento, nº de seguimiento, n.º de seguimiento, número de envío, nº de envío
  it  numero di spedizione, codice di tracciamento, codice spedizione, lettera di vettura
  nl  track & trace, track en trace, track&trace, pakketnummer, zendingsnummer
  pt  código de rastreio, código de rastreamento, número de rastreio
  cs  číslo zásilky, číslo balíku, zásilka č.
  sk  číslo zásielky, číslo balíka
  tr  takip no, gönderi no
  ru  трек-номер, номер посылки, номер отправления
  uk  трек-номер, номер посилки, ттн
`);

/** What makes an amount of the number before it. */
export const units = words(`
  -   PLN, EUR, USD, GBP, CHF, CZK, TRY, UAH, RUB, JPY, CNY, KRW, BRL, kg, km, m2, ha, mm, cm, MB, GB, KB, kB, Mo, Go, MiB, GiB, mg, g, µg, μg, ug, mcg, ng, pg, ml, mL, dl, dL, l, mmol, µmol, μmol, umol, nmol, pmol, mmHg, IU, IE, UI, U/l, U/L, mU, kU, G/l, T/l, bpm, Hz, kHz, MHz, GHz, kW, kWh, Wh, mA, mAh, Nm, bar, kPa, MPa, dB, rpm
  en  euro, euros, dollars, pounds, people, million, bytes
  pl  zł, zl, tys, mln, mld, szt, osób, dolarów
  de  Euro, Mio, Mrd, Menschen, Einwohner
  cs  Kč
  tr  TL
  ru  руб, рублей, тыс, млн, млрд
  uk  грн, гривень, тис, млн, млрд
  ar  ريال, درهم, دينار, جنيه
  he  שקל, ש"ח
  ja  円
  ko  원
  zh  元
`);

/**
 * Labels such as "tel" stand beside whole phrases such as "llamar al" or "zavolejte na", because
 * in mails and chats a number often follows a verb and no label. Payment words like "blik na",
 * "chave pix" and "сбп" belong here too, since money is sent to a phone number that way. Words
 * such as "privat", "num" or "kontakt" say little by themselves and mean a phone only before
 * something that looks like one. "natel" is Swiss and so stands in the German, French and Italian
 * rows. The rule `phone-after-word` has its own short pattern and does not read this list.
 */
export const phoneWords = words(`
  en  ph, reached on, reached at, contact no, tel, phone, phone number, telephone, telephone number, mobile, mobile number, mob, cell, cellphone, fax, call, call me at, call me on, whatsapp
  pl  telefon*, tel. kom., kom., komórk*, faks, tel./fax, infolinia, tel:, kom:, nr tel, numer telefonu, nr telefonu, dzwoni*, dzwoni* na, oddzwoni*, oddzwoni* na, zadzwoni* na, sms, sms na, wewn., pod nr, kontakt, gsm, whatsapp, blik na, blik
  de  telefonnummer, fon, mobil*, handy, handynummer, rufnummer, durchwahl, telefax, unter der nr., unter nr., telefon, tel.-nr., telnr., mobilnr., mobilnummer, handynr., tel. privat, privat, dienstl., erreichbar unter, zu erreichen unter, natel, festnetz, rückruf unter, whatsapp unter
  fr  joindre au, tél, téléphone, portable, port., mob, gsm, télécopie, appeler au, appelez au, appelle au, appelez moi au, appelez-moi au, m'appeler au, rappeler au, rappelez au, rappelle au, contacter au, joignable au, contacter le, appeler le, num, numéro de téléphone, n° de tél, tél. fixe, fixe, cell., cellulaire, natel, ligne directe, urgence, whatsapp au
  es  teléfono, teléfonos, fijo, tfno, móvil, celular, fono, fonos, telef., telf, tlf, tfn., tf., tlfno., cel, celulares, whatsapp, wsp, wasap, wapp, wpp, nº de contacto, número de contacto, número de teléfono, llamar al, llámame al, llámeme al, llámenme al, llamadme al, me llama al, me llaman al, marcar al, escribir al, escríbeme al, escribime al, mi número es, mi número, su número es, su número, el número es, línea fija
  it  telefono, telefoni, cellulare, fisso, recapito, chiamare al, chiamare il, chiamate il, chiama il, chiamami al, chiamami, risponde al, contattare il, contattare al, telefonare al, telefonare allo, num., numero, num. cell., tel. casa, tel. uff., uff., cell, natel, rispondono al
  nl  telefoon, telefoonnummer, telnr, tel.nr, mobiel, gsm, gsm-nummer, gsm-nr, mob.nr., bereikbaar op, te bereiken op, bereikbaar via, doorkiesnummer, doorkiesnr., nummer is
  pt  telefone, telemóvel, telem., tlm, telm, celular, tel., contacto telefónico, fone, fones, telef., telf., tlf, tlfn, tel/whatsapp, whatsapp, whats, zap, wpp, contacto:, contato:, ligar para o, ligue para o, liga para o, ligar para, ligue para, liga-me para o, me liga no, liga no, chamar no, chama no, meu número é, meu número, o meu número é, número dele é, número dela é, o número é, n.º de telefone, número de telefone, nº de telefone, chave pix, pix
  cs  telefonní číslo, mobil, volejte, tel:, telefon, mob., mob:, tel. č., telefonní č., telefonu, telefonicky na, zavolejte na, zavolat na, volat na, volejte na, volat, na čísle, na tel., sms, sms na, kontakt, whatsapp, fax
  sk  telefónne číslo, mobil, volajte, tel:, telefón, mob., mob:, tel. č., telefónne č., zavolajte na, zavolať na, volať na, na čísle, na tel., sms, kontakt, whatsapp, fax
  tr  cep telefonu, cep, gsm no, faks no, sabit hat
  ru  тел, телефон*, мобильный, сот., факс, моб, моб. тел., сот. тел., дом. тел., раб. тел., номер телефона, звонить, звоните, позвонить, позвоните, звонить по, звоните по, перезвоните, перезвонить, связь, контакт, контакты, контактный телефон, ватсап, вотсап, whatsapp, вайбер, телеграм, смс, смс на, на сбер, сбп, по номеру
  uk  телефоном, мобільний, факс, тел, моб, номер телефону, телефон*, дзвонити, дзвоніть, подзвонити, подзвоніть, передзвоніть, контакт, контактний телефон, вайбер, телеграм, смс, за номером
  ar  هاتف, الهاتف, جوال, الجوال, محمول, موبايل, فاكس, تلفون
  he  טלפון, טל, טל', נייד, פקס, סלולרי
  ja  電話番号, 電話, 携帯, 携帯電話, ファックス, お電話
  ko  전화번호, 전화, 휴대폰, 휴대전화, 핸드폰, 연락처, 팩스
  zh  电话, 手机, 手机号, 手机号码, 联系电话, 電話號碼, 手機, 传真, 傳真
`);

/**
 * What stands before a date of birth. Where the word comes after the date, as in "3.3.1980
 * geboren", the rule `birth-date-before-word` has its own words, so a new term may have to go into
 * both. Some words occur in other groups as well: "jahrgang" also leads to a mere year in
 * `yearWords`, and "geboren" is also in `participles` and in the Dutch row of `eventWords`. Taking
 * a word out here does not take it out there. Short forms such as "n.", "ur" or "nar" are common
 * letters in other uses, so they mean a birth only with a date behind them.
 */
export const birthWords = words(`
  en  bday:, date of birth, birth date, birthdate, birthday, dob, d.o.b, birth:, born
  pl  urodz*, data urodzenia, data ur., ur
  de  geboren*, geburtsdatum, geburtstag, geb, geb.-datum, geb.-dat., geburtsdat., gebdat., jahrgang, jg.
  fr  ddn, d.d.n., né, née, né le, née le, né(e) le, né à, née à, date de naissance, naissance
  es  fecha de nacimiento, fecha nac., f. nac., nac., nac. el, nacid*, nació, fecha de nac., fecha de nacim., f.nac., f. nacimiento, f/n, f.n., fnac, fecha nacimiento, fec. nac., n. el, cumple años el, cumple el, nacimiento:, nacimiento el, nacido en fecha, nacida en fecha, n.
  it  data di nascita, nato, nata
  nl  geboortedatum, geb.dat., geboren, geb.datum, geb. datum, gebdatum, geboortedat., geboortejaar, geb
  pt  data de nascimento, d.n., nascimento, nascid*, nasceu, data nasc., dt. nasc., dt nasc, dt. nascimento, data de nasc, d. nasc., nasc, dn, d/n, aniversário, faz anos a, faz anos no dia, faz aniversário em
  cs  datum narození, narozen*, narodil*, nar, roč., ročník
  sk  dátum narodenia, narodený, narodená, narodil*, nar
  tr  doğum tarihi, doğum, doğum tarihiniz, d.t.
  ru  дата рождения, родил*, д.р., рожд., д/р, др:, дата рожд.
  uk  дата народження, народив*, народил*, народж*, народ., н.
  ar  تاريخ الميلاد, تاريخ الولادة, مواليد
  he  תאריך לידה, יליד, ילידת
  ja  生年月日, 誕生日
  ko  생년월일, 출생일
  zh  出生日期, 出生年月日, 出生, 生日
`);

/** What leads to the day of a death, a wedding or an admission, with other words between them. */
export const deathAndWeddingWords = words(`
  pl  pogrzeb*, zmarł*, zgon*, śmierci
  es  contrajeron matrimonio, contrajo matrimonio, se casaron, casados en, casado en, casada en, falleció en, murió en, ingresó en, ingresó por urgencias
  pt  contraíram matrimónio, casaram-se, casaram, casados em, faleceu em, morreu em, deu entrada
  cs  pohřeb*, pohřb*, zemřel*, úmrtí, smrti
  sk  pohreb*, zomrel*, úmrtie, smrti
  ru  похорон*, умер*, скончал*, смерти
  uk  похорон*, помер*, смерті
`);

/** What leads to another date of somebody's life, or to that of the paper. */
export const eventWords = words(`
  en  admitted, admission:, discharged, discharge:, dictated, typed, rptd, op on, signed, dated, date:, date of visit:, seen on, died, deceased, start date, made as of, made on, handed down on, held, held on, taken on, date of meeting:, next review:, next meeting:, date of review:, appointment:, hearing:, date of injury:, date of report:, date reported:, date of issue:, date of letter:, date of clinic:, date of service:, date of procedure:, operation on, surgery on, procedure on, discharge on, accident:, incident:, offence:, loss:, transcript, arrived, last review, minutes, next listing, listed for, adjourned to, relisted for, dod:, next visit, last visit:, filed for divorce on, rec'd, recd, next appt, booking appt, made his will on, made her will on, begins on, commences on, starts on, continuous from, with effect from, first saw, saw it on, moved in on, moved out on, left on, on or about, on leave until, off until, due back, back on, call-out on, met on, edd, lmp, slipped away on, passed peacefully on, died peacefully on, surgery, operation, visit on, issued, admit:, adm:, d/c:, disch:, dol, doi:, dos:, doa:, seen:, diagnosed, spoke on, letter of, mail of, date of death:, passed away on, date of marriage:, date of separation:, date of hire:, hire date, employed since, employed from, commenced employment on, email of, dated this, sworn on, date of order:, date of decision:, date received:, date collected:, booked, booked for, due on, accident on, incident on, *ed on
  pl  przyjęt*, przyjęt* dnia, przyjęt* w dniu, wypisan*, wypisan* dnia, pobyt od, hospitalizowan* od, zawart*, zawart* w dniu, zawart* dnia, zmarł*, zmarł* dnia, data zgonu:, badanie z dnia, wizyta z dnia, data:, dn., wyst., wystawiono, data i podpis:, data zgłoszenia:, zatrudnion* od, data wystawienia:, data przyjęcia, data wypisu, data badania, data wizyty:, data zdarzenia:, data szkody:, data sporządzenia:, data wydania:, wydan* dnia, ważn* do, zameldowan* od, urlop od, urlop wypoczynkowy od, zwolnienie od, zwolnienie lekarskie od, l4 od, na zwolnieniu od, niezdoln* do pracy od, leczon* od, ślub, rozwiedzion* od, operowan*, operowan* dnia, zabieg:, zgon, zwolnion* z dniem, rozwiąza* z dniem, zamieszkuje od, pracuje od, pracował* od, skierowan* dnia, zgłosił* się dnia, zwolnienie do, l4 do, na zwolnieniu do, niezdoln* do pracy do, zawarli związek małżeński, związek małżeński zawarli, pobrali się, ślub wzięli, wizyta:, zakończono, rozpoczęto, data wywiadu:, data spotkania:, data rozmowy:, data kontroli:, data podpisania:, data podpisu:, data zawarcia:, data wpływu:, data pisma:, data wypadku:, data ślubu:, data pobrania:, data wyniku:, data konsultacji:, data zebrania:, data posiedzenia:, data rozprawy:, data oględzin:, data operacji:, data zabiegu:, data porodu:, data rejestracji:, data zatrudnienia:, data rozwiązania:
  de  aufgenommen am, aufnahme:, aufnahme am, aufnahmedatum:, entlassen am, entlassung:, entlassung am, entlassungsdatum:, stationär*, unterzeichnet am, gestorben am, verstorben am, verheiratet seit, vorgestellt am, untersucht am, datum:, aufgenommen:, operiert am, eingang:, beschäftigt seit, eintritt am, verkündet am, war vom, tätig vom, beschäftigt vom, angestellt seit, angestellt vom, eingestellt am, arbeitsunfähig vom, arbeitsunfähig seit, arbeitsunfähig bis, krankgeschrieben vom, krankgeschrieben seit, krankgeschrieben bis, in behandlung seit, ausgestellt am, eheschließung:, eheschließung am, geheiratet am, getraut am, geschieden am, geschieden seit, getrennt seit, getrennt lebend seit, eingezogen am, ausgezogen am, mieter seit, mieterin seit, mitglied seit, eingetreten am, ausgetreten am, mietvertrag vom, festgenommen am, inhaftiert seit, in haft seit, vernommen am, op am, op vom, operation am, operation vom, untersuchung vom, untersuchung am, aufenthalt vom, behandlung vom, eingangsdatum:, druckdatum:, gedruckt am, erstellt am, stand:, rechnungsdatum, todestag, arbeitsvertrag vom, vertrag vom, verst., gest., anstellung, anstellungsdatum, dienstantritt, eintritt, eintrittsdatum, austritt, austrittsdatum, vermietet seit, wohnt seit, arbeitet seit, lebt seit, wohnhaft seit, beschäftigt seit dem, mietbeginn, einzug, begutachtung am, begutachtung vom, anhörung am, anhörung vom, vernehmung am, vernehmung vom, hausbesuch am, hausbesuch vom, antragstellung, antragsdatum, antrag vom, ausbildungsbeginn, beginn der ausbildung, vertragsbeginn, diagnose vom, erstdiagnose, ortstermin am, besichtigung am, ortsbesichtigung am, strafende:, haftbeginn:
  fr  opéré le, opérée le, hospitalisé du, hospitalisée du, hospitalisé le, hospitalisée le, entrée le, entré le, sortie le, sorti le, admis le, admise le, date d'entrée:, date de sortie:, signé le, décédé le, décédée le, marié le, mariés le, examiné le, examinée le, vu le, vue le, date:, engagé le, engagée le, embauché le, embauchée le, engagé à compter du, engagée à compter du, fait le
  es  ingreso:, ingresó el, ingresado el, ingresada el, alta:, alta el, firmado el, firmada el, falleció el, fallecido el, fallecida el, fecha:, fecha de consulta:, atendido el, atendida el, presta servicios desde el, prestaba servicios desde el, trabaja desde el, fecha de ingreso, fecha de alta, fecha de la cita:, fecha del informe:, fecha emisión:, fecha de firma:, fecha de defunción:, ingresada en fecha, ingresa el, ingresó en fecha, operado el, operada el, intervenido el, intervenida el, cirugía:, murió el, fallece el, casados el, casado el, casada el, se casaron el, contrajeron matrimonio el, contratado el, contratada el, comenzó a trabajar el, empezó a trabajar el, ingresó a trabajar el, despedido el, despedida el, visto el, vista el, emitido el, expedido el, suscrito el, suscrita el, celebrado el, celebrada el, fechado el, fechada el, detenido el, detenida el, antigüedad:, antigüedad desde el, con antigüedad de, de baja desde el, de baja el, baja:, fecha de despido:, cese:, egreso:, fecha del accidente, fecha del siniestro, fecha de los hechos, fecha de emisión, fecha de la firma, fecha de inicio, fecha de la consulta, con inicio el, con efectos del, con efectos desde el, a partir del día, con vencimiento el, hospitalización:, estancia:, internación:
  it  ricoverato il, ricoverata il, ricovero:, ricovero del, dimesso il, dimessa il, dimissione:, firmato il, deceduto il, deceduta il, visita del, prelievo del, data:, stampato il, assunto il, assunta il
  nl  d.d., factuurdatum, geopereerd op, opgenomen op, opname:, opnamedatum:, ontslagen op, ontslag:, ontslagdatum:, ondertekend op, overleden op, gezien op, datum:, in dienst sinds, huurt sinds, in dienst vanaf, in dienst van, in dienst sedert, werkzaam sinds, werkzaam vanaf, werkzaam van, ziek sinds, ziekgemeld op, ziekgemeld per, arbeidsongeschikt sinds, arbeidsongeschikt van, gehuwd op, getrouwd op, gescheiden op, gescheiden sinds, verhuisd op, datum brief, datum verslag, printdatum, datum onderzoek, onderzoeksdatum, opgemaakt op, datum opname, datum ontslag, huurder sinds, huurovereenkomst van, arbeidsovereenkomst van, lid sinds, overl., verhuurt sinds, woont sinds, werkt sinds, de dato, indiensttreding, in dienst, in dienst per, aanvang huur, ingang huur, huisbezoek op, verhoor op, aanvraagdatum, volhardt en tekent, gelezen en getekend, overleden, geboren, bezoek op, zitting van, einddatum straf:
  pt  admitido em, admitida em, internado em, internada em, alta em, assinado em, faleceu em, falecido em, data:, data de admissão, data de alta, data de saída:, data do relatório:, data da assinatura:, data de início:, data do óbito:, admissão:, admissão em, admitido a, admitida a, entrada:, operado a, operada a, operado em, operada em, submetida a cirurgia em, internado a, internada a, internado desde, internada desde, morreu em, morreu a, faleceu a, falecida em, casados em, casado em, casada em, casaram em, casaram a, casaram-se em, casaram-se a, contratado em, contratada em, contratado a, contratada a, começou a trabalhar em, trabalha desde, demitido em, demitida em, dispensado em, dispensada em, despedido em, despedida em, emitido em, emitida em, expedido em, expedida em, assinado a, celebrado em, celebrada em, datado de, datada de, detido em, preso em, de baixa desde, afastado desde, afastada desde, consulta de, visto em, vista em, demissão:, desligamento:, rescisão:, término:, data do acidente, data do sinistro, data de emissão, data da consulta, data do fato, data do facto, data dos factos, data da ocorrência, com início em, com início a, com efeitos a partir de, com término em, com termo em, a partir do dia, internamento:, internação:
  cs  vystaveno, operován*, přijat*, přijat* dne, přijetí:, propuštěn*, propuštěn* dne, propuštění:, hospitalizace od, podepsáno dne, zemřel*, zemřel* dne, vyšetřen* dne, datum:, uzavřen* dne, uzavřen*, datum vyšetření:, datum vystavení:, datum události:, datum škody:, vydán* dne, platnost do, hospitalizován* od, pracovní neschopnost od, pn od, neschopen od, operace, úmrtí:, svatba:, oddán* dne, rozveden* dne, rozveden* od, zaměstnán* od, nástup:, nástup dne, nastoupil* dne, ke dni, návštěva dne, dostavil* se dne, vyhotoveno dne, dne:, podáno dne, narozen* dne, neschopen do, neschopna do, pn do, uzavřeli manželství, manželství uzavřeli, sňatek, svatbu měli, vzali se, datum návštěvy:, datum schůzky:, datum rozhovoru:, datum jednání:, datum kontroly:, datum podpisu:, datum uzavření:, datum doručení:, datum podání:, datum nehody:, datum úrazu:, datum svatby:, datum vydání:, datum odběru:, datum výsledku:, datum konzultace:, datum šetření:, datum zápisu:, datum hlášení:, datum porodu:, datum nástupu:, datum ukončení:, datum ohledání:
  sk  prijat*, prijat* dňa, prepusten*, prepusten* dňa, podpísané dňa, zomrel*, zomrel* dňa, dátum:, dátum prijatia:, dátum prepustenia:, dátum vyšetrenia:, dátum vystavenia:, vydan* dňa, platnosť do, hospitalizovan* od, pn od, operovan*, rozveden* dňa, zamestnan* od, nástup:, vystavené, vystavené dňa, vyhotovené dňa, pn do, uzavreli manželstvo, manželstvo uzavreli, sobáš, vzali sa, dátum návštevy:, dátum stretnutia:, dátum rozhovoru:, dátum kontroly:, dátum podpisu:, dátum uzavretia:, dátum doručenia:, dátum podania:, dátum nehody:, dátum úrazu:, dátum vydania:, dátum odberu:, dátum výsledku:, dátum konzultácie:, dátum operácie:, dátum pôrodu:, dátum nástupu:
  tr  yatış tarihi:, çıkış tarihi:, taburcu tarihi:, imza tarihi:, vefat tarihi:, tarih:
  ru  оперирован*, поступил*, дата поступления:, выписан*, дата выписки:, подписан*, умер*, дата смерти:, дата:, осмотрен*, принят* на работу, дата выдачи, дата приёма:, дата обращения:, дата осмотра:, дата операции:, дата рождения:, дата заполнения:, дата составления:, дата увольнения:, дата приёма на работу:, на лечении с, на больничном с, больничный с, лист нетрудоспособности с, госпитализирован*, госпитализация с, прооперирован*, операция:, скончал*, женат* с, замужем с, брак заключён, брак расторгнут, брак зарегистрирован, уволен*, уволен* с, принят*, принят* с, работает с, работал* с, проживает с, отпуск с, состоит на учёте с, от:, больничный до, нетрудоспособ* до, регистрация до, регистрация есть до, действителен до, действительна до, годен до, вступили в брак, брак заключили, заключили брак, зарегистрировали брак, свадьба, окончено, закончено, начато, дата встречи:, дата беседы:, дата визита:, дата проверки:, дата подписания:, дата заключения:, дата подачи:, дата происшествия:, дата свадьбы:, дата анализа:, дата забора:, дата результата:, дата консультации:, дата собрания:, дата заседания:, дата обследования:, дата посещения:, дата родов:, дата регистрации:, дата звонка:
  uk  поступи*, дата надходження:, виписан*, дата виписки:, підписан*, помер*, дата:, дата видачі:, дата огляду:, дата операції:, на лікуванні з, на лікарняному з, госпіталізован*, прооперован*, шлюб зареєстрован*, шлюб розірван*, звільнен*, прийнят* на роботу, прийнят* з, працює з, відпустка з, уклали шлюб, шлюб уклали, зареєстрували шлюб, одружилися, лікарняний до, дійсний до, дійсна до, закінчено, розпочато, дата зустрічі:, дата бесіди:, дата візиту:, дата перевірки:, дата підписання:, дата укладення:, дата подання:, дата події:, дата аналізу:, дата забору:, дата результату:, дата консультації:, дата зборів:, дата засідання:, дата обстеження:, дата пологів:, дата звільнення:, дата реєстрації:
  ar  تاريخ الدخول, تاريخ الخروج, التاريخ:
  he  תאריך קבלה:, תאריך שחרור:, תאריך:
  ja  入院日, 退院日, 発行日
  ko  입원일, 퇴원일
  zh  入院日期, 出院日期, 入院, 出院, 签订日期, 日期:
`);

/** What leads to a mere year of somebody's life. */
export const yearWords = words(`
  de  verstorben, gestorben, geheiratet, geschieden, getrennt, eingebürgert, eingereist, bereits, schwangerschaftsabbruch, fehlgeburt, jahrgang, verstarb, starb, emigriert, eingewandert, operiert
  fr  né en, née en, décédé en, décédée en, dcd en, mort en, morte en, marié en, mariés en, mariée en, divorcé en, divorcée en, divorcés en, séparés en, arrivé en, arrivée en, opéré en, opérée en, naturalisé en, naturalisée en, retraité depuis, veuve depuis, veuf depuis, classe, en france depuis, en suisse depuis, français depuis, française depuis
  it  nato nel, nata nel, deceduto nel, deceduta nel, morto nel, morta nel, sposato nel, sposata nel, sposati nel, separati nel, divorziati nel, operato nel, operata nel, arrivato nel, arrivata nel, vedova dal, vedovo dal, classe, italiano dal, italiana dal, irreperibile dal, in italia dal
  nl  overleden, getrouwd, gehuwd, gescheiden, geëmigreerd, genaturaliseerd, overleed, geopereerd, sinds
`);

/** What happens to people, where the verb stands behind the date: "am 3.5.2024 verstorben". */
export const participles = words(`
  pl  przyjęty, przyjęta, wypisany, wypisana, operowany, operowana, zmarł, zmarła, zatrudniony, zatrudniona, zwolniony, zwolniona, stawił się, stawiła się, stawili się, stawił(a) się, urodził się, urodziła się, zbadany, zbadana, przesłuchany, przesłuchana, zatrzymany, zatrzymana, przede mną, zgłosił się, zgłosiła się
  de  aufgenommen, entlassen, operiert, verstorben, starb, verstarb, geheiratet, geschlossene Ehe, geschieden, eingestellt, eingetreten, untersucht, vorgestellt, vorstellte, verlegt, geboren, festgenommen, vernommen, unterzeichnet, unterschrieben, eingeschult, eingezogen, ausgezogen, getauft, begutachtet
  nl  opgenomen, ontslagen, geopereerd, overleden, overleed, getrouwd, gehuwd, gescheiden, onderzocht, geboren, aangehouden, verhoord, ondertekend, in dienst, ziekgemeld, gedoopt, verhuisd
  cs  přijat, přijata, propuštěn, propuštěna, operován, operována, zemřel, zemřela, vyšetřen, vyšetřena, narozen, narozena, narodil se, narodila se, se dostavil, se dostavila, se dostavil(a), zadržen, zadržena, vyslechnut, vyslechnuta, oddáni, hospitalizován, hospitalizována
  sk  prijatý, prijatá, prepustený, prepustená, operovaný, operovaná, zomrel, zomrela, narodený, narodená, sa dostavil, sa dostavila, hospitalizovaný, hospitalizovaná
  ru  поступил, поступила, выписан, выписана, оперирован, оперирована, прооперирован, прооперирована, умер, умерла, родился, родилась, уволен, уволена, задержан, задержана, осмотрен, осмотрена, госпитализирован, госпитализирована, обратился, обратилась
  uk  поступив, поступила, виписаний, виписана, прооперований, прооперована, помер, померла, народився, народилася, звільнений, звільнена, затриманий, затримана, госпіталізований, госпіталізована
`);

/** What happens to people, with "le", "du" and the like before the day. */
export const eventNouns = {
  fr: words(`
    fr  séance, réunion, assemblée, accident, entré, entrée, entrés, agression, vol, chute, sinistre, incident, survenu, survenue, audience, audition, opération, opéré, opérée, intervention, hospitalisation, hospitalisé, hospitalisée, séjour, transféré, transférée, scanner, irm, radio, radiographie, échographie, prélèvement
    fr  arrêt de travail, en arrêt, mariage, marié, mariée, mariés, divorcés, séparés, dcd, décédé, décédée, décès, absent, absente, absence, hébergé, hébergée, embauché, embauchée, licencié, licenciée
  `),
  it: words(`
    it  seduta, riunione, assemblea, incidente, entrato, entrata, infortunio, aggressione, caduta, furto, sinistro, avvenuto, avvenuta, accaduto, accaduta, udienza, ricovero, ricoverato, ricoverata, degente, accesso, dimesso, dimessa, operato, operata, intervento, trasferito, trasferita, rmn, rm, tac, ecografia, radiografia, rx, prelievo
    it  malattia, assente, assenza, sposato, sposata, sposati, coniugati, matrimonio, separati, divorziati, deceduto, deceduta, morto, morta, decesso, assunto, assunta, assunzione, licenziato, licenziata, convivenza
  `),
};

/** Before the day on which a mail was sent. */
export const mailDateWords = words(`
  en  sent:
  pl  wysłano:
  de  gesendet:
  fr  envoyé:, envoyé le:
  es  enviado:, enviado el:
  it  inviato:
  nl  verzonden:
  pt  enviado:, enviado em:, enviada:, enviada em:
  cs  odesláno:
  ru  отправлено:
`);

/** How letters begin, as patterns. A date above is that of the letter. */
export const salutations = [
  'Dear|To whom',
  'Szanown|Drog[ia]',
  'Sehr geehrt|Liebe|Guten Tag',
  'Madame|Monsieur|Ch(?:er|ère)|Ma(?:ître| )',
  'Estimad|Querid|Muy ',
  'Gentil|Egregi|Spett|Car[oaie] ',
  'Geachte|Beste|Lieve',
  'Exm[oa]|Prezad|Car[oa] ',
  'Vážen|Mil[ýá]|Drah',
  'Sayın',
  'Уважаем|Шановн|Дорог',
  'السيد|לכבוד',
];

/**
 * English needs only "passport", since "no" or "number" may come between the label and its value
 * through `numberWords`. Other languages need more entries: German joins the two into one word,
 * "reisepassnummer", and in Czech the noun changes its form after the word for number, so "číslo
 * pasu" cannot be put together from "cestovní pas". Russian and Ukrainian list the cases one by
 * one, паспорт, паспорта, паспортом, while Polish has a stem with a star. The Polish "nr
 * paszportu" and the Russian "паспорт серии" stand in `identityCardWords`, so a change to
 * passports has to look there too.
 */
export const passportWords = words(`
  en  passport
  pl  paszport*
  de  reisepass, reisepass-nr., reisepassnummer, passnummer
  fr  passeport
  es  pasaporte, pasaporte nº, n.º de pasaporte, número de pasaporte
  it  passaporto
  nl  paspoort, paspoortnummer
  pt  passaporte, passaporte n.º, número do passaporte
  cs  cestovní pas, číslo pasu
  sk  cestovný pas, číslo pasu
  tr  pasaport
  ru  паспорт, паспорта, паспортом, загранпаспорт
  uk  паспорт, паспорта, паспортом
  ar  جواز السفر, جواز سفر
  he  דרכון
  ja  パスポート, 旅券
  ko  여권, 여권번호
  zh  护照, 護照
`);

/**
 * Names of the licence to drive; number plates and chassis numbers stand in `memberWords`. A row
 * covers every country that writes the language: in Spanish "permiso de conducir" is used in Spain
 * and "licencia de conducir" in Latin America, and in Portuguese "carta de condução" belongs to
 * Portugal and "cnh" to Brazil. Polish, Czech, Slovak and Russian add the inflected phrase,
 * because both of its words may change, as in "řidičský průkaz" and "řidičského průkazu". Some
 * entries have a wider everyday meaning, such as "patente", "habilitação" or "права", which is
 * also the Russian word for rights.
 */
export const drivingLicenceWords = words(`
  en  driver's license, drivers license, driver license, driving licence, driving license, gdl, cdl, dl, dl#, d/l, drivers lic, driver lic, lic no, op lic, provisional licence
  pl  prawo jazdy, prawa jazdy, prawem jazdy
  de  führerschein, führerscheinnummer, führerschein-nr.
  fr  permis de conduire
  es  permiso de conducir, licencia de conducir, carnet de conducir, carné de conducir, licencia de manejo, licencia de conductor, brevete, permiso de conducción
  it  patente di guida, patente
  nl  rijbewijs, rijbewijsnummer
  pt  carta de condução, cnh, carteira de motorista, habilitação, carta n.º, carta de motorista
  cs  řidičský průkaz, řidičského průkazu
  sk  vodičský preukaz, vodičského preukazu
  tr  sürücü belgesi, ehliyet
  ru  водительское удостоверение, водительского удостоверения, ву, в/у, права
  uk  посвідчення водія, ву
  ar  رخصة القيادة, رخصة قيادة
  he  רישיון נהיגה
  ja  運転免許証, 免許証番号
  ko  운전면허, 운전면허번호
  zh  驾驶证, 駕駛執照
`);

/**
 * Wider than its name: besides cards it holds residence permits and the personal, tax and social
 * security numbers that serve as identity in a country, such as "bsn", "codice fiscale", "cpf" and
 * "снилс". Numbers of firms are here too, like "ičo", "cnpj" and "огрнип", and a person who trades
 * alone has one of these. The German "ahv-nr." and "sv-nr." stand in `healthNumberWords` as well,
 * where the check digit is not asked for. Abbreviations are listed with and without points, as in
 * "dni" and "d.n.i.", and "c.i." is needed in both the Spanish and the Italian row.
 */
export const identityCardWords = words(`
  en  id card, identity card, national id, ni number, national insurance no, national insurance number, social security number, identification number
  pl  dowód osobisty, dowód os., dow. os., dowodu osobistego, dowodem osobistym, dowodu, dowód nr, dow. osob., d.o., do nr, nr dowodu, numer dowodu, legitymacja szkolna, legitymacja studencka, karta pobytu, karta pobytu nr, nr paszportu, numer paszportu
  de  personalausweis, personalausweisnummer, ausweisnummer, ausweis-nr., pers.-ausw.-nr., ausw.-nr., ausweis nr., aufenthaltstitel, aufenthaltstitel nr., ahv-nr., ahv-nummer, sv-nr., sv-nummer, svnr., sozialversicherungsnummer, rentenversicherungsnummer, rv-nummer, rv-nr.
  fr  carte d'identité, carte nationale d'identité, cni, nam, ramq, n° ramq, no d'assurance maladie, numéro d'assurance maladie, nas, titre de séjour, titre de séjour n°, carte de séjour, récépissé n°, n° étranger, permis b n°, permis c n°, carte d'identité n°, cin, n° fiscal, numéro fiscal, spi, référence de l'avis
  es  dni, d.n.i., nie, nif, dni/nie, documento de identidad, cédula, cédula de ciudadanía, c.i., c.i. n°, c.i. nº, cédula de identidad, cédula n°, cédula nº, c.c., c.c. no., carnet de identidad, carné de identidad, nº de identificación, número de identificación, d.n.i nº, l.e., l.c., c.i.f., cédula de extranjería, c.e., tarjeta de identidad, t.i., permiso de residencia, tie, libreta de enrolamiento, cc, c.c. nº
  it  carta di identità, carta d'identità, c.i., codice fiscale, c.f., cod. fisc., permesso di soggiorno, permesso di soggiorno n., p.iva, p. iva, partita iva, part. iva, c.f./p.iva, c.f. e p.iva, c.i. n., carta d'identità n., c.i.e., cie, cf, codice fiscale/p.iva
  nl  identiteitskaart, id-kaart, bsn, burgerservicenummer, id-nummer, identiteitsbewijs, identiteitsbewijs nr., rijksregisternummer, rijksregisternr., rijksregister nr., rr nr., insz, insz-nummer, v-nummer, documentnummer
  pt  cartão de cidadão, bilhete de identidade, rg, cpf, nif, contribuinte n.º, cc n.º, c.c. n.º, c.c., n.º cc, b.i., bi n.º, nif/nipc, nipc, n.i.f., n.º de contribuinte, nº contribuinte, contribuinte, contribuinte nº, número de identificação fiscal, número de identificação civil, id. civil, documento de identidade, doc. identidade, carteira de identidade, r.g., rg n.º, rg nº, c.p.f., cpf/mf, cpf nº, cnpj, cnpj/mf, rne, crnm, título de residência, autorização de residência
  cs  občanský průkaz, občanského průkazu, op č., rodné číslo, r. č., číslo občanky, občanka, občanka č., občanku, č. op, čop, op, průkaz totožnosti, průkaz totožnosti č., rč, r.č, rodné č., ičo, ič, dič, povolení k pobytu
  sk  občiansky preukaz, občianskeho preukazu, číslo občianskeho, občiansky, č. op, op č., op, rodné číslo, r. č., rč, ičo, dič, povolenie na pobyt
  tr  kimlik, kimlik kartı, kimlik no, tc kimlik no, t.c. kimlik no
  ru  удостоверение личности, инн, снилс, паспорт серии, инн физлица, свидетельство о рождении, свидетельства о рождении, вид на жительство, военный билет, страховое свидетельство, огрн, огрнип, кпп, птс серии
  uk  посвідчення особи, рнокпп, іпн, ідентифікаційний код, ідентифікаційний номер, посвідка на проживання, свідоцтво про народження, військовий квиток, єдрпоу
  ar  بطاقة الهوية, رقم الهوية, الهوية
  he  תעודת זהות, ת.ז., ת"ז
  ja  身分証明書, 在留カード
  ko  신분증, 외국인등록번호
  zh  身份证, 身份證
`);

/**
 * Numbers that a hospital, a laboratory or a doctor gives to a patient, a stay, a sample, a
 * prescription or a sick note. The word after the label can change its meaning: "l4 nr" here leads
 * to the number of a sick note, while "l4 od" in `eventWords` leads to the day it begins. Some
 * entries are not medical by themselves: the Polish "nr zlecenia" stands in `caseWords` as well,
 * and "numer karty" in `memberWords`. In the Portuguese row "utente" is a patient, whereas in the
 * Italian rows of the user name groups the same word is a user.
 */
export const patientWords = words(`
  en  patient id, patient no, patient number, mrn, medical record, medical record no, medical record number, chart no, record no, uhid, ip no, ipd no, op no, opd no, lab no, visit no, csn, hospital id, hospital no, hospital number, admission no, encounter id, specimen id, accession no, sample id
  pl  id pacjenta, nr pacjenta, numer pacjenta, nr historii choroby, historia choroby nr, historii choroby, nr kartoteki, księga główna, nr księgi głównej, numer karty, karta pacjenta, nr badania, kod próbki, nr księgi, nr ks. gł., ks. gł., nr ks. głównej, nr opaski, nr skierowania, nr zlecenia, kod recepty, nr recepty, nr wizyty, zla, e-zla, seria i numer zla, nr zwolnienia, zwolnienie lekarskie nr, l4 nr
  de  patientennummer, patienten-nr., patienten-id, patient-nr., fallnummer, fall-nr., aufnahmenummer, aufnahmezahl, fallzahl, krankenaktennummer, pat.-nr., pat.-id, patientennr., patienten-nummer, pat.nr., fallnr., fall-id, aufnahme-nr., aufnahmenr., auftragsnummer, auftrags-nr., probennummer, proben-nr., befund-nr., befundnummer, histologie-nr., journalnummer, journal-nr.
  fr  numéro de patient, n° patient, n° de dossier, numéro de dossier, dossier patient, dossier médical, ipp, n° séjour, n° de séjour, séjour n°, nda, iep, n° iep, n° d'admission, n° admission, n° de venue, n° d'examen, n° examen, examen n°, n° d'accession, n° de demande, demande n°, n° de dossier médical, dossier no, no dossier, no de dossier, no d'usager, n° ipp, étiquette n°
  es  historia clínica, nº historia clínica, nhc, id paciente, número de paciente, h.c., hª clínica, hª cª, nº historia, n.º historia, nº de historia, historia nº, hc nº, n.h.c., nº hc, cédula de paciente, nº de paciente, expediente clínico, ficha nº, ficha clínica, nº de ficha, nº de muestra, nº petición, nº de petición, nº episodio, nº de episodio, hª, hª nº
  it  cartella clinica, n. cartella, cartella n., codice paziente, id paziente, n. nosologico, nosologico, cod. nosologico, n. accettazione, accettazione n., n. caso, caso n., n. ricovero, ricovero n., n. richiesta, richiesta n., n. referto, referto n., n. esame, esame n., id esame, cod. paziente, n. cartella clinica, campione n., provetta n., impegnativa n., nre
  nl  patiëntnummer, patiëntnr, patiëntennummer, dossiernummer, patiënt-id, patnr., pat.nr., dossiernr, dossier nr., opnamenummer, monsternummer, labnummer, labnr., aanvraagnr., zorgtrajectnummer
  pt  processo clínico, número de utente, nº de utente, prontuário, id do paciente, n.º utente, utente n.º, utente nº, nº utente, sns n.º, n.º sns, nº sns, n.º processo clínico, processo clínico n.º, n.º de processo clínico, prontuário nº, prontuário n.º, nº do prontuário, registro nº, n.º episódio, n.º de episódio, nº de atendimento, atendimento nº, amostra, n.º amostra, ficha nº, carteirinha, nº da carteirinha, carteirinha nº, matrícula do plano
  cs  číslo pacienta, id pacienta, chorobopis, číslo chorobopisu, č. pacienta, id pac., číslo vzorku, č. vzorku, číslo žádanky, č. žádanky, číslo receptu, erecept, č. chorobopisu, číslo dokumentace, neschopenka č., č. neschopenky, číslo neschopenky, edpn
  sk  číslo pacienta, id pacienta, chorobopis, zdravotná dokumentácia, č. pacienta, číslo vzorky, č. žiadanky, číslo receptu, č. chorobopisu, pn č.
  tr  hasta no, hasta numarası, protokol no
  ru  номер пациента, история болезни, истории болезни, медкарта, медицинская карта, медицинской карты, и/б, и/б №, ист. болезни, история болезни №, амб. карта, амбулаторная карта, амбулаторной карты, а/к, карта амбулаторного больного, больничный лист, больничный лист №, листок нетрудоспособности, лист нетрудоспособности, элн, эл. больничный, направление №, номер направления, рецепт №, исследование №, номер пробы
  uk  номер пацієнта, історія хвороби, історії хвороби, медична картка, медичної картки, медичної карти, і/х, амб. картка, амбулаторна картка, лікарняний лист, листок непрацездатності, направлення №, рецепт №, еленаправлення
  ar  رقم المريض, رقم الملف, الملف الطبي
  he  מספר מטופל, תיק רפואי
  ja  患者番号, 患者ID, カルテ番号, 診察券番号
  ko  환자번호, 환자 번호, 차트번호, 등록번호
  zh  患者编号, 病历号, 病案号, 住院号, 门诊号, 病歷號
`);

/** Numbers whose check digit is not asked for behind these words: a scan may have misread one. */
export const healthNumberWords = words(`
  en  nhs no, nhs number
  de  sv-nr., sv-nummer, svnr., sozialversicherungsnummer, sozialversicherungs-nr., ahv-nr., ahv-nummer
  fr  immatriculation, nss, nir, n° insee, avs, niss, registre national, n° national, rn, nn, ss, sécu, sécurité sociale
  es  nss, n.s.s., run:, nis, sip
  it  avs
  pt  sns, nis, cns
`);

/** What an insurer's paper is called, and a letter's reference. Only a long number behind it is meant. */
export const policyWords = words(`
  en  policy, ref
  pl  polisa, polisy, polisę, polisie
  de  versicherungsschein, police, *versicherung, versicherungspolice, versicherungsvertrag, policennummer, policen-nr.
  fr  police, police d'assurance
  es  póliza
  it  polizza
  nl  polis, *verzekering, polis nr.
  pt  apólice n.º, apólice nº, n.º da apólice
  cs  pojistka, pojistky, pojistku
  sk  poistka, poistky, poistku
`);

/**
 * Here the label mostly names the number itself, as "policy number" or "nr polisy" does, while
 * `policyWords` holds the bare name of the paper, behind which only a long number is meant. Moving
 * an entry from one to the other therefore changes what may follow it. Russian and Ukrainian have
 * no row there, so their bare "полис" and "поліс" are listed here. The Italian "polizza" is in
 * both groups. Membership words are divided as well: "member id" stands here, but "member no" and
 * "membership id" are in `memberWords`.
 */
export const insuranceWords = words(`
  en  share code, insurance no, insurance number, insurance id, member id, policy no, policy number, policy #, health plan id, group number
  pl  nr polisy, numer polisy, polisa nr, nr ubezpieczenia, seria i nr polisy, polisa oc, polisa oc nr, polisa seria, nr certyfikatu, nr pojazdu
  de  versicherungsnummer, versicherungs-nr., versichertennummer, versichertennr., versicherungsnr., versicherten-nr., krankenversichertennummer, vers.-nr., vers.nr., vertragsnr., vers.-schein-nr., versicherungsschein-nr., versicherungsscheinnummer, vsnr, kvnr, kv-nummer, versichertenkarte, kartennummer
  fr  numéro d'assuré, n° assuré, n° d'adhérent, n° de police, mutuelle, n° mutuelle, n° de mutuelle, mutuelle n°, n° d'assurance, assurance n°
  es  número de póliza, nº de póliza, número de asegurado, número de afiliado, nº afiliación, nº de afiliación, c.c.c., ccc
  it  numero di polizza, polizza n., tessera sanitaria, polizza, n. polizza, assicurazione n., n. assicurazione
  nl  polisnummer, verzekeringsnummer, polisnr, verzekerdennummer, verzekerdenr., verzekeringsnr., verz.nr., lidnummer ziekenfonds, uzovi
  pt  número da apólice, apólice, cartão nacional de saúde
  cs  číslo pojištěnce, číslo pojistky, č. pojistky, pojistná smlouva, pojistná smlouva č., č. pojistné smlouvy, číslo pojistné smlouvy, č. pojištěnce, č. poj., poj. č., zelená karta č.
  sk  číslo poistenca, číslo poistky, č. poistky, poistná zmluva, poistná zmluva č., č. poistnej zmluvy, číslo poistnej zmluvy, č. poistenca
  tr  poliçe no
  ru  полис омс, полис, номер полиса, полис №, полиса, полис осаго, полис каско, осаго, каско, дмс, полис дмс, страховой полис, енп
  uk  поліс, номер поліса, поліс №, поліс осцпв, страховий поліс
  ar  رقم التأمين, رقم الوثيقة
  he  מספר פוליסה
  ja  保険者番号, 被保険者番号, 証券番号
  ko  보험증번호, 증권번호
  zh  保单号, 医保卡号, 保險單號
`);

/**
 * References of courts, police, offices, insurers' claims and service desks. In the English row
 * "ref:" and "reference:" carry a colon, because the bare "ref" is in `policyWords`, where a long
 * number has to follow. Points and spaces vary from one office to the next, so the forms are
 * spelled out: "č. j.", "č.j" and "čj", or "вх.№" and "вх. №". Russian gives the cases дело №,
 * дела № and делу №. In a phrase such as "sygn. akt i instancji" the words between the label and
 * the number are part of the entry, as they would otherwise part the two.
 */
export const caseWords = words(`
  en  case no, case number, case id, file no, file number, claim no, claim number, our ref, your ref, ref:, reference:, our reference, your reference, reference no, reference number, under reference, civil action no, criminal no, docket, case ref, case reference, file ref, matter no, matter number, matter ref, appeal no, appeal number, petition no, petition number, application no, application number, application ref, planning ref, complaint no, complaint number, complaint ref, referral no, referral number, referral id, claim reference, disciplinary file, pulse id, fir no, c.s.r. no, csr no, o.s. no, c.c. no, w.p. no, i.a. no, crl. a. no, neutral citation, cad no, cad ref, log no, crime number, crime reference, incident number, incident ref, incident reference, urn, pncid, pnc id
  pl  sygn. akt, sygnatura, sygnatura akt, nr sprawy, numer sprawy, znak sprawy, nr szkody, numer szkody, nr akt, akta nr, sygn, sygn akt, nr postępowania, nr zgłoszenia, numer zgłoszenia, nr zgłoszenia szkody, szkoda nr, nr roszczenia, nr ref, nr skargi, nr wniosku, numer wniosku, wniosek nr, nr decyzji, decyzja nr, nr interwencji, nr zdarzenia, rsd, niebieska karta nr, nr niebieskiej karty, nk nr, sygn. km, nr ewidencji, unp, ds., sygn. ds, nr reklamacji, numer reklamacji, reklamacja nr, nr zlecenia, numer zlecenia, zlecenie nr, nr serwisowy, nr naprawy, id zgłoszenia, id sprawy, sygn. akt i instancji, sygn. akt sądu i instancji, sygnatura akt i instancji, znak
  de  ihr zeichen, unser zeichen, aktenzeichen, az., geschäftszeichen, gz., geschäftszahl, geschäftsnummer, geschäfts-nr., kassenzeichen, schadennummer, schadensfall, aktenz., az:, gesch.-z., gesch.z., unsere zeichen, ihre zeichen, unsere referenz, ihre referenz, referenz:, referenznummer, ref.-nr., ref. nr., aktennummer, akten-nr., dossiernummer, dossier-nr., verfahrensnummer, verfahrens-nr., prozessnummer, urkundenrolle, urkundenrolle nr., urk.-nr., urk.rolle nr., ur-nr., urnr., uvz-nr., urkundenverzeichnis nr., tagebuchnummer, tgb.-nr., einsatznummer, einsatz-nr., schaden-nr., schadennr., schadensnummer, schadensnr., schadenakte, vorgangs-id, vorgangsnr., chiffre, gz:, bescheid vom, dienstzeichen, registernummer, register-nr.
  fr  nos réf., vos réf., n/réf., v/réf., réf.:, référence:, n° rg, n° de rg, rg n°, rg:, r.g. n°, numéro de rôle, n° de pourvoi, pourvoi n°, dossier n°, numéro de sinistre, affaire n°, n/d, v/d, n.réf., v.réf., n. réf., v. réf., notre référence, votre référence, nos références, vos références, réf. dossier, réf. sinistre, sinistre no, sinistre n°, n° de sinistre, n° sinistre, dossier:, n° de dossier, affaire no, n° parquet, parquet n°, n° de parquet, n° minute, minute n°, minute:, n° d'instruction, n° de procédure, procédure n°, procédure:, répertoire général, pv no, p.v. n°, mandat n°, n° d'affaire, n° de plainte, plainte n°, n° de réclamation, réclamation n°, n° de devis, devis n°, ticket, incident n°, demande d'intervention, intervention n°, bon n°, bon de commande, commande n°, n° de commande, n° d'ordre, parcelle, cadastrée, cadastré section, cadastrée section
  es  su referencia, nuestra referencia, ref.:, expediente, autos, rollo, diligencias previas, juicio verbal, procedimiento ordinario, procedimiento nº, causa nº, siniestro, expte, expte. nº, exp., n.i.g., nig, causa n°, causa rol, rol n°, rol nº, rol:, rit, ruc:, radicado, radicado no., radicación, radicación no., rad., rad. no., carpeta de investigación, averiguación previa, juicio ordinario, juicio de amparo, procedimiento abreviado, juicio rápido, diligencias urgentes, d.p., ejecución, ejecutoria, recurso nº, recurso de apelación, atestado, denuncia nº, parte nº, parte n°, sumario nº, sentencia nº, auto nº, reclamación nº, solicitud nº, oficio nº, n/ref, s/ref, nuestra ref., su ref., ref. nº, referencia:, incidencia nº, ticket nº, caso nº, autorización no., autorización nº, protocolo, escritura nº, escritura n°, acta nº, ruc n°, causa ruc, ruc nº, ticket #, incidencia #, caso #
  it  vs. rif., ns. rif., rif.:, r.g., r.g. n., proc. n., procedimento n., sinistro n., rif. pratica, nostro riferimento, vostro riferimento, ns. riferimento, vs. riferimento, n/rif., v/rif., n. pratica, pratica n., pratica:, n. sinistro, sinistro:, n. fascicolo, fascicolo n., fasc. n., r.g.n.r., r.g.n.r. n., r.g. n.r., r.g.e., r.g. gip, r.g. trib., cronologico, cron. n., rep. n., repertorio n., racc. n., raccolta n., prot. n., protocollo n., n. protocollo, prot., preventivo n., n. preventivo, parcella n., ordine n., n. ordine, ticket n., ticket, richiesta intervento, intervento n., segnalazione n., n. segnalazione, reclamo n., scheda n., n. scheda, verbale n., bolla n., ddt n., cron.
  nl  zaaknummer, rolnummer, parketnummer, schadenummer, zaaknr, zaak-/rolnummer, rekestnummer, rolnr, a.r., ar nr., rep.nr., repertoriumnummer, notitienummer, mutatienummer, registratienummer, pv-nummer, pv nr, proces-verbaalnummer, bvh-nummer, meldingsnummer, incidentnummer, cjib-nummer, beschikkingsnummer, referentie:, referentienummer, referte:, uw referentie, onze referentie, uw ref., onze ref., o/ref., u/ref., kenmerk, schadenr, schadedossier, claimnummer, mutatierapport, rapportnummer, zaak nr., dossier:
  pt  vossa referência, nossa referência, processo n.º, processo nº, processo n., autos n., nº do processo, processo:, proc., n.º do processo, número do processo, autos nº, inquérito n.º, inquérito nº, inquérito policial nº, ip nº, nuipc, boletim de ocorrência, b.o., bo nº, bo n.º, tco nº, protocolo nº, protocolo n.º, nº do protocolo, sinistro, n/ref., n/ref.ª, v/ref., v/ref.ª, ref.ª, ref., referência:, ofício n.º, ofício nº, auto n.º, auto de notícia n.º, participação n.º, queixa n.º, reclamação n.º, reclamação nº, chamado nº, chamado #, ordem de serviço nº, os nº, o.s., ticket n.º, pedido n.º, expediente n.º, recurso n.º, apelação cível nº, agravo nº, habeas corpus nº, execução n.º, laudo nº, caso n.º, caso nº
  cs  spisová značka, č. j., číslo jednací, zn., naše značka, vaše značka, čj, č.j, sp.zn., sp. zn, spis č., pojistná událost č., č. pojistné události, číslo pojistné události, č. pu, pu č., č. škody, číslo škody, škodní událost č., č. škodní události, číslo škodní události, reklamace č., č. reklamace, číslo reklamace, reklamační protokol č., číslo žádosti, č. žádosti, žádost č., číslo tiketu, tiket č., tiket, ticket, incident č., číslo případu, případ č., č. případu, č. hlášení, evidenční č., čts, spisovou značkou, spisové značky, id požadavku, id hlášení
  sk  sp. zn., spisová značka, č. k., č. j., naša zn., naša značka, vaša zn., vaša značka, sp.zn., spis č., č.k., poistná udalosť č., č. poistnej udalosti, číslo poistnej udalosti, č. škody, reklamácia č., č. reklamácie, číslo žiadosti, č. žiadosti, tiket č., tiket, prípad č., čvs, čp, č. p.:
  tr  dosya no, esas no, karar no
  ru  дело №, дела №, делу №, номер дела, уд №, материал №, материал проверки №, кусп, убыток №, номер убытка, исполнительное производство №, ип №, и/п №, исполнительный лист, вх.№, исх.№, вх., исх., рег. №, регистрационный №, на №, заявление №, претензия №, тикет, инцидент №, реестр №, зарегистрировано в реестре №, в реестре за №, уид, уип, id обращения, id заявки
  uk  справа №, справи №, номер справи, провадження №, єрдр, жєо №, вих. №, вх. №, вих.№, вх.№, реєстр. №, скарга №, заява №, звернення №, тікет №, зареєстровано в реєстрі за №, єунсс, id звернення, id заявки
  ar  رقم القضية, رقم الدعوى, القضية رقم, الدعوى رقم
  he  תיק מס, מספר תיק, ת"א, ת"פ
  ja  事件番号
  ko  사건번호
  zh  案号, 案號
`);

/**
 * Only English, Polish, German and French have a row. Tax numbers of other languages are in
 * `identityCardWords`, for example "nif", "p.iva", "dič" and "инн", and so is the French "numéro
 * fiscal". The French row is mainly about firms and covers France, Belgium and Switzerland, with
 * "siret", "bce" and "ide". "siren" is an ordinary word in English and makes sense in the French
 * row only. The rules `pl-pesel` and `pl-nip` do not read this list: the first goes by the
 * checksum alone, the second by its own pattern for NIP.
 */
export const taxNumberWords = words(`
  en  vat no, vat number, vat reg no, vat registration number
  pl  pesel, nip
  de  ust-idnr., ust-id, umsatzsteuer-id, steuer-id, steueridentifikationsnummer
  fr  tva, tva intra, tva intracommunautaire, siret, siren, rcs, bce, n° d'entreprise, ide
`);

/**
 * Leads to accounts, cards, cheques, savings books and bank codes. A phrase that announces only
 * the last four digits belongs in `cardEndWords`, because so short a number needs a clearer lead.
 * Several words here have a second sense: "konto" and "účet" are also in `looseUserNameWords`,
 * since they mean a login as well as a bank account, and "číslo karty" and "номер карты" are also
 * in `memberWords`. What follows the word has to settle which is meant. An IBAN needs no label, as
 * the rule `iban` finds it by its form and checksum.
 */
export const accountWords = words(`
  en  account no, account number, acct, acct no, bank account, sort code, routing number, aba, routing, routing no, rtn, aba no, a/c, a/c no, acct number, acc no, acc number, account nos, s/c, sortcode, bsb, bsb no, ifsc, ifsc code, micr, micr code, transit no, transit number, institution no, roll number, cheque no, cheque number, cheque bearing no, check no, check number, card number, credit card, credit card no, debit card, debit card no, bank card, bank card no
  pl  nr konta, numer konta, nr rachunku, numer rachunku, rachunek bankowy, rachunku bankowego, konto nr, konto, na konto, rachunek, rachunek nr, na rachunek, nr rach., rach., nr kont., przelew na, konto bankowe
  de  kontonummer, konto-nr., bankverbindung, blz, kontonr., kto.-nr., kto.nr., kto, konto nr., depotnummer, depot-nr.
  fr  numéro de compte, n° de compte, rib, chèque n°, n° de chèque, livret, livret n°, compte n°, n° compte, ccp
  es  número de cuenta, nº de cuenta, cuenta corriente, clabe, cbu, cta., cta. cte., cta. corriente, c/c, cuenta nº, cuenta n°, nº cuenta, cuenta de ahorro, cuenta de ahorros, cuenta vista, cuenta rut, caja de ahorro, caja de ahorros, cvu, clabe interbancaria, tarjeta nº, nº de tarjeta, número de tarjeta, cuenta nro., cuenta no., domiciliación en la cuenta, cuenta
  it  numero di conto, conto corrente, c/c, assegno n., assegno, libretto n., libretto postale n., libretto, conto n., c/c n., n. conto, ccp
  nl  rekeningnummer, rekeningnr., rek.nr., rek. nr., rekening nr., bankrekening
  pt  número da conta, conta corrente, conta bancária, nib, conta n.º, conta nº, nº da conta, n.º da conta, c/c, cc nº, ag., agência nº, conta poupança, cta., nº de conta, cartão n.º, cartão nº, número do cartão, conta, op 013 conta
  cs  číslo účtu, bankovní účet, účet, účet č., č. účtu, č.ú., č. ú., na účet, na účtu, účtu, z účtu, číslo karty
  sk  číslo účtu, bankový účet, účet, účet č., č. účtu, č.ú., na účet, na účte, účtu
  tr  hesap no, hesap numarası
  ru  расчетный счет, р/с, номер счета, к/с, корр. счет, на счёт, р/сч, расч. счёт, к/сч, карта, карту, на карту, карта сбера, номер карты, бик
  uk  рахунок, р/р, номер рахунку, на рахунок, картка, на картку, номер картки, iban
  ar  رقم الحساب, الحساب البنكي
  he  מספר חשבון, חשבון בנק
  ja  口座番号, 普通, 普通預金, 当座預金
  ko  계좌번호, 계좌
  zh  银行账号, 账号, 银行卡号, 卡号, 银行, 銀行帳號, 帳號
`);

/**
 * These entries end in a sign or form a whole phrase, such as "user:", "my login is" or "mi
 * usuario es", so that what comes next is the name. The same word without a sign belongs in
 * `looseUserNameWords`, where the value must also look like a user name: "identifiant:" is here
 * and "identifiant" is there. Dropping a colon here would lose that difference. The English row
 * also has the wording of system logs, as in "failed password for", where a user follows and not a
 * password, and the beginnings of profile addresses, where the name comes straight after the
 * slash.
 */
export const userNameWords = words(`
  en  accepted publickey for, accepted password for, failed password for, sudo:, session opened for user, invalid user, my username is, her username is, his username is, my user name is, my login is, user name:, user:, user id:, login:, login name:, screen name:, nickname:, nick:, account name:, actor:, created_by:, updated_by:, modified_by:, linkedin.com/in/, facebook.com/, instagram.com/, authentication failed for user, log in as, logs in as
  pl  nazwa użytkownika:, użytkownik:, użytkownika:, login:, nick:, konto użytkownika:
  de  benutzername:, benutzer:, anmeldename:, benutzerkennung:, kennung:, nutzername:, login-name:, accountname:
  fr  nom d'utilisateur:, identifiant:, utilisateur:
  es  nombre de usuario:, usuario:, mi usuario es, login:, nick:, instagram:, twitter:, telegram:, skype:
  it  nome utente:, utente:
  nl  gebruikersnaam:, gebruiker:, inlognaam:, accountnaam:, login:
  pt  nome de usuário:, nome de utilizador:, usuário:, utilizador:, meu usuário é, o meu utilizador é, login:, instagram:, telegram:, skype:, insta:
  cs  uživatelské jméno:, uživatel:, login:, přihlašovací jméno:, jméno uživatele:
  sk  používateľské meno:, používateľ:, login:, prihlasovacie meno:
  tr  kullanıcı adı:, kullanıcı:
  ru  имя пользователя:, логин:, пользователь:, ник:, учётка:, учётная запись:
  uk  ім'я користувача:, логін:, користувач:, нік:, обліковий запис:
  ar  اسم المستخدم:
  he  שם משתמש:
  ja  ユーザー名:, ユーザーID:, ログインID:
  ko  사용자 이름:, 사용자명:, 아이디:
  zh  用户名:, 使用者名稱:, 登录名:
`);

/** Where no sign follows, only what looks like a user name is one: "Benutzer ist fhuber2". */
export const looseUserNameWords = words(`
  en  username, user name is, login, logs in as, logged in as, signed in as, account name, handle, closed by, run by, restarted by, deployed by
  pl  login, loginem, loguje się jako, konto, użytkownik, nick, zalogowany jako, zalogowana jako
  de  benutzer, benutzername, benutzerkennung, kennung, anmeldename, login, account, konto
  fr  utilisateur, identifiant, login, compte, certificat de, session de, profil
  it  utente, login, account, profilo
  nl  gebruiker, gebruikersnaam, inlognaam, account
  cs  login, loginem, uživatel, uživatelské jméno, přihlašovací jméno, účet, přihlašuju se jako, přihlašuji se jako, hlásím se jako, přihlášen* jako
  sk  login, loginom, používateľ, používateľské meno, účet, prihlasujem sa ako, prihlásen* ako
  ru  логин, логином, юзер, ник, учётка, пользователь, захожу как, вхожу как
  uk  логін, логіном, нік, користувач, заходжу як
`);

/** What else a user name and its password are written behind: "vpn: obrandt / Kohouti2019". */
export const accessWords = words(`
  en  credentials, creds, access, vpn, ssh, ftp, sftp, portal, admin, account, staging, email, id
`);

/** Who has to do with a ticket or a change. */
export const ticketWords = words(`
  en  assignee:, assigned to:, assigned:, reporter:, reported by:, owner:, requester:, requested by:, created by:, opened by:, closed by:, resolved by:, updated by:, reviewer:, reviewers:, approved by:, watchers:, mentions:, reviewed-by:, signed-off-by:, acked-by:, tested-by:, run by, actor:, modified by:, changed by:, edited by:, merged by:, deployed by:, last login:
  pl  przypisany do:, przypisane do:, zgłaszający:, zgłosił:, zgłosiła:, osoba przypisana:, zamknął:, zamknęła:
  de  zugewiesen an:, zugewiesen:, bearbeiter:, bearbeiterin:, melder:, gemeldet von:, erstellt von:, geschlossen von:
  fr  assigné à:, affecté à:, rapporteur:, signalé par:, demandeur:, assigné:, assignée:, clos par, ouvert par, fermé par, traité par, résolu par, créé par, modifié par, pris en charge par, validé par, agent:, technicien:
  es  asignado a:, asignada a:, informador:, creado por:, abierto por:, cerrado por:, reportado por:, solicitado por:, resuelto por:, atendido por:, asignado:, actualizado por:, aprobado por:, informado por:
  it  assegnato a:, assegnata a:, segnalato da:, richiedente:, assegnato:, assegnata:, chiuso da, chiusa da, aperto da, aperta da, risolto da, creato da, modificato da, preso in carico da, presa in carico da, gestito da, operatore:, tecnico:
  nl  toegewezen aan:, behandelaar:, melder:, gemeld door:, aangemaakt door:, gesloten door:
  pt  atribuído a:, atribuída a:, relator:, criado por:, aberto por:, fechado por:, resolvido por:, atendido por:, atualizado por:, aprovado por:, reportado por:, atribuído:
  cs  přiřazeno:, řešitel:, nahlásil:, nahlásila:, vytvořil:, vytvořila:, uzavřel:, uzavřela:
  tr  atanan:, bildiren:, açan:, kapatan:
  ru  исполнитель:, заявитель:, назначено:, автор:, создал:, создала:, закрыл:, закрыла:
  uk  виконавець:, заявник:, призначено:, автор:, створив:, створила:, закрив:, закрила:
`);

/**
 * Nearly all entries end in a colon or in a word for "is", as "hasło to", "heslo je" and "ww is"
 * do, because a password can look like any other word and only a clear lead gives it away. Where
 * it is quoted without a sign, `passphraseWords` applies, and the bare "pin" or "wifi password" is
 * in `codeWords`. Names of settings such as an API key or a token are in `secretWords`. After
 * "heslo k" and "пароль от" the text first says what the password is for, so the value does not
 * follow directly.
 */
export const passwordWords = words(`
  en  *password:, *password hash:, *passwd:, *passphrase:, *pwd:, *pass:, pw:, passcode:, password is, temporary password, new password, pin:, pin code:
  pl  hasło:, hasło to, hasło tymczasowe:, hasło startowe:, pin:, kod do drzwi:, kod do domofonu:
  de  passwort:, kennwort:, passwort ist, passwort lautet, neues passwort, pin lautet, zugangscode, pin-code:, wlan-schlüssel:, wlan-passwort:, wlan-key:, pw lautet, einmalpasswort:
  fr  mot de passe:, mdp:, mot de passe est, mot de passe provisoire:, mot de passe temporaire:, mot de passe wifi:, mdp provisoire:, mdp temporaire:, mdp wifi:, mdp est, mdp c'est, mot de passe c'est
  es  contraseña:, clave:, clave es, contraseña es, clave nueva:, contraseña nueva:, clave wifi:, contraseña provisional:, contraseña temporal:, clave provisoria:, password:, pass:, pin:
  it  parola d'ordine:, password provvisoria:, password temporanea:, nuova password:, password wifi:, pass:, password è, parola chiave:
  nl  wachtwoord:, wachtwoord is, nieuw wachtwoord, tijdelijk wachtwoord, wifi-code:, wifi-wachtwoord:, toegangscode, ww:, ww is
  pt  senha:, palavra-passe:, senha é, senha nova:, senha provisória:, senha temporária:, senha do wifi:, palavra-passe é, password:, pass:, pass é, a password é, pin:, código de acesso:
  cs  heslo:, heslo je, pin:, heslo k
  sk  heslo:, heslo je, pin:
  tr  şifre:
  ru  пароль:, пин:, пин-код:, код домофона:, пароль от
  uk  пароль:, пін:, пін-код:
  ar  كلمة المرور:, كلمة السر:
  he  סיסמה:, סיסמא:
  ja  パスワード:
  ko  비밀번호:, 암호:
  zh  密码:, 密碼:, 口令:
`);

/** What opens a door, a safe or an account. A short code follows. */
export const codeWords = words(`
  en  alarm code, door code, gate code, entry code, entrance code, access code, key safe, keysafe, keysafe code, key code, keypad code, safe code, combination, padlock code, padlock, garage code, remote code, building code, house code, flat code, shed code, office code, lift code, barrier code, buzzer code, security code, unlock code, phone code, screen lock, pin, pin code, code to the door, code for the door, code for the gate, code for the safe, cvv, cvc, lockbox, lock box, lockbox code, gate is, keypad, pyxis code, float code, front gate, side gate, passcode, bitlocker, bitlocker key, recovery key, alarm, is set with, opens with, unlocks with, open with, lock code, bike store, shutter code, locker code, recovery code, recovery codes, backup code, backup codes, one-time code, one-time password, otp, verification code, login code, 2fa code, activation code, wifi code, wi-fi code, wifi password, wi-fi password, wifi, wifi key
  de  türcode, tür-code, haustürcode, eingangscode, torcode, safe-code, safecode, tresorcode, schlüsselcode, schlüsselkasten, schlüsselsafe, schlüsseltresor, alarmcode, alarmanlage, zutrittscode, zugangscode, pin, pin-code, pin-nummer, geheimzahl, entsperrcode, handy-pin, code ist, code lautet, neuer code, der code
  fr  digicode, code du portail, code portail, code portillon, code de la porte, code porte, code d'entrée, code entrée, code immeuble, code de l'immeuble, code garage, code du garage, digicode garage, code de l'alarme, code alarme, code du coffre, code coffre, code du cadenas, boîte à clés, boîte à clé, code pin, code secret, code de la carte, code carte, code du badge, code wifi, code du wifi, code de déverrouillage, code du téléphone, code sim, code puk, code de validation, code de vérification, code d'accès, interphone
  it  codice porta, codice della porta, codice portone, codice del portone, codice nuovo del portone, codice cancello, codice del cancello, codice allarme, codice dell'allarme, codice antifurto, codice garage, codice del garage, codice box, codice ingresso, codice d'ingresso, codice accesso, codice di accesso, codice di sblocco, codice cassaforte, codice della cassaforte, codice lucchetto, codice cassetta, codice wifi, pin, codice bancomat, codice del bancomat, codice puk, codice di verifica, codice otp, combinazione, combinazione cassaforte, codice della *
  nl  deurcode, sleutelcode, kluiscode, sleutelkluis, sleutelkluisje, sleutelkastje, alarmcode, pincode, toegangscode, poortcode, code is, nieuwe code, de code
`);

/** What a quoted password follows without any sign: "the root password 'correct horse'". */
export const passphraseWords = words(`
  en  password, passphrase, pw, pwd, backup phrase, recovery phrase, seed phrase, mnemonic
  pl  hasło, hasłem, hasła, tymczasowe
  de  passwort, kennwort, passphrase
  fr  mot de passe, phrase secrète
  es  contraseña, clave, contraseña a, contraseña por, contraseña nueva, clave a, clave por, clave nueva, clave temporal, clave provisional, contraseña temporal, contraseña provisional, la pass, password
  it  password, passphrase
  nl  wachtwoord, wachtwoordzin
  pt  senha, palavra-passe, senha para, senha nova, senha provisória, senha temporária, a password, a pass
  cs  heslo, heslem, dočasné
  sk  heslo, heslom, dočasné
  ru  пароль, паролем, временный
  uk  пароль, паролем, тимчасовий
`);

/** Names of settings whose value is a key. */
export const secretWords = words(`
  en  *api key:, *api token:, *access key:, *access key id:, *secret key:, *secret access key:, *client secret:, *app secret:, *access token:, *auth token:, *refresh token:, *bearer token:, *private token:, *secret:, *token:, *credentials:, *encryption key:, *signing key:, *account key:, *shared access key:, *webhook secret:, *private key:, x-api-key:, *session id:, *sessionid:, *session key:, *app key:, *master key:, *service key:, *storage key:, *license key:, *hmac key:, *fernet key:, *jwt key:, *secret key base:, *auth key:, auth:, client key data:, phpsessid:, *sessid:, *session:, *sid:, *csrf token:, *xsrf token:, *remember token:, remember me:, session id, session, session token, authorization: bearer, authorization: basic, authorization: token
  pl  klucz api:
  de  api-schlüssel:
  fr  clé api:
  es  clave api:
`);
