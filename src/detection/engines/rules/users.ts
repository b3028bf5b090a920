import { ticketWords } from './label-words';
import type { Rule } from './rule';
import { isField } from './words';

const commonAccounts =
  /^(?:root|admin|administrator|user|users|public|shared|default|guest|runner|ubuntu|debian|node|app|www|web|home|test|linuxbrew|postgres|mysql|nginx|apache|git|vagrant|apt|me|you|username|name|user\d*|and|or|well|db_?user(?:name)?|adduser|your[_-]\w+|operator|httpd|nobody|uid|web[_-]?user|www-data|ftp|nagios|oracle|tomcat|postmaster|foo|bar|benutzer|utilisateur|usuario|usuário|utente|gebruiker|użytkownik|all users|\W.*)$/i;

/** How a sentence goes on behind "user" and "login": "user not known", "user authentication failed". */
const noAccount =
  /^(?:from|with|without|not|no|known|unknown|such|is|was|has|had|does|did|can|cannot|could|in|on|at|by|to|for|of|as|or|if|the|this|via|while|when|authentication|authorization|authenticated|session|login|logged|password|passwords|failed|failure|error|invalid|disallowed|denied|connected|disconnected|found|exists|already|account|accounts|data|id|ids|names?|groups?|interface|input|agent|space|mode|settings?|defined|specified|supplied|provided|defaults?|null|none|true|false)$/i;

/** Whether an account belongs to one person. */
export const isOwnAccount = (value: string) => !commonAccounts.test(value) && !noAccount.test(value);

/**
 * Source of a pattern for the rules below that read free text. It begins with a small letter, and
 * a point, hyphen or underscore counts only between letters or digits: "o.brandt-2" is one name,
 * and in "obrandt." the full stop stays outside. Capitals are left out on purpose of the pattern
 * itself, since those rules are built without the flag that ignores case.
 */
const userName = '[a-z][a-z0-9]*(?:[._-][a-z0-9]+)*';

/** What stands in the place of a user name in tickets, logs, program text and its comments. */
const noUser =
  /^(?:(?:this|self)\..*|none|unknown|unassigned|system|systemd|kernel|cron|sshd|bot|all|here|channel|everyone|team|info|warn|error|debug|note|todo|params?|args?|returns?|throws|raises|see|since|deprecated|types?|typedef|template|example|author|version|license|link|internal|private|override|abstract|final|media|import|charset|keyframes|supports|font-face|page|layer|container|property|static\w*|class\w*|before|after|end\w*|group|inherit\w*|api|file\w*|brief|code|item\w*|section|chapter|menu|table|option|command|env|var|samp|latest|next|path|names?|value|null|undefined|true|false|flow|hourly|daily|weekly|monthly|yearly|reboot|ts-[\w-]+|description|output|keyword|category|remarks|public|experimental|beta|alpha|module|namespace|callback|event|fires|listens|memberof|kind|summary|implements?|extends|augments|ignore|yields|async|generator|readonly|virtual|string|number|object|function|boolean|owner|handler|include|define)$/;
/**
 * Three hurdles for names in free text, where ordinary words often stand in the same place. "al"
 * fails by its length, "root" as a common account, "kernel" by noUser, and "obrandt" passes all
 * three. A word that is wrong only in tickets or comments belongs in noUser: put into
 * commonAccounts or noAccount, it would be refused in the shell rules as well, since they share
 * isOwnAccount.
 */
const isUser = (value: string) => value.length > 2 && isOwnAccount(value) && !noUser.test(value);

/** "* @remarks" in the comments of a program. */
const tag = '(?:^|\\n)[ \\t]{0,40}\\*{1,2}[ \\t]{1,4}@[\\w.-]{1,60}';
/** "@contextmanager", with the function that it changes on the next line. */
const decorated = '\\s*\\n\\s*(?:@|(?:async|def|class|function|public|private|protected|static|export|fun|func|void) )';

/** People of chats, tickets and comments: "[09:14] obrandt: ...", "@obrandt ..." */
export const chatUsers: readonly Rule[] = [
  {
    id: 'chat-user',
    label: 'private_username',
    pattern: new RegExp(
      `(?:^|\\n)(?:\\[[^\\]\\n]{0,20}\\d{1,2}:\\d{2}(?::\\d{2})?\\]|[^\\n:]{0,12}\\d{1,2}:\\d{2})(?: -)? <?(?<value>${userName})>? ?:(?= )`,
      'u',
    ),
    check: isUser,
    confidence: 0.8,
  },
  {
    id: 'mentioned-user',
    label: 'private_username',
    pattern: new RegExp(
      `@(?<value>${userName})(?<![^\\s(]@[\\w.-]{1,60})(?<!${tag})(?=[,:!?]? \\p{L}|[.,:!?]{0,2}(?:\\n|$))(?!${decorated})`,
      'u',
    ),
    // "@index{IX}", "@cache(60)", "'@compass';" are commands, "my @rows" and "= @rows" lists
    unless: /@[a-z][\w.]{1,40}(?:[({]|['’];)|(?<!\w)(?:my|our|push|foreach|=|\\) \(?@[a-z_]/,
    check: isUser,
    confidence: 0.75,
  },
  {
    id: 'user-of-database', // "[4417] obrandt@clinic LOG:"
    label: 'private_username',
    pattern: /\] (?<value>[A-Za-z][\w.-]{1,39})@[\w-]{1,40} (?:LOG|ERROR|FATAL|DETAIL|STATEMENT|WARNING|HINT):/u,
    check: isUser,
    confidence: 0.8,
  },
  {
    id: 'user-of-note', // "TODO(obrandt): ...", "GRANT SELECT ON clinic TO 'obrandt'@'localhost'"
    label: 'private_username',
    pattern:
      /(?:(?:TODO|FIXME|HACK|XXX)\(|(?:TO|USER|FOR) '|uid=|"(?:by|actor|author|assignee|login|agent|operator|(?:display|screen|nick)_?name|(?:creat|updat|modifi|clos)ed_?[bB]y)" ?: ?")(?<value>[A-Za-z][\w.-]{2,39})(?=\)|'@'|,(?:ou|cn|dc)=|")/u,
    check: isUser,
    confidence: 0.8,
  },
];

/**
 * What both ticket rules share: each spreads it and adds its id and the labels it stands behind,
 * those with a colon at the end or those without. An "@" before the name may be there but stays
 * outside the value. The name has to end its field, at two spaces, a tab, a comma, a semicolon, a
 * bracket or the end of the line. "obrandt, urgent" is therefore read, but "obrandt is away" is
 * not, as one space and a further word look like a sentence. "as const" keeps the label a literal
 * type, where it would else widen to string.
 */
const ofTicket = {
  label: 'private_username',
  behind: /(?<![._,]\s?(?:\w{1,20}_)?\w{2,20} ?= ?)/u, // "self.owner = owner", "count, owner = state"
  pattern: new RegExp(`@?(?<value>${userName})(?= {2}|\\t|[,;)]| ?(?:\\n|$))`, 'u'),
  check: isUser,
  confidence: 0.8,
} as const;

/** Behind the labels of tickets. Manuals say "run by inetd". */
export const ticketUsers: readonly Rule[] = [
  { ...ofTicket, id: 'ticket-field', after: ticketWords.filter(isField) },
  { ...ofTicket, id: 'ticket-sentence', after: ticketWords.filter((word) => !isField(word)), notInManuals: true },
];

/** Who logs in, in logs, paths and the commands of a shell. */
export const shellUsers: readonly Rule[] = [
  {
    id: 'access-log',
    label: 'private_username',
    pattern: / \[\d{2}\/[A-Z][a-z]{2}\/\d{4}(?<= - (?<value>[\w.@-]{2,40}) \[.{11})/u,
    check: isOwnAccount,
    confidence: 0.85,
  },
  {
    id: 'home-folder',
    label: 'private_username',
    pattern:
      /(?:(?<![\w.])\/(?:home|Users)\/|\\Users\\{1,2})(?<value>[\p{L}\p{N}](?:[._-]?[\p{L}\p{N}]){1,31})(?=[\\/\s"':)]|$)/u,
    check: isOwnAccount,
    confidence: 0.8,
  },
  {
    id: 'user-at-host',
    label: 'private_username',
    pattern: /@\d{1,3}(?:\.\d{1,3}){3}(?<=(?<value>(?<![\w.:/-])[A-Za-z_][\w.-]{1,39})@[\d.]{7,15})/u,
    check: isOwnAccount,
    confidence: 0.8,
  },
  {
    id: 'user-of-prompt', // "[obrandt@bastion ~]$ ls", "obrandt@bastion:~$ ls"
    label: 'private_username',
    pattern:
      /@[\w.-]{1,60}(?::| )[~/][^\s\]]{0,80}\]?[$#](?= )(?<=(?:^|\n)\[?(?<value>[A-Za-z][\w.-]{1,39})@[^\n]{1,150})/u,
    check: isOwnAccount,
    confidence: 0.85,
  },
  {
    id: 'user-of-terminal', // "obrandt  pts/1   10.0.0.7"
    label: 'private_username',
    pattern: / {1,20}(?:pts\/|tty)\d{1,3}(?<=(?:^|\n)(?<value>[A-Za-z][\w.-]{1,39}) {1,20}\S{4,7})/u,
    check: isOwnAccount,
    confidence: 0.85,
  },
  {
    id: 'user-of-command',
    label: 'private_username',
    pattern:
      /(?:sudo passwd|(?:userdel|adduser)(?<=(?:[`"'(]|[$#;&|] |sudo )\w+|(?:^|\n)\w+(?! [a-z]+ [a-z]+ [a-z]+))|su -|sudo -u|chage -l) (?:-\w{1,2} )?(?<value>[a-z][\w.-]{2,39})(?= |\n|$)/u,
    check: isOwnAccount,
    confidence: 0.8,
  },
  {
    id: 'user-of-shell',
    label: 'private_username',
    pattern: /(?:ssh|scp|sftp|rsync) (?:[^\n@]{0,80} )?(?<value>[A-Za-z_][\w.-]{1,39})@[\w.-]/u,
    check: isOwnAccount,
    confidence: 0.8,
  },
  {
    id: 'user-option',
    label: 'private_username',
    pattern:
      /(?:mysql|mysqldump|mariadb|psql|curl|wget|mongosh?|sqlcmd) [^\n]{0,200}?(?:-[uU] ?|--user(?:name)?[ =])["']?(?<value>[A-Za-z_][\w.-]{1,39})/u,
    check: isOwnAccount,
    confidence: 0.8,
  },
];
