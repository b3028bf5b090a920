import { entropy, isCode, isSample, looksLikePassword } from '../secret-checks';
import type { Rule } from './rule';

const random = (value: string) => entropy(value) >= 3;

/** Keys and tokens that are known by their beginning. */
const keys: readonly Rule[] = [
  {
    id: 'private-key-block',
    label: 'private_key',
    pattern:
      /-----BEGIN [A-Z0-9 ]{0,40}PRIVATE KEY(?: BLOCK)?-----[^-]{0,20000}(?:-----END [A-Z0-9 ]{0,40}PRIVATE KEY(?: BLOCK)?-----)?/u,
    check: (value) => value.length > 90,
    confidence: 0.99,
  },
  {
    id: 'password-hash',
    label: 'private_key',
    pattern: /\$(?:2[abxy]|5|6|y|argon2id?)\$[\w./$=,+-]{40,200}|\{S?SHA\d{0,3}\}[\w+/=]{20,100}/u,
    confidence: 0.95,
  },
  {
    id: 'json-web-token',
    label: 'secret',
    pattern: /(?<![\w-])eyJ[\w-]{8,4000}\.eyJ[\w-]{8,8000}(?:\.[\w-]{0,2000})?/u,
    confidence: 0.98,
  },
  {
    id: 'connection-string',
    label: 'secret',
    pattern:
      /:\/\/[^\s:@/"'<>]{0,100}:[^\s@/"'<>]{1,200}@[^\s"'<>`]{3,300}(?<=(?<value>[a-z][a-z0-9+.-]{1,20}:\/\/[^\s:@/]{0,100}:[^\s@/]{1,200}@[^\s@]{3,300}))/u,
    check: (value) => !/:(?:\/\/)?(?:\w*:)?(?:pass(?:word|wd)?|\*+|x+|\$\{?\w+\}?|%\w+%?|<\w+>|\[.*\])@/i.test(value),
    confidence: 0.95,
  },
  {
    id: 'key-in-address',
    label: 'secret',
    pattern: /https?:\/\/[0-9a-f]{20,64}@[^\s"'<>`]{3,200}/u,
    confidence: 0.95,
  },
  {
    id: 'password-option',
    label: 'private_key',
    pattern:
      /(?:(?:mysql|mysqldump|mariadb|sshpass)(?: [^\n]{0,200}?)? -p["']?|(?:sshpass|(?:docker|podman) login)(?: [^\n]{0,200}?)? -p ["']?|redis-cli(?: [^\n]{0,200}?)? -a ["']?|(?:curl|wget) [^\n]{0,300}?(?:-u|--user)[ =]["']?[\w.@+-]{1,60}:|smbclient [^\n]{0,200}?-U ["']?[\w.-]{1,60}%|net user [\w.-]{1,40} (?!\/)|echo ["']?(?=[^\s"'|]{3,80}["']? ?\| ?sudo -S))(?<value>[^\s"'|]{3,80})/u,
    check: (value) => !isCode(value),
    confidence: 0.9,
  },
  {
    id: 'password-of-setting', // "- name: ADMIN_PASSWORD", and its value on the next line
    label: 'private_key',
    pattern:
      /name: ["']?[A-Z][A-Z\d_]{0,60}["']?\s{1,60}value: ["']?(?<=(?:PASSWORD|PASSWD|PASS|PWD|SECRET|TOKEN|KEY)["']?\s{1,60}value: ["']?)(?<value>[^\s"']{4,200})/u,
    check: looksLikePassword,
    confidence: 0.9,
  },
  {
    id: 'password-of-login',
    label: 'private_key',
    pattern: /(?:(?:IDENTIFIED BY|identified by) ["']|login \S{1,60}\s{1,10}password )(?<value>[^\s"']{3,80})/u,
    check: looksLikePassword,
    confidence: 0.9,
  },
  { id: 'disk-key', label: 'secret', pattern: /\d{6}(?:-\d{6}){7}/u, confidence: 0.97 },
  { id: 'aws-key-id', label: 'secret', pattern: /(?:AKIA|ASIA|ABIA|ACCA|AROA|AIDA)[A-Z2-7]{16}/u, confidence: 0.97 },
  {
    id: 'github',
    label: 'secret',
    pattern: /gh[pousr]_[A-Za-z0-9]{36,255}|github_pat_[A-Za-z0-9_]{60,100}/u,
    confidence: 0.98,
  },
  {
    id: 'gitlab',
    label: 'secret',
    pattern: /gl(?:pat|ptt|dt|rt|cbt|soat|ft|agent|imt)-[\w-]{20,100}/u,
    confidence: 0.97,
  },
  {
    id: 'google',
    label: 'secret',
    pattern: /AIza[\w-]{35}|ya29\.[\w-]{20,400}|GOCSPX-[\w-]{28}|1\/\/0[\w-]{40,120}/u,
    confidence: 0.97,
  },
  {
    id: 'slack',
    label: 'secret',
    pattern: /xox[abeoprs](?:\.xox[bp])?-[\w-]{10,250}|xapp-\d-[\w-]{20,250}/u,
    check: random,
    confidence: 0.97,
  },
  {
    id: 'webhook',
    label: 'secret',
    pattern:
      /https:\/\/(?:hooks\.slack\.com\/(?:services|workflows)\/|(?:\w+\.)?discord(?:app)?\.com\/api\/webhooks\/|\w+\.webhook\.office\.com\/)[\w/@-]{20,200}/u,
    confidence: 0.97,
  },
  {
    id: 'stripe',
    label: 'secret',
    pattern: /(?:sk|rk|pk)_(?:live|test)_[A-Za-z0-9]{16,250}|whsec_[A-Za-z0-9]{24,64}/u,
    confidence: 0.97,
  },
  {
    id: 'ai-service',
    label: 'secret',
    pattern: /sk-(?:proj-|svcacct-|admin-|ant-[a-z0-9]+-|or-v1-)?[\w-]{20,250}/u,
    check: (value) => /\d/.test(value) && random(value),
    confidence: 0.96,
  },
  {
    id: 'model-hub',
    label: 'secret',
    pattern: /hf_[A-Za-z]{30,40}|r8_[A-Za-z0-9]{37}|gsk_[A-Za-z0-9]{40,60}|xai-[A-Za-z0-9]{70,90}/u,
    confidence: 0.97,
  },
  {
    id: 'package-registry',
    label: 'secret',
    pattern: /npm_[A-Za-z0-9]{36}|pypi-[\w-]{50,250}|rubygems_[0-9a-f]{48}|oy2[a-z0-9]{43}|dckr_pat_[\w-]{27}/u,
    confidence: 0.97,
  },
  {
    id: 'mail-and-message-service',
    label: 'secret',
    pattern: /SG\.[\w-]{16,32}\.[\w-]{32,64}|key-[0-9a-f]{32}|(?:AC|SK)[0-9a-f]{32}/u,
    confidence: 0.95,
  },
  {
    id: 'cloud-service',
    label: 'secret',
    pattern:
      /do[opr]_v1_[0-9a-f]{64}|hv[sbr]\.[\w-]{24,300}|dapi[0-9a-f]{32}|PMAK-[0-9a-f]{24}-[0-9a-f]{34}|lin_api_[A-Za-z0-9]{40}|ATATT3[\w=-]{180,200}|shp(?:at|ca|pa|ss)_[0-9a-fA-F]{32}|sq0(?:atp|csp)-[\w-]{22,43}|EAA[A-Za-z0-9]{80,250}|secret_[A-Za-z0-9]{43}|ntn_[A-Za-z0-9]{40,50}|figd_[\w-]{40}|AGE-SECRET-KEY-1[A-Z0-9]{58}|sntrys_[\w=+/-]{60,300}|phx_[A-Za-z0-9]{40,50}|eyJrIjoi[\w=-]{60,100}|NRAK-[A-Z0-9]{27}|glsa_[A-Za-z0-9]{32}_[0-9a-f]{8}/u,
    confidence: 0.96,
  },
];

export const secrets: readonly Rule[] = keys.map((rule) => ({
  ...rule,
  check: (value) => !isSample(value) && (!rule.check || rule.check(value)),
}));
