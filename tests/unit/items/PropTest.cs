using Korvane.Services;
using Thandry.Services.Network;

namespace Korvane.Tests;

/// <summary>A player of rank 24 with plenty of everything, and the props that their preset keeps for working on.</summary>
public abstract class PropTest : PlayerTest
{
    protected const int BrassPolish = 1, Beeswax = 2, LampDrop = 14, MoonDrop = 15, Thread = 17;
    protected const int Baguette = 2, LastLampPole = 9, Scarves = 24, GullTails = 29, Teaspoon = 33, ApplauseShell = 37;

    protected PropTest()
    {
        SignIn(Preset.Mid);
        Arrange(ledger => ledger.Give(new[] { BrassPolish, Beeswax, LampDrop, MoonDrop, Thread }.Select(id => Goods.Item(id, 500))));
    }

    protected static PlayerEquipmentEntity Owned => EntityRepository.Get<PlayerEquipmentEntity>();

    /// <summary>The latest spare one of its kind.</summary>
    protected static EquipmentEquipment Spare(int kindId) => Owned.Equipments.InInventory().Last(piece => piece.equipment_id == kindId);

    protected static int IdOf(int kindId) => Spare(kindId).player_equipment_id;

    protected static long Spent(ItemUpdatedItem[] changes, ItemType type, int id = 0) =>
        -changes.Where(item => (item.ItemType, item.id) == (type, id)).Sum(item => item.Gain);

    protected void Arrange(Action<Ledger> change)
    {
        Services.Game.EditPlayer(change);
        SignIn();
    }
}
