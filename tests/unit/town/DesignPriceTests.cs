/*
 * Fills the purse to the price or one coin below it, confirms the refresh dialog, and reads the
 * answer from the message sent when the layer below resumes.
 */
using Korvane.Common;
using Korvane.Services;
using Pellox.Town;

namespace Korvane.Tests;

public sealed class DesignPriceTests : SessionTest
{
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void OnlyWhoCanPaySaysYes(int missing)
    {
        Game.GoToTown(Preset.Mid);
        var wanted = EquipmentSettingType.need_coin_for_make_equipment.ToValue() - missing;
        // The paid coins stay at zero, so the free ones alone decide the sum.
        ItemUpdatedItem[] purse =
            [new() { type = (int)ItemType.free_hime, after_quantity = wanted }, new() { type = (int)ItemType.paid_hime }];
        purse.ToItemsUpdateEntity();
        Properties? answer = null;
        using var listening = Broker.Default.Subscribe<OnLayerResumeWithPropertiesMessage>(message => answer = message.Properties);

        Game.Open("TownInventoryDesignCoinRefreshDialog");
        Game.Click("@designs.refresh.go");
        if (missing > 0)
        {
            Assert.Equal(missing, Assert.IsType<CommonShortageDialogProperties>(Game.Views.TopView!.Properties).ShortageCount);
            // The first Back closes the shortage notice, the second the refresh dialog, which then
            // answers no.
            Game.Back();
            Game.Back();
        }
        Assert.Equal(missing == 0, Assert.IsType<PopTownInventoryDesignCoinRefreshProperties>(answer).IsOk);
    }
}
