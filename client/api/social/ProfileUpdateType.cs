/*
 * Numbers the profile settings that an update can change. PlayerProfileUpdateParam casts them to
 * int and back, so a changed number changes what is sent.
 */
namespace Korvane.Network.Apis;

public enum ProfileUpdateType
{
    name = 10,
    description = 20,
    emblem = 30,
    profile_icon = 40,
    profile_icon_frame = 50,
    sub_unit_id = 60,
    sub_emblem = 70,
    profile_frame = 80,
    profile_display_pvp_ranking = 90,
    profile_display_guild_raid_best_score = 100,
    profile_display_max_stage = 110,
    profile_display_max_lesson_stage = 120,
    profile_display_multi_pvp_ranking = 130,
}
