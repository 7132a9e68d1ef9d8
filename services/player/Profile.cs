/*
 * Holds what a player's public profile shows, mostly as ids, with switches for the results on
 * display; Presets fills in part of it.
 */
namespace Korvane.Services;

/// <summary>How a player shows themselves to others.</summary>
public sealed class Profile
{
    public string Description { get; set; } = "";
    public int IconId { get; set; }
    public int UnitId { get; set; }
    /// <summary>
    /// Both frames and the main emblem start at 1, the other ids at 0.
    /// </summary>
    public int IconFrameId { get; set; } = 1;
    public int FrameId { get; set; } = 1;
    public int EmblemId { get; set; } = 1;
    public int SubEmblemId { get; set; }

    public PlayerProfileDisplaySetting Shown { get; init; } = new()
    {
        is_cleared_max_stage_display = true,
        is_guild_raid_best_score_display = true,
        is_multi_pvp_ranking_display = true,
        is_pvp_ranking_display = true,
    };
}
