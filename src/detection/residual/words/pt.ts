/*
 * Gives the Portuguese lists of titles, parties, other roles, ordinary words, organisations and
 * surname endings, with European and Brazilian terms side by side, such as canalizador and
 * encanador. As data it has no order of its own. Under listTest in describe-word.ts a star allows
 * up to four more letters, so locador* takes locadores, while juiz without one takes nothing but
 * itself.
 */
import { wordSet } from '../../word-set';
import type { ResidualVocabulary } from '../residual-lexicon';

/**
 * Several entries are the beginning of a surname, so a star would cost real finds: santo* would
 * take Santos, pai* would take Paiva and lei* would take Leite. For the same reason, mind that
 * neta, netos and netas are listed but neto is not: Neto is a surname too, and listing it would
 * make mayBeName false for it. The ending es fits Lopes but also many plurals. Clientes is held
 * back since cliente* plus one letter makes it a party, so a new plural noun that ends so belongs
 * in a list.
 */
export const portuguese: ResidualVocabulary = {
  titles: wordSet(`
    sr sra srta senhor senhora dr dra doutor doutora prof professor professora engenheiro engenheira eng d dom dona padre família casal
  `),
  parties: wordSet(`
    autor* autora* réu ré arguido* arguida* requerente* requerido* requerida* testemunha* mandatário* mandatária*
    locador* locadora* locatario* locatário* locatária* senhorio inquilino* inquilina* vendedor* vendedora* comprador*
    compradora* credor* devedor* fiador* trabalhador* trabalhadora* cliente* paciente* utente* arrendatário*
    arrendatária* recorrente* recorrido* recorrida* apelante* apelado* apelada* contratante* contratado* contratada*
    prestador* prestadora* mutuante* mutuário* mutuária* cedente* cessionário* cessionária* outorgante* promitente*
    mandante* empreiteiro* empreiteira* segurado* segurada* seguradora* beneficiário* beneficiária* empregador*
    empregadora* donatário* fornecedor* fornecedora*
  `),
  roles: wordSet(`
    perito* perita* advogado* advogada* juiz juíza desembargador* notário* notária* empregado* empregada* diretor*
    diretora* gerente* chefe* colega* sócio* sócia* canalizador* encanador* eletricista* motorista* porteiro*
    porteira* vizinho* vizinha* amigo* amiga* médico* médica* enfermeiro* enfermeira* aluno* aluna* encarregado*
    encarregada* marido mulher esposo esposa viúvo viúva filho filha filhos irmão irmã mãe pai avô avó neta tio tia
    sobrinho sobrinha primo prima cunhado cunhada sogro sogra genro nora namorado namorada companheiro companheira
    caro cara querido querida olá
    presentes ausentes participantes sobrinhos sobrinhas primos primas tios tias netos netas pais avós
  `),
  common: wordSet(`
    tribunal* comarca* relação supremo juízo cível criminal trabalho família secção vara sentença* acórdão* despacho* processo*
    ministério* público república* portuguesa português brasil brasileira brasileiro federal estado estadual município*
    câmara municipal governo polícia artigo código lei decreto contrato* cláusula* anexo assunto
    banco* sociedade* empresa* lda ltda associação fundação hospital* centro* saúde clínica* serviço* unidade relatório*
    alta diagnóstico* tratamento* universidade* escola* agrupamento* instituto* igreja
    rua avenida praça largo travessa bairro vila são santo santa norte sul novo nova velho velha grande
    o a os as um uma de do da dos das em no na nos nas por para com sem sob sobre entre até desde e ou mas se quando que quem
    como onde este esta estes estas esse essa ele ela eles elas eu nós seu sua seus suas meu minha não sim também depois antes
    ontem hoje amanhã segundo conforme
    exmo exma estimado estimada atenciosamente cumprimentos cordialmente melhores obrigado obrigada
    segunda terça quarta quinta sexta sábado domingo janeiro fevereiro abril maio junho julho setembro outubro novembro
    dezembro
    recursos humanos usuário* utilizador* destinatário*
  `),
  org: wordSet('lda ltda banco empresa sociedade associação hospital hotel'),
  surnameEndings: wordSet('es eira eiro inho ães'),
};
