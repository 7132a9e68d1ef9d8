/*
 * Holds what the client knows of the player's guild and tells listeners when it changes. The
 * responses come in through the Update overloads, which copy their fields and mostly end in
 * Announce, after which listeners read the entity again. A guild id of 0 stands for having no
 * guild, and the badge properties check it through IsGuildJoined before they look at their own
 * flags. LeaveGuild is the way out: it resets this state and passes the news on to the other guild
 * entities.
 */
namespace Korvane.Network.Entities;

/// <summary>The player's guild, if any: its details, its settings and its badges.</summary>
public sealed partial class GuildEntity : Entity<GuildEntity>
{
    bool isOpenBackstage;
    /// <summary>
    /// Has two sources: the home response gives it ready-made, and elsewhere it is worked out again
    /// from the role and the number of requests. Whatever changes the count must set it anew, as
    /// IsGlobalBadge reads this field and not the count.
    /// </summary>
    bool hasGuildJoinRequest;

    public GuildEntity(PlayerInitializeResponse response)
    {
        (isOpenBackstage, HasGuildDailyBonus) = (response.is_open_backstage, response.has_guild_daily_bonus);
        // Also announces, so listeners hear of the entity while it is still being constructed.
        UpdateGuild(response.guild);
    }

    /// <summary>
    /// Lives in Settings and not in the entity, so a new entity does not reset it; LeaveGuild does,
    /// by writing 0.
    /// </summary>
    public static int DisplayedFlowerStandFirstDayOfJoinGuildId
    {
        get => Settings.GetInt(PlayerPrefsKeys.DisplayedFlowerStandFirstDayOfJoinGuildId);
        set => Settings.SetInt(PlayerPrefsKeys.DisplayedFlowerStandFirstDayOfJoinGuildId, value);
    }

    public GuildGuildBasicWithRole Guild { get; private set; } = new();
    public GuildGuildInfo? GuildInfo { get; private set; }
    public GuildGuildJoinSetting JoinSetting { get; private set; } = new();
    public int JoinRequestCount { get; private set; }
    public bool HasGift { get; private set; }
    public bool HasGuildDailyBonus { get; private set; }
    public string Message { get; set; } = "";
    public bool IsTodayAlreadyChatInvited { get; set; }

    /// <summary>The guild's screens must fetch its details again before they show them.</summary>
    public bool IsNeedRequestGuildInfo { get; private set; }

    public bool IsGuildJoined => Guild.guild_id != 0;
    /// <summary>
    /// Only those in charge see requests: with 2 waiting, an admin or sub admin gets true and an
    /// ordinary member false.
    /// </summary>
    public bool IsEnableJoinRequestBadge => IsGuildJoined && (Guild.IsAdmin || Guild.IsSubAdmin) && JoinRequestCount > 0;
    public bool IsGlobalBadge => IsGuildJoined && (HasGift || HasGuildDailyBonus || hasGuildJoinRequest);
    public bool IsOpenBackstage => IsGuildJoined && isOpenBackstage;

    public void UpdateGuild(GuildGuildBasicWithRole guild)
    {
        Guild = guild;
        // Can only lower the flag. After a guild is created it is true and stays so with guild 5,
        // but a guild of id 0 has no details to fetch and clears it. Guild must be assigned first,
        // because IsGuildJoined reads it.
        IsNeedRequestGuildInfo &= IsGuildJoined;
        Announce();
    }

    public void Update(GuildInfoResponse response)
    {
        (IsNeedRequestGuildInfo, HasGuildDailyBonus) = (false, false);
        (GuildInfo, JoinSetting, JoinRequestCount) = (response.guild, response.join_settings, response.join_request_count);
        (LeaderName, Message) = (response.guild_admin_name, response.guild_message);
        hasGuildJoinRequest = IsEnableJoinRequestBadge;
        IsTodayAlreadyChatInvited = response.is_sent_invite_chat_message_today;
        UpdateGuild(response.role);
    }

    public void Update(HomeResponse response)
    {
        hasGuildJoinRequest = response.has_guild_join_request;
        UpdateHasGift(response.has_gift);
    }

    public void Update(GuildJoinResponse response)
    {
        // Details are due only if the answer says that the player is in; otherwise the flag is
        // cleared.
        IsNeedRequestGuildInfo = response.is_join_guild;
        // A newcomer has given to nobody yet.
        HasGift |= response.is_join_guild;
        UpdateGuild(response.guild);
    }

    public void Update(GuildCreateResponse response)
    {
        IsNeedRequestGuildInfo = true;
        UpdateGuild(response.guild);
    }

    public void Update(GuildPolicyChangeResponse response)
    {
        // Without fetched details there is nothing to patch, and nothing is announced. The new ids
        // are read from the request that the response carries.
        if (GuildInfo is null)
            return;
        GuildInfo.interaction_policy_id = response.Request.interaction_policy_id;
        GuildInfo.guild_raid_policy_id = response.Request.guild_raid_policy_id;
        Announce();
    }

    public void Update(GuildIconChangeResponse response) => SetIcon(response.icon_id, response.icon_background_id);

    /// <summary>The ranking tells in passing that the player has been let in or put out.</summary>
    public void Update(GuildRankingResponse response)
    {
        var ranked = response.guild;
        if (ranked.guild_id == 0)
        {
            // Keeps a player who has no guild from going through the whole departure, with its
            // messages, at each look at the ranking.
            if (IsGuildJoined)
                LeaveGuild();
            return;
        }
        // Must compare before the next line overwrites the id. Holding 0 and being ranked in 12
        // makes a fetch due; holding 12 already leaves the flag as it was.
        IsNeedRequestGuildInfo |= ranked.guild_id != Guild.guild_id;
        Guild.guild_id = ranked.guild_id;
        GuildInfo?.guild_id = ranked.guild_id;
        SetIcon(ranked.guild_icon_id, ranked.guild_icon_background_id);
        // Comes last because it announces, which SetIcon does not; listeners then find id, icon
        // and name all changed.
        UpdateGuildName(ranked.guild_name);
    }

    public void UpdateGuildName(string name)
    {
        Guild.name = name;
        GuildInfo?.name = name;
        Announce();
    }

    public void UpdateJoinSetting(GuildJoinRequestSettingsChangeResponse response)
    {
        JoinSetting.is_request_required = response.is_request_required;
        JoinSetting.min_deck_total_battle_point = response.min_deck_total_battle_point;
        Announce();
    }

    public void UpdateHasGift(bool hasGift)
    {
        HasGift = hasGift;
        Announce();
    }

    public void UpdateJoinRequestCount(int count)
    {
        JoinRequestCount = count;
        // The stored flag does not follow the count by itself.
        hasGuildJoinRequest = IsEnableJoinRequestBadge;
        Announce();
    }

    public void ReserveUpdateGuildInfo() => IsNeedRequestGuildInfo = true;

    /// <summary>Also for an error by which the server says that the guild, or the membership, is gone.</summary>
    public void LeaveGuild()
    {
        (Guild.guild_id, Guild.icon_id, Guild.icon_background_id) = (0, 0, 0);
        DisplayedFlowerStandFirstDayOfJoinGuildId = 0;
        (GuildInfo, HasGift) = (null, false);
        (IsNeedRequestGuildInfo, HasGuildDailyBonus, isOpenBackstage) = (false, false, false);
        (JoinRequestCount, hasGuildJoinRequest) = (0, false);
        // Empties the leader's name as well, and announces. The guild id is already 0 by now, so
        // listeners woken by it find no guild joined.
        UpdateMembers([]);
        EntityRepository.Clear<GuildListEntity>();
        // These entities stay registered and reset themselves; one that is not there is passed
        // over.
        EntityRepository.Get<GuildFlowerStandEntity>()?.LeaveGuild();
        EntityRepository.Get<BackstageEntity>()?.LeaveGuild();
        EntityRepository.Get<GuildRaidEntity>()?.LeaveGuild();
        EntityRepository.Get<GvgEntity>()?.CancelParticipation();
        Broker.Default.Publish(new ShowBadgeForGuild(IsEnabled: false));
        Announce();
        Broker.Default.Publish(new UpdateUnitMessage(IsBlockTap: false));
    }

    /// <summary>
    /// The message carries no data, so the entity must be up to date before it is sent. One update
    /// may send it more than once, as LeaveGuild does.
    /// </summary>
    static void Announce() => Broker.Default.Publish(new UpdateGuildEntityMessage());

    void SetIcon(int iconId, int backgroundId)
    {
        (Guild.icon_id, Guild.icon_background_id) = (iconId, backgroundId);
        if (GuildInfo is not null)
            (GuildInfo.icon_id, GuildInfo.icon_background_id) = (iconId, backgroundId);
    }
}
