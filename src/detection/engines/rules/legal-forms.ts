import { words } from './words';

/*
 * Legal forms of companies, as they are written behind the name. A blank after a dot may be missing, and each form is
 * also found in capitals and with a capital at its beginning.
 */

/** Forms that mean nothing else, found in texts of every language. */
export const legalForms = words(`
  pl  sp. z o.o., spółka z o.o., spółka z ograniczoną odpowiedzialnością, spółka akcyjna, spółka jawna, spółka cywilna
  pl  spółka komandytowa, spółka komandytowo-akcyjna, spółka partnerska, prosta spółka akcyjna, sp. j., sp. k., sp. p., S.K.A.
  en  Limited Liability Company, Ltd., Ltd, llp, plc, LLC, L.L.C., Incorporated, Inc., Inc, Corporation, Corp., Pty Ltd, Pte. Ltd., Pvt. Ltd., PLLC, DAC, CLG, CIC
  de  GmbH, gGmbH, GmbH & Co. KG, GmbH & Co. KGaA, AG & Co. KG, UG (haftungsbeschränkt), KGaA, OHG, GbR, PartG mbB, e.K., e.V., Ges.m.b.H., GesmbH, GmbH & Co KG, Kommanditgesellschaft, KlG, gGmbH & Co. KG
  fr  Sàrl, S.à r.l, s.e.n.c.r.l., s.e.n.c., ltée, enr., SPRL, ASBL, GAEC, EARL, SCEA, SELAS, S.A., sarl, S.A.R.L., S.à r.l., S.A.S., SASU, EURL, SELARL, SCOP
  es  S.L., S.L.U., S.A.U., S.L.P., S.L.L., S.A.T., S. Coop., S.R.L., E.I.R.L., S.A.C., S.A. de C.V., S. de R.L., S. de R.L. de C.V., S.A.P.I. de C.V.
  it  soc. coop. agricola, soc. coop. sociale, soc. coop. a r.l., soc. coop., società cooperativa sociale, società cooperativa, coop. sociale, s.c.a r.l., s.p.a., s.r.l., s.r.l.s., s.n.c., s.a.s., s.s., S.p.A., SpA, S.r.l., Srl, S.r.l.s., S.n.c., S.a.s.
  nl  B.V., N.V., V.O.F., BVBA, B.V.B.A., Comm.V., V.Z.W.
  pt  Lda., Lda, Ltda., Ltda, EIRELI, Ltda - ME, Ltda ME, Ltda - EPP, Ltda EPP, Unipessoal Lda, C.R.L.
  cs  s.r.o., spol. s r.o., spol. s r. o., a.s., v.o.s., k.s., společnost s ručením omezeným, akciová společnost
  tr  A.Ş., Ltd. Şti., Limited Şirketi, Anonim Şirketi, San. ve Tic. A.Ş., San. ve Tic. Ltd. Şti.
  -   ApS, A/S, Oyj
`);

/** Forms that are also ordinary words or abbreviations, found only in texts of their own language. */
export const ambiguousLegalForms: Readonly<Record<string, readonly string[]>> = {
  pl: ['SA', 's.c.', 'SE'],
  en: ['Limited', 'LP', 'P.C.', 'P.A.', 'BV', 'AG'],
  de: ['AG', 'KG', 'UG', 'SE', 'eG', 'mbH'],
  fr: ['SA', 'SAS', 'SNC', 'SCI', 'SCP', 'SE', 'inc.', 'SRL', 'SC'],
  es: ['SA', 'SL', 'SLU', 'SAU', 'SAS', 'SLP', 'SRL', 'SpA', 'S.C.', 'C.B.', 'EIRL'],
  it: ['SPA', 'SRL', 'SNC', 'SAS', 'srl', 'snc', 'sas'],
  pt: ['Unipessoal, Lda', 'SA', 'S/A', 'ME', 'EPP', 'MEI'],
  nl: ['BV', 'NV', 'VOF', 'CV', 'vzw', 'bv', 'nv', 'bvba'],
  cs: ['z.s.', 'z.ú.', 'o.p.s.'],
  sk: ['o.z.', 'n.o.'],
  tr: ['AŞ'],
};

/** What a company without a legal form ends with: "Thorpe Mellor Solicitors". */
export const trades = words(`
  en  Solicitors, Law Group, Law Firm, Law Offices, Chambers, Attorneys, Accountants, Insurance, Assurance, Mutual, Indemnity, Underwriters, Bank, Building Society, Credit Union
  en  Haulage, Logistics, Couriers, Removals, Joinery, Carpentry, Plumbing, Roofing, Builders, Construction, Scaffolding, Electrical, Landscaping, Landscapes, Kitchens, Bathrooms, Interiors, Upholstery, Motors, Autos, Garage, Lettings, Letting Agents, Estate Agents, Realty, Property Management, Housing Association
  en  Catering, Caterers, Bakery, Brewery, Butchers, Foods, Florists, Jewellers, Opticians, Pharmacy, Dental Practice, Dental Care, Dental, Veterinary, Vets, Physiotherapy, Surgery, Medical Practice, Family Practice, Care Home, Nursing Home, Nursery, Funeral Directors, Funeral Home, Pathology, Home Health, Home Care, Nurseries, Labs, Laboratories, Estates, Freight Lines, Lifts, Security Services, Water Services, Care Services, Cleaning Services, Financial Services, Recruitment, Staffing, Lets, Freight, Holdings, Enterprises, Industries, Consulting, Cold Store
  en  & Sons, & Son, & Daughters, & Daughter, & Co, & Co., & Partners, & Associates, and Sons, Bros, Bros.
`);

/** Who a firm belongs to beside the person that it is named after: "Baumgartner + Söhne", "Peter Jones and Partners". */
export const familyOfFirm = words(`
  en  Sons, Son, Daughters, Daughter, Brothers, Bros, Partners, Partner, Associates, Company
  de  Söhne, Sohn, Töchter, Tochter, Partner, Partnerinnen, Cie
  fr  Fils, Filles, Fille, Frères, Associés
  es  Hijos, Hijo, Hijas, Hermanos, Asociados, Cía
  it  Figli, Figlio, Figlie, Figlia, Fratelli, Soci, Associati, C
  nl  Zonen, Zoon, Zn, Dochters, Partners
  pl  Synowie, Syn, Córki, Wspólnicy, Partnerzy, Spółka
  pt  Filhos, Filho, Irmãos, Associados
  cs  Synové, Syn, Partneři
`);

/** Forms in Cyrillic letters, written before the name. */
export const cyrillicLegalForms = words(`
  ru  ООО, ОАО, ЗАО, ПАО, НАО, АО, ИП, КФХ, ГУП, МУП, ФГУП, АНО, НКО, ТОО
  ru  общество с ограниченной ответственностью, акционерное общество, публичное акционерное общество, индивидуальный предприниматель
  uk  ТОВ, ТзОВ, ПАТ, ПрАТ, АТ, ФОП, ПП, ДП, КП
  uk  товариство з обмеженою відповідальністю, акціонерне товариство, приватне підприємство, фізична особа-підприємець
`);

/** Capitalised words that stand before a company's name without belonging to it, another company's form among them. */
export const beforeCompanies = words(`
  -   Inc., Ltd., Corp., LLC, GmbH, Copyright, PR
  en  Later, Then, When, After, Before, While, If, As, Since, Because, Now, Also, Both, Contact, Call, Ask, Dear, On, My, His, Her, Their
  en  The, This, By, At, With, From, For, And, Or, In, To, Our, Your, Between, Not, Is, Are, Be, Client, Seller, Buyer, Event, Shall
  pl  Firma, Firmą, Firmy, Umowa, Umowę, Umowy, Faktura, Między, Pomiędzy, Spółka, Spółki, Spółką, W, Z, Dla, Od, Do, Przez, Zamawiający, Wykonawca, Sprzedawca, Nabywca, Klient
  de  Die, Der, Das, Den, Dem, Bei, Von, Mit, Für, Auftraggeber, Auftragnehmer, Kunde, Verkäufer, Käufer, Gesellschaft, Unternehmen, Im, Zur, Zum
  fr  La, Le, Les, Société, Chez, Par
  es  El, Los, Las, Empresa, Sociedad
  it  Il, Lo, Gli, Tra, Fra, Società, Ditta, Azienda
  nl  De, Het, Een, Bij, Bedrijf
  pt  A, O, Os, As, Sociedade
  cs  Společnost, Společnosti
  sk  Spoločnosť, Spoločnosti
  tr  Şirket, Müşteri
`);

/** Trades that stand before the name of a firm: "Zimmerei Overkamp". */
export const tradesBefore = words(`
  de  Zimmerei, Bäckerei, Konditorei, Metzgerei, Fleischerei, Schreinerei, Tischlerei, Gärtnerei, Dachdeckerei, Druckerei, Spedition, Autohaus, Fahrschule, Hausverwaltung, Malerbetrieb, Sanitätshaus, Steuerkanzlei, Kanzlei, Architekturbüro, Ingenieurbüro
  de  Planungsbüro, Seniorenheim, Seniorenstift, Seniorenresidenz, Pflegeheim, Altenheim, Weingut, Reisebüro, Bestattungen, Bestattungshaus, Kettenwerk, Elektro, Sanitär
  nl  Slagerij, Bakkerij, Garage, Autobedrijf, Schildersbedrijf, Bouwbedrijf, Bouwgroep, Aannemersbedrijf, Installatiebedrijf, Loodgietersbedrijf, Hoveniersbedrijf, Kapsalon, Huisartsenpraktijk, Tandartspraktijk, Notariskantoor, Advocatenkantoor
  nl  Administratiekantoor, Makelaardij, Uitzendbureau, Transportbedrijf, Rijschool, Schoonmaakbedrijf, Dakwerken, Schrijnwerkerij, Grand Café, Verzorgingshuis, Woonzorgcentrum, Stichting, Buurthuis, Kinderdagverblijf, Bloemenhuis, Eetcafé, Architectenbureau, Ingenieursbureau, Adviesbureau, Boekhandel
  fr  Cabinet, Pharmacie, Garage, Menuiserie, Boulangerie, Pâtisserie, Boucherie, Charcuterie, Plomberie, Serrurerie, Carrosserie, Ébénisterie, Maçonnerie, Transports, Ambulances, Taxis, Ets, Établissements, Entreprise, Étude, Librairie
  fr  Imprimerie, Nettoyages, Bijouterie, Quincaillerie, Fromagerie, Scierie, Métallerie, Toitures, Déménagements, Fiduciaire, Régie, Auto-école
  it  Farmacia, Officina, Autofficina, Carrozzeria, Falegnameria, Panificio, Pasticceria, Macelleria, Termoidraulica, Idraulica, Ditta, Impresa, Impresa Edile, Studio, Studio Legale, Studio Dentistico, Studio Tecnico, Studio Medico
  it  Trattoria, Pizzeria, Osteria, Traslochi, Trasporti, Autotrasporti, Onoranze Funebri, Immobiliare, Tipografia, Lavanderia, Ferramenta, Gioielleria, Cantina, Azienda Agricola, Autoscuola, Vetreria, Caseificio, Serramenti, Mobilificio
`);
