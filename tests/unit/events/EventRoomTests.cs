/*
 * Plays through raid rooms shared with other players by sending the requests a client would send.
 * `Ask` returns the answer, and `Refused` expects a rejection and returns its error code. The
 * other members act as game time passes, so tests do not wait in real time for them: `Await` moves
 * the clock on in small steps and polls through `Check` until the room is as wanted. `Create`,
 * `Start` and `Follow` build the requests, the last two from the id and key that any room answer
 * carries.
 */
using Korvane.Services;

namespace Korvane.Tests;

public sealed class EventRoomTests : PlayerTest
{
    const int Kettle = 9;

    /// <summary>
    /// Runs before each case, so each begins signed in with the events already opened.
    /// </summary>
    public EventRoomTests()
    {
        SignIn(Preset.Mid);
        Ask(new GameEventIndexRequest());
    }

    /// <summary>
    /// The empty password passes the format check, so the last case gets as far as the negative
    /// minimum.
    /// </summary>
    [Theory]
    [InlineData("12", 0, "InvalidPasswordFormat")]
    [InlineData("abcd", 0, "InvalidPasswordFormat")]
    [InlineData("", -1, "InvalidRangeOfMinDeckTotalBattlePoint")]
    public void ARoomIsNotOpenedOnConditionsThatMakeNoSense(string password, int least, string error) =>
        Assert.Equal(Code(error), Refused(Create(password, least)));

    [Fact]
    public void OnlyThoseWhoMeetTheConditionComeAndNobodyStartsOverTheirTea()
    {
        var room = Ask(Create("", least: 240_000));
        // Nothing has happened since the room was created, so asking with its own version reports
        // no change.
        Assert.Equal(RaidCheckStatus.no_change, (RaidCheckStatus)Check(room).status);
        var seen = Await(room, answer => answer.room.members.Any(member => !member.is_ready)).room;
        Assert.Equal(Code("ThereIsMemberNotReady"), Refused(Start(room)));

        // The player comes first in the list, so index 1 is the first guest. The check below skips
        // index 0 for the same reason: the condition binds guests, not the host.
        var guest = seen.members[1];
        Ask(new GameEventRaidBossRoomDismissRequest
        {
            room_id = room.room_id, room_key = room.room_key, target_player_id = guest.player_id,
        });
        var full = Await(room, answer => answer.room.members.Count(member => member.is_ready) == 3).room;
        Assert.DoesNotContain(full.members, member => member.player_id == guest.player_id);
        Assert.All(full.members[1..], member => Assert.True(member.deck_total_battle_point >= 240_000));

        var battle = Ask(Start(room));
        Assert.Equal((3, 2), (battle.damage_ranking_players.Count(player => player.damage > 0), battle.add_coop_point));
        // The battle has dissolved the room, so a second start has nothing left to start.
        Assert.Equal(Code("RoomDissolution"), Refused(Start(room)));
    }

    [Fact]
    public void NobodySitsInTwoRoomsOfAList()
    {
        for (var look = 0; look < 12; look++)
        {
            Wait(TimeSpan.FromSeconds(30));
            var rooms = Ask(new GameEventRoomListRequest
            {
                raid_id = 1, raid_type = (int)RaidType.regular_raid, raid_mode = (int)RaidMode.multi, quest_id = 101,
            }).rooms;
            var guests = rooms.SelectMany(room => room.members).Select(member => member.player_id).ToList();
            // More guests than rooms means that some room has at least two, so the check for
            // duplicates below has something to compare.
            Assert.True(guests.Count > rooms.Length);
            Assert.Distinct(guests);
            Assert.All(rooms, room => Assert.True(
                room.members.All(guest => guest.deck_total_battle_point >= room.condition.required_minimum_deck_total_battle_point)));
        }
    }

    [Fact]
    public void AMemberCanNeitherStartNorFightBeforeTheHostAndCannotLeaveAfter()
    {
        var room = Ask(new GameEventRaidBossRoomQuickJoinRequest { raid_boss_id = Kettle });
        Refused(Start(room));
        Refused(Follow(room));
        Await(room, answer => answer.status == (int)RaidCheckStatus.started);
        Assert.Equal(Code("RoomNotExited"), Refused(Leave(room.room_id + 1)));
        Assert.Equal(Code("RoomInBattle"), Refused(Leave(room.room_id)));
        // Two seconds later the same request is refused for another reason: the battle counts as
        // executed, no longer as running.
        Wait(TimeSpan.FromSeconds(2));
        Assert.Equal(Code("RoomBattleExecuted"), Refused(Leave(room.room_id)));
        // Of three tries one is now spent. A second battle in the same room is refused.
        Assert.Equal(2, Ask(Follow(room)).challenge_count.remaining_count);
        Refused(Follow(room));

        GameEventRaidBossRoomLeaveRequest Leave(long id) => new() { room_id = id, room_key = room.room_key };
    }

    [Fact]
    public void WithoutTriesAHandCanBeLentThreeTimes()
    {
        var battles = Enumerable.Range(0, 6).Select(_ =>
        {
            var room = Ask(new GameEventRaidBossRoomQuickJoinRequest { raid_boss_id = Kettle });
            Await(room, answer => answer.status == (int)RaidCheckStatus.started);
            return Ask(Follow(room));
        }).ToList();
        // The first three battles use up the day's tries. The next three are fought as help,
        // without drops or points, and the seventh join is refused.
        Assert.Equal([false, false, false, true, true, true], battles.Select(battle => battle.is_relieved));
        Assert.All(battles[3..], battle => Assert.Equal((0, 0), (battle.battle_result.drop_items.Length, battle.add_raid_point)));
        Assert.Equal([0, 0, 50], battles[..3].Select(battle => battle.jackpot.drop_up_rate));
        Assert.Equal(Code("RemainingChallengeCountNotEnough"),
            Refused(new GameEventRaidBossRoomQuickJoinRequest { raid_boss_id = Kettle }));
        AssertBothSidesAgree();
    }

    static string Code(string error) => $"Korvane.GameEvent.{error}Error";

    static GameEventRaidBossRoomCreateRequest Create(string password, int least) => new()
    {
        raid_boss_id = Kettle, condition = new() { required_password = password, required_minimum_deck_total_battle_point = least },
    };

    static GameEventRaidBossRoomStartRequest Start(IGameEventRaidBossRoom room) => new() { room_id = room.RoomId, room_key = room.RoomKey };

    static GameEventRaidBossRoomMemberBattleRequest Follow(IGameEventRaidBossRoom room) =>
        new() { room_id = room.RoomId, room_key = room.RoomKey };

    /// <summary>
    /// Sends the version of the room it is given, so the answer is relative to what the caller last
    /// saw.
    /// </summary>
    GameEventRaidBossRoomCheckStatusResponse Check(IGameEventRaidBossRoom room) =>
        Ask(new GameEventRaidBossRoomCheckStatusRequest { room_id = room.RoomId, room_key = room.RoomKey, version = room.Version });

    /// <summary>
    /// Waits before each look, up to 60 times 1.5 s, which is 90 s of game time. The sequence is
    /// lazy, so the clock stops at the first match; if none comes, `First` throws and the test
    /// fails.
    /// </summary>
    GameEventRaidBossRoomCheckStatusResponse Await(
        IGameEventRaidBossRoom room, Func<GameEventRaidBossRoomCheckStatusResponse, bool> isSo) =>
        Enumerable.Range(0, 60).Select(_ =>
        {
            Wait(TimeSpan.FromSeconds(1.5));
            return Check(room);
        }).First(isSo);
}
