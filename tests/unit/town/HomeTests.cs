/*
 * Feeds server responses into the entities behind the home screen's badges and reads the resulting
 * flags, with no scene running. The constructor signs in a player one point short of the first
 * main mission: the main deck has 499 power and the target is 500. The cases raise that power,
 * collect rewards, or send news and present flags.
 */
using static Korvane.Tests.Fixture;

namespace Korvane.Tests;

public sealed class HomeTests : EngineTest
{
    public HomeTests()
    {
        GameData.Use(
            ("CommonSetting", "SettingType;Value\nunit_break_skin_breakthrough_count;5"),
            ("MissionCountGroup", "MissionType\nmain_deck_total_battle_point\nplayer_rank"),
            ("MainMission", "Id;CountGroupId;AchievedCount\n1;1;500\n2;1;1000"),
            ("DailyMission", "Id;AchievedCount\n1;3\n2;10"),
            ("SubUnit", $"Id;WeaponType\n{Neri};sword"));
        SignIn(new()
        {
            sub_units = [Unit(1, power: 499)],
            player_decks = [DeckOf(1, 1)],
            achievement_status = [new() { mission_category = (int)MissionCategory.main, mission_id = 1 }],
        });
    }

    static HomeEntity Home => The<HomeEntity>();
    static PlayerInstantMissionEntity Missions => The<PlayerInstantMissionEntity>();

    [Fact]
    public void OnlyThePresentBoxPutsItsBadgeOut()
    {
        new HomeResponse { has_present = true }.OnFinishResponse();
        // A response without a present must not clear the flag; the explicit override does that.
        new HomeResponse().OnFinishResponse();
        Assert.True(Home.HasPresent);
        Home.CachedOverrideBadgeForPresent(false);
        Assert.False(Home.HasPresent);
    }

    [Fact]
    public void NewsAreNewUntilSeenInWhateverZoneTheyAreDated()
    {
        bool IsNewAfter(string changedAt)
        {
            new HomeResponse { announcement_updated_at = changedAt }.OnFinishResponse();
            return Home.HasNewInformation;
        }

        // Opening the news stores this stamp as seen. Midnight UTC is the same instant as 09:00 at
        // +09:00, so it is not new, an empty date is not either, and the next day is.
        Assert.True(IsNewAfter("2024-05-01T09:00:00.250+09:00"));
        Home.OpenInformationTimestamp();
        Assert.False(IsNewAfter("2024-05-01T00:00:00.250Z"));
        Assert.False(IsNewAfter(""));
        Assert.True(IsNewAfter("2024-05-02 09:00"));
    }

    [Fact]
    public void APowerMissionShowsFromItsTargetUntilItIsReceived()
    {
        // The list arrives before the targets are known, and must not count them as reached.
        new MissionListResponse { main = new() { entities = [new() { mission_id = 1 }] } }.OnFinishResponse();
        Missions.UpdateMainMissionStatus();
        Assert.False(Missions.IsClearedNormalMission);

        // The 500 is reached through the unit alone, and the mission counts as cleared after the
        // notification.
        Unit(1, power: 500).ToUpdateEntity();
        Missions.NotifyAchievedMission();
        Assert.True(Missions.IsClearedNormalMission);

        // Daily mission 1 shares its id with the main one. Receiving it must not put out the main
        // mission's badge, so category and id have to match together.
        Receive(MissionCategory.daily, 1);
        Assert.True(Missions.IsClearedNormalMission);
        Receive(MissionCategory.main, 1);
        Assert.False(Missions.IsClearedNormalMission);
    }

    [Fact]
    public void APointBonusIsReceivableBesideItsMissions()
    {
        static MissionListEntity Daily(int id, int count, bool isReceived) =>
            new() { mission_category = (int)MissionCategory.daily, mission_id = id, achieved_count = count, is_received = isReceived };

        // Mission 1 has reached its 3 but is already received. The point bonus reaches its 10 and
        // is still open, so 2 is the one id to collect, though it comes from point_info and not
        // from the list.
        var daily = new MissionListDaily { entities = [Daily(1, 3, true)], point_info = new() { entities = [Daily(2, 10, false)] } };
        new MissionListResponse { daily = daily }.OnFinishResponse();

        Assert.Equal([2], The<PlayerMissionListEntity>().GetCanReceiveMissionIds(MissionCategory.daily));
        // No campaign list has arrived, and the question still has to be answered with no.
        Assert.False(The<PlayerMissionListEntity>().IsReceiveReward(MissionCategory.campaign));
    }

    /// <summary>
    /// The response is empty, so which rewards were received is known from the request alone.
    /// </summary>
    static void Receive(MissionCategory category, int id) =>
        Finish(new MissionReceiveResponse(), new MissionReceiveRequest { mission_category = (int)category, mission_ids = [id] });
}
