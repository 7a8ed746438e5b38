return {
saves= {
	unreadableHere= "Esta partida no se puede leer. Si eliges la copia de la nube, el archivo queda en la carpeta con «.damaged» añadido al nombre.",
	unreadable= "Esta partida no se puede leer: está dañada, es de otra cuenta o se copió sin su clave.\n\n<file>\n\nSi hay copia en la nube, se te ofrecerá al continuar. Para trasladar una partida, copia su carpeta entera. Si empiezas otra, el archivo queda en la carpeta con «.damaged» añadido al nombre.",
	locked= "El juego no puede abrir este archivo:\n\n<file>\n\nNo se ha cambiado nada. Mira si el archivo es tuyo y si su disco está conectado, y vuelve a intentarlo.",
	unwritable= "El juego no puede escribir en esta carpeta:\n\n<folder>\n\nMira si la carpeta es tuya y si su disco está conectado, y vuelve a intentarlo.",
	setAside= "Un archivo no se pudo leer. No se ha sobrescrito y está aquí:\n\n<file>\n\nSi una copia anterior ha ocupado su lugar, puede faltar lo último que jugaste.",
	serverDamaged= "Este archivo está dañado y el juego se ha quedado sin servidor:\n\n<file>\n\nVuelve a copiarlo desde la máquina del servidor, o quítalo para jugar con el del propio juego.",
	notMigrated= "Esta partida es de una versión anterior y no se ha podido actualizar. Su archivo sigue intacto.",
	tooLargeForCloud= "Esta partida es demasiado grande para la nube, que ya no guarda copias nuevas. En este dispositivo se guarda como siempre. Si quieres una copia, cierra el juego y copia su carpeta.",
	inUse= "El juego ya está abierto con las partidas de <folder>. Sigue en esa ventana o ciérrala antes.",
},
}
