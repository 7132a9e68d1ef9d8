/*
 * Drives the menu of a running session through clicks and Back, and compares the view on top with
 * the one expected. The cases cover the ways out and home again, stacked lists, shortcuts, locked
 * places, a failing request and the badge for new posters. IsAtHome is the shared measure of a
 * clean return.
 */
using Korvane.Common.GlobalMenu;
using Korvane.Services;
using Korvane.Tour;

namespace Korvane.Tests;

/// <summary>The menu in the running game, by pointer and back key.</summary>
public sealed class GlobalMenuTests : SessionTest
{
    /// <summary>
    /// Looked up at each use, so no reference to an earlier layer is held.
    /// </summary>
    CommonGlobalMenuLayer Menu => Scenes.Find<CommonGlobalMenuLayer>()!;

    /// <summary>
    /// The view on top is not enough: the menu has to be switched on, its home button lit and every
    /// list closed, or a leftover state would go unnoticed.
    /// </summary>
    bool IsAtHome => Game.TopViewName == "TownHome" && Menu.switchMenuButtons.IsCurrentOn && Menu.home.Button.IsOn
        && !Scenes.FindAll<MenuList>().Any(list => list.IsCurrentOpen);

    [Fact]
    public void EveryWayLeadsSomewhereAndBackHome()
    {
        // At one on a Tuesday every contest is open.
        Game.SetClock(hour: 13);
        Game.GoToTown(Preset.Mid);
        (string Way, string View)[] ways =
        [
            ("produce", "TownProduce"), ("gacha", "TownGachaTop"), ("guild", "TownGuildTop"), ("archive", "TownArchive"),
            ("@menu.shop", "TownShopTop"), ("@menu.fair", "TownScoutScoutTop"), ("chargeButton", "TownStoreShop"),
            ("@menu.troupe @menu.performers", "TownMember"), ("@menu.troupe @menu.casts", "TownMemberPartySelect"),
            ("@menu.more @menu.more.title", "CommonDialog"), ("@menu.contests @menu.duels", "TownPvpTop"),
            ("@menu.contests @menu.cup", "TownPvpExTop"), ("@menu.contests @menu.events", "TownGameEventTop"),
            ("@menu.contests @menu.round", "TownMultiPvpMap"), ("@menu.contests @menu.festival", "TownGvgMap"),
        ];
        foreach (var (way, view) in ways)
        {
            foreach (var step in way.Split(' '))
                Game.Click(step);
            // These two places may put a view of their own in front, which has to go before the
            // comparison.
            if (Game.TopViewName is "TownGuildLoginBonus" or "TownMultiPvpClassAnnouncement")
                Game.PutAwayUntil(view);
            if (view == "TownGvgMap")
                Game.WaitForMap();
            Assert.Equal(view, Game.TopViewName);
            // Home may be one or two presses away. The loop stops as soon as it is reached, since
            // a further Back would act on the home screen itself.
            for (var presses = 0; presses < 2 && !IsAtHome; presses++)
                Game.Back();
            Assert.True(IsAtHome, way);
        }
    }

    [Fact]
    public void TheTownMenuOverAListClosesStepByStepOrByTheHomeDoor()
    {
        Game.GoToTown(Preset.Mid);
        Game.Click("@menu.troupe");
        Game.Click("menu");
        // This Back takes away just the town menu and leaves the troupe button lit; the home
        // button below clears both layers at once.
        Game.Back();
        Assert.False(Menu.switchMenuButtons.IsCurrentOn);
        Assert.True(Menu.member.Button.IsOn);
        Game.Click("menu");
        Game.Click("home");
        Assert.True(IsAtHome);
    }

    [Fact]
    public void EveryShortcutOpensItsPlace()
    {
        Game.GoToTown(Preset.Mid);
        // The list is taken before the first click, because opening views changes what is in the
        // scene.
        foreach (var kind in Scenes.FindAll<SometimesLeftButtonBase>().Where(IsOffered).DistinctBy(one => one.GetType()).ToList())
        {
            kind.button.Click();
            Game.Settle();
            Assert.False(Game.TopViewName is "TownHome" or "CommonDialog", $"{kind} led to {Game.TopViewName}");
            Game.Back();
        }
    }

    [Fact]
    public void LockedWaysSayWhatOpensThem()
    {
        Game.GoToTown(Preset.New);
        Game.Click("guild");
        Assert.True(IsAtHome && Game.Shows("Opens at Skipper Rank 4"));
        Game.Click("@menu.contests");
        Game.Click("@menu.duels");
        // Unlike the guild's notice, this one is waited for.
        Game.WaitFor(() => Game.Shows("Opens at Skipper Rank 7"));
        Assert.Equal("TownHome", Game.TopViewName);
    }

    [Fact]
    public void TheContestsCanBeLeftWhenTheirRequestFails()
    {
        Game.GoToTown(Preset.Mid);
        Game.Services.Faults.Add("/api/battle_list/=500:1");
        Game.Click("@menu.contests");
        Assert.Equal("CommonDialog", Game.TopViewName);
        Game.Click("@dialog_button_retry");
        Game.Back();
        Assert.True(IsAtHome);
        Game.TakeProblems();
    }

    [Fact]
    public void ThePostersFollowTheClock()
    {
        Game.GoToTown(Preset.Mid);
        Assert.False(Menu.eventNews.openBadge.Node.ActiveSelf);
        // Moving the server's time is enough to bring up the badge, with no request or new
        // sign-in. Opening the campaigns board puts it out.
        ServerDateTime.SetResponseDateTime(ServerDateTime.Now.AddMinutes(15));
        Game.WaitFor(() => Menu.eventNews.openBadge.Node.ActiveSelf, "the badge of a new poster");
        Game.Click("openCloseButton");
        Game.Click("@menu.board.campaigns");
        Assert.False(Menu.eventNews.openBadge.Node.ActiveSelf);
    }

    // A Lucky Find opens an overlay, not a place.
    static bool IsOffered(SometimesLeftButtonBase shortcut) => shortcut is { IsActiveAndEnabled: true } and not HotdealButton;
}
