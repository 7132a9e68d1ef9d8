/*
 * Holds a player's profile as plain reply values, including total power and ranking, which are not
 * worked out locally. The start time is text and the league a number; properties of the class turn
 * them into typed values.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerPlayerForProfile
{
    public long deck_total_battle_point;
    public string description = "";
    public int emblem_id;
    public int multi_pvp_league;
    public int multi_pvp_ranking;
    public string name = "";
    public CharacterPlayerCharacterRank[] player_character_ranks = [];
    public string player_id = "";
    public string player_start_at = "";
    public PlayerProfileDisplayItem profile_display_item = new();
    public PlayerProfileDisplaySetting profile_display_setting = new();
    public int profile_frame_id;
    public int profile_icon_frame_id;
    public int profile_icon_id;
    public int profile_sub_unit_id;
    public int rank;
    public int sub_emblem_id;
    public int sub_unit_count;
    public int world_id;
}
