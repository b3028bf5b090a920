/*
 * Sets down the shape of a language's word table, fills it for English and gathers ten such tables
 * under their language codes. Within a table, beforeOthers, ordinary and others speak against a
 * person, while the form patterns, beds and shortRoles speak for one; adjective and foreign say
 * that the words around must be looked at. The sets and patterns are built when the modules load,
 * and a lookup by code hands out the same shared objects each time. Code that reads a table must
 * allow for undefined in its five optional members, for the English one sets none of them.
 */
import { wordSet } from '../../word-set';
import { french, italian } from './sentence-words-french-italian';
import { portuguese, spanish } from './sentence-words-iberian';
import { czech, polish, russian, slovak, ukrainian } from './sentence-words-slavic';

/** What a language that gives a capital to names alone, or to little else, writes inside its sentences. */
export interface SentenceWords {
  /** Small words behind which a capital begins a place, a thing or an illness rather than a person. */
  readonly beforeOthers: ReadonlySet<string>;
  /** Forms that family names have and places lack. */
  readonly form: RegExp;
  /** Forms in which only a family name begins a sentence. */
  readonly formAtStart: RegExp;
  /** How a family name ends that stands on a line of its own. */
  readonly formAlone?: RegExp;
  /** Where somebody lies: a number and the name follow. */
  readonly beds?: RegExp;
  /** What somebody is, cut short: a name follows the dot. */
  readonly shortRoles: ReadonlySet<string>;
  /** Adjectives of places: the word behind them tells what they name. */
  readonly adjective?: RegExp;
  /** Words of languages that give a capital to nouns or in titles, where such a language may stand between. */
  readonly foreign?: RegExp;
  /** How words end, folded, that are no people: illnesses, medicines, offices. */
  readonly ordinary?: RegExp;
  /** Capitalised words that are no people, in their first form: countries, cities, peoples, feasts. */
  readonly others: ReadonlySet<string>;
}

/**
 * English surnames take no case endings, so form and formAtStart look at how a word begins. Both
 * need the capital behind the prefix, and so the word as written: "MacDonald" matches form,
 * "Machine" doesn't, and a lower-cased word would match neither. "MacBook" fits form as well,
 * which is why it stands in others. formAtStart drops Mac and Fitz and keeps Mc and O', with the
 * straight or the curly apostrophe. Without an ordinary pattern, medicines are listed by name. A
 * word entered twice, such as "street", does no harm in a set, but entries like "Lincoln" or
 * "Chester" are surnames too, so add such words with care.
 */
const english: SentenceWords = {
  beforeOthers: wordSet(`
    in at to of from near via around outside towards across throughout inside beyond through past along during on off over under up down into onto between the a an this these those my your his her its our their
    each every any some no all both such another other what which whose as than like is was are were be been called named
    use using used uses run running install installed open opened via version street road lane avenue hotel hospital ward
    school college university church pub club bank shop company firm brand model type class car van bus street village town
    city county parish river lake mount project programme program system app software language format disease syndrome sign
    test score scale method law act tablet tablets mg new old north south east west upper lower great saint st per not
    only even very more most less non pre post anti
  `),
  shortRoles: wordSet('insp supt cllr revd capt sgt asst mgr dtr nok atty rep'),
  form: /^(?:Mc|Mac|O['’]|Fitz)\p{Lu}/u,
  formAtStart: /^(?:Mc|O['’])\p{Lu}/u,
  others: wordSet(`
    Britain England Scotland Wales Ireland Ulster Cornwall Kent Sussex Surrey Essex Norfolk Suffolk Devon Dorset
    Somerset Hampshire Wiltshire Berkshire Oxfordshire Cambridgeshire Lancashire Yorkshire Cheshire Cumbria Durham
    Northumberland Lincolnshire Nottinghamshire Derbyshire Staffordshire Shropshire Herefordshire Worcestershire
    Warwickshire Gloucestershire Leicestershire Northamptonshire Bedfordshire Hertfordshire Buckinghamshire
    Middlesex Merseyside Tyneside Midlands Gwynedd Powys Dyfed Gwent Glamorgan Pembrokeshire Ceredigion
    Aberdeenshire Perthshire Fife Ayrshire Lanarkshire Orkney Shetland London Birmingham Manchester Liverpool Leeds
    Sheffield Bristol Newcastle Nottingham Leicester Coventry Bradford Cardiff Swansea Newport Belfast Derry
    Londonderry Edinburgh Glasgow Aberdeen Dundee Inverness Stirling Perth Southampton Portsmouth Brighton Plymouth
    Exeter Truro Bath Oxford Cambridge Norwich Ipswich Colchester Reading Swindon Gloucester Cheltenham Worcester
    Hereford Shrewsbury Stoke Derby Lincoln Hull York Harrogate Middlesbrough Sunderland Carlisle Preston Blackpool
    Bolton Bury Rochdale Oldham Stockport Wigan Warrington Chester Wrexham Crewe Luton Watford Croydon Slough Woking
    Guildford Crawley Hastings Maidstone Canterbury Dover Bournemouth Poole Salisbury Winchester Basingstoke
    Northampton Peterborough Dublin Cork Limerick Galway Waterford Kilkenny Sligo Letterkenny Dundalk Drogheda
    Athlone Tralee Donegal Kerry Mayo Clare America California Texas Florida Arizona Nevada Oregon Washington
    Colorado Utah Montana Idaho Wyoming Kansas Nebraska Iowa Missouri Arkansas Louisiana Mississippi Alabama
    Tennessee Kentucky Ohio Indiana Illinois Michigan Wisconsin Minnesota Pennsylvania Maryland Delaware Connecticut
    Massachusetts Vermont Maine Hawaii Alaska Oklahoma Dakota Carolina Jersey Boston Chicago Houston Dallas Denver
    Seattle Portland Atlanta Miami Tampa Orlando Detroit Cleveland Columbus Cincinnati Philadelphia Pittsburgh
    Baltimore Phoenix Tucson Tulsa Memphis Nashville Louisville Milwaukee Minneapolis Omaha Sacramento Oakland
    Brooklyn Manhattan Queens Bronx Buffalo Albany Rochester Syracuse Canada Toronto Ottawa Montreal Vancouver
    Calgary Edmonton Winnipeg Halifax Ontario Quebec Alberta Australia Sydney Melbourne Brisbane Adelaide Hobart
    Darwin Canberra Queensland Tasmania Zealand Auckland Wellington Christchurch Dunedin India Delhi Mumbai Bombay
    Chennai Madras Kolkata Calcutta Bangalore Bengaluru Hyderabad Pune Ahmedabad Jaipur Lucknow Kanpur Nagpur Kerala
    Karnataka Maharashtra Gujarat Punjab Rajasthan Bihar Telangana Andhra Goa Pakistan Karachi Lahore Islamabad
    Bangladesh Dhaka Sylhet Nepal Lanka Nigeria Lagos Abuja Ghana Accra Kenya Nairobi Uganda Zimbabwe Harare Africa
    Johannesburg Durban Pretoria Jamaica Kingston Trinidad France Paris Germany Berlin Munich Hamburg Spain Madrid
    Barcelona Italy Rome Milan Portugal Lisbon Poland Warsaw Krakow Romania Bucharest Bulgaria Greece Athens Turkey
    Istanbul Ukraine Kyiv Russia Moscow Netherlands Amsterdam Belgium Brussels Switzerland Austria Vienna Sweden
    Norway Denmark Finland Europe Asia China Beijing Shanghai Hong Kong Singapore Japan Tokyo Korea Vietnam
    Philippines Manila Thailand Malaysia Indonesia Iran Iraq Syria Afghanistan Israel Egypt Somalia Dubai Brazil
    Mexico Cuba Cyprus Malta Thames Severn Tyne Mersey Atlantic Pacific Mediterranean French German Greek Dutch
    Polish Welsh Scottish Irish Scots Swiss Turkish Arabic Urdu Hindi Punjabi Gujarati Bengali Tamil Hebrew Gaelic
    Jewish Jew Jews Muslim Christian Catholic Protestant Hindu Sikh Buddhist Anglican Methodist Quaker Arab
    Vietnamese Chinese Japanese Portuguese Lebanese Maltese Burmese Nepalese Sudanese Taiwanese Korean Russian
    Italian Spanish Romanian Hungarian Ukrainian Bulgarian Albanian Indian Pakistani Nigerian Somali Iranian Syrian
    Egyptian Mexican Brazilian God Lord Jesus Christ Bible Quran Christmas Easter Lent Ramadan Eid Diwali Halloween
    Thanksgiving Hanukkah Passover Covid Brexit Parliament Congress Senate Commons Lords Treasury Cabinet Crown Navy
    Army Police Marines Labour Tory Tories Liberal Maths Physics Chemistry Biology History Geography Science Music
    Drama Reception Nursery Sixth Form Key Stage Year Asda Sainsbury Morrisons Waitrose Aldi Boots Argos Walmart
    Costco Walgreens Greggs Costa Starbucks Nando Paypal Visa Mastercard Amex Barclays Lloyds Natwest Santander
    Monzo Nationwide Experian Equifax Tinder Youtube Tiktok Snapchat Hotmail Yahoo Bing Alexa Siri Xbox Playstation
    Nintendo Nike Adidas Puma Reebok Rolex Gucci Levi Superdry MacBook iPhone iPad Kindle Fitbit Altima Accord
    Sentra Malibu Impala Tahoe Silverado Explorer Prius Tacoma Tundra Maxima Equinox Elantra Sonata Jetta Insignia
    Meriva Aygo Juke Commodore Falcon Hilux Camry Landcruiser Holden Clio Micra Polo Civic Qashqai Kuga Zafira
    Vauxhall Jaguar Bentley Subaru Lexus Chevrolet Chevy Buick Dodge Jeep Methotrexate Plaquenil Humira Wegovy
    Omeprazole Amoxicillin Apixaban Ramipril Statin Statins Paracetamol Ibuprofen Calpol Ritalin Concerta Sertraline
    Valium Viagra Botox Tylenol Advil Adderall
  `),
};

/**
 * The keys are language codes, not countries: "uk" is Ukrainian, not British English, and "cs" is
 * Czech. A new language needs its table and an entry here, or a lookup won't find it. The type
 * Record<string, SentenceWords> promises a table for any string, but a code that isn't listed
 * gives undefined at run time: sentenceWords['de'] does so, as German, where common nouns carry
 * capitals too, has no entry. A code with a region, such as "en-GB", misses as well, since keys
 * are compared whole. Readonly guards the entries at compile time and freezes nothing, so a change
 * to a table would reach all its users.
 */
export const sentenceWords: Readonly<Record<string, SentenceWords>> = {
  en: english,
  pl: polish,
  cs: czech,
  sk: slovak,
  ru: russian,
  uk: ukrainian,
  es: spanish,
  pt: portuguese,
  fr: french,
  it: italian,
};
