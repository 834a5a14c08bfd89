const ordinals = 'पहला दूसरा तीसरा चौथा पाँचवाँ छठा सातवाँ आठवाँ नौवाँ दसवाँ ग्यारहवाँ बारहवाँ'.split(' ')

/** "सातवाँ" for 7, as far as the months count. */
export const ordinal = (place: number): string => ordinals[place - 1]

/** "सातवें", as it stands before "स्थान पर". */
export const obliqueOrdinal = (place: number): string => ordinal(place).replace(/ाँ$/, 'ें').replace(/ा$/, 'े')
