-- The languages of the game, in the order in which the language dialog shows them. Each speaks of itself in its own
-- words: its name, the two buttons, the word for a restart, the question and the notice under it.
return {
{id= "ru",name= "Русский",ok= "ОК",cancel= "Отмена",reboot= "Перезапуск",
	notice= "Чтобы сменить язык, перезапусти игру.",question= "Сменить язык на русский?"},
{id= "en",name= "English",ok= "OK",cancel= "Cancel",reboot= "Restart",
	notice= "Please restart the game to change the language.",question= "Change the language to English?"},
{id= "fr",name= "Français",ok= "OK",cancel= "Annuler",reboot= "Redémarrer",
	notice= "Redémarre le jeu pour changer de langue.",question= "Passer au français ?"},
{id= "de",name= "Deutsch",ok= "OK",cancel= "Abbrechen",reboot= "Neu starten",
	notice= "Um die Sprache zu ändern, starte bitte das Spiel neu.",question= "Die Sprache auf Deutsch umstellen?"},
{id= "es",name= "Español",ok= "OK",cancel= "Cancelar",reboot= "Reiniciar",
	notice= "Para cambiar el idioma, reinicia el juego.",question= "¿Cambiar el idioma a español?"},
{id= "it",name= "Italiano",ok= "OK",cancel= "Annulla",reboot= "Riavvia",
	notice= "Per cambiare lingua, riavvia il gioco.",question= "Passare all'italiano?"},
{id= "ko",name= "한국어",ok= "확인",cancel= "취소",reboot= "다시 시작",
	notice= "언어를 바꾸려면 게임을 다시 시작하세요.",question= "언어를 한국어로 바꿀까요?"},
{id= "id",name= "Indonesia",ok= "OK",cancel= "Batal",reboot= "Mulai ulang",
	notice= "Mulai ulang gimnya untuk mengganti bahasa.",question= "Ganti bahasa ke bahasa Indonesia?"},
{id= "br",name= [[Português 
 brasileiro]],ok= "OK",cancel= "Cancelar",reboot= "Reiniciar",
	notice= "Para mudar o idioma, reinicie o jogo.",question= "Mudar o idioma para o português?"},
{id= "ja",name= "日本語",ok= "OK",cancel= "キャンセル",reboot= "再起動",
	notice= "言語を変更するには、ゲームを再起動してください。",question= "言語を日本語に変更しますか？"},
}
