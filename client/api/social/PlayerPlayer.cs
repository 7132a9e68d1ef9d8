/*
 * Exposes the raw reply fields as properties for the profile card and records changes of money,
 * gems and points. The methods that take a before and an after value store both and set the raw
 * field to the after value, so pair and balance agree once an update has run. VIP points also lead
 * to a level worked out from master data, and a rise in that level is announced through the
 * broker. Total power and the league are read from their own entities at each access rather than
 * kept here.
 */
namespace Korvane.Network.Apis;

/// <summary>The signed-in player. Each pair of before and after values tells its latest change, for counting up.</summary>
public partial class PlayerPlayer : IPlayerProfile
{
    public string PlayerId => player_id;
    public int WorldId => world_id;
    public string PlayerName => name;
    public string Description => description;
    public int ProfileSubUnitId => profile_sub_unit_id;
    public int FrameId => profile_frame_id;
    public int ThumbnailId => profile_icon_id;
    public int ThumbnailFrameId => profile_icon_frame_id;
    public int EmblemId => emblem_id;
    public int SubEmblemId => sub_emblem_id;
    /// <summary>
    /// The null-conditional covers the whole chain, so a missing entity gives null here and 0 for
    /// the ranking below.
    /// </summary>
    public MultiPvpLeagueData? MultiPvpLeague => EntityRepository.Get<MultiPvpEntity>()?.Overview.League;
    public int MultiPvpRanking => EntityRepository.Get<MultiPvpEntity>()?.Overview.league_ranking ?? 0;
    public PlayerProfileDisplayItem DisplayInformation => profile_display_item;
    public PlayerProfileDisplaySetting DisplaySetting => profile_display_setting;
    /// <summary>
    /// Looked up again at each read, so it follows a changed emblem_id.
    /// </summary>
    public ProfileEmblemData? ProfileEmblem => MasterDataManager.Current.ProfileEmblem.FirstOrDefaultWithErrorLog(emblem_id);
    public ProfileIconData? ProfileIcon => MasterDataManager.Current.ProfileIcon.FirstOrDefaultWithErrorLog(profile_icon_id);
    public bool IsRegisteredBirthdate => is_registered_birthdate;
    public DateTimeOffset LastLoggedinAt => ServerDateTime.ParseOrDefault(last_loggedin_at);
    public long TotalPower => EntityRepository.Get<DeckEntity>()?.GetHighestTotalPowerDeck()?.TotalBattlePoint ?? 0;

    public int ExportHime => export_himetoken.amount;
    public DateTimeOffset ExportHimeCoolTime => ServerDateTime.ParseOrDefault(export_himetoken.exported_at);

    /// <summary>
    /// The pair stays at 0 until the first update, while money may already hold the balance from
    /// the reply, so AfterMoney is no substitute for the current balance.
    /// </summary>
    public long BeforeMoney { get; private set; }
    public long AfterMoney { get; private set; }
    public int BeforeGem { get; private set; }
    public int AfterGem { get; private set; }
    public int BeforeRemakePoint { get; private set; }
    public int AfterRemakePoint { get; private set; }
    public int BeforeLegendPoint { get; private set; }
    public int AfterLegendPoint { get; private set; }
    public int BeforeVipPoint { get; private set; }
    public int AfterVipPoint { get; private set; }

    public int VipLevel => CalculateVipLevel(vip_point);
    /// <summary>
    /// Starts at 0 and is set by UpdateLastRewardReceivedVipLevel; until that has run, any VipLevel
    /// above 0 counts as a reward still to be received.
    /// </summary>
    public int LastRewardReceivedVipLevel { get; private set; }
    public bool HasVipReward => LastRewardReceivedVipLevel < VipLevel;

    /// <summary>
    /// Adds up the points each level needs beyond the one before until the sum passes vipPoint.
    /// With steps of 0, 100 and 200 for levels 1 to 3, 250 points give level 2, as level 3 needs
    /// 300. The rows must come in ascending order of level, and below the first threshold the
    /// result is 0.
    /// </summary>
    public static int CalculateVipLevel(int vipPoint)
    {
        // The sum is a long, so adding up many int steps does not overflow.
        var (level, needed) = (0, 0L);
        foreach (var row in MasterDataManager.Current.VipLevel)
        {
            needed += row.PointNeededFromPrevLevel;
            if (needed > vipPoint)
                break;
            level = row.Level;
        }
        return level;
    }

    public void UpdateMoneyBeforeAfter(long before, long after) => (BeforeMoney, AfterMoney, money) = (before, after, after);

    public void UpdateGemBeforeAfter(int before, int after) => (BeforeGem, AfterGem, gem) = (before, after, after);

    public void UpdateRemakePointBeforeAfter(int before, int after) =>
        (BeforeRemakePoint, AfterRemakePoint, remake_point) = (before, after, after);

    public void UpdateLegendPointBeforeAfter(int before, int after) =>
        (BeforeLegendPoint, AfterLegendPoint, legend_point) = (before, after, after);

    public void UpdateVipPointBeforeAfter(int before, int after)
    {
        (BeforeVipPoint, AfterVipPoint, vip_point) = (before, after, after);
        // VipLevel already reflects the after value, as vip_point was set above, so the old level
        // has to be worked out from the argument. An equal or lower level publishes nothing.
        var (levelBefore, levelAfter) = (CalculateVipLevel(before), VipLevel);
        if (levelBefore < levelAfter)
            Broker.Default.Publish(new PlayerVipLevelUpMessage(levelBefore, levelAfter));
    }

    public void UpdateLastRewardReceivedVipLevel(int vipLevel)
    {
        LastRewardReceivedVipLevel = vipLevel;
        // Sent after the value is stored, so a handler that reads HasVipReward sees the new state.
        Broker.Default.Publish(new UpdateBadgeVipRewardMessage());
    }

    public void UpdateExportHime(int afterExportHime) => export_himetoken.amount = afterExportHime;

    public void UpdateExportHimeCoolTime(string exportedAt)
    {
        // A text that parses to the default time is ignored, which keeps the export time already
        // stored.
        if (!ServerDateTime.ParseOrDefault(exportedAt).IsDefault())
            export_himetoken.exported_at = exportedAt;
    }

    public void UpdateIsRegisteredBirthdate(bool isRegistered) => is_registered_birthdate = isRegistered;
}
