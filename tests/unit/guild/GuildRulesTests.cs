/*
 * Checks guild life request by request: roles, founding and leaving, gifts, trees, the stew pot
 * and the guild raid. Ask expects an answer and Refused a rejection, whose error name it returns;
 * AssertBothSidesAgree then compares the client's state with the server's. Time passes through
 * Wait, and EditPlayer reaches into the saved game for what requests cannot set or show. The last
 * test needs no player and calls the filling rule directly.
 */
using Korvane.Services;
using Korvane.Town.Guild.GuildRaid;
using Pellox.Town.Backstage;
using Thandry.Services.Network;

namespace Korvane.Tests;

public sealed class GuildRulesTests : PlayerTest
{
    /// <summary>
    /// Item id of the stock that pays for tries of kind 2 once the weekly ones are used up.
    /// </summary>
    const int BigCatchLine = 18;

    /// <summary>
    /// The repository is static, so a fresh chat is put in before each test instead of one left by
    /// the test before.
    /// </summary>
    public GuildRulesTests() => EntityRepository.Set(new ChatEntity());

    [Theory]
    [InlineData(GuildMemberRoleType.member)]
    [InlineData(GuildMemberRoleType.sub_admin)]
    public void OnlyTheHarbourmasterRunsTheGuild(GuildMemberRoleType role)
    {
        SignIn(Preset.Veteran);
        // Real ids are fetched before the role changes. A made-up id could be refused for itself
        // and would prove nothing about the role.
        var knock = Ask(new GuildJoinRequestListRequest()).join_requests[0].join_request_id;
        var mate = Ask(new GuildMembersRequest()).guild_members.First(member => member.Role == GuildMemberRoleType.member);
        Services.Game.EditPlayer(ledger => ledger.Player.Membership.Role = role);

        Refused(new GuildNameChangeRequest { name = "Mine" });
        Refused(new GuildInviteMessageChangeRequest { invite_message = "Mine" });
        Refused(new GuildGuildMessageChangeRequest { guild_message = "Mine" });
        Refused(new GuildIconChangeRequest { icon_id = 1, icon_background_id = 1 });
        Refused(new GuildPolicyChangeRequest());
        Refused(new GuildJoinRequestSettingsChangeRequest());
        Refused(new GuildJoinRequestAcceptRequest { join_request_id = knock });
        Refused(new GuildJoinRequestRejectRequest { join_request_id = knock });
        Refused(new GuildPurgeRequest { target_player_id = mate.player_id, target_world_id = mate.world_id });
        Refused(new GuildMemberRoleChangeRequest { target_player_id = mate.player_id, target_world_id = mate.world_id, target_role = 2 });
        // A sub_admin may invite once, so the refusal below is their second try; for a plain
        // member it is the first.
        if (role == GuildMemberRoleType.sub_admin)
            Ask(new ChatInviteGuildRequest(LanguageType.english));
        Refused(new ChatInviteGuildRequest(LanguageType.english));
    }

    [Fact]
    public void AHarbourmastersChangesStandAndTheyLeaveOnlyAfterHandingOver()
    {
        SignIn(Preset.Veteran);
        Ask(new GuildInfoRequest());
        Ask(new GuildNameChangeRequest { name = "Ours" });
        Ask(new GuildInviteMessageChangeRequest { invite_message = "Come in" });
        Ask(new GuildGuildMessageChangeRequest { guild_message = "Wipe your feet" });
        Ask(new GuildIconChangeRequest { icon_id = 2, icon_background_id = 2 });
        Ask(new GuildPolicyChangeRequest { interaction_policy_id = 1, guild_raid_policy_id = 1 });
        Ask(new GuildJoinRequestSettingsChangeRequest { is_request_required = true, min_deck_total_battle_point = 7 });
        Ask(new ChatInviteGuildRequest(LanguageType.english));
        AssertBothSidesAgree();

        // The head of a guild with other members cannot leave until target_role 1 has passed the
        // post to someone else; the same request then succeeds.
        Assert.Equal("Korvane.Guild.NotEmptyGuildError", Refused(new GuildLeaveRequest()));
        var heir = Ask(new GuildMembersRequest()).guild_members[3];
        Ask(new GuildMemberRoleChangeRequest { target_player_id = heir.player_id, target_world_id = heir.world_id, target_role = 1 });
        AssertBothSidesAgree();
        Ask(new GuildLeaveRequest());
        Assert.Equal(heir.name, Ask(new GuildDetailSimpleRequest { guild_id = 2 }).admin_member.name);
    }

    [Fact]
    public void AFoundedGuildIsCheckedPaidAndClosesWithItsLastMember()
    {
        SignIn(Preset.Mid);
        Ask(new GuildLeaveRequest());
        Assert.Equal("Korvane.Guild.NotFulfillJoinConditionError", Refused(new GuildJoinRequest { guild_id = 2 }));
        // The spaces around the name and its lower case do not make it a new one.
        Assert.Equal("Korvane.Guild.DuplicateNameError", Refused(Founding(" lost property ")));
        Assert.Equal("Korvane.Guild.IconNotAvailableError", Refused(Founding("Socks", iconId: 8)));
        // Measured after the refusals, so the 300 is the price of the one founding that succeeds.
        var glass = ItemType.hime.ToPossession();
        var id = Ask(Founding("Socks")).guild.guild_id;
        Assert.Empty(Ask(new ChatGetMessageRequest(ChatType.guild, 20)).messages);
        Assert.Equal(glass - 300, ItemType.hime.ToPossession());

        // The founder is alone here, so leaving is allowed even for the head, and the guild goes
        // with them.
        Ask(new GuildLeaveRequest());
        Assert.Equal("Korvane.Guild.GuildNotFoundError", Refused(new GuildDetailRequest { guild_id = id }));

        static GuildCreateRequest Founding(string name, int iconId = 1) => new() { name = name, icon_id = iconId, icon_background_id = 1 };
    }

    [Fact]
    public void NothingInTheBasketCountsTwice()
    {
        SignIn(Preset.Mid);
        var mate = Ask(new GuildGiftSendListRequest()).target_members[0];
        var id = Ask(new GuildGiftReceiveListRequest()).receive_gifts[0].receive_gift_id;
        // A list naming the same mate or gift twice is refused whole: the single requests that
        // follow still succeed, so nothing was sent or received by the refused ones. After that
        // the same single requests fail as repeats.
        Refused(new GuildGiftSendRequest { target_guild_members = [mate, mate] });
        Refused(new GuildGiftReceiveRequest { target_receive_gift_ids = [id, id] });
        Ask(new GuildGiftSendRequest { target_guild_members = [mate] });
        Ask(new GuildGiftReceiveRequest { target_receive_gift_ids = [id] });
        Refused(new GuildGiftSendRequest { target_guild_members = [mate] });
        Refused(new GuildGiftReceiveRequest { target_receive_gift_ids = [id] });
        AssertBothSidesAgree();

        Ask(new GuildLeaveRequest());
        Ask(new GuildJoinRequest { guild_id = 1 });
        Assert.Empty(Ask(new GuildGiftReceiveListRequest()).receive_gifts);
    }

    [Fact]
    public void ATreeTakesTenLampsADayAndTellsANewLevelOnce()
    {
        SignIn(Preset.Mid);
        Ask(new FlowerStandOverviewRequest());
        Refused(new FlowerStandEnhanceRequest { flower_stand_id = 3, enhance_item_id = 7 });
        Refused(new FlowerStandEnhanceRequest { flower_stand_id = 2, enhance_item_id = 1 });
        // Ten lamps use up the day, and exactly one answer may report the new level; the eleventh
        // is refused. A day later one lamp leaves 9, so the count is back at ten.
        var answers = Enumerable.Range(0, 10).Select(_ => Ask(Feed()).flower_stand.is_level_up).ToList();
        Assert.Single(answers, isLevelUp => isLevelUp);
        Refused(Feed());
        Ask(new UnitListRequest());
        AssertBothSidesAgree();
        Wait(TimeSpan.FromDays(1));
        Assert.Equal(9, Ask(Feed()).remaining_enhance_count);

        static FlowerStandEnhanceRequest Feed() => new() { flower_stand_id = 1, enhance_item_id = 1 };
    }

    [Fact]
    public void TheStewPotFeedsOnlyWhileItLastsAndGainsWaitToBeSeen()
    {
        SignIn(Preset.Mid);
        var guest = Ask(new BackstageRequest()).slots[0];
        var galley = EntityRepository.Get<BackstageEntity>();
        // Puts away gains already waiting, so that the one entry expected in UpdatedUnits comes
        // from the hours below.
        galley.ReviewUpdatedUnits();
        // The guest already sits in slot 0 and cannot take a second place.
        Refused(new BackstageUnitChangeRequest { slot_index = 1, sub_unit_id = guest.sub_unit_id });
        Refused(new BackstageUnitChangeRequest { slot_index = 4, sub_unit_id = Units[0].id });
        Refused(new BackstageBoxLunchBulkUseRequest { box_lunch_list = [new() { id = 21, quantity = -1 }] });
        Refused(new BackstageGaugeExtendRequest { extend_gauge_count = 2, needs_coin_quantity_for_check = 50 });

        // Thirteen hours pass in two parts, with a third request after no time at all. The gain
        // must be the same 17 to 18 in the slot and in the waiting entry, so the entry has to add
        // up over visits and the repeated request must add nothing.
        Wait(TimeSpan.FromHours(1));
        Ask(new BackstageRequest());
        Wait(TimeSpan.FromHours(12));
        Ask(new BackstageRequest());
        Ask(new BackstageRequest());
        var gain = galley.GetSlot(guest.sub_unit_id)!.parameter_value - guest.parameter_value;
        Assert.InRange(gain, 17, 18);
        Assert.Equal(gain, Assert.Single(galley.UpdatedUnits).upped_parameter_value);
        Assert.True(galley.IsUpdatedUnits && galley.IsBadge());
        AssertBothSidesAgree();
    }

    [Theory]
    [InlineData(Preset.Mid)]
    [InlineData(Preset.Veteran)]
    public void TriesRunOutAndTheNextMorningPaysOnce(Preset preset)
    {
        SignIn(preset);
        var date = Ask(new GuildRaidStatusRequest()).boss.boss_date;
        Ask(new GuildRaidRankingResultRequest());
        var turn = Ask(new GuildRaidBattleRequest { boss_date = date, consume_type = 1 });
        var damage = turn.damage_results.Sum(pull => pull.damage);
        // The number of rewards follows from the summed damage of all pulls, by the same BoxesAt
        // the client uses for its counter.
        Assert.Equal(GuildRaidBattlePVCounter.BoxesAt(damage), turn.guild_hunt_rewards.Length);
        var peers = Ask(new GuildRaidRankingPlayerListRequest { ranking_period = 3, from_rank = 1, to_rank = 300 }).rankings;
        // The player's score need only be near the damage. The cast keeps the fraction, as
        // whole-number division would turn 0.9 into 0.
        Assert.InRange((double)damage / peers.First(line => line.player_id == PlayerEntity.PlayerId).score, 0.7, 1.5);

        // A skip must name the damage of the last battle exactly; one more is refused and costs no
        // try, since the correct skip still goes through. With the battle it makes the two tries
        // of kind 1 for a day.
        Refused(Skip(1, damage + 1));
        Ask(Skip(1, damage));
        Refused(Skip(1, damage));
        // These three match the weekly allowance that returns to 3 at the end. The fourth takes
        // the last line, from 1 to 0, and the fifth finds neither.
        for (var spare = 0; spare < 3; spare++)
            Ask(Skip(2, damage));
        Assert.Equal(1, Quantity(BigCatchLine));
        Ask(Skip(2, damage));
        Assert.Equal(0, Quantity(BigCatchLine));
        Refused(Skip(2, damage));
        Ask(new GuildRaidStatusRequest());
        AssertBothSidesAgree();

        Wait(TimeSpan.FromDays(1));
        Assert.Equal("Korvane.Guild.RaidBossFinishedError", Refused(Skip(1, damage)));
        var info = Ask(new GuildRaidStatusRequest()).info;
        Assert.Equal((true, 2, 0),
            (info.is_show_ranking_reward_dialog, info.remaining_challenge_count, info.remaining_weekly_challenge_count));
        // Asking for the result is what lowers the dialog flag, so the status after it must say
        // false and the morning's reward is shown once.
        Assert.NotEqual(0, Ask(new GuildRaidRankingResultRequest()).daily.player_ranking_result.player_reward_group_id);
        Assert.False(Ask(new GuildRaidStatusRequest()).info.is_show_ranking_reward_dialog);

        // Counted from the day after the battle. On Sunday the weekly tries are still 0, and one
        // day later they are 3 again, so the week turns between the two.
        const int daysUntilSunday = 4;
        Wait(TimeSpan.FromDays(daysUntilSunday));
        Assert.Equal(0, Ask(new GuildRaidStatusRequest()).info.remaining_weekly_challenge_count);
        Wait(TimeSpan.FromDays(1));
        Assert.Equal(3, Ask(new GuildRaidStatusRequest()).info.remaining_weekly_challenge_count);

        // Holds on to the first day's date, which is why a skip sent the next morning meets a
        // finished boss.
        GuildRaidBattleSkipRequest Skip(int kind, long last) =>
            new() { boss_date = date, consume_type = kind, last_owner_guild_raid_battle_history_damage = last };
    }

    [Theory]
    [InlineData(1, false, 1)]
    [InlineData(1, true, 1)]
    [InlineData(100_000_000, false, 0)]
    public void ACatchThatIsLandedAfterTheLastLookIsPaidAllTheSame(long left, bool leaves, int shares)
    {
        SignIn(Preset.Mid);
        var date = Ask(new GuildRaidStatusRequest()).boss.boss_date;
        Ask(new GuildRaidBattleRequest { boss_date = date, consume_type = 1 });
        var status = Ask(new GuildRaidStatusRequest());
        Assert.False(status.info.is_show_reward_dialog);
        // Sets the catch's size to the damage so far plus left: with 1 the next damage lands it,
        // with 100,000,000 it stays out of reach. The dialog check before this proves it had not
        // landed at the last look.
        var size = status.boss.total_damage + left;
        Services.Game.EditPlayer(ledger => ledger.Player.HookedCatch = ledger.Player.HookedCatch! with { Size = size });
        if (leaves)
            Ask(new GuildLeaveRequest());

        // Two days pass with nothing but home requests, so the parcels must come without the raid
        // screen being opened.
        for (var day = 0; day < 2; day++)
        {
            Wait(TimeSpan.FromDays(1));
            Ask(new HomeRequest());
        }
        Services.Game.EditPlayer(ledger =>
        {
            var buttons = ledger.Player.Parcels.Where(parcel => parcel.Goods.Type == ItemType.medal).ToList();
            Assert.Equal(shares, buttons.Count(parcel => parcel.Message.English == "Your share of the Big Catch."));
            // The two parcels for the place come in all three cases, even when the catch was not
            // landed or the player has left.
            Assert.Equal(2, buttons.Count(parcel => parcel.Message.English == "For your place at the Big Catch."));
        });
    }

    [Fact]
    public void ANewMateFishesForTheGuildOnceTheyHaveComeAndThePlayerIsHereNow()
    {
        SignIn(Preset.Veteran);
        Wait(TimeSpan.FromHours(8));
        var knock = Ask(new GuildJoinRequestListRequest()).join_requests[0];
        Ask(new GuildJoinRequestAcceptRequest { join_request_id = knock.join_request_id });
        var (log, mates) = (Ask(new GuildRaidStatusRequest()).damage_logs, Ask(new GuildMembersRequest()).guild_members);

        // Without this the next check would also pass on an empty log.
        Assert.NotEmpty(log);
        Assert.DoesNotContain(log, turn => turn.attack_player.player_id == knock.player_id);
        var own = mates.Single(mate => mate.player_id == PlayerEntity.PlayerId);
        // Sign-in was eight hours ago, so the time shown must follow the player's presence and not
        // the moment they signed in.
        Assert.Equal(ServerDateTime.Now, own.LastLoginAt, TimeSpan.FromSeconds(1));
    }

    /// <summary>
    /// The counts fit a pie (item 22) of 28,800 and a soup of 7,200. In 43,200 one pie leaves
    /// 14,400, room for two soups. 28,799 is one short of a pie, so three soups go in and the pie
    /// is listed with 0. With no pies in stock the pie is left out of the list, and the two soups
    /// owned are the limit.
    /// </summary>
    [Theory]
    [InlineData(43_200, 5, 5, "1 2")]
    [InlineData(28_799, 5, 5, "0 3")]
    [InlineData(43_200, 0, 2, "2")]
    public void ThePotIsFilledFromTheLargestSupperDownWithoutSpilling(int free, int pies, int soups, string counts)
    {
        // No player signs in here, so the game data has to be loaded before the menu is read.
        GameData.UseReal();
        var chosen = BackstageUtility.Fill(free, BackstageUtility.Menu, lunch => lunch.ConsumableItemId == 22 ? pies : soups);
        Assert.Equal(counts, string.Join(' ', chosen.Select(choice => choice.Count)));
    }
}
