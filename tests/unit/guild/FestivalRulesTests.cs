/*
 * Tests the guild festival by talking to it as a connected client and by editing the saved game.
 * The constructor signs in, notes the guild and calls Enter, which connects and stores one
 * snapshot in info; Strongest and Own read that snapshot, which is not fetched again later. Host
 * and Dare send a request and return its error code, where default means accepted. Wait moves the
 * time on, after which a test either runs the caller to collect messages or builds a Festival in
 * EditPlayer and lets it catch up.
 */
using Korvane.Network.Protobufs;
using Korvane.Services;
using static MasterData.GvgErrorCodeType;
using static MasterData.GvgSectionType;

namespace Korvane.Tests;

/// <summary>The festival over its socket, from noon on a Tuesday.</summary>
public sealed class FestivalRulesTests : PlayerTest
{
    RealtimeCaller caller = null!;
    GvgResponseGetInfo info = null!;
    int guildId;

    public FestivalRulesTests()
    {
        SignIn(Preset.Veteran);
        // The guild id has to be known before Enter, which subscribes to that guild's topic.
        Services.Game.EditPlayer(ledger => guildId = ledger.Player.GuildId);
        Enter();
    }

    /// <summary>
    /// Sorted anew at each use, but the sort is stable, so equal points keep their order and slices
    /// from separate calls do not overlap by accident.
    /// </summary>
    int[] Strongest => [.. info.PlayerInfo.UnitInfos.OrderByDescending(unit => unit.TotalBattlePoint).Select(unit => unit.Uid)];
    GvgSiteInfo Own => info.SiteInfos.Last(site => site.DefenseGuildId == guildId);

    [Fact]
    public void ATeamIsChecked()
    {
        var (uids, foreign) = (Strongest, info.SiteInfos.First(site => site.DefenseGuildId != guildId).Id);
        // Bad teams come first, because an accepted one would change what later requests meet: no
        // units, seven units, one unit twice, an unknown unit, an unknown site and another guild's
        // site. The accepted team then uses the same five units as the last two refusals, so there
        // the site alone was at fault.
        Assert.Equal(failure_defender_stack, Host(Own.Id));
        Assert.Equal(failure_defender_stack, Host(Own.Id, uids[..7]));
        Assert.Equal(failure_defender_stack, Host(Own.Id, uids[0], uids[1], uids[2], uids[3], uids[0]));
        Assert.Equal(failure_defender_stack, Host(Own.Id, uids[0], uids[1], uids[2], uids[3], -1));
        Assert.Equal(failure_defender_stack, Host(99, uids[..5]));
        Assert.Equal(invalid_unit_stack_type, Host(foreign, uids[..5]));
        Assert.Equal(default, Host(Own.Id, uids[..5]));
        Assert.All(caller.All<GvgUpdatePlayerUnits>(update_player_units).Single().Units, unit => Assert.Equal(2, unit.UseableCount));
        // Of these five units just uids[4] already stands in the first team; one overlap is enough
        // for a refusal.
        Assert.Equal(already_unit_stacked, Host(Own.Id, uids[4..9]));
    }

    [Fact]
    public void DaresAreLimitedCooledDownAndForLeaders()
    {
        Services.Game.EditPlayer(ledger => ledger.Player.Membership.Role = GuildMemberRoleType.member);
        Assert.All(info.SiteInfos, site => Assert.Equal(failure_declare_war, Dare(site.Id)));
        Services.Game.EditPlayer(ledger => ledger.Player.Membership.Role = GuildMemberRoleType.sub_admin);
        Assert.Equal(failure_declare_war, Dare(Own.Id));

        // The predicate sends real dares, site by site, until one is accepted. The refusals before
        // it start no cooldown, or no later site could succeed.
        var first = info.SiteInfos.First(site => Dare(site.Id) == default).Id;
        // The accepted site must be linked to one the guild holds; a link may name the two sites
        // in either order, so both ends are compared.
        Assert.Contains(MasterDataManager.Current.GvgSite.First(row => row.Id == first).SiteLinks, link =>
            info.SiteInfos.Any(site => site.DefenseGuildId == guildId && (site.Id == link.Site1Id || site.Id == link.Site2Id)));
        // Repeating the same dare shows which check answers first: the cooldown hides that the
        // site is already taken, and 30 seconds later that reason appears. After a second accepted
        // dare the limit on their number outranks both.
        Assert.Equal(declare_war_is_during_cooldown, Dare(first));
        Wait(TimeSpan.FromSeconds(30));
        Assert.Equal(already_declare_war, Dare(first));
        Assert.Contains(info.SiteInfos, site => Dare(site.Id) == default);
        Assert.Equal(insufficient_number_declare_war, Dare(first));
        // Seven hours after noon is about 19:00, when the time for dares is over, and that answer
        // outranks the used-up number.
        Wait(TimeSpan.FromHours(7));
        Assert.Equal(outside_the_declare_war_period, Dare(first));
    }

    [Fact]
    public void AnEveningHasEveryKindOfShowAndItsReplaysAgree()
    {
        caller.Client.AddTopics([.. info.SiteInfos.Select(site => caller.Topics.ServerSite(site.Id))]);
        // Index counts the guild's own sites, so the teams are separate slices: site 0 gets units
        // 0 to 5, site 1 units 6 to 11.
        foreach (var (index, site) in info.SiteInfos.Where(site => site.DefenseGuildId == guildId).Index())
            Host(site.Id, Strongest[(6 * index)..(6 * index + 6)]);
        Wait(TimeSpan.FromHours(8.6));
        caller.Run();
        var shows = caller.All<GvgNoticeAttack>(notice_attack).ToList();
        Assert.Equal([1, 2, 3, 4, 5, 6], shows.Select(show => show.BattleResultType).Distinct().Order());
        // Whoever is as tired as it gets may still win.
        var tired = MasterDataManager.Current.GvgDebuff.Max(row => row.ConsecutiveWinsLimit);
        Assert.Contains(shows, show => Math.Max(show.AttackerConsecutiveWins, show.DefenderConsecutiveWins) > tired);
        Assert.Equal([41, 42, 51, 52, 61, 62],
            caller.All<GvgNoticeChangeInternalStatus>(notice_change_internal_status).Select(notice => notice.InternalStatus));

        // Adds up the logs of all sites, to be compared with the shows that carry a log id; a show
        // with an empty id has no log to replay.
        var kept = 0;
        foreach (var site in info.SiteInfos.Select(site => caller.Topics.ClientSite(site.Id)))
        {
            caller.Ask(site, request_get_site_info);
            var logs = caller.All<GvgResponseGetSiteInfo>(response_get_site_info).Single().BattleLogs;
            kept += logs.Count;
            foreach (var log in logs.TakeLast(2))
            {
                caller.Ask(site, request_battle_log, new GvgRequestBattleLog { LogId = log.BattleLogId });
                var replay = caller.All<GvgResponseBattleLog>(response_battle_log).Single();
                var live = shows.Single(show => show.LogId == log.BattleLogId);
                // The live notice names no winner here, so it is derived: a win means no defender
                // has Hp left. All is also true of an empty list, so an undefended site counts as
                // a win.
                Assert.Equal(live.DefenseUnits.All(unit => unit.Hp == 0),
                    replay.BattleResult.BattleResultType == (int)BattleResultType.win);
                Assert.Equal(live.AttackUnits.Count(unit => unit.BeforeIsAlive), replay.Extra.Attack.ForwardUnits.Count);
            }
        }
        Assert.Equal(shows.Count(show => show.LogId != ""), kept);
    }

    [Fact]
    public void TheFirstEveningOfAWeekHasShowsToo()
    {
        // Six days and 8.4 hours after Tuesday noon is Monday at 20:24, as the weekday check
        // inside confirms.
        Wait(TimeSpan.FromDays(6) + TimeSpan.FromHours(8.4));
        Services.Game.EditPlayer(ledger =>
        {
            var festival = new Festival(ledger.Player, ledger.Now, []);
            festival.CatchUp();
            var evening = festival.Attend(festival.OwnGroup!.Id)!;
            Assert.Equal(DayOfWeek.Monday, ledger.Now.DayOfWeek);
            Assert.True(evening.Group.Squares.Count(square => square.Bouts.Count > 10) >= 2);
        });
    }

    [Fact]
    public void WhoeverLinedUpAndLeftIsPaidOnceForTheEveningAndTheWeek()
    {
        Assert.Equal(default, Host(Own.Id, Strongest[..6]));
        Wait(TimeSpan.FromDays(1));
        caller.Run();
        Assert.Equal((int)GvgKickType.day_changed, caller.All<GvgNoticeKick>(notice_kick).Single().KickType);
        caller.Client.ForceDisconnect();
        caller.Run();

        // Fifteen days in total pass two week ends, yet exactly one pair of week parcels may
        // arrive, because the team stood for one evening.
        Wait(TimeSpan.FromDays(14));
        Services.Game.EditPlayer(ledger =>
        {
            new Festival(ledger.Player, ledger.Now, []).CatchUp();
            var parcels =
                ledger.Player.Parcels.Where(parcel => parcel.Message.English.Contains("guild's week at", StringComparison.Ordinal));
            Assert.Equal([ItemType.free_hime, ItemType.sub_unit_fragment], parcels.Select(parcel => parcel.Goods.Type));
            Assert.Empty(ledger.Player.Festival.Casts);
        });
    }

    /// <summary>By then the season has left the game data.</summary>
    [Fact]
    public void TheLastEveningsPointsPayAfterMonths()
    {
        // Cleared so that prizes already recorded for the preset cannot keep the expected parcel
        // back.
        Services.Game.EditPlayer(ledger => ledger.Player.Festival.PrizeIds.Clear());
        Host(Own.Id, Strongest[..6]);
        caller.Client.ForceDisconnect();
        caller.Run();
        Wait(TimeSpan.FromDays(90));
        SignIn();
        Services.Game.EditPlayer(ledger =>
        {
            new Festival(ledger.Player, ledger.Now, []).CatchUp();
            Assert.Contains(ledger.Player.Parcels, parcel => parcel.Message.English == "For your Festival Points.");
        });
    }

    [Fact]
    public void WhoeverHasChangedGuildsIsPaidForTheWeekOfTheOneTheyPlayedFor()
    {
        const int NewGuild = 3;
        Host(Own.Id, Strongest[..6]);
        caller.Client.ForceDisconnect();
        caller.Run();
        Wait(TimeSpan.FromDays(3));
        Services.Game.EditPlayer(ledger =>
        {
            var player = ledger.Player;
            player.LeaveGuild();
            player.Join(player.Guilds.Find(guild => guild.Id == NewGuild)!, GuildMemberRoleType.member, ledger.Now);
            // Points are forced so that the old guild is sure to come first and the new one has 0;
            // the reward can then be told from the table's first row for the league.
            foreach (var guild in player.Festival.Groups.SelectMany(group => group.Guilds))
                guild.WeekPoints = guild.Id == guildId ? 1_000_000 : 0;
        });

        // Three and four days make the full week, so the catch-up below closes it.
        Wait(TimeSpan.FromDays(4));
        Services.Game.EditPlayer(ledger =>
        {
            new Festival(ledger.Player, ledger.Now, []).CatchUp();
            var league = ledger.Player.Festival.Groups.SelectMany(group => group.LastWeek).First(guild => guild.Id == guildId).League;
            var first = MasterDataManager.Current.GvgWeeklyRewardDetail.First(row => row.GuildClassType == league);
            Assert.Contains(ledger.Player.Parcels, parcel => parcel.Goods.Type == ItemType.sub_unit_fragment
                && parcel.Goods.Quantity == first.CharacterBonusRewardQuantity
                && parcel.Message.English.Contains("guild's week at", StringComparison.Ordinal));
        });
    }

    void Enter()
    {
        caller = new();
        // The topics are subscribed to before info is requested, as the answer arrives as a
        // message and is picked up with Single.
        caller.Connect(Ask(new GvgGetServerRequest { battle_group_id = 1 }), caller.Topics.ServerLobby, caller.Topics.ServerGuild(guildId));
        caller.Ask(caller.Topics.ClientLobby, request_get_info, new GvgRequestGetInfo { PlayerId = PlayerEntity.PlayerId });
        info = caller.All<GvgResponseGetInfo>(response_get_info).Single();
    }

    GvgErrorCodeType Host(int siteId, params int[] uids) =>
        caller.Ask(caller.Topics.ClientSite(siteId), request_defender_stack, new GvgRequestDefenderStack { UnitUids = { uids } });

    GvgErrorCodeType Dare(int siteId) =>
        caller.Ask(caller.Topics.ClientDeclareWar, request_declare_war, new GvgRequestDeclareWar { SiteId = siteId });
}
