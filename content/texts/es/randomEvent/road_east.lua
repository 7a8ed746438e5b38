return {
root_hunter= {
	name= "La raíz",
	episode= {
		[1]= "Un viejo está de rodillas ante una plantita. Lleva tres días sacándola con un punzón de hueso. Si rompe un solo pelillo de la raíz, se echa a perder. Le ha dado un calambre en la mano.",
		[2]= "La raíz sale entera, como un hombrecillo. El viejo vuelve a plantar las semillas. Estarán listas en cincuenta años, y te pide que no pises ahí.",
		[3]= "Un chasquido mínimo. El viejo calla un buen rato, y luego dice que la sopa también necesita algo.",
		[4]= "El viejo no se ha vuelto ni una vez. Solo pregunta si has pisado algo.",
	},
	choice= {
		[1]= "Relevarlo",
		[2]= "Relevarlo, sabiendo cómo",
		[3]= "Ocuparse de lo que mira desde el cedro",
		[4]= "No echarle el aliento",
	},
},
dam_light= {
	name= "La farola",
	episode= {
		[1]= "En medio de la taiga, a plena luz del día, luce una farola. En algún sitio, más allá de las colinas, una presa sigue dando corriente. Bajo la farola hay un banco pulido por el uso, y en el poste, clavado, el turno de quién se sienta y cuándo.",
		[2]= "La luz baja. Del bosque sale gente y se queda ahí hasta que acabas. Nadie dice nada.",
		[3]= "La farola zumba exactamente como la de delante de tu portal. La siguiente del turno, que se ha traído la labor, no te mete prisa.",
		[4]= "En el turno alcanzas a leer: «Jueves: niños, deberes».",
	},
	choice= {
		[1]= "Pinchar la línea",
		[2]= "Ocupar una hora libre",
		[3]= "Llevarse la bombilla y el cable",
	},
},
wax_village= {
	name= "Los apicultores",
	episode= {
		[1]= "Una aldea está justo bajo una colmena. La gente se mueve despacio y va untada de cera. «Les sembramos trébol —susurra una mujer—. No preguntes quién cría a quién».",
		[2]= "Una guardiana te palpa la cara con las antenas y se aparta. Los socios pueden coger del borde.",
		[3]= "La aldea carga los carros en silencio. Por la noche la colmena habrá deducido a qué olías, y olías a ellos.",
		[4]= "Trescientos metros en hora y media. Aquí los niños juegan a las estatuas, y no pierde nadie.",
	},
	choice= {
		[2]= "Untarse e ir con ella a por miel",
		[3]= "Coger miel a tu manera",
		[4]= "Cruzar a su paso",
	},
},
vaccine_drop= {
	name= "El lanzamiento",
	episode= {
		[1]= "De un alerce cuelga un paracaídas con un bidón blanco. Abajo hay un hombre con un hacha. «Tiran uno cada mes. Medicina, y funciona. Solo que dicen que la hacen con gente. Y mi hijo está ardiendo».",
		[2]= "En las ampollas hay números en lugar de nombre. El hombre te planta una en la mano. Lees el número y te preguntas cuántos años tendrá.",
		[3]= "El hombre te da las gracias y se va. Desde la senda oyes el hacha. Ha vuelto, por si acaso.",
		[4]= "«Lo sé —dice—. Creí que a lo mejor me dirías que es mentira». Y empieza a dar hachazos.",
	},
	choice= {
		[1]= "Subir a por él",
		[2]= "Darle tu botiquín",
		[3]= "Decirle que es verdad",
	},
},
halt_children= {
	name= "El apeadero",
	episode= {
		[1]= "En este apeadero solo viven chavales; los bajaron de un tren por no ser aptos. La mayor tiene dieciséis. «¿Eres de alguien?», pregunta. Se lo preguntan a todos los hombres.",
		[2]= "Los chavales se acercan de uno en uno. El más pequeño, de unos ocho, dice que te pareces un poco a su padre. Es imposible que se acuerde.",
		[3]= "Trabajas despacio, para que a todos les toque sujetar la llave inglesa.",
		[4]= "Tienes que inventarle al padre una estatura, un oficio y una canción favorita. La mayor lo apunta para no liarse.",
		[5]= "«O sea que sí que nos buscan», dice alguien al fondo. Todo el apeadero te acompaña hasta la señal.",
	},
	choice= {
		[1]= "Dejar que todos te miren",
		[2]= "Arreglarles la bomba",
		[3]= "Decirle al más pequeño que conociste a su padre",
		[4]= "Decir que buscas a una niña",
	},
},
pacific_wreck= {
	name= "El extranjero",
	episode= {
		[1]= "Un hombre canoso vive en una chabola bajo el ala de un bombardero extranjero. Sabe unas cien palabras de ruso. «Yo no tirar —dice enseguida—. Era orden. Yo tirar en mar».",
		[2]= "El hombre hace el último café que le queda y te enseña una foto: una mujer, una niña, un porche. El porche es azul.",
		[3]= "La bodega de bombas está vacía, pero eso no dice dónde las tiró. El hombre está detrás de ti. También viene a mirar todos los días.",
		[4]= "«En mar», repite el hombre a tu espalda.",
	},
	choice= {
		[1]= "Creerle",
		[2]= "Mirar en la bodega de bombas",
		[3]= "Irse sin decir nada",
	},
},
white_coat= {
	name= "El auxiliar",
	episode= {
		[1]= "Unos aldeanos llevan hacia un barranco a un hombre con restos de bata blanca. Es de Progreso, donde lavaba tubos de ensayo. «Yo solo los lavaba», repite. La cuerda la lleva una mujer a la que le quitaron dos hijos.",
		[2]= "El hombre recuerda etiquetas, no caras. A la decimonovena la mujer se sienta en el suelo. En mayo aún sacaban sangre. O sea que en mayo vivían.",
		[3]= "Los aldeanos cogen la harina sin mirarse. Aquí saben lo que vale una persona.",
		[4]= "Los aldeanos se vuelven cada uno por su lado.",
	},
	choice= {
		[1]= "Preguntarle delante de todos a quién vio allí",
		[2]= "Comprarles al hombre",
		[3]= "No meterse",
	},
},
assistant_note= {
	name= "Cristal limpio",
	episode= {
		[1]= "Un autobús junto al camino se ha convertido en consultorio. El material de vidrio reluce. El antiguo auxiliar te reconoce y echa el cerrojo. «Me llevé de allí un termo. El código no lo sé, yo solo los lavaba».",
		[2]= "Seis ampollas. El auxiliar se queda cuatro para la aldea, la de la cuerda.",
		[3]= "Resulta que el auxiliar tiene buenas manos. Después él lava todo lo que has tocado.",
	},
	choice= {
		[1]= "Averiguar el código",
		[2]= "Dejar que te examine",
	},
},
gnat_cloud= {
	name= "Mosquitos",
	episode= {
		[1]= "Sobre la ciénaga se alza una columna gris, con algo andando dentro. Es un hombre. Ha dejado de mover los brazos.",
		[2]= "Por fin al hombre se le abren los ojos. Ha sobrevivido a la fiebre, a la bomba y a dos colmenas, y te pide que no se lo cuentes a nadie.",
		[3]= "En la cresta no hay forma de distinguiros. El hombre te palpa la cara y dice que no la olvidará nunca.",
	},
	choice= {
		[1]= "Untaros a los dos de brea",
		[2]= "Subirlo adonde hay viento",
		[3]= "Ir por la cresta",
	},
},
}
