return {
uploadComplete= "クラウド",
successfulUpload= "セーブをクラウドに保存した。",
successfulLoadData= "クラウドのセーブをこの端末に読み込んだ。",
promocodeNeedsGame= "まずゲームを始めよう。贈り物を渡す相手がいない。",
signInWith= {vk= "VKでサインイン", gg= "Googleでサインイン"},
}
