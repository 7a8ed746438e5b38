return {
noBrowser= "El navegador no se ha abierto. La página está en:",
documents= {
	license= {title= "Condiciones de uso", sections= {
		{"El juego", "Vastel Survival se ofrece tal cual, sin garantía. Puede tener fallos, y una partida puede perderse: haz copia de las que te importen."},
		{"Es ficción", "Su medicina, sus recetas y sus formas de sobrevivir son inventadas para jugar. No las pruebes en la vida real."},
		{"Servidores ajenos", "Quien lleva un servidor pone sus normas, y puede silenciar o expulsar a quien las incumpla. No hagas trampas ni acoses a otros jugadores. Respondes de tu nombre y de lo que escribes."},
		{"Las cosas del juego", "Las chapas, los objetos y los niveles solo existen en el juego y no se pueden cambiar por dinero."},
		{"Trabajo ajeno", "Los iconos, las fuentes y los datos del mapa son de sus autores y se usan con sus propias licencias."},
	}},
	privacy= {title= "Política de privacidad", sections= {
		{"En tu dispositivo", "Tus partidas, tu perfil y tus ajustes se guardan en la carpeta del juego de este dispositivo. De forma predeterminada, el servidor funciona dentro del propio juego y nada sale del dispositivo."},
		{"Si entras en el servidor de otra persona", "Ese servidor recibe el identificador de tu cuenta, tu nombre, tus partidas en la nube, lo que escribes en el chat y tu posición en el mapa del juego. Como cualquier servidor, ve tu dirección de red. Los demás jugadores ven tu nombre, tus mensajes y tu posición. Su dueño decide cuánto tiempo se guarda todo eso."},
		{"Eventos de uso", "Los eventos, como una muerte o la visita a un lugar, solo van al registro de este dispositivo, y solo después de que hayas aceptado. No se envían a nadie."},
		{"Cómo borrarlo", "Borra la carpeta del juego: ~/.local/share/vastel-survival, salvo que hayas elegido otra. Sobre lo que guarda un servidor, pregunta a su dueño."},
	}},
},
}
