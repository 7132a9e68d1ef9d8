/*
 * Plays a guild war from the client's side by passing server messages to GvgEntity.Update and
 * reading the entity afterwards. The constructor signs in to guild 7, reports the battle group and
 * then calls Connect, which gives the war its sites, its phase and the last chat message. Tests
 * build on that state, and the chat test calls Connect again to act out a reconnect. The last test
 * needs no entity and looks at the bytes of two messages.
 */
using Google.Protobuf;
using Korvane.Network.Protobufs;
using static Korvane.Tests.Fixture;

namespace Korvane.Tests;

public sealed class GuildWarTests : EngineTest
{
    const int Ours = 7, Theirs = 8;

    public GuildWarTests()
    {
        GameData.UseReal();
        SignIn(new() { guild = new() { guild_id = Ours } });
        new GvgGetServerResponse { guild_list_in_battle_group = [new() { guild_id = Ours }], is_matching_current_guild_equals = true }
            .OnFinishResponse();
        Connect(lastSerialNumber: 4);
    }

    static GvgEntity War => The<GvgEntity>();

    [Fact]
    public void WarIsDeclaredNextDoorAndFoughtInTheConquest()
    {
        Assert.Equal([1], War.Sites!.Select(site => site.Id).Where(War.CanDeclareWar));

        // Declaring uses up one of the two declarations and closes the site to a second one.
        // Stacking stays shut, because the phase is still declare_war.
        War.Update(new GvgNoticeSuccessDeclareWar { SiteId = 1, GuildId = Ours });
        Assert.Equal((1, false, false), (War.WarDeclarableCount, War.CanDeclareWar(1), War.CanMemberStack(1)));

        // The phase change opens two sites: 1, on which war was declared, and 2, which is ours.
        // Site 4 is neither and stays closed.
        War.Update(new GvgNoticeChangeInternalStatus { InternalStatus = (int)GvgServerInternalStatus.conquer });
        Assert.Equal([1, 2], War.Sites!.Select(site => site.Id).Where(War.CanMemberStack));

        // Once the owner is confirmed, the site is closed to stacking even though it now names our
        // guild as its defender.
        War.Update(new GvgNoticeOwnerConfirmation { SiteId = 1, AttackGuildId = Theirs, DefenseGuildId = Ours });
        Assert.False(War.CanMemberStack(1));
    }

    /// <summary>
    /// The loser's stack leaves, and the winner's stays if it has health left: a defender who wins
    /// with 5 remains, one with 0 goes too. An ongoing attack removes nobody, even at 0.
    /// </summary>
    [Theory]
    [InlineData(GvgBattleResultType.defender_win, 5, 0, 1)]
    [InlineData(GvgBattleResultType.defender_win, 0, 0, 0)]
    [InlineData(GvgBattleResultType.attacker_win_secured_fixed, 5, 1, 0)]
    [InlineData(GvgBattleResultType.ongoing_attack, 0, 1, 1)]
    public void LosersLeaveTheQueueAndSoDoSpentWinners(GvgBattleResultType result, long hp, int attackers, int defenders)
    {
        // Both queues start with one stack, so a 0 at the end means that the attack removed it.
        War.Update(new GvgNoticeAttackerStack { StackId = 1, StackCount = 1 }, siteId: 1);
        War.Update(new GvgNoticeDefenderStack { StackId = 2, StackCount = 1 }, siteId: 1);
        GvgBattleUnit[] units = [new() { Hp = hp }];

        // The stack ids 1 and 2 tie the result to the queues filled above. Both sides get the same
        // units, so the result type alone decides whose health matters.
        War.Update(new GvgNoticeAttack
        {
            BattleResultType = (int)result, AttackerStackId = 1, DefenderStackId = 2, AttackUnits = { units }, DefenseUnits = { units },
        });

        Assert.Equal((attackers, defenders), (War.BattleInfo!.AttackerStatus.StackCount, War.BattleInfo.DefenderStatus.StackCount));
    }

    [Fact]
    public void AReconnectAsksForTheChatThatWasMissed()
    {
        // Message 4 is already known from the constructor's Connect, so this batch adds just 3.
        // The newest known number stays 4, and a reconnect that reports 4 leaves no gap.
        War.Update(new GvgResponseGetChatMessages { Messages = { new Message { SerialNumber = 3 }, new Message { SerialNumber = 4 } } });
        Connect(lastSerialNumber: 4);
        Assert.False(War.IsNeedRequestChatMessages);

        // Number 9 after 4 means that messages were missed. The second call must neither add 9
        // twice nor move the starting point from 4 to 9, which would lose the gap.
        Connect(lastSerialNumber: 9);
        Connect(lastSerialNumber: 9);

        Assert.Equal((true, 4ul), (War.IsNeedRequestChatMessages, War.RequestChatMessagesSerialNumber));
        Assert.Equal([4ul, 3ul, 9ul], War.ChatMessageList.Select(line => line.SerialNumber));
    }

    [Fact]
    public void AFightBecomesALogWhoseUnitsStillMatch()
    {
        var hit = new GvgActionLog { UnitUuid = 7, EffectLogs = { new GvgEffectLog { UnitUuid = 7, Damage = -5 } } };
        var fight = new GvgBattleResult
        {
            TotalBattleMilliseconds = 45000,
            AttackUnitDeck = new() { ForwardUnits = { new GvgUnitInfo { Uuid = 7 } } },
            TurnLogs = { new GvgBattleTurnLog { ActionLogs = { hit } } },
        };
        // The site has to be known first, since the battle log below is passed on without a site
        // id.
        War.Update(new GvgResponseGetSiteInfo(), siteId: 1);

        War.Update(new GvgResponseBattleLog { BattleResult = fight });

        var replay = War.BattleInfo!.BattleResult!;
        var effect = replay.RealtimeBattleResult.turn_logs[0].action_logs[0].effect_logs[0];
        // The replay ends 3000 milliseconds after the 45000 of the fight. Unit 7 becomes "1007" in
        // the deck and in the effect log alike; if the two were converted differently, effects
        // would no longer find their unit.
        Assert.Equal((48000, "1007"), (replay.BattleEndMilliseconds, replay.RealtimeBattleResult.attack_unit_deck.forward_units[0].uuid));
        Assert.Equal(("1007", "", -5), (effect.unit_uuid, effect.state_source_unit_uuid, effect.damage));
    }

    [Fact]
    public void TheTwoStackNoticesNumberTheirFieldsDifferently()
    {
        // In the protobuf format 0x10 is field number 2 with a varint value, and the next byte is
        // that value. Field 2 is thus Rank for attackers but StackCount for defenders, and
        // swapping them would still parse without an error.
        byte[] secondFieldIsTwo = [0x10, 2];

        Assert.Equal(secondFieldIsTwo, new GvgNoticeAttackerStack { Rank = 2 }.ToByteArray());
        Assert.Equal(secondFieldIsTwo, new GvgNoticeDefenderStack { StackCount = 2 }.ToByteArray());
    }

    // Site 2 is ours; site 1 borders on it and site 4 does not.
    static void Connect(ulong lastSerialNumber) => War.Update(new GvgResponseGetInfo
    {
        InternalStatus = (int)GvgServerInternalStatus.declare_war,
        WarDeclarableCount = 2,
        PlayerInfo = new() { MemberRoleType = (int)GuildMemberRoleType.sub_admin },
        SiteInfos = { new GvgSiteInfo { Id = 1 }, new GvgSiteInfo { Id = 2, DefenseGuildId = Ours }, new GvgSiteInfo { Id = 4 } },
        LastMessage = new() { SerialNumber = lastSerialNumber },
    });
}
