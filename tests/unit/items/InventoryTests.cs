/*
 * Checks what the inventory entities make of rewards, fragments, presents and passes. The
 * constructor signs in with one unit, room for two pieces of equipment and a lock on piece 5,
 * which is not owned yet. The tests apply responses or item changes in sequence, and later steps
 * often depend on what earlier ones left behind.
 */
using Korvane.Town.Present;
using static Korvane.Tests.Fixture;

namespace Korvane.Tests;

public sealed class InventoryTests : EngineTest
{
    public InventoryTests()
    {
        GameData.UseReal();
        SignIn(new() { sub_units = [Unit(1)], max_equipment_count = 2, locked_player_equipment_ids = [5] });
    }

    [Fact]
    public void ARewardAppliedTwiceAddsItsEquipmentOnce()
    {
        // Piece 5 is locked on arrival because its id was in the sign-in. Piece 6 is worn and
        // takes no room, so one of two places is used until it is taken off.
        var reward = new ProduceReward { drop_equipments = [Piece(5), Piece(6, wearer: 1)] };
        reward.UpdateEntity();
        reward.UpdateEntity();

        var inventory = The<PlayerEquipmentEntity>();
        Assert.Equal([true, false], inventory.Equipments.Select(piece => piece.IsLocked));
        Assert.False(inventory.IsInventoryCapacityFull);
        inventory.RemoveEquipmentsFromUnit([6]);
        Assert.True(inventory.IsInventoryCapacityFull);
    }

    [Fact]
    public void TheUpgradeBadgeReturnsWithTheFragments()
    {
        var units = The<PlayerUnitEntity>();
        // The number comes from the game data, so the test follows when the price of the next
        // avatar changes.
        var needed = units.SubUnits[0].SubUnitAvatar!.GetNextSubUnitAvatar()!.RequiredFragment;
        // Applies one change in the number of fragments and then reads the badge. The calls below
        // form a chain and cannot be reordered, since a viewed mark lasts from one to the next.
        bool BadgeAfter(int before, int after)
        {
            Item(ItemType.sub_unit_fragment, before, after, Neri).ToItemUpdateEntity();
            return units.HasUnviewedUpgradableSubUnits();
        }

        Assert.False(BadgeAfter(0, needed - 1));
        Assert.True(BadgeAfter(needed - 1, needed));
        // Viewing puts the badge out while the fragments still suffice. Falling to 0 forgets the
        // viewing, so reaching the needed number again lights it once more.
        units.AddViewedUpgradableSubUnitId(1);
        Assert.False(BadgeAfter(needed, needed + 1));
        Assert.False(BadgeAfter(needed + 1, 0));
        Assert.True(BadgeAfter(0, needed));
    }

    [Fact]
    public void ThePresentBoxMergesPagesAndDropsWhatExpired()
    {
        StoppedClock.At("2024-05-02 12:00");
        const int tab = (int)PresentTabType.HasDeadline;
        static PresentPresent Present(int id, string day, string expiry) =>
            new() { id = id, inserted_at = $"2024-05-{day}", expire_at = $"2024-05-02 {expiry}" };
        IEnumerable<int> Ids() => The<PresentsEntity>().HasDeadlinePresentList.Presents.Select(present => present.id);

        new PresentListResponse { type = tab, presents = [Present(1, "02", "13:00"), Present(2, "01", "12:00")] }.OnFinishResponse();
        new PresentListResponse { type = tab, presents = [Present(2, "01", "12:00"), Present(3, "01", "13:00")] }.OnFinishResponse();
        // Present 2 is on both pages but kept once. Its expiry is this very second, and it still
        // counts.
        Assert.Equal([1, 3, 2], Ids());

        // One second later present 2 has expired. The response names just present 1 as received,
        // so 2 has to go by the clock.
        StoppedClock.At("2024-05-02 12:00:01");
        new PresentReceiveResponse { type = tab, received_present_ids = [1], received_sub_units = [Unit(2)] }.OnFinishResponse();
        Assert.Equal([3], Ids());
        Assert.NotNull(The<PlayerUnitEntity>().GetSubUnitOrNull(2));
        Assert.True(The<PlayerSubUnitFragmentEntity>().IsEverOpenedSubUnit(Neri));
    }

    [Fact]
    public void ABoughtPassIsActiveAtOnce()
    {
        // A pass without buffs would leave nothing to compare.
        var row = MasterDataManager.Current.StageUpPass.First(pass => pass.Buffs.Any());
        new StageUpPassBuyResponse { pass_list = [new() { pass_id = row.Id, is_pass_active = true }] }.OnFinishResponse();

        var buff = row.Buffs.First();
        Assert.Equal(buff.BuffValue, The<StageUpPassEntity>().GetBuffValue(buff.BuffType));
    }

    /// <summary>
    /// Wearer 0 means that nobody wears the piece.
    /// </summary>
    static EquipmentEquipment Piece(int id, int wearer = 0) => new() { player_equipment_id = id, player_sub_unit_id = wearer };
}
