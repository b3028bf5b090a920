/*
 * Holds the lead words by which names, addresses and lists of people are found. Every line begins
 * with a language code, followed by entries parted by commas, and a language may have several
 * lines in one list. The choice of list decides how strictly a name is tested: behind `nameWords`
 * the check is `isNameInField`, behind `partyWords` it is `isFullName`, behind `relativeWords` and
 * `tradeWords` it is `isPerson`. `closingWords` serves twice: it leads to signatures, and it keeps
 * "family, first" names from being read out of a closing, so a new entry there changes both.
 */
import { words } from './words';

/* What people write around names and addresses, by language. How the words are compared: see `Rule`. */

/** What stands before a name or a part of one. */
export const nameWords = words(`
  en  *full name:, fullname:, first name:, firstname:, given name:, last name:, lastname:, middle name:, maiden name:, surname:, family name:
  en  real name:, given:, first names:, given names:, forename:, forenames:, previous surname:
  en  known as:, preferred:, preferred name:, also known as:, aka:, alias:, name of child:, name of patient:, name of student:, child's name:, pupil's name:, student's name:, patient's name:, client's name:, mother's name:, father's name:, name of deceased:, name of applicant:, name of witness:, name of insured:, witness name:, contact name:, name on card:, name on account:, account name:, beneficiary name:, payee:, payee name:, sender:, recipient:, addressee:
  en  w/o:, s/o:, d/o:, h/o:
  en  patient name:, client name:, customer name:, employee name:, contact name:, account holder:, cardholder:, cardholder name:, user.name
  pl  imię i nazwisko:, imię:, imiona:, nazwisko:, nazwisko rodowe:, nazwisko i imię:, imiona rodziców:, imię ojca:, imię matki:
  pl  nazwisko panieńskie:, nazwisko i imiona:, imię dziecka:, nazwisko dziecka:, imię i nazwisko dziecka:, imię i nazwisko pacjenta:, imię i nazwisko ucznia:, osoba ubezpieczona:, posiadacz rachunku:, właściciel rachunku:
  pl  odbiorca przelewu:, nadawca przelewu:, nazwa odbiorcy:
  de  vorname:, vornamen:, nachname:, familienname:, geburtsname:, vor- und nachname:, kontoinhaber:, kontoinhaberin:
  fr  nom et prénom:, nom:, prénom:, prénoms:, nom de famille:, nom de naissance:, nom d'usage:, titulaire du compte:
  es  nombre y apellidos:, nombre completo:, nombre:, apellido:, apellidos:, titular:
  it  nome e cognome:, nome:, cognome:, cognome e nome:, intestatario:, intestataria:, intestato a
  nl  voornaam:, voornamen:, achternaam:, naam:, volledige naam:, geboortenaam:, ten name van:
  pt  nome completo:, nome:, apelido:, sobrenome:, nome da mãe:, nome do pai:, titular:
  cs  jméno a příjmení:, jméno:, příjmení:, rodné příjmení:
  cs  příjmení a jméno:, jméno pacienta:, jméno dítěte:, jméno žáka:, rozená:, za svobodna:, majitel účtu:, název účtu:
  sk  meno a priezvisko:, meno:, priezvisko:, rodné priezvisko:
  sk  priezvisko a meno:, meno pacienta:, meno dieťaťa:, meno žiaka:, rodená:, majiteľ účtu:
  tr  adı soyadı:, ad soyad:, adı:, soyadı:, isim:, hasta adı:, baba adı:, anne adı:
  ru  фио:, ф.и.о.:, фамилия:, имя:, отчество:
  ru  фамилия имя отчество:, ф. и. о.:, фио пациента:, фио клиента:, фио заявителя:, девичья фамилия:, прежняя фамилия:, фамилия и имя:, владелец счёта:, владелец карты:, получатель платежа:
  uk  піб:, п.і.б.:, прізвище:, ім'я:, по батькові:
  uk  прізвище та ім'я:, п. і. б.:, піб пацієнта:, дівоче прізвище:, власник рахунку:, власник картки:
  ar  الاسم:, الاسم الكامل:, اسم المريض:, اسم العميل:, اسم الأب:, اسم الأم:
  he  שם:, שם מלא:, שם פרטי:, שם משפחה:, שם המטופל:, שם המטופלת:, שם הלקוח:
  ja  氏名:, お名前:, 名前:, 代表取締役, 契約者:, 患者名:, 患者氏名:, 担当:, 担当者:, 口座名義:, 保護者:
  ko  성명:, 이름:, 환자명:, 담당자:, 예금주:, 보호자:, 근로자:, 대표자:, 환자:, 임대인:, 임차인:
  zh  姓名:, 收件人:, 法定代表人:, 甲方:, 乙方:, 出租方:, 承租方:, 买方:, 卖方:, 紧急联系人:, 联系人:, 户名:, ,户名, 患者:, 患者姓名:, 客户姓名:, 收款人:, 聯絡人:, 戶名:
  de  name und vorname:, vor- und zuname:, zuname:, rufname:, kontoinhaber/in:, früherer name:, ehename:
  nl  naam en voornaam:, voor- en achternaam:, roepnaam:, meisjesnaam:, t.n.v., rekeninghouder:, geboren als
  es  nombre y apellido:, apellidos y nombre:, apellido y nombre:, apellidos, nombres:, nombres y apellidos:, nombre del paciente:, nombre del alumno:, nombre de la alumna:, nombre del padre:
  es  nombre de la madre:, nombre del titular:, nombre del cliente:, titular de la cuenta:, razón social o nombre:, alias:, apodo:, apodado, apodada, conocido como, conocida como, de nombre
  es  responde al nombre de, llamado, llamada, se llama, me llamo, a nombre de, nombre artístico:
  pt  nome do paciente:, nome do aluno:, nome da aluna:, nome do utente:, nome do cliente:, nome do titular:, nome social:, nome e apelido:, filiação:, pai:, mãe:, titular da conta:, alcunha:, vulgo
  pt  conhecido por, conhecido como, conhecida por, conhecida como, de nome, chamado, chamada, chama-se, se chama, me chamo, chamo-me, em nome de, em nome do, em nome da
  fr  élève:, enfant:, bébé:, père:, mère:, maman:, papa:, conjoint:, conjointe:, époux:, épouse:, représentant légal:, responsable légal:, nom de l'enfant:, prénom de l'enfant:, nom de l'élève:, nom du patient:, nom marital:, nom de jeune fille:, nom du père:, nom de la mère:, parents:, usager:, usagère:, résident:, résidente:, bénéficiaire:
  it  alunno:, alunna:, bambino:, bambina:, minore:, padre:, madre:, coniuge:, genitori:, genitore:, nome del padre:, nome della madre:, nome del minore:, cognome nome, cognome e nome, nominativo:, ospite:, utente:, degente:
  fr  postulant:, postulante:, candidat:, candidate:, défunt:, défunte:, déclarant:, déclarante:
  it  candidato:, candidata:, defunto:, defunta:, dichiarante:
`);

/** What stands before a name without any sign between them. Other words follow too. */
export const unspacedRoles = words(`
  ko  전문의, 주치의, 담당의, 대표이사, 배우자, 원고, 피고
  zh  原告, 被告
`);

/** Whom a paper is about. A name of two words or more follows. */
export const partyWords = words(`
  en  patient:, client:, customer:, employee:, applicant:, tenant:, landlord:, next of kin:, emergency contact:, contact:, contact person:, attn:
  en  plaintiff:, claimant:, defendant:, respondent:, witness:, reporting party:, victim:, suspect:, signed:, requester:, submitted by:, assigned to:, requested by:, from:, to:, cc:, bcc:, beneficiary:, insured:, policyholder:, re:
  pl  pacjent:, pacjentka:, klient:, pracownik:, powód:, powódka:, pozwany:, pozwana:, wnioskodawca:, uczestnik:, świadek:, najemca:, wynajmujący:
  pl  ubezpieczony:, osoba do kontaktu:, osoba kontaktowa:, sporządził:, sporządziła:, lekarz prowadzący:, kupujący:, sprzedający:, nabywca:, odbiorca:, od:, kontakt:
  de  patient:, patientin:, kläger:, klägerin:, beklagter:, beklagte:, mieter:, mieterin:, vermieter:, vermieterin:, versicherte:, versicherter:
  de  notfallkontakt:, ansprechpartner:, ansprechpartnerin:, sachbearbeiter:, sachbearbeiterin:, arbeitnehmer:, arbeitnehmerin:, zeuge:, zeugin:, gez., von:, an:, bei rückfragen:, rückfragen:
  fr  patient:, patiente:, client:, cliente:, salarié:, salariée:, locataire:, bailleur:, demandeur:, demanderesse:, défendeur:, défenderesse:, témoin:, personne de confiance:, assuré:, assurée:, de:
  es  paciente:, cliente:, trabajador:, trabajadora:, trabajador/a:, arrendador:, arrendatario:, demandante:, demandado:, demandada:, testigo:, avalista:, firmado:, fdo.:
  it  paziente:, cliente:, dipendente:, locatore:, conduttore:, attore:, attrice:, convenuto:, convenuta:, teste:, testimone:, firmato:, f.to
  nl  patiënt:, cliënt:, klant:, werknemer:, huurder:, verhuurder:, eiser:, gedaagde:, van:, aan:, contactpersoon:, betreft:
  pt  paciente:, cliente:, trabalhador:, locador:, locatário:, autor:, autora:, réu:, ré:, testemunha:, utente:, responsável:, para:
  cs  pacient:, pacientka:, klient:, nájemce:, pronajímatel:, žalobce:, žalovaný:, kontaktní osoba:, zaměstnanec:, ošetřující lékař:
  sk  pacient:, pacientka:, klient:, nájomca:, prenajímateľ:, žalobca:, žalovaný:, kontaktná osoba:, zamestnanec:
  tr  hasta:, davacı:, davalı:, kiracı:, kiraya veren:, tanık:, müşteri:, hasta yakını:, vekili:, işçi:
  ru  пациент:, пациентка:, истец:, ответчик:, заявитель:, клиент:, арендатор:, арендодатель:, работник:, свидетель:, лечащий врач:, от:, кому:, рекомендации:
  uk  пацієнт:, пацієнтка:, позивач:, відповідач:, заявник:, клієнт:, орендар:, орендодавець:, працівник:, свідок:
  en  resident:, complainant:, injured party:, informant:, caller:, rptd by:, guarantor:
  en  detained person:, detainee:, arresting officer:, appropriate adult:, rn:, lpn:, md:, np:, social worker:, key worker:, keyworker:, case worker:, caseworker:, case manager:, support worker:, care coordinator:, gp:, consultant:, named nurse:, surgeon:, anaesthetist:, anesthesiologist:, midwife:, health visitor:, physician:, provider:, pcp:, therapist:, iro:, nic:, teacher:, class teacher:, form tutor:, tutor:, headteacher:, principal:, head of year:, parent:, parents:, mother:, father:, guardian:, carer:, carers:, foster carer:, foster carers:, nok:, child:, pupil:, student:, learner:, candidate:, deceased:
  en  interviewer:, interviewee:, interpreter:, investigator:, investigating officer:, reporting officer:, officer:, officer in case:, oic:, solicitor:, counsel:, judge:, appellant:, petitioner:, deponent:, executor:, executors:, trustee:, trustees:, testator:, donor:, attorney:, buyer:, seller:, vendor:, purchaser:, driver:, passenger:, registered keeper:, keeper:, manager:, line manager:, supervisor:, reports to:, chair:, chairperson:, secretary:, treasurer:, minutes:, minutes by:, minute taker:, note taker:, prepared by:, written by:, completed by:, reviewed by:, authorised by:, authorized by:, checked by:, taken by:, recorded by:, dictated by:, seen by:, referred by:, referrer:, instructed by:, on behalf of:, lead:, hr:, spouse:, husband:, wife:, son:, daughter:
  pl  podopieczny:, podopieczna:, poszkodowany:, poszkodowana:, zgłaszający:, zgłaszająca:, wnioskodawczyni:, właściciel:, opiekun:, opiekun prawny:, odebrał:, odebrała:
  pl  przygotował:, przygotowała:, opracował:, opracowała:, zatwierdził:, zatwierdziła:, sprawdził:, sprawdziła:, wystawił:, wystawiła:, wydał:, wydała:, przyjął:, przyjęła:, zdał:, zdała:, zapisał:, zapisała:, protokołował:
  pl  protokołowała:, protokolant:, protokolantka:, przewodniczący:, przewodnicząca:, prowadzący:, prowadząca:, podpisano:, podpisał:, podpisała:, autor:, autorka:, referent:, sędzia:, prokurator:, obrońca:, pełnomocnik:
  pl  oskarżony:, oskarżona:, obwiniony:, obwiniona:, podejrzany:, podejrzana:, pokrzywdzony:, pokrzywdzona:, sprawca:, kierowca:, kierujący:, uczestniczka:, uczeń:, uczennica:, dziecko:, matka:, ojciec:, rodzic:, wychowawca:
  pl  wychowawczyni:, nauczyciel:, nauczycielka:, lekarz:, lekarka:, lekarz kierujący:, lekarz dyżurny:, pielęgniarka:, pielęgniarz:, dyżur:, klientka:, petent:, petentka:, ubezpieczona:, ubezpieczający:, ubezpieczająca:
  pl  uprawniony:, uprawniona:, osoba upoważniona:, osoba uprawniona:, płatnik:, nadawca:, adresat:, dw:, do:, wystawca:, zleceniodawca:, zleceniobiorca:, zamawiający:, wykonawca:, usługobiorca:, najemczyni:, lokator:
  pl  lokatorka:, właścicielka:, pracownica:, pracodawca:, przełożony:, przełożona:, kandydat:, kandydatka:, spadkodawca:, spadkobierca:, zmarły:, zmarła:, świadkowie:, dłużnik:, dłużniczka:, wierzyciel:, opiekunka:
  pl  kontakt do opiekuna:
  de  pat.:, geschädigter:, geschädigte:, beschuldigter:, beschuldigte:, anzeigeerstatter:, antragsteller:, antragstellerin:, versicherungsnehmer:, versicherungsnehmerin:, eigentümer:, halter:, kontaktperson:
  fr  plaignant:, plaignante:, victime:, requérant:, requérante:, propriétaire:, bénéficiaire:, signataire:
  es  compareciente:, denunciante:, denunciado:, denunciada:, perjudicado:, perjudicada:, solicitante:, propietario:, propietaria:
  it  propr.:, proprietario:, proprietaria:, medico curante:, richiedente:, denunciante:, segnalante:, assistito:, assistita:
  nl  aangever:, aangeefster:, verdachte:, getuige:, verbalisant:, betrokkene:, melder:
  pt  requerente:, denunciante:, lesado:, lesada:, suspeito:, suspeita:, ofendido:, ofendida:, reclamante:, reclamado:, reclamada:, encarregado de educação:
  cs  žák:, žákyně:, oznamovatel:, oznamovatelka:, poškozený:, poškozená:, zákonný zástupce:, majitel:, odběratel:
  cs  vyřizuje:, zpracoval:, zpracovala:, zapsal:, zapsala:, sepsal:, sepsala:, schválil:, schválila:, vystavil:, vystavila:, převzal:, převzala:, předal:, předala:, přijal:, přijala:, podepsal:, podepsala:, podepsán:, autor:
  cs  autorka:, kontakt:, pojištěný:, pojištěná:, pojistník:, pojistnice:, oprávněná osoba:, viník:, účastník:, účastnice:, oprávněný:, oprávněná:, povinný:, povinná:, dlužník:, dlužnice:, věřitel:, obviněný:, obviněná:
  cs  obžalovaný:, obžalovaná:, podezřelý:, podezřelá:, svědek:, svědkyně:, žalobkyně:, žalovaná:, navrhovatel:, navrhovatelka:, předseda senátu:, předsedkyně senátu:, soudce:, soudkyně:, zapisovatel:, zapisovatelka:
  cs  ověřovatel:, ověřovatelka:, pronajímatelka:, nájemkyně:, prodávající:, kupující:, objednatel:, objednatelka:, zhotovitel:, zadavatel:, příjemce:, odesílatel:, adresát:, komu:, od:, kopie:, lékař:, lékařka:
  cs  odesílající lékař:, praktický lékař:, sestra:, dítě:, matka:, otec:, rodič:, třídní učitel:, třídní učitelka:, učitel:, učitelka:, řidič:, řidička:, klientka:, uchazeč:, uchazečka:, zaměstnankyně:, zaměstnavatel:
  cs  jednatel:, jednatelka:, ve službě:, opatrovník:, zástupce:, osoba blízká:, kontakt na rodinu:, zemřelý:, zemřelá:
  sk  žiak:, žiačka:, oznamovateľ:, poškodený:, poškodená:, zákonný zástupca:, majiteľ:
  sk  vybavuje:, spracoval:, spracovala:, zapísal:, zapísala:, schválil:, schválila:, vystavil:, vystavila:, prevzal:, prevzala:, odovzdal:, odovzdala:, prijal:, prijala:, podpísal:, podpísala:, autor:, kontakt:, poistený:
  sk  poistená:, poistník:, vinník:, účastník:, účastníčka:, povinný:, oprávnený:, dlžník:, veriteľ:, obvinený:, obvinená:, obžalovaný:, svedok:, svedkyňa:, žalobkyňa:, žalovaná:, navrhovateľ:, navrhovateľka:, sudca:, sudkyňa:
  sk  zapisovateľ:, zapisovateľka:, overovateľ:, prenajímateľka:, nájomkyňa:, predávajúci:, kupujúci:, objednávateľ:, zhotoviteľ:, príjemca:, odosielateľ:, komu:, od:, kópia:, lekár:, lekárka:, ošetrujúci lekár:, sestra:, dieťa:
  sk  matka:, otec:, rodič:, triedny učiteľ:, triedna učiteľka:, vodič:, klientka:, uchádzač:, uchádzačka:, konateľ:, zomrelý:
  ru  потерпевший:, потерпевшая:, подозреваемый:, представитель:, собственник:, получатель:, контактное лицо:
  ru  от кого:, копия:, составил:, составила:, подготовил:, подготовила:, принял:, приняла:, сдал:, сдала:, проверил:, проверила:, утвердил:, утвердила:, выдал:, выдала:, записал:, записала:, подписал:, подписала:, исполнитель:
  ru  исп.:, автор:, секретарь:, судья:, председатель:, председательствующий:, прокурор:, защитник:, адвокат:, обвиняемый:, обвиняемая:, подсудимый:, подсудимая:, подозреваемая:, пострадавший:, пострадавшая:, виновник:
  ru  водитель:, владелец:, собственница:, заявительница:, заказчик:, подрядчик:, продавец:, покупатель:, плательщик:, поставщик:, наниматель:, наймодатель:, жилец:, квартиросъёмщик:, страхователь:, застрахованный:
  ru  застрахованная:, выгодоприобретатель:, наследодатель:, наследник:, наследница:, врач:, медсестра:, дежурный врач:, дежурная:, дежурный:, ответственный:, куратор:, клиентка:, контакт:, ученик:, ученица:, ребёнок:, ребенок:
  ru  мать:, отец:, родитель:, законный представитель:, классный руководитель:, учитель:, воспитатель:, сотрудник:, сотрудница:, кандидат:, отправитель:, адресат:, умерший:, умершая:, участники:, должник:, взыскатель:
  uk  потерпілий:, потерпіла:, підозрюваний:, представник:, власник:, отримувач:, контактна особа:
  de  mieterschaft:, vermieterschaft:, bewohner:, bewohnerin:, klient:, klientin:, kunde:, kundin:, käufer:, käuferin:, verkäufer:, verkäuferin:, pächter:, verpächter:, auftraggeber:, auftragnehmer:, besteller:, betreuer:, betreuerin:, bevollmächtigter:, bevollmächtigte:
  de  mutter:, vater:, kind:, eltern:, erziehungsberechtigte:, sorgeberechtigte:, schüler:, schülerin:, lehrkraft:, klassenleitung:, hausarzt:, hausärztin:, behandelnder arzt:, arzt:, ärztin:, einsender:, angehörige:, bezugsperson:, verstorbene:, verstorbener:, erblasser:, erblasserin:
  de  beschwerdeführer:, beschwerdeführerin:, angeklagter:, angeklagte:, verteidiger:, verteidigerin:, rechtsanwalt:, rechtsanwältin:, schuldner:, schuldnerin:, gläubiger:, gläubigerin:, dolmetscher:, fahrer:, fahrerin:, lenker:, lenkerin:, unfallgegner:, anrufer:, anruferin:, melder:, meldende person:
  de  verfasser:, verfasserin:, protokoll:, protokollführung:, schriftführer:, schriftführerin:, leitung:, sitzungsleitung:, bearbeitet von:, erstellt von:, unterschrift:, gezeichnet:, inhaber:, inhaberin:, absender:, empfänger:, empfängerin:, auskunft erteilt:, auskunft:, teilnehmer:, teilnehmerin:
  nl  cliënte:, patiënte:, bewoner:, bewoonster:, koper:, verkoper:, opdrachtgever:, opdrachtnemer:, werkneemster:, leerling:, moeder:, vader:, ouders:, ouder/verzorger:, huisarts:, behandelaar:, behandelend arts:, mantelzorger:, eerste contactpersoon:, overledene:, erflater:
  nl  slachtoffer:, benadeelde:, bestuurder:, tegenpartij:, verzekerde:, verzekeringnemer:, schuldenaar:, schuldeiser:, eiseres:, verzoeker:, verzoekster:, verweerder:, verweerster:, advocaat:, gemachtigde:, tolk:, notulist:, verslag:, opgesteld door:, handtekening:, ondergetekende:, afzender:, ontvanger:, naam en voornaam:, naam & voornaam:
  uk  кому:, від:, від кого:, копія:, склав:, склала:, підготував:, підготувала:, прийняв:, прийняла:, здав:, здала:, перевірив:, перевірила:, затвердив:, видав:, видала:, записав:, записала:, підписав:, виконавець:, автор:
  uk  секретар:, суддя:, головуючий:, прокурор:, захисник:, адвокат:, обвинувачений:, обвинувачена:, підозрювана:, водій:, власниця:, замовник:, підрядник:, продавець:, покупець:, платник:, наймач:, наймодавець:, страхувальник:
  uk  застрахований:, спадкодавець:, спадкоємець:, лікар:, лікуючий лікар:, медсестра:, черговий:, чергова:, клієнтка:, контакт:, учень:, учениця:, дитина:, мати:, батько:, законний представник:, класний керівник:, вчитель:
  uk  кандидат:, відправник:, померлий:, боржник:, стягувач:
  es  alumno:, alumna:, usuario/a:, residente:, tutor:, tutora:, tutor legal:, tutora legal:, padre:, madre:, padre/madre/tutor:, víctima:, imputado:, imputada:, investigado:, investigada:, detenido:
  es  detenida:, acusado:, acusada:, actor:, actora:, recurrente:, recurrido:, recurrida:, letrado:, letrada:, abogado:, abogada:, procurador:, procuradora:, notario:, juez:, jueza:, fiscal:, perito:
  es  arrendadora:, arrendataria:, inquilino:, inquilina:, vendedor:, vendedora:, comprador:, compradora:, deudor:, acreedor:, asegurado:, asegurada:, tomador:, tomadora:, beneficiario:, beneficiaria:
  es  conductor:, conductora:, candidato:, candidata:, empleado:, empleada:, empleador:, contacto:, persona de contacto:, contacto de emergencia:, en caso de emergencia:, familiar de contacto:, médico:
  es  médica:, médico tratante:, médico responsable:, médico solicitante:, facultativo:, enfermera:, enfermero:, cuidador:, cuidadora:, atendido por:, atendida por:, remitido por:, elaborado por:
  es  realizado por:, solicitado por:, preparado por:, revisado por:, aprobado por:, recibido por:, entregado a:, recibe:, entrega:, firma:, firman:, firma del paciente:, responsable:, informante:, de:, para:
  es  cc:, cco:, remitente:, destinatario:, destinataria:, atención:, att.:, att:, a la atención de, a/a, atn.:, presidente:, presidenta:, secretario:, secretaria:, vocal:, vocales:, tesorero:, tesorera:
  es  accionante:, accionado:, accionada:, quejoso:, quejosa:, promovente:, requirente:, compareciente, causante:, heredero:, heredera:, herederos:, deponente:, declarante:, entrevistado:, entrevistada:
  es  reclamante:, titular:, autor:, autora:, profesor:, profesora:, docente:, director:, directora:
  pt  aluno:, aluna:, utilizador:, residente:, tutor:, tutora:, encarregada de educação:, vítima:, arguido:, arguida:, acusado:, acusada:, indiciado:, indiciada:, requerido:, requerida:, recorrente:
  pt  recorrido:, recorrida:, apelante:, apelado:, apelada:, exequente:, executado:, executada:, agravante:, agravado:, impetrante:, mandatário:, mandatária:, advogado:, advogada:, adv.:, juiz:, juíza:
  pt  relator:, relatora:, perito:, perita:, promotor:, promotora:, senhorio:, senhoria:, inquilino:, inquilina:, arrendatário:, arrendatária:, locadora:, locatária:, vendedor:, vendedora:, comprador:
  pt  compradora:, devedor:, credor:, fiador:, fiadora:, segurado:, segurada:, tomador:, tomador do seguro:, beneficiário:, beneficiária:, condutor:, condutora:, candidato:, candidata:, empregado:, empregada:
  pt  empregador:, colaborador:, colaboradora:, contratante:, contratado:, contratada:, contacto:, contato:, pessoa de contacto:, contato de emergência:, contacto de emergência:, em caso de emergência:
  pt  acompanhante:, familiar:, cuidador:, cuidadora:, médico:, médica:, médico assistente:, médico responsável:, médica assistente:, enfermeiro:, enfermeira:, solicitante:, solicitado por:, elaborado por:
  pt  realizado por:, atendido por:, atendida por:, recebido por:, entregue a:, assinado:, assinatura:, de:, cc:, a/c:, a/c, ao cuidado de, à atenção de, aos cuidados de, remetente:, destinatário:
  pt  destinatária:, presidente:, secretário:, secretária:, tesoureiro:, tesoureira:, vogal:, síndico:, síndica:, declarante:, depoente:, comunicante:, noticiante:, autor do fato:, envolvido:, envolvida:
  pt  proprietário:, proprietária:, titular:, professor:, professora:, diretor:, diretora:, psicóloga:, psicólogo:, terapeuta:
  de  verletzte/r:, verletzter:, verletzte:, versicherte/r:, mieter/in:, vermieter/in:, kunde/kundin:, patient/in:, antragsteller/in:, arbeitnehmer/in:, schüler/in:, bewohner/in:, sachbearbeiter/in:, ansprechpartner/in:, geschädigte/r:, zeuge/zeugin:, vollmachtgeber:, vollmachtgeberin:
  de  in sachen:, beteiligte:, beteiligter:, kindesmutter:, kindesvater:, dolmetsch:, ausbilder:, ausbilderin:, auszubildender:, auszubildende:, tierhalter:, tierhalterin:
  nl  inzake:, tegen:, in de zaak van:, rapporteur:, kapster:, behandeld door:, ingediend door:, gemeld door:
  fr  élève:, parents:, adulte référent:, référent:, référente:, responsable:, personne à prévenir:, personne à contacter:, pers. à prévenir:, à prévenir:, médecin traitant:, mt:, médecin:, chirurgien:, opérateur:, anesthésiste:, infirmière:, infirmier:, idel:, ide:, ibode:, aide:, interne:, kiné:, secrétaire:, secrétaire de séance:, président:, présidente:, président de séance:, animateur:, animatrice:, conducteur:, conductrice:, passager:, passagère:, propriétaire du véhicule:, acheteur:, acheteuse:, vendeur:, vendeuse:, acquéreur:, emprunteur:, caution:, garant:, garante:, héritier:, légataire:, notaire:, avocat:, avocate:, syndic:, gérant:, gérante:, technicien:, mécanicien:, chauffeur:, livreur:, destinataire:, expéditeur:, concerne:, copie:, objet:, rédigé par:, établi par:, suivi par:, affaire suivie par:, dossier suivi par:, traité par:, interlocuteur:, interlocutrice:, contact:, à l'attention de, à l'att. de, att.:, plaignant·e:, mis en cause:, mise en cause:, prévenu:, prévenue:, partie civile:, appelant:, appelante:, intimé:, intimée:
  it  alunno:, alunna:, genitori:, referente:, responsabile:, persona da avvisare:, da avvisare:, persona di riferimento:, contatto:, contatti:, medico:, medico di base:, mmg:, operatore:, chirurgo:, anestesista:, infermiere:, infermiera:, segretario:, segretaria:, presidente:, verbalizzante:, conducente:, passeggero:, proprietario del veicolo:, acquirente:, venditore:, venditrice:, garante:, erede:, eredi:, notaio:, avvocato:, amministratore:, amministratrice:, tecnico:, meccanico:, autista:, destinatario:, mittente:, concerne:, c.a., c.a.:, alla c.a., all'att.ne, all'attenzione di, alla cortese attenzione di, alla cortese attenzione, p.c.:, redatto da:, seguito da:, compilato da:, querelante:, querelato:, indagato:, indagata:, imputato:, imputata:, persona offesa:, parte civile:, ricorrente:, resistente:, appellante:, appellato:, controparte:, difensore:, tutore:, amministratore di sostegno:, assicurato:, assicurata:, contraente:, beneficiario:, beneficiaria:, inquilino:, inquilina:, condomino:
  fr  pat., pt., pte
  it  paz., pz., p.te
`);

/** Words for people close to somebody, with the name behind them: "his wife Sian". */
export const relativeWords = words(`
  en  the victim, the accused, the deceased, the complainant, the suspect, the injured party, parents, her parents, his parents, brothers, sisters, sons, daughters, wife, husband, daughter, his son, her son, my son, our son, their son, sister, brother, mother, father, neighbour, neighbor, fiancé, fiancée, girlfriend, boyfriend
  pl  żona, żoną, żony, żonie, mąż, mężem, męża, córka, córką, córki, syn, synem, syna, siostra, siostrą, siostry, brat, bratem, brata, matka, ojciec
  de  ehefrau, ehemann, tochter, sohn, schwester, bruder, lebensgefährtin, lebensgefährte
  fr  épouse, époux, fils, fille, sœur, frère, compagne, compagnon
  es  esposa, esposo, marido, hija, hijo, hermana, hermano
  it  moglie, marito, figlia, figlio, sorella, fratello
  nl  echtgenote, echtgenoot, dochter, zoon, zus, broer
  pt  esposa, marido, filha, filho, irmã, irmão
  cs  manželka, manželkou, manžel, manželem, dcera, dcerou, syn, synem, sestra, bratr
  sk  manželka, manželkou, manžel, manželom, dcéra, dcérou, syn, synom, sestra, brat
  tr  eşi, kızı, oğlu, kardeşi, annesi, babası
  ru  жена, женой, муж, мужа, мужем, дочь, дочери, дочерью, сын, сына, сыном, сестра, брат, мать, отец
  uk  дружина, дружиною, чоловік, чоловіком, дочка, донька, доньки, доньку, син, сина, сином, сестра, брат, мати, батько
  en  niece, nephew, cousin, uncle, aunt, auntie, grandson, granddaughter, grandmother, grandfather, son-in-law, daughter-in-law, brother-in-law, sister-in-law, stepson, stepdaughter, stepfather, stepmother, lodger, carer
  en  ex-husband, ex-wife, ex-partner, ex-boyfriend, ex-girlfriend, late husband, late wife, mum, mam, mom, dad, nan, nana, gran, grandma, granny, grandad, granddad, grandpa, stepmum, stepdad, foster mother, foster father, foster carer, foster carers, godmother, godfather, godson, goddaughter, childminder, nanny, flatmate, housemate, roommate, dtr, young lad, half-brother, half-sister, children, twins, kids, siblings, my partner, her partner, his partner, their partner, union rep, s/o., d/o., w/o., s/o, d/o, w/o, son of late, s/o. late
  pl  synowa, synową, synowej, zięć, zięciem, zięcia, wnuk, wnukiem, wnuka, wnuczka, wnuczką, wnuczki, teść, teściowa, teściową, szwagier, szwagrem, szwagra, szwagierka, bratowa, wujek, wujkiem, wujka, ciocia, ciotka
  pl  kuzyn, kuzynem, kuzyna, kuzynka, babcia, babcią, babci, dziadek, dziadkiem, dziadka, sąsiad, sąsiadem, sąsiada, sąsiadka, sąsiadką, sąsiadki, opiekunka, opiekunką
  de  schwiegersohn, schwiegertochter, schwiegermutter, schwiegervater, schwager, schwägerin, neffe, neffen, nichte, sein enkel, ihr enkel, mein enkel, der enkel, enkelin, onkel, tante, nachbarin, pflegerin
  fr  beau-fils, belle-fille, beau-père, belle-mère, beau-frère, belle-sœur, gendre, neveu, nièce, oncle, cousine, petit-fils, petite-fille, grand-mère, grand-père, voisin, voisine, aide-soignante
  es  cuñado, cuñada, yerno, nuera, suegro, suegra, sobrino, sobrina, nieto, nieta, abuelo, abuela, tío, tía, su primo, mi primo, su prima, mi prima, vecino, vecina, cuidadora
  it  il genero, suo genero, mio genero, nuora, suocero, suocera, cognato, cognata, nipote, nonno, nonna, zio, zia, il vicino, la vicina, badante
  nl  schoondochter, schoonzoon, schoonzus, schoonmoeder, schoonvader, zwager, neef, oom, kleinzoon, kleindochter, buurman, buurvrouw, stiefvader, stiefmoeder, oma, opa
  pt  genro, a nora, sua nora, minha nora, cunhado, cunhada, sogro, sogra, sobrinho, sobrinha, o neto, a neta, tio, tia, vizinho, vizinha, cuidadora
  cs  můj zeť, jeho zeť, její zeť, zetěm, snacha, snachou, vnuk, vnukem, vnučka, vnučkou, tchyně, tchán, švagr, švagrem, švagrová, strýc, strýcem, teta, tetou, babička, babičkou, soused, sousedem, souseda, sousedka, sousedkou, pečovatelka
  sk  nevesta, vnuk, vnučka, svokra, švagor, strýko, teta, sused, susedom, suseda, susedka, susedkou
  ru  зять, зятем, зятя, тесть, тёща, свекровь, внук, внуком, внука, внучка, внучкой, внучку, бабушка, дедушка, дядя, тётя, племянник, племянница, свояк, невестка, сноха, сосед, соседом, соседа, соседка, соседкой, сиделка
  uk  зять, зятем, теща, свекруха, онук, онука, онучка, бабуся, дідусь, дядько, тітка, племінник, племінниця, невістка, сусід, сусідом, сусіда, сусідка, сусідкою
  en  mother of, father of, son of, daughter of
  de  mutter von, vater von, sohn von, tochter von
  fr  mère de, père de, mère d', père d', fils de, fille de
  es  madre de, padre de, hijo de, hija de
  it  madre di, padre di, mamma di, figlio di, figlia di
  nl  moeder van, vader van, zoon van, dochter van
  pt  mãe da, mãe do, pai da, pai do, filho de, filha de
  pl  mama
  cs  maminka, tatínek
  ru  мама
  de  mama von, papa von, oma von, opa von, frau von, mann von, schwester von, bruder von, freund von, freundin von, eltern von, stiefvater, stiefmutter, halbbruder, halbschwester, stiefsohn, stieftochter, schwiegereltern, ex-mann, ex-frau, exfrau, exmann, cousine
  de  mein mann, ihr mann, meine frau, seine frau, ihr sohn, sein sohn, ihr bruder, sein bruder
  nl  mijn man, haar man, uw man, mijn vrouw, zijn vrouw, uw vrouw, mama van, papa van, oma van, opa van, vrouw van, man van, zus van, broer van, vriend van, vriendin van, ouders van, stiefzoon, stiefdochter, halfbroer, halfzus, schoonbroer, nonkel, tante, ome, ex-man, ex-vrouw, ex-partner, kleinkind, pleegzoon, pleegdochter
  es  mujer, su mujer, mi mujer, exmarido, exmujer, ex marido, ex mujer, exesposa, exesposo, su ex, mi ex, su pareja, mi pareja, pareja, expareja, novio, novia, exnovio, exnovia, concubino, concubina
  es  conviviente, compañero, compañera, prometido, prometida, viuda de, viudo de, padre, madre, mamá, papá, mi mamá, su mamá, mi papá, su papá, mamá de, papá de, la mamá de, el papá de, padrastro, madrastra
  es  hijastro, hijastra, hermanastro, hermanastra, medio hermano, media hermana, hermanito, hermanita, hijito, hijita, nene, nena, primo, prima, primo hermano, prima hermana, bisabuelo, bisabuela, bisnieto
  es  bisnieta, padrino, madrina, ahijado, ahijada, compadre, comadre, consuegro, consuegra, concuñado, concuñada, tito, tita, abuelito, abuelita, yayo, yaya, amigo, amiga, su amigo, su amiga, un amigo
  es  una amiga, cuidador, asistenta, niñera, compañero de piso, compañera de piso, roomie, mellizo, melliza, mellizos, mellizas, gemelo, gemela, gemelos, gemelas, hijos, hijas, hermanos, hermanas
  es  nietos, sobrinos, la menor, el menor, niño, niña, el niño, la niña, el bebé, hijo menor, hija menor, hijo mayor, hija mayor, esposo de, esposa de, marido de, mujer de, hermano de, hermana de
  es  nieto de, nieta de, sobrino de, sobrina de, novio de, novia de, amigo de, amiga de, vecino de, primo de, prima de, tío de, tía de, suegra de, abuela de, abuelo de, inquilino, inquilina, casero, casera
  es  dueño, dueña
  pt  mulher, sua mulher, minha mulher, a mulher, ex-marido, ex-mulher, ex-esposa, ex-esposo, esposo, o ex, a ex, ex do, ex da, ex de, companheiro, companheira, ex-companheiro, ex-companheira, namorado
  pt  namorada, ex-namorado, ex-namorada, noivo, noiva, convivente, viúva de, viúvo de, pai, mãe, padrasto, madrasta, enteado, enteada, meio-irmão, meia-irmã, irmãos, irmãs, filhos, filhas, filhinho, filhinha
  pt  avô, avó, o avô, a avó, vô, vó, vovô, vovó, avozinha, bisavô, bisavó, bisneto, bisneta, sua neta, seu neto, meu neto, minha neta, netos, netas, primo, prima, o primo, a prima, sobrinhos, padrinho
  pt  madrinha, afilhado, afilhada, compadre, comadre, cunhados, amigo, amiga, um amigo, uma amiga, colega, cuidador, babá, caseiro, caseira, inquilino, inquilina, senhorio, senhoria
  pt  gémeos, gémeas, gêmeos, gêmeas, o menor, a menor, criança, a criança, o menino, a menina, menino, menina, bebé, bebê, o bebé, o bebê, filho mais velho, filha mais velha, filho mais novo
  pt  filha mais nova, mãe de, pai de, mãe dos, avó de, avó da, avó do, avô de, avô da, avô do, filho da, filho do, filha da, filha do, irmão de, irmão da, irmão do, irmã de, irmã da, irmã do, marido de
  pt  marido da, mulher de, mulher do, esposa de, esposa do, neto de, neta de, sobrinho de, sobrinha de, primo de, prima de, tio de, tia de, namorado da, namorada do, amigo do, amiga da, vizinho de
  pt  vizinha de
  es  un tal, una tal, el tal, la tal, cierto
  pt  um tal, uma tal, o tal, a tal, um tal de, uma tal de, trata-se de, trata-se da, trata-se do
  fr  cousin, mari, femme, père, mère, maman, papa, tata, tonton, marraine, parrain, colocataire, colloc, concubin, concubine, conjoint, conjointe, fiancé, fiancée, copine, copain, petite amie, petit ami, ex-mari, ex-femme, ex-conjoint, ex-compagne, ex-compagnon, nourrice, nounou, baby-sitter, tutrice, curatrice, filleul, filleule, jumeau, jumelle, bru
  it  cugino, cugina, compagno, compagna, convivente, fidanzato, fidanzata, moroso, morosa, ex marito, ex moglie, padre, madre, mamma, papà, babbo, coinquilino, coinquilina, amica, amico, zii, madrina, padrino, tutrice, baby-sitter, tata, gemello, gemella, bisnonna, bisnonno, pronipote, consuocera, consuocero, cognati
`);

/** What stands before the list of who came to a meeting, and who did not. */
export const attendanceWords = words(`
  en  present, apologies, apols, in attendance, attendees, absent
  en  attended, attending, did not attend, those present, also present, also attended, apologies from, apologies received, apologies for absence, participants, panel members, staffing, staff on duty, distribution, circulation
  pl  obecni, nieobecni, usprawiedliwieni
  pl  uczestnicy, uczestniczyli, obecne, nieobecne, nieobecni usprawiedliwieni, lista obecności, skład, skład komisji, na dyżurze, dyżur
  pl  podpisy, podpisali
  de  anwesend, anwesende, entschuldigt, abwesend, teilnehmer, teilnehmende
  fr  présents, présentes, excusés, excusées, absents, absentes
  es  asisten, asistentes, excusa, excusan, ausentes
  it  presenti, assenti, assenti giustificati
  nl  aanwezig, aanwezigen, afwezig, afwezig met kennisgeving
  pt  presentes, presenças, ausentes
  cs  přítomni, omluveni, nepřítomni
  cs  účastníci, přítomny, omluveny, prezence, zúčastnili se, chyběli, komise, ve službě
  cs  podpisy, podepsáni
  sk  prítomní, ospravedlnení, neprítomní
  sk  účastníci, prítomné, zúčastnili sa, chýbali, komisia
  sk  podpisy
  ru  присутствовали, присутствуют, отсутствовали
  ru  участники, присутствующие, участвовали, отсутствующие, состав комиссии, комиссия, приглашены
  ru  подписи, подписали
  uk  присутні, відсутні
  uk  учасники, присутніх, склад комісії, запрошені
  uk  підписи, підписали
  es  asistencia, asisten a la reunión, asistieron, presentes, presente, reunidos, participantes, participan, intervienen, excusados, excusan su asistencia, justifican su ausencia, no asisten, faltan
  es  faltaron, ausente, disculpan, invitados, firmantes, firmas, familias presentes, vocales, convocados
  pt  presente, compareceram, comparecem, participantes, participaram, faltas justificadas, faltas, faltaram, justificaram a ausência, ausente, ausência justificada, convidados, convocados, assinaturas
  pt  signatários, estiveram presentes, vogais
  fr  étaient présents, étaient présentes, sont présents, participants, participantes, participent, présent, présente, excusé, excusée, absent, absente, absents excusés, absent excusé, absente excusée, ont donné pouvoir, pouvoirs, représentés, assistaient, invités
  it  presente, assente, sono presenti, partecipanti, partecipano, intervenuti, assente giustificato, assente giustificata, giustificati, giustificata, giustificato, con delega, deleghe, invitati, erano presenti
  fr  présents ou représentés, sont présents ou représentés, absents non représentés, présents et représentés
  it  presenti o rappresentati, presenti in proprio o per delega, presenti per delega
`);

/** Ranks and trades, with the name right behind them: "sergeant Whitlock". */
export const tradeWords = words(`
  en  sergeant, constable, inspector, insp., councillor, cllr, plumber, electrician, caretaker, gardener, farmer, midwife, social worker, support worker, headteacher, vicar, foreman
  en  garda, detective garda, sister, staff nurse, nurse, matron, hca, health visitor, childminder, steward, union steward, shop steward, coach, pastor, father, ranger, warden, reporter, driver, physio, physiotherapist, bookkeeper, janitor, super, concierge, receptionist, dispatcher, paramedic, coroner, bailiff, usher, registrar
  pl  post., st. post., sierż., st. sierż., asp. szt., podkom., nadkom., dzielnicowy, policjant, policjantka, prezes, sołtys, wójt, kierownik, kierowniczka, pielęgniarka, położna, ratownik, kierowca, hydraulik, listonosz, księgowa, brygadzista
  pl  asp., st. asp., mł. asp., kom., podinsp., mł. insp., sierż. szt., mł. kpt., kpr., plut., funkcjonariusz, funkcjonariuszka, strażnik, strażniczka, strażak, asystentka, sekretarka, dozorca, konserwator, brygadier, elektryk
  pl  murarz, stolarz, mechanik, kurier, opiekunka, fryzjerka, kasjerka, sprzedawczyni, nauczycielka, katechetka, pedagog, psycholog, logopeda, fizjoterapeuta, fizjoterapeutka, rehabilitantka, dietetyczka, salowa, oddziałowa
  pl  rejestratorka, referent, inspektor, kuratorka, likwidator, agent, agentka, doradca, specjalistka
  de  polizeimeister, polizeimeisterin, pom, pomin, phm, phmin, phk, phkin, pok, pokin, revinsp, grinsp, hausmeister, hausmeisterin, krankenschwester, hebamme, sachbearbeiterin, vorarbeiter, dolmetscherin
  fr  gendarme, adjudant, brigadier, brigadière, maréchal des logis, capitaine, lieutenant, infirmier, infirmière, sage-femme, plombier, gardien, gardienne, contremaître, facteur, maîtresse, institutrice, éducateur, éducatrice
  es  agente, cabo, sargento, guardia, subinspector, subinspectora, enfermero, enfermera, matrona, encargado, encargada, alcalde, alcaldesa, pastor, fontanero, albañil, portero, tutora, conserje
  it  maresciallo, appuntato, brigadiere, carabiniere, agente, assistente capo, infermiere, infermiera, inf., ostetrica, idraulico, muratore, portinaia, capocantiere, maestra, parroco
  nl  wijkagent, hoofdagent, agent, agente, brigadier, verpleegkundige, verloskundige, loodgieter, conciërge, penningmeester, juf, voorman, boer
  pt  cabo, sargento, guarda, agente, enfermeiro, enfermeira, parteira, encarregado, encarregada, o presidente, a presidente, canalizador, porteiro, porteira, pastor, professora
  cs  prap., pprap., nprap., por., npor., kpt., starosta, starostka, tajemník, tajemnice, sestřička, sestřičkou, prodavačka, instalatér, technik, účetní, školník, řidič, mistr
  cs  rtn., stržm., nstržm., mjr., plk., pplk., strážník, strážnice, policista, policistka, inspektor, inspektorka, hasič, záchranář, záchranářka, sanitář, sanitářka, staniční sestra, vrchní sestra, zdravotní sestra
  cs  fyzioterapeut, fyzioterapeutka, sociální pracovnice, sociální pracovník, kurátorka, kurátor, likvidátor, likvidátorka, asistentka, recepční, vrátný, domovník, domovnice, uklízečka, kuchařka, prodavač, skladník, elektrikář
  cs  zedník, truhlář, tesař, mechanik, kurýr, pošťačka, listonoška, učitelka, vychovatelka, družinářka, psycholožka, psycholog, logopedka, trenér, farář, mistrová, vedoucí, ředitel, ředitelka
  sk  starosta, starostka, sestrička, predavačka, inštalatér, školník, vodič
  sk  rtn., stržm., nstržm., mjr., inšpektor, inšpektorka, policajt, policajtka, hasič, záchranár, sociálna pracovníčka, účtovníčka, asistentka, vrátnik, upratovačka, elektrikár, murár, stolár, mechanik, kuriér, učiteľka
  sk  vychovávateľka, psychologička, farár, vedúci, vedúca, riaditeľ, riaditeľka
  ru  капитан, майор, лейтенант, л-т, ст. л-т, сержант, участковый, следователь, дознаватель, фельдшер, фельдшером, медсестра, медсестре, медсестрой, слесарь, сантехник, бригадир, прораб, воспитатель, воспитательница, соцработник, водитель, консьержка
  ru  полковник, подполковник, прапорщик, старшина, рядовой, ст. сержант, мл. сержант, ст. лейтенант, мл. лейтенант, инспектор, оперуполномоченный, опер, кинолог, санитарка, санитар, нянечка, акушерка, кардиолог, невролог
  ru  хирург, терапевт, педиатр, психолог, логопед, соседка, дворник, вахтёр, вахтерша, охранник, уборщица, электрик, плотник, кладовщик, кассир, кассирша, продавщица, курьер, почтальон, менеджер, бухгалтерша, секретарша, завхоз
  ru  завуч, директриса, классная, тренер, репетитор, риелтор, юрист, нотариус, староста, председатель
  uk  капітан, майор, лейтенант, сержант, дільничний, слідчий, фельдшер, медсестра, слюсар, сантехнік, бригадир, вихователька, водій
  de  abwart, hauswart, postbote, busfahrer, fahrlehrer, stationsarzt, oberarzt, oberärztin, justizobersekretärin, rechtspfleger, rechtspflegerin, gerichtsvollzieher, gerichtsvollzieherin, polizeikommissar, kriminalkommissar, kriminalkommissarin, kriminaloberkommissarin, gruppeninspektor, revierinspektor, bezirksinspektor, wachtmeister
  nl  hoofdinspecteur, inspecteur, rechercheur, wijkverpleegkundige, casemanager, maatschappelijk werker, maatschappelijk werkster, gezinsvoogd, jeugdbeschermer, begeleider, begeleidster, mentor, leerkracht, meester, dominee, pastoor, huismeester, monteur, chauffeur, teamleider, leidinggevende, afdelingshoofd, tandarts, fysiotherapeut, kinesist, psycholoog, psycholoog, psychiater, cardioloog, neuroloog, huisarts, dokter, apotheker, deurwaarder, bewindvoerder, makelaar, projectleider, uitvoerder, opzichter
  uk  полковник, підполковник, прапорщик, старшина, інспектор, оперуповноважений, санітарка, санітар, акушерка, кардіолог, невролог, хірург, терапевт, педіатр, психолог, логопед, двірник, вахтер, охоронець, прибиральниця
  uk  електрик, касир, касирка, продавчиня, кур’єр, листоноша, менеджер, завуч, тренер, юрист, староста, голова
  es  cabo 1ro., cabo 1°, cabo primero, sargento primero, sgto., capitán, comandante, comisario, comisaria, inspector, inspectora, policía, guardia civil, detective, perito
  es  secretario, secretaria, concejal, concejala, regidor, regidora, presidente, presidenta, tesorero, tesorera, administrador, administradora, gestor, gestora, abogado, abogada, letrado, letrada, procurador
  es  procuradora, notario, notaria, jueza, magistrado, magistrada, cura, párroco, monja, hna., hno., fray, sor, maestro, maestra, profe, la profe, el profe, seño, la seño, profesor
  es  profesora, tutor, directora, director, vicedirectora, vicedirector, vice, la vice, preceptor, preceptora, orientador, orientadora, psicólogo, psicóloga, logopeda, monitora, entrenador
  es  entrenadora, médico, médica, doctor, doctora, cirujano, cirujana, pediatra, ginecóloga, ginecólogo, cardiólogo, cardióloga, traumatólogo, traumatóloga, anestesista, internista, fisio
  es  fisioterapeuta, auxiliar, celador, celadora, matrón, partera, trabajador social, trabajadora social, asistente social, educador, educadora, terapeuta, dentista, farmacéutico, farmacéutica
  es  veterinario, veterinaria, electricista, plomero, gásfiter, gasfíter, carpintero, cerrajero, jardinero, chofer, chófer, conductora, taxista, repartidor, repartidora, mecánico, capataz
  es  supervisor, supervisora, jefe, jefa, gerente, gerenta, recepcionista, contador, contadora, asesor, asesora, agente inmobiliario, corredora, camarero, camarera, cocinero, cocinera, portera
  es  limpiadora, empleada doméstica, señora de la limpieza, ganadero, agricultor, testigo, imputado, imputada, acusado, acusada, demandado, demandada, demandante, denunciante, denunciado, denunciada
  es  investigado, investigada, detenido, detenida, paciente, alumno, alumna, compañero de trabajo, becario, becaria
  pt  soldado, sd pm, cb pm, sgt pm, sgt., tenente, capitão, comandante, comissário, comissária, inspetor, inspetora, inspector, inspectora, militar da gnr, guarda principal, polícia, policial
  pt  delegado, delegada, investigador, investigadora, escrivão, escrivã, perito, perita, secretário, secretária, vereador, vereadora, tesoureiro, tesoureira, síndico, síndica, administrador
  pt  administradora, solicitador, solicitadora, advogado, advogada, notário, notária, procurador, procuradora, promotora, juiz, juíza, padre, pároco, frei, professor, a prof, stora
  pt  o stor, a stora, educadora, educador, auxiliar, diretor, diretora, coordenador, coordenadora, orientador, orientadora, psicólogo, psicóloga, terapeuta, terapeuta da fala, fonoaudióloga
  pt  fonoaudiólogo, fisioterapeuta, médico, médica, doutor, doutora, cirurgião, cirurgiã, pediatra, cardiologista, ortopedista, ginecologista, neurologista, anestesista
  pt  técnico de enfermagem, técnica de enfermagem, enf., enfª, enfº, assistente social, agente comunitária, acs, dentista, farmacêutico, farmacêutica, veterinário, veterinária, eletricista
  pt  encanador, pedreiro, mestre de obras, marceneiro, carpinteiro, serralheiro, jardineiro, motorista, taxista, entregador, motoboy, mecânico, supervisor, supervisora, chefe, gerente, patrão, patroa
  pt  rececionista, recepcionista, contador, contadora, contabilista, corretor, corretora, mediador, mediadora, zelador, zeladora, faxineira, diarista, cozinheiro, cozinheira, caseiro, agricultor, testemunha
  pt  arguido, arguida, ofendido, ofendida, autor, autora, réu, ré, acusado, acusada, vítima, lesado, lesada, reclamante, requerente, segurado, segurada, sinistrado, sinistrada, utente, paciente, doente
  pt  aluno, aluna, estagiário, estagiária
  es  míster, mister, vigilante, topógrafo, topógrafa, tripulante
  pt  mister, treinador, treinadora, vigilante, topógrafo
  de  abtinsp, bezinsp, chefinsp, kontrinsp, khk, khkin, kok, kokin, kk, kkin, pk, pkin, polizeibeamter, polizeibeamtin, tierärztin, tierarzt, zahnärztin, zahnarzt
  fr  chef, cheffe, adjudante, gendarme, policier, policière, major, brigadier-chef, gardien de la paix, commissaire, inspecteur, inspectrice, aide-soignant, kiné, kinésithérapeute, ergothérapeute, orthophoniste, psychologue, éducatrice spécialisée, éducateur spécialisé, auxiliaire de vie, assistante sociale, assistant social, travailleuse sociale, travailleur social, cheffe de service, cadre de santé, ouvrier, apprenti, apprentie, stagiaire, intérimaire, technicien, technicienne, serveur, serveuse, caissier, caissière, vendeur, vendeuse, électricien, menuisier, maçon, peintre, jardinier, boulanger, garagiste, mécanicien, coiffeur, coiffeuse, animateur, animatrice, entraîneur, coach, directeur, directrice, principal, proviseur, curé, pasteur, imam, rabbin, abbé, sœur, frère, ami, amie, collègue, témoin, dénommé, dénommée, nommé, nommée, certain, certaine, prénommé, prénommée
  it  ispettore, ispettrice, sovrintendente, vicebrigadiere, brig., app., mar., m.llo, agente scelto, vigile, commissario, fisioterapista, logopedista, psicologa, psicologo, educatore, educatrice, operatore, operatrice, oss, assistente sociale, caposala, coordinatrice, coordinatore, operaio, apprendista, stagista, tecnico, cameriere, cameriera, cassiera, commesso, commessa, elettricista, falegname, giardiniere, meccanico, parrucchiera, parrucchiere, allenatore, allenatrice, mister, preside, dirigente, bidella, bidello, maestro, don, padre, suor, suora, frate, rabbino, imam, collega, teste, tale, certo, certa, signorina, badante, colf, custode, portiere, capo
`);

/** The end of a letter, with who wrote it on the next line. */
export const closingWords = words(`
  en  regards, sincerely, faithfully, yours truly, best wishes, many thanks, thanks, thank you, cheers, all the best
  pl  z poważaniem, pozdrawiam, pozdrawiam serdecznie, pozdrowienia, z wyrazami szacunku
  pl  z wyrazami szacunku i poważania, z poważaniem i szacunkiem, łączę wyrazy szacunku, serdecznie pozdrawiam, serdeczności, ściskam, buziaki, dziękuję, dzięki, dziękuję i pozdrawiam, pozdr, pozdr., pzdr, uściski, do zobaczenia
  pl  miłego dnia
  de  mit freundlichen grüßen, mit freundlichem gruß, freundliche grüße, viele grüße, beste grüße, herzliche grüße, liebe grüße, mfg, hochachtungsvoll, schöne grüße, freundliche grüsse, mit freundlichen grüssen, beste grüsse, liebe grüsse, herzliche grüsse, viele grüsse, gruss, liebe gruess, gruess, grüessli, lieben gruß, lieber gruß, gruß, lg, vg, alles liebe, bis bald, herzlichst, deine, dein, euer, eure
  fr  cordialement, bien cordialement, salutations distinguées, sincères salutations, bien à vous
  es  atentamente, un saludo, saludos, saludos cordiales, un cordial saludo, cordialmente
  it  cordiali saluti, distinti saluti, un saluto, in fede
  nl  met vriendelijke groet, met vriendelijke groeten, hartelijke groet, groeten, hoogachtend, groet, groetjes, gr., gr, liefs, vriendelijke groet, vriendelijke groeten, mvg, tot snel
  pt  atenciosamente, cumprimentos, abraço, abraços, um abraço, atentamente
  cs  s pozdravem, s úctou, děkuji
  cs  s pozdravem a přáním hezkého dne, s přátelským pozdravem, srdečně, srdečně zdraví, zdraví, zdravím, hezký den, přeji hezký den, díky, děkuji a přeji hezký den, předem děkuji, děkuji předem, mějte se, s přáním pěkného dne
  cs  pěkný den
  sk  s pozdravom, s úctou, ďakujem
  sk  s priateľským pozdravom, srdečne, pekný deň, prajem pekný deň, vďaka, ďakujem vopred, vopred ďakujem
  tr  saygılarımla, saygılarımızla, sevgiler, iyi çalışmalar
  ru  с уважением
  ru  с уважением и благодарностью, с наилучшими пожеланиями, искренне ваш, искренне ваша, всего доброго, всего хорошего, спасибо, заранее спасибо, заранее благодарю, благодарю, обнимаю, целую, хорошего дня, до встречи, с ув.
  ru  с приветом, с благодарностью
  uk  з повагою
  uk  з найкращими побажаннями, щиро ваш, щиро ваша, щиро дякую, дякую, заздалегідь дякую, гарного дня, усього найкращого, обіймаю, цілую
  es  saluda atentamente, le saluda atentamente, lo saluda atentamente, la saluda atentamente, les saluda atentamente, reciba un cordial saludo, saludos atentos, muy atentamente, respetuosamente, un abrazo
  es  abrazos, besos, un beso, besitos, gracias, muchas gracias, mil gracias, gracias y saludos, gracias de antemano, quedo a la espera, quedo a su disposición, quedamos a su disposición, sin otro particular
  es  un saludo cordial, saludos cordiales a todos, salu2, cariños, firmado, fdo.:, fdo:, el secretario, la secretaria, el secretario judicial, la letrada de la administración de justicia, el presidente
  es  la presidenta, el juez, la jueza, el administrador, la administradora, el tutor, la tutora, el director, la directora, el médico, la médica, el trabajador, la trabajadora, la empresa, el arrendador
  es  la arrendadora, el arrendatario, la arrendataria, el solicitante, la solicitante, el declarante, la declarante
  pt  com os melhores cumprimentos, melhores cumprimentos, os melhores cumprimentos, cordialmente, respeitosamente, saudações, cumprimentos cordiais, com estima, com consideração, grato, grata, gratos
  pt  obrigado, obrigada, muito obrigado, muito obrigada, desde já obrigado, desde já obrigada, beijos, beijinhos, bjs, bjos, beijo, um beijo, abs, abç, att, att., at.te, atte., nestes termos pede deferimento
  pt  pede deferimento, p. deferimento, termos em que pede deferimento, o secretário, a secretária, o presidente, a presidente, o juiz, a juíza, o juiz de direito, a juíza de direito, juiz de direito
  pt  juíza de direito, juíza do trabalho, juiz do trabalho, o diretor, a diretora, o médico, a médica, o requerente, a requerente, o declarante, a declarante, o trabalhador, a trabalhadora, o senhorio
  pt  a senhoria, o inquilino, a inquilina, o síndico, a síndica, o advogado, a advogada
  fr  salutations, recevez mes salutations, sincères salutations, respectueusement, amicalement, amitiés, cdt, bien cdt, cordiales salutations, meilleures salutations, mes meilleures salutations, bonne journée, bonne soirée, bonne réception, bonne fin de journée, à bientôt, merci d'avance, vous remerciant, remerciements, bises, bisous, embrasse, confraternellement, bien confraternellement, sentiments distingués, sentiments les meilleurs, considération distinguée, sentiments respectueux, considération, dévoué
  it  saluti, cordialità, cordialmente, distintamente, a presto, buona giornata, buona serata, buon lavoro, grazie, grazie mille, grazie e saluti, ringraziando, stima, osservanza, ossequio, ossequi, abbraccio, caro saluto, cari saluti, tanti saluti, baci, bacio, bacioni, migliori saluti
`);

/** Words that lead to where somebody lives. */
export const addressWords = words(`
  en  *postal address:, address:, home address:, delivery address:, site address:, billing address:, registered office is at, registered office:, office at, residing at, resident at, resident of, living at, lives at, last known address
  en  reside at, resides at, residence at, residence:, residence is at, home at, house at, flat at, premises at, property at, property known as, property address:, property:, situated at, located at, based at, business at, office is at, address is, my address is, our address is, new address is, moved to, now at, last known, mailing address:, postal address:, correspondence address:, service address:, address for service:, premises:, ship to:, bill to:, deliver to:, deliver to, add:, addr:, permanent address:, present address:, r/o, r/at, c/o
  pl  adres:, adres dostawy:, adres zamieszkania:, adres korespondencyjny:, zam., zamieszkał*, zamieszkał* przy, zameldowan*, adres do korespondencji:
  pl  mieszka przy, mieszkam przy, mieszkając* przy, mieszka na, mieszkam na, adres zam.:, adres zamieszk.:, miejsce zamieszkania:, adres zameldowania:, adres nieruchomości:, adres lokalu:, adres do doręczeń:
  pl  adres zwrotu:, pod adresem, na adres
  de  anschrift:, adresse:, lieferadresse:, objektadresse:, rechnungsadresse:, wohnhaft, wohnhaft in, wohnort:, wohnt in, wh., wohnh.
  fr  adresse:, adresse de livraison:, adresse du chantier:, dom.:, domicile:, demeurant, demeurant au, domicilié, domiciliée, domicilié au, domiciliée au
  es  dirección:, dirección de entrega:, domicilio:, domicilio en, domiciliado en, domiciliada en, con domicilio en, direcc., domic., vive en
  it  indirizzo:, indirizzo di consegna:, residente in, residente a, res. in, res. a, residenza, indir.:, domiciliato in, domiciliata in
  nl  adres:, afleveradres:, wonend te, wonende te, wonende aan, woonachtig
  pt  endereço:, morada:, mora:, residente na, residente em, mora na, mora em, morador na, moradora na
  cs  adresa:, dodací adresa:, na adresu, na adrese, bydliště:, bytem, trvale bytem, trvalé bydliště:
  cs  bydliště, trv. bydliště, trv. bytem, trvale hlášen*, hlášen* na adrese, bydlí na adrese, adresa trvalého pobytu:, trvalý pobyt:, trvalý pobyt, doručovací adresa:, korespondenční adresa:, kontaktní adresa:
  cs  místo pobytu:, adresa nemovitosti:, se sídlem, přechodné bydliště:
  sk  adresa:, bydlisko:, bytom, trvale bytom, trvalé bydlisko:
  sk  bydlisko, trvalé bydlisko, trvalý pobyt:, trvalý pobyt, býva na, korešpondenčná adresa:, kontaktná adresa:, doručovacia adresa:, na adrese, na adresu, so sídlom, prechodné bydlisko:
  tr  adres:, adresi:, ikamet adresi:
  ru  проживает, адрес:, адрес объекта:, адрес доставки:, адрес регистрации:, адрес проживания:, фактический адрес:, по адресу, проживающ* по адресу, место жительства:, прож., прож.:
  ru  живущ* по адресу, зарегистрирован* по адресу, прописан* по адресу, место проживания:, место регистрации:, адрес прописки:, адрес места жительства:
  ru  домашний адрес:, почтовый адрес:, юридический адрес:, факт. адрес:, юр. адрес:, адрес участка:, адрес вызова:
  uk  адреса:, адреса реєстрації:, адреса проживання:, за адресою, місце проживання:
  uk  мешкаюч* за адресою, проживає за адресою, зареєстрован* за адресою, місце реєстрації:, домашня адреса:, поштова адреса:, фактична адреса:, юридична адреса:
  ar  العنوان:, عنوان السكن:, ومقيم في, المقيم في, والمقيم في
  he  כתובת:, המתגורר ב, המתגוררת ב, מרחוב
  ja  住所:, 現住所:, 送付先:
  ko  주소:, 거주지:
  zh  地址:, 住址:, 收货地址:, 家庭住址:
  es  domicilio real:, domicilio legal:, domicilio particular:, domicilio fiscal:, domicilio en la, domicilio sito en, sito en, sita en, con domicilio, con domicilio en la, con domicilio real en
  es  domiciliado en la, domiciliada en la, vecino de, vecina de, residente en, reside en, residencia:, vivo en, vivimos en, viven en, vivía en, domicilio de notificaciones:, notificaciones:
  es  a efectos de notificaciones en, dirección de envío:, dirección particular:, dirección postal:, dir.:, dirección, domicilio, lugar de residencia:, mi dirección es, mi casa es, ubicado en, ubicada en
  es  inmueble sito en, vivienda sita en, finca sita en, se mudó a, lugar:, lugar de los hechos:
  pt  residente à, residente no, residente, residência:, domicílio:, domiciliado na, domiciliada na, domiciliado em, domiciliada em, residente e domiciliado na, residente e domiciliada na
  pt  residente e domiciliado à, residente e domiciliada à, com morada na, com morada em, com domicílio na, com domicílio em, com residência na, com sede na, moradora em, morador em, mora no, moro na, moro no
  pt  moro em, vive na, vive no, reside na, reside em, reside no, morava na, endereço, morada, end.:, end., local:, local de entrega:, endereço de entrega:, morada de entrega:, morada fiscal:, sito na
  pt  sita na, sito em, sita em, situado na, situada na, localizado na, localizada na, imóvel sito na, fração sita na, mudou-se para a, meu endereço é
  es  domicilio real en, domicilio legal en, con domicilio legal en, domicilio laboral en, domicilio particular en, domicilio actual:, domicilio actual en, su domicilio, su domicilio de
  nl  wonend, wonende, wonend op, verblijvende te, gevestigd te, gelegen aan
  de  wohnhaft:, zuletzt wohnhaft in, zuletzt wohnhaft, derzeit wohnhaft in, gemeldet in
  fr  demeurants, demeurant ensemble, domiciliés, domiciliées, domiciliés au, domiciliés à, domiciliée à, domicilié à, résidant, résidant au, résidant à, habite au, habitant au, habitant, logé au, logée au
  it  residenti in, residenti a, domiciliata a, domiciliato a, domiciliati in, domiciliati a, abitante in, abitante a, abitanti in, ubicazione:, luogo:, sede:, abitazione:, domicilio:, dimorante in, dimorante a
`);

/** Words that lead to a street and its number at once: "mieszka Racławicka 12". */
export const livingWords = words(`
  pl  adres, mieszka, mieszkam, lokalizacja:
  pl  zameldowan*, meldunek
  cs  adresa, bydlí, bydlím, místo:, místo zásahu:, místo události:
  cs  hlášen*, hlášen* na
  sk  adresa, býva
  sk  hlásen*
  ru  адрес, живёт, живет, проживаю, проживает, зарегистрирован*, прописан*, проживающ*
  uk  адреса, живе, мешкає, мешкаю, проживає, проживаю, зареєстрован*
`);

/** Labels of fields that hold a part of an address. */
export const streetWords = words(`
  en  street:, street address:, address 1:, address line 1:, addressline1:
  pl  ulica:, ulica i numer:
  de  straße:, strasse:, straße und hausnummer:, straße/hausnummer:, straße/hausnr.:, straße/nr.:, strasse/nr.:, hausnummer:
  fr  rue:, voie:
  es  calle:
  it  via:
  nl  straat:, straat en huisnummer:
  pt  rua:, logradouro:
  cs  ulice:
  tr  sokak:
  ru  улица:
  uk  вулиця:
  es  calle y número:, vía:, tipo de vía:, avenida:
  pt  rua e número:, avenida:, endereço (rua):
`);
/**
 * Labels in front of a postcode. An entry with a colon and one without are separate: Spanish has
 * both "código postal:" and "código postal", and Portuguese both "cep:" and "cep". Italian "cap:"
 * and English "zip:" are listed with the colon only, as "cap" and "zip" are everyday words in
 * English. A label used in two languages is repeated under each, like "código postal:" in the
 * Spanish and Portuguese lines, because an entry belongs to the language code of its line;
 * removing one as a duplicate would take it from that language.
 */
export const postcodeWords = words(`
  en  postcode:, post code:, zip:, zip code:, postal code:, postalcode:
  pl  kod pocztowy:
  de  plz:, postleitzahl:, plz, ort:, plz und ort:, plz/ort:
  fr  code postal:
  es  código postal:, cp:
  it  cap:
  nl  postcode en plaats:
  pt  código postal:, cep:
  cs  psč:
  tr  posta kodu:
  ru  индекс:, почтовый индекс:
  uk  індекс:, поштовий індекс:
  es  c.p.:, cód. postal:, código postal, c.p.
  pt  cód. postal:, cep
`);

/** What stands before a surname that somebody had earlier, or has now. */
export const maidenWords = words(`
  de  geb., geborene, geborener, gesch., geschiedene, verw., verwitwete, verh., verheiratete, vormals, früher
  nl  geb., geboren, gehuwd met
`);
