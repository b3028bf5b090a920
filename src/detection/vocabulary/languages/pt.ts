/*
 * Portuguese vocabulary that `lexicon.ts` offers under `pt`, with European and Brazilian spellings
 * side by side, such as "direção" and "direcção", because one language code serves both. Its
 * largest part is everyday speech: verbs, pronouns and adverbs get a capital at the start of a
 * sentence or message and would then look like names. The object holds data alone. `lexiconFor`
 * reads the word lists and adds the shared words to two of them, whereas the surname endings leave
 * by `endingsFor`, so a change to one kind of evidence doesn't touch the other.
 */
import { wordSet } from '../../word-set';
import type { Vocabulary } from '../lexicon';

/**
 * Gender decides whether one starred entry is enough: `autor*` already reaches "autora" and
 * "autores", but `requerido*` can't reach "requerida", whose last vowel differs, so both are
 * listed. In `common`, "santo" must stay without a star, since `santo*` would take in the surname
 * Santos by one letter. `roles` has "neta", "netos" and "netas" but not "neto", which is also a
 * usual last part of Brazilian names. The endings are hints, not a test: `eiro` fits the surname
 * Ribeiro and equally "enfermeiro", which `roles` lists, while Silva and Santos fit none of them.
 */
export const portuguese: Vocabulary = {
  titles: wordSet(`
    sr sra srta senhor senhora dr dra doutor doutora prof professor professora engenheiro engenheira eng d dom dona padre família casal
    sd cb sgt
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
    já aí ali aqui lá cá agora logo então ainda assim mesmo apenas só somente talvez nunca jamais sempre quase perto
    longe dentro fora acima abaixo atrás adiante tarde cedo bem mal melhor pior mais menos muito muita muitos muitas
    pouco pouca poucos poucas algo alguém algum alguma alguns algumas ninguém nada nenhum nenhuma qualquer cada
    outro outra outros outras tudo todo toda todos todas quanto quantos quantas qual quais cujo cuja porque porquê
    pois porém contudo todavia entretanto embora enquanto caso mediante salvo exceto excepto perante ante após
    durante desta deste disso disto daí dali nesta neste nessa nesse isso isto aquele aquela aqueles aquelas aquilo
    eis ok oi tá tô né pra pro pros pras vc vcs você vocês tu vós lhe lhes me te num numa duns dumas ao à aos às
    pelo pela pelos pelas há houve havia haverá tem têm tinha teve tenho temos ter fazer faz fazem fez fazia quer
    querem quero queria pode podem posso podemos deve devem devo está estão estava esteve estou estamos era eram foi
    foram sou somos vou vai vão vamos ia veio vem vêm venho liga ligar ligou ligue liguei avisa avisar avisou avise
    pergunta perguntar perguntou fala falar falou falei pede pedir pediu pedi manda mandar mandou envia enviar
    enviou enviei enviada enviado segue seguem anexos lembra lembrar confirma confirmar confirmou falta faltam
    faltou fica ficam ficou ficamos passa passar passou sai saiu entra entrou chega chegou chegam sobe desce deixa
    deixou traz trouxe leva levou toma tomou põe pôs assina assinam assinou mora moram morava vive recorre refere
    nega apresenta apresentou solicita consta comparece compareceu presente intervém responde respondeu escreve
    escreveu diz dizia conta explica propõe declara declarou alega decide ordena determina certifica informa
    informou notifique intime cite atende atendeu avaliar avaliado rever pendente feito aprovado aprovada fechado
    aberto resolvido encaminhado encaminhada sugere sugiro peço nota aviso atenção importante urgente confidencial
    assinatura carimbo data hora local nome telefone email índice tabela figura capítulo ponto pontos título tema
    objeto objecto primeira primeiro quarto quinto sexto sétimo oitavo nono décimo municipais nacional nacionais
    locais regional judicial judiciário judiciária policial civil militar geral gerais comercial industrial laboral
    social técnico técnica legal internacional oficial pública públicos públicas privado superior inferior central
    metropolitana fiscal tributária fazenda receita previdência segurança secretaria* departamento* depto setor
    sector gabinete divisão direção direcção coordenação núcleo delegacia* esquadra posto quartel batalhão comando
    companhia pelotão corregedoria procuradoria defensoria promotoria conservatória cartório notariado tabelionato
    freguesia concelho distrito junta* assembleia* parlamento senado congresso presidência prefeitura* autarquia
    beco alameda praceta lugar urbanização condomínio residencial edifício bloco torre lote quadra andar apto
    apartamento casa sala piso porta fundos lado esquerdo direito frente rés-do-chão paracetamol ibuprofeno
    omeprazol tac rm ecg ta fc fr hta dm avc dpoc uti cti upa ubs sus sns inss irs irc iva facebook instagram
    whatsapp google gmail outlook windows excel word teams zoom amazon netflix youtube iphone android samsung seat
    renault peugeot citroën ford opel toyota nissan fiat volkswagen audi bmw hyundai kia chevrolet honda mazda
    transit deus jesus cristo virgem papa bíblia mundo internet ásia europa áfrica américa latina espanha frança
    alemanha itália inglaterra reino unido estados unidos marrocos roménia ucrânia rússia china japão angola
    moçambique cabo verde argentina inglês francês matemática história geografia física química ensino fundamental
    básico médio
    leito cama box turno plantão enfermaria ala consulta triagem acompanhante alergias diagnósticos sinais dieta curativo exames exame resultado resultados conclusão conclusões comentários observações seguimento controle controlo revisão visita chamada entrevista valor total subtotal preço quantidade fatura factura recibo pagamento pago caução renda aluguel aluguer imóvel cláusulas prazo duração fotos arquivo ficheiro documento documentos cópia original versão rascunho status prioridade atribuído criado bom boa boas benjamins infantis iniciados juvenis juniores seniores convocados
    bombeiros samu cáritas territorial equipa equipe docentes olha olhe veja escuta escute anda gente galera pessoal senhores senhoras meninos meninas varas
    ai ui oh ah eh ué nossa poxa puxa
    uno palio gol celta onix corsa polo golf clio megane astra focus fiesta civic corolla hilux sandero logan duster ibiza passat qashqai tucson sportage yaris versa tsuru aveo sentra jetta filial
    vermelha
  `),
  org: wordSet('lda ltda banco empresa sociedade associação hospital hotel'),
  surnameEndings: wordSet('es eira eiro inho ães'),
};
