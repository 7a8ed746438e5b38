#pragma once

#include <string_view>

namespace vastel::protocol {

// What a promo code can do beside bringing items and money: the first word of a grant.
constexpr std::string_view kGrantVerbs[] = {"exp",
                                            "pointPerk",
                                            "pointRecipe",
                                            "editCharacter",
                                            "editProfile",
                                            "editSetting",
                                            "addAlly",
                                            "offer_start",
                                            "exp_boost_time",
                                            "add_quest",
                                            "spend_caps",
                                            "add_caps",
                                            "set_caps",
                                            "quest_step",
                                            "bar_quest_step",
                                            "bar_quest_remove",
                                            "addBalls",
                                            "spendBalls",
                                            "addSnowSign",
                                            "spendSnowSign",
                                            "item_remove",
                                            "item_need",
                                            "convertPointRecipes",
                                            "addCurrency",
                                            "spendCurrency",
                                            "addWeather",
                                            "groupShopAB",
                                            "addMail"};

}  // namespace vastel::protocol
