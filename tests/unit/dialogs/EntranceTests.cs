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
        Bring(strangers[1]);
        Bring(strangers[0]);
        Headless.Run(2);
        Assert.Equal("TownHome", Game.TopViewName);

        new Node("Screen").Add<ColorAmount>().AllowUnitEntrance();
        Game.WaitFor(() => Game.TopViewName == OpenUnitAvatar.ViewName);
        Game.Settle();
        var shown = Game.Layer<CommonOpenUnitAvatarViewLayer>().Properties.SubUnitAvatars!;
        Assert.Equal(strangers, shown.Select(avatar => avatar.WearableSubUnitId));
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
        Game.Click(Game.Layer<CommonDialogLayer>().dialog.buttons.First(answer => answer.Node.ActiveSelf));
        Game.WaitFor(() => Game.TopViewName == "TownHome");
        Assert.True(Stubs.IsOpenable(stranger) && !Stubs.IsEverOpenedSubUnit(stranger));
    }

    [Fact]
    public void WhomAFullTroupeKeptOutsideKnocksAgainAfterARestart()
    {
        var stranger = GoToTownAndFindStrangers()[0];
        Bring(stranger);
        Game.Services.Game.EditPlayer(ledger =>
        {
            while (!ledger.Player.IsTroupeFull)
                ledger.Player.Welcome(101, ledger.Now);
        });
        Game.Start();
        Game.GoToTown();
        new Node("Screen").Add<ColorAmount>().AllowUnitEntrance();
        Game.WaitFor(() => Game.TopViewName == OpenUnitAvatar.ViewName);
        Assert.False(Stubs.IsEverOpenedSubUnit(stranger));
    }

    int[] GoToTownAndFindStrangers()
    {
        Game.GoToTown(Preset.Mid);
        return [.. MasterDataManager.Current.SubUnit.Select(unit => unit.Id).Where(id => !Stubs.IsEverOpenedSubUnit(id)).Take(2)];
    }

    void Bring(int unitId)
    {
        const int Enough = 60;
        var held = Stubs.GetFragmentPossession(unitId);
        Game.Services.Game.EditPlayer(ledger => ledger.Give(Goods.Stubs(unitId, Enough)));
        ItemUpdatedItem[] stubs =
            [new() { type = (int)ItemType.sub_unit_fragment, id = unitId, before_quantity = held, after_quantity = held + Enough }];
        stubs.ToItemsUpdateEntity();
    }
}
