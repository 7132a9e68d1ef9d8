using Korvane.Common.GlobalMenu;
using Korvane.Services;
using Korvane.Tour;

namespace Korvane.Tests;

/// <summary>The menu in the running game, by pointer and back key.</summary>
public sealed class GlobalMenuTests : IDisposable
{
    readonly GameSession game = new();

    CommonGlobalMenuLayer Menu => Scenes.Find<CommonGlobalMenuLayer>()!;

    bool IsAtHome => game.TopViewName == "TownHome" && Menu.switchMenuButtons.IsCurrentOn && Menu.home.Button.IsOn
        && !Scenes.FindAll<MenuList>().Any(list => list.IsCurrentOpen);

    public void Dispose() => game.Dispose();

    [Fact]
    public void EveryWayLeadsSomewhereAndBackHome()
    {
        game.GoToTown(Preset.Mid);
        (string Way, string View)[] ways =
        [
            ("produce", "TownProduce"), ("gacha", "TownGachaTop"), ("guild", "TownGuildTop"), ("archive", "TownArchive"),
            ("@menu.shop", "TownShopTop"), ("@menu.fair", "TownScoutScoutTop"), ("chargeButton", "TownStoreShop"),
            ("@menu.troupe @menu.performers", "TownMember"), ("@menu.troupe @menu.casts", "TownMemberPartySelect"),
            ("@menu.more @menu.more.title", "CommonDialog"), ("@menu.contests @menu.duels", "TownPvpTop"),
            ("@menu.contests @menu.cup", "TownPvpExTop"), ("@menu.contests @menu.events", "TownGameEventTop"),
        ];
        foreach (var (way, view) in ways)
        {
            foreach (var step in way.Split(' '))
                game.Click(step);
            Assert.Equal(view, game.TopViewName);
            for (var presses = 0; presses < 2 && !IsAtHome; presses++)
                game.Back();
            Assert.True(IsAtHome, way);
        }
    }

    [Fact]
    public void LockedWaysSayWhatOpensThem()
    {
        game.GoToTown(Preset.New);
        game.Click("guild");
        Assert.True(IsAtHome && game.Shows("This opens at Skipper Rank 4"));
        game.Click("@menu.contests");
        game.Click("@menu.duels");
        game.WaitFor(() => game.Shows("This opens at Skipper Rank 7"));
        Assert.Equal("TownHome", game.TopViewName);
    }

    [Fact]
    public void TheContestsCanBeLeftWhenTheirRequestFails()
    {
        game.GoToTown(Preset.Mid);
        game.Services.Faults.Add("/api/battle_list/=500:1");
        game.Click("@menu.contests");
        Assert.Equal("CommonDialog", game.TopViewName);
        game.Click("@dialog_button_retry");
        game.Back();
        Assert.True(IsAtHome);
        game.TakeProblems();
    }

    [Fact]
    public void ThePostersFollowTheClock()
    {
        game.GoToTown(Preset.Mid);
        Assert.False(Menu.eventNews.openBadge.Node.ActiveSelf);
        ServerDateTime.SetResponseDateTime(ServerDateTime.Now.AddMinutes(15));
        game.WaitFor(() => Menu.eventNews.openBadge.Node.ActiveSelf, "the badge of a new poster");
        game.Click("openCloseButton");
        game.Click("@menu.board.campaigns");
        Assert.False(Menu.eventNews.openBadge.Node.ActiveSelf);
    }
}
