/*
 * Tests how the client's player data follows responses: rank, VIP level, items, toasts and profile
 * values. The constructor loads three small tables, so the expected numbers can be worked out from
 * them, and then signs in. Tests of messages subscribe before they act, since the broker's
 * messages are what they compare.
 */
using static Korvane.Tests.Fixture;

namespace Korvane.Tests;

public sealed class PlayerTests : EngineTest
{
    public PlayerTests()
    {
        // Each row states only the step from the one before. Ranks therefore begin at 0, 100, 300
        // and 600 points, the last one only after an evolution, and VIP levels at 100, 300 and
        // 600.
        GameData.Use(
            ("PlayerRank", "EvolutionCount;Rank;DiffFromPrevExp\n0;1;0\n0;2;100\n0;3;200\n1;4;300"),
            ("VipLevel", "Level;PointNeededFromPrevLevel\n1;100\n2;200\n3;300"),
            ("VipBonus", "VipLevel;VipBonusType;Value\n1;sub_unit_inventory_limit_up;5"));
        SignIn();
    }

    static PlayerEntity Entity => The<PlayerEntity>();

    [Fact]
    public void TheRankWaitsAtABorderForTheEvolution()
    {
        List<PlayerRankUpMessage> rankUps = [];
        Broker.Default.Subscribe<PlayerRankUpMessage>(rankUps.Add);

        // The arguments are the points before and after: 50 of the 100 needed for rank 2 gives one
        // half.
        Entity.UpdateRankExp(0, 50);
        Assert.Equal(0.5f, Entity.Player.AmountNextRank);
        // 700 points would be enough for rank 4, but without the evolution the rank stops at 3.
        // The evolution then releases the last step without new points.
        Entity.UpdateRankExp(50, 700);
        new PlayerEvolutionResponse { after_evolution_count = 1 }.OnFinishResponse();

        Assert.Equal([new(1, 3), new(3, 4)], rankUps);
        Assert.Equal(1, Entity.Player.AmountNextRank);
    }

    /// <summary>
    /// The steps add up, so 299 is still level 1 and 300 is level 2. Points beyond the table stay
    /// at its last level.
    /// </summary>
    [Theory]
    [InlineData(99, 0)]
    [InlineData(100, 1)]
    [InlineData(299, 1)]
    [InlineData(300, 2)]
    [InlineData(9000, 3)]
    public void VipPointsAddUpToLevels(int points, int level) => Assert.Equal(level, PlayerPlayer.CalculateVipLevel(points));

    [Fact]
    public void AVipLevelIsAnnouncedBeforeItsInventoryAndThePlayer()
    {
        var heard = Listen();
        // 100 VIP points reach level 1, whose bonus of 5 is all that the inventory count holds
        // afterwards.
        new[] { Item(ItemType.vip_point, 0, 100) }.ToItemsUpdateEntity();

        Assert.Equal(
            ["PlayerVipLevelUpMessage", "UpdateMaxUnitInventoryMessage", "UpdatePlayerEntityMessage", "UpdateItemEntityMessage"], heard);
        Assert.Equal(5, Entity.TotalUnitInventoryCount);
    }

    [Fact]
    public void ItemsArriveAsTotalsAndAnUnknownKindSpoilsNoOther()
    {
        // The numbers are the totals before and after. The equipment entry comes first, so a
        // failure on it would stop the rest if the items were not handled separately. The money
        // exceeds the range of an int.
        ItemUpdatedItem[] items =
        [
            Item(ItemType.equipment, 0, 1), Item(ItemType.money, 0, 5_000_000_000), Item(ItemType.paid_oshi, 100, 70),
            Item(ItemType.free_oshi, 50, 5), Item(ItemType.medal, 0, 3, id: 7), Item(ItemType.emblem, 0, 1, id: 2),
        ];
        items.ToItemsUpdateEntity();
        Assert.Equal(60, Entity.ConsumptionPoint.TotalPoint);
        // The same items a second time must change nothing: 70 paid and 5 free still make 75. The
        // two passes together leave a single error.
        items.ToItemsUpdateEntity();

        Assert.Equal((5_000_000_000, 75, 3), (ItemType.money.ToPossession(), ItemType.oshi.ToPossession(), ItemType.medal.ToPossession(7)));
        Assert.Single(The<PlayerEmblemEntity>().Emblems);
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void TheToastListsOnlyGains()
    {
        List<ShowItemToastMessage> toasts = [];
        Broker.Default.Subscribe<ShowItemToastMessage>(toasts.Add);

        // A response with only a loss shows no toast. In the next one money falls by 1 and is left
        // out, while gem rises from 3 to 8 and is listed as 5.
        new ItemComposeResponse { updated_items = [Item(ItemType.money, 9, 2)] }.OnFinishResponse();
        new ItemComposeResponse { updated_items = [Item(ItemType.money, 2, 1), Item(ItemType.gem, 3, 8)] }.OnFinishResponse();

        Assert.Equal([(ItemType.gem, 5L)], Assert.Single(toasts).Contents.Select(row => (row.ItemType, row.Count)));
    }

    [Fact]
    public void AProfileValueThatDoesNotParseSpoilsNoOther()
    {
        // The value that cannot be read comes first and leaves the emblem at 0, while the name and
        // the flag after it are still applied.
        Entity.UpdateProfile(
        [
            new(ProfileUpdateType.emblem, "gold"), new(ProfileUpdateType.name, "Ann"),
            new(ProfileUpdateType.profile_display_max_stage, "true"),
        ]);

        var player = Entity.Player;
        Assert.Equal((0, "Ann", true), (player.EmblemId, player.name, player.DisplaySetting.is_cleared_max_stage_display));
        Assert.Single(TakeErrors());
    }
}
