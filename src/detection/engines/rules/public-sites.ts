/*
 * Sites that everybody links to: an address there says nothing about anybody. Those for programmers are linked to by most
 * packages of other people.
 */

const sites = `
  canada.ca delorie.com developer.samsung.com libvips.org scn.sap.com spotlightjs.com
  access.redhat.com acm.org activestate.com ams.org angular.io ansible.com apache.org api.cloudflare.com appveyor.com
  archive.org archlinux.org arxiv.org askubuntu.com austingroupbugs.net avahi.org aws.amazon.com/about-aws
  aws.amazon.com/apache2.0 awstats.org babel.dev babeljs.io badge.fury.io badgen.net barracudacentral.org biomejs.dev
  blueoakcouncil.org boost.org brew.sh browserify.org bugzilla.redhat.com buildroot.org bundlephobia.com bzip.org
  bzip2.org cabforum.org cairographics.org caniuse.com cert.org cheerio.js.org chef.io chocolatey.org
  chromedevtools.github.io chromium.org circleci.com clickhouse.com clojure.org cloud.google.com cmake.org cmocka.org
  code.google.com code.visualstudio.com codecov.io coffeescript.org color.org containerd.io contextgarden.net
  contributor-covenant.org conventionalcommits.org coveralls.io coverity.com cpan.org cpantesters.org cppreference.com
  crates.io crbug.com creativecommons.org crrev.com crsrc.org cryptography.io cryptopp.com cs.android.com
  csrc.nist.gov csswg.org ctan.org curl.haxx.se curl.se cygwin.com cython.org david-dm.org debian.org deno.land
  develop.sentry.dev developer.android.com developer.apple.com developer.arm.com developer.chrome.com
  developers.cloudflare.com developers.google.com developers.intel.com discord.js.org diveintopython3.org
  djangoproject.com docbook.org docs.aws.amazon.com docs.docker.com docs.github.com docs.gitlab.com docs.microsoft.com
  docs.oracle.com docs.python-requests.org docs.rs docs.sentry.io doi.org dotnet.microsoft.com dovecot.org dshield.org
  eclipse.org ecma-international.org ecmascript.org elastic.co electronjs.org elfutils.org elixir-lang.org
  emscripten.org erlang.org es5.github.io esbuild.github.io eslint.org etcd.io europa.eu example.com example.net
  example.org exim.org expressjs.com exslt.org fail2ban.org faqs.org fastapi.tiangolo.com fedoraproject.org ffmpeg.org
  filezilla-project.org flask.pocoo.org fontconfig.org fonts.googleapis.com fossil-scm.org freebsd.org freedesktop.org
  freetype.org freshmeat.net fsf.org gentoo.org getbootstrap.com getcomposer.org ghostscript.com git-scm.com gmane.org
  gmplib.org gnome.org gnu.org gnupg.org gnuplot.info gnutls.org go.dev go.microsoft.com goaccess.io golang.org
  google.github.io googlesource.com gradle.org grafana.com graphql.org graphviz.org gtk.org gzip.org handle.net
  haproxy.org hashicorp.com haskell.org helm.sh help.github.com heycam.github.io hibernate.org http2.github.io
  httpbin.org httpwg.org iacr.org iana.org icu-project.org ieee.org ietf.org ijg.org illumos.org imagemagick.org
  influxdata.com info-zip.org infradead.org inkscape.org ipython.org isc.org iso.ch iso.org isocpp.org istio.io
  itu.int jenkins.io jestjs.io jmespath.org jqlang.github.io jquery.com jsdelivr.net json-schema.org json.org
  jsperf.com julialang.org junit.org kde.org keepachangelog.com kernel.org khronos.org kotlinlang.org kubernetes.io
  laravel.com latex-project.org launchpad.net learn.microsoft.com letsencrypt.org libjpeg-turbo.org libpng.org
  lilypond.org linux.die.net linuxfoundation.org llvm.org lttng.org lua.org luatex.org lwn.net macosforge.org
  macports.org mageia.org mail-archive.com makotemplates.org man7.org mariadb.com mariadb.org mathworks.com
  matplotlib.org maven.org mesonbuild.com metacpan.org mindrot.org mingw.org mitre.org mongodb.com mosquitto.org
  mozilla.org moztw.org msdn.microsoft.com musicpd.org mysql.com nagios.org napi.rs nasm.us ndjson.org netbsd.org
  netfilter.org nextjs.org nginx.com nginx.org ninja-build.org no-color.org nodei.co nodejs.dev nodejs.org nongnu.org
  npm-stat.com npm.im npmjs.com npmjs.org npmx.dev nuget.org numfocus.org numpy.org nuxt.com nvd.nist.gov nvd3.org
  oasis-open.org ocaml.org oecd.org oeis.org open-std.org openapis.org openbox.org openbsd.org opencollective.com
  opengroup.org openid.net openjsf.org openldap.org openpgp.org opensolaris.org opensource.apple.com opensource.guide
  opensource.org openssh.com openssl.org opensuse.org opentelemetry.io openwall.com openxmlformats.org oss-fuzz.com
  packagist.org pagure.io palletsprojects.com pdftex.org pepy.tech perl.com perl.org perlmonks.org php.net podman.io
  postfix.org postgresql.org powerdns.com pptr.dev proftpd.org prometheus.io publicsuffix.org puppet.com purl.org
  pydantic.dev pydata.org pygments.org pyopenssl.org pypa.io pypi.org pypy.org pytest.org python.org pythonhosted.org
  pythonlabs.com pythonware.com pyyaml.org qt.io r-project.org rabbitmq.com react.dev reactjs.org readthedocs.io
  readthedocs.org redis.io remix.run repo.or.cz repology.org reproducible-builds.org rfc-editor.org robotstxt.org
  rolldown.rs rollupjs.org ruby-lang.org rubygems.org rubyonrails.org rust-lang.org saltproject.io samba.org
  scala-lang.org schema.org scikit-image.org scikit-learn.org scilab.org scipy.org semver.org serverfault.com sf.net
  shields.io sil.org smarty.net snowballstem.org snyk.io sorbs.net sourceforge.io sourceforge.net sourceware.org
  spamcop.net spamhaus.org spdx.org sphinx-doc.org spring.io sqlalchemy.org sqlite.org squid-cache.org
  stackexchange.com stackoverflow.com standardjs.com static.docs.arm.com stedolan.github.io superuser.com
  support.microsoft.com svelte.dev swift.org swig.org symfony.com sympy.org systemd.io tailwindcss.com tauri.app
  tc39.es tc39.github.io tcl-lang.org tcl.tk technet.microsoft.com tensorflow.org terraform.io tesseract-ocr.github.io
  testanything.org tex.ac.uk texlive.info tidelift.com tldp.org toml.io translationproject.org travis-ci.com
  travis-ci.org tug.org tukaani.org twistedmatrix.com typescriptlang.org ubuntu.com un.org underscorejs.org
  unicode-org.github.io unicode.org unix.org unlicense.org unpkg.com useragentstring.com v8.dev vagrantup.com
  valgrind.org versionbadg.es vim.org vite.dev vitest.dev vtk.org vuejs.org w3.org w3c.github.io w3schools.com web.dev
  webassembly.github.io webassembly.org webbluetoothcg.github.io webkit.org webpack.js.org whatwg.org who.int
  wicg.github.io wikibooks.org wikimedia.org wikipedia.org wiktionary.org winehq.org wolfram.com x-arf.org x.org
  xfree86.org xiph.org xmlsoap.org xmlsoft.org yaml.org yargs.js.org yarnpkg.com zabbix.com zeek.org ziglang.org
  zlib.net zlib.org zod.dev zope.com
`;
/**
 * Turns the list into one alternation for publicPage: "json.org yaml.org" becomes
 * "json\.org|yaml\.org". Without the trim, the line breaks at both ends of the list would give
 * empty alternatives, and then an empty string or one that begins with a slash would match. Only
 * dots are escaped, so an entry must not hold other characters that are special in a pattern.
 * Order and case of the entries don't matter, as the pattern ignores case and needs a separator or
 * the end after the name. An entry with a path, such as "aws.amazon.com/about-aws", covers that
 * path and not the rest of its host.
 */
const hosts = sites.trim().split(/\s+/).join('|').replaceAll('.', '\\.');

/** A page of one of the sites, or a page of a public project: an issue, a change, a release. */
const publicPage = new RegExp(
  `^(?:\\w+://)?(?:[\\w-]+\\.)*(?:(?:${hosts}|gov|[\\w-]+\\.(?:gov|gob|gouv|govt|admin)(?:\\.[a-z]{2})?)(?=[/:?#]|$)|(?:github|gitlab|bitbucket)\\.(?:com|org)/[^/]+/[^/]+/(?:-/)?(?:pull|pulls|issues?|commits?|compare|releases|tags?|actions|workflows|wiki|blob|tree|raw|discussions|merge_requests)\\b)`,
  'i',
);

/** The machine that the text is about, whichever it is. */
const ownMachine = /^(?:\w+:\/\/)?(?:localhost|127\.0\.0\.1|0\.0\.0\.0)(?=[/:?#]|$)/i;

export const isPublicPage = (url: string): boolean => publicPage.test(url) || ownMachine.test(url);
