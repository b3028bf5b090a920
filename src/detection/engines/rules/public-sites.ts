/* Sites that everybody links to: an address there says nothing about anybody. */

const sites = `
  example.com example.org example.net w3.org schema.org json-schema.org xmlsoap.org openxmlformats.org purl.org ietf.org rfc-editor.org iso.org unicode.org
  whatwg.org tc39.es ecma-international.org opengroup.org apache.org gnu.org fsf.org opensource.org creativecommons.org
  spdx.org mozilla.org debian.org ubuntu.com kernel.org python.org nodejs.org npmjs.com npmjs.org npm.im jsdelivr.net unpkg.com
  yarnpkg.com pypi.org crates.io readthedocs.io readthedocs.org shields.io badgen.net badge.fury.io travis-ci.org
  travis-ci.com codecov.io coveralls.io snyk.io opencollective.com tidelift.com caniuse.com stackoverflow.com
  developer.chrome.com developers.google.com fonts.googleapis.com docs.microsoft.com learn.microsoft.com docs.github.com
  cloud.google.com docs.docker.com docs.aws.amazon.com sourceforge.net sourceware.org freedesktop.org gnome.org kde.org x.org
  samba.org vim.org tldp.org unix.org perl.org php.net ruby-lang.org rust-lang.org llvm.org translationproject.org launchpad.net
  wikipedia.org wikimedia.org wiktionary.org europa.eu un.org who.int doi.org
`;
const hosts = sites.trim().split(/\s+/).join('|').replaceAll('.', '\\.');

/** A page of one of the sites, or a page of a public project: an issue, a change, a release. */
const publicPage = new RegExp(
  `^(?:\\w+://)?(?:[\\w-]+\\.)*(?:(?:${hosts})(?=[/:?#]|$)|(?:github|gitlab|bitbucket)\\.(?:com|org)/[^/]+/[^/]+/(?:-/)?(?:pull|pulls|issues?|commits?|compare|releases|tags?|actions|workflows|wiki|blob|tree|raw|discussions|merge_requests)\\b)`,
  'i',
);

export const isPublicPage = (url: string): boolean => publicPage.test(url);
