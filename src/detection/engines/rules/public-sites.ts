/*
 * Sites that everybody links to: an address there says nothing about anybody. Those for programmers are linked to by most
 * packages of other people.
 */

const sites = `
  example.com example.org example.net w3.org schema.org json-schema.org xmlsoap.org openxmlformats.org purl.org ietf.org rfc-editor.org iso.org unicode.org
  whatwg.org tc39.es ecma-international.org opengroup.org apache.org gnu.org fsf.org opensource.org creativecommons.org
  spdx.org mozilla.org debian.org ubuntu.com kernel.org python.org nodejs.org npmjs.com npmjs.org npm.im jsdelivr.net unpkg.com
  yarnpkg.com pypi.org crates.io readthedocs.io readthedocs.org shields.io badgen.net badge.fury.io travis-ci.org
  travis-ci.com codecov.io coveralls.io snyk.io opencollective.com tidelift.com caniuse.com stackoverflow.com
  developer.chrome.com developers.google.com fonts.googleapis.com docs.microsoft.com learn.microsoft.com docs.github.com
  cloud.google.com docs.docker.com docs.aws.amazon.com sourceforge.net sourceware.org freedesktop.org gnome.org kde.org x.org
  samba.org vim.org tldp.org unix.org perl.org php.net ruby-lang.org rust-lang.org llvm.org translationproject.org launchpad.net
  httpwg.org chromedevtools.github.io webbluetoothcg.github.io opentelemetry.io docs.sentry.io develop.sentry.dev babel.dev yargs.js.org ffmpeg.org
  ecmascript.org nodejs.dev zod.dev semver.org keepachangelog.com iana.org itu.int oasis-open.org w3c.github.io json.org yaml.org tug.org ctan.org latex-project.org openssl.org
  gnupg.org gnutls.org nongnu.org metacpan.org cpan.org crbug.com chromium.org chromium.googlesource.com typescriptlang.org zlib.net
  developer.apple.com opensource.apple.com developer.android.com msdn.microsoft.com support.microsoft.com technet.microsoft.com
  code.visualstudio.com docs.oracle.com docs.gitlab.com help.github.com bugzilla.redhat.com access.redhat.com code.google.com reproducible-builds.org
  git-scm.com cmake.org mesonbuild.com sphinx-doc.org pytest.org pypa.io numpy.org scipy.org pydata.org pygments.org cryptography.io
  react.dev reactjs.org vuejs.org angular.io svelte.dev webpack.js.org vite.dev vitest.dev jestjs.io eslint.org babeljs.io pptr.dev
  web.dev jquery.com getbootstrap.com tailwindcss.com expressjs.com cheerio.js.org standardjs.com csswg.org brew.sh eclipse.org
  postgresql.org sqlite.org mysql.com mariadb.org mariadb.com mongodb.com redis.io elastic.co nginx.org nginx.com haproxy.org kubernetes.io
  prometheus.io grafana.com terraform.io hashicorp.com ansible.com jenkins.io letsencrypt.org postfix.org dovecot.org exim.org isc.org
  mosquitto.org openldap.org openssh.com squid-cache.org fail2ban.org nagios.org zabbix.com systemd.io linuxfoundation.org man7.org linux.die.net
  openbsd.org freebsd.org netbsd.org fedoraproject.org archlinux.org gentoo.org opensuse.org cygwin.com lwn.net lua.org tcl.tk
  sf.net gtk.org freetype.org fontconfig.org cairographics.org libpng.org imagemagick.org xmlsoft.org valgrind.org boost.org
  unicode-org.github.io icu-project.org docbook.org stackexchange.com serverfault.com superuser.com askubuntu.com mail-archive.com gmane.org
  spamhaus.org spamcop.net sorbs.net barracudacentral.org ocaml.org go.microsoft.com
  cve.mitre.org nvd.nist.gov csrc.nist.gov web.archive.org arxiv.org handle.net faqs.org httpbin.org
  wikipedia.org wikimedia.org wiktionary.org europa.eu un.org who.int oecd.org crsrc.org moztw.org useragentstring.com doi.org
`;
const hosts = sites.trim().split(/\s+/).join('|').replaceAll('.', '\\.');

/** A page of one of the sites, or a page of a public project: an issue, a change, a release. */
const publicPage = new RegExp(
  `^(?:\\w+://)?(?:[\\w-]+\\.)*(?:(?:${hosts}|gov|[\\w-]+\\.(?:gov|gob|gouv|govt|admin)(?:\\.[a-z]{2})?)(?=[/:?#]|$)|(?:github|gitlab|bitbucket)\\.(?:com|org)/[^/]+/[^/]+/(?:-/)?(?:pull|pulls|issues?|commits?|compare|releases|tags?|actions|workflows|wiki|blob|tree|raw|discussions|merge_requests)\\b)`,
  'i',
);

/** The machine that the text is about, whichever it is. */
const ownMachine = /^(?:\w+:\/\/)?(?:localhost|127\.0\.0\.1|0\.0\.0\.0)(?=[/:?#]|$)/i;

export const isPublicPage = (url: string): boolean => publicPage.test(url) || ownMachine.test(url);
