import { words } from './words';

/* What people write around values, by language. How the words are compared: see `Rule`. */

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
  en  last4, last 4, last four, last 4 digits, last four digits, last four of card, last 4 of card, last four digits of card, card ending, card ending in, card ending with, card ends in, visa ending, visa ending in, mastercard ending, mastercard ending in, amex ending, amex ending in, account ending, account ending in, a/c ending, acct ending in, debit card ending, credit card ending, card no ending, card number ending, card last4, card_last4, card suffix
  es  tarjeta terminada en, terminada en, acabada en, tarjeta acabada en, visa terminada en, con visa, con tarjeta, con mastercard
  pt  cartão final, cartão com final, cartão terminado em, terminado em, final do cartão, com visa, com cartão
  fr  carte se terminant par, carte terminant par, terminant par, finissant par, qui finit par, cb finissant par, carte bancaire ****
  it  finisce con, che finisce con, finisce per, terminante con, terminanti con, che termina con, carta che finisce con
`);

/** Numbers under which somebody is known to a firm or an office. */
export const memberWords = words(`
  en  customer no, customer number, customer id, client id, client number, client no, subscriber no, meter no, serial no, serial number, badge, registration, registration no, registration number, vehicle registration, account id, employee id, employee no, employee number, staff id, member no, membership no
  en  gmc, gmc no, nmc pin, student id, badge no, order no, order id, booking reference, reservation no, vin, plate, license plate, licence plate, registration plate, number plate
  en  emp id, emp. id, emp no, emp. no, staff no, payroll no, payroll number, payroll id, service no, service number, collar no, warrant no, contract no, contract number, agreement no, agreement number, membership id, library card, loyalty card, clubcard
  en  user id, userid, customer ref, client ref, tenant id, tenancy id, subscriber id, contact id, person id, learner id, candidate no, candidate number, roll no, enrolment no, enrollment no, enrol. no, applicant id, applicant no, uin, upn, uln, employee #, customer #, member #, zendesk #, rego, reg, reg., registration mark, vrm, vrn, chassis no, engine no, imei
  en  sra id, sra no, gdc no, hcpc no, npi, ahpra, bar no, bar council no, licence no, licence number, license no, license number, permit no, permit number, booking ref, booking no, booking number, confirmation no, confirmation number, confirmation code, pnr, ticket no, ticket number, ticket id
  en  customer_no, loan, loan no, loan number, mortgage no, mortgage account no, utr, utr no, upi id, vpa, buckle no, grp, group no, cert mail, certified mail, certified mail no, recorded delivery, registered post, case id
  en  intake #, intake no, approval no, card no, provider no
  en  collar, shoulder no, payroll, passport copy, hosp
  en  gdc, hcpc, payroll ref, payroll reference, referral code
  en  tag no, license tag, flyer no, frequent flyer no, frequent flyer, loyalty no, badge number, holder's no, certificate no, certificate number
  en  your order, order ref, order reference, crm id, mpan, mprn, uid no, exhibit, exhibit no, evidence no, csa
  pl  nr klienta, numer klienta, id klienta, klient nr, umowa nr, numer umowy, nr umowy, nr licznika, numer licznika, nr seryjny, numer seryjny, nr pracownika, numer pracownika, nr ewidencyjny, nr ewid., nr zamówienia, nr rejestracyjny, nr rej., numer rejestracyjny, nr albumu, pwz, nr pwz
  pl  nr umowy kredytowej, nr abonenta, numer abonenta, nr kontrahenta, kod klienta, nr legitymacji, numer legitymacji, legitymacja nr, nr służbowy, numer służbowy, nr odznaki, nr rezerwacji, numer rezerwacji, nr biletu
  pl  nr karty, numer karty, nr karty klienta, nr ppe, ppe, nr gazomierza, nr wodomierza, nr licencji, nr uprawnień, nr rpp, nr ref., nr referencyjny, numer referencyjny, nr dziennika, nr polisy oc, vin, nr vin, nr nadwozia
  pl  nr rej, rej., nr dowodu rejestracyjnego, nr chipa, nr czipa, kwit nr, nr depozytu, imei, nr fabryczny, s/n
  pl  nr sł., nr służb., nr id.
  pl  rezerwacja, rezerwacja nr
  de  kundennummer, kunden-nr., kundennr., kunde nr., vertrag nr., mietkonto, zählernummer, zähler-nr., seriennummer, amtliches kennzeichen, personalnummer, personal-nr., mitgliedsnummer, mitglieds-nr., vertragsnummer, vertrags-nr., vertrag, matrikelnummer, kennzeichen, fahrgestellnummer, lanr, bsnr
  fr  numéro client, n° client, n° de client, client n°, contrat n°, abonné n°, immatriculée, immatriculé, référence client, matricule, n° de contrat, numéro de contrat, n° rpps, rpps, immatriculation, plaque
  es  nº de cliente, número de cliente, n.º de cliente, cliente n.º, cliente nº, cliente núm., nº de empleado, n.º de registro, nº de registro, número de registro, nº de empleado, nº de contrato, nº de socio, matrícula, referencia catastral, nº colegiado, colegiado, colegiada, nº col.
  it  codice cliente, numero cliente, n. cliente, cliente n., contratto n., numero di serie, targata, targato, matricola, numero contratto, codice contratto, targa, pod:, pdr:
  nl  klantnummer, klantnr., klant nr., aanslagnummer, meternummer, serienummer, personeelsnummer, contractnummer, lidnummer, kenteken, polisnr., agb, agb-code, big-nummer
  pt  nº de cliente, número de cliente, cliente n.º, cliente nº, contrato n.º, código do cliente, nº de contrato, matrícula, placa, cédula profissional
  cs  zákaznické číslo, číslo zákazníka, zákazník č., smlouva č., zakázka č., výrobní číslo, osobní číslo, číslo smlouvy, spz, rz
  cs  číslo klienta, č. klienta, klientské číslo, č. zákazníka, č. smlouvy, č. zakázky, číslo zakázky, zakázka, č. objednávky, číslo objednávky, obj. č., evidenční číslo, evid. č., ev. č., služební číslo, sl. č., č. sl.
  cs  služ. č., oeč, os. č., osobní č., č. průkazu, číslo průkazu, průkaz č., číslo legitimace, č. karty, číslo karty, č. elektroměru, číslo elektroměru
  cs  č. plynoměru, č. vodoměru, ean, eic, výr. č., č. podvozku, vin, reg. značka, registrační značka, reg. zn., číslo rezervace, č. rezervace, číslo čipu, č. čipu, ičp, ičz, imei, s/n
  cs  rezervace, rezervace č.
  sk  zákaznícke číslo, číslo zákazníka, osobné číslo, číslo zmluvy, ečv
  sk  číslo klienta, č. klienta, č. zákazníka, č. zmluvy, č. zákazky, číslo zákazky, číslo objednávky, č. objednávky, evidenčné číslo, evid. č., ev. č., služobné číslo, sl. č., os. č., č. preukazu, číslo preukazu, číslo karty
  sk  č. karty, výrobné číslo, č. elektromera, vin, evč, ečv:, číslo rezervácie, imei, s/n
  sk  rezervácia
  tr  müşteri no, müşteri numarası, sicil no, abone no, plaka
  ru  номер клиента, табельный номер, таб. №, лицев* сч*, л/с, номер договора, госномер, гос. номер
  ru  клиент №, лицевой счёт, лицевой счет, лс №, абонент №, номер абонента, абонентский номер, номер заявки, заявка №, номер обращения, обращение №, номер заказа, таб. номер, т/н, удостоверение №
  ru  служебное удостоверение №, жетон №, личный номер, пропуск №, билет №, студенческий билет, зачётная книжка №, номер карты, карта №, номер брони, бронь №, гос. рег. знак, рег. знак, г/н, гос.номер, г.р.з., грз, vin
  ru  номер кузова, птс, стс, номер счётчика, счётчик №, серийный номер, сер. №, инв. №, imei, s/n
  ru  бронь, бронирование
  uk  номер клієнта, табельний номер, особовий рахунок, о/р, номер договору, держномер
  uk  клієнт №, абонент №, номер заявки, заявка №, номер звернення, звернення №, номер замовлення, таб. №, посвідчення №, особистий номер, перепустка №, номер картки, картка №, номер бронювання, держ. номер, д.н.з.
  uk  днз, vin, лічильник №, серійний номер, imei
  uk  бронювання
  ar  رقم العميل, رقم الموظف, رقم الطلب, رقم اللوحة
  he  מספר לקוח, מס' לקוח, מספר עובד, מספר הזמנה, מספר רכב
  ja  お客様番号, 会員番号, 社員番号, 注文番号
  ko  고객번호, 면허번호, 회원번호, 사원번호, 주문번호, 차량번호
  zh  客户编号, 会员号, 工号, 订单号, 车牌号, 車牌
  de  kdnr., kd.-nr., kunden-id, kundenkonto, vertragskonto, vertragskontonummer, verbrauchsstelle, zählpunkt, zählpunktnummer, zählernr., marktlokation, malo-id, gerätenummer, geräte-nr., serien-nr., seriennr., imei, inventarnummer, inventar-nr.
  de  fahrgestellnr., fahrzeug-ident.-nr., fahrzeugidentifikationsnummer, kontrollschild, nummernschild, kfz-kennzeichen, kennz., kz., amtl. kennz., personalnr., pers.-nr., mitarbeiternummer, mitarbeiter-id, mitgliedsnr., mitglied nr., schülernummer, schüler-id
  de  buchungsnummer, buchungscode, reservierungsnummer, antragsnummer, antrags-nr., bg-nummer, bg-nr., gläubiger-id, mandatsreferenz, betriebsnummer, betriebs-nr., ik-nummer, institutionskennzeichen, parzellennummer, flurstück, flst., flst.-nr., parzelle nr., einlagezahl
  nl  klantnr, klantnummer:, cliëntnummer, cliëntnr., cliëntnr, debiteurnummer, debiteurnr., relatienummer, relatienr., lidnr., lidmaatschapsnummer, personeelsnr., medewerkernummer, studentnummer, studentnr., leerlingnummer, leerlingnr., stamnummer
  nl  serienr., chassisnummer, nummerplaat, ean-code, ean, meternr., boekingsnummer, reserveringsnummer, aanvraagnummer, incassant-id, machtigingskenmerk, mandaatreferte, riziv, riziv-nummer, erkenningsnummer, kvk, kvk-nummer, kvk-nr., ondernemingsnummer
  es  nº de abonado, contrato nº, nº contrato, número de contrato, cups:, cups, nº de colegiada, n.º de colegiado, colegiado nº, colegiada nº, col. nº, nº colegiada, núm. colegiado, legajo, nº de legajo
  es  nº de nómina, número de empleado, matrícula profesional, mat. prof., m.n., m.p., tarjeta profesional, t.p., cédula profesional, céd. prof., ced. prof., registro médico, reg. médico, r.m.
  es  nº s.s., nº seg. social, nº seguridad social, número de seguridad social, nº de seguridad social, nº afiliación ss, afiliación, naf, rfc:, r.f.c., curp, rut, r.u.t., cuil, cuit
  es  clave de elector, folio:, folio nº, folio no., nº de folio, nº de serie, número de serie, n/s, imei, nº de suministro, nº de cuenta contrato, pedido nº, nº de pedido
  es  número de pedido, reserva nº, localizador:, nº de reserva, código de reserva:, nº de alumno, número de control:, boleta:, carnet, carné, carnet nº, carné nº, tarjeta sanitaria
  es  nº tarjeta sanitaria, nº tsi, nº ss
  pt  crm, crp, oab, crea/*, coren, cro, crefito, cress, crn, crc/*, om:, om n.º, cédula n.º, nº mecanográfico, n.º mecanográfico, nº mec., n.º mec., nmec
  pt  nº de sócio, sócio n.º, sócio nº, niss, n.º niss, segurança social n.º, nº segurança social, n.º de aluno, nº de aluno, aluno n.º, aluno nº, viatura, viatura de matrícula, cpe, ra:, rgm:, siape
  pt  pis, pis/pasep, pasep, ctps, ctps n.º, ctps nº, título de eleitor, renavam, chassi, chassis, instalação:, unidade consumidora:, nº da instalação, contrato nº, n.º de contrato, pedido nº, pedido n.º
  pt  nº do pedido, reserva:, localizador:, código de reserva:, n.º de série, nº de série, número de série, imei, inscrição estadual, inscrição:, matrícula nº, matrícula n.º, nº de matrícula, ocp, nº oa
  pt  c.p. n.º, cp n.º
  es  rut n°, nit:, nit.
  es  col., credencial para votar, credencial de elector, clave de elector:, niv, nº de chasis, chasis, motor nº, nº de motor
  pt  benefício, benefício nº, nº do benefício, nb, artigo matricial
  de  chip, chip-nr., chipnummer, transponder, transpondernummer
  nl  chip, chipnummer, chipnr.
  es  mandato sepa, mandato, referencia de mandato, ref. mandato, ref. del mandato, id. del deudor
  pt  céd., céd. prof., ced. prof., mandato sepa, autorização de débito
  es  cip, cipa, nuhsa, tsi
  it  tg., tg, targhe
`);

export const parcelWords = words(`
  en  parcel, parcel no, parcel number, tracking, tracking no, tracking number, tracking id, tracking code, shipment no, shipment number, consignment no, consignment number
  pl  numer przesyłki, nr przesyłki, przesyłka nr, numer paczki, nr paczki, paczka nr, paczka, przesyłka, list przewozowy, nr listu przewozowego
  de  sendungsnummer, sendungs-nr., paketnummer, paket-nr., trackingnummer, sendung nr.
  fr  numéro de suivi, n° de suivi, numéro de colis, n° de colis, colis
  es  número de seguimiento, nº de seguimiento, n.º de seguimiento, número de envío, nº de envío
  it  numero di spedizione, codice di tracciamento, codice spedizione, lettera di vettura
  nl  track & trace, track en trace, track&trace, pakketnummer, zendingsnummer
  pt  código de rastreio, código de rastreamento, número de rastreio
  cs  číslo zásilky, číslo balíku, zásilka č.
  sk  číslo zásielky, číslo balíka
  tr  kargo takip no, takip no, gönderi no
  ru  трек-номер, номер посылки, номер отправления
  uk  трек-номер, номер посилки, ттн
`);

/** What makes an amount of the number before it. */
export const units = words(`
  -   PLN, EUR, USD, GBP, CHF, CZK, TRY, UAH, RUB, JPY, CNY, KRW, BRL, kg, km, m2, ha, mm, cm, MB, GB, KB, kB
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

export const phoneWords = words(`
  en  ph, reached on, reached at, contact no, tel, tel., phone, phone number, telephone, telephone number, mobile, mobile number, mob, cell, cellphone, fax, call, call me at, call me on, ph., mob., whatsapp
  pl  telefon*, tel. kom., kom., komórk*, faks, tel./fax, infolinia
  pl  tel:, kom:, nr tel, nr tel., numer telefonu, nr telefonu, dzwoni*, dzwoni* na, oddzwoni*, oddzwoni* na, zadzwoni* na, sms, sms na, wewn., pod nr, kontakt:, kontakt, gsm, whatsapp, blik na, blik
  de  telefonnummer, fon, mobil*, handy, handynummer, rufnummer, durchwahl, telefax, unter der nr., unter nr.
  fr  joindre au, tél, tél., téléphone, portable, port., mob, gsm, télécopie
  es  teléfono, teléfonos, fijo, tfno, tfno., móvil, celular, cel.
  it  telefono, telefoni, cellulare, cell., fisso, recapito
  nl  telefoon, telefoonnummer, telnr, tel.nr, mobiel
  pt  telefone, telemóvel, telem., tlm, tlm., telm, celular
  cs  telefonní číslo, mobil, volejte
  cs  tel:, telefon, telefon:, mob., mob:, tel. č., telefonní č., telefonu, telefonicky na, zavolejte na, zavolat na, volat na, volejte na, volat, na čísle, na tel., sms, sms na, kontakt, whatsapp, fax
  sk  telefónne číslo, mobil, volajte
  sk  tel:, telefón, mob., mob:, tel. č., telefónne č., zavolajte na, zavolať na, volať na, na čísle, na tel., sms, kontakt, whatsapp, fax
  tr  cep telefonu, cep, gsm no, faks no, sabit hat
  ru  тел, тел., телефон*, моб., мобильный, сот., факс
  ru  тел:, моб, моб:, моб. тел., сот. тел., дом. тел., раб. тел., номер телефона, звонить, звоните, позвонить, позвоните, звонить по, звоните по, перезвоните, перезвонить, связь, контакт, контакты, контактный телефон, ватсап
  ru  вотсап, whatsapp, вайбер, телеграм, смс, смс на, на сбер, сбп, по номеру
  uk  телефоном, мобільний, моб., факс
  uk  тел, тел., тел:, моб, моб:, номер телефону, телефон*, дзвонити, дзвоніть, подзвонити, подзвоніть, передзвоніть, контакт, контактний телефон, вайбер, телеграм, смс, за номером
  ar  هاتف, الهاتف, جوال, الجوال, محمول, موبايل, فاكس, تلفون
  he  טלפון, טל, טל', נייד, פקס, סלולרי
  ja  電話番号, 電話, 携帯, 携帯電話, ファックス, お電話
  ko  전화번호, 전화, 휴대폰, 휴대전화, 핸드폰, 연락처, 팩스
  zh  电话, 手机, 手机号, 手机号码, 联系电话, 電話號碼, 手機, 传真, 傳真
  de  telefon, tel.-nr., telnr., mobilnr., mobilnummer, handynr., tel. privat, privat, dienstl., erreichbar unter, zu erreichen unter, natel, festnetz, rückruf unter, whatsapp unter
  nl  gsm, gsm-nummer, gsm-nr, mob.nr., tel.nr., bereikbaar op, te bereiken op, bereikbaar via, doorkiesnummer, doorkiesnr., nummer is
  es  fono, fonos, telef., telf., telf, tlf., tlf, tfn., tf., tlfno., cel, celulares, whatsapp, wsp, wasap, wapp, wpp, nº de contacto, número de contacto, número de teléfono, llamar al, llámame al
  es  llámeme al, llámenme al, llamadme al, llamame al, me llama al, me llaman al, marcar al, escribir al, escríbeme al, escribime al, mi número es, mi número, su número es, su número, el número es
  es  línea fija
  pt  tel., contacto telefónico, fone, fones, telef., telf., tlf, tlf., tlfn, tel/whatsapp, whatsapp, whats, zap, wpp, contacto:, contato:, ligar para o, ligue para o, liga para o
  pt  ligar para, ligue para, liga-me para o, me liga no, liga no, chamar no, chama no, meu número é, meu número, o meu número é, número dele é, número dela é, o número é, n.º de telefone, número de telefone
  pt  nº de telefone, chave pix, pix
  fr  appeler au, appelez au, appelle au, appelez moi au, appelez-moi au, m'appeler au, rappeler au, rappelez au, rappelle au, contacter au, joignable au, contacter le, appeler le, num, numéro de téléphone, n° de tél, tél. fixe, fixe, cell., cellulaire, natel, ligne directe, urgence, whatsapp au
  it  chiamare al, chiamare il, chiamate il, chiama il, chiamami al, chiamami, risponde al, contattare il, contattare al, telefonare al, telefonare allo, num., numero, num. cell., tel. casa, tel. uff., uff., fisso, cell, natel, rispondono al
`);

export const birthWords = words(`
  en  bday:, date of birth, birth date, birthdate, birthday, dob, d.o.b., d.o.b, birth:, born
  pl  ur., urodz*, data urodzenia, data ur.
  pl  pogrzeb*, zmarł*, zgon*, śmierci
  pl  ur, ur:
  de  geb., geboren*, geburtsdatum, geburtstag
  fr  ddn, d.d.n., né le, née le, né(e) le, né à, née à, date de naissance, naissance
  es  fecha de nacimiento, fecha nac., f. nac., nac., nac. el, nacid*, nació
  it  data di nascita, nato, nata
  nl  geboortedatum, geb.dat., geboren
  pt  data de nascimento, data de nasc., nasc., d.n., nascimento, nascid*, nasceu
  cs  datum narození, narozen*, nar.
  cs  pohřeb*, pohřb*, zemřel*, úmrtí, smrti
  cs  nar, nar:, roč., ročník
  sk  dátum narodenia, narodený, narodená, nar.
  sk  pohreb*, zomrel*, úmrtie, smrti
  sk  nar, nar:
  tr  doğum tarihi, doğum, doğum tarihiniz, d.t.
  ru  дата рождения, родил*, д.р., рожд.
  ru  похорон*, умер*, скончал*, смерти
  ru  д/р, др:, дата рожд.
  uk  дата народження, народив*, народ., н.
  uk  похорон*, помер*, смерті
  ar  تاريخ الميلاد, تاريخ الولادة, مواليد
  he  תאריך לידה, יליד, ילידת
  ja  生年月日, 誕生日
  ko  생년월일, 출생일
  zh  出生日期, 出生年月日, 出生, 生日
  de  geb, geb.-datum, geb.-dat., geburtsdat., gebdat., jahrgang, jg.
  nl  geb.datum, geb. datum, gebdatum, geboortedat., geboortejaar, geb
  es  fecha de nac., fecha de nacim., f.nac., f. nacimiento, f/n, f.n., fnac, fecha nacimiento, fec. nac., n. el, cumple años el, cumple el
  pt  data nasc., dt. nasc., dt nasc, dt. nascimento, data de nasc, d. nasc., nasc, dn, d/n, aniversário, faz anos a, faz anos no dia, faz aniversário em
  es  nacimiento:, nacimiento el, nacido en fecha, nacida en fecha
  es  n.
  es  contrajeron matrimonio, contrajo matrimonio, se casaron, casados en, casado en, casada en, falleció en, murió en, ingresó en, ingresó por urgencias
  pt  contraíram matrimónio, contraíram matrimônio, casaram-se, casaram, casados em, faleceu em, morreu em, deu entrada
`);

/** What leads to another date of somebody's life, or to that of the paper. */
export const eventWords = words(`
  en  admitted, admitted on, admission:, admission date:, date of admission:, discharged, discharged on, discharge:, discharge date:, date of discharge:
  en  dictated, typed, rptd, op on, signed, signed on, signed and dated, dated, date:, date of visit:, seen on, examined on, married on, died, died on, deceased, hired on, start date:, start date, made as of, made on, handed down on
  en  held, held on, taken on, meeting date:, date of meeting:, next review:, next meeting:, review date:, date of review:, next appointment:, appointment:, hearing:, hearing date:, date of hearing:, date of incident:, incident date:, date of accident:, date of loss:, date of injury:, date of report:, report date:, reported on, date reported:, date of issue:, issue date:, issued on, date of letter:, date typed:, clinic date:, date of clinic:, date of service:, date of surgery:, date of procedure:, date of operation:, operation on, surgery on, procedure on, discharge on
  en  accident:, incident:, offence:, date of offence:, loss:, accident date:, transcript
  en  arrived, arrived on, departed on
  en  last review, committee minutes, minutes, next listing, listed for, adjourned to, relisted for
  en  dod:, next visit, next visit:, last visit:
  en  filed on, filed for divorce on, rec'd, recd, received on, next appt, booking appt
  en  delivered on, made his will on, made her will on, begins on, commences on, starts on, started on, continuous from, with effect from, first saw, first seen on, saw it on, moved in on, moved out on, left on
  en  on or about, on leave until, off until, signed off until, due back, back on, called on, phoned on, call-out on, met on
  en  edd, edd:, lmp, lmp:, slipped away on, passed on, passed peacefully on, died peacefully on, surgery, hip surgery, knee surgery, operation, visit on, issued, ordained on, baptised on, christened on
  en  admit:, adm:, d/c:, disch:, dol:, dol, doi:, dos:, doa:, seen:, date seen:, diagnosed, diagnosed on, spoke on, statement dated, letter of, mail of, email dated
  en  date of death:, passed away on, date of marriage:, date of separation:, separated on, divorced on, date of hire:, hire date:, hire date, resigned on, dismissed on, terminated on, employed since, employed from, commenced employment on, commenced on, joined on, order made on, order dated, agreement dated, letter dated, letter of, email of, memo dated, dated this, executed on, sworn on, affirmed on, date of order:, date of decision:, decision date:, invoice date:, date received:, date collected:, sample date:, collected on, last seen on, last worked on, booked, booked for, due on, interviewed on, arrested on, charged on, sentenced on, convicted on, expiry date:, visit on, referred on, reviewed on, assessed on, accident on, incident on
  pl  przyjęt*, przyjęt* dnia, przyjęt* w dniu, data przyjęcia:, wypisan*, wypisan* dnia, data wypisu:, pobyt od, hospitalizowan* od, zawart*, zawart* w dniu, zawart* dnia, zawart* w dniu, zmarł*, zmarł* dnia, data zgonu:, data badania:, badanie z dnia, wizyta z dnia, data:, dn., wyst., wystawiono, data i podpis:, data zgłoszenia:, zatrudnion* od
  pl  data wystawienia:, data przyjęcia, data wypisu, data badania, data wizyty:, data zdarzenia:, data szkody:, data sporządzenia:, data wydania:, wydan* dnia, ważn* do, zameldowan* od, urlop od, urlop wypoczynkowy od
  pl  zwolnienie od, zwolnienie lekarskie od, l4 od, na zwolnieniu od, niezdoln* do pracy od, leczon* od, ślub:, ślub, związek małżeński zawart*, małżeństwo zawart*, rozwiedzion* od, operowan*, operowan* dnia, zabieg:, zgon:
  pl  zgon, zwolnion* z dniem, rozwiąza* z dniem, zamieszkuje od, pracuje od, pracował* od, skierowan* dnia, zgłosił* się dnia
  pl  zwolnienie do, l4 do, na zwolnieniu do, niezdoln* do pracy do, zawarli związek małżeński, związek małżeński zawarli, pobrali się, ślub wzięli, wizyta:
  pl  zakończono, rozpoczęto
  pl  data wywiadu:, data spotkania:, data rozmowy:, data kontroli:, data podpisania:, data podpisu:, data zawarcia:, data wpływu:, data pisma:, data wypadku:, data ślubu:, data pobrania:, data wyniku:, data konsultacji:
  pl  data zebrania:, data posiedzenia:, data rozprawy:, data oględzin:, data operacji:, data zabiegu:, data porodu:, data rejestracji:, data zatrudnienia:, data rozwiązania:
  de  aufgenommen am, aufnahme:, aufnahme am, aufnahmedatum:, entlassen am, entlassung:, entlassung am, entlassungsdatum:, stationär*, unterzeichnet am, gestorben am, verstorben am, verheiratet seit, vorgestellt am, untersucht am, datum:, aufgenommen:, operiert am, eingang:, beschäftigt seit, eintritt am, verkündet am
  fr  opéré le, opérée le, hospitalisé du, hospitalisée du, hospitalisé le, hospitalisée le, entrée le, entré le, sortie le, sorti le, admis le, admise le, date d'entrée:, date de sortie:, signé le, décédé le, décédée le, marié le, mariés le, examiné le, examinée le, vu le, vue le, date:, engagé le, engagée le, embauché le, embauchée le, engagé à compter du, engagée à compter du, fait le
  es  ingreso:, ingresó el, ingresado el, ingresada el, fecha de ingreso:, alta:, alta el, fecha de alta:, firmado el, firmada el, falleció el, fallecido el, fallecida el, fecha:, fecha de la consulta:, fecha de consulta:, atendido el, atendida el, presta servicios desde el, prestaba servicios desde el, trabaja desde el
  it  ricoverato il, ricoverata il, ricovero:, ricovero del, dimesso il, dimessa il, dimissione:, data di ricovero:, data di dimissione:, firmato il, deceduto il, deceduta il, visita del, prelievo del, data:, stampato il, assunto il, assunta il
  nl  d.d., print d.d., factuurdatum, geopereerd op, opgenomen op, opname:, opnamedatum:, ontslagen op, ontslag:, ontslagdatum:, ondertekend op, overleden op, gezien op, datum:, in dienst sinds, huurt sinds
  pt  admitido em, admitida em, data de admissão:, internado em, internada em, data de internamento:, alta em, data de alta:, assinado em, faleceu em, falecido em, data:, data da consulta:
  cs  vystaveno, operován*, přijat*, přijat* dne, přijetí:, propuštěn*, propuštěn* dne, propuštění:, hospitalizace od, podepsáno dne, zemřel*, zemřel* dne, vyšetřen* dne, datum:, uzavřen* dne, uzavřen*
  cs  datum přijetí:, datum propuštění:, datum vyšetření:, datum vystavení:, datum události:, datum škody:, datum úmrtí:, vydán* dne, platnost do:, platnost do, hospitalizován* od, pracovní neschopnost od, pn od, v pn od
  cs  neschopen od, operace:, operace, úmrtí:, svatba:, oddán* dne, sňatek uzavřen*, rozveden* dne, rozveden* od, zaměstnán* od, nástup:, nástup dne, nastoupil* dne, ke dni, návštěva dne, dostavil* se dne, vyhotoveno dne, dne:
  cs  podáno dne, narozen* dne
  cs  neschopen do, neschopna do, pn do, uzavřeli manželství, manželství uzavřeli, sňatek, svatbu měli, vzali se
  cs  datum návštěvy:, datum schůzky:, datum rozhovoru:, datum jednání:, datum kontroly:, datum podpisu:, datum uzavření:, datum doručení:, datum podání:, datum nehody:, datum úrazu:, datum svatby:, datum vydání:, datum odběru:
  cs  datum výsledku:, datum konzultace:, datum šetření:, datum zápisu:, datum hlášení:, datum operace:, datum porodu:, datum nástupu:, datum ukončení:, datum ohledání:
  sk  prijat*, prijat* dňa, prepusten*, prepusten* dňa, podpísané dňa, zomrel*, zomrel* dňa, dátum:
  sk  dátum prijatia:, dátum prepustenia:, dátum vyšetrenia:, dátum vystavenia:, vydan* dňa, platnosť do, hospitalizovan* od, pn od, operovan*, sobáš:, rozveden* dňa, zamestnan* od, nástup:, vystavené, vystavené dňa
  sk  vyhotovené dňa
  sk  pn do, uzavreli manželstvo, manželstvo uzavreli, sobáš, vzali sa
  sk  dátum návštevy:, dátum stretnutia:, dátum rozhovoru:, dátum kontroly:, dátum podpisu:, dátum uzavretia:, dátum doručenia:, dátum podania:, dátum nehody:, dátum úrazu:, dátum vydania:, dátum odberu:, dátum výsledku:
  sk  dátum konzultácie:, dátum operácie:, dátum pôrodu:, dátum nástupu:
  tr  yatış tarihi:, çıkış tarihi:, taburcu tarihi:, imza tarihi:, vefat tarihi:, tarih:
  ru  оперирован*, поступил*, поступил*:, дата поступления:, выписан*, выписан*:, дата выписки:, подписан*, умер*, дата смерти:, дата:, осмотрен*, принят* на работу
  ru  дата выдачи:, дата выдачи, дата приёма:, дата приема:, дата обращения:, дата осмотра:, дата операции:, дата рождения:, дата заполнения:, дата составления:, дата увольнения:, дата приёма на работу:
  ru  находил* на лечении с, находит* на лечении с, на лечении с, на больничном с, больничный с, лист нетрудоспособности с, госпитализирован*, госпитализация с, прооперирован*, операция:, умер*:, скончал*, женат* с, замужем с
  ru  брак заключён, брак заключен, брак расторгнут, брак зарегистрирован, уволен*, уволен* с, принят*, принят* с, работает с, работал* с, проживает с, отпуск с, состоит на учёте с, от:
  ru  больничный до, нетрудоспособ* до, регистрация до, регистрация есть до, действителен до, действительна до, годен до, вступили в брак, брак заключили, заключили брак, зарегистрировали брак, свадьба
  ru  окончено, закончено, начато
  ru  дата встречи:, дата беседы:, дата визита:, дата проверки:, дата подписания:, дата заключения:, дата подачи:, дата происшествия:, дата свадьбы:, дата анализа:, дата забора:, дата результата:, дата консультации:
  ru  дата собрания:, дата заседания:, дата обследования:, дата посещения:, дата родов:, дата регистрации:, дата звонка:
  uk  поступи*, дата надходження:, виписан*, дата виписки:, підписан*, помер*, дата:
  uk  дата видачі:, дата огляду:, дата операції:, перебував* на лікуванні з, на лікуванні з, на лікарняному з, госпіталізован*, прооперован*, шлюб зареєстрован*, шлюб розірван*, звільнен*, прийнят* на роботу, прийнят* з
  uk  працює з, відпустка з
  uk  уклали шлюб, шлюб уклали, зареєстрували шлюб, одружилися, лікарняний до, дійсний до, дійсна до
  uk  закінчено, розпочато
  uk  дата зустрічі:, дата бесіди:, дата візиту:, дата перевірки:, дата підписання:, дата укладення:, дата подання:, дата події:, дата аналізу:, дата забору:, дата результату:, дата консультації:, дата зборів:, дата засідання:
  uk  дата обстеження:, дата пологів:, дата звільнення:, дата реєстрації:
  ar  تاريخ الدخول, تاريخ الخروج, التاريخ:
  he  תאריך קבלה:, תאריך שחרור:, תאריך:
  ja  入院日, 退院日, 発行日
  ko  입원일, 퇴원일
  zh  入院日期, 出院日期, 入院, 出院, 签订日期, 日期:
  de  war vom, tätig vom, beschäftigt vom, angestellt seit, angestellt vom, eingestellt am, arbeitsunfähig vom, arbeitsunfähig seit, arbeitsunfähig bis, krankgeschrieben vom, krankgeschrieben seit, krankgeschrieben bis, in behandlung seit, in behandlung vom
  de  ausgestellt am, eheschließung:, eheschließung am, geheiratet am, getraut am, geschieden am, geschieden seit, getrennt seit, getrennt lebend seit, eingezogen am, ausgezogen am, mieter seit, mieterin seit, mitglied seit, eingetreten am, ausgetreten am, mietvertrag vom
  de  festgenommen am, inhaftiert seit, in haft seit, vernommen am, op am, op vom, operation am, operation vom, untersuchung vom, untersuchung am, aufenthalt vom, behandlung vom, eingangsdatum:, druckdatum:, gedruckt am, erstellt am, stand:, rechnungsdatum, todestag, arbeitsvertrag vom, vertrag vom, verst., gest.
  nl  in dienst vanaf, in dienst van, in dienst sedert, werkzaam sinds, werkzaam vanaf, werkzaam van, ziek sinds, ziekgemeld op, ziekgemeld per, arbeidsongeschikt sinds, arbeidsongeschikt van, gehuwd op, getrouwd op, gescheiden op, gescheiden sinds, verhuisd op
  nl  datum brief, datum verslag, printdatum, datum onderzoek, onderzoeksdatum, opgemaakt op, datum opname, datum ontslag, indiensttreding:, huurder sinds, huurovereenkomst van, arbeidsovereenkomst van, lid sinds, overl.
  es  fecha de ingreso, fecha de alta, fecha de la cita:, fecha del informe:, fecha de emisión:, fecha emisión:, fecha del accidente:, fecha del siniestro:, fecha de firma:, fecha de inicio:
  es  fecha de defunción:, f. ingreso:, f. alta:, ingresada en fecha, ingresa el, ingresó en fecha, operado el, operada el, intervenido el, intervenida el, cirugía:, murió el, fallece el, casados el
  es  casado el, casada el, se casaron el, contrajeron matrimonio el, matrimonio celebrado el, contratado el, contratada el, comenzó a trabajar el, empezó a trabajar el, ingresó a trabajar el, despedido el
  es  despedida el, dado de alta el, dada de alta el, visto el, vista el, emitido el, expedido el, suscrito el, suscrita el, celebrado el, celebrada el, fechado el, fechada el, detenido el, detenida el
  es  antigüedad:, antigüedad desde el, con antigüedad de, de baja desde el, de baja el
  pt  data de admissão, data de alta, data de entrada:, data de saída:, data do relatório:, data de emissão:, data do acidente:, data do sinistro:, data da assinatura:, data de início:, data do óbito:
  pt  data da ocorrência:, data do fato:, admissão:, admissão em, admitido a, admitida a, entrada:, operado a, operada a, operado em, operada em, submetida a cirurgia em, internado a, internada a
  pt  internado desde, internada desde, morreu em, morreu a, faleceu a, falecida em, casados em, casado em, casada em, casaram em, casaram a, casaram-se em, casaram-se a, contratado em, contratada em
  pt  contratado a, contratada a, começou a trabalhar em, trabalha desde, demitido em, demitida em, dispensado em, dispensada em, despedido em, despedida em, emitido em, emitida em, expedido em, expedida em
  pt  assinado a, celebrado em, celebrada em, datado de, datada de, detido em, preso em, de baixa desde, afastado desde, afastada desde, consulta de, visto em, vista em
  de  anstellung, anstellungsdatum, dienstantritt, eintritt, eintrittsdatum, austritt, austrittsdatum, vermietet seit, wohnt seit, arbeitet seit, lebt seit, wohnhaft seit, beschäftigt seit dem, mietbeginn, einzug
  nl  verhuurt sinds, woont sinds, werkt sinds, de dato, indiensttreding, in dienst, in dienst per, aanvang huur, ingang huur
  pt  demissão:, desligamento:, rescisão:, data de demissão:, data da rescisão:, término:
  es  fecha de baja:, baja:, fecha de despido:, cese:, fecha de cese:, fecha de egreso:, egreso:
  es  fecha del accidente, fecha del siniestro, fecha de los hechos, fecha de los hechos:, fecha de emisión, fecha de la firma, fecha de inicio, fecha de la consulta
  pt  data do acidente, data do sinistro, data de emissão, data da consulta, data do fato, data do facto, data dos factos, data da ocorrência
  es  con inicio el, con efectos del, con efectos desde el, a partir del día, con vencimiento el
  pt  com início em, com início a, com efeitos a partir de, com término em, com termo em, a partir do dia
  de  begutachtung am, begutachtung vom, anhörung am, anhörung vom, vernehmung am, vernehmung vom, hausbesuch am, hausbesuch vom, antragstellung, antragsdatum, antrag vom, ausbildungsbeginn, beginn der ausbildung, vertragsbeginn, diagnose vom, erstdiagnose
  nl  huisbezoek op, huisbezoek d.d., verhoor op, aanvraagdatum, aanvraag d.d., diagnose d.d.
  es  hospitalización:, estancia:, periodo de ingreso:, período de internación:, internación:
  pt  internamento:, internação:, período de internamento:, período de internação:
  de  ortstermin am, besichtigung am, ortsbesichtigung am, strafende:, haftbeginn:
  nl  volhardt en tekent, gelezen en getekend, overleden, geboren, bezoek op, zitting van, einddatum straf:
`);

/** What leads to a mere year of somebody's life. */
export const yearWords = words(`
  de  verstorben, gestorben, geheiratet, geschieden, getrennt, eingebürgert, eingereist, bereits, schwangerschaftsabbruch, fehlgeburt, jahrgang
  nl  overleden, getrouwd, gehuwd, gescheiden, geëmigreerd, genaturaliseerd
  de  verstarb, starb, emigriert, eingewandert, operiert
  nl  overleed, geopereerd, sinds
  fr  né en, née en, décédé en, décédée en, dcd en, mort en, morte en, marié en, mariés en, mariée en, divorcé en, divorcée en, divorcés en, séparés en, arrivé en, arrivée en, opéré en, opérée en, naturalisé en, naturalisée en, retraité depuis, veuve depuis, veuf depuis, classe
  it  nato nel, nata nel, deceduto nel, deceduta nel, morto nel, morta nel, sposato nel, sposata nel, sposati nel, separati nel, divorziati nel, operato nel, operata nel, arrivato nel, arrivata nel, vedova dal, vedovo dal, classe, classe:
  it  italiano dal, italiana dal, irreperibile dal, in italia dal
  fr  en france depuis, en suisse depuis, français depuis, française depuis
`);

/** What happens to people, where the verb stands behind the date: "am 3.5.2024 verstorben". */
export const participles = words(`
  de  aufgenommen, entlassen, operiert, verstorben, starb, verstarb, geheiratet, geschlossene Ehe, geschieden, eingestellt, eingetreten, untersucht, vorgestellt, vorstellte, verlegt, geboren, festgenommen, vernommen, unterzeichnet, unterschrieben, eingeschult, eingezogen, ausgezogen, getauft, begutachtet
  nl  opgenomen, ontslagen, geopereerd, overleden, overleed, getrouwd, gehuwd, gescheiden, onderzocht, geboren, aangehouden, verhoord, ondertekend, in dienst, ziekgemeld, gedoopt, verhuisd
  pl  przyjęty, przyjęta, wypisany, wypisana, operowany, operowana, zmarł, zmarła, zatrudniony, zatrudniona, zwolniony, zwolniona, stawił się, stawiła się, stawili się, stawił(a) się, urodził się, urodziła się, zbadany, zbadana
  pl  przesłuchany, przesłuchana, zatrzymany, zatrzymana, przede mną, zgłosił się, zgłosiła się
  cs  přijat, přijata, propuštěn, propuštěna, operován, operována, zemřel, zemřela, vyšetřen, vyšetřena, narozen, narozena, narodil se, narodila se, se dostavil, se dostavila, se dostavil(a), zadržen, zadržena, vyslechnut
  cs  vyslechnuta, oddáni, hospitalizován, hospitalizována
  sk  prijatý, prijatá, prepustený, prepustená, operovaný, operovaná, zomrel, zomrela, narodený, narodená, sa dostavil, sa dostavila, hospitalizovaný, hospitalizovaná
  ru  поступил, поступила, выписан, выписана, оперирован, оперирована, прооперирован, прооперирована, умер, умерла, родился, родилась, уволен, уволена, задержан, задержана, осмотрен, осмотрена, госпитализирован
  ru  госпитализирована, обратился, обратилась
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
  fr  envoyé:
  es  enviado:, enviado el:
  it  inviato:
  nl  verzonden:
  pt  enviado:, enviada:, enviada em:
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

export const passportWords = words(`
  en  passport
  pl  paszport*
  de  reisepass, reisepass-nr., reisepassnummer, passnummer
  fr  passeport
  es  pasaporte
  it  passaporto
  nl  paspoort, paspoortnummer
  pt  passaporte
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
  es  pasaporte nº, n.º de pasaporte, número de pasaporte
  pt  passaporte n.º, número do passaporte
`);

export const drivingLicenceWords = words(`
  en  driver's license, drivers license, driver license, driving licence, driving license, dl no
  en  gdl, gdl is, cdl
  en  dl, dl#, d/l, drivers lic, driver lic, lic no, op lic, provisional licence
  pl  prawo jazdy, prawa jazdy, prawem jazdy
  de  führerschein, führerscheinnummer, führerschein-nr.
  fr  permis de conduire
  es  permiso de conducir, licencia de conducir
  it  patente di guida, patente
  nl  rijbewijs, rijbewijsnummer
  pt  carta de condução, cnh
  cs  řidičský průkaz, řidičského průkazu
  sk  vodičský preukaz, vodičského preukazu
  tr  sürücü belgesi, ehliyet
  ru  водительское удостоверение, водительского удостоверения
  ru  ву, в/у, ву №, в/у №, права
  uk  посвідчення водія
  uk  ву, посвідчення водія №
  ar  رخصة القيادة, رخصة قيادة
  he  רישיון נהיגה
  ja  運転免許証, 免許証番号
  ko  운전면허, 운전면허번호
  zh  驾驶证, 駕駛執照
  es  carnet de conducir, carné de conducir, licencia de manejo, licencia de conductor, brevete, permiso de conducción
  pt  carta de condução n.º, carteira de motorista, habilitação, carta n.º, carta de motorista
`);

export const identityCardWords = words(`
  en  id card, identity card, national id, ni number, national insurance no, national insurance number, social security number, identification number
  pl  dowód osobisty, dowód os., dow. os., dowodu osobistego, dowodem osobistym, dowodu
  pl  dowód nr, dow. osob., d.o., do nr, nr dowodu, numer dowodu, legitymacja szkolna, legitymacja studencka, karta pobytu, karta pobytu nr, nr paszportu, numer paszportu
  de  personalausweis, personalausweisnummer, ausweisnummer, ausweis-nr.
  fr  carte d'identité, carte nationale d'identité, cni
  es  dni, d.n.i., nie, nif, dni/nie, documento de identidad, cédula, cédula de ciudadanía
  it  carta di identità, carta d'identità, c.i., codice fiscale, c.f., cod. fisc.
  nl  identiteitskaart, id-kaart, bsn, burgerservicenummer
  pt  cartão de cidadão, bilhete de identidade, rg, cpf, nif, contribuinte n.º
  cs  občanský průkaz, občanského průkazu, op č., rodné číslo, r. č., r.č.
  cs  číslo občanky, občanka, občanka č., občanku, č. op, čop, op, č. op., průkaz totožnosti, průkaz totožnosti č., rč, r.č, rodné č., ičo, ič, dič, povolení k pobytu
  sk  občiansky preukaz, občianskeho preukazu
  sk  číslo občianskeho, občiansky, č. op, op č., op, rodné číslo, r. č., rč, ičo, dič, povolenie na pobyt
  tr  kimlik, kimlik kartı, kimlik no, tc kimlik no, t.c. kimlik no
  ru  удостоверение личности, инн, снилс
  ru  паспорт серии, инн физлица, свидетельство о рождении, свидетельства о рождении, вид на жительство, военный билет, страховое свидетельство, огрн, огрнип, кпп, птс серии
  uk  посвідчення особи
  uk  рнокпп, іпн, ідентифікаційний код, ідентифікаційний номер, посвідка на проживання, свідоцтво про народження, військовий квиток, єдрпоу
  ar  بطاقة الهوية, رقم الهوية, الهوية
  he  תעודת זהות, ת.ז., ת"ז
  ja  身分証明書, 在留カード
  ko  신분증, 외국인등록번호
  zh  身份证, 身份證
  de  pers.-ausw.-nr., ausw.-nr., ausweis nr., aufenthaltstitel, aufenthaltstitel nr., ahv-nr., ahv-nummer, sv-nr., sv-nummer, svnr., sozialversicherungsnummer, rentenversicherungsnummer, rv-nummer, rv-nr.
  nl  id-nummer, identiteitsbewijs, identiteitsbewijs nr., rijksregisternummer, rijksregisternr., rijksregister nr., rr nr., insz, insz-nummer, v-nummer, documentnummer
  es  c.i., c.i. n°, c.i. nº, cédula de identidad, cédula n°, cédula nº, c.c., c.c. no., carnet de identidad, carné de identidad, nº de identificación, número de identificación, d.n.i nº
  es  l.e., l.c., c.i.f., cédula de extranjería, c.e., tarjeta de identidad, t.i., permiso de residencia, tie, libreta de enrolamiento
  pt  cc n.º, c.c. n.º, c.c., n.º cc, b.i., bi n.º, nif/nipc, nipc, n.i.f., n.º de contribuinte, nº contribuinte, contribuinte, contribuinte nº, número de identificação fiscal
  pt  número de identificação civil, id. civil, documento de identidade, doc. identidade, carteira de identidade, r.g., rg n.º, rg nº, c.p.f., cpf/mf, cpf nº, cnpj, cnpj/mf, rne, crnm
  pt  título de residência, autorização de residência
  es  cc, c.c. nº
  fr  nam, ramq, n° ramq, no d'assurance maladie, numéro d'assurance maladie, nas, titre de séjour, titre de séjour n°, carte de séjour, récépissé n°, n° étranger, permis b n°, permis c n°, carte d'identité n°, cin, n° fiscal, numéro fiscal, spi, référence de l'avis
  it  permesso di soggiorno, permesso di soggiorno n., p.iva, p. iva, partita iva, part. iva, c.f./p.iva, c.f. e p.iva, c.i. n., carta d'identità n., c.i.e., cie, cf, codice fiscale/p.iva
`);

export const patientWords = words(`
  en  patient id, patient no, patient number, mrn, medical record, medical record no, medical record number, chart no, record no
  en  uhid, ip no, ipd no, op no, opd no, lab no, visit no, csn, hospital id
  en  hospital no, hospital number, admission no, encounter id, specimen id, accession no, sample id
  pl  id pacjenta, nr pacjenta, numer pacjenta, nr historii choroby, historia choroby nr, historii choroby, nr kartoteki
  pl  księga główna, nr księgi głównej, numer karty, karta pacjenta, nr badania, kod próbki
  pl  nr księgi, nr ks. gł., ks. gł., nr ks. głównej, nr opaski, nr skierowania, nr zlecenia, kod recepty, nr recepty, nr wizyty, zla, e-zla, seria i numer zla, nr zwolnienia, zwolnienie lekarskie nr, l4 nr
  de  patientennummer, patienten-nr., patienten-id, patient-nr., fallnummer, fall-nr., aufnahmenummer, krankenaktennummer
  fr  numéro de patient, n° patient, n° de dossier, numéro de dossier, dossier patient, dossier médical, ipp
  es  historia clínica, nº historia clínica, nhc, id paciente, número de paciente
  it  cartella clinica, n. cartella, cartella n., codice paziente, id paziente
  nl  patiëntnummer, patiëntnr, patiëntnr., patiëntennummer, dossiernummer
  pt  processo clínico, número de utente, nº de utente, prontuário, id do paciente
  cs  číslo pacienta, id pacienta, chorobopis, číslo chorobopisu
  cs  č. pacienta, id pac., číslo vzorku, č. vzorku, číslo žádanky, č. žádanky, číslo receptu, erecept, č. chorobopisu, číslo dokumentace, neschopenka č., č. neschopenky, číslo neschopenky, edpn
  sk  číslo pacienta, id pacienta, chorobopis, zdravotná dokumentácia
  sk  č. pacienta, číslo vzorky, č. žiadanky, číslo receptu, č. chorobopisu, pn č.
  tr  hasta no, hasta numarası, protokol no
  ru  номер пациента, история болезни, истории болезни, медкарта, медицинская карта, медицинской карты
  ru  и/б, и/б №, ист. болезни, история болезни №, амб. карта, амбулаторная карта, амбулаторной карты, а/к, карта амбулаторного больного, больничный лист, больничный лист №, листок нетрудоспособности, лист нетрудоспособности
  ru  элн, эл. больничный, направление №, номер направления, рецепт №, исследование №, номер пробы
  uk  номер пацієнта, історія хвороби, історії хвороби, медична картка, медичної картки, медичної карти
  uk  і/х, амб. картка, амбулаторна картка, лікарняний лист, листок непрацездатності, направлення №, рецепт №, еленаправлення
  ar  رقم المريض, رقم الملف, الملف الطبي
  he  מספר מטופל, תיק רפואי
  ja  患者番号, 患者ID, カルテ番号, 診察券番号
  ko  환자번호, 환자 번호, 차트번호, 등록번호
  zh  患者编号, 病历号, 病案号, 住院号, 门诊号, 病歷號
  de  pat.-nr., pat.-id, patientennr., patienten-nummer, pat.nr., fallnr., fall-id, aufnahme-nr., aufnahmenr., auftragsnummer, auftrags-nr., probennummer, proben-nr., befund-nr., befundnummer, histologie-nr., journalnummer, journal-nr.
  nl  patiënt-id, patnr., pat.nr., dossiernr., dossiernr, dossier nr., opnamenummer, monsternummer, labnummer, labnr., aanvraagnr., zorgtrajectnummer
  es  h.c., hª clínica, hª cª, nº historia, n.º historia, nº de historia, historia nº, hc nº, n.h.c., nuhsa, nº hc, cédula de paciente, nº de paciente, expediente clínico, ficha nº
  es  ficha clínica, nº de ficha, nº de muestra, nº petición, nº de petición, nº episodio, nº de episodio
  pt  n.º utente, utente n.º, utente nº, nº utente, sns n.º, n.º sns, nº sns, n.º processo clínico, processo clínico n.º, n.º de processo clínico, prontuário nº, prontuário n.º, nº do prontuário
  pt  registro nº, n.º episódio, n.º de episódio, nº de atendimento, atendimento nº, amostra, n.º amostra, ficha nº, carteirinha, nº da carteirinha, carteirinha nº
  pt  matrícula do plano
  fr  n° séjour, n° de séjour, séjour n°, nda, iep, n° iep, n° d'admission, n° admission, n° de venue, n° d'examen, n° examen, examen n°, n° d'accession, n° de demande, demande n°, n° de dossier médical, dossier no, no dossier, no de dossier, no d'usager, n° ipp, étiquette n°
  it  n. nosologico, nosologico, cod. nosologico, n. accettazione, accettazione n., n. caso, caso n., n. ricovero, ricovero n., n. richiesta, richiesta n., n. referto, referto n., n. esame, esame n., id esame, cod. paziente, n. cartella clinica, campione n., provetta n., impegnativa n., nre
  es  hª, hª nº, hª.
`);

/** Numbers whose check digit is not asked for behind these words: a scan may have misread one. */
export const healthNumberWords = words(`
  en  nhs no, nhs number
  fr  n° de sécurité sociale, numéro de sécurité sociale
  es  nss, n.s.s., nº ss, número de seguridad social, run:, nis, cip, sip, nuhsa
  pt  sns, niss, nis, cns
  fr  n° ss, n° sécu, nss, nir, n° insee, avs, n° avs, no avs, niss, registre national, n° national, n° de registre national
  it  avs, n. avs, numero avs
  fr  rn, n° rn, nn
  fr  ss, n° de ss, sécu, sécurité sociale, numéro de sécu
`);

/** What an insurer's paper is called, and a letter's reference. Only a long number behind it is meant. */
export const policyWords = words(`
  en  policy, ref
  pl  polisa, polisy, polisę, polisie
  de  versicherungsschein, police
  fr  police, police d'assurance
  es  póliza
  it  polizza
  nl  polis
  cs  pojistka, pojistky, pojistku
  sk  poistka, poistky, poistku
  de  *versicherung, versicherungspolice, versicherungsvertrag, policennummer, policen-nr.
  nl  *verzekering, polis nr.
  es  póliza nº, nº póliza, n.º de póliza, núm. póliza
  pt  apólice n.º, apólice nº, n.º da apólice
`);

export const insuranceWords = words(`
  en  share code, insurance no, insurance number, insurance id, member id, policy no, policy number, policy #, health plan id, group number
  pl  nr polisy, numer polisy, polisa nr, nr ubezpieczenia
  pl  seria i nr polisy, polisa oc, polisa oc nr, polisa seria, nr certyfikatu, nr pojazdu
  de  versicherungsnummer, versicherungs-nr., versichertennummer, versichertennr., versicherungsnr., versicherten-nr., krankenversichertennummer
  fr  numéro d'assuré, n° assuré, n° d'adhérent, n° de police
  es  número de póliza, nº de póliza, número de asegurado, número de afiliado, nº afiliación, nº de afiliación, c.c.c., ccc
  it  numero di polizza, polizza n., tessera sanitaria
  nl  polisnummer, verzekeringsnummer
  pt  número da apólice, apólice, cartão nacional de saúde
  cs  číslo pojištěnce, číslo pojistky
  cs  č. pojistky, pojistná smlouva, pojistná smlouva č., č. pojistné smlouvy, číslo pojistné smlouvy, č. pojištěnce, č. poj., poj. č., zelená karta č.
  sk  číslo poistenca, číslo poistky
  sk  č. poistky, poistná zmluva, poistná zmluva č., č. poistnej zmluvy, číslo poistnej zmluvy, č. poistenca
  tr  poliçe no
  ru  полис омс, полис, номер полиса
  ru  полис №, полиса, полис осаго, полис каско, осаго, каско, дмс, полис дмс, страховой полис, енп
  uk  поліс, номер поліса
  uk  поліс №, поліс осцпв, страховий поліс
  ar  رقم التأمين, رقم الوثيقة
  he  מספר פוליסה
  ja  保険者番号, 被保険者番号, 証券番号
  ko  보험증번호, 증권번호
  zh  保单号, 医保卡号, 保險單號
  de  vers.-nr., vers.nr., vertragsnr., vers.-schein-nr., versicherungsschein-nr., versicherungsscheinnummer, vsnr, kvnr, kv-nummer, versichertenkarte, kartennummer
  nl  polisnr., polisnr, verzekerdennummer, verzekerdenr., verzekeringsnr., verz.nr., lidnummer ziekenfonds, uzovi
  fr  mutuelle, n° mutuelle, n° de mutuelle, mutuelle n°, n° d'assurance, assurance n°
  it  polizza, n. polizza, assicurazione n., n. assicurazione
`);

export const caseWords = words(`
  en  case no, case number, case id, docket no, docket number, file no, file number, claim no, claim number, our ref, your ref, ref:, reference:, our reference, your reference, reference no, reference number, under reference
  en  civil action no, criminal no
  en  docket, case ref, case reference, file ref, matter no, matter number, matter ref, appeal no, appeal number, petition no, petition number, application no, application number, application ref, planning ref, complaint no, complaint number, complaint ref, referral no, referral number, referral id, claim reference, disciplinary file, pulse id, fir no, c.s.r. no, csr no, o.s. no, c.c. no, w.p. no, i.a. no, crl. a. no, neutral citation, cad no, cad ref, log no, crime number, crime reference, incident number, incident ref, incident reference, urn, pncid, pnc id
  pl  nasz znak, wasz znak, sygn., sygn. akt, sygnatura, sygnatura akt, sygnaturą, sygnaturą akt, nr sprawy, numer sprawy, znak sprawy, nr szkody, numer szkody
  pl  znak:, nr akt, akta nr, sygn. akt:, sygn, sygn akt, nr postępowania, nr zgłoszenia, numer zgłoszenia, nr zgłoszenia szkody, szkoda nr, nr roszczenia, nr ref, nr skargi, nr wniosku, numer wniosku, wniosek nr, nr decyzji
  pl  decyzja nr, nr sprawy:, nr interwencji, nr zdarzenia, rsd, niebieska karta nr, nr niebieskiej karty, nk nr, sygn. km, nr ewidencji, unp
  pl  ds., nr ds., sygn. ds
  pl  nr reklamacji, numer reklamacji, reklamacja nr, nr zlecenia, numer zlecenia, zlecenie nr, nr serwisowy, nr naprawy
  pl  id zgłoszenia, id sprawy, sygn. akt i instancji, sygn. akt sądu i instancji, sygnatura akt i instancji
  pl  znak
  de  ihr zeichen, unser zeichen, aktenzeichen, az., geschäftszeichen, gz., geschäftszahl, geschäftsnummer, geschäfts-nr., kassenzeichen, schadennummer
  fr  nos réf., vos réf., n/réf., v/réf., réf.:, référence:, n° rg, n° de rg, rg n°, rg:, r.g. n°, numéro de rôle, n° de pourvoi, pourvoi n°, dossier n°, numéro de sinistre, affaire n°
  es  su referencia, nuestra referencia, ref.:, expediente, autos, rollo, diligencias previas, juicio verbal, procedimiento ordinario, nº de expediente, número de expediente, autos nº, procedimiento nº, causa nº, siniestro
  it  vs. rif., ns. rif., rif.:, r.g., r.g. n., n. r.g., proc. n., procedimento n., sinistro n.
  nl  uw kenmerk, ons kenmerk, kenmerk:, zaaknummer, rolnummer, parketnummer, schadenummer
  pt  vossa referência, nossa referência, processo n.º, processo nº, processo n., autos n., nº do processo
  cs  sp. zn., spisová značka, spisová zn., č. j., č.j., číslo jednací, čj.
  cs  zn., zn.:, naše zn., naše značka, vaše zn., vaše značka, naše zn.:, vaše zn.:, čj, č.j, sp.zn., sp. zn, spis. zn., spis č., spisová značka:, pojistná událost č., č. pojistné události, číslo pojistné události, č. pu, pu č.
  cs  č. škody, číslo škody, škodní událost č., č. škodní události, číslo škodní události, reklamace č., č. reklamace, číslo reklamace, reklamační protokol č., číslo žádosti, č. žádosti, žádost č., číslo tiketu, tiket č., tiket
  cs  ticket, incident č., číslo případu, případ č., č. případu, č. hlášení, evidenční č.
  cs  čts, čts:, čj.:, sp. zn.:
  cs  spisovou značkou, spisové značky, pod sp. zn., pod č. j., id požadavku, id hlášení
  sk  sp. zn., spisová značka, č. k., č. j.
  sk  naša zn., naša značka, vaša zn., vaša značka, sp.zn., spis č., č.k., poistná udalosť č., č. poistnej udalosti, číslo poistnej udalosti, č. škody, reklamácia č., č. reklamácie, číslo žiadosti, č. žiadosti, tiket č.
  sk  tiket, prípad č.
  sk  čvs, čvs:, čp, č. p.:
  tr  dosya no, esas no, karar no
  ru  дело №, дела №, делу №, номер дела
  ru  уголовное дело №, уголовного дела №, уд №, гражданское дело №, гр. дело №, административное дело №, материал №, материал проверки №, кусп №, кусп, убыток №, номер убытка, страховое дело №, выплатное дело №
  ru  исполнительное производство №, ип №, и/п №, исполнительный лист, вх. №, вх.№, исх. №, исх.№, вх., исх., рег. №, регистрационный №, на №, заявление №, претензия №, тикет, тикет №, инцидент №, наследственное дело №, реестр №
  ru  зарегистрировано в реестре №, в реестре за №
  ru  уид, уид:, уип
  ru  id обращения, id заявки
  uk  справа №, справи №, номер справи
  uk  кримінальне провадження №, провадження №, єрдр №, єрдр, жєо №, цивільна справа №, адміністративна справа №, вих. №, вх. №, вих.№, вх.№, реєстр. №, виконавче провадження №, страхова справа №, скарга №, заява №, звернення №
  uk  тікет №, спадкова справа №, зареєстровано в реєстрі за №
  uk  єунсс
  uk  id звернення, id заявки
  ar  رقم القضية, رقم الدعوى, القضية رقم, الدعوى رقم
  he  תיק מס, מספר תיק, ת"א, ת"פ
  ja  事件番号
  ko  사건번호
  zh  案号, 案號
  de  aktenz., az:, gesch.-z., gesch.z., unsere zeichen, ihre zeichen, unsere referenz, ihre referenz, referenz:, referenznummer, ref.-nr., ref. nr., aktennummer, akten-nr., dossiernummer, dossier-nr., verfahrensnummer, verfahrens-nr., prozessnummer
  de  urkundenrolle, urkundenrolle nr., urk.-nr., urk.rolle nr., ur-nr., urnr., uvz-nr., urkundenverzeichnis nr., tagebuchnummer, tgb.-nr., einsatznummer, einsatz-nr., schaden-nr., schadennr., schadensnummer, schadensnr., schadenakte, vorgangs-id, vorgangsnr.
  nl  zaaknr., zaaknr, zaak-/rolnummer, zaaknummer / rolnummer, rekestnummer, rolnr., rolnr, a.r., ar nr., rep.nr., repertoriumnummer, notitienummer, mutatienummer, registratienummer, pv-nummer, pv nr., pv nr, proces-verbaalnummer, bvh-nummer
  nl  meldingsnummer, incidentnummer, cjib-nummer, beschikkingsnummer, referentie:, referentienummer, referte:, uw referentie, onze referentie, uw ref., onze ref., o/ref., u/ref., kenmerk, schadenr., schadenr, schadedossier, claimnummer
  es  expte., expte, expte. nº, exp. nº, exp. n°, exp., expediente nº, expediente n°, n.i.g., nig, nig:, causa n°, causa rol, rol n°, rol nº, rol:, rit, ruc:, radicado, radicado no., radicación
  es  radicación no., rad., rad. no., carpeta de investigación, averiguación previa, juicio ordinario, juicio de amparo, procedimiento abreviado, juicio rápido, diligencias urgentes, d.p.
  es  ejecución, ejecutoria, recurso nº, recurso de apelación, recurso de apelación nº, atestado nº, atestado, denuncia nº, parte nº, parte n°, sumario nº, sentencia nº
  es  auto nº, reclamación nº, solicitud nº, oficio nº, n/ref., n/ref, s/ref., s/ref, nuestra ref., su ref., ref. nº, referencia:, siniestro nº, nº siniestro, nº de siniestro
  es  n.º de siniestro, incidencia nº, ticket nº, caso nº, autorización no., autorización nº, protocolo nº, protocolo, número de protocolo, escritura nº, escritura n°
  es  acta nº
  pt  processo:, proc. n.º, proc. nº, proc., proc.:, n.º do processo, número do processo, autos nº, inquérito n.º, inquérito nº, inquérito policial nº, ip nº, nuipc
  pt  boletim de ocorrência nº, boletim de ocorrência, b.o. nº, b.o., bo nº, bo n.º, tco nº, protocolo nº, protocolo n.º, nº do protocolo, sinistro, sinistro n.º, sinistro nº, n.º do sinistro
  pt  n/ref., n/ref.ª, n. ref.ª, v/ref., v/ref.ª, v. ref.ª, ref.ª, ref.:, ref., referência:, ofício n.º, ofício nº, auto n.º, auto de notícia n.º, participação n.º, queixa n.º, reclamação n.º
  pt  reclamação nº, chamado nº, chamado #, ordem de serviço nº, os nº, o.s., ticket n.º, pedido n.º, expediente n.º, recurso n.º, apelação cível nº, agravo nº
  pt  habeas corpus nº, execução n.º, laudo nº, caso n.º, caso nº
  es  ruc n°, causa ruc, ruc nº, ticket #, incidencia #, caso #
  de  chiffre
  de  gz:, gesch.z.:, bescheid vom, dienstzeichen, registernummer, register-nr.
  nl  mutatierapport, rapportnummer, zaak nr., dossier:
  fr  n/d, v/d, n.réf., v.réf., n. réf., v. réf., notre référence, votre référence, nos références, vos références, réf. dossier, réf. sinistre, sinistre no, sinistre n°, n° de sinistre, n° sinistre, dossier:, n° de dossier, affaire no, n° parquet, parquet n°, n° de parquet, n° minute, minute n°, minute:, n° d'instruction, n° de procédure, procédure n°, procédure:, répertoire général, pv no, p.v. n°, mandat n°, n° d'affaire, n° de plainte, plainte n°, n° de réclamation, réclamation n°, n° de devis, devis n°, ticket n°, ticket:, ticket, incident n°, demande d'intervention, intervention n°, bon n°, bon de commande, commande n°, n° de commande, n° d'ordre
  it  rif. pratica, nostro riferimento, vostro riferimento, ns. riferimento, vs. riferimento, n/rif., v/rif., n. pratica, pratica n., pratica:, n. sinistro, sinistro:, n. fascicolo, fascicolo n., fasc. n., r.g.n.r., r.g.n.r. n., n. r.g.n.r., r.g. n.r., r.g.e., r.g. gip, r.g. trib., cronologico, cron. n., rep. n., repertorio n., racc. n., raccolta n., prot. n., n. prot., protocollo n., n. protocollo, prot., preventivo n., n. preventivo, parcella n., ordine n., n. ordine, ticket n., ticket:, ticket, richiesta intervento, intervento n., segnalazione n., n. segnalazione, reclamo n., scheda n., n. scheda, verbale n., bolla n., ddt n.
  it  cron., n. cron.
  fr  parcelle, parcelle n°, parcelle cadastrée, cadastrée, cadastré section, cadastrée section
`);

export const taxNumberWords = words(`
  en  vat no, vat number, vat reg no, vat registration number
  pl  pesel, nip
  de  ust-idnr., ust-id, umsatzsteuer-id, steuer-id, steueridentifikationsnummer
  fr  tva, n° tva, tva intra, tva intracommunautaire, n° de tva, siret, siren, rcs, n° siret, n° siren, bce, n° d'entreprise, ide
`);

export const accountWords = words(`
  en  account no, account number, acct, acct no, bank account, sort code, routing number, aba
  en  routing, routing no, rtn, aba no
  en  a/c, a/c no, acct number, acct no, acc no, acc number, account nos, s/c, sortcode, bsb, bsb no, ifsc, ifsc code, micr, micr code, transit no, transit number, institution no, roll number, cheque no, cheque number, cheque bearing no, check no, check number
  pl  nr konta, numer konta, nr rachunku, numer rachunku, rachunek bankowy, rachunku bankowego, konto nr
  pl  konto, konto:, na konto, rachunek, rachunek nr, na rachunek, nr rach., rach., nr kont., przelew na, konto bankowe
  de  kontonummer, konto-nr., bankverbindung, blz
  fr  numéro de compte, n° de compte, rib
  es  número de cuenta, nº de cuenta, cuenta corriente, clabe, cbu
  it  numero di conto, conto corrente, c/c
  nl  rekeningnummer
  pt  número da conta, conta corrente, conta bancária, nib
  cs  číslo účtu, bankovní účet
  cs  účet, účet č., č. účtu, č.ú., č. ú., na účet, na účtu, účtu, z účtu, číslo karty
  sk  číslo účtu, bankový účet
  sk  účet, účet č., č. účtu, č.ú., na účet, na účte, účtu
  tr  hesap no, hesap numarası
  ru  расчетный счет, расчётный счёт, р/с, номер счета, к/с, корр. счет
  ru  на счёт, на счет, р/сч, расч. счёт, расч. счет, корр. счёт, к/сч, карта, карту, на карту, карта сбера, номер карты, бик
  uk  рахунок, р/р, номер рахунку
  uk  на рахунок, картка, на картку, номер картки, iban
  ar  رقم الحساب, الحساب البنكي
  he  מספר חשבון, חשבון בנק
  ja  口座番号, 普通, 普通預金, 当座預金
  ko  계좌번호, 계좌
  zh  银行账号, 账号, 银行卡号, 卡号, 银行, 銀行帳號, 帳號
  de  kontonr., kto., kto.-nr., kto.nr., kto, konto nr., depotnummer, depot-nr.
  nl  rekeningnr., rek.nr., rek. nr., rekening nr., bankrekening
  es  cta., cta. cte., cta. corriente, c/c, cuenta nº, cuenta n°, nº cuenta, cuenta de ahorro, cuenta de ahorros, cuenta vista, cuenta rut, caja de ahorro, caja de ahorros, cvu, clabe interbancaria
  es  tarjeta nº, tarjeta terminada en, nº de tarjeta, número de tarjeta, cuenta nro., cuenta no., domiciliación en la cuenta
  pt  conta n.º, conta nº, nº da conta, n.º da conta, c/c, cc nº, ag., agência nº, conta poupança, conta:, cta., nº de conta, cartão n.º, cartão nº, número do cartão, cartão final
  pt  cartão com final
  es  cuenta
  pt  conta, op 013 conta
  fr  chèque n°, n° de chèque, livret, livret n°, compte n°, n° compte, ccp
  it  assegno n., assegno, libretto n., libretto postale n., libretto, conto n., c/c n., n. conto, ccp
`);

export const userNameWords = words(`
  en  accepted publickey for, accepted password for, failed password for, sudo:, session opened for user, invalid user, my username is, her username is, his username is, my user name is, my login is, user name:, user:, user id:, login:, login name:, screen name:, nickname:, nick:, account name:, actor:, created_by:, updated_by:, modified_by:, linkedin.com/in/, facebook.com/, instagram.com/
  en  authentication failed for user, for user, log in as, logs in as
  pl  nazwa użytkownika:, użytkownik:, użytkownika:
  pl  login:, nick:, konto użytkownika:
  de  benutzername:, benutzer:, anmeldename:
  fr  nom d'utilisateur:, identifiant:, utilisateur:
  es  nombre de usuario:, usuario:
  it  nome utente:, utente:
  nl  gebruikersnaam:, gebruiker:
  pt  nome de usuário:, nome de utilizador:, usuário:, utilizador:
  cs  uživatelské jméno:, uživatel:
  cs  login:, přihlašovací jméno:, jméno uživatele:
  sk  používateľské meno:, používateľ:
  sk  login:, prihlasovacie meno:
  tr  kullanıcı adı:, kullanıcı:
  ru  имя пользователя:, логин:, пользователь:
  ru  ник:, учётка:, учетка:, учётная запись:
  uk  ім'я користувача:, логін:, користувач:
  uk  нік:, обліковий запис:
  ar  اسم المستخدم:
  he  שם משתמש:
  ja  ユーザー名:, ユーザーID:, ログインID:
  ko  사용자 이름:, 사용자명:, 아이디:
  zh  用户名:, 使用者名稱:, 登录名:
  de  benutzerkennung:, kennung:, nutzername:, login-name:, accountname:
  nl  inlognaam:, accountnaam:, login:
  es  mi usuario es, login:, alias:, nick:, instagram:, twitter:, telegram:, skype:
  pt  meu usuário é, o meu utilizador é, login:, instagram:, telegram:, skype:, insta:
`);

/** Where no sign follows, only what looks like a user name is one: "Benutzer ist fhuber2". */
export const looseUserNameWords = words(`
  en  username, username is, user name is, login, login is, logs in as, logged in as, signed in as, account name, handle, handle is, closed by, run by, restarted by, deployed by
  de  benutzer, benutzername, benutzerkennung, kennung, anmeldename, login, account, konto
  nl  gebruiker, gebruikersnaam, inlognaam, account
  pl  login, loginem, loguje się jako, konto, użytkownik, nick
  pl  loguję się jako, zalogowany jako, zalogowana jako
  cs  login, loginem, uživatel, uživatelské jméno, přihlašovací jméno, účet
  cs  přihlašuju se jako, přihlašuji se jako, hlásím se jako, přihlášen* jako
  sk  login, loginom, používateľ, používateľské meno, účet
  sk  prihlasujem sa ako, prihlásen* ako
  ru  логин, логином, юзер, ник, учётка, учетка, пользователь
  ru  захожу как, под логином, вхожу как
  uk  логін, логіном, нік, користувач
  fr  utilisateur, identifiant, login, compte, certificat de, session de, profil
  it  utente, login, account, nome utente, profilo
  uk  заходжу як, під логіном
`);

/** What else a user name and its password are written behind: "vpn: obrandt / Kohouti2019". */
export const accessWords = words(`
  en  credentials, creds, access, vpn, ssh, ftp, sftp, portal, admin, account, staging, email, id
`);

/** Who has to do with a ticket or a change. */
export const ticketWords = words(`
  en  assignee:, assigned to:, assigned:, reporter:, reported by:, owner:, requester:, requested by:, created by:, opened by:, closed by:, resolved by:, updated by:, reviewer:, reviewers:, approved by:, watchers:, mentions:
  en  reviewed-by:, signed-off-by:, acked-by:, tested-by:, run by, actor:, modified by:, changed by:, edited by:, merged by:, deployed by:, last login:
  pl  przypisany do:, przypisane do:, zgłaszający:, zgłosił:, zgłosiła:, osoba przypisana:, zamknął:, zamknęła:
  de  zugewiesen an:, zugewiesen:, bearbeiter:, bearbeiterin:, melder:, gemeldet von:, erstellt von:, geschlossen von:
  fr  assigné à:, affecté à:, rapporteur:, signalé par:, créé par:, ouvert par:, fermé par:, clos par:
  es  asignado a:, asignada a:, informador:, creado por:, abierto por:, cerrado por:
  it  assegnato a:, assegnata a:, segnalato da:, creato da:, aperto da:, aperta da:, chiuso da:, chiusa da:
  nl  toegewezen aan:, behandelaar:, melder:, gemeld door:, aangemaakt door:, gesloten door:
  pt  atribuído a:, atribuída a:, relator:, criado por:, aberto por:, fechado por:
  cs  přiřazeno:, řešitel:, nahlásil:, nahlásila:, vytvořil:, vytvořila:, uzavřel:, uzavřela:
  tr  atanan:, bildiren:, açan:, kapatan:
  ru  исполнитель:, заявитель:, назначено:, автор:, создал:, создала:, закрыл:, закрыла:
  uk  виконавець:, заявник:, призначено:, автор:, створив:, створила:, закрив:, закрила:
  es  reportado por:, solicitado por:, resuelto por:, atendido por:, asignado:, actualizado por:, aprobado por:, informado por:
  pt  resolvido por:, atendido por:, atualizado por:, aprovado por:, reportado por:, atribuído:
  fr  demandeur:, assigné:, assignée:, clos par, ouvert par, fermé par, traité par, résolu par, créé par, modifié par, pris en charge par, validé par, agent:, technicien:
  it  richiedente:, assegnato:, assegnata:, chiuso da, chiusa da, aperto da, aperta da, risolto da, creato da, modificato da, preso in carico da, presa in carico da, gestito da, operatore:, tecnico:
`);

export const passwordWords = words(`
  en  *password:, *password hash:, *passwd:, *passphrase:, *pwd:, *pass:, pw:, passcode:, password is, temporary password, new password, pin:, pin code:
  pl  hasło:, hasło to
  pl  hasło tymczasowe:, hasło startowe:, pin:, kod pin:, kod do drzwi:, kod do domofonu:
  de  passwort:, kennwort:, passwort ist, passwort lautet
  fr  mot de passe:, mdp:, mot de passe est
  es  contraseña:, clave:
  it  parola d'ordine:
  nl  wachtwoord:
  pt  senha:, palavra-passe:
  cs  heslo:
  cs  heslo je, dočasné heslo:, pin:, heslo k
  sk  heslo:
  sk  heslo je, dočasné heslo:, pin:
  tr  şifre:
  ru  пароль:
  ru  временный пароль:, пин:, пин-код:, код домофона:, пароль от
  uk  пароль:
  uk  тимчасовий пароль:, пін:, пін-код:
  ar  كلمة المرور:, كلمة السر:
  he  סיסמה:, סיסמא:
  ja  パスワード:
  ko  비밀번호:, 암호:
  zh  密码:, 密碼:, 口令:
  de  passwort lautet:, neues passwort, pin lautet, zugangscode:, zugangscode, pin-code:, wlan-schlüssel:, wlan-passwort:, wlan-key:, pw lautet, einmalpasswort:
  nl  wachtwoord is, nieuw wachtwoord, tijdelijk wachtwoord, wifi-code:, wifi-wachtwoord:, toegangscode:, toegangscode, ww:, ww is
  es  clave es, contraseña es, clave nueva:, contraseña nueva:, nueva contraseña:, nueva clave:, clave wifi:, contraseña provisional:, contraseña temporal:, clave provisoria:, password:, pass:, la clave es
  es  la contraseña es, pin:
  pt  senha é, a senha é, nova senha:, senha nova:, senha provisória:, senha temporária:, senha do wifi:, palavra-passe é, password:, pass:, pass é, a password é, pin:, código de acesso:
  fr  mot de passe provisoire:, mot de passe temporaire:, nouveau mot de passe:, mot de passe wifi:, mdp provisoire:, mdp temporaire:, mdp wifi:, mdp est, mdp c'est, mot de passe c'est
  it  password provvisoria:, password temporanea:, nuova password:, password wifi:, pass:, password è, parola chiave:
`);

/** What opens a door, a safe or an account. A short code follows. */
export const codeWords = words(`
  en  alarm code, door code, front door code, gate code, entry code, entrance code, access code, key safe, key safe code, keysafe, keysafe code, key code, keypad code, safe code, safe combination, combination, padlock code, padlock, garage code, remote code, garage remote code, building code, house code, flat code, shed code, office code, lift code, barrier code, buzzer code, security code, unlock code, phone code, screen lock, voicemail pin, card pin, pin, pin code, pin number, code to the door, code for the door, code for the gate, code for the alarm, code for the safe, code for the key safe, cvv, cvc
  en  lockbox, lock box, lockbox code, freezer padlock
  en  gate is, keypad, pyxis code, float code, front gate, side gate
  en  passcode, passcode is, safe combination is, new combination, pin is, bitlocker, bitlocker key, recovery key
  en  alarm, alarm is, alarm is set with, is set with, opens with, unlocks with, open with, lock code, bike store, shutter code, locker code
  en  recovery code, recovery codes, backup code, backup codes, one-time code, one-time password, otp, verification code, login code, 2fa code, activation code, wifi code, wi-fi code, wifi password, wi-fi password, wifi, wifi key
  de  türcode, tür-code, haustürcode, eingangscode, torcode, safe-code, safecode, tresorcode, schlüsselcode, schlüsselkasten, schlüsselsafe, schlüsseltresor, alarmcode, alarmanlage, zutrittscode, zugangscode, pin, pin-code, pin-nummer, geheimzahl, entsperrcode, handy-pin
  nl  deurcode, sleutelcode, kluiscode, sleutelkluis, sleutelkluisje, sleutelkastje, alarmcode, pincode, toegangscode, poortcode
  de  code ist, code lautet, neuer code, der code
  nl  code is, nieuwe code, de code
  fr  digicode, code du portail, code portail, code portillon, code de la porte, code porte, code d'entrée, code entrée, code immeuble, code de l'immeuble, code garage, code du garage, digicode garage, code de l'alarme, code alarme, code du coffre, code coffre, code du cadenas, code boîte à clés, boîte à clés, boîte à clé, code pin, code secret, code de la carte, code carte, code du badge, code wifi, code du wifi, code de déverrouillage, code du téléphone, code sim, code puk, code de validation, code de vérification, code d'accès, interphone
  it  codice porta, codice della porta, codice portone, codice del portone, codice nuovo del portone, codice cancello, codice del cancello, codice allarme, codice dell'allarme, codice antifurto, codice garage, codice del garage, codice box, codice ingresso, codice d'ingresso, codice accesso, codice di accesso, codice di sblocco, codice cassaforte, codice della cassaforte, codice lucchetto, codice cassetta, codice wifi, codice pin, pin, codice bancomat, codice del bancomat, codice puk, codice di verifica, codice otp, combinazione, combinazione cassaforte
  it  codice della *
`);

/** The same words, where the quoted value follows without any sign: "the root password 'correct horse'". */
export const passphraseWords = words(`
  en  password, passphrase, pw, pwd, backup phrase, recovery phrase, seed phrase, mnemonic
  pl  hasło, hasłem, hasła
  pl  hasło tymczasowe, tymczasowe
  de  passwort, kennwort, passphrase
  fr  mot de passe, phrase secrète
  es  contraseña, clave
  it  password, passphrase
  nl  wachtwoord, wachtwoordzin
  pt  senha, palavra-passe
  cs  heslo, heslem
  cs  dočasné
  sk  heslo, heslom
  sk  dočasné
  ru  пароль, паролем
  ru  временный
  uk  пароль, паролем
  uk  тимчасовий
  es  contraseña a, contraseña por, contraseña nueva, nueva contraseña, clave a, clave por, clave nueva, clave temporal, clave provisional, contraseña temporal, contraseña provisional, la clave, la pass
  es  password
  pt  senha para, senha nova, nova senha, senha provisória, senha temporária, a password, a pass
`);

/** Names of settings whose value is a key. */
export const secretWords = words(`
  en  *api key:, *api token:, *access key:, *access key id:, *secret key:, *secret access key:, *client secret:, *app secret:
  en  *access token:, *auth token:, *refresh token:, *bearer token:, *private token:, *secret:, *token:, *credentials:
  en  *encryption key:, *signing key:, *account key:, *shared access key:, *webhook secret:, *private key:, x-api-key:, *session id:, *sessionid:
  en  *session key:, *app key:, *master key:, *service key:, *storage key:, *license key:, *hmac key:, *fernet key:, *jwt key:, *secret key base:
  en  *auth key:, auth:, client key data:, session:, phpsessid:, *sessid:, *session:, *sid:, *csrf token:, *xsrf token:, *remember token:, remember me:
  en  session id, session, session token, authorization: bearer, authorization: basic, authorization: token
  pl  klucz api:
  de  api-schlüssel:
  fr  clé api:
  es  clave api:
`);
