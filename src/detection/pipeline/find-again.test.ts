/*
 * Checks from text to redaction how a name that was found once is found again elsewhere, with
 * which number, and when a word is left alone. The rows of the table run through redact, which
 * builds a detector with the regex engine and the echo settings of a mode and then shortens the
 * placeholders so that the expected texts stay readable. Rows share no numbering: it starts at 1
 * again for each text. One additional find early in a text can therefore shift the numbers of the
 * people who come after it.
 */
import { beforeAll, expect, it } from 'vitest';
import type { RedactionMode } from '../../shared/pii';
import { RegexEngine } from '../engines/regex-engine';
import { ensureStrategiesLoaded } from '../profiles/registry';
import { PiiDetector } from './detector';
import { getModePreset } from './mode-presets';

// Loads the language rules before the first row, so that the time this takes does not fall on that
// row; detect waits for them by itself as well.
beforeAll(ensureStrategiesLoaded);

/** The text as rules alone redact it: "Jan Kos" becomes "[1]", other values "[PHONE]". */
async function redact(mode: RedactionMode, language: string, text: string): Promise<string> {
  // With the regex engine alone no second engine can confirm a find, so whatever is redacted comes
  // from its rules and from the searches that follow. The echo settings must be taken from the
  // same mode that detect is given below: the constructor uses them as they come and does not
  // derive them from a mode, and without them both modes would run with defaultEchoSettings.
  const detector = new PiiDetector([new RegexEngine()], { echo: getModePreset(mode).echo });
  // No other languages are passed, so a row names just its one language. The regex engine has to
  // be ready without a call of load; otherwise detect would return the text unchanged, and a row
  // that expects a placeholder would fail.
  const { redactedText } = await detector.detect(text, { language, mode });
  // The order matters. The second pattern fits persons too and would turn PRIVATE_PERSON_2 into
  // [PERSON], so persons must be rewritten first, with their number kept. The second then drops
  // the number and an optional PRIVATE_ in front: PRIVATE_ADDRESS_1 becomes [ADDRESS] and
  // ACCOUNT_NUMBER_1 becomes [ACCOUNT_NUMBER]. A row can thus prove that two places mean the same
  // person, but not that two addresses or companies share a number.
  return redactedText
    .replace(/<PRIVATE_PERSON_(\d+)>/g, '[$1]')
    .replace(/<(?:PRIVATE_)?(\w+?)_\d+>/g, (_, label) => `[${label}]`);
}

// The first column completes the name of the test. Numbers follow the order in which people first
// appear. With the Hartnells, Mrs Hartnell is 1, Oliver 2 and Ann Reed 3; "Mr Hartnell" then goes
// to Oliver, "Mr Reed" fits no man named so far and opens 4, and "Mrs Reed" goes back to 3. With
// the Ashworths, "D R" fits neither M J nor H M and opens 3. Words left standing count as much: "a
// thornbury bush" must stay while "margaret thornbury" becomes 1.
it.each<[why: string, language: string, text: string, redacted: string]>([
  [
    'but no word that a user is called by',
    'en',
    'Username: zlatkov, username: prefix, so use prefix here, several prefixes there, and ask zlatkov',
    'Username: [USERNAME], username: [USERNAME], so use prefix here, several prefixes there, and ask [USERNAME]',
  ],
  [
    'in any case and order, and by each of its words',
    'en',
    'Claimant: Margaret Thornbury. THORNBURY, Margaret; margaret thornbury; Margaret J. Thornbury; dear Margaret; the Thornburys; a thornbury bush; THORNBURY',
    'Claimant: [1]. [1]; [1]; [1]; dear [1]; the [1]; a thornbury bush; [1]',
  ],
  [
    'in the forms of its language',
    'pl',
    'Powód: Jan Gruszecki, lat 40. Pismo Gruszeckiego do Jana Gruszeckiego. Rozmowa z Gruszeckim i z Janem.',
    'Powód: [1], lat 40. Pismo [1] do [1]. Rozmowa z [1] i z [1].',
  ],
  [
    'with the first name before a family name',
    'pl',
    'Powód: Jan Kowalski. Jego żoną jest Anna Kowalska. Wczoraj Kowalski i Kowalska dzwonili, a Anna płakała.',
    'Powód: [1]. Jego żoną jest [2]. Wczoraj [1] i [2] dzwonili, a [2] płakała.',
  ],
  [
    'with the article that it begins with',
    'fr',
    'Témoin : Sophie Le Quellec. Mme Le Quellec a vu la fille Le Quellec. Le jour se lève.',
    'Témoin : [1]. Mme [1] a vu la fille [1]. Le jour se lève.',
  ],
  [
    'with the number of the only person whom the form or the initial fits',
    'cs',
    'Žalobce: Petr Novák. Žalovaná: Petra Nováková. Psal Novákovi i Novákové, podepsán P. Novák.',
    'Žalobce: [1]. Žalovaná: [2]. Psal [1] i [2], podepsán [1].',
  ],
  [
    'of a family with a number of its own',
    'en',
    'Claimant: Peter Reed. Defendant: Anna Reed. Mr and Mrs Reed left. Peter stayed with Anna.',
    'Claimant: [1]. Defendant: [2]. Mr and Mrs [3] left. [1] stayed with [2].',
  ],
  [
    'of a family with the number of the man or the woman whose title it has',
    'en',
    'Dear Mrs Hartnell, your son Oliver Hartnell and Ann Reed came. Mr Hartnell met Mr Reed. Mrs Reed left.',
    'Dear Mrs [1], your son [2] and [3] came. Mr [2] met Mr [4]. Mrs [3] left.',
  ],
  [
    'of a family with the number of the one whose initials they are, without dots too',
    'en',
    'Mr M J Ashworth and Mrs H M Ashworth. Helen Ashworth told Martin Ashworth. PAID TO D R ASHWORTH',
    'Mr [1] and Mrs [2]. [2] told [1]. PAID TO [3]',
  ],
  [
    'of a family with two names by the initial',
    'en',
    'Child: Tomos Probert-Hale. Mother: Nerys Probert-Hale. Signed: N. Probert-Hale',
    'Child: [1]. Mother: [2]. Signed: [2]',
  ],
  [
    'but not with the number of a relative where somebody had it before a marriage',
    'pl',
    'Powódka: Anna Lis z domu Maćkowiak. Świadek: Jan Maćkowiak. Maćkowiak mówi prawdę.',
    'Powódka: [1] z domu [2]. Świadek: [3]. [3] mówi prawdę.',
  ],
  [
    'of somebody who had another whole name once',
    'en',
    'Applicant: Helen Ashworth. I was born Helen Brightwell. Helen signed.',
    'Applicant: [1]. I was born [2]. [1] signed.',
  ],
  [
    'by the partners of a firm',
    'en',
    'To Whitcombe Hale Solicitors. His new lawyers are Whitcombe Hale.',
    'To [ORG]. His new lawyers are [ORG].',
  ],
  [
    'by the street of an address in another case',
    'pl',
    'Zamieszkały: ul. Kasztanowa 3, 62-030 Luboń. Dom przy Kasztanowej 3 stoi pusty, a przy Kasztanowej 5 nie.',
    'Zamieszkały: [ADDRESS]. Dom przy [ADDRESS] stoi pusty, a przy Kasztanowej 5 nie.',
  ],
  [
    'by the street and number of an address',
    'de',
    'Er ist wohnhaft Plöck 17a, 3. OG, 69117 Heidelberg. Das Haus Plöck 17a steht leer.',
    'Er ist wohnhaft [ADDRESS]. Das Haus [ADDRESS] steht leer.',
  ],
  [
    'of a couple in capitals with the number of the one whose title it has',
    'en',
    '(1) MR CHIDI OKAFOR (2) MRS NGOZI OKAFOR. The loss of Mr Okafor.',
    '(1) MR [1] (2) MRS [2]. The loss of Mr [1].',
  ],
  [
    'of a father, but not for his daughter, whom only the ending of her first name tells',
    'de',
    'Herr Blaha stürzt. Seine Tochter Gerlinde Blaha wird informiert.',
    'Herr [1] stürzt. Seine Tochter [2] wird informiert.',
  ],
  [
    'of a couple that is named with one family name',
    'de',
    'Die Eheleute Peter und Renate Brockmann mieten. Herr Brockmann zahlt, Frau Brockmann nicht.',
    'Die Eheleute [1] und [2] mieten. Herr [1] zahlt, Frau [2] nicht.',
  ],
  [
    'where it is an ordinary word too, but not where it may begin a sentence by itself',
    'en',
    'Mr Peter Long left. Long delays followed. It took long. Then Long came. Long said no, and so did the Long Island office.',
    'Mr [1] left. Long delays followed. It took long. Then [1] came. [1] said no, and so did the Long Island office.',
  ],
  [
    'but no German noun behind its article',
    'de',
    'Frau Sabine Richter klagt. Der zuständige Richter gab Richter recht. Ein Brief, den Richter schrieb, liegt dem Richter vor.',
    'Frau [1] klagt. Der zuständige Richter gab [1] recht. Ein Brief, den [1] schrieb, liegt dem Richter vor.',
  ],
  [
    'for each of the people who sign in one line',
    'en',
    'Claimant: Olivia Baker. Witness: Kwame Boateng. Signed: O. Baker K. Boateng. Olivia Baker Kwame Boateng',
    'Claimant: [1]. Witness: [2]. Signed: [1] [2]. [1] [2]',
  ],
  [
    'in a careless message too',
    'pl',
    'Przemek: powiedz justynie ze nie wracam. kinga mowi zeby zabrac antka, mam marzenia',
    '[1]: powiedz [2] ze nie wracam. [3] mowi zeby zabrac [4], mam marzenia',
  ],
  [
    'without a vowel that the other forms have',
    'pl',
    'Świadek: Hubert Stępień. Powód: Jan Marzec. Pismo Stępnia do Marca, rozmowa Huberta ze Stępniem.',
    'Świadek: [1]. Powód: [2]. Pismo [1] do [2], rozmowa [1] ze [1].',
  ],
  [
    'with the first name that a list puts behind it',
    'en',
    'Dear Mr Okonkwo, but OKONKWO, Daniel is named. Ask Daniel.',
    'Dear Mr [1], but [1] is named. Ask [1].',
  ],
  [
    'where it owns something, in German without an article',
    'de',
    'Frau Sabine Richter klagt. Richters Auto steht dort. Des Richters Auto nicht.',
    'Frau [1] klagt. [1] Auto steht dort. Des Richters Auto nicht.',
  ],
  [
    'but no noun that somebody is called by, unless only a name can stand there',
    'de',
    'Frau Anna Tugend klagt gegen Frau Mira Bajramović. Die Tugend siegt. Die Bajramović schweigt.',
    'Frau [1] klagt gegen Frau [2]. Die Tugend siegt. Die [2] schweigt.',
  ],
  [
    'and with another number for a wife who has it with an ending',
    'pl',
    'Świadek: Jan Dudrak. Dudrakowa zeznała, że Dudraka nie było.',
    'Świadek: [1]. [2] zeznała, że [1] nie było.',
  ],
  [
    'that a line end splits',
    'en',
    'The claimant, Mr Jonathan Hollo-\nway, said that he left. Holloway came back.',
    'The claimant, Mr [1], said that he left. [1] came back.',
  ],
  [
    'behind its initials and another word',
    'ru',
    'Истец: Белов Андрей Викторович. Телефон А. В. Белова есть. Подписал Белов А. В. Договор вступает в силу.',
    'Истец: [1]. Телефон [1] есть. Подписал [1]. Договор вступает в силу.',
  ],
  [
    'but no role that stands before it',
    'pl',
    'Najemca Anna Gruszecka, PESEL 44051401359, płaci. Najemca odpowiada.',
    'Najemca [1], PESEL [ID], płaci. Najemca odpowiada.',
  ],
  [
    'as a user name',
    'en',
    'Ruth Achterberg and Sam Hall left. Ask rachterberg. He shall pay.',
    '[1] and [2] left. Ask [USERNAME]. He shall pay.',
  ],
  ['apart from what somebody owns', 'de', 'Emil Sarnowski kam. Emils Jacke fehlt.', '[1] kam. [1] Jacke fehlt.'],
  [
    'in its short form, but no ordinary word',
    'en',
    'William Short came. Will he pay? WILL SHORT did. Penelope Reed said a penny, Penny paid.',
    '[1] came. Will he pay? [1] did. [2] said a penny, [2] paid.',
  ],
  [
    'in a short form in another case',
    'pl',
    'Barbara Nowak i Urszula Lis. Dałem Basi list na ul. Polnej. NOWAK też.',
    '[1] i [2]. Dałem [1] list na ul. Polnej. [1] też.',
  ],
  [
    'nor a party that is greeted, listed or signs',
    'fr',
    'Cher Locataire,\nPreneur, Marc Dubreuil, 40 ans. Le Preneur paie.\n\nCordialement,\nLe Bailleur',
    'Cher Locataire,\nPreneur, [1], 40 ans. Le Preneur paie.\n\nCordialement,\nLe Bailleur',
  ],
  [
    'and any other value as it stands, blanks and line breaks aside',
    'en',
    'Login: obrandt7, IBAN GB34 NWBK 5169 1203 2428 30 at Reed & Sons LLP. Ask obrandt7 at Reed & Sons\nLLP about GB34NWBK51691203242830.',
    'Login: [USERNAME], IBAN [ACCOUNT_NUMBER] at [ORG]. Ask [USERNAME] at [ORG] about [ACCOUNT_NUMBER].',
  ],
  [
    'where a list is the only place that has it, family name first',
    'en',
    'Present: Baker, Olivia; Reed, Tom. Then Olivia spoke. Hello, Anna, said Tom.',
    'Present: [1]; [2]. Then [1] spoke. Hello, [3], said [2].',
  ],
  ['without blanks between words', 'ja', '氏名: 田中太郎\n田中は田中太郎です', '氏名: [1]\n[1]は[1]です'],
])('finds a name again %s', async (_, language, text, redacted) => {
  // Equality covers the whole text, so a word redacted too much fails the row just as a missed
  // name does: "Will he pay?" must stay although "WILL SHORT" becomes the number of William Short.
  expect(await redact('developer', language, text)).toBe(redacted);
  // Both modes must give the same text, though each brings its own preset. A failure in developer
  // mode ends the row before legal is tried.
  expect(await redact('legal', language, text)).toBe(redacted);
});
