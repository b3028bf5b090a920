/** Small words between the names of a person: "van der", "de la". In small letters "do" and "al" mean other things too. */
export const particle =
  '(?:[Vv][ao]n|[Dd]e[rnlms]?|[Dd][aiu]|[Dd][ao]s|[Dd]al|[Dd]ell[ao]|[Ll][ae]|[DL]o|[AE]l|[Zz]u|[Tt]e[rn]|[Bb]in|[Ii]bn)';
export const isParticle = new RegExp(`^${particle}$`, 'iu');
