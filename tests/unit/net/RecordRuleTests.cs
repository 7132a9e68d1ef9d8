/*
 * Checks rules that the client's records work out for themselves, such as end times, prices,
 * progress bars, levels and scores. Each test fills a record by hand and compares a derived
 * property, with no services involved. Where a rule depends on game data, a small table is loaded
 * first through GameData.Use, and the rows of the theories sit on both sides of the limits.
 */
namespace Korvane.Tests;

public sealed class RecordRuleTests : EngineTest
{
    /// <summary>
    /// The changes fall at 05:00 and 17:00. A reward drawn exactly at a change belongs to the new
    /// period, so 17:00:00 lasts until 05:00 on the next day.
    /// </summary>
    [Theory]
    [InlineData("04:59:00", "2024-05-01 05:00")]
    [InlineData("05:00:00", "2024-05-01 17:00")]
    [InlineData("16:59:59", "2024-05-01 17:00")]
    [InlineData("17:00:00", "2024-05-02 05:00")]
    public void AHomeRewardLastsUntilTheNextChange(string drawn, string end) =>
        Assert.Equal(ServerDateTime.ParseOrDefault(end), new HomeRewardHomeReward { last_lotted_at = $"2024-05-01 {drawn}" }.EndAt);

    /// <summary>
    /// The time left is divided into units of 60 seconds, rounded up, at 5 each. One second and 60
    /// seconds are one unit and cost 5, 60.001 seconds are two and cost 10, and no time left costs
    /// nothing.
    /// </summary>
    [Theory]
    [InlineData("12:00:00", 0)]
    [InlineData("12:00:01", 5)]
    [InlineData("12:01:00", 5)]
    [InlineData("12:01:00.001", 10)]
    public void EveryStartedUnitOfACoolDownIsCharged(string end, int price)
    {
        GameData.Use(("CommonSetting", """
            SettingType;Value
            recovery_breeded_cooldown_minimum_second_unit;60
            recovery_breeded_cooldown_consume_quantity_per_unit;5
            """));
        // With the clock stopped, the time left is exact to the millisecond.
        StoppedClock.At("2024-05-01 12:00");
        Assert.Equal(price, new UnitPlayerBreedSubUnit { breeded_cooldown_end_at = $"2024-05-01 {end}" }.CoolDownCostQuantity);
    }

    /// <summary>
    /// Both numbers are counted from the border of the last step received. With the step at 100
    /// received and 250 points, the bar stands at 250 - 100 = 150 of 300 - 100 = 200. Once the
    /// steps are all received it is 0 of 0 and complete.
    /// </summary>
    [Theory]
    [InlineData(1, 250, 150, 200, false)]
    [InlineData(0, 40, 40, 100, false)]
    [InlineData(3, 600, 0, 0, true)]
    public void TheChestsBarRunsFromTheLastStepReceived(int received, int points, int current, int next, bool isComplete)
    {
        int[] borders = [100, 300, 600];
        var steps = borders
            .Select((border, index) => new GachaTreasureChestInfoStep { required_point = border, is_received = index < received });
        // Handed over in reverse, so the result must not depend on the order of the steps.
        var chest = new GachaTreasureChestInfo { current_point = points, steps = [.. steps.Reverse()] };
        Assert.Equal((current, next, isComplete), (chest.CurrentPoint, chest.NextPoint, chest.IsComplete));
    }

    /// <summary>
    /// An active pass is neither sold out nor locked. An inactive one is sold out when the
    /// purchases reach the limit and locked otherwise; a limit of 0 means no limit, so 0 of 0 is
    /// not sold out.
    /// </summary>
    [Theory]
    [InlineData(3, 3, false, true, false)]
    [InlineData(3, 3, true, false, false)]
    [InlineData(3, 1, false, false, true)]
    [InlineData(0, 0, false, false, true)]
    public void APassSellsOutAtItsLimit(int limit, int bought, bool isActive, bool isSoldOut, bool isLocked)
    {
        var pass = new StageUpPassPass
        {
            consecutive_purchase_limit = limit, consecutive_purchased_count = bought, is_pass_active = isActive,
        };
        Assert.Equal((isSoldOut, isLocked), (pass.IsSoldout, pass.IsLock));
    }

    /// <summary>
    /// DiffAuraCount is the step from the level before, so level 2 needs 10 + 20 = 30 points.
    /// Points beyond the last level stay at that level.
    /// </summary>
    [Theory]
    [InlineData(9, 0)]
    [InlineData(10, 1)]
    [InlineData(29, 1)]
    [InlineData(30, 2)]
    [InlineData(999, 2)]
    public void AuraPointsAddUpToLevels(int points, int level)
    {
        UseEquipment();
        Assert.Equal(level, Piece(1, ace: points).AceAuraLevelData!.AceAuraLevel);
    }

    /// <summary>
    /// An aura is full at 30 points. A piece is offered if it brings an aura that still has room,
    /// but not if it carries a kind of which the destination has none: at ace 10 and legend 0,
    /// piece 1 with both auras is left out and only 3 remains. Piece 4 has no aura to give. Pieces
    /// with both auras come first, then ace, then legend.
    /// </summary>
    [Theory]
    [InlineData(10, 10, new[] { 1, 3, 2 })]
    [InlineData(30, 10, new[] { 1, 2 })]
    [InlineData(10, 30, new[] { 1, 3 })]
    [InlineData(30, 30, new int[0])]
    [InlineData(10, 0, new[] { 3 })]
    [InlineData(0, 0, new int[0])]
    public void APieceAbsorbsOnlyAurasItHasRoomFor(int ace, int legend, int[] offered)
    {
        UseEquipment();
        var destination = Piece(9, ace, legend);
        EquipmentEquipment[] owned = [Piece(4), Piece(2, legend: 10), Piece(3, ace: 10), Piece(1, 10, 10), destination];
        Assert.Equal(offered, owned.AbsorptionSelectionsInInventoryExcept(destination).Select(piece => piece.player_equipment_id));
    }

    /// <summary>
    /// The rows differ only in the equipment, so the gaps of 600 and 2000 come from its kind: over
    /// a status_max of 100, that is 6 and 20 more per point than for the first.
    /// </summary>
    [Theory]
    [InlineData(1, 2080)]
    [InlineData(2, 2680)]
    [InlineData(3, 4080)]
    public void TheScoreWeighsTheBasicStatusByKind(int equipmentId, int score)
    {
        UseEquipment();
        Assert.Equal(score, new EquipmentEquipment { equipment_id = equipmentId, status_max = 100, agility = 4, vitality = 6 }.Score);
    }

    /// <summary>
    /// The tables have no Id column; the tests count on the rows being numbered from 1 in this
    /// order.
    /// </summary>
    static void UseEquipment() => GameData.Use(
        ("Equipment", "EquipmentType\nweapon\narmor\nring"),
        ("EquipmentLevel", "EquipmentLevel\n1"),
        ("EquipmentAceAuraEffect", "AceAuraLevel;DiffAuraCount\n0;0\n1;10\n2;20"),
        ("EquipmentLegendAuraEffect", "LegendAuraLevel;DiffAuraCount\n0;0\n1;10\n2;20"));

    /// <summary>
    /// Refers to equipment 1 and level 1, so UseEquipment has to run before a property that looks
    /// them up.
    /// </summary>
    static EquipmentEquipment Piece(int id, int ace = 0, int legend = 0) =>
        new() { player_equipment_id = id, equipment_id = 1, equipment_level_id = 1, ace_aura_point = ace, legend_aura_point = legend };
}
