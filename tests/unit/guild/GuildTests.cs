/*
 * Finishes server responses by hand and then checks what they changed in the guild, raid, war,
 * flower stand and backstage entities. The constructor sets the common start for the tests: the
 * real game data, a sign-in as "me", admin of guild 7, and a list of two members. The tests then
 * call OnFinishResponse and look the entities up again through The. The two gauge tests look at
 * draining over time instead, and the first of them sets the clock itself.
 */
using static Korvane.Tests.Fixture;

namespace Korvane.Tests;

public sealed class GuildTests : EngineTest
{
    public GuildTests()
    {
        GameData.UseReal();
        SignIn(new()
        {
            guild = new() { guild_id = 7, role = (int)GuildMemberRoleType.admin },
            guild_raid = new() { can_join_battle = true, remaining_challenge_count = 2 },
            is_gvg_participant = true,
        }, new() { rank = 1, player_id = "me" });
        The<GuildEntity>().UpdateMembers(
        [
            new() { player_id = "me", name = "Me", role = (int)GuildMemberRoleType.admin },
            new() { player_id = "ann", name = "Ann", role = (int)GuildMemberRoleType.member },
        ]);
    }

    [Fact]
    public void HandingOverTheLeadAlsoHandsOverItsBadge()
    {
        var guild = The<GuildEntity>();
        // The badge has to be lit before the handover, or its absence afterwards would prove
        // nothing.
        guild.UpdateJoinRequestCount(1);
        Assert.True(guild.IsGlobalBadge);

        // One response changes two rows: "me" drops to role 3 through self_role, and "ann" gets
        // role 1 through the target fields.
        new GuildMemberRoleChangeResponse { self_role = 3, target_player_id = "ann", target_role = 1 }.OnFinishResponse();

        Assert.Equal(("Ann", false), (guild.LeaderName, guild.IsGlobalBadge));
        Assert.Equal([3, 1], guild.Members.Select(member => member.role));
    }

    [Fact]
    public void TheLeaderOfAnotherGuildDoesNotBecomeOurs()
    {
        // Ann is still in our member list, but her detail says role 1 in guild 8. Taking the role
        // without comparing guild ids would make her the leader of guild 7.
        var movedOn = new PlayerDetailResponseTargetPlayer
        {
            profile = new() { player_id = "ann", name = "Ann" },
            guild = new() { guild_id = 8, role = 1 },
        };
        new PlayerDetailResponse { self_player = new() { guild = new() { guild_id = 7, role = 3 } }, target_player = movedOn }
            .OnFinishResponse();

        Assert.Equal("Me", The<GuildEntity>().LeaderName);
    }

    [Fact]
    public void ARankingWithoutOurGuildEndsAllThatHungOnIt()
    {
        // What must vanish has to exist first. The raid count of 2 and the war participation come
        // from the sign-in, the rest is filled in here.
        The<GuildEntity>().UpdateJoinRequestCount(1);
        new FlowerStandOverviewResponse { flower_stands = [new() { flower_stand_id = 1, is_level_up = true }] }.OnFinishResponse();
        new BackstageResponse { slots = [new() { sub_unit_id = 1, max_parameter_value = 9 }] }.OnFinishResponse();

        new GuildRankingResponse().OnFinishResponse();

        Assert.Equal((false, false), (The<GuildEntity>().IsGuildJoined, The<GuildEntity>().HasMembers));
        Assert.Equal((0, false), (The<GuildRaidEntity>().RemainingDailyCount, The<GvgEntity>().IsParticipant));
        Assert.Equal((0, false), (The<GuildEntity>().JoinRequestCount, The<GuildFlowerStandEntity>().IsLevelUp));
        Assert.False(The<BackstageEntity>().IsSlotAssigned);
    }

    /// <summary>
    /// The 50 points drain over the two hours from 10:00 to 12:00: half the time leaves 25, a
    /// quarter leaves 12.5, which is given as 12. The paused row is past the end and still has its
    /// 50.
    /// </summary>
    [Theory]
    [InlineData("10:00", false, 50, false)]
    [InlineData("11:00", false, 25, false)]
    [InlineData("11:30", false, 12, false)]
    [InlineData("12:00", false, 0, true)]
    [InlineData("13:00", true, 50, false)]
    public void TheBackstageGaugeDrainsUnlessNothingGrows(string time, bool isPaused, int points, bool isOut)
    {
        StoppedClock.At($"2024-06-01 {time}");
        var gauge = new BackstageGauge
        {
            calculated_at = "2024-06-01 10:00", gauge_end_at = "2024-06-01 12:00", remaining_gauge_point = 50, max_gauge_point = 100,
        };
        // The pause is not a flag: it follows from the one filled slot having a maximum of 0, so
        // that nothing can grow.
        new BackstageResponse { gauge = gauge, slots = [new() { sub_unit_id = 1, max_parameter_value = isPaused ? 0 : 9 }] }
            .OnFinishResponse();

        var backstage = The<BackstageEntity>();
        Assert.Equal(points, gauge.GetRemainingPoint(backstage.IsPaused()));
        Assert.Equal((isOut, isOut ? 0f : 1f), (backstage.IsBadge(), backstage.GetStatusUpRate()));
    }

    [Fact]
    public void AGaugeWithoutAnEndStaysAsItIs()
    {
        var gauge = new BackstageGauge { remaining_gauge_point = 80, max_gauge_point = 100 };

        // 80 of 100 gives the rate 0.8, and 30 more points would make 110, which is 10 over the
        // maximum.
        Assert.Equal((false, 0.8f, 10), (gauge.IsOutOfTime(false), gauge.GetGaugeRate(false), gauge.GetOverflowPoint(false, 30)));
    }
}
