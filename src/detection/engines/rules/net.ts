/*
 * Finds mail addresses, links and the numeric addresses of machines. The patterns take in more
 * than is wanted, and the `check` functions then drop the look-alikes, such as names of image
 * files, public pages, net masks and dotted version numbers. Where the form alone says too little,
 * as with a hardware address, a rule asks for a telling word in `near` instead. The text of
 * `unspaced` is placed inside square brackets in several patterns, so it has to stay valid as the
 * content of a character class.
 */
import { isIP } from 'node:net';
import { unspaced } from '../compile-rules';
import { endingIn } from './look-back';
import { isPublicPage } from './public-sites';
import type { Rule } from './rule';

/** A letter or digit of a mail address. Japanese and the like would go on with the words around it. */
const sign = `[^\\s\\p{P}\\p{S}\\p{C}${unspaced}]`;
const letter = `[^\\s\\p{P}\\p{S}\\p{C}\\p{N}${unspaced}]`;

export const addressesOnTheNet: readonly Rule[] = [
  {
    id: 'email',
    label: 'private_email',
    // The last signs are those of "_jan@example.com_" in Markdown.
    pattern: new RegExp(
      `${endingIn(
        `(?<!${sign}[.%+-]{0,9})(?:${sign}|_)(?:${sign}|[._%+-]){0,63}`,
        `@(?:${sign}(?:${sign}|-){0,62}\\.){1,6}${letter}{2,24}`,
      )}_{0,2}`,
      'u',
    ),
    check: (value) => !/@\d+x\.|\.(?:png|jpe?g|gif|svg|webp|js|css|ts|service|target|socket|timer|mount)$/i.test(value),
    confidence: 0.98,
  },
  {
    id: 'email-over-lines',
    label: 'private_email',
    pattern:
      /@(?:[\p{Ll}\p{N}.-]{0,60}(?:\n|(?<=-) )){1,2}(?:(?:[\p{Ll}\p{N}-]{1,60}\.){1,5}|(?<=\.\n))\p{Ll}{2,24}(?![\p{L}\p{N}._%+-]{0,63}@)(?<=(?<value>(?<![\p{L}\p{N}.%+-])[\p{L}\p{N}_][\p{L}\p{N}\p{M}._%+-]{0,63}@[^@]{4,255}))/u,
    check: (value) => !/\.(?:\p{Ll}{2}|com|org|net|info|example)\n/u.test(value), // whole before the line ends
    confidence: 0.9,
  },
  {
    id: 'url',
    label: 'private_url',
    pattern: new RegExp(
      `(?:[Hh]ttps?://|HTTPS?://|ftp://|www\\.)[^\\s<>"'\`{}|\\\\^[\\]«»“”„，。、；）${unspaced}]{3,2000}(?<![.,;:!?)*_~'’-])`,
      'u',
    ),
    check: (value) => value.replace(/^\w+:\/\//, '').includes('.') && !isPublicPage(value),
    confidence: 0.85,
  },
];

/** Addresses that say something about somebody: no loopback and no masks. */
const ipv4 = (value: string) => isIP(value) === 4 && !/^(?:0|127|22[4-9]|2[345]\d)\./.test(value);

/**
 * Hexadecimal groups with colons are also used for times and fingerprints. "12:30:45:10" fails in
 * `isIP`, having four groups and no double colon. Eight pairs such as "aa:bb:cc:dd:ee:ff:00:11"
 * are valid to `isIP`, so the test for seven leading pairs with single colons refuses them. The
 * demand for a decimal digit drops values made of letters alone. "2001:db8:0:7::1" passes: split
 * at its colons, with empty parts removed, it gives five groups, and more than two are needed.
 */
const ipv6 = (value: string) =>
  isIP(value) === 6 &&
  /\d/.test(value) &&
  !/^(?:[0-9A-F]{2}:){7}/i.test(value) &&
  value.split(/:+/).filter(Boolean).length > 2;

/** No version: "v1.2.3.45", "Firmware 8.9.12.113", "Browser/120.0.60.99". */
const notVersion =
  /(?<!\p{L}\/|(?<!\p{L})(?:[Vv]|[Vv]er|[Vv]ersion\p{L}{0,2}|[Ww]ersj\p{L}|[Ff]irmware|[Rr]elease|[Bb]uild|[Dd]river)[.:]? ?)/u;

export const addressNumbers: readonly Rule[] = [
  {
    id: 'ipv4',
    label: 'private_ip',
    pattern: /\d{1,3}(?:\.\d{1,3}){3}(?!\.\d)/u,
    behind: notVersion,
    check: (value) => ipv4(value) && !/^(?!10\.)[0-3]?\d(?:\.[0-3]?\d){3}$/.test(value),
    confidence: 0.85,
  },
  {
    id: 'ipv4-near-word',
    label: 'private_ip',
    pattern: /\d{1,3}(?:\.\d{1,3}){3}(?!\.\d)/u,
    behind: notVersion,
    check: ipv4,
    near: ['ip', 'ipv4', 'addr', 'host', 'client', 'server', 'dns', 'adres', 'adresse'],
    confidence: 0.85,
  },
  {
    id: 'ipv6',
    label: 'private_ip',
    pattern: /(?<![0-9A-Fa-f]:)[0-9A-Fa-f]{1,4}(?::{1,2}[0-9A-Fa-f]{1,4}){3,7}(?!:)/u,
    check: ipv6,
    confidence: 0.85,
  },
  {
    id: 'mac',
    label: 'private_ip',
    pattern: /[0-9A-Fa-f]{2}(?::[0-9A-Fa-f]{2}){5}/u,
    near: ['mac', 'hwaddr', 'ether', 'ethernet', 'link/ether', 'bssid', 'mac-adresse', 'lladdr'],
    confidence: 0.85,
  },
];
