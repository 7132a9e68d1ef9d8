/*
 * Runs the game client without a window against its own services and checks what the guild
 * festival shows. Trouble comes from three sides: faults registered for a request path, commands
 * typed into FestivalConsole, and notices pushed with Realtime.Announce. A fault must be
 * registered before the step that sends its request, while commands and notices that act on a
 * session need the map open first. Results are read from the screens and from War, the client's
 * own view of the festival.
 */
using Korvane.Network.Protobufs;
using Korvane.Services;
using Korvane.Tour;
using Pellox.Town.Live.Gvg;
using static Pellox.Town.Live.Gvg.GvgUtility;

namespace Korvane.Tests;

public sealed class FestivalSessionTests : SessionTest
{
    /// <summary>
    /// Looked up at each use, so it moves to another site once the guild loses this one; a test
    /// that follows one site must keep it in a local.
    /// </summary>
    static GvgSite OwnSite => War.Sites!.First(site => IsOwn(site.DefenseGuildId));

    [Theory]
    [InlineData("/realtime/request_get_info=broken", "TownGvgVessaSessionErrorDialog")]
    [InlineData("/realtime/request_get_info=Gvg.prepared_state", "TownGvgVessaSessionErrorDialog")]
    [InlineData("/api/gvg/get_server=Korvane.Gvg.DuringScalingPeriodError", "GvgConquerStandbyPeriodDialog")]
    public void AMapThatCannotOpenLeadsHome(string fault, string dialog)
    {
        Game.Services.Faults.Add(fault);
        Game.KnockAtFestival(Preset.Mid);
        Game.WaitFor(() => Game.Shows($"@{dialog}-Message"));
        Game.Settle();
        Game.Click("@dialog_button_home");
        Game.WaitFor(() => Game.TopViewName == "TownHome");
        // Leaving by the dialog must also drop the handler, not just change the screen.
        Assert.Null(GvgVessaHandler.Current);
    }

    [Theory]
    [InlineData("drop", "TownGvgVessaSessionErrorDialog")]
    [InlineData("error unauthenticated", "TownGvgVessaSessionErrorDialog")]
    [InlineData("kick scaling", "GvgConquerStandbyPeriodDialog")]
    public void TheConsoleEndsASession(string command, string dialog)
    {
        Game.GoToFestival(Preset.Mid);
        new FestivalConsole(Game.Services).Run(command);
        Game.WaitFor(() => Game.Shows($"@{dialog}-Message"));
    }

    [Fact]
    public void TheConsoleMovesTheDayOnAndANewGameGoesBack()
    {
        var (console, evening) = (new FestivalConsole(Game.Services), Game.Services.Clock.Now);
        console.Run("fault /realtime/request_get_info=slow:1");
        Game.GoToFestival(Preset.Mid);
        console.Run("phase shows");
        Game.WaitFor(() => War.InternalStatus == GvgServerInternalStatus.conquer);
        var lost = OwnSite;
        console.Run($"light {lost.Id} 2");
        // The console counts guilds from one, so guild 2 is Guilds[1].
        Game.WaitFor(() => lost.DefenseGuildId == War.Guilds![1].guild_id);
        Assert.True(IsOwn(lost.AttackGuildId) && lost.IsPreparationCounterAttack);
        Assert.All(["phase dares", "phase noon", "light 99 1", "light a b", "kick 2", "fault x"], mistake =>
            Assert.NotEqual("Done.", console.Run(mistake)));

        Game.Back();
        // The clock goes back before the new game starts; otherwise it would open in the later
        // phase instead of declare_war.
        Game.Services.Clock.Now = evening;
        Game.Services.Game.StartOver();
        Game.Start();
        Game.GoToFestival(Preset.Mid);
        Assert.Equal(GvgServerInternalStatus.declare_war, War.InternalStatus);
    }

    [Fact]
    public void RefusalsAreRetriedOrUndoneAndThrowNobodyOut()
    {
        Game.Services.Faults.Add("/realtime/request_get_info=Gvg.server_is_busy:2");
        Game.GoToFestival(Preset.Mid);
        Game.OpenSite(OwnSite.Id);
        Game.Click("memberSelectButton");
        Game.Services.Faults.Add("/realtime/request_defender_stack=Gvg.stack_limit_over:1");
        Game.LineUp(5);
        // The single refusal must undo the line-up on screen; the same call further down meets no
        // fault and stands.
        Assert.False(Game.Shows("@war.in_line"));

        GvgVessaHandler.Current!.RequestBattleLog("gone");
        Headless.Run(12);
        Assert.Equal("TownGvgMap", Game.TopViewName);
        Game.LineUp(5);
        Assert.Equal(5, War.Player!.UnitInfos.Count(unit => unit.IsStandingBy));

        Game.Start();
        Game.GoToFestival();
        // The client has restarted, so these five come from the saved game and not from what the
        // screen remembered.
        Assert.Equal(5, War.Player!.UnitInfos.Count(unit => unit.IsStandingBy));
    }

    [Fact]
    public void ADragThatBeginsOnAMarkerMovesTheMapAndPutsThePageAway()
    {
        Game.GoToFestival(Preset.Mid);
        Game.OpenSite(1);
        var screen = Game.Layer<TownGvgMapLayer>();
        var (before, grip) = (screen.map.Centre, PointerScript.CenterOf(screen.MarkerOf(1)!.Node));
        PointerScript.Drag(grip, grip + new Vector2(150, 0));
        // Dragging 150 to the right moves the centre left; 100 leaves room for the part of the
        // drag that does not move the map.
        Assert.True(screen.map.Centre.X < before.X - 100);
        Assert.False(Game.Shows("@war.watch_shows"));
    }

    [Fact]
    public void ASiteScreenClosesOnceHoweverManyReasonsCome()
    {
        Game.GoToFestival(Preset.Mid);
        Game.OpenSite(OwnSite.Id);
        Game.Click("siteButton");
        Game.Click("detailButton");
        // Both notices come before another frame runs, so two reasons to close meet the same
        // screens. Closing once per reason would take the map away too.
        Game.Services.Realtime.Announce(GvgSectionType.notice_owner_confirmation, new GvgNoticeOwnerConfirmation { SiteId = OwnSite.Id });
        Game.Services.Realtime.Announce(GvgSectionType.notice_change_internal_status,
            new GvgNoticeChangeInternalStatus { InternalStatus = 62 });
        Headless.Run(6);
        Assert.Equal("TownGvgMap", Game.TopViewName);
        Assert.Null(War.BattleInfo);
    }

    [Fact]
    public void VisitorsAreAnnouncedAfterTwentySecondsOfQuietEvenIfTheMapWasCovered()
    {
        Game.GoToFestival(Preset.Mid);
        var (realtime, siteId) = (Game.Services.Realtime, OwnSite.Id);
        realtime.Announce(GvgSectionType.notice_change_internal_status, new GvgNoticeChangeInternalStatus { InternalStatus = 52 });
        // Quiet is counted from the last rise in visitors. The third call comes over 20 seconds
        // after the announcement but only 16 after the second rise, so it stays silent. The fourth
        // is a drop from 3 to 1, which neither announces nor restarts the wait, so the fifth, a
        // rise 27 seconds after the third, is announced.
        Assert.Equal([true, false, false, false, true], new[] { Arrive(1, 0), Arrive(2, 10), Arrive(3, 15), Arrive(1, 25), Arrive(2, 1) });

        Game.Click("areaButton");
        Arrive(3, 30);
        Headless.Run(10);
        Game.Back();
        Assert.True(Game.Shows("@war.news.Defending"));

        bool Arrive(int visitors, int afterSeconds)
        {
            Headless.Run(afterSeconds);
            realtime.Announce(GvgSectionType.update_site_units, new GvgUpdateSiteUnits { SiteId = siteId, AttackerStack = visitors });
            Headless.Run(1);
            return Game.Shows("@war.news.Defending");
        }
    }
}
