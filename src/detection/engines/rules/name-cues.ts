/** What is said of people alone. Patterns for the text right before a name, up to a blank, and right behind it. */
export interface NameCues {
  readonly before: RegExp;
  readonly behind: RegExp;
  /** What ends only ordinary words. */
  readonly ordinary: RegExp;
  /** Behind it stands no name, in small letters: "each Contributor". */
  readonly determiner: RegExp;
}

const kin =
  'mum|mam|mom|dad|mother|father|parents|husband|wife|partner|boyfriend|girlfriend|ex|brother|sister|sibling|son|daughter|child|children|kids|baby|nan|gran|grandma|grandmother|grandad|grandfather|uncle|aunt|auntie|cousin|niece|nephew|family|friend|mate|boss|line manager|solicitor|lawyer|doctor|gp|teacher|carer|neighbour|neighbor|landlord';
const belongings =
  'phone|mobile|iphone|ipad|laptop|desk|car|van|house|flat|place|garage|garden|bedroom|room|bed|birthday|funeral|wedding|death|illness|injuries|behaviour|behavior|mood|condition|medication|school|class|dog|cat|handwriting|signature|salary|passport|diagnosis|surgery|absence|email address|surname|statement|evidence|version|story|account of';

/** By language. A name that they tell is found wherever else it stands. */
export const nameCues: Readonly<Record<string, NameCues>> = {
  en: {
    before: new RegExp(
      `(?<!\\p{L})(?:${[
        'told|asked|asking|ask|rang|phoned|texted|emailed|e-mailed|messaged|thanked|interviewed|married|met|reminded|informed|warned|invited|visited|collected|grabbed|hugged',
        '(?:sp[eo]ak|spoke|spoken|speaking|talk|talked|talking|chat|chatted|chatting|word|meeting|met|lunch|coffee|conversation|discussion|row|argument|appointment|contact|call|text|email|letter|message|voicemail|visit|statement|referral|note|reply) (?:to|with|from|by)',
        '(?:seen|reviewed|examined|assessed|interviewed|accompanied|assisted|represented|chaired|witnessed|completed|reported|drafted|dictated|treated|taught|looked after|cared for|supervised|driven|collected|signed|written|taken) by',
        '(?:lives?|lived|living|stay|stays|stayed|staying|moved in|went|shares?|sharing) with',
        '(?:call|calls|called) (?:him|her|them|me)|known as|knows? (?:him|her) as|nicknamed|a\\.?k\\.?a\\.?|goes by|prefers|prefers to be called',
        'belongs? to|in the name of|in memory of|on behalf of|care of|c/o|w/',
      ].join('|')}) $`,
      'iu',
    ),
    behind: new RegExp(
      `^(?:['’]s (?:\\p{Ll}+ )?(?:${kin}|${belongings})(?!\\p{L})| (?:says|said|told|asked|replied|answered|admitted|denied|insisted|complained|apologi[sz]ed|refused|rang|phoned|texted|emailed|thinks|thought|believes|remembers|recalled|recalls|wants|wanted|feels|felt|went|came|brought|picked|drove|lives|lived|works|worked|died|cried|shouted|laughed|smiled|arrived|agreed|confirmed|explained|promised|sent|took|will (?:ask|call|ring|phone|email|bring|collect|pick|speak|talk)|(?:is|was) (?:happy|upset|worried|anxious|angry|pregnant|ill|unwell|poorly|off sick|on leave|aware|born|aged|\\d)|(?:has|had) (?:agreed|asked|told|said|been (?:told|asked|ill|unwell)))(?!\\p{L})|,? \\(?(?:aged \\d|\\d{1,3} ?(?:[MF](?!\\p{L})|y/?o(?!\\p{L})|yrs?(?!\\p{L})|years old))|, \\d{2}, )`,
      'u',
    ),
    ordinary:
      /(?:tions?|sions?|ments?|olog(?:y|ists?)|ness|it(?:y|ies)|isms?|ances?|ences?|ics|graphy|therapy|ships?|hood|ally|ably|ously|ively|iatry|scopy|ectomy|plasty|ware|ables?|ibles?|ful|less)$/u,
    determiner: /^(?:an?|the|each|every|any|such|this|that|no|another|some|your|its|other|particular)$/u,
  },
};
