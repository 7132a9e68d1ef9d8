/*
 * Holds an editable copy of the player's card beside the player it was made from, and finds what
 * to send by comparing the two. The constructor copies the editable values once; name, rank, power
 * and the like are read through from the player at each call. Differences() runs ValuesOf() on
 * both sides, so that one list decides what is compared, what is sent and in which order.
 */
namespace Korvane.Town.Profile;

/// <summary>The working copy of one's own card. The selectors change it in place, and only what differs from the player is sent.</summary>
public sealed class ChangeDifferenceProfile(PlayerPlayer player) : IPlayerProfile
{
    public int ThumbnailId { get; set; } = player.profile_icon_id;
    public int ThumbnailFrameId { get; set; } = player.profile_icon_frame_id;
    public int EmblemId { get; set; } = player.emblem_id;
    public int SubEmblemId { get; set; } = player.sub_emblem_id;
    public int ProfileSubUnitId { get; set; } = player.profile_sub_unit_id;
    public int FrameId { get; set; } = player.profile_frame_id;
    public string Description { get; set; } = player.description;

    /// <summary>
    /// A new object with each flag copied. If it were the player's own, a selector would change
    /// both sides of the comparison at once, and no flag would ever count as different.
    /// </summary>
    public PlayerProfileDisplaySetting DisplaySetting { get; } = new()
    {
        is_pvp_ranking_display = player.DisplaySetting.is_pvp_ranking_display,
        is_guild_raid_best_score_display = player.DisplaySetting.is_guild_raid_best_score_display,
        is_cleared_max_stage_display = player.DisplaySetting.is_cleared_max_stage_display,
        is_cleared_max_lesson_stage_display = player.DisplaySetting.is_cleared_max_lesson_stage_display,
        is_multi_pvp_ranking_display = player.DisplaySetting.is_multi_pvp_ranking_display,
    };

    /// <summary>
    /// From here on nothing is copied or listed in ValuesOf(), so these values are for display and
    /// never become an update.
    /// </summary>
    public string PlayerId => player.PlayerId;
    public int WorldId => player.WorldId;
    public string PlayerName => player.PlayerName;
    public int Rank => player.Rank;
    public long TotalPower => player.TotalPower;
    public PlayerProfileDisplayItem DisplayInformation => player.DisplayInformation;
    public MultiPvpLeagueData? MultiPvpLeague => player.MultiPvpLeague;
    public int MultiPvpRanking => player.MultiPvpRanking;

    /// <summary>In a fixed order, the performer and the icon each before the border that must fit them.</summary>
    public PlayerProfileUpdateParam[] Differences() =>
        [.. ValuesOf(this).Zip(ValuesOf(player)).Where(pair => pair.First.value != pair.Second.value).Select(pair => pair.First)];

    /// <summary>
    /// Both sides are built here because Zip pairs entries by position, and the same position must
    /// hold the same type. If FrameId alone goes from 3 to 5, only the second pair differs, and
    /// Differences() returns one profile_frame entry with the copy's 5.
    /// </summary>
    static PlayerProfileUpdateParam[] ValuesOf(IPlayerProfile profile) =>
    [
        new(ProfileUpdateType.sub_unit_id, profile.ProfileSubUnitId),
        new(ProfileUpdateType.profile_frame, profile.FrameId),
        new(ProfileUpdateType.profile_icon, profile.ThumbnailId),
        new(ProfileUpdateType.profile_icon_frame, profile.ThumbnailFrameId),
        new(ProfileUpdateType.emblem, profile.EmblemId),
        new(ProfileUpdateType.sub_emblem, profile.SubEmblemId),
        new(ProfileUpdateType.profile_display_pvp_ranking, profile.DisplaySetting.is_pvp_ranking_display),
        new(ProfileUpdateType.profile_display_guild_raid_best_score, profile.DisplaySetting.is_guild_raid_best_score_display),
        new(ProfileUpdateType.profile_display_max_stage, profile.DisplaySetting.is_cleared_max_stage_display),
        new(ProfileUpdateType.profile_display_max_lesson_stage, profile.DisplaySetting.is_cleared_max_lesson_stage_display),
        new(ProfileUpdateType.profile_display_multi_pvp_ranking, profile.DisplaySetting.is_multi_pvp_ranking_display),
        new(ProfileUpdateType.description, profile.Description),
    ];
}
