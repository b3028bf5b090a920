console.log('Quorvan');
