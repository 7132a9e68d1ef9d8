/*
 * Fills the card with the data of a player. Setup takes a profile, one's own or another's, and
 * hands it to the methods for the portrait, comment, thumbnail, emblems and records before it
 * shows the guild. The display setting reaches the records alone, and null there means that
 * nothing is withheld. Experience and VIP rank are not part of this path: UpdateInformationMyself
 * reads them from the player's own data.
 */
namespace Pellox.Common;

public sealed partial class CommonPlayerProfile
{
    public UITextureLoader avatarLarge = null!;
    public UITextureLoader profileFrame = null!;
    public UITextureLoader frontProfileFrame = null!;
    public UITextureLoader logoImage = null!;
    public UITextureLoader pvpExFrame = null!;
    public ProfileThumbnail profileThumbnail = null!;
    public ProfileEmblem mainProfileEmblem = null!;
    public ProfileEmblem subProfileEmblem = null!;
    public Node goBlankSubProfileEmblem = null!;
    public Text rankText = null!;
    public Text totalMemberText = null!;
    public Text totalPowerText = null!;
    public Text pvpRankingText = null!;
    public Text produceStageText = null!;
    public Text multiPvpRankingClassText = null!;
    public Text multiPvpRankingRankText = null!;
    public Text worldNameText = null!;
    public Text expText = null!;
    public Text vipRankText = null!;
    public Gauge expGauge = null!;
    public Text guildNameText = null!;
    public GuildThumbnail guildThumbnail = null!;

    /// <summary>
    /// Needs no profile, so it can also run alone when the player's own numbers have changed.
    /// </summary>
    public void UpdateInformationMyself()
    {
        rankText.Set(Myself.Rank);
        totalPowerText.Set(Myself.TotalPower);
        // The text stops at the goal: with 1200 points and a goal of 1000 it is given 1000 and
        // 1000.
        expText.Format(Math.Min(Myself.exp, Myself.NextRankTotalExp), Myself.NextRankTotalExp);
        expGauge.Value = Myself.AmountNextRank;
        vipRankText.Set(Myself.VipLevel);
    }

    /// <param name="isUseDisplaySetting">Leaves out what the player keeps from others.</param>
    public void Setup(IPlayerProfile profile, GuildGuildBasicWithRole? guild, bool isUseDisplaySetting)
    {
        SetupAvatarLarge(profile);
        worldNameText.Set(MasterDataManager.Current.World.FirstOrDefaultWithErrorLog(profile.WorldId)?.Name ?? "");
        rankText.Set(profile.Rank);
        totalPowerText.Set(profile.TotalPower);
        playerName.UpdateInputFieldText(profile.PlayerName);
        SetupComment(profile);
        SetupThumbnail(profile);
        SetupEmblem(profile);
        // Null stands for a card without secrets, as the patterns in ShowRecords that look for a
        // false flag do not match it.
        ShowRecords(profile, isUseDisplaySetting ? profile.DisplaySetting : null);

        // A guild whose id is 0 counts as none, just like null, and gets the text for players
        // without a guild.
        var joined = guild is { guild_id: not 0 } ? guild : null;
        guildNameText.Value = joined?.name ?? LocalizationText.Get("card.no_guild");
        guildThumbnail.Node.SetActive(joined is not null);
        if (joined is not null)
            guildThumbnail.SetupIcon(joined.icon_id, joined.icon_background_id);
    }

    /// <summary>The words are stored with spaces that do not break, which would cut them apart at the end of a line.</summary>
    public void SetupComment(IPlayerProfile profile) => playerComment.UpdateInputFieldText(profile.Description.Replace('\u00A0', ' '));

    /// <summary>
    /// Works from the sub unit to the frame. If the sub unit is not in the master data, nothing
    /// changes; if the frame is not, the portrait is the one picture that does.
    /// </summary>
    public void SetupAvatarLarge(IPlayerProfile profile)
    {
        var tables = MasterDataManager.Current;
        if (tables.SubUnit.FirstOrDefaultWithErrorLog(profile.ProfileSubUnitId) is not { } unit)
            return;
        avatarLarge.Show(PathType.AvatarLarge, unit.Id);
        if (tables.ProfileFrame.FirstOrDefaultWithErrorLog(profile.FrameId) is not { } frame)
            return;
        // The picture of the frame depends on the character in the portrait, while the logo below
        // belongs to the character of the frame itself. The two can differ.
        var resourceId = frame.GetResourceId(unit.CharacterId);
        var gallery = tables.Gallery.FirstOrDefault(row => row.IsDefault && row.SubUnit?.CharacterId == frame.CharacterId);
        // Null without the entity or without a setting for this player in this world; the ranking
        // frame is then hidden.
        var ranking = EntityRepository.GetOrNull<PvpExEntity>()?.GetRankingDisplaySetting(profile.PlayerId, profile.WorldId);
        ShowOrHide(profileFrame, PathType.ProfileCardFrame, resourceId);
        // A frame without a front layer passes null, which hides the layer left by an earlier
        // profile.
        ShowOrHide(frontProfileFrame, PathType.ProfileCardFrameFront, frame.IsFront ? resourceId : null);
        ShowOrHide(logoImage, PathType.CharacterArchiveLogo, gallery?.LogoResourceId);
        ShowOrHide(pvpExFrame, PathType.ProfilePvpExFrame, ranking?.ResourceId);
    }

    public void SetupThumbnail(IPlayerProfile profile)
    {
        profileThumbnail.SetupIconById(profile.ThumbnailId);
        profileThumbnail.SetupIconFrameById(profile.ThumbnailFrameId);
        profileThumbnail.SetupPvpExBadge(profile.PlayerId, profile.WorldId);
    }

    public void SetupEmblem(IPlayerProfile profile)
    {
        mainProfileEmblem.SetupById(profile.EmblemId);
        subProfileEmblem.SetupById(profile.SubEmblemId);
        // The blank takes the place of the second emblem when its id is 0, which means that none
        // is chosen.
        goBlankSubProfileEmblem.SetActive(profile.SubEmblemId == 0);
    }

    /// <summary>
    /// A record is withheld only if there is a setting and its flag is false. The word for hidden
    /// also stands for some records that do not exist, so it can appear on one's own card.
    /// </summary>
    void ShowRecords(IPlayerProfile profile, PlayerProfileDisplaySetting? setting)
    {
        var (records, hidden) = (profile.DisplayInformation, LocalizationText.Get("card.hidden"));
        // The flag is tested first, so a withheld ranking does not even tell whether the player is
        // ranked.
        pvpRankingText.Value = setting is { is_pvp_ranking_display: false } ? hidden
            : records.PvpRankingType == PvpRankingType.ranked ? Place(records.pvp_ranking)
            : LocalizationText.Get("card.unranked");
        // Stage number 0 has no name to show and reads as hidden, whatever the setting says.
        produceStageText.Value = setting is { is_cleared_max_stage_display: false } || records.CleardMaxProduceStageNumber == 0 ? hidden
            : CommonStageLock.StageName(records.CleardMaxProduceStageNumber);
        var showsLeague = setting is not { is_multi_pvp_ranking_display: false } && profile.MultiPvpRanking != 0;
        // With a ranking of 5 but no league, the class reads as hidden and the rank still shows
        // place 5.
        multiPvpRankingClassText.Value = showsLeague ? profile.MultiPvpLeague?.Name ?? hidden : hidden;
        multiPvpRankingRankText.Value = showsLeague ? Place(profile.MultiPvpRanking) : hidden;

        static string Place(int ranking) => LocalizationText.Format("card.place", ranking);
    }

    /// <summary>
    /// Null hides the object but leaves the loader its picture. If the same id comes back, Show
    /// finds the picture held and does not load it again.
    /// </summary>
    static void ShowOrHide(UITextureLoader loader, PathType type, string? resourceId)
    {
        loader.Node.SetActive(resourceId is not null);
        if (resourceId is not null)
            loader.Show(type, resourceId);
    }
}
