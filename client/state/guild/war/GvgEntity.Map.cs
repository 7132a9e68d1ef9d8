/*
 * Keeps the live state of the guild war map and answers what the player may do on it.
 * GvgResponseGetInfo lays the whole map down, and later notices patch it, each finding its site
 * through GetSite. Messages about a single battle go to BattleInfo, which Watch creates when the
 * first one for a known site arrives. The Can methods only read this state and send nothing.
 */
using Korvane.Network.Protobufs;
using static MasterData.GvgServerInternalStatus;

namespace Korvane.Network.Entities;

// The live map, as the realtime server tells it. A message for a site that is not on the map changes nothing.
public sealed partial class GvgEntity
{
    /// <summary>False while disconnected; the map is kept, but may be stale.</summary>
    public bool IsInitializedVessa { get; private set; }

    public GvgServerInternalStatus InternalStatus { get; private set; }
    public int WarDeclarableCount { get; private set; }

    /// <summary>When the guild may next declare war.</summary>
    public DateTimeOffset EntryCoolTimeEndAt { get; private set; }

    public GvgPlayer? Player { get; private set; }
    /// <summary>
    /// Null until the first GvgResponseGetInfo, and replaced as a whole by each later one.
    /// </summary>
    public GvgSite[]? Sites { get; private set; }

    /// <summary>The battle on the site whose detail is open.</summary>
    public GvgBattleInfo? BattleInfo { get; private set; }

    public GuildMemberRoleType PlayerGuildRole => Player?.PlayerGuildRole ?? 0;
    public bool CanEntryGuildRole => PlayerGuildRole is GuildMemberRoleType.admin or GuildMemberRoleType.sub_admin;

    bool IsFighting => OwnGuildId != 0 && IsCurrentGuildWhenMatching;

    /// <summary>
    /// A miss is logged and gives null, which the updates below pass over with a null check.
    /// </summary>
    public GvgSite? GetSite(int siteId) => Lookup(Sites, static site => site.Id, siteId, "存在しない会場Idが指定されています!!\nSiteId");

    public GuildMinimumGuildInfo? GetGuild(long guildId) =>
        Lookup(Guilds, static guild => guild.guild_id, guildId, "存在しないグループIdが指定されています!!\nGuildId");

    public bool IsMatchingMyGuild() => Guilds?.Any(guild => guild.guild_id == OwnGuildId) == true;

    /// <summary>
    /// A ToServerLevel of 0 means no upper limit: a row from 10 to 0 covers level 10 and all above.
    /// The first matching row wins, and none at all is reported.
    /// </summary>
    public GvgSiteTypeRequiredUnitSettingData? GetSiteTypeRequiredUnitSetting(GvgSiteType siteType) =>
        MasterDataManager.Current.GvgSiteTypeRequiredUnitSetting.FirstOrDefault(row =>
            row.SiteType == siteType && row.FromServerLevel <= ServerLevel && (row.ToServerLevel == 0 || ServerLevel <= row.ToServerLevel))
        ?? DataFault.Report<GvgSiteTypeRequiredUnitSettingData>(
            $"GvgSiteTypeRequiredUnitSetting has no row for {siteType} at server level {ServerLevel}");

    /// <summary>The player's units that are free to be sent.</summary>
    public int GetRemainingMemberCount() =>
        Player?.UnitInfos.Count(unit => unit is { UseableCount: > 0, IsStandingBy: false })
        ?? DataFault.Report<int>("プレイヤーのユニット情報が存在しません!!");

    /// <summary>The sites that the player's guild holds.</summary>
    public int GetSiteCount() => Sites?.Count(IsOwnSite) ?? DataFault.Report<int>("会場情報が存在しません!!");

    /// <summary>Nobody lines up where it is settled who holds the place.</summary>
    public bool CanMemberStack(int siteId)
    {
        // The pattern turns away an unknown site as well as one whose owner is settled.
        if (!IsFighting || GetSite(siteId) is not { IsOwnerFixed: false } site)
            return false;
        // Attackers may line up only in the conquer phase, and not while a counterattack is being
        // prepared. The holders may do so in all four phases named: the "or" chain belongs to the
        // pattern, so IsOwnSite is required for each of them.
        return site.AttackGuildId == OwnGuildId
            ? InternalStatus is conquer && !site.IsPreparationCounterAttack
            : IsOwnSite(site) && InternalStatus is pre_declare_war or declare_war or pre_conquer or conquer;
    }

    /// <summary>A guild attacks next to its own sites; without any, wherever the site's size allows a first foothold.</summary>
    public bool CanDeclareWar(int siteId)
    {
        if (InternalStatus is not declare_war || !IsFighting || !CanEntryGuildRole || WarDeclarableCount == 0 || !IsMatchingMyGuild())
            return false;
        // The site must have no attacker yet and must not be the guild's own. Its master data row
        // is taken along for the checks below.
        if (GetSite(siteId) is not { AttackGuildId: 0, Site: { } row } site || IsOwnSite(site))
            return false;
        // Sites cannot be null here, since GetSite has just found a site in it.
        var own = Array.FindAll(Sites!, IsOwnSite);
        // Either end of a link may name the neighbor. For a target 7 with a link between 3 and 7,
        // holding 3 is enough; 7 itself cannot match, as own sites were turned away above.
        return own.Length == 0
            ? row.SiteScale?.IsDeclarableOurSiteEmpty == true
            : row.SiteLinks.Any(link => own.Any(held => held.Id == link.Site1Id || held.Id == link.Site2Id));
    }

    public void DisconnectedVessa() => IsInitializedVessa = false;

    /// <summary>
    /// Must be called before another site is opened, because Watch keeps the battle it has,
    /// whatever site id it is given.
    /// </summary>
    public void ClearBattleInfo() => BattleInfo = null;

    public void Update(GvgResponseGetInfo info)
    {
        (IsInitializedVessa, InternalStatus) = (true, (GvgServerInternalStatus)info.InternalStatus);
        (WarDeclarableCount, EntryCoolTimeEndAt) = (info.WarDeclarableCount, info.NextDeclarableWarAt.ToServerTime());
        Player = new(info.PlayerInfo ?? new());
        Sites = [.. info.SiteInfos.Select(site => new GvgSite(site))];
        // The last chat line tells CatchUpTo whether lines were missed and a fetch is due.
        if (info.LastMessage is { } last)
            CatchUpTo(last);
    }

    public void Update(GvgNoticeChangeInternalStatus notice) => InternalStatus = (GvgServerInternalStatus)notice.InternalStatus;

    public void Update(GvgNoticeDeclarableWarTime notice) => EntryCoolTimeEndAt = notice.NextDeclarableWarAt.ToServerTime();

    public void Update(GvgNoticeSuccessDeclareWar notice)
    {
        // Another guild's declaration marks the site but costs this guild nothing. The count stops
        // at 0.
        if (notice.GuildId == OwnGuildId)
            WarDeclarableCount = Math.Max(0, WarDeclarableCount - 1);
        GetSite(notice.SiteId)?.Update(notice);
    }

    public void Update(GvgUpdateSiteUnits update) => GetSite(update.SiteId)?.Update(update);

    public void Update(GvgNoticeOwnerChange notice) => GetSite(notice.SiteId)?.Update(notice);

    public void Update(GvgNoticeOwnerConfirmation notice) => GetSite(notice.SiteId)?.Update(notice);

    public void Update(GvgResponseGetSiteOverview overview)
    {
        // An overview without site data is passed over; otherwise the site on the map is changed
        // in place.
        if (overview.SiteInfo is { } info)
            GetSite(info.Id)?.Update(info);
    }

    public void Update(GvgUpdatePlayerUnits update)
    {
        // Units are matched by Uid, and those that the player does not have are skipped. The site
        // is the same for the whole message, the useable count differs by unit.
        foreach (var unit in update.Units)
            Player?.UnitInfos.FirstWith(own => own.Uid, unit.Uid)?.UpdateEntrySite(update.EntrySiteId, unit.UseableCount);
    }

    public void Update(GvgResponseGetSiteInfo info, int siteId) => Watch(siteId)?.Update(info);

    public void Update(GvgNoticeAttackerStack notice, int siteId) => Watch(siteId)?.Update(notice);

    public void Update(GvgNoticeDefenderStack notice, int siteId) => Watch(siteId)?.Update(notice);

    /// <summary>
    /// Unlike the stack notices above, an attack or a replay never opens a battle; with none open
    /// it is dropped.
    /// </summary>
    public void Update(GvgNoticeAttack notice) => BattleInfo?.Update(notice);

    public void Update(GvgResponseBattleLog log) => BattleInfo?.Update(log);

    /// <summary>
    /// The check against 0 keeps a site that nobody holds from counting as own when the player has
    /// no guild, whose id is 0 too.
    /// </summary>
    static bool IsOwnSite(GvgSite site) => site.DefenseGuildId != 0 && site.DefenseGuildId == OwnGuildId;

    /// <summary>
    /// Tells two misses apart in the log: no list yet, which means that the first answer is still
    /// to come, and a list without this id. The id is a long so that int and long keys both fit.
    /// </summary>
    static T? Lookup<T>(T[]? items, Func<T, long> idOf, long id, string miss) where T : class
    {
        var found = items?.FirstWith(idOf, id);
        if (found is null)
            Log.Warning(items is null ? "Vessa経由で初回情報取得(response_get_info)できてから呼び出してください!!" : $"{miss} : {id}");
        return found;
    }

    /// <summary>
    /// For an unknown site nothing is stored, so the next message tries again.
    /// </summary>
    GvgBattleInfo? Watch(int siteId) => BattleInfo ??= GetSite(siteId) is { } site ? new(site) : null;
}
