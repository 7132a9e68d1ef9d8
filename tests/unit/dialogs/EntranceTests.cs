/*
 * Follows new units from enough stubs to their entrance on screen, through success, a refusal by
 * the server and a restart. Stubs are given to the server's ledger and announced to the client,
 * after which the entrance waits until a screen allows it. The tests take two units that were
 * never opened and judge the result by the client's stub entity, which is looked up again at each
 * use because the game may have been started anew.
 */
using Korvane.Common;
using Korvane.Services;
using Pellox.Common;
using Thandry.Services.Network;

namespace Korvane.Tests;

public sealed class EntranceTests : SessionTest
{
    static PlayerSubUnitFragmentEntity Stubs => EntityRepository.Get<PlayerSubUnitFragmentEntity>();

    [Fact]
    public void ThoseWhoWaitEnterTogetherOnceAScreenAllowsIt()
    {
        var strangers = GoToTownAndFindStrangers();
        // The later unit is brought first, yet the entrance is expected to show both in the order
        // of the master data.
        Bring(strangers[1]);
        Bring(strangers[0]);
        Headless.Run(2);
        Assert.Equal("TownHome", Game.TopViewName);

        new Node("Screen").Add<ColorAmount>().AllowUnitEntrance();
        Game.WaitFor(() => Game.TopViewName == OpenUnitAvatar.ViewName);
        Game.Settle();
        var shown = Game.Layer<CommonOpenUnitAvatarViewLayer>().Properties.SubUnitAvatars!;
        Assert.Equal(strangers, shown.Select(avatar => avatar.WearableSubUnitId));
        // The number of presses is bounded, so an entrance that cannot be left fails the assertion
        // below and does not hang the test.
        for (var presses = 0; presses < 12 && Game.TopViewName != "TownHome"; presses++)
            Game.Back();
        Assert.Equal("TownHome", Game.TopViewName);
        Assert.All(strangers, id => Assert.True(Stubs.IsEverOpenedSubUnit(id)));
    }

    [Fact]
    public void ARefusedEntranceClosesAndKeepsTheStubs()
    {
        var stranger = GoToTownAndFindStrangers()[0];
        Game.Services.Faults.Add("/api/unit/open/unit=Korvane.Hotdeal.PurchasedError");
        Bring(stranger);
        new Node("Screen").Add<ColorAmount>().AllowUnitEntrance();
        Game.WaitFor(() => Game.TopViewName == "CommonDialog");
        Game.Settle();
        // Inactive buttons remain in the dialog's array, so the first active one is clicked.
        Game.Click(Game.Layer<CommonDialogLayer>().dialog.buttons.First(answer => answer.Node.ActiveSelf));
        Game.WaitFor(() => Game.TopViewName == "TownHome");
        Assert.True(Stubs.IsOpenable(stranger) && !Stubs.IsEverOpenedSubUnit(stranger));
    }

    /// <summary>As when the window is closed between the last stub and the entrance.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void WhoeverIsAtTheDoorEntersAtTheNextStartWhileThereIsRoom(int room)
    {
        var strangers = GoToTownAndFindStrangers();
        Bring(strangers[1]);
        Bring(strangers[0]);
        Game.Services.Game.EditPlayer(ledger =>
        {
            // The troupe is filled to its limit first, so the room added afterwards is exactly the
            // number of free places.
            while (!ledger.Player.IsTroupeFull)
                ledger.Player.Welcome(101, ledger.Now);
            ledger.Player.AddedTroupeRoom += room;
        });

        // The first start lets in as many units as there is room for, and the second none. With
        // room 1, the first stranger enters and the other keeps its badge through both starts.
        foreach (var entrances in new[] { room, 0 })
        {
            Game.Start();
            Game.SignIn();
            // Greetings are closed one by one until the town or the entrance is on top; the
            // entrance itself must stay open for the check below.
            for (Game.WaitForGreeting(); Game.TopViewName is not ("TownHome" or OpenUnitAvatar.ViewName); Game.WaitForGreeting())
                Game.Views.Close(Game.Views.TopView!);
            Assert.Equal(entrances > 0, Game.TopViewName == OpenUnitAvatar.ViewName);
            Game.WaitForTown();
            Assert.Equal(strangers.Take(room), strangers.Where(Stubs.IsEverOpenedSubUnit));
            Assert.Equal(strangers.Skip(room), strangers.Where(Stubs.IsBadgeOn));
        }
    }

    int[] GoToTownAndFindStrangers()
    {
        Game.GoToTown(Preset.Mid);
        return [.. MasterDataManager.Current.SubUnit.Select(unit => unit.Id).Where(id => !Stubs.IsEverOpenedSubUnit(id)).Take(2)];
    }

    void Bring(int unitId)
    {
        const int Enough = 60;
        // The amount held is read before the gift, because the update needs the quantities before
        // and after it.
        var held = Stubs.GetFragmentPossession(unitId);
        Game.Services.Game.EditPlayer(ledger => ledger.Give(Goods.Stubs(unitId, Enough)));
        ItemUpdatedItem[] stubs =
            [new() { type = (int)ItemType.sub_unit_fragment, id = unitId, before_quantity = held, after_quantity = held + Enough }];
        // The ledger changes only the server's side; without this update the client would not
        // learn of the stubs.
        stubs.ToItemsUpdateEntity();
    }
}
