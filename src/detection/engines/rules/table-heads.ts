/*
 * Tells what a table column holds from its head. The label lists of other rules and some words
 * that only tables use are turned, once at load, into a map from plain heads to labels.
 * labelOfHead puts a head through the same plainHead before it looks it up, so both sides have to
 * go on using that one function. Heads of a single sign are dropped from the map, and where two
 * labels list the same head, the later entry wins.
 */
import type { PiiLabel } from '../../../shared/pii';
import { foldedText } from '../plain-text';
import {
  accountWords,
  birthWords,
  identityCardWords,
  insuranceWords,
  memberWords,
  passportWords,
  patientWords,
  phoneWords,
  userNameWords,
} from './label-words';
import { addressWords, nameWords, partyWords, postcodeWords, streetWords } from './people-words';
import { words } from './words';

/** What a head is compared by: "First Name", "first_name" and "firstName" are one. */
const plainHead = (cell: string) => foldedText(cell).replace(/[^\p{L}\p{N}]+/gu, '');

/** What a column holds, by its head: labels that stand before values too, and words that only a table has. */
const labels = new Map(
  Object.entries({
    private_person: [
      ...partyWords.filter((word) => word.length > 6),
      ...nameWords,
      ...words(`
        en  name, legal name, carer, doctor, gp, pupil, child, member, guest, attendee
        de  name vorname, vorname name, familienname vorname, nachname vorname, name des behandelnden arztes
        fr  nom prénom
      `),
    ],
    private_date: [
      ...birthWords,
      ...words(`
        en  start, issued, start date, hired, hire date, end date, leaving date, joined, admitted, discharged, date of loss
      `),
    ],
    private_phone: phoneWords,
    private_address: [...addressWords, ...streetWords, ...postcodeWords, 'plz wohnort'],
    private_id: [
      ...[identityCardWords, passportWords, patientWords, insuranceWords, memberWords].flat(),
      ...words('en  ssn, pesel, nip, nhs no, nhs number, passport no, serial, student ref, staff ref, member ref'),
    ],
    private_email: words('en  email, e-mail, email address, mail'),
    private_username: [...userNameWords, 'reporter', 'assignee', 'reviewer'],
    private_ip: words('en  ip, ip address, client ip, source ip, last login ip'),
    account_number: [...accountWords, 'bank', 'bank details', 'account'],
  })
    .flatMap(([label, heads]) => heads.map((head) => [plainHead(head), label as PiiLabel] as const))
    .filter(([head]) => head.length > 1),
);

/**
 * A head of 40 signs or more, counted as written, is taken for running text and gets no label.
 * Shorter ones have to match as a whole: a known word with others around it is found only if that
 * longer head is listed too.
 */
export const labelOfHead = (head: string): PiiLabel | undefined =>
  head.length < 40 ? labels.get(plainHead(head)) : undefined;
