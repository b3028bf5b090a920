/**
 * What people are called for short, by language: a first name, its short forms, and a comma. They are looked for only
 * where the full name was found. Short forms that are names of their own are left out: an Elisabeth has a daughter Lisa.
 */
const tables: Readonly<Record<string, string>> = {
  en: `
    William Will Bill Billy Willy, Robert Rob Bob Bobby Robbie, Richard Rick Ricky Dick, James Jim Jimmy, John Johnny,
    Thomas Tom Tommy, Tobias Toby, Martin Marty, Michael Mike Mick, Gregory Greg, Christopher Chris, Matthew Matt, Andrew Andy, Anthony Tony,
    Joseph Joe Joey, Edward Ed Eddie Ted Teddy, Benjamin Ben Benny, Samuel Sam Sammy, Samantha Sam Sammy, Daniel Dan Danny,
    David Dave, Steven Steve, Stephen Steve, Kenneth Ken Kenny, Ronald Ron Ronnie, Donald Donnie, Timothy Tim,
    Nicholas Nick Nicky, Alexander Alex, Alexandra Alex, Jonathan Jon Jonny, Patrick Paddy, Patricia Pat Patsy Trish Tricia,
    Peter Pete, Phillip Phil, Philip Phil, Lawrence Larry, Raymond Ray, Frederick Fred Freddie, Charles Charlie, Leonard Len Lenny,
    Albert Bert Bertie, Alfred Alf Alfie, Walter Walt, Zachary Zach Zack, Jeffrey Jeff, Geoffrey Geoff, Gerald Gerry Jerry,
    Vincent Vince, Elizabeth Liz Lizzie Beth Betty Betsy Libby, Margaret Maggie Meg Peggy, Katherine Kate Katie Kathy,
    Catherine Kate Katie Cathy, Kathryn Kate Katie Kathy, Jennifer Jen Jenny, Jessica Jess, Rebecca Becky Becca, Susan Sue Susie,
    Deborah Deb Debbie, Barbara Barb Babs, Penelope Penny, Victoria Vicky Vicki, Christina Chris, Christine Chris Chrissie,
    Pamela Pam, Cynthia Cindy, Amanda Mandy, Dorothy Dottie, Eleanor Ellie Nell, Abigail Abby Abbie, Josephine Jo Josie,
    Joanna Jo, Joanne Jo, Jacqueline Jackie, Judith Judy, Theresa Tess, Frances Fran, Isabella Izzy, Charlotte Lottie,
    Philippa Pippa, Angela Angie, Gillian Gill, Matilda Tilly, Stephanie Steph`,
  pl: `
    Barbara Basia Baśka Basieńka, Katarzyna Kasia Kaśka Kasieńka, Małgorzata Gosia Małgosia Gośka, Joanna Asia Aśka Joasia,
    Agnieszka Aga, Anna Anka, Maria Marysia, Magdalena Magda Madzia, Aleksandra Ola Olka, Aleksander Olek,
    Krzysztof Krzysiek Krzyś, Tomasz Tomek, Jan Janek Jasiek Jaś, Stanisław Staszek Stasiek, Andrzej Jędrek, Piotr Piotrek,
    Michał Michałek, Grzegorz Grzesiek Grześ, Wojciech Wojtek, Jakub Kuba, Jerzy Jurek, Tadeusz Tadek, Józef Józek,
    Zbigniew Zbyszek, Ryszard Rysiek, Kazimierz Kazik Kazek, Władysław Władek, Bartłomiej Bartek, Bartosz Bartek, Dariusz Darek,
    Arkadiusz Arek, Przemysław Przemek, Sławomir Sławek, Mirosław Mirek, Jarosław Jarek, Radosław Radek, Henryk Heniek,
    Franciszek Franek, Antoni Antek, Szymon Szymek, Elżbieta Ela Elka, Krystyna Krysia, Danuta Danka Danusia, Zofia Zosia,
    Jadwiga Jadzia, Natalia Natalka, Julia Julka, Zuzanna Zuzia Zuza, Hanna Hania Hanka, Stanisława Stasia, Urszula Ula,
    Izabela Iza, Genowefa Genia`,
  de: `
    Johannes Hannes, Maximilian Max Maxi, Sebastian Basti, Matthias Matze, Michael Michi Micha, Andreas Andi, Alexander Alex,
    Katharina Kathi, Elisabeth Sissi Elli, Margarete Grete Gretel, Josef Sepp, Wolfgang Wolfi, Wilhelm Willi, Stefanie Steffi,
    Stephanie Steffi, Gabriele Gabi, Susanne Susi, Ursula Uschi, Brigitte Gitti, Manuela Manu, Manuel Manu, Franziska Franzi,
    Tobias Tobi, Benjamin Benni, Daniel Dani, Daniela Dani, Magdalena Leni, Theresa Resi, Veronika Vroni, Ulrich Uli, Ulrike Uli,
    Hildegard Hilde, Gertrud Trude, Charlotte Lotte`,
  fr: `
    Alexandre Alex, Christophe Chris, Nicolas Nico, Frédéric Fred, Stéphanie Steph, Stéphane Steph, Sébastien Seb, Isabelle Isa,
    Véronique Véro, Catherine Cathy, Benjamin Ben, Philippe Phil, Emmanuel Manu, Emmanuelle Manu, Élisabeth Babeth`,
  es: `
    Francisco Paco Pancho Fran Kiko, José Pepe, Josefa Pepa, Manuel Manolo, Antonio Toni Toño, Ignacio Nacho, Enrique Quique,
    Eduardo Edu Lalo, Concepción Conchi, Dolores Lola Loli, Rosario Charo, Mercedes Merche, Isabel Isa, Guillermo Guille,
    Alejandro Álex, Rafael Rafa, Javier Javi, Santiago Santi, Fernando Nando, Beatriz Bea, Cristina Cris, Inmaculada Inma,
    Encarnación Encarna, Montserrat Montse, Consuelo Chelo, Sebastián Sebas, Luis Lucho`,
  it: `
    Giuseppe Beppe Peppe, Francesco Checco, Antonio Tonino, Giovanni Gianni, Domenico Mimmo, Luigi Gigi, Elisabetta Betta,
    Giuseppina Pina, Raffaele Lele, Gabriele Lele, Massimiliano Massi, Filippo Pippo`,
  nl: `
    Willem Wim, Cornelis Kees, Hendrik Henk, Petrus Piet, Antonius Toon, Jacobus Koos Jaap, Margaretha Greet, Sebastiaan Bas`,
  pt: `
    Francisco Chico Xico, José Zé, Eduardo Edu Dudu, Fernanda Nanda, Gabriel Gabi, Gabriela Gabi, Isabel Isa, Rafael Rafa,
    Roberto Beto, Beatriz Bia, Guilherme Gui, Daniel Dani, Daniela Dani, Frederico Fred, Manuel Manel`,
  cs: `
    Josef Pepa, Jan Honza, František Franta, Jiří Jirka, Václav Vašek Venca, Jaroslav Jarda, Jaroslava Jarka, Stanislav Standa,
    Ladislav Láďa, Zdeněk Zdenda, Michal Míša, Michaela Míša, Kateřina Katka Káťa, Zuzana Zuzka,
    Barbora Bára Barča, Tereza Terka, Vojtěch Vojta, Jakub Kuba, Ondřej Ondra, Antonín Tonda, Dagmar Dáša, Hana Hanka, Magdaléna Majda`,
  sk: `
    Juraj Ďuro, Ján Janko, Jozef Jožo, Štefan Števo, František Fero, Michal Mišo, Katarína Katka, Zuzana Zuzka, Anna Anička`,
  ru: `
    Александр Саша Шура, Александра Саша, Алексей Лёша Леша Алёша Алеша, Анна Аня, Анастасия Настя, Борис Боря,
    Валентина Валя, Валерий Валера, Василий Вася, Виктор Витя, Виктория Вика, Владимир Вова Володя, Галина Галя, Григорий Гриша,
    Дарья Даша, Дмитрий Дима Митя, Екатерина Катя, Елена Лена, Елизавета Лиза, Иван Ваня, Ирина Ира,
    Ксения Ксюша, Мария Маша, Михаил Миша, Надежда Надя, Наталья Наташа, Наталия Наташа,
    Николай Коля, Ольга Оля, Павел Паша, Пётр Петя, Светлана Света, Сергей Серёжа Сережа, Софья Соня, Станислав Стас,
    Татьяна Таня, Юлия Юля, Юрий Юра, Яков Яша`,
  uk: `
    Олександр Сашко Саша, Олександра Леся, Анастасія Настя, Володимир Вова Володя, Григорій Гриша, Дмитро Діма,
    Євген Женя, Ірина Іра, Катерина Катя, Марія Марійка, Михайло Мишко Міша, Микола Коля, Надія Надя, Наталія Наталка Наташа,
    Олена Лена, Петро Петрик, Сергій Сергійко, Софія Соня, Тетяна Таня, Юлія Юля, Юрій Юра, Ярослав Ярик`,
};

/** How short forms are declined: what stands in place of their end, by language. */
const declensions: Readonly<Record<string, Readonly<Record<string, string>>>> = {
  pl: {
    ka: 'ki ce kę ką ko',
    ga: 'gi dze gę gą go',
    da: 'dy dzie dę dą do',
    ia: 'i ię ią iu',
    la: 'li lę lą lu',
    a: 'y ie ę ą o',
    ek: 'ka kowi kiem ku',
    k: 'ka kowi kiem ku',
    ś: 'sia siowi siem siu',
  },
  cs: { ka: 'ky ce ku kou ko', a: 'y i ě e u ou o', ek: 'ka kovi kem ku' },
  sk: { ka: 'ky ke ku kou', o: 'a ovi om' },
  ru: { а: 'ы и е у ой', я: 'и е ю ей', с: 'са су сом се' },
  uk: { а: 'и і у ою о', я: 'і ю ею', ко: 'ка кові ком ку', к: 'ка кові ком ку' },
};

/**
 * Puts the form as written first, then one spelling for each replacement ending, so a Polish Kasia
 * gives Kasia, Kasi, Kasię, Kasią and Kasiu. The rule is picked by spelling alone, with no regard
 * to gender, and the comparison is case-sensitive, so the endings in the table have to stay in
 * lower case. A language with no declension rules, such as en or de, or a form whose ending has no
 * rule gives back a list of just the name. shortNamesOf relies on that, since it sends the short
 * forms of every language through here.
 */
function formsOf(name: string, language: string): string[] {
  // The first ending that fits wins, and Object.entries yields these keys in the order they are
  // written, so within a language a longer ending has to stand before a shorter one that it ends
  // with. In Polish, Tomek must meet ek before k: ek leaves Tom and gives Tomka, while k would
  // leave Tome and give Tomeka. Likewise ka, ga, da, ia and la come before the bare a. When
  // nothing fits, the empty array leaves both end and others undefined instead of failing on the
  // destructuring.
  const [end, others] = Object.entries(declensions[language] ?? {}).find(([ending]) => name.endsWith(ending)) ?? [];
  // The matched ending is cut off before a replacement is added, so each replacement in the table
  // must spell out everything after the stem, including letters that change: Aga loses ga and
  // takes dze to become Adze. The replacements are separated by exactly one space, because a
  // double space would produce an empty one and add the bare stem as a form. The check on end also
  // matters for the slice: with an empty ending, slice(0, -0) would return an empty string instead
  // of the whole name.
  return [name, ...(end && others ? others.split(' ').map((other) => name.slice(0, -end.length) + other) : [])];
}

/** Each first name of a language, with its short forms behind it in all their cases. */
export const shortNamesOf = (language: string): readonly (readonly string[])[] =>
  (tables[language] ?? '').split(',').map((entry) => {
    // The trim is needed because entries after a comma begin with a space or a line break. Without
    // it the first piece would be empty, and the full name would slip in among the short forms.
    // Whitespace separates the words, so a name of two words can't be held in the tables, and a
    // forgotten comma would turn the next full name into a short form of the one before.
    const [name = '', ...shortForms] = entry.trim().split(/\s+/);
    // Only the short forms are declined; the full name stays at index 0 exactly as the table has
    // it. Polish Tomasz Tomek becomes Tomasz, Tomek, Tomka, Tomkowi, Tomkiem, Tomku. Rows are not
    // merged or compared, so one short form can stand in several of them, as Sam does for both
    // Samuel and Samantha, and finding it does not by itself tell which full name is meant. A
    // language without a table still yields one row, holding just an empty name.
    return [name, ...shortForms.flatMap((form) => formsOf(form, language))];
  });
