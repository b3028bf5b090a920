/*
 * Supplies the English word data for telling people's names from ordinary words, in the same shape
 * as the German table but without roleEndings. It is plain data: wordSet turns each string into a
 * lookup when the module loads, and whoever imports the object does the matching. Whole-word lists
 * cover what introduces a person, what names a party or role, and what is ordinary vocabulary,
 * while the two lists of endings are for words that no list spells out. Some words stand in more
 * than one list, such as accused in roles and common, so the lists can't be treated as exclusive.
 */
import { wordSet } from '../../word-set';
import type { Vocabulary } from '../lexicon';

/**
 * Jan, April, May, June and August, which isMonthAt tells apart by the text around them, are left
 * out of common, while feb, apr and dec are in it; adding "may" or "jan" would class a first name
 * as an ordinary word whatever its surroundings. The backticks let i'm and i've stand unescaped.
 * Some entries carry a star and others spell out their forms, as with borrower* but lender and
 * lenders. With no roleEndings here, "cardiologist" is met by ologist in nounEndings. An ending
 * can also fit a listed word: man suits "Freeman" but also chairman, which roles names in full.
 */
export const english: Vocabulary = {
  titles: wordSet(`
    mr messrs mrs ms miss mx dr drs prof professor sir dame lord lady justice judge hhj dj ddj hon rev reverend fr father sister esq gen col
    capt sgt lt pc dc sgt cst ofc rn lpn revd canon archdeacon deacon pastor rabbi imam adv smt shri sau kum cllr officer inspector constable
  `),
  parties: wordSet(`
    landlord* tenant* client* claimant* plaintiff* defendant* respondent* appellant* applicant* petitioner* witness*
    executor* executrix trustee* guarantor* lender lenders borrower* creditor* debtor* buyer* purchaser* seller vendor*
    lessor* lessee* licensee* contractor* employee* employer* patient* customer* subcontractor* sub-contractor*
    licensor* insured insurer* supplier* franchisor* franchisee* assignor* assignee* mortgagor* mortgagee* grantor*
    grantee* testator* testatrix complainant* settlor* bailee* bailor* occupier* leaseholder* freeholder* payee*
    payer beneficiary beneficiaries resident residents homeowner* policyholder* shareholder*
  `),
  roles: wordSet(`
    solicitor* barrister* attorney* counsel lawyer* paralegal* notary consultant* manager* supervisor* director directors
    chairman chairwoman chair secretary treasurer clerk assistant* colleague* trainee* partner* owner* agent*
    surveyor* builder* plumber* electrician* roofer* mechanic* driver* engineer* architect* accountant* neighbour*
    neighbor* friend* lodger* caretaker* cleaner* teacher* headteacher* headmaster tutor* coach* pupil* student*
    volunteer* councillor* mayor doctor* physician* surgeon* consultant registrar* specialist* nurse* midwife carer*
    therapist* physiotherapist* psychologist* pharmacist* dentist* vet husband wife widow widower son sons daughter
    daughters brother brothers sister sisters mother father mum mom dad grandmother grandfather grandson granddaughter
    aunt uncle cousin nephew niece stepson stepdaughter fiancé fiancée girlfriend boyfriend child children baby twins
    dear hi hello hey cc attn fao named called née
    visitor* bot caller* operator* interviewe* moderator* speaker* participant* host guest* user* assistant question answer
    victim accused deceased suspect complainant
    nanna nanny nan nana gran grandma granny grandad grandpa auntie aunty mam stepdad stepmum lad flatmate housemate roommate childminder steward interpreter big little wee
    sellers
    present attendees attending apologies absent
    nephews nieces cousins aunts uncles grandsons granddaughters grandchildren parents grandparents
  `),
  common: wordSet(`
    i'm i've i'd i'll portugal
    slovak malta montenegro serbian belarusian crimean example examples disclaim* regents computing massachusetts california sans serif condensed
    oblique italic
    say the a an and or but if when while after before because although since until as at by for from in into of off on onto
    out over to up with without under between during he she it they we you i his her its their our your my this that
    these those there here who what which where why how not no yes all any each every both some many most other another
    such only also then than now today yesterday tomorrow later however therefore moreover meanwhile following regarding
    was were is are be been has have had do does did would shall should might must can could let please thank
    thanks sorry
    court courts county crown high supreme district circuit magistrates tribunal* employment appeal* family civil criminal
    commercial division chamber registry claim* case judgment* judgement* order* reasons hearing* trial evidence statement*
    schedule* clause* section* article* paragraph* annex* appendix exhibit* part chapter agreement* contract* lease*
    deed* party parties company act acts law laws regulation* rule* directive* code* convention* equality human rights
    data protection general terms conditions payment* notice* termination confidential* liability warranty warranties
    insurance assurance policy governing force definitions services service scope fees fee term duration signed dated date
    name address* telephone phone email subject re ref reference* number* invoice* receipt* account* balance* amount* total
    ministry department* authority authorities agency office* home foreign board council* borough city town village parish
    government federal national international european united kingdom states state union republic commission committee
    parliament police fire ambulance station*
    hospital* clinic* surgery practice medical medicine health healthcare care centre center unit* emergency
    accident discharge summary referral letter* report* history examination* medication* diagnosis treatment* plan findings
    impression assessment* follow blood results past social allergies outpatient* inpatient* radiology cardiology surgery
    neurology oncology paediatrics orthopaedics
    university college* school* academy institute* library museum theatre chapel cathedral house trust
    society association* foundation* club* group* team* bank building* street road avenue drive court place
    square terrace crescent boulevard way gardens northern southern eastern western
    upper lower new old great saint st san santa royal
    london england scotland wales ireland britain british english scottish welsh irish american america german french spanish italian polish dutch russian latin greek
    chinese japanese korean vietnamese thai turkish arabic hebrew czech ukrainian portuguese swedish danish norwegian finnish
    hungarian romanian program* solaris irix hurd darwin
    api apis readme sdk cli gui http json xml html css utils component clarify rework updated sed lang gil
    cygwin wine gitlab github tcl borland fedora git doxygen graphviz mozilla firefox chrome gnome purify coverity automake
    ph mob fax ranger amazon aurora badge nok title current former previous permanent temporary aid hwy blvd ave rd ln pkwy per
    kingdom administrator* operators server servers mac none apply cancel alt ctrl shift caps enter escape insert delete extract button menu dialog click press notebook rust
    issue patch update updates version release feature features settings default options table figure page note notes todo
    mon tue tues wed weds thu thur thurs fri sat sun feb apr jul aug sep sept oct nov dec
    monday* tuesday* wednesday* thursday* friday* saturday* sunday* spring autumn winter christmas easter year
    world folks everyone sirs madam
    yours sincerely faithfully truly kind warm regards wishes sincerely enclosed copy private confidential urgent
    chief executive operating financial senior deputy vice human resources customer support sales marketing
    project product* business limited first second third fourth fifth last next final
    asia africa europe america australia accused principal recipient* discloser* provider* drawer party parties prosecutor*
  `),
  org: wordSet(`
    bank company group holdings partners solicitors associates services solutions industries trust society foundation
    association university hospital college school hotel
  `),
  nounEndings: wordSet(`
    tion tions sion sions ment ments ology ologist ologists ability ivity ality abilities ivities alities ism isms graphy therapy
    iatry iatrics scopy ectomy plasty ware ables ibles ically ously
  `),
  surnameEndings: wordSet('ton son man ley field ford worth well wood ham by ridge shaw stone'),
};
