/*
 * Finds the numbers of files, tickets, permits and other papers about somebody, by the word or
 * sign in front of them. `numbered` builds all the rules from the same parts: `reference` says
 * what such a number looks like, `others` vetoes it when a law or a purchase is named shortly
 * before, and `isReference` has the last word on the value. The rules differ in their lead words,
 * their languages and how many digits a plain number needs. A telling word like "ticket" is
 * content with four, a mere "n°" asks for five.
 */
import { isDate } from './dates';
import type { Rule } from './rule';
import { withAnyCapital, words } from './words';

/** Papers about somebody that are numbered. */
const paperWords = words(`
  en  custody record, custody no, ticket, matter, case, call ref, cad, log, booking, complaint, referral, application, permit, licence, file, job, quote, policy, crime, ref no, claim, claim ref, council ref, incident, crime ref, tenancy ref, hosp no, hospital no
  pl  decyzja, decyzji, l.dz., orzeczenie, skierowanie, zaświadczenie, postanowienie, protokół, protokołu, zgłoszenie, skarga, notatka, wniosek
  de  vorgang, vorgangsnummer, pol.nr., ticket, ticketnummer, ticket-id, auftrag, fall, beschwerde, buchung, umbuchung, reservierung, mitgliedschaft, abo, abonnement
  fr  sinistre, pv, procès-verbal, réf. cadastrale, no client, client no, n° adhérent, n° de membre, n° abonné, n° d'allocataire, allocataire, n° étudiant, ine, n° de série, n° série, imei, n° de compteur, compteur n°, pdl, pce, adeli, finess, inami, matricule n°, n° matricule, badge n°, n° de badge, plaque n°, plaques, n° de permis, numéro de bris, écrou, récépissé, quittance, reçu n°, recommandé, lettre recommandée n°, bordereau, procuration n°, contrat, devis, dossier, police, avenant, bon, commande, demande, requête, réservation
  es  ref. catastral, bastidor, parte, folio, carpeta, denuncia, recurso, reclamación, solicitud, incidencia, ticket, caso, oficio, causa, autorización, diligencias, póliza, contrato, permiso, licencia, registro, escritura, acta, guía, orden, sumario, sentencia, chip, diligencia, con el número, bajo el número, con número, con el nº, con nº, agente, agentes, tip
  it  verbale, pratica, tess. san., microchip, tessera n., tessera, codice utente, codice assistito, n. assistito, codice socio, n. matricola, matr., matricola n., matricola inps, matricola caldaia, n. serie, n. di serie, s/n, imei, telaio, contatore n., matricola contatore, n. badge, albo n., codice destinatario, cod. dest., cro, trn, cod. cliente, n. utenza, utenza n., ricevuta, ricevuta n., bollettino, bolletta, bolletta n., raccomandata, raccomandata n., quietanza, delega n., distinta, distinta n., contratto, preventivo, ordine, richiesta, domanda, istanza, prenotazione, prenotazione n.
  nl  dossier, proces-verbaal, ref., melding, zaak, aanvraag, boeking, reservering, lidmaatschap, abonnement
  pt  ofício, processo, inquérito, protocolo, participação, queixa, reclamação, requerimento, chamado, ocorrência, expediente, autorização, ficha, contrato, ordem de serviço, boletim, laudo, escritura, npp, chip, com o número, sob o número, com o n.º, sob o n.º, sob o nº, mat., matr., patrimônio, pu, bi, carteirinha
  cs  spis, jednací číslo, rozhodnutí, usnesení, protokol, žádost, stížnost, reklamace, hlášení
  sk  spis, rozhodnutie, uznesenie, žiadosť, sťažnosť, reklamácia
  ru  заявление, и.б., справка, протокол, акт, жалоба, обращение, направление, заявка, доверенность, свидетельство, удостоверение
  uk  заява, довідка, протокол, акт, скарга, звернення, направлення, заявка, довіреність, свідоцтво
`);

/** What else is numbered, by how its words begin: laws, and what is bought and sold. */
const others = words(`
  en  regulation, directive, decision, invoice, article, part no, item no, order no, bug
  pl  ustaw, dz. u, rozporządz, dyrektyw, faktur, umow, zamówien, repertorium
  de  verordnung, richtlinie, gesetz, bgbl, bestell, modell, version, teile, typ, rechnung, rgnr, re-nr, artikel
  fr  loi, décret, règlement, ordonnance, arrêté, factur, bogue
  es  ley, decreto, reglamento, directiva
  it  legge, d.l, d.lgs, regolamento, direttiva, cass, fattur
  nl  wet, verordening, richtlijn, factuur, bestel, model, versie, order
  pt  lei, portaria, regulamento, fatur
  cs  zákon, vyhlášk, nařízen, směrnic, smlouv
  sk  zmluv
  ru  закон, постановлен, приказ, фз, заказ, чек, счет, счёт, договор
  uk  наказ, рахун, замовлен, договір
`);

/**
 * Reads "AB 00418/2025" as a prefix of capitals, a first part and one more part behind the slash.
 * The lookahead demands a digit close to the start, so a word in capitals alone does not match.
 * Groups parted by blanks are joined only if the number before them is a block of its own with at
 * most four digits: "1234 5678 90" is one reference, but "12345 678" ends at the blank. A single
 * capital may follow, unless a letter or a full stop comes next, as with the initial of a name. No
 * match may end right before a currency or percent sign.
 */
const reference =
  '(?:\\p{Lu}{1,4} )?(?=[^\\s\\d]{0,12}\\d)[\\p{Lu}\\d][\\p{L}\\d]{0,19}(?:[./_-][\\p{L}\\d]{1,14}){0,6}(?:(?<=(?<![^\\s])\\d{1,4})(?: \\d{2,4}){1,5})?(?: [A-Z](?![\\p{L}.]))?(?! ?[€$£%])';

/**
 * Counts digits only, so letters and separators do not help: "A-123" has three and is refused
 * before `isDate` is asked. The last test covers the whole value. "2019" is refused as a year, and
 * "12.500" for its dotted groups of up to three digits, but a year inside a longer reference, as
 * in "00418/2025", does no harm.
 */
const isReference = (value: string): boolean => {
  const digits = value.replace(/\D/g, '');
  return (
    digits.length > 3 && !isDate(value) && !/^(?:(?:19|20)\d{2}|\d{1,3}(?:\.\d{1,3})+)$/.test(value) // a year, an amount, a version
  );
};

/**
 * Builds one rule; `after` and `languages` say where it applies. The pattern refuses a number
 * behind "()" and blanks, or behind "[#", as found in code and change logs. `behind` looks back
 * over up to 40 characters for the beginning of a word from `others`, but not across a line break,
 * semicolon or comma. In "Rechnung zum Ticket 48213" the invoice thus vetoes the number, while in
 * "Rechnung bezahlt, Ticket 48213" the comma cuts it off. Short entries in `others` reach far,
 * since they match each word that begins with them.
 */
const numbered = (id: string, after: readonly string[], languages: readonly string[], fewestDigits = 5): Rule => ({
  id,
  label: 'private_id',
  pattern: new RegExp(`(?<!\\(\\)\\s{1,9}|\\[#)${reference}`, 'u'), // "create_policy()  9009 Update"

  behind: new RegExp(`(?<!(?<!\\p{L})(?:${withAnyCapital(others)})[^\\n;,]{0,40})`, 'u'),
  after,
  // The minimum applies to values made of digits alone. "4821" is too short under the default of
  // five but long enough for `paper`, which passes 4, while "A-4821" is not held to it at all.
  // `isReference` already asks for four digits, so a minimum below that would change nothing.
  check: (value) => isReference(value) && !(/^\d+$/.test(value) && value.length < fewestDigits),
  languages,
  confidence: 0.8,
});

/**
 * The languages of the two broad rules, `paper` and `numbered`. They are the same twelve that have
 * lines in `paperWords`, so a language added there needs its code here too, or the rule does not
 * list it. Leads that belong to few languages, such as "č." or "n.", have rules of their own with
 * a shorter list.
 */
const spoken = ['en', 'pl', 'de', 'fr', 'es', 'it', 'nl', 'pt', 'cs', 'sk', 'ru', 'uk'];

/** "PV n° 00418/2025", "Schaden-Nr. 25/40077", but not "Maximen und Reflexionen, Nr. 1118" */
export const paperNumbers: readonly Rule[] = [
  numbered('paper', paperWords, spoken, 4),
  numbered('numbered', ['n°', 'nº', 'n.º', 'n.°', '№', '*nr', 'no.'], spoken),
  numbered('numbered-in-one-word', ['*nummer'], ['de', 'nl']),
  numbered('numbered-cs', ['č.'], ['cs', 'sk']),
  numbered('numbered-it', ['n.'], ['it']),
];
