/*
 * Holds one flag for each record that a profile may display; they start false, so nothing is
 * displayed until set.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerProfileDisplaySetting
{
    public bool is_cleared_max_lesson_stage_display;
    public bool is_cleared_max_stage_display;
    public bool is_guild_raid_best_score_display;
    public bool is_multi_pvp_ranking_display;
    public bool is_pvp_ranking_display;
}
