return {
uploadComplete= "클라우드",
successfulUpload= "클라우드에 저장했습니다.",
successfulLoadData= "클라우드의 저장 파일을 이 기기로 가져왔습니다.",
promocodeNeedsGame= "먼저 게임을 시작하세요. 선물을 받을 사람이 없습니다.",
signInWith= {vk= "VK로 로그인", gg= "Google로 로그인"},
}
