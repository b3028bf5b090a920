/*
 * Supplies Spanish word data as one object, sorted into forms of address, parties to a case or
 * contract, occupations and kinship words, everyday vocabulary, organisation words and surname
 * endings. Each field starts as plain text, lowercase entries separated by spaces or line breaks,
 * and goes through `wordSet` before it is stored. Those calls run once, when the module is first
 * loaded, and importers then share the same object. No field is computed from another, so a word
 * has to be written into each list where a lookup should find it.
 */
import { wordSet } from '../../word-set';
import type { Vocabulary } from '../lexicon';

/**
 * Everything between the backticks is data, so a note typed there would become extra entries;
 * whitespace is the sole separator, which makes `sin embargo` two entries, not a phrase. A
 * trailing `*` belongs to its entry, and some starred entries are bare stems: `traducci*` stops
 * before the vowel that differs between `traducción` and `traducciones`, so the star cannot simply
 * be dropped. Lists overlap: `padre` is in `titles`, `roles` and `common`, and removing it from
 * one leaves the others. Surname endings also close ordinary words: `enero` ends in `ero` and
 * `habitación` in `ón`, and both are in `common`.
 */
export const spanish: Vocabulary = {
  titles: wordSet(`
    sr sra srta sres señor señora señorita señores d dª dña don doña dr dra doctor doctora prof profesor profesora lic ldo lda ing
    ilmo ilma excmo excma fray padre sor familia
  `),
  parties: wordSet(`
    demandante* demandado* demandada* actor actora denunciante* denunciado* denunciada* acusado* acusada* investigado*
    víctima* testigo* arrendador* arrendadora* arrendatario* arrendataria* inquilino* inquilina* propietario*
    propietaria* vendedor* vendedora* comprador* compradora* acreedor* deudor* avalista* fiador* trabajador*
    trabajadora* cliente* clienta* paciente* recurrente* recurrido* recurrida* apelante* apelado* apelada* prestador*
    prestadora* prestatario* prestataria* prestamista* contratista* querellante* querellado* mandante* mandatario*
    cedente* cesionario* licenciante* licenciatario* asegurado* asegurada* asegurador* tomador* tomadora*
    beneficiario* beneficiaria* solicitante* contratante* donante* donatario* proveedor* proveedora* causante*
  `),
  roles: wordSet(`
    perito* perita* letrado* letrada* abogado* abogada* procurador* procuradora* notario* notaria* juez jueza
    magistrado* magistrado-juez magistrada-juez magistrado-ponente juez-magistrado magistrada* ponente fiscal secretario* secretaria* administrador* administradora* presidente*
    presidenta* vicepresidente* tesorero* tesorera* empleado* empleada* director* directora* gerente* jefe* jefa*
    encargado* encargada* contable* compañero* compañera* socio* socia* fontanero* electricista* albañil* mecánico*
    pintor* conductor* conductora* repartidor* portero* portera* conserje* limpiadora* arquitecto* arquitecta*
    ingeniero* ingeniera* gestor* gestora* maestro* maestra* alumno* alumna* vecino* vecina* amigo* amiga* médico*
    médica* cirujano* cirujana* enfermero* enfermera* pediatra* matrona* fisioterapeuta* psicólogo* psicóloga*
    farmacéutic* dentista* agente* policía* alcalde* alcaldesa* trabajadora esposo esposa marido mujer viudo viuda
    hijo hija hijos hijas hermano hermana hermanos hermanas madre padre mamá papá abuelo abuela nieta tío tía sobrino
    sobrina primo prima cuñado cuñada suegro suegra yerno nuera novio novia pareja niño niña bebé querido querida
    queridos queridas hola llamado llamada fdo
    asistentes presentes ausentes excusados participantes
    sobrinos sobrinas primos primas tíos tías nieto nietos nietas padres abuelos
  `),
  common: wordSet(`
    mayúscula* minúscula* tecla teclas asignación
    el la los las lo un una unos unas de del al a y e o u pero mas ni si cuando mientras porque pues que quien cual donde
    como este esta estos estas ese esa esos aquel aquella él ella ellos ellas yo tú usted ustedes nosotros su sus mi mis
    tu tus nuestro nuestra se le les en con sin por para sobre bajo entre hasta desde hacia contra según durante ante tras
    ayer hoy mañana ahora entonces luego después antes también además sin embargo así no sí todo todos toda todas cada otro
    otra ningún ninguna es son era fue fueron ha han había está están dice gracias primero primera segundo segunda tercero
    tercera cuarto cuarta quinto único última último
    juzgado* tribunal* audiencia* provincial* supremo constitucional instancia instrucción social penal civil mercantil sala
    sección* sentencia* auto autos fallo* hechos probados fundamentos derecho antecedentes razonamientos jurídicos
    procedimiento* expediente* recurso* demanda* contrato* cláusula* anexo* artículo* código* estatuto* reglamento*
    real decreto constitución registro* propiedad finca* escritura* reunidos exponen acuerdan parte dispositiva acta* junta*
    ministerio* consejería* ayuntamiento* diputación* gobierno* estado español española españoles españa europea unión
    comunidad* autónoma agencia* tributaria hacienda seguridad tesorería dirección* general delegación* comisaría* guardia
    banco* caja* seguros* empresa* sociedad* asociación* fundación* grupo* gestoría* sl sa slu
    hospital* clínica* centro* salud* servicio* urgencias* pediatría cardiología medicina interna cirugía informe* alta
    motivo ingreso evolución tratamiento* diagnóstico* exploración plan antecedentes fecha nacimiento domicilio edad
    universidad* colegio* instituto* escuela* estación* aeropuerto plaza* calle* avenida* paseo* camino* barrio
    san santa santo norte sur este oeste nuevo nueva viejo vieja gran grande alto alta bajo baja puerto río
    lunes martes miércoles jueves viernes sábado domingo enero febrero marzo mayo junio agosto septiembre octubre
    noviembre diciembre navidad pascua
    estimado estimada estimados muy distinguido saludo saludos atentamente cordial cordialmente asunto referencia página
    traducci* recursos humanos empresa empresas usuario* destinatario*
    ya aún aunque aparte allí ahí aquí acá allá anoche anteayer siempre nunca jamás quizá quizás tal tales tan tanto
    tanta tantos tantas tampoco incluso inclusive solo sólo solamente casi cerca lejos dentro fuera arriba abajo
    adelante atrás detrás encima debajo pronto tarde temprano bien mal mejor peor más menos mucho mucha muchos
    muchas poco poca pocos pocas algo alguien algún alguna algunos algunas nadie nada cualquier cualquiera cuanto
    cuánto cuándo cómo dónde quién quiénes qué cuál cuáles mediante salvo excepto respecto acerca conforme vía pro
    sino siquiera dado dada dados dadas visto vista vistos vistas ok vale perdón disculpa disculpe perdona ojo nota
    aviso atención importante urgente confidencial privado firma firmado sello hay hubo habrá haber hacer hace hacen
    hizo hacía tener tiene tienen tenía tuvo tengo quiero quiere queremos puede puedo pueden podemos debe deben debo
    estoy estamos estaba estuvo soy somos fui voy va van vamos iba vino viene vienen vengo llama llamar llamó llame
    llamé llamad avisa avisar avisó avise pregunta preguntar preguntó pregunte dile dígale decirle habla hablar
    habló hablé hable pide pedir pidió pida pedí manda mandar mandó mande envía enviar envió envíe envié adjunto
    adjunta adjuntos recuerda recordar recordad recuerde confirma confirmar confirmó confirmado falta faltan faltó
    queda quedan quedó quedamos pasa pasar pasó pase sale salió entra entró llega llegó llegan sube deja dejó trae
    trajo lleva llevó toma tomó pone puso firman firmó vive viven vivía acude acuden acudió refiere niega presenta
    presentó solicita consta comparece asiste asisten interviene responde respondió contesta contestó escribe
    escribió decía cuenta explica propone manifiesta declara expone alega acuerda resuelve ordena dispone certifica
    informa notifica cita citar citado citada atiende atendió valora valorar revisar revisado pendiente hecho
    aprobado aprobada rechazado rechazada cerrado abierto resuelto anexo anexos apéndice índice tabla figura
    capítulo apartado punto puntos título tema temas objeto sexto séptimo octavo noveno décimo octava novena décima
    séptima sexta municipal municipales nacional nacionales local locales regional federal estatal judicial fiscalía
    policía policial militar generales comercial industrial laboral familiar familiares técnico técnica legal
    legales internacional oficial oficiales público pública públicos públicas privada superior inferior central
    oriental occidental metropolitana metropolitano circuito reparto distrito departamento* dpto depto oficina*
    unidad* área planta módulo aula edificio torre manzana lote parcela urbanización colonia conjunto residencial
    residencia vereda corregimiento pasaje carrera transversal diagonal sector villa población tomo folio libro hoja
    número núm nro teléfono tfno correo dirección horario hora horas día días semana mes año años peso talla
    comunidad cooperativa sindicato federación confederación partido congreso senado parlamento presidencia alcaldía
    intendencia carabineros prefectura jefatura brigada comandancia cuartel escuadrón patrulla paracetamol
    ibuprofeno omeprazol tac rmn ecg ta fc fr sat hb vhb vih epoc iam acv hta dm facebook instagram whatsapp google
    gmail outlook windows excel word teams zoom amazon netflix youtube iphone android samsung seat renault peugeot
    citroën ford opel toyota nissan fiat volkswagen audi bmw mercedes-benz hyundai kia chevrolet honda mazda dios
    jesucristo cristo virgen papa biblia mundo internet asia europa áfrica américa latina antártida oceanía francia
    alemania italia portugal inglaterra reino unido estados unidos marruecos rumanía ucrania rusia china japón chile
    perú ecuador bolivia paraguay uruguay venezuela panamá cuba honduras nicaragua brasil mexicana mexicano
    argentina argentino colombiana colombiano chilena chileno peruana peruano madre padre bachillerato eso infantil
    primaria secundaria inglés francés matemáticas lengua historia geografía física química
    cama box habitación hab turno relevo quirófano pasillo ala consulta triaje paciente acompañante alergias diagnósticos constantes dieta curas analítica analíticas pruebas resultado resultados conclusión conclusiones comentarios observaciones seguimiento control revisión visita llamada entrevista nombre apellidos importe total subtotal iva precio cantidad concepto factura recibo pago pagado fianza renta alquiler inmueble vivienda cláusulas estipulaciones plazo duración lugar fotos archivo documento documentos copia original versión borrador prioridad asignado creado hola buenos buenas
    canaria canarias bretaña bomberos protección emergencias samur summa cáritas ertzaintza mossos territorial equipo equipos docentes claustro mira mire oye oiga fíjate anda hombre mujer señores señoras chicos chicas
    ay uy oh ah eh uf ups jo joder jolín
    uno palio gol celta onix corsa polo golf clio megane astra focus fiesta civic corolla hilux sandero logan duster ibiza passat qashqai tucson sportage yaris versa tsuru aveo sentra jetta sucursal
    roja ayuntamientos mancomunidad
  `),
  org: wordSet('sl sa slu banco empresa sociedad asociación fundación grupo gestoría hospital clínica hotel'),
  surnameEndings: wordSet('ez az iz oz ero era ado ano ín ón'),
};
