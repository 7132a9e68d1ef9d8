/*
 * Cross-checks the real game tables against one another, comparing rows as (ItemType, id) pairs.
 * One test wants a source for each listed photo, emblem and frame; the other keeps starting
 * keepsakes out of the friendship rewards. Tuples compare by value, so plain set operations
 * suffice, and a failure prints the offending pairs.
 */
using Korvane.Services;

namespace Korvane.Tests;

public sealed class KeepsakeTests : EngineTest
{
    [Fact]
    public void EveryPlateNicknameAndCardBorderCanBeEarned()
    {
        var tables = GameData.UseReal();
        (ItemType, int)[] given =
        [
            .. tables.InitialItems.Select(row => (row.ItemType, row.ItemId)),
            .. tables.CharacterRankReward.Select(row => (row.ItemType, row.ItemId)),
            .. tables.MissionReward.Select(row => (row.ItemType, row.ItemId)),
            .. tables.CampaignLoginBonusReward.Select(row => (row.ItemType, row.ItemId)),
            .. tables.PresentPartyNormalReward.Select(row => (row.ItemType, row.ItemId)),
            .. tables.PresentPartyMemberReward.Select(row => (row.ItemType, row.ItemId)),
            .. tables.TowerStageRewardDetail.Select(row => ((ItemType)row.ItemType, row.ItemId)),
            .. tables.RaidRankingEventOverallPointReward.Select(row => (row.ItemType, row.ItemId)),
        ];
        (ItemType, int)[] listed =
        [
            .. tables.Photo.Select(row => (ItemType.still, row.Id)),
            .. tables.ProfileEmblem.Select(row => (ItemType.emblem, row.Id)),
            .. tables.ProfileFrame.Select(row => (ItemType.profile_frame, row.Id)),
        ];

        // The difference runs one way: a listed pair with no source fails, while given items of
        // other types are ignored.
        Assert.Empty(listed.Except(given));
    }

    [Fact]
    public void NoFriendshipRewardIsAKeepsakeThatEveryNewcomerHas()
    {
        var tables = GameData.UseReal();
        // Ledger.IsOneOfAKind decides by type alone, so starting items that can pile up may still
        // be friendship rewards.
        var keepsakes = tables.InitialItems.Where(row => Ledger.IsOneOfAKind(row.ItemType)).Select(row => (row.ItemType, row.ItemId));

        Assert.Empty(tables.CharacterRankReward.Select(row => (row.ItemType, row.ItemId)).Intersect(keepsakes));
    }
}
